// Flat shapes: drawn, joined, cut and lettered here before relief.ts gives them depth.

import type { CrossSection } from "manifold-3d";
import Module from "manifold-3d";
import { spline } from "./spline.ts";

const wasm = await Module();
wasm.setup();

export type Region = CrossSection;
export type Vec = [number, number];
export const { triangulate } = wasm;

const DEGREE = Math.PI / 180;
export const polar = (radius: number, degrees: number): Vec => [
  radius * Math.cos(degrees * DEGREE),
  radius * Math.sin(degrees * DEGREE),
];

export const region = (...polygons: Vec[][]): Region => new wasm.CrossSection(polygons, "NonZero");
export const evenOdd = (...polygons: Vec[][]): Region => new wasm.CrossSection(polygons, "EvenOdd");
export const join = (...parts: (Region | Region[])[]): Region => wasm.CrossSection.union(parts.flat());
/** Large rounds need more corners than small ones before the eye takes them for circles. */
const segmentsOf = (radius: number): number =>
  Math.max(16, Math.ceil(56 * Math.sqrt(radius) * Math.min(1.8, Math.max(1, radius))));
export const disc = (radius: number, x = 0, y = 0, segments = 0): Region =>
  wasm.CrossSection.circle(radius, segments || segmentsOf(radius)).translate([x, y]);
export const ring = (outer: number, inner: number, x = 0, y = 0): Region =>
  disc(outer, x, y).subtract(disc(inner, x, y));
export const box = (x0: number, y0: number, x1: number, y1: number): Region =>
  region([
    [x0, y0],
    [x1, y0],
    [x1, y1],
    [x0, y1],
  ]);

/** Corner points of a regular figure; `step` 2 draws a star. */
export const corners = (count: number, radius: number, from = 90, step = 1): Vec[] =>
  Array.from({ length: count }, (_, i) => polar(radius, from + (i * step * 360) / count));

/** A line of even width through the points; mitred corners. */
export function stroke(points: Vec[], width: number, closed = false, capped = false): Region {
  const pieces: Region[] = [];
  const count = closed ? points.length : points.length - 1;
  for (let i = 0; i < count; i++) {
    const [a, b] = [points[i], points[(i + 1) % points.length]];
    const length = Math.hypot(b[0] - a[0], b[1] - a[1]);
    if (length < 1e-9) continue;
    const [dx, dy] = [((b[0] - a[0]) / length) * (width / 2), ((b[1] - a[1]) / length) * (width / 2)];
    pieces.push(
      region([
        [a[0] + dy, a[1] - dx],
        [b[0] + dy, b[1] - dx],
        [b[0] - dy, b[1] + dx],
        [a[0] - dy, a[1] + dx],
      ]),
    );
    if (closed || i > 0 || capped) pieces.push(disc(width / 2, a[0], a[1], 12));
    if (!closed && capped && i === count - 1) pieces.push(disc(width / 2, b[0], b[1], 12));
  }
  return join(pieces);
}

/** The outline of a closed figure as a band with sharp corners. */
export const outline = (points: Vec[], width: number): Region => {
  const shape = region(points);
  return shape.offset(width / 2, "Miter", 6).subtract(shape.offset(-width / 2, "Miter", 6));
};

/** A smooth line through the points. */
export function curve(points: Vec[], steps = 8, closed = false): Vec[] {
  const out: Vec[] = [];
  const n = points.length;
  const at = (i: number): Vec => (closed ? points[(i + n) % n] : points[Math.max(0, Math.min(n - 1, i))]);
  for (let i = 0; i < (closed ? n : n - 1); i++) {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    for (let s = 0; s < steps; s++) {
      const t = s / steps;
      const on = (k: 0 | 1): number => spline(a[k], b[k], c[k], d[k], t);
      out.push([on(0), on(1)]);
    }
  }
  if (!closed) out.push(points[n - 1]);
  return out;
}

/** Cuts a region into pieces no wider than `cell`, so that it can follow a curved surface. */
export function dice(shape: Region, cell: number): Region[] {
  if (shape.isEmpty()) return [];
  const { min, max } = shape.bounds();
  const [w, h] = [max[0] - min[0], max[1] - min[1]];
  if (w <= cell * 1.01 && h <= cell * 1.01) return [shape];
  const upright = w >= h;
  const [low, high] = upright ? [min[0], max[0]] : [min[1], max[1]];
  // cut on the common grid, so that neighbours share their edges
  const cut = Math.round((low + high) / 2 / cell) * cell;
  const middle = cut > low + 1e-6 && cut < high - 1e-6 ? cut : (low + high) / 2;
  const far = 1e4;
  const halves = upright
    ? [box(-far, -far, middle, far), box(middle, -far, far, far)]
    : [box(-far, -far, far, middle), box(-far, middle, far, far)];
  return halves.flatMap((half) => dice(shape.intersect(half), cell));
}
