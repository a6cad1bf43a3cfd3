// Signs that float, hang or lean in a picture.

import { box, disc, join, type Region, region, ring } from "../../kit/region.ts";
import { wire } from "../../kit/turned.ts";
import { block, bone, grown, type Limb, placed, rows, solid, stand } from "../forms.ts";
import { billow } from "../places/billows.ts";
import { ball, blossom, leaf, long, type Piece, piece, rod, slab, sprig, type Things, turned } from "./shapes.ts";
import { coin, SUITS } from "./suits.ts";

const heart = (r: number): Region =>
  join(
    disc(r * 0.56, r * 0.48, r * 0.3, 60),
    disc(r * 0.56, -r * 0.48, r * 0.3, 60),
    region([
      [0, -r],
      [r * 0.94, 0],
      [r * 0.5, r * 0.5],
      [0, r * 0.3],
      [-r * 0.5, r * 0.5],
      [-r * 0.94, 0],
    ]),
  );

/** A sword that leans by `angle`. */
const blade = (angle: number, x: number): Piece[] =>
  SUITS.sword(0).map((p) => ({
    ...p,
    mesh: stand({ at: [x, 0, 0.02 * x], lean: (angle * 180) / Math.PI }).set(p.mesh),
  }));

const ringOf = (count: number, make: (a: number, i: number) => Piece[]): Piece[] =>
  Array.from({ length: count }, (_, i) => make((i / count) * 2 * Math.PI, i)).flat();

