// What people work with, carry and play: made round the hand, along the shaft that it holds.
import { box } from "../../kit/region.ts";
import { chain } from "../../kit/turned.ts";
import { bone, grown, land, placed, rows, solid } from "../forms.ts";
import {
  ball,
  blossom,
  leaf,
  long,
  type Piece,
  piece,
  rod,
  slab,
  sprig,
  type Things,
  turned,
  upright,
} from "./shapes.ts";

const pole = (low: number, high: number, r = 0.0125): Piece =>
  piece(
    "brown",
    rod(
      [
        [0, low, 0],
        [0.004, (low + high) / 2, 0],
        [0, high, 0],
      ],
      r,
    ),
    { ...long, dark: 0.1 },
  );

/** Cloth that flies from a shaft to the right, its middle at `y`. */
const flag = (colour: string, long: number, high: number, y: number): Piece => {
  const flat = land((u, v) => 0.035 * Math.sin(u * 14 + v * 3), [0, -high / 2, long, high / 2], 70);
  return piece(colour, upright(flat, [0, y, 0]));
};

/** A pan on three cords. */
const pan = (x: number, y: number): Piece[] => [
  ...rows("0.075 0 0, -0.038 0 0.065, -0.038 0 -0.065").map(([u, , w]) =>
    piece(
      "gold",
      rod(
        [
          [x, y, 0],
          [x + u / 2, y - 0.1, w / 2],
          [x + u, y - 0.2, w],
        ],
        0.0035,
      ),
      { fine: 0.5 },
    ),
  ),
  piece(
    "gold",
    placed(turned("0.001 -0.235, 0.05 -0.228, 0.085 -0.2, 0.08 -0.2, 0.045 -0.22, 0.001 -0.226"), [x, y, 0]),
  ),
];

