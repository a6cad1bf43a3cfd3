// What people sit on; `high` is the height of the seat. They look along +z.

import type { P3 } from "../../figures/field.ts";
import type { Surface } from "../../figures/figure.ts";
import { box, disc, join, type Region, region, type Vec } from "../../kit/region.ts";
import { plate } from "../../kit/relief.ts";
import { block, bone, grown, placed, rows, solid } from "../forms.ts";
import { arch, ball, blossom, leaf, type Piece, piece, rod, type Things, turned } from "./shapes.ts";

const POST =
  "0.045 0, 0.05 0.1, 0.03 0.13, 0.036 0.7, 0.05 0.74, 0.03 0.76, 0.032 1.2, 0.05 1.24, 0.03 1.27, 0.058 1.34, 0.045 1.41, 0.001 1.44";
const ARM = "0.045 0, 0.03 0.05, 0.045 0.3, 0.03 0.55, 0.04 0.6, 0.058 0.68, 0.045 0.75, 0.001 0.78";

const board = (shape: Region, thick: number, at: P3): Surface =>
  placed(solid(plate(shape, { thickness: thick, bevel: 0.008, cell: 0.2 })), at);
const shape = (corners: string): Region => region(rows<Vec>(corners));

/** A box with a cushion, closed in front by a row of small arches. */
const chest = (y: number, half: number, cushion: string): Piece[] => [
  piece("gold", block([-half, 0.05, -0.3], [half, y - 0.02, 0.13])),
  ...[-0.75, -0.25, 0.25, 0.75].flatMap((t) => {
    const x = t * half;
    return [
      piece("own", board(join(box(x - 0.05, 0.1, x + 0.05, y - 0.16), disc(0.05, x, y - 0.16)), 0.01, [0, 0, 0.135])),
    ];
  }),
  piece("gold", block([-half - 0.025, 0.02, -0.32], [half + 0.025, 0.075, 0.18])),
  piece(
    cushion,
    grown(
      [
        bone(`${-half + 0.03} ${y} -0.2 0.05, ${half - 0.03} ${y} -0.2 0.05`, 0.09),
        bone(`${-half + 0.03} ${y} 0.08 0.05, ${half - 0.03} ${y} 0.08 0.05`, 0.09),
      ],
      0.014,
    ),
  ),
];

/** Leaves that climb an edge. */
const crockets = (line: P3[], size: number): Piece[] =>
  line.map(([x, y, angle]) => piece("gold", leaf([x, y, -0.3], angle, size, size * 0.32)));

export const SEATS: Things = {
  throne: (y) => [
    ...chest(y, 0.29, "red"),
    piece("gold", placed(arch(0.29, 0, 0.08), [0, 0.06, -0.4])),
    piece("blue", placed(arch(0.21, 0.1, 0.03), [0, 0.06, -0.34])),
    ...Array.from({ length: 9 }, (_, i): Piece => {
      const a = (i / 8) * Math.PI;
      return piece("red", ball(0.016, [0.25 * Math.cos(a), 1.34 + 0.25 * Math.sin(a), -0.32]));
    }),
    ...[-0.33, 0.33].flatMap((x) => [
      piece("gold", placed(turned(POST), [x, 0.06, -0.34])),
      piece("gold", placed(turned(ARM), [x, 0.06, 0.2])),
      piece("gold", block([x - 0.032, 0.64, -0.3], [x + 0.032, 0.69, 0.2])),
    ]),
  ],
  /** a gable with leaves between two spires */
  gable: (y) => [
    ...chest(y, 0.3, "blue"),
    piece("gold", board(shape("-0.32 0, 0.32 0, 0.32 1.2, 0 1.78, -0.32 1.2"), 0.07, [0, 0.06, -0.42])),
    piece("red", board(join(shape("-0.24 0.1, 0.24 0.1, 0.24 1.16, 0 1.5, -0.24 1.16")), 0.02, [0, 0.06, -0.35])),
    ...blossom([0, 1.62, -0.33], 0.055, 5, "white", 0.3),
    ...[1, -1].flatMap((s) => [
      ...crockets(
        [0.15, 0.4, 0.65, 0.9].map((t): P3 => [s * 0.32 * (1 - t), 1.28 + 0.58 * t, s > 0 ? 0.75 : Math.PI - 0.75]),
        0.07,
      ),
      piece(
        "gold",
        placed(turned("0.045 0, 0.05 0.08, 0.036 0.11, 0.036 1.16, 0.055 1.2, 0.055 1.24, 0.036 1.27, 0.001 1.56", 8), [
          s * 0.35,
          0.06,
          -0.36,
        ]),
      ),
      piece("gold", placed(turned(ARM), [s * 0.35, 0.06, 0.2])),
      piece("gold", block([s * 0.35 - 0.03, 0.64, -0.3], [s * 0.35 + 0.03, 0.69, 0.2])),
    ]),
    piece("gold", ball(0.035, [0, 1.88, -0.38])),
  ],
  /** its back opens like two wings */
  wings: (y) => [
    ...chest(y, 0.3, "red"),
    ...[1, -1].flatMap((s) =>
      Array.from({ length: 9 }, (_, i) => {
        const t = i / 8;
        const angle = Math.PI / 2 - s * (0.06 + 0.78 * t);
        const long = 1.02 - 0.52 * t;
        return piece(
          i % 2 ? "gold" : "own",
          leaf([s * (0.08 + 0.13 * t), 0.72 - 0.12 * t, -0.34 - 0.012 * i], angle, long, 0.075),
        );
      }),
    ),
    ...[-0.33, 0.33].flatMap((x) => [
      piece("gold", placed(turned(ARM), [x, 0.06, 0.2])),
      piece("gold", block([x - 0.032, 0.64, -0.3], [x + 0.032, 0.69, 0.2])),
    ]),
  ],
  /** two crossed pairs of legs that end in lions' heads, without a back */
  folding: (y) => [
    piece(
      "red",
      grown(
        [
          bone(`-0.24 ${y} 0.06 0.05, 0.24 ${y} 0.06 0.05`, 0.08),
          bone(`-0.24 ${y} -0.2 0.05, 0.24 ${y} -0.2 0.05`, 0.08),
        ],
        0.014,
      ),
    ),
    ...[0.17, -0.3].flatMap((z) => [
      ...[1, -1].map((s) =>
        piece(
          "gold",
          rod(
            [
              [s * 0.33, 0.03, z],
              [s * 0.27, 0.1, z],
              [0, y * 0.55, z + s * 0.02],
              [-s * 0.29, y, z],
              [-s * 0.33, y + 0.18, z],
            ],
            0.03,
          ),
        ),
      ),
      piece("red", ball(0.04, [0, y * 0.55, z + 0.05])),
      ...[1, -1].map((s) => piece("gold", ball(0.05, [s * 0.335, y + 0.22, z]))),
    ]),
  ],
  /** a plain block of stone with a moulding */
  bench: (y) => [
    piece("stone", block([-0.42, 0.06, -0.28], [0.42, y, 0.14])),
    piece("stone", block([-0.46, y - 0.05, -0.3], [0.46, y + 0.02, 0.17])),
    piece("stone", block([-0.46, 0, -0.3], [0.46, 0.07, 0.18])),
  ],
};
