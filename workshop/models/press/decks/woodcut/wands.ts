// Wands, ace to king.
import type { Card } from "../../scene.ts";
import type { Piece } from "../../things/shapes.ts";
import { court } from "./court.ts";
import { drops } from "./heaven.ts";
import { mirrored, numbered } from "./numbered.ts";
import { acanthus, cloudlet, spray, stalk } from "./ornament.ts";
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
        turn: -12,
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
        at: [0.06, 0, 0],
        turn: -16,
        wears: "blue gown, red skirt, gold trim, brown hair, gold crown, red lining, gold shoes",
        right: "club",
        seat: "blue throne",
      },
    ],
  },
});

/** A hand out of a cloud. */
const ace: Card = {
  ...numbered("wands", 1, "BACVLVS", [
    ...cloudlet([-0.42, 0.4, 0.7], 0.34, 0.85),
    ...drops(
      "-0.44 1.1, -0.2 0.94, 0.2 0.94, 0.44 1.1, -0.3 1.24, 0.3 1.24, -0.46 0.84, 0.46 0.84, -0.46 1.9, 0.46 1.9, -0.26 1.94, 0.26 1.94",
    ),
    ...mirrored((s) => acanthus([s * 0.07, 1.6, 0.2], Math.PI / 2 - s * 0.7, 0.46, -s * 0.9)),
  ]),
  people: [
    {
      role: "granter",
      at: [-1.27, -1.67, 0],
      size: 1.65,
      mirror: true,
      hand: true,
      wears: "red gown, gold trim",
      right: "club",
    },
  ],
};

export const WANDS: Card[] = [
  ace,
  ...[2, 3, 4, 5, 6, 7, 8, 9, 10].map((rank) =>
    numbered("wands", rank, "BACVLI", [
      ...lattice(Math.floor(rank / 2)),
      ...(rank % 2 ? upright() : []),
      ...around(rank),
    ]),
  ),
  ...COURT,
];
