// What heads wear. Made round the brow of an ordinary head: y is up, z ahead, the crown of the skull is 0.09 higher.
// "own" is the colour that the card names.

import type { P3 } from "../../figures/field.ts";
import type { Surface } from "../../figures/figure.ts";
import { bend } from "../../kit/mesh.ts";
import { lathe } from "../../kit/turned.ts";
import { drawn } from "../../kit/wrapped.ts";
import { bone, grown, joined, rows, solid } from "../forms.ts";
import { MARKS } from "./marks.ts";
import { ball, leaf, long, type Piece, piece, ringed, rod, type Things, turned } from "./shapes.ts";

/** Turned, then pushed out of the round. */
const shaped = (profile: string, push: (x: number, y: number, z: number) => P3): Surface =>
  solid(bend(lathe(drawn(rows<[number, number]>(profile), 5), { sides: 60 }), push));

/** A long feather that curls backwards. */
const plume = ([x, y, z]: P3, side: number, colour: string): Piece[] => {
  const quill: P3[] = [0, 0.25, 0.5, 0.75, 1].map((t) => [
    x + side * 0.2 * Math.sin(t * 1.9),
    y + 0.2 * Math.sin(t * 2.5),
    z - 0.05 * t,
  ]);
  const barbs = Array.from({ length: 9 }, (_, i) => {
    const t = i / 8;
    const at: P3 = [x + side * 0.2 * Math.sin(t * 1.9), y + 0.2 * Math.sin(t * 2.5), z - 0.05 * t];
    const way = Math.atan2(0.5 * Math.cos(t * 2.5), side * 0.38 * Math.cos(t * 1.9));
    return [leaf(at, way + 0.9 * side, 0.062, 0.017), leaf(at, way - 0.9 * side, 0.062, 0.017)];
  }).flat();
  return [piece(colour, joined([...barbs, rod(quill, 0.005, 0.003)]), { fine: 0.7 })];
};

const points = (colour: string, high: number, count = 8): Piece[] =>
  ringed(count, () => [piece(colour, leaf([0, 0.045, 0.102], Math.PI / 2, high, 0.036))]);

/** One storey of a tiara: a band with short points. */
const storey = (y: number, r: number): Piece[] => [
  piece("gold", turned(`${r} ${y}, ${r + 0.009} ${y + 0.004}, ${r + 0.007} ${y + 0.024}, ${r} ${y + 0.026}`)),
  ...ringed(9, () => [piece("gold", leaf([0, y + 0.022, r + 0.006], Math.PI / 2, 0.036, 0.014))]),
];

