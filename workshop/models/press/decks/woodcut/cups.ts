// Cups, ace to king.
import { placed } from "../../forms.ts";
import type { Card } from "../../scene.ts";
import { ball, type Piece, piece, turned } from "../../things/shapes.ts";
import { court } from "./court.ts";
import { mirrored, numbered, strewn } from "./numbered.ts";
import { acanthus, bloom, branch, spray, stalk } from "./ornament.ts";
import { cup } from "./signs.ts";

/** Where the cups stand, how large they are, and what grows between them. */
const ROWS: [places: string, size: number, between: Piece[]][] = [
  [
    "-0.29 0.04, 0.29 0.04",
    2.1,
    [
      ...stalk(
        [
          [0, 0.16],
          [0, 0.6],
          [0, 0.92],
          [0, 1.3],
          [0, 1.56],
        ],
        "red",
        0.3,
      ),
      ...mirrored((s) =>
        branch(
          [
            [0, 0.82],
            [s * 0.22, 0.96],
            [s * 0.4, 1.2],
            [s * 0.3, 1.44],
          ],
          "blue",
          0.19,
        ),
      ),
    ],
  ],
  [
    "0 1.26, -0.29 0.04, 0.29 0.04",
    2.05,
    [
      ...stalk(
        [
          [0, 0.14],
          [0, 0.5],
          [0, 0.86],
          [0, 1.0],
        ],
        "blue",
        0.22,
      ),
      ...mirrored((s) =>
        branch(
          [
            [0, 0.7],
            [s * 0.22, 0.86],
            [s * 0.4, 1.1],
            [s * 0.4, 1.4],
          ],
          "red",
          0.17,
        ),
      ),
    ],
  ],
  [
    "-0.31 1.34, 0.31 1.34, -0.31 0.04, 0.31 0.04",
    1.9,
    [
      ...spray([0, 1], 90, 0.3, "red"),
      ...spray([0, 1], -90, 0.3, "blue"),
      ...mirrored((s) => spray([s * 0.14, 1], s > 0 ? 0 : 180, 0.24, "red")),
    ],
  ],
  [
    "-0.33 1.44, 0.33 1.44, 0 0.74, -0.33 0.04, 0.33 0.04",
    1.75,
    [
      ...stalk(
        [
          [0, 1.4],
          [0, 1.62],
          [0, 1.76],
        ],
        "red",
        0.19,
      ),
      ...spray([0, 0.62], -90, 0.27, "blue"),
      ...mirrored((s) => spray([s * 0.24, 1], s > 0 ? 0 : 180, 0.24, "red")),
    ],
  ],
  [
    "-0.34 1.46, 0.34 1.46, -0.34 0.75, 0.34 0.75, -0.34 0.04, 0.34 0.04",
    1.72,
    stalk(
      [
        [0, 0.1],
        [0, 0.4],
        [0, 0.75],
        [0, 1.1],
        [0, 1.45],
        [0, 1.72],
      ],
      "red",
      0.2,
    ),
  ],
  [
    "-0.37 1.5, 0 1.5, 0.37 1.5, 0 0.77, -0.37 0.04, 0 0.04, 0.37 0.04",
    1.5,
    mirrored((s) => [...spray([s * 0.26, 1.02], s > 0 ? 20 : 160, 0.28, s > 0 ? "red" : "blue")]),
  ],
  [
    "-0.37 1.5, 0 1.5, 0.37 1.5, -0.21 0.77, 0.21 0.77, -0.37 0.04, 0 0.04, 0.37 0.04",
    1.5,
    [
      ...bloom([0, 0.92, -0.02], Math.PI / 2, 0.2, "red"),
      ...mirrored((s) => acanthus([s * 0.42, 0.84, -0.03], Math.PI / 2, 0.34, -s * 0.4)),
    ],
  ],
  [
    "-0.37 1.5, 0 1.5, 0.37 1.5, -0.37 0.77, 0 0.77, 0.37 0.77, -0.37 0.04, 0 0.04, 0.37 0.04",
    1.5,
    [0.62, 1.36].flatMap((y, i) =>
      mirrored((s) => bloom([s * 0.185, y, -0.02], Math.PI / 2, 0.13, s > 0 === i > 0 ? "red" : "blue")),
    ),
  ],
  [
    "-0.37 1.04, 0 1.04, 0.37 1.04, -0.37 0.52, 0 0.52, 0.37 0.52, -0.37 0, 0 0, 0.37 0",
    1.34,
    [
      ...cup([0, 1.54, 0], 1.5, "red"),
      ...mirrored((s) => spray([s * 0.2, 1.66], s > 0 ? 35 : 145, 0.3, s > 0 ? "red" : "blue")),
    ],
  ],
];

