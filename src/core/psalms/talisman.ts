/** From a name to one of the 150 psalms, by the values of its Hebrew consonants. */
import { HEBREW_LETTERS } from "../../../content/gematria/letters.ts";
import { LATIN_LETTERS, LATIN_PAIRS } from "../../../content/psalms/transliteration.ts";
import type { PsalmTalismanResult } from "../../contract/psalms.ts";

export const PSALM_COUNT = 150;

/** The 22 letters and the five forms at a word's end, which count like their letter. */
export const PSALM_HEBREW_VALUES: Readonly<Record<string, number>> = Object.freeze(
  Object.fromEntries(
    HEBREW_LETTERS.flatMap(({ letter, final, standard }) =>
      (final ? [letter, final] : [letter]).map((form) => [form, standard]),
    ),
  ),
);

const CHINESE = /[\u3400-\u9fff]/;
const CHINESE_REFUSAL = "中文汉字没有原生 Gematria。请先输入自己确认的无声调拼音，程序不会猜测多音字。";

export function latinNameToHebrewConsonants(value: unknown): string {
  const latin = String(value ?? "")
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .toUpperCase();
  let hebrew = "";
  for (let place = 0; place < latin.length; place += 1) {
    const pair = LATIN_PAIRS[latin.slice(place, place + 2)];
    hebrew += pair ?? LATIN_LETTERS[latin[place]] ?? "";
    if (pair) place += 1;
  }
  return hebrew;
}

/** The letters to count. Whoever wrote some in Hebrew means those; the rest of the input is then only decoration. */
export function psalmHebrewName(value: unknown, chineseRefusal = CHINESE_REFUSAL): string {
  const name = String(value ?? "").trim();
  if (!name) throw new Error("请输入希伯来姓名或已确认的拉丁拼写");
  if (CHINESE.test(name)) throw new Error(chineseRefusal);
  const hebrew = [...name].filter((character) => PSALM_HEBREW_VALUES[character]).join("");
  const letters = hebrew || latinNameToHebrewConsonants(name);
  if (!letters) throw new Error("没有识别到可计算的希伯来辅音或拉丁辅音");
  return letters;
}

/** Adds up the digits until the number is that of a psalm: 948 gives 21. */
export function digitalRootWithinPsalm(value: number): number {
  let number = value;
  while (number > PSALM_COUNT) number = [...String(number)].reduce((sum, digit) => sum + Number(digit), 0);
  return number;
}

/** Each caller may refuse Chinese characters, which have no letter values, in its own words. */
export function calculatePsalmTalisman(value: unknown, chineseRefusal?: string): PsalmTalismanResult {
  const hebrew = psalmHebrewName(value, chineseRefusal);
  const steps = [...hebrew].map((character) => ({ character, value: PSALM_HEBREW_VALUES[character] }));
  const total = steps.reduce((sum, step) => sum + step.value, 0);
  const modern = total > PSALM_COUNT;
  return {
    hebrew,
    steps,
    total,
    psalmId: digitalRootWithinPsalm(total),
    method: modern ? "现代扩展 · 数字根回落" : "古典直接匹配",
    modern,
  };
}
