// Swords, ace to king.
import type { Card } from "../../scene.ts";
import type { Piece } from "../../things/shapes.ts";
import { mirrored, numbered } from "./numbered.ts";
import { acanthus, spray, stalk } from "./ornament.ts";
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

export const SWORDS: Card[] = [
  ...[2, 3, 4, 5, 6, 7, 8, 9, 10].map((rank) => {
    const pairs = Math.min(4, Math.floor(rank / 2));
    return numbered("swords", rank, "GLADII", [
      ...swords(pairs),
      ...(middle[rank] ?? blade([0, 1, 0.08], 1)),
      ...corners(pairs),
    ]);
  }),
];
