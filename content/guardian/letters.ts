/** The 22 letters by which a degree of the circle names its genius. */
export interface GeniusLetter {
  readonly code: string;
  readonly name: string;
  readonly glyph: string;
  readonly value: number;
  /** How the letter sounds in a vocalized name. */
  readonly sound: string;
}

export const GENIUS_LETTERS: readonly GeniusLetter[] = [
  { code: "a", name: "Aleph", glyph: "א", value: 1, sound: "A" },
  { code: "b", name: "Beth", glyph: "ב", value: 2, sound: "B" },
  { code: "g", name: "Gimel", glyph: "ג", value: 3, sound: "G" },
  { code: "d", name: "Daleth", glyph: "ד", value: 4, sound: "D" },
  { code: "h", name: "He", glyph: "ה", value: 5, sound: "H" },
  { code: "v", name: "Waw", glyph: "ו", value: 6, sound: "V" },
  { code: "z", name: "Zayin", glyph: "ז", value: 7, sound: "Z" },
  { code: "x", name: "Heth", glyph: "ח", value: 8, sound: "CH" },
  { code: "u", name: "Teth", glyph: "ט", value: 9, sound: "T" },
  { code: "y", name: "Yod", glyph: "י", value: 10, sound: "Y" },
  { code: "k", name: "Kaph", glyph: "כ", value: 20, sound: "K" },
  { code: "l", name: "Lamed", glyph: "ל", value: 30, sound: "L" },
  { code: "m", name: "Mem", glyph: "מ", value: 40, sound: "M" },
  { code: "n", name: "Nun", glyph: "נ", value: 50, sound: "N" },
  { code: "c", name: "Samekh", glyph: "ס", value: 60, sound: "S" },
  { code: "i", name: "Ayin", glyph: "ע", value: 70, sound: "A" },
  { code: "p", name: "Pe", glyph: "פ", value: 80, sound: "P" },
  { code: "j", name: "Sadhe", glyph: "צ", value: 90, sound: "TZ" },
  { code: "q", name: "Qoph", glyph: "ק", value: 100, sound: "Q" },
  { code: "r", name: "Resh", glyph: "ר", value: 200, sound: "R" },
  { code: "s", name: "Shin", glyph: "ש", value: 300, sound: "SH" },
  { code: "t", name: "Tav", glyph: "ת", value: 400, sound: "T" },
];

export const VOWELS = ["A", "E", "I", "O", "U"] as const;

/**
 * The English alphabet written in Hebrew, as the name table does it: A to V are the 22 letters in
 * their order, W to Z the final forms of kaph, mem, nun and pe.
 */
export const ENGLISH_TO_HEBREW: Readonly<Record<string, string>> = {
  A: "א",
  B: "ב",
  C: "ג",
  D: "ד",
  E: "ה",
  F: "ו",
  G: "ז",
  H: "ח",
  I: "ט",
  J: "י",
  K: "כ",
  L: "ל",
  M: "מ",
  N: "נ",
  O: "ס",
  P: "ע",
  Q: "פ",
  R: "צ",
  S: "ק",
  T: "ר",
  U: "ש",
  V: "ת",
  W: "ך",
  X: "ם",
  Y: "ן",
  Z: "ף",
};