export const HATS: Things = {
  ...MARKS,
  crown: () => [
    piece("gold", turned("0.092 0, 0.1 0.008, 0.098 0.045, 0.106 0.055, 0.1 0.055, 0.09 0")),
    ...points("gold", 0.115),
    ...ringed(8, () => [piece("red", ball(0.011, [0.038, 0.028, 0.092]))]),
  ],
  /** a low ring with small leaves, for queens and youths */
  coronet: () => [
    piece("gold", turned("0.094 0, 0.102 0.006, 0.1 0.03, 0.094 0.034")),
    ...ringed(10, () => [
      piece("gold", leaf([0, 0.026, 0.1], Math.PI / 2, 0.05, 0.019)),
      piece("gold", ball(0.01, [0.031, 0.04, 0.096])),
    ]),
  ],
  /** a soft red cap fills the crown of a king */
  lining: () => [piece("own", turned("0.095 0.02, 0.098 0.07, 0.08 0.125, 0.04 0.15, 0.001 0.155"))],
  /** a wide brim, turned up at the sides like a lying eight */
  hat: () => [
    piece(
      "own",
      shaped("0.098 -0.012, 0.2 0.002, 0.212 0.01, 0.105 0.012", (x, y, z) => [
        x * 1.12,
        y + 3.2 * Math.max(0, Math.abs(x) - 0.09) ** 1.6 + 0.008,
        z * 0.72,
      ]),
    ),
    piece("gold", turned("0.101 0.012, 0.107 0.016, 0.106 0.034, 0.1 0.038")),
    piece("own", turned("0.1 0.03, 0.1 0.075, 0.078 0.115, 0.04 0.128, 0.001 0.13")),
  ],
  /** a soft cap that hangs to one side, with a feather */
  cap: () => [
    piece(
      "own",
      shaped("0.098 -0.004, 0.128 0.022, 0.132 0.05, 0.095 0.092, 0.04 0.105, 0.001 0.105", (x, y, z) => [
        x + 0.25 * y,
        y - 0.28 * Math.max(0, x) * Math.min(1, y * 22),
        z,
      ]),
    ),
    piece("gold", turned("0.095 -0.014, 0.104 -0.01, 0.103 0.012, 0.096 0.016")),
    ...plume([-0.07, 0.02, 0.095], 1, "white"),
  ],
  /** tall and pointed, the tip falls over */
  pointed: () => [
    piece(
      "own",
      grown(
        [
          bone(
            "0 0.02 0 0.1, 0 0.09 -0.01 0.082, 0.01 0.17 -0.03 0.05, 0.05 0.22 -0.05 0.03, 0.11 0.22 -0.05 0.018",
            0.02,
          ),
        ],
        0.009,
      ),
    ),
    piece("white", turned("0.098 -0.014, 0.11 -0.008, 0.112 0.014, 0.1 0.024")),
    piece("gold", ball(0.02, [0.125, 0.205, -0.05])),
  ],
  /** a hood with long ears and bells */
  motley: () => [
    piece("own", turned("0.101 -0.03, 0.106 0, 0.102 0.05, 0.08 0.09, 0.04 0.108, 0.001 0.11")),
    ...[1, -1].flatMap((s) => [
      piece(
        s > 0 ? "gold" : "own",
        grown(
          [
            bone(
              `${s * 0.05} 0.07 0 0.055, ${s * 0.13} 0.13 0 0.04, ${s * 0.2} 0.11 0.01 0.026, ${s * 0.225} 0.04 0.02 0.014`,
              0.02,
            ),
          ],
          0.008,
        ),
      ),
      piece("gold", ball(0.02, [s * 0.226, 0.015, 0.022])),
    ]),
  ],
  /** three crowns one over the other */
  tiara: () => [
    piece("own", turned("0.095 -0.004, 0.108 0.06, 0.106 0.13, 0.085 0.2, 0.045 0.245, 0.001 0.255")),
    ...storey(-0.004, 0.1),
    ...storey(0.07, 0.11),
    ...storey(0.14, 0.104),
    piece("gold", ball(0.02, [0, 0.27, 0])),
  ],
  /** with a ridge, a rim that covers the neck and a crest */
  helmet: () => [
    piece(
      "own",
      shaped("0.135 -0.075, 0.118 -0.03, 0.113 0.02, 0.096 0.07, 0.05 0.098, 0.001 0.1", (x, y, z) => [
        x,
        y + 0.55 * Math.max(0, z) * Math.min(1, Math.max(0, -y * 20)),
        z * 1.04,
      ]),
    ),
    piece("gold", rod("0 0 0.118, 0 0.06 0.1, 0 0.104 0.03, 0 0.104 -0.03, 0 0.06 -0.1, 0 -0.02 -0.122", 0.011)),
    ...[1, -1].map((s) => piece("gold", ball(0.014, [s * 0.116, -0.02, 0.03]))),
    piece(
      "red",
      grown(
        [bone("0 0.08 0.1 0.012, 0 0.145 0.05 0.03, 0 0.17 -0.03 0.036, 0 0.12 -0.12 0.034, 0 0.01 -0.17 0.014", 0.01)],
        0.008,
      ),
    ),
  ],
  /** a twisted cloth, its end hanging down behind the ear */
  turban: () => [
    piece("own", turned("0.09 0.03, 0.085 0.08, 0.04 0.11, 0.001 0.115")),
    ...Array.from({ length: 16 }, (_, i) => {
      const at = (k: number, up: number): string => {
        const a = ((i + k) / 16) * 2 * Math.PI;
        return `${0.102 * Math.sin(a)} ${up} ${0.102 * Math.cos(a)} 0.021`;
      };
      return piece("own", grown([bone([at(-0.55, -0.012), at(0, 0.016), at(0.55, 0.044)].join(), 0.01)], 0.008));
    }),
    piece("own", grown([bone("0.09 0 0 0.02, 0.125 -0.08 0.01 0.024, 0.115 -0.18 0.02 0.028", 0.01)], 0.009)),
  ],
  garland: () =>
    ringed(18, (i) =>
      i % 3
        ? [piece("green", leaf([0, -0.012, 0.098], i % 2 ? 0.7 : 2.4, 0.05, 0.014))]
        : [
            ...[0, 1, 2, 3, 4].map((k) =>
              piece(i % 2 ? "red" : "white", leaf([0, 0, 0.103], (k + 0.5) * 1.2566, 0.03, 0.011)),
            ),
            piece("gold", ball(0.008, [0, 0, 0.106])),
          ],
    ),
  /** branching, for a devil */
  antlers: () =>
    [1, -1].map((s) =>
      piece(
        "own",
        grown(
          [
            bone(`${s * 0.05} 0.03 0.05 0.02, ${s * 0.1} 0.12 0.05 0.016, ${s * 0.13} 0.23 0.04 0.006`, 0.01),
            bone(`${s * 0.09} 0.1 0.05 0.015, ${s * 0.17} 0.14 0.05 0.012, ${s * 0.2} 0.2 0.04 0.005`, 0.01),
          ],
          0.006,
        ),
        long,
      ),
    ),
  /** long ears for goblins */
  ears: () =>
    [1, -1].flatMap((s) => [
      piece(
        "own",
        grown([bone(`${s * 0.08} -0.02 0 0.03, ${s * 0.13} 0.05 0 0.026, ${s * 0.17} 0.12 0 0.004`, 0.01)], 0.007),
      ),
      piece("own", grown([bone(`${s * 0.04} 0.05 0.05 0.018, ${s * 0.05} 0.13 0.06 0.004`, 0.01)], 0.006)),
    ]),
};