export const EMBLEMS: Things = {
  /** curls of cloud round a hand or a foot */
  puff: () =>
    rows("0 0 0.2, -0.13 -0.05 0.13, 0.14 -0.04 0.14, -0.05 0.11 0.13, 0.07 -0.11 0.13").map(([x, y, r], i) =>
      piece(
        "white",
        billow([x, y, 0.03 * i], [r * 1.15, r * 0.9, r * 0.7], { lobes: 3, deep: 0.3, seed: i + 2, fine: 60 }),
        { fine: 0.7, plain: true },
      ),
    ),
  heart: () => {
    const half = (s: number): Limb[] => [
      bone(`0 -0.36 0 0.012, ${s * 0.05} -0.24 0 0.06, ${s * 0.1} -0.1 0 0.115, ${s * 0.13} 0.04 0 0.14`, 0.09),
      bone(`${s * 0.13} 0.04 0 0.14, ${s * 0.12} 0.07 0 0.135`, 0.05),
    ];
    return [piece("red", grown([...half(1), ...half(-1)], 0.012))];
  },
  /** a crown with an olive and a palm branch */
  victory: () => [
    piece("gold", turned("0.15 0, 0.16 0.01, 0.158 0.05, 0.15 0.055", 50)),
    ...ringOf(10, (a) => [
      piece("gold", placed(leaf([0, 0.05, 0.155], Math.PI / 2, 0.14, 0.045), [0, 0, 0], (a * 180) / Math.PI)),
    ]),
    ...sprig([0.17, 0.06, 0.02], -0.9, 0.42),
    ...Array.from({ length: 9 }, (_, i) =>
      piece("green", leaf([-0.18 - 0.018 * i, 0.05 - 0.03 * i, 0.02], i % 2 ? 3.4 : 4.5, 0.15, 0.012), { fine: 0.6 }),
    ),
  ],
  /** a winged staff with two snakes */
  herald: () => [
    piece("gold", rod("0 -0.3 0, 0 0.1 0, 0 0.5 0", 0.011), long),
    piece("gold", ball(0.035, [0, 0.53, 0])),
    ...[1, -1].map((s) =>
      piece(
        s > 0 ? "green" : "blue",
        solid(
          wire(
            Array.from({ length: 22 }, (_, i): [number, number, number] => [
              s * (0.03 + 0.055 * (i / 21)) * Math.sin(i * 0.52),
              -0.26 + 0.031 * i,
              s * 0.03 * Math.cos(i * 0.52),
            ]),
            0.0105,
            { steps: 120 },
          ),
        ),
        { fine: 0.7 },
      ),
    ),
    ...[0, 0.3, 0.6].flatMap((a, i) =>
      [
        leaf([0.02, 0.46, 0], 0.15 + a, 0.3 - 0.06 * i, 0.03),
        leaf([-0.02, 0.46, 0], Math.PI - 0.15 - a, 0.3 - 0.06 * i, 0.03),
      ].map((mesh) => piece("white", mesh, { fine: 0.7 })),
    ),
  ],
  /** an endless band round two coins, held high and low */
  ribbon: () => {
    const loop = Array.from({ length: 40 }, (_, i): [number, number, number] => {
      const a = (i / 40) * 2 * Math.PI;
      const k = 0.62 / (1 + 0.9 * Math.sin(a) ** 2);
      return [k * Math.cos(a), k * Math.sin(a) * Math.cos(a) * 1.1 + 0.2 * Math.cos(a), 0.05 * Math.sin(a)];
    });
    return [piece("green", solid(wire(loop, 0.016, { closed: true, steps: 260 })), long)];
  },
  /** leaves and fruit hung between two posts 1.5 m apart */
  swag: () =>
    Array.from({ length: 25 }, (_, i) => {
      const x = -0.76 + (1.52 * i) / 24;
      const y = 0.17 * (x / 0.76) ** 2 - 0.17;
      return [
        piece("green", leaf([x, y, 0], 2.2, 0.13, 0.03), { fine: 0.7 }),
        piece("green", leaf([x, y, 0.005], -0.9, 0.13, 0.03), { fine: 0.7 }),
        ...(i % 3 === 1 ? blossom([x, y, 0.03], 0.055, 6, i % 2 ? "red" : "white", 0.45) : []),
        ...(i % 6 === 3 ? [piece("gold", ball(0.035, [x, y - 0.03, 0.03]))] : []),
      ];
    }).flat(),
  /** leans on its point */
  shield: () => [
    piece("stone", slab("0 0, 0.2 0.16, 0.24 0.34, 0.22 0.54, -0.22 0.54, -0.24 0.34, -0.2 0.16", 0.03)),
    piece("red", slab(heart(0.13).translate([0, 0.33]), 0.02, [0, 0, 0.02])),
  ],
  key: () => [
    piece("gold", slab(ring(0.05, 0.03, 0, 0.34), 0.016)),
    piece(
      "gold",
      slab(join(box(-0.009, 0, 0.009, 0.3), box(0.009, 0.02, 0.06, 0.04), box(0.009, 0.06, 0.05, 0.08)), 0.016),
    ),
  ],
  /** three bars, as only one man carries it */
  cross: (y) => [
    piece(
      "gold",
      rod(
        [
          [0, 0.02 - y, 0],
          [0, 0, 0],
          [0, 0.62, 0],
        ],
        0.0115,
      ),
      long,
    ),
    ...rows("0.34 0.12, 0.43 0.09, 0.52 0.06").map(([h, w]) =>
      piece("gold", block([-w, h, -0.01], [w, h + 0.022, 0.01])),
    ),
  ],
  rod: () => [piece("white", turned("0.001 -0.17, 0.016 -0.165, 0.0115 -0.14, 0.0115 0.14, 0.016 0.165, 0.001 0.17"))],
  crescent: () => [piece("glow", slab(disc(0.2, 0, 0.2, 70).subtract(disc(0.19, 0, 0.28, 70)), 0.03), { dark: -0.4 })],
  /** a beam on two posts, with hooks */
  rack: () => [
    ...[-0.74, 0.74].map((x) =>
      piece(
        "brown",
        rod(
          [
            [x, -0.05, 0],
            [x + 0.01, 1.2, 0],
            [x, 2.5, 0],
          ],
          0.032,
        ),
        { ...long, dark: 0.1 },
      ),
    ),
    piece("brown", rod("-0.84 2.4 0, 0 2.42 0, 0.84 2.4 0", 0.03), { ...long, dark: 0.1 }),
    ...rows("-0.62 2.18, -0.37 2.08, -0.12 2.18, 0.13 2.08, 0.38 2.18, 0.63 2.08").map(([x, y]) =>
      piece(
        "red",
        rod(
          [
            [x, 2.4, 0.02],
            [x, (2.4 + y) / 2, 0.02],
            [x, y, 0.02],
          ],
          0.007,
        ),
        { fine: 0.6 },
      ),
    ),
  ],
  post: () => [piece("brown", rod("0 -0.05 0, 0.01 1 0, 0 2.1 0", 0.045, 0.036), { ...long, dark: 0.1 })],
  dais: () => [
    piece("stone", block([-0.62, 0, -0.5], [0.62, 0.06, 0.55])),
    piece("stone", block([-0.82, -0.08, -0.6], [0.82, 0, 0.72])),
  ],
  /** ten staffs tied together, carried before the body */
  sheaf: () => [
    ...Array.from({ length: 10 }, (_, i) => {
      const u = i - 4.5;
      const way = (t: number): [number, number, number] => [
        u * (0.023 + 0.034 * Math.abs(t)),
        -t,
        0.02 * (i % 2) - 0.1 * t,
      ];
      return [
        piece("brown", rod([way(-0.55), way(0.1), way(0.9)], 0.0115, 0.018), { ...long, dark: 0.06 }),
        ...[0.62, 0.8, 0.9].map((t, k) =>
          piece("green", leaf(way(t), (k + i) % 2 ? 0.8 : 2.3, 0.085, 0.022), { fine: 0.7 }),
        ),
      ];
    }).flat(),
    piece("red", solid(wire(rows("-0.1 0 0, 0 0 0.06, 0.1 0 0, 0 0 -0.06"), 0.014, { closed: true, steps: 60 }))),
  ],
  /** a staff with a wreath at its top */
  laurelled: () => [
    piece("brown", rod("0 -0.5 0, 0 0 0, 0 0.72 0", 0.0125, 0.018), { ...long, dark: 0.06 }),
    ...ringOf(18, (a) => [
      piece("green", leaf([0.11 * Math.cos(a), 0.66 + 0.11 * Math.sin(a), 0.02], a + 1.2, 0.085, 0.02), { fine: 0.7 }),
    ]),
    ...blossom([0, 0.55, 0.04], 0.045, 5, "red", 0.45),
  ],
  bush: () =>
    rows("0 0.34 0.3, -0.2 0.5 0.24, 0.2 0.46 0.24, -0.06 0.74 0.25, 0.14 0.72 0.2, -0.3 0.2 0.2, 0.3 0.18 0.2").map(
      ([x, y, r], i) =>
        piece(
          "green",
          billow([x, y, 0.05 * (i % 3)], [r, r * 0.85, r * 0.8], { lobes: 8, deep: 0.38, seed: i + 3, fine: 70 }),
          { fine: 0.6, plain: true, dark: 0.08 },
        ),
    ),
  /** coins on their way down */
  pence: () =>
    rows("0 0 0, 0.05 -0.12 0.02, -0.03 -0.22 0, 0.04 -0.33 0.02").flatMap(([x, y, z], i) =>
      coin(0.034).map((p) => ({ ...p, fine: 0.5, mesh: placed(p.mesh, [x, y, z], 50 * i) })),
    ),
  /** three swords carried at once */
  blades: () => [-0.2, 0, 0.2].flatMap((a, i) => blade(a, 0.04 * (i - 1))),
  "blades-more": () => [-0.1, 0.12].flatMap((a, i) => blade(a, 0.05 * i)),
  batwings: () =>
    [1, -1].map((s) =>
      piece(
        "black",
        slab(
          rows(
            `0.04 -0.1, 0.2 0.16, 0.36 0.52, 0.44 0.6, 0.6 0.46, 0.86 0.16, 0.94 -0.2, 0.8 -0.08, 0.68 -0.3, 0.52 -0.12, 0.38 -0.4, 0.26 -0.2, 0.1 -0.42`,
          )
            .map(([x, y]) => `${s * x} ${y}`)
            .join(),
          0.02,
        ),
        { falls: true },
      ),
    ),
};
