// Hair in locks, as a carver cuts it: each lock is three strands wound round each other.
import { spline } from "../kit/spline.ts";
import { type Beard, beardGuides } from "./beard.ts";
import { cross, dot, type Field, type Frame, join, limb, minus, mix, outOf, type P3, plus, unit } from "./field.ts";

export interface Hair {
  /** how far it falls below the chin, metres; 0 is cut at the neck */
  length: number;
  /** sideways swing of a lock, metres */
  wave: number;
  waves: number;
  /** turns of the strands round each other */
  twist: number;
  /** how far the tips roll inwards */
  curl: number;
  /** how far it stands off the skull, metres */
  volume: number;
  beard?: Beard;
}

export interface Strand {
  from: P3;
  to: P3;
  r1: number;
  r2: number;
}

const SKULL: P3 = [0, 0.03, -0.012];
const RADII: P3 = [0.0735, 0.082, 0.094];
const onSkull = (u: P3, off: number): P3 => [0, 1, 2].map((k) => SKULL[k] + u[k] * (RADII[k] + off)) as unknown as P3;

const onSphere = (height: number, round: number): P3 => {
  const [h, a] = [(height * Math.PI) / 180, (round * Math.PI) / 180];
  return [Math.sin(a) * Math.cos(h), Math.sin(h), Math.cos(a) * Math.cos(h)];
};

/** The middle line of one lock: from the parting over the skull, then down. k runs from brow to crown. */
function guide(side: number, k: number, layer: number, hair: Hair): P3[] {
  const start = unit([0.05 + 0.02 * layer, ...onSphere(mix(27, 158, k), 0).slice(1)] as unknown as P3);
  const end = onSphere(-22 - 10 * k, mix(106, 172, k ** 0.85));
  const angle = Math.acos(dot(start, end));
  const points: P3[] = [];
  for (let i = 0; i <= 12; i++) {
    const t = i / 12;
    const [a, b] = [Math.sin((1 - t) * angle) / Math.sin(angle), Math.sin(t * angle) / Math.sin(angle)];
    const u = [0, 1, 2].map((c) => start[c] * a + end[c] * b) as unknown as P3;
    const p = onSkull(u, 0.003 + 0.004 * layer + hair.volume * Math.sin(Math.PI * Math.min(0.62, t * 0.9)) ** 0.8);
    points.push([side * p[0], p[1], p[2]]);
  }
  const last = points[12];
  const foot: P3 = [side * mix(0.085, 0.02, k), -0.118 - hair.length * mix(0.4, 1, k), mix(-0.01, -0.1, k ** 0.45)];
  for (let i = 1; i <= 12; i++) {
    const t = i / 12;
    const s = t * t * (3 - 2 * t);
    points.push([mix(last[0], foot[0], s), mix(last[1], foot[1], t), mix(last[2], foot[2], s)]);
  }
  return points;
}

/** Three strands wound round the guide, thinning towards the tip. */
function lock(points: P3[], phase: number, thick: number, hair: Hair): Strand[] {
  const steps = points.length * 3;
  const at = (t: number): P3 => {
    const s = Math.min(points.length - 1.0001, t * (points.length - 1));
    const [i, u] = [Math.floor(s), s % 1];
    const g = (n: number): P3 => points[Math.max(0, Math.min(points.length - 1, n))];
    const [a, b, c, d] = [g(i - 1), g(i), g(i + 1), g(i + 2)];
    return [0, 1, 2].map((k) => spline(a[k], b[k], c[k], d[k], u)) as unknown as P3;
  };
  const out: Strand[] = [];
  for (const strand of [0, 1, 2]) {
    let before: P3 | null = null;
    let r0 = 0;
    for (let i = 0; i <= steps; i++) {
      const t = i / steps;
      const p = at(t);
      const along = unit(minus(at(Math.min(1, t + 0.01)), at(Math.max(0, t - 0.01))));
      const outward = unit([p[0], Math.max(0, p[1] - 0.03), p[2] + 0.012]);
      const across = unit(cross(along, outward));
      const loose = Math.min(1, t * 2.5);
      const wind = (strand * 2 * Math.PI) / 3 + phase + t * hair.twist * 2 * Math.PI;
      const r = thick * (0.6 + 0.4 * loose) * (t > 0.8 ? mix(1, 0.35, (t - 0.8) / 0.2) : 1);
      // neighbouring locks swing together; the tips roll in
      const sway = hair.wave * loose * Math.sin(phase * 0.35 + t * 4 * hair.waves) + Math.cos(wind) * r * 0.95;
      const roll = Math.sin(wind) * r * 0.7 + hair.wave * 0.5 * loose * Math.cos(phase * 0.35 + t * 4 * hair.waves);
      const q = plus(plus(p, across, sway), outward, roll - hair.curl * Math.max(0, t - 0.72) ** 2);
      if (before) out.push({ from: before, to: q, r1: r0, r2: r });
      before = q;
      r0 = r;
    }
  }
  return out;
}

/** All locks in place; where they meet the shoulders they lie on the robe instead of sinking in. */
export function strands(frame: Frame, hair: Hair, shoulders: Field): Strand[] {
  const out: Strand[] = [];
  for (const side of [1, -1])
    for (const layer of [0, 1, 2]) {
      const count = [12, 11, 9][layer];
      for (let i = 0; i < count; i++) {
        const k = Math.min(1, (i + layer * 0.4) / (count - 0.6));
        const phase = i * 1.1 + layer * 2.3 + (side > 0 ? 0.8 : 0);
        out.push(...lock(guide(side, k, layer, hair), phase, 0.0058, hair));
      }
    }
  if (hair.beard)
    for (const side of [1, -1])
      for (const [i, line] of beardGuides(side, hair.beard).entries())
        out.push(...lock(line, i * 1.3 + side, 0.0046, { ...hair, wave: 0.004, waves: 2, twist: 1, curl: 0 }));
  const laid = (local: P3): P3 => {
    let p = outOf(frame, local);
    for (let i = 0; i < 3 && p[1] < 1.56; i++) {
      const gap = 0.02 - shoulders(...p);
      if (gap <= 0) break;
      const e = 0.004;
      const slope = [0, 1, 2].map((k) => {
        const q = [...p] as [number, number, number];
        q[k] += e;
        return shoulders(...q) - shoulders(...p);
      }) as unknown as P3;
      p = plus(p, unit(slope), gap);
    }
    return p;
  };
  return out.map((s) => ({ ...s, from: laid(s.from), to: laid(s.to) }));
}

/** Joins each strand into the sampled grid, only inside its own box. */
export const addStrands =
  (list: Strand[], k: number) =>
  (values: Float32Array, size: P3, low: P3, step: number): void => {
    for (const { from, to, r1, r2 } of list) {
      const reach = Math.max(r1, r2) + k + 2 * step;
      const first = from.map((v, c) => Math.max(0, Math.floor((Math.min(v, to[c]) - reach - low[c]) / step)));
      const last = from.map((v, c) => Math.min(size[c] - 1, Math.ceil((Math.max(v, to[c]) + reach - low[c]) / step)));
      for (let z = first[2]; z <= last[2]; z++)
        for (let y = first[1]; y <= last[1]; y++)
          for (let x = first[0]; x <= last[0]; x++) {
            const o = (z * size[1] + y) * size[0] + x;
            const d = limb(low[0] + x * step, low[1] + y * step, low[2] + z * step, from, to, r1, r2);
            if (d < values[o] + k) values[o] = join(values[o], d, k);
          }
    }
  };
