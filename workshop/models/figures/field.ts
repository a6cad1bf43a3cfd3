// Distance fields: a form is a function that tells how far a point lies from its surface (negative inside).
// Lengths are metres; a standing figure faces +z, its feet are at y = 0.

export type P3 = readonly [number, number, number];
export type Field = (x: number, y: number, z: number) => number;

/** Joins two forms with a soft fillet of width k. */
export function join(a: number, b: number, k: number): number {
  const h = Math.max(k - Math.abs(a - b), 0) / k;
  return Math.min(a, b) - h * h * k * 0.25;
}

/** Cuts b away from a, again with a soft edge. */
export const carve = (a: number, b: number, k: number): number => -join(-a, b, k);

/** What a and b have in common. */
export const common = (a: number, b: number, k: number): number => -join(-a, -b, k);

export const ball = (x: number, y: number, z: number, c: P3, r: number): number =>
  Math.hypot(x - c[0], y - c[1], z - c[2]) - r;

export function ellipsoid(x: number, y: number, z: number, c: P3, r: P3): number {
  const [a, b, d] = [(x - c[0]) / r[0], (y - c[1]) / r[1], (z - c[2]) / r[2]];
  const k0 = Math.sqrt(a * a + b * b + d * d);
  const [e, f, g] = [a / r[0], b / r[1], d / r[2]];
  const k1 = Math.sqrt(e * e + f * f + g * g);
  return k1 < 1e-9 ? -Math.min(r[0], r[1], r[2]) : (k0 * (k0 - 1)) / k1;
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

export const into = ({ at, x, y, z }: Frame, p: P3): P3 => {
  const d = minus(p, at);
  return [dot(d, x), dot(d, y), dot(d, z)];
};

export const outOf = ({ at, x, y, z }: Frame, p: P3): P3 => plus(plus(plus(at, x, p[0]), y, p[1]), z, p[2]);

/** A frame turned by bow (about x), turn (about y) and tilt (about z), in degrees. */
export function turned(at: P3, bow: number, turn: number, tilt: number): Frame {
  const [a, b, c] = [bow, turn, tilt].map((v) => (v * Math.PI) / 180);
  const rotate = ([x, y, z]: P3): P3 => {
    const [x1, y1] = [x * Math.cos(c) - y * Math.sin(c), x * Math.sin(c) + y * Math.cos(c)];
    const [y2, z2] = [y1 * Math.cos(a) - z * Math.sin(a), y1 * Math.sin(a) + z * Math.cos(a)];
    return [x1 * Math.cos(b) + z2 * Math.sin(b), y2, -x1 * Math.sin(b) + z2 * Math.cos(b)];
  };
  return { at, x: rotate([1, 0, 0]), y: rotate([0, 1, 0]), z: rotate([0, 0, 1]) };
}
