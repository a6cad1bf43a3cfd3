// What hands hold: made round the hand.
import { wire } from "../../kit/turned.ts";
import { block, bone, grown, placed, rows, solid } from "../forms.ts";
import { ball, blossom, leaf, long, type Piece, piece, ringed, rod, type Things, turned } from "./shapes.ts";

/** Where twigs were cut off a club: "height radius side". */
const stubs = (places: string): Piece[] =>
  rows(places).flatMap(([h, r, s]) => [
    piece(
      "green",
      rod(
        [
          [s * r * 0.5, h - 0.02, 0.01],
          [s * (r + 0.012), h, 0.012],
          [s * (r + 0.034), h + 0.022, 0.012],
        ],
        0.015,
      ),
    ),
    piece("gold", ball(0.0155, [s * (r + 0.036), h + 0.024, 0.012])),
  ]);

export const HELD: Things = {
  staff: (y) => [
    piece(
      "gold",
      rod(
        [
          [0, 0.02 - y, 0.03],
          [0.008, -0.4 * y, 0],
          [-0.005, 0, 0],
          [0, 0.42, 0],
        ],
        0.0125,
        0.015,
      ),
      { ...long, dark: 0.1 },
    ),
  ],
  /** a thick one that stands on the ground */
  stave: (y) => [
    piece(
      "green",
      rod(
        [
          [0, 0.02 - y, 0.04],
          [0, -0.4 * y, 0.01],
          [0, 0, 0],
          [0, 0.3, 0],
          [0, 0.56, 0],
        ],
        0.03,
        0.04,
      ),
      long,
    ),
    ...stubs("0.26 0.036 1, 0.42 0.038 -1, -0.3 0.03 -1, -0.55 0.03 1, -0.75 0.03 -1"),
    ...[0.18, 0.34, 0.46].map((h, i) =>
      piece("green", leaf([0.03 * (i % 2 ? -1 : 1), h, 0.03], i % 2 ? 2.4 : 0.7, 0.12, 0.03)),
    ),
  ],
  club: () => [
    piece("green", rod("-0.01 -0.3 0, 0 0 0, 0.01 0.4 0, 0 0.75 0", 0.013, 0.05), long),
    ...stubs("0.3 0.032 -1, 0.52 0.04 1, 0.64 0.046 -1"),
    ...[
      [0.2, 0.7],
      [0.42, 2.4],
      [0.6, 0.8],
    ].map(([h, a]) => piece("green", leaf([0.02 * Math.sign(Math.cos(a)), h, 0.03], a, 0.12, 0.03))),
  ],
  /** a stick over the shoulder with a bundle behind */
  bundle: () => [
    piece("gold", rod("-0.06 -0.16 0.16, 0 0 0, 0.19 0.32 -0.4", 0.0115), { ...long, dark: 0.1 }),
    piece(
      "red",
      grown(
        [
          bone("0.21 0.27 -0.46 0.05, 0.23 0.14 -0.47 0.125, 0.24 0.07 -0.47 0.12", 0.04),
          bone("0.2 0.31 -0.44 0.03, 0.13 0.4 -0.44 0.008"),
          bone("0.2 0.31 -0.44 0.03, 0.29 0.4 -0.46 0.008"),
        ],
        0.01,
      ),
    ),
  ],
  rose: () => [
    piece("green", rod("0 -0.1 0, 0 0 0, -0.01 0.12 0", 0.005)),
    ...blossom([-0.01, 0.15, 0], 0.06, 7, "white", 0.42),
  ],
  sceptre: () => [
    piece(
      "gold",
      turned(
        "0.001 -0.34, 0.02 -0.33, 0.011 -0.3, 0.011 0.3, 0.026 0.33, 0.012 0.35, 0.04 0.38, 0.055 0.43, 0.04 0.48, 0.001 0.5",
      ),
    ),
    piece("gold", block([-0.011, 0.49, -0.01], [0.011, 0.62, 0.01])),
    piece("gold", block([-0.045, 0.545, -0.01], [0.045, 0.567, 0.01])),
  ],
  orb: () => [
    piece("blue", ball(0.075, [0, 0.09, 0])),
    piece("gold", placed(turned("0.073 -0.01, 0.083 -0.008, 0.083 0.008, 0.073 0.01"), [0, 0.09, 0])),
    piece("gold", block([-0.01, 0.16, -0.01], [0.01, 0.25, 0.01])),
    piece("gold", block([-0.035, 0.2, -0.01], [0.035, 0.22, 0.01])),
  ],
  lamp: () => [
    piece(
      "gold",
      solid(wire(rows("0.045 -0.05 0.02, 0 0.01 0.02, -0.045 -0.05 0.02, 0 -0.11 0.02"), 0.006, { closed: true })),
    ),
    piece("gold", turned("0.13 -0.2, 0.12 -0.185, 0.03 -0.11, 0.001 -0.1", 6)),
    piece("gold", turned("0.001 -0.47, 0.1 -0.47, 0.11 -0.44, 0.1 -0.43", 6)),
    ...ringed(6, () => [piece("gold", rod("0 -0.44 0.1, 0 -0.32 0.11, 0 -0.19 0.118", 0.007))]),
    ...blossom([0, -0.31, 0.01], 0.11, 6, "glow", 0.2),
  ],
};
