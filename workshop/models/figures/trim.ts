// What the tailor adds after the cut: piping along the edges, a lining where one looks inside, the girdle.
import { type Mesh, merge } from "../kit/mesh.ts";
import { wire } from "../kit/turned.ts";
import type { Drape } from "./drape.ts";
import type { P3 } from "./field.ts";
import { meshNormals } from "./nets.ts";
import { GIRDLE } from "./robe.ts";

/** The open edges of the cloth, each as a closed line. */
function edges({ pos, idx }: Drape): P3[][] {
  const uses = new Map<number, number>();
  const key = (a: number, b: number): number => Math.min(a, b) * 1e7 + Math.max(a, b);
  for (let i = 0; i < idx.length; i += 3)
    for (let k = 0; k < 3; k++) {
      const id = key(idx[i + k], idx[i + ((k + 1) % 3)]);
      uses.set(id, (uses.get(id) ?? 0) + 1);
    }
  const next = new Map<number, number[]>();
  for (const [id, count] of uses) {
    if (count !== 1) continue;
    const [a, b] = [Math.floor(id / 1e7), id % 1e7];
    next.set(a, [...(next.get(a) ?? []), b]);
    next.set(b, [...(next.get(b) ?? []), a]);
  }
  const seen = new Set<number>();
  const loops: P3[][] = [];
  for (const start of next.keys()) {
    if (seen.has(start)) continue;
    const loop = [start];
    seen.add(start);
    for (let at: number | undefined = start; at !== undefined; ) {
      at = next.get(at)?.find((n) => !seen.has(n));
      if (at === undefined) break;
      seen.add(at);
      loop.push(at);
    }
    if (loop.length > 50) loops.push(loop.map((i): P3 => [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]]));
  }
  return loops;
}

/** A thin cord covers every cut edge. */
export const piping = (cloth: Drape): Mesh =>
  merge(
    edges(cloth).map((loop) => {
      let line = loop;
      for (let pass = 0; pass < 10; pass++)
        line = line.map((p, i) => {
          const [a, b] = [line[(i + line.length - 1) % line.length], line[(i + 1) % line.length]];
          return [0, 1, 2].map((k) => p[k] * 0.5 + (a[k] + b[k]) * 0.25) as unknown as P3;
        });
      const points = line.filter((_, i) => i % 3 === 0);
      return wire(points, 0.0042, { closed: true, steps: Math.round(points.length * 1.2), sides: 6 });
    }),
  );

/** The inside of the cloth, which one sees through neckline, cuffs and hem. */
export function lining({ pos, idx }: Drape): Mesh {
  const nor = meshNormals(pos, idx);
  return {
    pos: Array.from(pos, (v, i) => v - nor[i] * 0.002),
    nor: Array.from(nor, (v) => -v),
    tone: new Array(pos.length / 3).fill(1),
    idx: idx.flatMap((_, i) => (i % 3 ? [] : [idx[i], idx[i + 2], idx[i + 1]])),
  };
}

/** A doubled cord lies on the gathered cloth. */
export function girdle({ pos, isSleeve }: Drape): Mesh {
  const parts = 72;
  const reach = new Array<number>(parts).fill(0);
  for (let i = 0; i < isSleeve.length; i++) {
    const [x, y, z] = [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]];
    if (isSleeve[i] || Math.abs(y - GIRDLE) > 0.01 || Math.hypot(x, z) > 0.19) continue;
    const at = Math.floor((Math.atan2(x, z) / 2 / Math.PI + 0.5) * parts) % parts;
    reach[at] = Math.max(reach[at], Math.hypot(x, z));
  }
  let line = reach.map((r, i) => r || reach[(i + 1) % parts] || reach[(i + parts - 1) % parts] || 0.12);
  for (let pass = 0; pass < 5; pass++)
    line = line.map((r, i) => r * 0.5 + (line[(i + 1) % parts] + line[(i + parts - 1) % parts]) * 0.25);
  const cord = (up: number): Mesh =>
    wire(
      line.map((r, i): P3 => {
        const angle = ((i + 0.5) / parts - 0.5) * 2 * Math.PI;
        return [Math.sin(angle) * (r + 0.003), GIRDLE + up, Math.cos(angle) * (r + 0.003)];
      }),
      0.0085,
      { closed: true, steps: 110, sides: 8 },
    );
  return merge(cord(-0.008), cord(0.008));
}
