// Things with feet: tables, beds, tombs, boats and carriages. Made round their own foot.
import type { P3 } from "../../figures/field.ts";
import { box, disc, join, ring } from "../../kit/region.ts";
import { block, bone, grown, joined, land, placed, rows } from "../forms.ts";
import { billow } from "../places/billows.ts";
import { hull } from "../places/water.ts";
import { leaf, long, type Piece, piece, rod, slab, type Things, turned } from "./shapes.ts";

const legs = (half: number, deep: number, high: number, r: number, colour = "brown"): Piece[] =>
  [half, -half].flatMap((x) =>
    [deep, -deep].map((z) => piece(colour, block([x - r, 0, z - r], [x + r, high, z + r]), { dark: 0.05 })),
  );

/** Eight spokes, standing on edge round its own middle. */
const spoked = (r: number): Piece[] => [
  piece("gold", slab(ring(r, r * 0.86), 0.07)),
  piece("gold", slab(ring(r * 0.48, r * 0.4), 0.05)),
  piece("gold", slab(disc(r * 0.14), 0.12)),
  ...Array.from({ length: 8 }, (_, i) => {
    const way = (t: number): P3 => [Math.cos((i * Math.PI) / 4) * r * t, Math.sin((i * Math.PI) / 4) * r * t, 0];
    return piece(i % 2 ? "red" : "gold", rod([way(0.1), way(0.5), way(0.9)], 0.02), long);
  }),
];

