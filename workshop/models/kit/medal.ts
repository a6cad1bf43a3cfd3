// What medals and seals have in common: a domed face, a rope or pearl border, small signs.
import { addVertex, bend, emptyMesh, type Mesh, merge } from "./mesh.ts";
import { box, corners, disc, join, polar, type Region, region, stroke, type Vec } from "./region.ts";
import { bead } from "./turned.ts";

/** A struck face is never flat: it rises towards the middle. */
export const domed = (flat: Mesh, radius: number, rise: number): Mesh =>
  bend(flat, (x, y, z) => [x, y, z + Math.sign(z) * rise * (1 - (x * x + y * y) / (radius * radius))]);

/** Half-sunk pearls on a circle. */
export const pearls = (count: number, ring: number, radius: number, height: number): Mesh =>
  merge(
    Array.from({ length: count }, (_, i) => {
      const [x, y] = polar(ring, 90 + (i * 360) / count);
      return bead(radius, [x, y, height], 1, 8);
    }),
  );

/** A cross with widening arms. */
export const crossPatty = (size: number, x = 0, y = 0): Region => {
  const arm: Vec[] = [
    [size * 0.07, 0],
    [size * 0.26, size * 0.5],
    [-size * 0.26, size * 0.5],
    [-size * 0.07, 0],
  ];
  return join(
    [0, 90, 180, 270].map((a) => region(arm).rotate(a)),
    [disc(size * 0.1, 0, 0, 10)],
  ).translate([x, y]);
};

/** A star with points of two lengths. */
export function star(points: number, outer: number, inner: number, from = 90): Region {
  const tips = corners(points, outer, from);
  const dents = corners(points, inner, from + 180 / points);
  return region(tips.flatMap((tip, i) => [tip, dents[i]]));
}

/** A star cut in facets that meet in its middle. */
export function carvedStar(points: number, outer: number, inner: number, height: number, from = 90): Mesh {
  const mesh = emptyMesh();
  const tips = corners(points, outer, from);
  const dents = corners(points, inner, from + 180 / points);
  const rim = tips.flatMap((tip, i) => [tip, dents[i]]);
  rim.forEach((a, i) => {
    const b = rim[(i + 1) % rim.length];
    // the facet's plane passes through a, b and the apex
    const raw = [(b[1] - a[1]) * height, (a[0] - b[0]) * height, a[0] * b[1] - a[1] * b[0]];
    const length = Math.hypot(...raw);
    const normal = [raw[0] / length, raw[1] / length, raw[2] / length] as const;
    const at = [addVertex(mesh, [a[0], a[1], 0], normal, 0.8), addVertex(mesh, [b[0], b[1], 0], normal, 0.8)];
    mesh.idx.push(...at, addVertex(mesh, [0, 0, height], normal));
  });
  return mesh;
}

/** A sunburst: fine wedges of two lengths between two circles. */
export const sunburst = (count: number, inner: number, outer: number): Region =>
  region(
    ...Array.from({ length: count }, (_, i): Vec[] => {
      const a = 90 + ((i + 0.5) * 360) / count;
      const half = 360 / count / 5;
      return [
        polar(inner, a),
        polar(i % 2 ? outer : outer * 0.86, a - half),
        polar(i % 2 ? outer : outer * 0.86, a + half),
      ];
    }),
  );

/** A line that ends in small rings, as in the old seals. */
export function sealLine(points: Vec[], width: number, ringAt: "both" | "end" | "none" = "both"): Region {
  const r = width * 1.9;
  const loop = ([x, y]: Vec): Region => disc(r, x, y, 20).subtract(disc(r - width, x, y, 16));
  const line = stroke(points, width);
  const ends = ringAt === "none" ? [] : ringAt === "end" ? [points.at(-1)!] : [points[0], points.at(-1)!];
  return ends.reduce((all, end) => all.subtract(disc(r - width * 0.5, end[0], end[1], 16)).add(loop(end)), line);
}

/** A tau: the upright and its lintel. */
export const tau = (size: number): Region =>
  join(
    box(-size * 0.09, -size * 0.5, size * 0.09, size * 0.4),
    region([
      [-size * 0.42, size * 0.5],
      [-size * 0.42, size * 0.2],
      [-size * 0.34, size * 0.32],
      [0, size * 0.34],
      [size * 0.34, size * 0.32],
      [size * 0.42, size * 0.2],
      [size * 0.42, size * 0.5],
    ]),
    region([
      [-size * 0.22, -size * 0.5],
      [size * 0.22, -size * 0.5],
      [size * 0.09, -size * 0.4],
      [-size * 0.09, -size * 0.4],
    ]),
  );