export const TOOLS: Things = {
  /** hangs from the hand */
  scales: () => [
    piece("gold", rod("-0.17 -0.07 0, -0.08 -0.055 0, 0 -0.06 0, 0.08 -0.055 0, 0.17 -0.07 0", 0.009)),
    piece("gold", rod("0 -0.06 0, 0 -0.02 0, 0 0.03 0", 0.007)),
    piece("gold", ball(0.018, [0, -0.06, 0])),
    ...pan(-0.17, -0.07),
    ...pan(0.17, -0.07),
  ],
  globe: () => [
    piece("blue", ball(0.115, [0, 0.13, 0])),
    ...rows("0.03 0.17 0.055, -0.05 0.1 0.045, 0.05 0.08 0.035").map(([x, y, r]) =>
      piece("green", ball(r, [x, y, 0.112 - r * 0.85]), { fine: 0.6 }),
    ),
    piece("gold", rod("0 0.01 0.005, 0.13 0.13 0.005, 0 0.255 0.005", 0.006)),
  ],
  scroll: () => [
    piece("white", placed(turned("0.03 -0.15, 0.03 0.15"), [0, 0.03, 0])),
    ...[-0.16, 0.16].map((y) => piece("gold", ball(0.02, [0, y + 0.03, 0]))),
  ],
  /** unrolled from a scroll that lies in somebody's lap */
  parchment: () => [
    piece("white", slab("-0.115 -0.3, 0.115 -0.3, 0.115 0.01, -0.115 0.01", 0.006), {
      fine: 0.8,
      paint: ([x, y]) =>
        Math.abs(((y / 0.022) % 1) - 0.5) < 0.07 && Math.abs(x) < 0.09 - 0.02 * Math.sin(y * 300) ? 0.9 : 0,
    }),
  ],
  /** a drawing on a sheet between two hands */
  plan: () => [
    piece("white", slab("-0.22 -0.16, 0.2 -0.16, 0.2 0.16, -0.22 0.16", 0.006), {
      paint: ([x, y]) => (Math.abs(Math.sin(x * 60)) < 0.05 || Math.abs(Math.sin(y * 60)) < 0.05 ? 0.8 : 0),
    }),
  ],
  trumpet: () => [
    piece("gold", turned("0.016 -0.24, 0.01 -0.22, 0.011 0.3, 0.022 0.4, 0.05 0.5, 0.085 0.56, 0.08 0.56, 0.045 0.5")),
    piece("gold", ball(0.02, [0, 0.12, 0])),
  ],
  torch: () => [
    pole(-0.2, 0.2, 0.016),
    piece("brown", turned("0.018 0.16, 0.045 0.26, 0.042 0.28, 0.001 0.27")),
    ...rows("1.57 0.24 0.055, 1.95 0.17 0.04, 1.2 0.17 0.04").map(([a, l, w], i) =>
      piece(i ? "red" : "glow", leaf([0, 0.26, 0.02 + 0.01 * i], a, l, w), { dark: -0.5 }),
    ),
  ],
  /** a curved blade at the foot of a long shaft */
  scythe: () => [
    pole(-0.85, 0.62, 0.014),
    piece("brown", rod("0 -0.25 0, 0.05 -0.25 0.02, 0.1 -0.24 0.03", 0.012)),
    piece("white", slab("0 -0.86, -0.22 -0.9, -0.46 -1.02, -0.6 -1.18, -0.42 -1.1, -0.2 -1.02, 0.02 -0.96", 0.01)),
  ],
  hoe: (y) => [pole(0.02 - y, 0.2), piece("stone", slab(box(-0.07, 0.02 - y, 0.07, 0.16 - y), 0.014, [0, 0, 0.02]))],
  pole: (y) => [pole(-Math.max(1.1, y), 0.9, 0.015)],
  crutch: (y) => [
    pole(0.01 - y, 0.2, 0.015),
    piece(
      "brown",
      rod(
        [
          [-0.08, 0.2, 0],
          [0, 0.185, 0],
          [0.08, 0.2, 0],
        ],
        0.016,
      ),
      long,
    ),
  ],
  hammer: () => [pole(-0.1, 0.2), piece("stone", slab(box(-0.075, 0.18, 0.075, 0.25), 0.06))],
  chisel: () => [
    piece("brown", turned("0.001 -0.07, 0.016 -0.07, 0.014 0.05")),
    piece("white", slab("-0.01 0.05, 0.01 0.05, 0.014 0.17, -0.014 0.17", 0.01)),
  ],
  /** pours where the hand tips it */
  jug: () => [
    piece(
      "red",
      turned(
        "0.001 -0.16, 0.05 -0.16, 0.09 -0.08, 0.1 0, 0.085 0.07, 0.045 0.13, 0.042 0.17, 0.062 0.21, 0.055 0.21, 0.035 0.17",
      ),
    ),
    piece("gold", turned("0.1 -0.02, 0.107 -0.01, 0.106 0.015, 0.1 0.025")),
  ],
  posy: () => [
    ...rows("1.2 0.2, 1.57 0.24, 1.95 0.2, 0.9 0.13, 2.25 0.13").flatMap(([a, l], i) => [
      piece(
        "green",
        rod(
          [
            [0, -0.05, 0],
            [Math.cos(a) * l * 0.5, Math.sin(a) * l * 0.5, 0],
            [Math.cos(a) * l, Math.sin(a) * l, 0],
          ],
          0.005,
        ),
      ),
      ...blossom([Math.cos(a) * l, Math.sin(a) * l, 0.01], 0.055, 6, i % 2 ? "white" : "red", 0.42),
    ]),
    ...sprig([0, 0.02, 0.02], 2.5, 0.16),
    ...sprig([0, 0.02, 0.02], 0.6, 0.16),
  ],
  sunflower: () => [
    piece("green", rod("0 -0.28 0, 0 0 0, 0.01 0.24 0", 0.009)),
    ...Array.from({ length: 15 }, (_, i) =>
      piece("gold", leaf([0.01, 0.3, 0.01], (i / 15) * 2 * Math.PI, 0.125, 0.022), { fine: 0.7 }),
    ),
    piece("brown", placed(ball(0.052), [0.01, 0.3, 0.01]), { dark: 0.25 }),
    piece("green", leaf([0, 0.08, 0.01], 0.5, 0.12, 0.03)),
  ],
  lily: () => [
    piece("green", rod("0 -0.2 0, 0 0.1 0, 0.02 0.34 0", 0.007)),
    ...[
      [0.02, 0.36],
      [-0.05, 0.26],
      [0.07, 0.22],
    ].flatMap(([x, y]) => [0.7, 1.25, 1.9, 2.45].map((a) => piece("white", leaf([x, y, 0.01], a, 0.09, 0.022)))),
    ...[0.02, 0.12].map((y, i) => piece("green", leaf([0, y, 0.01], i ? 2.4 : 0.7, 0.13, 0.02))),
  ],
  /** a red flag on a long shaft */
  banner: () => [pole(-0.75, 0.85, 0.0135), flag("red", 0.6, 0.52, 0.32)],
  falcon: () => [
    piece(
      "brown",
      grown(
        [
          bone("0 0.05 0 0.035, 0.005 0.13 0 0.05, 0.02 0.2 0 0.036", 0.03),
          bone("0.025 0.235 0 0.032, 0.035 0.24 0 0.03", 0.02),
          bone("0.055 0.238 0 0.015, 0.078 0.222 0 0.004", 0.01),
          bone("-0.01 0.06 0 0.03, -0.045 -0.04 0 0.026, -0.06 -0.1 0 0.012", 0.01),
        ],
        0.006,
      ),
      { dark: 0.05 },
    ),
    piece("brown", leaf([-0.005, 0.18, 0.045], -1.9, 0.22, 0.04), { dark: 0.2 }),
    piece("black", ball(0.006, [0.04, 0.245, 0.029])),
  ],
  chains: () => [piece("stone", solid(chain([0, 0, 0], [0, -0.5, 0.02], 0.05, 0.006)), { fine: 0.7 })],
};
