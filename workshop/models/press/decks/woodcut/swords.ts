// Swords, ace to king.
import type { Card } from "../../scene.ts";
import type { Piece } from "../../things/shapes.ts";
import { from } from "../views.ts";
import { court } from "./court.ts";
import { drops } from "./heaven.ts";
import { mirrored, numbered } from "./numbered.ts";
import { acanthus, cloudlet, spray, stalk } from "./ornament.ts";
import { blade, swords } from "./signs.ts";

/** Even numbers hold a flower, odd ones an upright sword. */
const middle: Record<number, Piece[]> = {
  2: [
    ...stalk(
      [
        [0, 0.4],
        [0, 0.76],
        [0, 1.1],
        [0, 1.4],
      ],
      "red",
      0.26,
    ),
    ...mirrored((s) => acanthus([0, 0.62, 0], s > 0 ? 1 : Math.PI - 1, 0.24, s * 0.5)),
  ],
  4: stalk(
    [
      [0, 0.42],
      [0, 0.72],
      [0, 1.04],
      [0, 1.34],
    ],
    "blue",
    0.22,
  ),
  6: stalk(
    [
      [0, 0.42],
      [0, 0.72],
      [0, 1.04],
      [0, 1.36],
    ],
    "red",
    0.2,
  ),
  8: [...spray([0, 1.04], 90, 0.2, "red"), ...spray([0, 0.96], -90, 0.2, "blue")],
  10: mirrored((s) => blade([0, 1.04, 0.06 + 0.03 * s], 0.9, 90 - s * 11)),
};

/** Flowers beside the points, and leaves where few blades leave room. */
const corners = (pairs: number): Piece[] =>
  mirrored((s) => [
    ...(pairs < 4
      ? [1, -1].flatMap((up) =>
          spray([s * 0.5, 1 + up * 0.62], s > 0 ? 180 - up * 62 : up * 62, 0.16, up * s > 0 ? "red" : "blue"),
        )
      : []),
    ...(pairs < 3
      ? spray([s * (0.14 + 0.13 * pairs), 1], s > 0 ? 0 : 180, 0.34 - 0.08 * pairs, s > 0 ? "red" : "blue")
      : []),
  ]);

const COURT = court("swords", "GLADIORVM", {
  page: {
    camera: from(1.18, 1.08),
    people: [
      {
        role: "armiger",
        at: [0, 0, 0],
        turn: 12,
        wears: "red gown, blue skirt, gold trim, red/green hose, gold shoes, gold hair, blue cloak, blue hat",
        cloak: { open: 85, hem: 0.4 },
        right: "sword",
      },
    ],
  },
  knight: {
    people: [
      {
        role: "lancer",
        at: [0.02, 0.92, 0.02],
        turn: 58,
        lean: 12,
        wears: "red gown, no skirt, blue cuirass, gold trim, blue hose, gold shoes, brown hair, blue helmet",
        right: "sword",
        tilted: true,
      },
    ],
    beasts: [{ kind: "rearing", at: [0, 0, 0], turn: -50, lean: 14, colours: ["gold", "red", "white", "blue"] }],
  },
  queen: {
    people: [
      {
        role: "judge",
        at: [0, 0, 0],
        turn: -20,
        wears: "blue gown, ermine white skirt, red trim, brown hair, gold crown, red cloak",
        cloak: { open: 70, hem: 0.1 },
        right: "sword",
        seat: "red throne",
      },
    ],
  },
  king: {
    people: [
      {
        role: "king",
        at: [0, 0, 0],
        turn: 16,
        mirror: true,
        wears: "red gown, gold skirt, blue cuirass, blue trim, white hair, gold crown, blue lining, red shoes",
        right: "sword",
        seat: "blue gable",
      },
    ],
  },
});

/** A hand out of a cloud. */
const ace: Card = {
  ...numbered("swords", 1, "GLADIVS", [
    ...cloudlet([0.42, 0.34, 0.7], 0.34, 0.85),
    ...drops(
      "-0.44 1.1, -0.2 0.94, 0.2 0.94, 0.44 1.1, -0.3 1.24, 0.3 1.24, -0.46 0.84, 0.46 0.84, -0.46 1.9, 0.46 1.9, -0.3 1.78, 0.3 1.78",
    ),
  ]),
  people: [
    { role: "granter", at: [1.27, -1.74, 0], size: 1.65, hand: true, wears: "red gown, gold trim", right: "sword" },
  ],
  things: [{ kind: "victory", at: [0, 1.5, 0.26] }],
};

export const SWORDS: Card[] = [
  ace,
  ...[2, 3, 4, 5, 6, 7, 8, 9, 10].map((rank) => {
    const pairs = Math.min(4, Math.floor(rank / 2));
    return numbered("swords", rank, "GLADII", [
      ...swords(pairs),
      ...(middle[rank] ?? blade([0, 1, 0.08], 1)),
      ...corners(pairs),
    ]);
  }),
  ...COURT,
];
