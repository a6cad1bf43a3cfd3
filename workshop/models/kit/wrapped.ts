// Lays flat work round a turned surface: letters on a bell, openwork on a dome.
import { type Lettering, text, textWidth } from "./letters.ts";
import { bend, type Mesh } from "./mesh.ts";
import { box, curve, join, type Region, type Vec } from "./region.ts";
import type { Sample } from "./turned.ts";

/** A smooth outline through the points [radius, height]. */
export const drawn = (points: Vec[], steps = 6): Sample[] =>
  curve(points, steps).map(([r, y]) => ({ r: Math.max(0, r), y }));

export interface Outline {
  length: number;
  /** position and outward direction at a distance along the line */
  at: (s: number) => { r: number; y: number; out: Vec };
  /** distance along the line at which it reaches a height */
  reach: (y: number) => number;
}

export function outlineOf(samples: Sample[]): Outline {
  const way = [0];
  for (let i = 1; i < samples.length; i++)
    way.push(way[i - 1] + Math.hypot(samples[i].r - samples[i - 1].r, samples[i].y - samples[i - 1].y));
  const direction = (i: number): Vec => {
    const [a, b] = [samples[Math.max(0, i - 1)], samples[Math.min(samples.length - 1, i + 1)]];
    const l = Math.hypot(b.r - a.r, b.y - a.y) || 1;
    return [(b.y - a.y) / l, (a.r - b.r) / l];
  };
  const at = (s: number) => {
    let i = way.findIndex((w) => w >= s);
    if (i < 0) i = way.length - 1;
    i = Math.max(1, i);
    const t = (s - way[i - 1]) / (way[i] - way[i - 1] || 1);
    const [a, b, na, nb] = [samples[i - 1], samples[i], direction(i - 1), direction(i)];
    return {
      r: a.r + (b.r - a.r) * t,
      y: a.y + (b.y - a.y) * t,
      out: [na[0] + (nb[0] - na[0]) * t, na[1] + (nb[1] - na[1]) * t] as Vec,
    };
  };
  const reach = (y: number): number => {
    const i = Math.max(
      1,
      samples.findIndex((p, k) => k > 0 && (p.y - y) * (samples[k - 1].y - y) <= 0),
    );
    const t = (y - samples[i - 1].y) / (samples[i].y - samples[i - 1].y || 1);
    return way[i - 1] + (way[i] - way[i - 1]) * t;
  };
  return { length: way.at(-1)!, at, reach };
}

/** Bends flat work round the outline; its line y = 0 comes to lie at the given height. */
export function wrapped(flat: Mesh, line: Outline, height: number): Mesh {
  const s0 = line.reach(height);
  const r0 = line.at(s0).r;
  return bend(flat, (x, y, z) => {
    const { r, y: h, out } = line.at(s0 + y);
    const radius = r + out[0] * z;
    return [Math.sin(x / r0) * radius, h + out[1] * z, Math.cos(x / r0) * radius];
  });
}

/** The straight strip that closes to a ring of this radius, filled with evenly spaced letters. */
export function letterBand(words: string, lettering: Lettering, radius: number): Region {
  const free = 2 * Math.PI * radius - textWidth(words, { ...lettering, spacing: 0 });
  return text(words, { ...lettering, spacing: free / [...words].length / lettering.size });
}

/** Largest pieces of a sheet that closes to a ring: both ends are cut alike, so that no gap opens where they meet. */
export const ringCell = (round: number, cell: number): number => round / 2 / Math.ceil(round / 2 / cell);

/** One round of a strip's pattern, middle at x = 0, longer by the worked edges that `seamless` takes off again. */
export const oneRound = (pattern: Region, round: number, bevel: number): Region =>
  join([-round, 0, round].map((x) => pattern.translate([x, 0]))).intersect(
    box(-round / 2 - bevel, -100, round / 2 + bevel, 100),
  );

/** Takes the worked edges off both ends of a closed strip: its faces meet there. */
export function seamless(flat: Mesh, round: number): Mesh {
  const inside = (i: number): boolean => Math.abs(flat.pos[3 * i]) < round / 2 - 1e-5;
  const { idx } = flat;
  return { ...flat, idx: idx.filter((_, i) => [0, 1, 2].some((k) => inside(idx[i - (i % 3) + k]))) };
}

/** `count` copies of a shape along the strip that closes to a ring of this radius. */
export const repeated = (shape: Region, count: number, radius: number): Region[] =>
  Array.from({ length: count }, (_, i) => shape.translate([((i + 0.5 - count / 2) * 2 * Math.PI * radius) / count, 0]));
