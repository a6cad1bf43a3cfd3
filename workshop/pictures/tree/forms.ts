/** Distances to simple bodies, and soft joins between them: enough to model a figure. Metres; y up, z towards the viewer. */
export type Vec = readonly [x: number, y: number, z: number];
export type Distance = (x: number, y: number, z: number) => number;

export const join = (a: number, b: number, softness: number) => {
  const near = Math.max(softness - Math.abs(a - b), 0) / softness;
  return Math.min(a, b) - near * near * softness * 0.25;
};
const carve = (a: number, b: number, softness: number) => -join(-a, b, softness);

export const ball =
  ([cx, cy, cz]: Vec, r: number): Distance =>
  (x, y, z) =>
    Math.hypot(x - cx, y - cy, z - cz) - r;

export const egg =
  ([cx, cy, cz]: Vec, [rx, ry, rz]: Vec): Distance =>
  (x, y, z) => {
    const [a, b, c] = [(x - cx) / rx, (y - cy) / ry, (z - cz) / rz];
    const near = Math.sqrt(a * a + b * b + c * c);
    const steep = Math.hypot(a / rx, b / ry, c / rz);
    return steep < 1e-9 ? -Math.min(rx, ry, rz) : (near * (near - 1)) / steep;
  };

/** A limb: a rod from one joint to the next whose thickness changes on the way. */
export const limb = (from: Vec, to: Vec, r1: number, r2 = r1): Distance => {
  const [bx, by, bz] = [to[0] - from[0], to[1] - from[1], to[2] - from[2]];
  const length2 = bx * bx + by * by + bz * bz;
  return (x, y, z) => {
    const [px, py, pz] = [x - from[0], y - from[1], z - from[2]];
    const t = Math.min(1, Math.max(0, (px * bx + py * by + pz * bz) / length2));
    return Math.hypot(px - bx * t, py - by * t, pz - bz * t) - (r1 + (r2 - r1) * t);
  };
};

/** One piece of a model: added, or cut away, with a softness in metres. */
export type Piece = [form: Distance, softness: number, cut?: "cut"];

/** Pieces put together in order; a sphere around them spares the work far away. */
export function model(pieces: Piece[], centre: Vec, reach: number): Distance {
  const around = ball(centre, reach);
  const [first, ...rest] = pieces;
  return (x, y, z) => {
    const far = around(x, y, z);
    if (far > 0.08) return far;
    let d = first![0](x, y, z);
    for (const [form, softness, cut] of rest) d = (cut ? carve : join)(d, form(x, y, z), softness);
    return d;
  };
}
