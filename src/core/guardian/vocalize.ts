/** From five consonants to a name that can be spoken. */
import { ENGLISH_TO_HEBREW, GENIUS_LETTERS, VOWELS } from "../../../content/guardian/letters.ts";

/** Draws an integer 0 ≤ value < length. */
export type RandomIndex = (length: number) => number;

const SOUNDS = new Map(GENIUS_LETTERS.map(({ code, sound }) => [code, sound]));

/** Sets a drawn vowel between two consonants, so that each person's name has a sound of its own. */
export function vocalizeName(codes: string, randomIndex: RandomIndex): string {
  const sounds = [...codes].map((code) => SOUNDS.get(code) ?? "");
  const spoken = sounds.map((sound, index) => {
    const next = sounds[index + 1];
    const needsVowel = next !== undefined && !hasVowel(sound) && !hasVowel(next);
    return needsVowel ? sound + VOWELS[randomIndex(VOWELS.length)] : sound;
  });
  return `${spoken.join("")}EL`;
}

/** Latin letters in Hebrew by the English-alphabet table. */
export function englishTableToHebrew(letters: string): string {
  return [...letters]
    .map((letter) => {
      const hebrew = ENGLISH_TO_HEBREW[letter.toUpperCase()];
      if (!hebrew) throw new Error(`无法转换英文字母 ${letter}`);
      return hebrew;
    })
    .join("");
}

/** A drawing of indices from the platform's strong random source, or a plain one where that is missing. */
export function randomIndexFrom(
  strong: { getRandomValues(values: Uint32Array<ArrayBuffer>): unknown } | undefined,
  plain: () => number,
): RandomIndex {
  return (length) => {
    if (length <= 0) return -1;
    if (!strong?.getRandomValues) return Math.floor(plain() * length);
    const drawn = new Uint32Array(1);
    strong.getRandomValues(drawn);
    return drawn[0] % length;
  };
}

function hasVowel(sound: string): boolean {
  return /[AEIOU]/.test(sound);
}
