import type { P3 } from "../../figures/field.ts";
import { bone, grown, type Limb, pair } from "../forms.ts";
import { long, type Piece, piece, rod } from "../things/shapes.ts";
import type { Beast } from "./beast.ts";

const FORE = {
  standing:
    "0.46 1.05 1 0.15, 0.5 0.82 1 0.088, 0.53 0.52 1 0.058, 0.52 0.34 1 0.037, 0.52 0.17 1 0.046, 0.57 0.045 1 0.058",
  lifted:
    "0.46 1.05 1 0.15, 0.66 0.88 1 0.085, 0.86 0.8 1 0.058, 0.87 0.6 1 0.037, 0.83 0.46 1 0.044, 0.77 0.37 1 0.055",
  reaching: "0.46 1.05 1 0.15, 0.74 1 1 0.088, 1.0 0.94 1 0.058, 1.18 0.9 1 0.037, 1.34 0.86 1 0.046, 1.42 0.8 1 0.056",
};
const HIND = {
  standing:
    "-0.44 1.18 1 0.21, -0.3 0.86 1 0.125, -0.58 0.56 1 0.062, -0.56 0.35 1 0.04, -0.55 0.17 1 0.047, -0.49 0.045 1 0.058",
  stepping:
    "-0.44 1.18 1 0.21, -0.22 0.88 1 0.125, -0.4 0.54 1 0.062, -0.3 0.34 1 0.04, -0.25 0.17 1 0.047, -0.17 0.045 1 0.058",
  thrown:
    "-0.44 1.18 1 0.21, -0.56 0.84 1 0.125, -0.9 0.72 1 0.062, -1.1 0.6 1 0.04, -1.28 0.5 1 0.047, -1.38 0.56 1 0.056",
};
/** `side` replaces the place to the side, which the tables leave at 1. */
const leg = (table: string, side: number): Limb => bone(table.replaceAll(" 1 0.", ` ${side * 0.14} 0.`), 0.05);

/** Along the head, from the poll to the lips: how far down it a place lies, and how far in front of its middle. */
const onHead = ([x, y]: P3): [number, number] => [
  (x - 0.95) * 0.478 - (y - 1.83) * 0.878,
  (x - 0.95) * 0.878 + (y - 1.83) * 0.478,
];

const HEAD = [
  bone("0.5 1.28 0 0.22, 0.7 1.54 0 0.155, 0.85 1.73 0 0.112, 0.93 1.81 0 0.09", 0.1),
  bone("0.95 1.83 0 0.088, 1.03 1.7 0 0.096, 1.13 1.52 0 0.066, 1.18 1.42 0 0.064, 1.19 1.38 0 0.056", 0.04),
  pair("0.99 1.68 0.03 0.078, 1.01 1.64 0.03 0.072", 0.03),
  pair("0.92 1.9 0.045 0.026, 0.955 2.01 0.055 0.006", 0.02),
];

/** Locks that fall from the crest to both sides, and a tail. */
const hair = (colour: string): Piece[] => {
  const crest = (t: number): P3 => [0.42 + 0.53 * t, 1.47 + 0.45 * t + 0.05 * Math.sin(t * 3.1), 0];
  const locks = Array.from({ length: 11 }, (_, i) => {
    const [x, y] = crest(i / 10);
    const long = 0.24 - 0.08 * (i / 10);
    return pair(
      `${x} ${y} 0.012 0.03, ${x - 0.02} ${y - 0.06} 0.12 0.032, ${x - 0.07} ${y - 0.6 * long} 0.17 0.026, ${x - 0.05} ${y - long} 0.155 0.007`,
      0.004,
    );
  });
  const tail = [-0.05, 0, 0.05].map((z, i) =>
    bone(
      `-0.66 1.34 0 0.05, -0.82 1.24 ${z} 0.055, -0.9 0.9 ${z * 1.4} 0.05, ${-0.84 - 0.05 * i} 0.6 ${z * 1.5} 0.04, ${-0.9 + 0.07 * i} 0.38 ${z} 0.008`,
      0.005,
    ),
  );
  return [
    piece(
      colour,
      grown([...locks, bone("0.94 1.93 0 0.03, 1.02 1.86 0.02 0.03, 1.06 1.74 0.03 0.008", 0.004)], 0.011),
      { along: true },
    ),
    piece(colour, grown(tail, 0.013), { along: true }),
  ];
};

