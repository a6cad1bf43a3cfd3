/** The Hebrew consonant for a Latin one. Vowels have none; a pair of letters goes before its parts. */
export const LATIN_PAIRS: Readonly<Record<string, string>> = { SH: "ש", CH: "ח", KH: "כ", TH: "ת", PH: "פ", TZ: "צ" };

export const LATIN_LETTERS: Readonly<Record<string, string>> = {
  B: "ב",
  C: "ק",
  D: "ד",
  F: "פ",
  G: "ג",
  H: "ה",
  J: "י",
  K: "כ",
  L: "ל",
  M: "מ",
  N: "נ",
  P: "פ",
  Q: "ק",
  R: "ר",
  S: "ס",
  T: "ת",
  V: "ו",
  W: "ו",
  X: "קס",
  Y: "י",
  Z: "ז",
};
