// Distance fields: a form is a function that tells how far a point lies from its surface (negative inside).
// Lengths are metres; a standing figure faces +z, its feet are at y = 0.

export type P3 = readonly [number, number, number];
export type Field = (x: number, y: number, z: number) => number;

/** Joins two forms with a soft fillet of width k. */
export function join(a: number, b: number, k: number): number {
  const h = Math.max(k - Math.abs(a - b), 0) / k;
  return Math.min(a, b) - h * h * k * 0.25;
}

/** A limb: round at both ends, its radius running evenly from r1 to r2. */
export function limb(x: number, y: number, z: number, a: P3, b: P3, r1: number, r2 = r1): number {
  const [bx, by, bz] = [b[0] - a[0], b[1] - a[1], b[2] - a[2]];
  const [px, py, pz] = [x - a[0], y - a[1], z - a[2]];
  const t = Math.min(1, Math.max(0, (px * bx + py * by + pz * bz) / (bx * bx + by * by + bz * bz)));
  return Math.hypot(px - bx * t, py - by * t, pz - bz * t) - (r1 + (r2 - r1) * t);
}

export const mix = (a: number, b: number, t: number): number => a + (b - a) * t;

export function smooth(from: number, to: number, x: number): number {
  const t = Math.min(1, Math.max(0, (x - from) / (to - from)));
  return t * t * (3 - 2 * t);
}

export const minus = (a: P3, b: P3): P3 => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];
export const plus = (a: P3, b: P3, k = 1): P3 => [a[0] + b[0] * k, a[1] + b[1] * k, a[2] + b[2] * k];
export const dot = (a: P3, b: P3): number => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const cross = (a: P3, b: P3): P3 => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];
export const length = (a: P3): number => Math.hypot(a[0], a[1], a[2]);
export const unit = (a: P3): P3 => {
  const l = length(a) || 1;
  return [a[0] / l, a[1] / l, a[2] / l];
};
export const between = (a: P3, b: P3, t: number): P3 => [mix(a[0], b[0], t), mix(a[1], b[1], t), mix(a[2], b[2], t)];

/** A place with three axes of its own. */
export interface Frame {
  at: P3;
  x: P3;
  y: P3;
  z: P3;
}

export const outOf = ({ at, x, y, z }: Frame, p: P3): P3 => plus(plus(plus(at, x, p[0]), y, p[1]), z, p[2]);