/** A covered cup like a small town: towers round a dome. */
const ace = (): Piece[] => {
  const spire = (x: number, z: number, r: number, high: number): Piece[] => [
    piece(
      "gold",
      placed(turned(`${r} 0, ${r} ${high}, ${r * 1.3} ${high + 0.02}, ${r * 1.2} ${high + 0.04}`, 6), [x, 1.12, z]),
    ),
    piece("red", placed(turned(`${r * 1.25} 0, ${r * 0.5} ${r * 2.6}, 0.001 ${r * 5}`, 6), [x, 1.16 + high, z])),
    piece("gold", ball(r * 0.3, [x, 1.17 + high + r * 5, z])),
  ];
  return [
    piece(
      "gold",
      turned(
        "0.001 0.08, 0.3 0.08, 0.31 0.12, 0.2 0.17, 0.07 0.26, 0.055 0.34, 0.1 0.4, 0.1 0.44, 0.055 0.5, 0.075 0.58, 0.26 0.7, 0.37 0.86, 0.4 1.08, 0.42 1.1, 0.42 1.14, 0.001 1.14",
        8,
      ),
    ),
    piece("red", turned("0.1 0.395, 0.112 0.405, 0.112 0.435, 0.1 0.445", 8)),
    piece("blue", turned("0.383 0.96, 0.4 0.97, 0.408 1.03, 0.396 1.04", 8)),
    ...[-0.28, -0.14, 0, 0.14, 0.28].map((x) => piece("red", ball(0.026, [x, 0.8, 0.42 - Math.abs(x) * 0.55]))),
    ...spire(0, 0, 0.116, 0.22),
    ...mirrored((s) => [...spire(s * 0.2, 0.08, 0.07, 0.26), ...spire(s * 0.33, 0, 0.055, 0.14)]),
    ...mirrored((s) => acanthus([s * 0.14, 0.16, 0.1], s > 0 ? 0.5 : Math.PI - 0.5, 0.5, s * 0.8)),
  ];
};

const COURT = court("cups", "CALICVM", {
  page: {
    people: [
      {
        role: "page",
        at: [0, 0, 0],
        turn: -26,
        wears: "blue gown, striped gold skirt, red trim, red hose, blue shoes, gold hair, red cloak, red garland",
        cloak: { open: 75, hem: 0.3 },
        right: "cup",
      },
    ],
  },
  knight: {
    people: [
      {
        role: "bringer",
        at: [0.14, 0.86, 0.02],
        turn: 58,
        mirror: true,
        wears: "red gown, no skirt, gold trim, blue hose, gold shoes, brown hair, blue cloak",
        cloak: { open: 80, hem: 0.52 },
        right: "cup",
      },
    ],
    beasts: [{ kind: "halting", at: [0.14, 0, 0], turn: -130, colours: ["white", "blue", "brown", "red"] }],
  },
  queen: {
    people: [
      {
        role: "dowager",
        at: [0.03, 0, 0],
        turn: -14,
        wears: "blue gown, red skirt, gold trim, white cloak, gold crown",
        cloak: { hood: true, open: 50, hem: 0.3, folds: 8 },
        right: "ciborium",
        seat: "blue wings",
      },
    ],
  },
  king: {
    people: [
      {
        role: "prince",
        at: [0, 0, 0],
        turn: 20,
        wears: "red gown, latticed blue skirt, gold trim, gold hair, gold crown, blue lining, red shoes",
        right: "cup",
        seat: "red throne",
      },
    ],
  },
});

export const CUPS: Card[] = [
  numbered("cups", 1, "CALIX", ace()),
  ...ROWS.map(([places, size, between], i) =>
    numbered("cups", i + 2, "CALICES", [...between, ...strewn(places, (at, colour) => cup(at, size, colour))]),
  ),
  ...COURT,
];
