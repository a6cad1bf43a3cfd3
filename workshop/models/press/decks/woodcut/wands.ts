// Wands, ace to king.
import type { Card } from "../../scene.ts";
import type { Piece } from "../../things/shapes.ts";
import { court } from "./court.ts";
import { mirrored, numbered } from "./numbered.ts";
import { spray, stalk } from "./ornament.ts";
import { lattice, upright } from "./signs.ts";

/** Flowers to the sides of the crossing, above and below it. */
const around = (rank: number): Piece[] => {
  const each = Math.floor(rank / 2);
  const far = [0, 0.12, 0.22, 0.28, 0.31, 0.33][each];
  return [
    ...mirrored((s) => spray([s * far, 1], s > 0 ? 0 : 180, 0.36 - 0.03 * each, s > 0 ? "red" : "blue", -0.08)),
    ...(rank % 2 || rank > 6
      ? []
      : [1, -1].flatMap((up) => {
          const foot = [0, 0.24, 0.4, 0.5, 0.6, 0.66][each];
          return stalk(
            [
              [0, 1 + up * foot],
              [0, 1 + up * (foot + 0.92) * 0.5],
              [0, 1 + up * 0.86],
            ],
            up > 0 ? "red" : "blue",
            0.24 - 0.03 * each,
            -0.08,
          );
        })),
  ];
};

const COURT = court("wands", "BACVLORVM", {
  page: {
    people: [
      {
        role: "squire",
        at: [0, 0, 0],
        turn: -10,
        wears: "red gown, dotted gold skirt, blue trim, blue hose, gold shoes, brown hair, blue cap",
        right: "stave",
      },
    ],
  },
  knight: {
    people: [
      {
        role: "rider",
        at: [0, 0.86, 0.02],
        turn: 58,
        wears: "blue gown, no skirt, gold trim, green hose, red shoes, gold hair, red cloak, red hat",
        cloak: { open: 80, hem: 0.52 },
        right: "club",
      },
    ],
    beasts: [{ kind: "horse", at: [0, 0, 0], turn: -50, colours: ["white", "red", "gold", "blue"] }],
  },
  queen: {
    people: [
      {
        role: "queen",
        at: [0, 0, 0],
        turn: 14,
        wears: "red gown, flowered gold skirt, blue trim, gold hair, gold crown, blue cloak",
        cloak: { open: 66, hem: 0.1 },
        right: "club",
        seat: "red gable",
      },
    ],
  },
  king: {
    people: [
      {
        role: "king",
        at: [0, 0, 0],
        turn: -16,
        wears: "blue gown, red skirt, gold trim, brown hair, gold crown, red lining, gold shoes",
        right: "club",
        seat: "blue throne",
      },
    ],
  },
});

export const WANDS: Card[] = [
  ...[2, 3, 4, 5, 6, 7, 8, 9, 10].map((rank) =>
    numbered("wands", rank, "BACVLI", [
      ...lattice(Math.floor(rank / 2)),
      ...(rank % 2 ? upright() : []),
      ...around(rank),
    ]),
  ),
  ...COURT,
];
