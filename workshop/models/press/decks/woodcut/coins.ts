// Coins, ace to king.

import type { Card } from "../../scene.ts";
import { denier } from "../../things/heraldry.ts";
import { long, type Piece, piece, rod } from "../../things/shapes.ts";
import { court } from "./court.ts";
import { mirrored, numbered, strewn } from "./numbered.ts";
import { acanthus, bloom, branch, spray, stalk } from "./ornament.ts";

const ROWS: [places: string, size: number, between: Piece[]][] = [
  ["0 1.52, 0 0.48", 0.36, []],
  [
    "0 1.62, -0.29 0.34, 0.29 0.34",
    0.27,
    [
      ...stalk(
        [
          [0, 0.1],
          [0, 0.62],
          [0, 0.9],
          [0, 1.1],
        ],
        "blue",
        0.22,
      ),
      ...mirrored((s) =>
        branch(
          [
            [0, 0.72],
            [s * 0.2, 0.9],
            [s * 0.4, 1.0],
            [s * 0.42, 1.3],
          ],
          "red",
          0.18,
        ),
      ),
    ],
  ],
  [
    "-0.31 1.74, 0.31 1.74, -0.31 0.26, 0.31 0.26",
    0.25,
    [90, -90, 0, 180].flatMap((way, i) =>
      spray([i === 2 ? 0.1 : i === 3 ? -0.1 : 0, i > 1 ? 1 : i ? 0.86 : 1.14], way, 0.34, i % 2 ? "blue" : "red"),
    ),
  ],
  [
    "-0.32 1.75, 0.32 1.75, 0 1, -0.32 0.25, 0.32 0.25",
    0.24,
    [
      ...spray([0, 1.3], 90, 0.28, "red"),
      ...spray([0, 0.7], -90, 0.28, "blue"),
      ...mirrored((s) => acanthus([s * 0.4, 0.86, -0.03], Math.PI / 2, 0.36, -s * 0.5)),
    ],
  ],
  [
    "0 1.82, -0.33 1.32, 0.33 1.32, -0.33 0.68, 0.33 0.68, 0 0.18",
    0.225,
    [
      ...spray([0, 1.06], 90, 0.3, "red"),
      ...spray([0, 0.94], -90, 0.3, "blue"),
      ...mirrored((s) =>
        [1.74, 0.26].flatMap((y) => bloom([s * 0.36, y, -0.03], s > 0 ? 0.4 : Math.PI - 0.4, 0.13, "blue")),
      ),
    ],
  ],
  [
    "-0.35 1.82, 0.35 1.82, 0 1.46, -0.27 1, 0.27 1, -0.35 0.2, 0.35 0.2",
    0.2,
    [
      ...stalk(
        [
          [0, 0.06],
          [0, 0.34],
          [0, 0.62],
        ],
        "red",
        0.2,
      ),
      ...mirrored((s) => spray([s * 0.32, 0.56], 90, 0.18, "blue")),
      ...mirrored((s) => acanthus([s * 0.42, 1.3, -0.03], Math.PI / 2, 0.22, -s * 0.5)),
    ],
  ],
  [
    "-0.34 1.8, 0.34 1.8, -0.34 1.27, 0.34 1.27, -0.34 0.74, 0.34 0.74, -0.34 0.2, 0.34 0.2",
    0.21,
    stalk(
      [
        [0, 0.08],
        [0, 0.5],
        [0, 1],
        [0, 1.5],
        [0, 1.78],
      ],
      "red",
      0.19,
    ),
  ],
  [
    "-0.35 1.83, 0.35 1.83, -0.35 1.4, 0.35 1.4, 0 1, -0.35 0.6, 0.35 0.6, -0.35 0.17, 0.35 0.17",
    0.19,
    [
      ...stalk(
        [
          [0, 1.26],
          [0, 1.5],
          [0, 1.78],
        ],
        "red",
        0.17,
      ),
      ...stalk(
        [
          [0, 0.74],
          [0, 0.5],
          [0, 0.22],
        ],
        "blue",
        0.17,
      ),
    ],
  ],
  [
    "-0.36 1.84, 0.36 1.84, 0 1.58, -0.36 1.3, 0.36 1.3, -0.36 0.7, 0.36 0.7, 0 0.42, -0.36 0.16, 0.36 0.16",
    0.185,
    [
      ...spray([0, 1.06], 90, 0.26, "red"),
      ...spray([0, 0.94], -90, 0.26, "blue"),
      ...mirrored((s) => spray([s * 0.22, 1], s > 0 ? 0 : 180, 0.22, "red")),
    ],
  ],
];

