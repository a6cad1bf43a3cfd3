// Flowers, leaves and clouds between the signs of the numbered cards, flat as on old prints.
import type { P3 } from "../../../figures/field.ts";
import { type Region, region, type Vec } from "../../../kit/region.ts";
import { ball, leaf, long, type Piece, piece, rod, slab } from "../../things/shapes.ts";

const beside = ([x, y, z]: P3, angle: number, far: number): P3 => [
  x + Math.cos(angle) * far,
  y + Math.sin(angle) * far,
  z,
];

/** A fan of petals out of a green cup. */
export const bloom = (at: P3, angle: number, size: number, colour: string): Piece[] => [
  ...[-0.95, 0.95, -0.5, 0.5, 0].map((turn, i) =>
    piece(
      colour,
      leaf([at[0], at[1], at[2] + 0.004 * i], angle + turn, size * (1 - 0.18 * Math.abs(turn)), size * 0.24),
    ),
  ),
  ...[-0.7, 0.7].map((turn) =>
    piece("green", leaf([at[0], at[1], at[2] + 0.03], angle + turn, size * 0.5, size * 0.13)),
  ),
  piece("gold", ball(size * 0.15, [at[0], at[1], at[2] + 0.03])),
];

/** A lobed leaf: small ones along a curling rib. */
export function acanthus(at: P3, angle: number, size: number, curl: number, colour = "green"): Piece[] {
  const rib = (t: number): P3 => {
    const a = angle + curl * t * 0.6;
    return beside(at, a, size * t);
  };
  const way = (t: number): number => angle + curl * t * 1.2;
  return [
    ...[0.15, 0.38, 0.6, 0.8].flatMap((t) =>
      [1, -1].map((s) => piece(colour, leaf(rib(t), way(t) + s * 0.75, size * 0.42 * (1.1 - t * 0.6), size * 0.1))),
    ),
    piece(colour, leaf(rib(0.82), way(1), size * 0.34, size * 0.1)),
    piece(colour, rod([rib(0), rib(0.45), rib(0.9)], size * 0.035, size * 0.015), long),
  ];
}

/** A stem through points, with a flower at its end and a pair of leaves at each further point. */
export function branch(points: Vec[], colour: string, size: number, z = -0.02, foot: Piece[] = []): Piece[] {
  const line = points.map(([x, y]): P3 => [x, y, z]);
  const [last, before] = [line[line.length - 1], line[line.length - 2]];
  const angle = Math.atan2(last[1] - before[1], last[0] - before[0]);
  const leaves = line.slice(1, -1).flatMap((p, i) => {
    const a = Math.atan2(line[i + 2][1] - line[i][1], line[i + 2][0] - line[i][0]);
    return [0.8, -0.8].map((turn) => piece("green", leaf(p, a + turn, size * 1.1, size * 0.26)));
  });
  return [piece("green", rod(line, 0.011, 0.009), long), ...foot, ...leaves, ...bloom(last, angle, size, colour)];
}

/** A branch that stands by itself: two small leaves and a knot where it begins. */
export function stalk(points: Vec[], colour: string, size: number, z = -0.02): Piece[] {
  const [[x, y], [u, v]] = points;
  const start = Math.atan2(v - y, u - x);
  const foot = [0.9, -0.9].map((turn) => piece("green", leaf([x, y, z], start + turn, size * 0.7, size * 0.17)));
  return branch(points, colour, size, z, [...foot, piece("gold", ball(size * 0.14, [x, y, z + 0.02]))]);
}

/** A flower between two curling leaves; `way` in degrees. */
export const spray = ([x, y]: Vec, way: number, size: number, colour: string, z = -0.03): Piece[] => {
  const angle = (way * Math.PI) / 180;
  return [
    ...[1, -1].flatMap((s) => acanthus([x, y, z], angle + s * 0.95, size, -s * 0.9)),
    ...bloom(
      [x + Math.cos(angle) * size * 0.16, y + Math.sin(angle) * size * 0.16, z + 0.02],
      angle,
      size * 0.72,
      colour,
    ),
    piece("gold", ball(size * 0.1, [x, y, z + 0.04])),
  ];
};

/** A round cloud of `count` billows. */
const billowed = (r: number, count: number, high: number): Region =>
  region(
    Array.from({ length: count * 10 }, (_, i): Vec => {
      const a = (i / (count * 10)) * 2 * Math.PI;
      const far = r * (0.8 + 0.24 * Math.abs(Math.sin((a * count) / 2)) ** 0.7);
      return [Math.cos(a) * far, Math.sin(a) * far * high];
    }),
  );

/** Bands of billows, one within the other, white and blue; a small one has fewer. */
export const cloudlet = ([x, y, z]: P3, r: number, high = 1): Piece[] =>
  (r > 0.3 ? [1, 0.78, 0.56, 0.34] : [1, 0.62]).map((share, i) =>
    piece(
      i % 2 ? "blue" : "white",
      slab(billowed(r * share, (r > 0.3 ? 13 : 9) - 2 * i, high), 0.02, [x, y, z + 0.02 * i]),
    ),
  );
