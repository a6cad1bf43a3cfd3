/** Hebrew letters for the sounds of a Chinese name in Wade-Giles romanisation. */
export const DIGRAPHS: Readonly<Record<string, string>> = { CH: "ח", SH: "ש", TH: "ת", PH: "פ", HS: "ש" };

/** C stands apart: it is soft before E, I and Y. */
export const SOFT_C = "ס";
export const HARD_C = "כ";

export const SINGLES: Readonly<Record<string, string>> = {
  A: "א",
  E: "ה",
  I: "י",
  O: "ע",
  U: "ו",
  B: "ב",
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
  T: "ט",
  V: "ו",
  W: "ו",
  X: "ס",
  Y: "י",
  Z: "ז",
};
