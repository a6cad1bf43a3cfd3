// How hair and beards can grow.
import { minus, mix, type P3, smooth, unit } from "./field.ts";
import type { Mass } from "./locks.ts";

export interface Style {
  /**
   * How far inside its border a place lies, less than 0 where nothing grows. All in degrees, seen from the middle of
   * the skull: round (0 is the face) and up.
   */
  grows: (round: number, up: number) => number;
  count: number;
  /** the way a lock runs at a place of the head's own space: x to its side, y up, z ahead */
  flow: (p: P3, t: number, side: number) => P3;
  /** metres */
  length: number;
  /** the share of that length at a place, in degrees round from the face */
  share?: (round: number) => number;
  wide: number;
  /** sideways swing, and its length */
  wave: number;
  waves: number;
  /** how high the last locks lie over the skin */
  volume: number;
  /** how soon the lock falls by its own weight: 0 never, 1 at once */
  heavy: number;
  /** stands off the skin where it wants to */
  loose?: boolean;
  /** begins a little before its root, so that no skin shows along a parting */
  before?: number;
  /** where all locks meet and end */
  ends?: P3;
  /** parted in the middle */
  parted?: boolean;
  /** lies over the ears instead of going round them */
  overEars?: boolean;
  mass?: Partial<Mass>;
}

export const CARVED: Mass = { step: 0.0017, soft: 0.003, groove: 0.0052, deep: 0.0007 };

/** Where hair begins or ends: degrees round from the face, degrees up, and so on. */
export function border(line: number[], round: number): number {
  let i = 0;
  while (i < line.length - 4 && line[i + 2] < round) i += 2;
  return mix(line[i + 1], line[i + 3], Math.min(1, (round - line[i]) / (line[i + 2] - line[i])));
}

export const HAIRLINE = [0, 27, 35, 27, 55, 20, 68, -2, 78, -14, 84, 0, 108, 4, 122, -22, 140, -36, 180, -38];
const scalp = (round: number, up: number): number => up - border(HAIRLINE, round);

const BEARD = [0, -45, 14, -45, 24, -37, 50, -33, 70, -22, 80, -10, 88, -12];

const JAW = [0, -78, 60, -66, 88, -40];

const KNOT: P3 = [0, -0.012, -0.105];

export const STYLES = {
  /** parted in the middle, over the ears and down to the shoulders */
  long: {
    grows: scalp,
    count: 230,
    flow: ([x, y, z], t, side) =>
      z > -0.03
        ? [side * (1 - 0.6 * t), -0.3 - (Math.abs(x) > 0.05 ? 1 : 0), y > 0 ? -0.6 : -0.3]
        : [side * 0.25, -1, -0.3],
    length: 0.4,
    wide: 0.0145,
    wave: 0.009,
    waves: 0.09,
    volume: 0.017,
    heavy: 0.5,
    overEars: true,
    parted: true,
    before: 0.012,
    mass: { step: 0.0018, soft: 0.0016, deep: 0.0011, groove: 0.006 },
  },
  /** parted in the middle and combed in waves over the ears to the nape, from where it falls on the back */
  waved: {
    grows: scalp,
    count: 230,
    flow: ([x, y, z], t, side) =>
      z > -0.035 ? [side * (0.8 - t), -0.55 - 3 * Math.max(0, y - 0.03) * Math.abs(x) * 20, -1] : [-x * 3, -1, -0.2],
    length: 0.36,
    wide: 0.0135,
    wave: 0.008,
    waves: 0.075,
    volume: 0.016,
    heavy: 0.25,
    overEars: true,
    parted: true,
    before: 0.012,
    mass: { step: 0.0018, soft: 0.0016, deep: 0.0011, groove: 0.006 },
  },
  /** short curls, brushed from the crown to the brow */
  short: {
    grows: scalp,
    count: 330,
    // each tip hooks to one side
    flow: ([x, , z], t, side) => [x * 9 + side * 1.2 * t * t, -0.3, (z + 0.035) * 10 * (1 - 0.5 * t)],
    length: 0.062,
    wide: 0.0085,
    wave: 0.006,
    waves: 0.07,
    volume: 0.011,
    heavy: 0,
  },
  /** drawn back from the face to a knot */
  back: {
    grows: (round, up) => Math.min(scalp(round, up), up + 20),
    count: 230,
    flow: (p) => unit(minus(KNOT, p)),
    ends: KNOT,
    length: 0.16,
    wide: 0.011,
    wave: 0.004,
    waves: 0.07,
    volume: 0.009,
    heavy: 0,
  },
  beard: {
    grows: (round, up) => Math.min(border(BEARD, round) - up, up - border(JAW, round), 88 - round),
    count: 210,
    flow: ([x, , z], t) => [-x * 7, -1, mix(0.3, -0.25, t) + (z < 0.06 ? 0.7 * (1 - t) : 0)],
    length: 0.13,
    // short on the cheeks, long on the chin
    share: (round) => mix(0.3, 1, smooth(68, 22, round)),
    wide: 0.0085,
    wave: 0.006,
    waves: 0.06,
    volume: 0.01,
    heavy: 0.2,
    loose: true,
  },
  moustache: {
    grows: (round, up) => Math.min(16 - round, -33.5 - up, up + 37.5),
    count: 26,
    flow: (_p, t, side) => [side * (1 - 0.5 * t), -0.3 - 1.1 * t, 0.05 - 0.3 * t],
    length: 0.06,
    wide: 0.0062,
    wave: 0.002,
    waves: 0.05,
    volume: 0.004,
    heavy: 0,
    mass: { step: 0.0014, soft: 0.003, groove: 0.004 },
  },
} satisfies Record<string, Style>;

export type StyleName = keyof typeof STYLES;