/** `reins` end in the rider's hand. */
const horse = (fore: [string, string], hind: [string, string], saddled = true): Beast => ({
  limbs: [
    bone("0.44 1.14 0 0.265, 0.08 1.13 0 0.25, -0.4 1.2 0 0.26", 0.12),
    ...HEAD,
    ...[fore, hind].flat().map((table, i) => leg(table, i % 2 ? -1 : 1)),
  ],
  lines: [
    ["1.02 1.745 0.09, 1.045 1.76 0.085, 1.075 1.735 0.08, 1.05 1.722 0.09, 1.02 1.745 0.09", 0.009],
    ["1.05 1.743 0.09", 0.03],
    ["1.19 1.47 0.05, 1.21 1.45 0.05, 1.2 1.43 0.055", 0.014],
    ["1.235 1.385 0.02, 1.2 1.395 0.05, 1.15 1.44 0.06", 0.009],
  ],
  step: 0.016,
  // blanket, then hooves, then straps
  marks: (p) => {
    const [x, y, z] = p;
    if (y < 0.085 || (x > 0.66 && y < 0.42)) return 2;
    const [down, ahead] = onHead(p);
    if (x > 0.9 && y < 1.86 && down > 0) {
      const nose = Math.abs(down - 0.33) < 0.015;
      const brow = Math.abs(down - 0.09) < 0.014;
      return nose || brow || (Math.abs(ahead + 0.015) < 0.012 && down < 0.33 && down > 0.09) ? 3 : 0;
    }
    if (saddled && Math.abs(x - 0.02) < 0.29 && y > 0.93 + 0.03 * Math.abs(Math.sin(x * 24))) return 1;
    const breast = x > 0.25 && x < 0.85 && y < 1.4 && Math.abs(y - 1.27 + (x - 0.25) * 0.42) < 0.022;
    const back = x < -0.25 && Math.abs(y - 1.2 - 0.1 * (x + 0.3)) < 0.022 && Math.abs(z) > 0.05;
    return saddled && (breast || back) ? 3 : 0;
  },
  more: (colours) => [
    ...hair(colours[2] ?? colours[0]),
    ...(saddled
      ? [
          piece(
            colours[1],
            grown([bone("-0.24 1.5 0 0.07, -0.05 1.42 0 0.11, 0.14 1.44 0 0.09, 0.24 1.52 0 0.05", 0.06)], 0.014),
          ),
          ...[1, -1].map((s) =>
            piece(
              colours[3] ?? colours[1],
              rod(
                [
                  [1.12, 1.5, s * 0.072],
                  [0.9, 1.5, s * 0.16],
                  [0.6, 1.62, s * 0.14],
                  [0.34, 1.73, s * 0.05],
                ],
                0.011,
              ),
              long,
            ),
          ),
        ]
      : []),
  ],
});

export const walking = horse([FORE.lifted, FORE.standing], [HIND.standing, HIND.stepping]);
export const halting = horse([FORE.standing, FORE.standing], [HIND.standing, HIND.standing]);
/** both forelegs off the ground: lean it back by some 25 degrees */
export const rearing = horse([FORE.lifted, FORE.lifted], [HIND.stepping, HIND.stepping]);
/** all four off the ground: lift it a little */
export const galloping = horse([FORE.reaching, FORE.lifted], [HIND.thrown, HIND.stepping]);
/** before a carriage */
export const drawing = horse([FORE.lifted, FORE.standing], [HIND.standing, HIND.standing], false);
