/** A Hebrew name as words of bare letters, and what its letters add up to. */
import { HEBREW_LETTERS, type LetterValues } from "../../../content/gematria/letters.ts";

type LetterTable<T> = Readonly<Record<string, T>>;

/** A table by letter, in which a final form stands for its letter. */
function withFinals(pick: (entry: LetterValues) => number): LetterTable<number> {
  return Object.fromEntries(
    HEBREW_LETTERS.flatMap((entry) => {
      const forms = entry.final ? [entry.letter, entry.final] : [entry.letter];
      return forms.map((form) => [form, pick(entry)]);
    }),
  );
}

const WITH_FINAL = HEBREW_LETTERS.filter((entry): entry is Required<LetterValues> => "final" in entry);

export const STANDARD_VALUES = withFinals(({ standard }) => standard);
export const SIDURI_VALUES = withFinals(({ siduri }) => siduri);
export const GADOL_FINAL_VALUES: LetterTable<number> = Object.fromEntries(
  WITH_FINAL.map(({ final, gadol }) => [final, gadol]),
);
export const ATBASH: LetterTable<string> = Object.fromEntries(
  HEBREW_LETTERS.map(({ letter, atbash }) => [letter, atbash]),
);
const FINAL_TO_BASE: LetterTable<string> = Object.fromEntries(WITH_FINAL.map(({ letter, final }) => [final, letter]));
export const BASE_TO_FINAL: LetterTable<string> = Object.fromEntries(
  WITH_FINAL.map(({ letter, final }) => [letter, final]),
);

/** Vowel points and accents fall away; whatever is no letter separates words. */
export function normalizeHebrew(value: unknown): string {
  return hebrewWords(value).join(" ");
}

export function hebrewWords(value: unknown): string[] {
  return (
    String(value || "")
      .normalize("NFC")
      .replace(/[\u0591-\u05c7]/gu, "")
      .match(/[\u05d0-\u05ea]+/gu) ?? []
  );
}

export function sumWords(words: readonly string[], values: LetterTable<number>): number {
  return total([...words.join("")].map((letter) => values[letter] ?? 0));
}

/** The great reckoning: a final form at either edge of its word counts 500 to 900. */
export function sumGadol(words: readonly string[]): number {
  const atEdge = (index: number, word: string) => index === 0 || index === word.length - 1;
  return total(
    words.flatMap((word) =>
      [...word].map(
        (letter, index) => (atEdge(index, word) && GADOL_FINAL_VALUES[letter]) || (STANDARD_VALUES[letter] ?? 0),
      ),
    ),
  );
}

/** Each letter changed for its partner at the other end of the alphabet. */
export function atbashWords(words: readonly string[]): string[] {
  return words.map((word) => [...word].map((letter) => ATBASH[FINAL_TO_BASE[letter] ?? letter]).join(""));
}

export function digitalRoot(value: number): number {
  const whole = Math.abs(Math.trunc(Number(value) || 0));
  return whole && ((whole - 1) % 9) + 1;
}

function total(values: readonly number[]): number {
  return values.reduce((sum, value) => sum + value, 0);
}
