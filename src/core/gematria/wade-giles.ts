/** A Chinese name in Wade-Giles romanisation, written in Hebrew letters. */
import { DIGRAPHS, HARD_C, SINGLES, SOFT_C } from "../../../content/gematria/wade-giles.ts";
import { BASE_TO_FINAL } from "./name.ts";

/**
 * Splits a romanised name into words at spaces and hyphens, with apostrophes dropped, and spells
 * each in Hebrew letters; blank input, or input of separators alone, throws.
 */
export function transliterateWadeGiles(value: unknown): string {
  const text = String(value ?? "").trim();
  if (!text) throw new Error("请输入韦氏拼音");
  const words = text
    .replace(/[’‘']/gu, "")
    .split(/[\s-]+/u)
    .filter(Boolean);
  if (!words.length) throw new Error("请输入有效的韦氏拼音");
  return words.map(transliterateWord).join(" ");
}

function transliterateWord(word: string): string {
  const characters = [...word.toUpperCase()];
  const letters: string[] = [];
  for (let at = 0; at < characters.length; at += 1) {
    const [character, next = ""] = characters.slice(at, at + 2);
    const digraph = DIGRAPHS[character + next];
    const letter = digraph ?? (character === "C" ? (/[EIY]/.test(next) ? SOFT_C : HARD_C) : SINGLES[character]);
    if (!letter) throw new Error(`韦氏拼音中包含无法识别的字符：${character}`);
    letters.push(letter);
    if (digraph) at += 1;
  }
  // Finals are set after the reversal, by position in the finished word.
  return applyBoundaryFinals(letters.reverse()).join("");
}

/** Letters that have a final form take it at both edges of the word. */
function applyBoundaryFinals(letters: readonly string[]): string[] {
  return letters.map((letter, index) =>
    index === 0 || index === letters.length - 1 ? (BASE_TO_FINAL[letter] ?? letter) : letter,
  );
}
