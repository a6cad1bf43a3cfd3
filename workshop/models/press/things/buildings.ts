// Towers near enough to touch, and Fortune's wheel on its posts. Made round their own foot.
import { disc, join, region, ring, type Vec } from "../../kit/region.ts";
import { block, placed, rows, stand } from "../forms.ts";
import { ball, leaf, long, type Piece, piece, rod, slab, type Things, turned } from "./shapes.ts";

/** Joints between stones, each row moved by half a stone. */
export const masonry =
  (wide: number, high: number): ((p: readonly number[]) => number) =>
  ([x, y]) => {
    const row = Math.floor(y / high);
    const across = x / wide + (row % 2 ? 0.5 : 0) + 40;
    const joint = y / high - row < 0.09 || across - Math.floor(across) < 0.06;
    // some joints are worn away
    return joint && Math.sin(row * 7.3 + Math.floor(across) * 3.7) > -0.5 ? 1 : 0;
  };

/** A ring of merlons. */
const merlons = (r: number, y: number, colour: string, count = 10): Piece[] =>
  Array.from({ length: count }, (_, i) => {
    const a = ((i + 0.5) / count) * 2 * Math.PI;
    const w = r * 0.2;
    return piece(
      colour,
      placed(
        block([-w, 0, -w * 0.6], [w, r * 0.42, w * 0.6]),
        [r * Math.sin(a), y, r * Math.cos(a)],
        (a * 180) / Math.PI,
      ),
    );
  });

const opening = (x: number, y: number, z: number, w: number, h: number): Piece =>
  piece(
    "black",
    slab(
      join(
        disc(w, x, y + h),
        region([
          [x - w, y],
          [x + w, y],
          [x + w, y + h],
          [x - w, y + h],
        ]),
      ),
      0.02,
      [0, 0, z],
    ),
    {
      dark: 1,
    },
  );

const wall = (profile: string, colour: string, stones = masonry(0.13, 0.075)): Piece =>
  piece(colour, turned(profile), { paint: stones });

export const BUILDINGS: Things = {
  keep: () => [
    wall("0.2 0, 0.185 0.05, 0.18 0.86, 0.225 0.92, 0.225 1", "flesh"),
    ...merlons(0.2, 1, "flesh", 9),
    opening(0, 0.56, 0.175, 0.03, 0.1),
    opening(0, 0.02, 0.18, 0.055, 0.16),
  ],
  /** lightning lifts its crown */
  struck: () => [
    wall("0.4 0, 0.36 0.08, 0.34 1.5, 0.4 1.58, 0.41 1.7, 0.001 1.7", "flesh"),
    opening(0, 1.22, 0.335, 0.05, 0.14),
    opening(-0.15, 0.78, 0.315, 0.045, 0.13),
    opening(0.15, 0.78, 0.315, 0.045, 0.13),
    opening(0, 0.02, 0.365, 0.1, 0.28),
    ...[1.45, 1.75, 2.05, 1.2, 2.35].map((a, i) =>
      piece(i % 2 ? "gold" : "red", leaf([0.06 * (i - 2), 1.66, 0.1 + 0.02 * i], a, 0.46 - 0.04 * i, 0.09)),
    ),
    ...[
      piece("gold", turned("0.3 0, 0.37 0.02, 0.37 0.15, 0.3 0.16, 0.001 0.12")),
      ...merlons(0.35, 0.15, "gold", 11),
    ].map((p) => ({ ...p, mesh: stand({ at: [-0.2, 1.98, 0], lean: 24 }).set(p.mesh) })),
    piece(
      "red",
      slab(
        "0.72 2.62, 0.5 2.3, 0.58 2.28, 0.3 1.98, 0.4 1.97, 0.12 1.7, 0.56 2.04, 0.46 2.06, 0.7 2.34, 0.6 2.36, 0.86 2.62",
        0.03,
        [0, 0, 0.3],
      ),
    ),
  ],
  /** between two posts, with a crank */
  fortune: () => [
    piece("gold", slab(ring(0.5, 0.42, 0, 1.12), 0.08, [0, 0, -0.04])),
    piece("red", slab(ring(0.42, 0.395, 0, 1.12), 0.06, [0, 0, -0.03])),
    ...Array.from({ length: 6 }, (_, i) => {
      const a = (i * Math.PI) / 3 + Math.PI / 6;
      const way = (t: number): readonly [number, number, number] => [Math.cos(a) * t, 1.12 + Math.sin(a) * t, 0];
      return piece(i % 2 ? "blue" : "red", rod([way(0.08), way(0.24), way(0.4)], 0.028, 0.02), long);
    }),
    piece("gold", slab(disc(0.09, 0, 1.12), 0.12, [0, 0, -0.04])),
    ...[-0.16, 0.16].flatMap((x, i) => [
      piece(
        "brown",
        rod(
          [
            [x * 1.5, 0, 0.12],
            [x * 1.2, 0.6, 0.12],
            [x * 0.5, 1.14, 0.12],
          ],
          0.036,
        ),
        long,
      ),
      piece("brown", block([x * 1.5 - 0.12, 0, 0.04], [x * 1.5 + 0.12, 0.06, 0.24 + 0.01 * i])),
    ]),
    piece(
      "gold",
      rod(
        [
          [0, 1.12, 0.1],
          [0.01, 1.12, 0.2],
          [0.02, 1.12, 0.26],
        ],
        0.022,
      ),
    ),
    piece(
      "gold",
      rod(
        [
          [0, 1.12, 0.26],
          [0.14, 1.02, 0.26],
          [0.24, 0.94, 0.26],
        ],
        0.018,
      ),
    ),
    piece(
      "red",
      rod(
        [
          [0.24, 0.94, 0.24],
          [0.24, 0.94, 0.32],
          [0.24, 0.94, 0.38],
        ],
        0.024,
      ),
    ),
    piece("red", block([-0.2, 1.6, -0.09], [0.2, 1.65, 0.09])),
    piece("gold", ball(0.03, [0, 1.12, 0.13])),
  ],
  die: () => [
    piece("white", block([-0.022, 0, -0.022], [0.022, 0.044, 0.022])),
    ...rows<Vec>("-0.01 0.012, 0.01 0.032").map(([x, y]) => piece("black", ball(0.005, [x, y, 0.02]), { dark: 1 })),
  ],
  bow: () => [
    piece("gold", rod("-0.06 -0.3 0, 0 -0.14 0, 0.03 0 0, 0 0.14 0, -0.06 0.3 0", 0.014), long),
    piece("white", rod("-0.06 -0.3 0, -0.06 0 0, -0.06 0.3 0", 0.006), { fine: 0.5 }),
    piece("red", rod("-0.14 0 0, 0 0 0, 0.12 0 0", 0.007), long),
    piece("red", leaf([0.19, 0, 0], Math.PI, 0.08, 0.02)),
  ],
};