export const FURNITURE: Things = {
  table: () => [
    piece("brown", block([-0.56, 0.8, -0.2], [0.56, 0.85, 0.2]), { dark: 0.04 }),
    piece("brown", block([-0.5, 0.7, -0.16], [0.5, 0.8, 0.16]), { dark: 0.1 }),
    ...legs(0.48, 0.15, 0.72, 0.028),
  ],
  workbench: () => [
    piece("brown", block([-0.5, 0.4, -0.14], [0.5, 0.46, 0.14]), { dark: 0.04 }),
    ...[-0.42, 0.42].flatMap((x) =>
      [0.1, -0.1].map((z) =>
        piece(
          "brown",
          rod(
            [
              [x, 0.42, z * 0.6],
              [x * 1.06, 0.2, z],
              [x * 1.12, 0, z * 1.4],
            ],
            0.022,
          ),
          long,
        ),
      ),
    ),
  ],
  /** a trestle with a stone or a coin to work on */
  anvil: () => [piece("brown", turned("0.13 0, 0.12 0.08, 0.12 0.5, 0.135 0.62, 0.001 0.62"), { dark: 0.08 })],
  /** its head is at the left */
  bed: () => [
    piece("brown", block([-0.95, 0.16, -0.4], [0.95, 0.34, 0.4]), { dark: 0.08 }),
    piece("brown", block([-1, 0, -0.42], [-0.93, 0.95, 0.42]), { dark: 0.08 }),
    piece("brown", block([0.93, 0, -0.42], [1, 0.5, 0.42]), { dark: 0.08 }),
    piece("white", block([-0.92, 0.34, -0.38], [0.93, 0.43, 0.38])),
    piece("white", grown([bone("-0.74 0.5 -0.2 0.09, -0.74 0.5 0.2 0.09", 0.05)], 0.015)),
  ],
  /** a quilt of squares over legs that lie along x, from the hips to the foot of the bed */
  quilt: () => {
    const top = (x: number, z: number): number =>
      0.46 +
      0.215 * Math.exp(-(((z - 0.05) / 0.23) ** 2)) * (1.1 + 0.05 * Math.cos(7 * x)) -
      (Math.abs(z) > 0.38 ? (Math.abs(z) - 0.38) * 4.2 : 0);
    const squares = (p: P3): number => (Math.floor((p[0] + 9) / 0.17) + Math.floor((p[2] + 9) / 0.17)) % 2;
    const mesh = land(
      (x, z) => top(x, z) + 0.008 * Math.sin(x * 40) * Math.sin(z * 40),
      [-0.12, -0.46, 0.92, 0.46],
      140,
    );
    return [piece("red", mesh, { becomes: squares }), piece("white", joined([]))];
  },
  /** a tomb with a row of arches, its lid 0.62 high */
  tomb: () => [
    piece("stone", block([-1, 0, -0.34], [1, 0.08, 0.34])),
    piece("stone", block([-0.94, 0.08, -0.29], [0.94, 0.54, 0.29])),
    piece("stone", block([-1, 0.54, -0.34], [1, 0.62, 0.34])),
    ...[-0.72, -0.36, 0, 0.36, 0.72].map((x) =>
      piece(
        "stone",
        slab(
          join(box(x - 0.12, 0.13, x + 0.12, 0.34), disc(0.12, x, 0.34)).subtract(
            join(box(x - 0.095, 0.13, x + 0.095, 0.34), disc(0.095, x, 0.34)),
          ),
          0.03,
          [0, 0, 0.3],
        ),
      ),
    ),
  ],
  /** open, without a lid */
  coffin: () => [
    ...(
      [
        [-0.42, -0.26, 0.42, -0.21],
        [-0.42, 0.21, 0.42, 0.26],
        [-0.42, -0.26, -0.37, 0.26],
        [0.37, -0.26, 0.42, 0.26],
      ] as const
    ).map(([a, b, c, d]) => piece("stone", block([a, 0, b], [c, 0.42, d]))),
  ],
  boat: () => [
    piece("brown", hull(2.1, 0.74, 0.34), { dark: 0.05, grain: [0, 1, 0], plain: true }),
    piece("brown", block([-0.5, 0.2, -0.3], [-0.32, 0.23, 0.3]), { dark: 0.1 }),
  ],
  chest: () => [
    piece("brown", block([-0.3, 0, -0.18], [0.3, 0.3, 0.18]), { dark: 0.05 }),
    ...[-0.26, 0.26].map((x) => piece("gold", block([x - 0.02, 0, -0.19], [x + 0.02, 0.32, 0.19]))),
    piece("brown", block([-0.31, 0.3, -0.19], [0.31, 0.36, 0.19]), { dark: 0.05 }),
    piece("gold", block([-0.035, 0.2, 0.18], [0.035, 0.29, 0.2])),
  ],
  block: () => [piece("stone", block([-0.32, 0, -0.24], [0.32, 0.4, 0.24]), { rough: 0.2 })],
  /** shelves in steps under a blue cloth */
  shelf: () => [
    piece(
      "blue",
      land(
        (x, z) => (z > 0.16 ? 1.02 - (z - 0.16) * 9 : 1.02) + 0.012 * Math.sin(x * 26) * (z > 0.16 ? 1 : 0),
        [-0.78, -0.16, 0.78, 0.27],
        160,
      ),
    ),
    piece(
      "blue",
      land(
        (x, z) => (z > -0.14 ? 1.36 - (z + 0.14) * 9 : 1.36) + 0.012 * Math.sin(x * 26) * (z > -0.14 ? 1 : 0),
        [-0.66, -0.5, 0.66, -0.08],
        160,
      ),
    ),
  ],
  /** stands on edge round its own middle */
  wheel: () => spoked(0.62),
  /** two trunks that still bear leaves, and a beam between them */
  gallows: () => [
    ...[-0.56, 0.56].map((x) =>
      piece(
        "brown",
        rod(
          [
            [x, -0.05, 0],
            [x + 0.02, 1, 0],
            [x - 0.01, 2.12, 0],
          ],
          0.05,
          0.04,
        ),
        { ...long, dark: 0.1 },
      ),
    ),
    piece("brown", rod("-0.72 2 0, 0 2.03 0, 0.72 2 0", 0.042), { ...long, dark: 0.1 }),
    ...rows("-0.6 2.12 0.2, -0.42 2.22 0.15, 0.6 2.12 0.2, 0.4 2.24 0.16, -0.74 1.92 0.14, 0.76 1.94 0.14").map(
      ([x, y, r], i) =>
        piece("green", billow([x, y, -0.04], [r * 1.2, r, r * 0.8], { lobes: 7, deep: 0.4, seed: i, fine: 60 }), {
          fine: 0.6,
          plain: true,
          dark: 0.1,
        }),
    ),
    piece("ochre", rod("-0.03 2.02 0, -0.03 1.98 0.05, -0.03 1.9 0.05", 0.014)),
    piece("ochre", placed(turned("0.052 -0.014, 0.062 0, 0.052 0.014"), [-0.03, 1.87, 0.01])),
    // where boughs were lopped
    ...[0.5, 0.8, 1.1, 1.4, 1.7].flatMap((y, i) =>
      [-0.56, 0.56].map((x) => {
        const side = (i % 2 ? 1 : -1) * Math.sign(x);
        return piece(
          "red",
          rod(
            [
              [x + side * 0.02, y - 0.03, 0.01],
              [x + side * 0.05, y, 0.02],
              [x + side * 0.085, y + 0.04, 0.02],
            ],
            0.02,
          ),
        );
      }),
    ),
  ],
  /** a car under a canopy with stars, seen from the front; it carries a man to the waist */
  chariot: () => [
    piece("stone", slab("-0.46 0.24, 0.46 0.24, 0.5 0.98, -0.5 0.98", 0.06, [0, 0, 0.34])),
    piece("gold", block([-0.54, 0.96, 0.28], [0.54, 1.03, 0.42])),
    piece("gold", slab(disc(0.15, 0, 0.64), 0.03, [0, 0, 0.38])),
    piece("red", slab(disc(0.1, 0, 0.64), 0.03, [0, 0, 0.4])),
    ...[-0.5, 0.5].flatMap((x) =>
      [-0.3, 0.34].map((z) =>
        piece("gold", placed(turned("0.024 0.9, 0.02 1.3, 0.026 1.32, 0.02 1.36, 0.02 2.08"), [x, 0, z])),
      ),
    ),
    piece(
      "blue",
      land(
        (x, z) => 2.2 - 0.16 * (x / 0.56) ** 4 - 0.1 * (z / 0.4) ** 4 + 0.01 * Math.sin(x * 30),
        [-0.58, -0.4, 0.58, 0.42],
        90,
      ),
    ),
    piece(
      "blue",
      slab(
        "-0.57 1.86, -0.43 1.92, -0.28 1.86, -0.14 1.92, 0 1.86, 0.14 1.92, 0.28 1.86, 0.43 1.92, 0.57 1.86, 0.57 2.12, 0 2.2, -0.57 2.12",
        0.02,
        [0, 0, 0.42],
      ),
    ),
    ...[-0.66, 0.66].flatMap((x) =>
      spoked(0.42).map((p) => ({ ...p, mesh: placed(p.mesh, [x, 0.42, 0.1], 62 * Math.sign(x)) })),
    ),
  ],
  /** a ring of leaves in which somebody can stand */
  wreath: () =>
    Array.from({ length: 54 }, (_, i) => {
      const a = (i / 54) * 2 * Math.PI;
      const at: P3 = [0.52 * Math.cos(a), 0.86 * Math.sin(a), 0.02 * (i % 3)];
      return [0.55, -0.55].map((turn) => piece("green", leaf(at, a + Math.PI / 2 + turn, 0.17, 0.036), { fine: 0.7 }));
    }).flat(),
};
