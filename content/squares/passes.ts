import type { WritingPass } from "../../src/contract/squares.ts";

/** The sun's square is written in five goes: its diagonals, then a bent line along each side. */
export const SUN_PASSES: readonly WritingPass[] = [
  {
    name: "对角固定",
    strokes: [
      [1, 8, 15, 22, 29, 36],
      [6, 11, 16, 21, 26, 31],
    ],
  },
  { name: "上方 M", strokes: [[19, 32, 27, 28, 35, 24]] },
  { name: "左侧 M", strokes: [[3, 7, 14, 20, 25, 33]] },
  { name: "下方 M", strokes: [[18, 5, 10, 9, 2, 13]] },
  { name: "右侧 M", strokes: [[4, 12, 17, 23, 30, 34]] },
];

export const SATURN_PASS: WritingPass = {
  name: "三次连续书写",
  strokes: [
    [1, 2, 3],
    [4, 5, 6],
    [7, 8, 9],
  ],
};

export const JUPITER_PASS: WritingPass = {
  name: "X 遮罩",
  strokes: [
    [1, 6, 11, 16],
    [4, 7, 10, 13],
  ],
};