const ace = (): Piece[] => [
  ...denier([0, 1, 0.02], 0.46, "red"),
  ...mirrored((s) =>
    [1, -1].flatMap((up) =>
      stalk(
        [
          [s * 0.1, 1 + up * 0.44],
          [s * 0.36, 1 + up * 0.56],
          [s * 0.46, 1 + up * 0.72],
          [s * 0.34, 1 + up * 0.86],
        ],
        up > 0 ? "blue" : "red",
        0.17,
      ),
    ),
  ),
  ...spray([0, 1.42], 90, 0.42, "red"),
  ...spray([0, 0.58], -90, 0.42, "blue"),
];

/** A ribbon that winds round two coins. */
const ribbon = (): Piece[] => {
  const wave = (from: number, to: number, s: number): Piece =>
    piece(
      s > 0 ? "red" : "blue",
      rod(
        Array.from({ length: 13 }, (_, i) => {
          const t = from + ((to - from) * i) / 12;
          return [s * 0.44 * Math.sin(t * Math.PI * 2), 1 + 0.96 * (t * 2 - 1) * 0.98, s * 0.03] as const;
        }),
        0.034,
      ),
      long,
    );
  return [
    wave(0, 1, 1),
    wave(0, 1, -1),
    ...[1, -1].flatMap((up) => bloom([0, 1 + up * 0.93, 0.04], up * Math.PI * 0.5, 0.12, up > 0 ? "blue" : "red")),
  ];
};

const COURT = court("coins", "DENARIORVM", {
  page: {
    people: [
      {
        role: "finder",
        at: [0, 0, 0],
        turn: -14,
        wears: "gold gown, red skirt, blue trim, blue hose, red shoes, brown hair, red hat",
        right: "denier",
      },
    ],
  },
  knight: {
    people: [
      {
        role: "bringer",
        at: [0, 0.86, 0.02],
        turn: 58,
        wears: "red gown, no skirt, gold trim, red hose, blue shoes, white hair, green cloak, blue cap",
        cloak: { open: 80, hem: 0.52 },
        right: "denier",
      },
    ],
    beasts: [{ kind: "halting", at: [0, 0, 0], turn: -50, colours: ["blue", "gold", "white", "red"] }],
  },
  queen: {
    people: [
      {
        role: "queen",
        at: [0, 0, 0],
        turn: -14,
        mirror: true,
        wears: "blue gown, red skirt, gold trim, brown hair, gold crown",
        right: "denier",
        seat: "blue throne",
      },
    ],
  },
  king: {
    people: [
      {
        role: "burgher",
        at: [0, 0, 0],
        turn: -12,
        mirror: true,
        wears: "red gown, flowered gold skirt, blue trim, brown hair, red hat, gold shoes",
        right: "denier",
        seat: "folding",
      },
    ],
  },
});

export const COINS: Card[] = [
  numbered("coins", 1, "DENARIVS", ace()),
  ...ROWS.map(([places, size, between], i) =>
    numbered("coins", i + 2, "DENARII", [
      ...between,
      ...strewn(places, (at, colour) => denier(at, size, colour)),
      ...(i ? [] : [...ribbon(), ...mirrored((s) => acanthus([s * 0.12, 1, -0.04], s > 0 ? 0 : Math.PI, 0.36, s))]),
    ]),
  ),
  ...COURT,
];
