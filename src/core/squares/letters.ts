/** Squares of letters: the old SATOR square with its fixed counterpart, and a talisman of two words. */
import { METHOD_NOTES } from "../../../content/squares/notes.ts";
import type { LetterStage, SatorResult, TalismanResult } from "../../contract/squares.ts";
import { STAMP } from "./numeric.ts";

const SATOR = {
  original: ["SATOR", "AREPO", "TENET", "OPERA", "ROTAS"],
  inverse: ["TARAT", "OESEO", "PRNRP", "OESEO", "TARAT"],
};

export function satorData(mode: string = "both"): SatorResult {
  if (mode !== "original" && mode !== "inverse" && mode !== "both") {
    throw new Error("SATOR 模式必须是原方、固定逆向结果或两者对照");
  }
  const letters = (square: "original" | "inverse") =>
    mode === square || mode === "both" ? { [square]: SATOR[square].map((word) => [...word]) } : {};
  return {
    ...STAMP,
    method: "sator-fixed-comparison",
    sourceMode: "author_hypothesis",
    mode,
    matrices: { ...letters("original"), ...letters("inverse") },
    observations: {
      reproducible: [
        "固定逆向方阵为 TARAT / OESEO / PRNRP / OESEO / TARAT",
        "四角均为 T",
        "上边中央可读 ARA",
        "中央纵向可读 AEREA",
      ],
      authorHypothesis: "文章把这些读法联系到青铜祭坛与兵器保护；这是作者假说，不由矩阵变换本身证明。",
    },
    userNotes: { ...METHOD_NOTES["sator-fixed-comparison"] },
  };
}

const ORDER = [0, 1, 2, 3, 4] as const;

/** The first word becomes an X, the second, turned inside out, a cross; two letters fill what is left. */
export function letterTalismanData(wordOne: string, wordTwo: string, fillers: string = "AO"): TalismanResult {
  const one = fiveCharacters(wordOne, "第一个词");
  const two = fiveCharacters(wordTwo, "第二个词");
  const filling = characters(fillers);
  if (filling.length !== 2) throw new Error("填充字符必须正好包含 2 个非空格字符");
  if (one[2] !== two[2]) throw new Error("两个词的中心字符必须相同，才能保持中心固定");

  const grid: LetterStage = ORDER.map(() => ORDER.map(() => null));
  const stage = () => grid.map((row) => [...row]);
  for (const index of ORDER) {
    const letter = one[4 - index]!;
    grid[index]![index] = letter;
    grid[4 - index]![index] = letter;
  }
  const wordOneX = stage();
  [3, 4, 2, 0, 1].forEach((from, index) => {
    grid[2]![index] = two[from]!;
    grid[index]![2] = two[from]!;
  });
  const wordTwoCross = stage();
  // What is still empty lies beside the arms of the cross: above and below them, and to their left and right.
  const final = grid.map((row, index) => row.map((letter) => letter ?? filling[index % 4 === 0 ? 1 : 0]!));
  return {
    ...STAMP,
    method: "five-letter-talisman",
    sourceMode: "modern_generalization",
    input: { wordOne: one.join(""), wordTwo: two.join(""), fillers: filling },
    stages: { wordOneX, wordTwoCross, final },
    userNotes: { ...METHOD_NOTES["five-letter-talisman"] },
  };
}

function fiveCharacters(word: string, name: string): string[] {
  const letters = characters(word);
  if (letters.length !== 5) throw new Error(`${name} 必须正好包含 5 个非空格字符`);
  return letters;
}

/** In capitals, of which one letter may have two. */
function characters(text: string): string[] {
  return [...String(text ?? "").toUpperCase()].filter((character) => character.trim());
}
