// Cups that hold something. Like the plain one, they are made round the hand at their stem.
import { box, disc } from "../../kit/region.ts";
import { bone, grown, placed, rows } from "../forms.ts";
import { ball, blossom, leaf, type Piece, piece, rod, slab, sprig, starOf, type Things, turned } from "./shapes.ts";

const BOWL =
  "0.001 -0.09, 0.062 -0.088, 0.058 -0.075, 0.014 -0.06, 0.01 -0.02, 0.01 0.03, 0.02 0.055, 0.062 0.085, 0.078 0.13, 0.08 0.19, 0.074 0.19, 0.07 0.13, 0.001 0.09";
export const cup = (): Piece[] => [piece("gold", turned(BOWL))];

const RIM = 0.19;

export const CUPS: Things = {
  cup,
  /** stands on the palm */
  goblet: () => cup().map((p) => ({ ...p, mesh: placed(p.mesh, [0, 0.11, 0]) })),
  /** stands on the palm and runs over in five streams */
  chalice: () => [
    piece(
      "gold",
      turned(
        "0.001 0, 0.1 0.002, 0.095 0.022, 0.03 0.045, 0.018 0.09, 0.036 0.12, 0.018 0.15, 0.03 0.18, 0.11 0.22, 0.145 0.3, 0.15 0.4, 0.14 0.4, 0.13 0.3, 0.001 0.25",
      ),
    ),
    ...rows("-0.13 0.28 0.07, 0 0.27 0.14, 0.13 0.28 0.07").map(([x, y, z]) =>
      piece("red", ball(0.015, [x * 0.95, y + 0.03, z])),
    ),
    piece("water", turned("0.001 0.385, 0.142 0.385")),
    ...rows("-0.3 0.02, -0.17 0.12, 0 0.17, 0.17 0.12, 0.3 0.02").map(([x, z]) =>
      piece(
        "water",
        rod(
          [
            [x * 0.45, 0.39, z * 0.8],
            [x * 0.8, 0.43, z + 0.03],
            [x * 1.1, 0.25, z + 0.06],
            [x * 1.3, -0.3, z + 0.08],
            [x * 1.38, -1.04, z + 0.09],
          ],
          0.004,
          0.006,
        ),
        { along: true, grain: [0, 0, 1], fine: 0.4 },
      ),
    ),
  ],
  /** filled with white flowers */
  bouquet: () => [
    ...cup(),
    ...sprig([0, RIM, 0.02], 2.4, 0.16),
    ...sprig([0, RIM, 0.02], 0.74, 0.16),
    ...rows("0 0.3 0.06, -0.06 0.24 0.05, 0.06 0.24 0.05").flatMap(([x, y, r]) =>
      blossom([x, y, 0.04], r, 5, "white", 0.45),
    ),
  ],
  /** a fish looks out */
  fishcup: () => [
    ...cup(),
    piece(
      "blue",
      grown(
        [
          bone("0.01 0.15 0 0.042, 0.015 0.24 0 0.045, -0.03 0.31 0.01 0.036, -0.085 0.325 0.02 0.02", 0.02),
          bone("0.05 0.25 0 0.01, 0.085 0.3 0 0.008, 0.07 0.32 0 0.003", 0.01),
        ],
        0.006,
      ),
      { along: true },
    ),
    piece("black", ball(0.0085, [-0.036, 0.326, 0.044])),
  ],
  /** closed, with a lid, handles like wings and a small cross */
  ciborium: () => [
    piece(
      "gold",
      turned(
        "0.001 -0.04, 0.07 -0.038, 0.066 -0.02, 0.02 0, 0.016 0.05, 0.03 0.075, 0.085 0.11, 0.1 0.17, 0.092 0.21, 0.097 0.215, 0.08 0.27, 0.03 0.31, 0.014 0.33, 0.024 0.35, 0.001 0.37",
      ),
    ),
    piece("gold", slab(box(-0.006, 0.36, 0.006, 0.44), 0.012)),
    piece("gold", slab(box(-0.026, 0.395, 0.026, 0.407), 0.012)),
    ...[0.35, 0.75, 1.15].flatMap((a, i) => [
      piece("white", leaf([0.08, 0.14, 0], a, 0.17 - 0.03 * i, 0.026), { fine: 0.7 }),
      piece("white", leaf([-0.08, 0.14, 0], Math.PI - a, 0.17 - 0.03 * i, 0.026), { fine: 0.7 }),
    ]),
  ],
  // seven wishes
  "dream-castle": () => [
    ...cup(),
    piece("stone", placed(turned("0.05 0.18, 0.045 0.32, 0.055 0.33, 0.055 0.36, 0.001 0.36"), [0, 0, 0])),
    piece("red", turned("0.062 0.36, 0.001 0.47")),
    piece("black", slab(box(-0.01, 0.25, 0.01, 0.29), 0.01, [0, 0, 0.05])),
  ],
  "dream-snake": () => [
    ...cup(),
    piece(
      "green",
      grown(
        [
          bone(
            "0.03 0.17 0 0.02, -0.04 0.24 0.01 0.02, 0.04 0.3 0 0.019, -0.02 0.37 0.01 0.017, -0.07 0.4 0.02 0.021, -0.1 0.385 0.03 0.008",
            0.006,
          ),
        ],
        0.006,
      ),
    ),
  ],
  "dream-jewels": () => [
    ...cup(),
    ...rows("-0.045 0.2, 0.045 0.2, 0 0.21, -0.025 0.245, 0.028 0.245, 0.09 0.16, 0.1 0.12").map(([x, y], i) =>
      piece(["red", "blue", "white", "green"][i % 4], ball(0.026, [x, y, 0.03]), { fine: 0.7 }),
    ),
  ],
  "dream-wreath": () => [
    ...cup(),
    ...Array.from({ length: 14 }, (_, i) => {
      const a = (i / 14) * 2 * Math.PI;
      return piece("green", leaf([0.075 * Math.cos(a), 0.29 + 0.075 * Math.sin(a), 0.01], a + 1.2, 0.06, 0.014), {
        fine: 0.7,
      });
    }),
  ],
  /** somebody under a cloth, arms spread, all light */
  "dream-veil": () => [
    ...cup(),
    piece(
      "white",
      grown(
        [
          bone("0 0.17 0 0.05, 0 0.28 0 0.036, 0 0.35 0 0.032", 0.02),
          bone("0 0.29 0 0.022, 0.08 0.31 0 0.018, 0.12 0.27 0 0.012", 0.02),
          bone("0 0.29 0 0.022, -0.08 0.31 0 0.018, -0.12 0.27 0 0.012", 0.02),
        ],
        0.006,
      ),
    ),
    piece("glow", slab(starOf(16, 0.2, 0.78), 0.006, [0, 0.3, -0.06]), { dark: -0.6, fine: 0.6 }),
  ],
  "dream-flame": () => [
    ...cup(),
    ...rows("1.57 0.24 0.05, 2.1 0.15 0.034, 1.04 0.15 0.034").map(([a, l, w], i) =>
      piece(i ? "red" : "glow", leaf([0, RIM - 0.02, 0.02 + 0.01 * i], a, l, w), { dark: -0.5 }),
    ),
  ],
  /** a face to wear */
  "dream-mask": () => [
    ...cup(),
    piece(
      "white",
      grown([bone("0 0.26 0 0.05, 0 0.31 0 0.056", 0.03), bone("0 0.3 0.05 0.012, 0 0.27 0.06 0.014", 0.01)], 0.006),
    ),
    ...[-0.022, 0.022].map((x) => piece("black", slab(disc(0.011, x, 0.315), 0.02, [0, 0, 0.05]), { dark: 1 })),
    piece("black", slab("-0.022 0.25, 0 0.24, 0.022 0.25, 0 0.232", 0.02, [0, 0, 0.048]), { dark: 1 }),
  ],
};
