// The signs of the four suits. Cups stand among the held things.
import { corners, disc, type Region, ring, stroke, type Vec } from "../../kit/region.ts";
import { ball, leaf, long, type Piece, piece, rod, slab, type Things, turned } from "./shapes.ts";

/** A rough staff that still buds, from `low` to `high`. */
const budding = (low: number, high: number): Piece[] => {
  const way = (t: number): [number, number, number] => [0.012 * Math.sin(t * 9), low + (high - low) * t, 0];
  const twigs = [0.58, 0.7, 0.82, 0.92].flatMap((t, i) => {
    const [x, y] = way(t);
    const side = i % 2 ? Math.PI - 0.75 : 0.75;
    const root: [number, number, number] = [x + 0.02 * Math.cos(side), y + 0.03, 0.014];
    return [leaf(root, side, 0.1, 0.026), leaf(root, side + (i % 2 ? -0.75 : 0.75), 0.07, 0.02)];
  });
  return [
    piece("brown", rod([0, 0.25, 0.5, 0.75, 1].map(way), 0.0125, 0.023), { ...long, dark: 0.06 }),
    piece("brown", ball(0.026, way(1))),
    ...[0.3, 0.66].map((t) => piece("brown", ball(0.02, way(t)))),
    ...[...twigs, leaf(way(1), 1.9, 0.1, 0.026), leaf(way(1), 1.2, 0.09, 0.024)].map((mesh) =>
      piece("green", mesh, { fine: 0.7 }),
    ),
  ];
};

const band = (points: Vec[], wide: number): Region => stroke(points, wide, true);

/** A disc with a star of five points, upright on its edge. */
export const coin = (r: number): Piece[] => [
  piece("gold", slab(disc(r, 0, 0, 72), 0.02, [0, r, 0])),
  piece("gold", slab(ring(r * 0.93, r * 0.8), 0.012, [0, r, 0.012]), { fine: 0.6 }),
  piece("gold", slab(band(corners(5, r * 0.74, 90, 2), r * 0.12), 0.012, [0, r, 0.013]), { fine: 0.7, dark: -0.1 }),
];

export const SUITS: Things = {
  /** stands on the ground, wherever it is held */
  wand: (y) => budding(0.01 - y, Math.max(1.72, y + 0.5) - y),
  /** a shorter one, to swing */
  baton: () => budding(-0.42, 0.74),
  sword: () => [
    piece("white", slab("-0.022 0.075, 0.022 0.075, 0.018 0.84, 0 0.93, -0.018 0.84", 0.012), { fine: 0.8 }),
    piece("white", slab("-0.005 0.08, 0.005 0.08, 0.003 0.7, -0.003 0.7", 0.017), { fine: 0.4, dark: 0.2 }),
    piece("gold", rod("-0.1 0.062 0, -0.05 0.07 0, 0 0.07 0, 0.05 0.07 0, 0.1 0.062 0", 0.0115)),
    piece("gold", ball(0.016, [0.1, 0.062, 0])),
    piece("gold", ball(0.016, [-0.1, 0.062, 0])),
    piece("red", turned("0.011 -0.07, 0.0135 0, 0.011 0.065")),
    piece("gold", ball(0.022, [0, -0.085, 0])),
  ],
  coin: () => coin(0.13),
  /** a great one, for riders and those who look at nothing else */
  talent: () => coin(0.19),
};
