// What faces say, in the lines that face.ts draws. Millimetres on an ordinary face, and the line's thickness.

export type Line = [points: string, wide: number];

export interface Mood {
  /** round an eye, outwards and up; `brow` alone begins beside the nose */
  eye: Line[];
  brow: string;
  /** no pupils under closed lids */
  shut?: boolean;
  /** from the middle of the mouth, whose half width is 1, towards the side to which the head looks */
  mouth: Line[];
  tears?: boolean;
}

const OPEN: Line[] = [
  ["-15 -3, -9 3.5, 0 6.5, 9 4.5, 16.5 -1.5", 3.4],
  ["-11 -5, 0 -7, 10 -4.5", 1.3],
];
const SHUT: Line[] = [["-15 -1, -9 -4.5, 0 -6.5, 9 -5, 16.5 -1", 3.2]];
const LEVEL = "-17 15, -8 21, 5 23.5, 16 20, 24 14";
const PAINED = "-16 25, -7 24, 5 20, 16 15, 24 9";
const FROWN = "-17 10, -8 16, 5 22, 16 22, 24 17";
const LIP: Line = ["-0.45 -11.5, 0 -13.5, 0.45 -11.5", 1.5];

const calm: Mood = { eye: OPEN, brow: LEVEL, mouth: [["-1 3.5, -0.5 0, 0 1.2, 0.5 0, 1 3.5", 2.2], LIP] };

export const MOODS = {
  calm,
  smiling: {
    ...calm,
    mouth: [
      ["-1.15 7, -0.6 1, 0 0, 0.6 1, 1.15 7", 2.5],
      ["-0.4 -10, 0 -11, 0.4 -10", 1.5],
    ],
  },
  laughing: {
    eye: [
      ["-15 -3, -9 2.5, 0 5, 9 3.5, 16.5 -2", 3.4],
      ["-12 -3, 0 -3.5, 11 -3", 1.8],
    ],
    brow: "-17 18, -8 25, 5 27, 16 23, 24 16",
    mouth: [
      ["-1.25 8, -0.6 2, 0 0.5, 0.6 2, 1.25 8", 2.6],
      ["-1.2 7, -0.7 -6, 0 -11, 0.7 -6, 1.2 7", 2.6],
      ["-0.8 -3, 0 -6.5, 0.8 -3", 2.8],
    ],
  },
  sly: {
    ...calm,
    brow: "-17 12, -8 18, 5 25, 16 24, 24 17",
    mouth: [["-0.9 0, -0.4 -0.5, 0.1 0, 0.7 2, 1.25 9", 2.5], LIP],
  },
  sad: { ...calm, brow: PAINED, mouth: [["-1 -3, -0.5 0.5, 0 1.2, 0.5 0.5, 1 -3", 2.3], LIP] },
  weeping: {
    eye: SHUT,
    brow: PAINED,
    shut: true,
    mouth: [
      ["-1.05 -5, -0.5 1, 0 2, 0.5 1, 1.05 -5", 2.4],
      ["-0.7 -7, 0 -4, 0.7 -7", 1.8],
    ],
    tears: true,
  },
  stern: { ...calm, brow: FROWN, mouth: [["-1 0, -0.5 0.5, 0 1.2, 0.5 0.5, 1 0", 2.4], LIP] },
  shouting: {
    ...calm,
    brow: FROWN,
    mouth: [
      ["0 -1, 0 -6, 0 -10", 15],
      ["-0.8 3, 0 6, 0.8 3", 1.6],
    ],
  },
  aghast: { ...calm, brow: "-16 27, -7 30, 5 28, 16 23, 24 16", mouth: [["0 0, 0 -5, 0 -8", 13]] },
  /** behind a cloth */
  blind: { ...calm, eye: [], brow: "", shut: true },
  asleep: { ...calm, eye: SHUT, shut: true },
} satisfies Record<string, Mood>;

export type MoodName = keyof typeof MOODS;
