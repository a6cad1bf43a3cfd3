// What an instrument's model and the drawing of its correct writing have in common: the words, and some of the lines.

type Line = [number, number][];

export const WAND = { sides: ["יהוה · אדני · אהיה", "אלהים · שדי · אגלא"] };

/** Two lines of the song at the sea. */
export const SWORD = { sides: ["יהוה איש מלחמה יהוה שמו", "מי כמכה באלם יהוה"] };

/** The Name in the points of lamen and hexagram. */
export const SYLLABLES = ["TE", "TRA", "GRAM", "MA", "TON"];

export const LAMEN = { rim: ["SOLVZEN", "HALLIZA", "BELLATOR", "BELLONY", "HALLY"] };

export const HEXAGRAM = { rim: "+ TETRAGRAMMATON + ADONAI + AGLA + ELOHIM + SADAI ", heart: "ALPHA + ET + OMEGA + " };

export const CROWN = { band: "קדש ליהוה · קדש ליהוה · קדש ליהוה" };

export const SPIRIT_VESSEL = {
  angels: "אשר אהיה · גבריאל · מיכאל · רפאל · אוריאל",
  names: "יהוה · אלהים · אדני · שדי · צבאות",
  lid: "אראריתא",
  /** Radius and height. */
  belly: [
    [0.36, 0.42],
    [0.62, 0.5],
    [0.92, 0.72],
    [1.1, 1.02],
    [1.15, 1.3],
    [1.1, 1.6],
    [0.95, 1.86],
    [0.76, 2.04],
    [0.66, 2.16],
    [0.64, 2.3],
    [0.7, 2.4],
  ] as Line,
};

/** The figure is drawn round the middle, y upwards. */
export const SEAL_OF_VESPER = {
  rim: "+ SIGILLVM · SALOMONIS + LVX · IN · TENEBRIS · LVCET ",
  /** The lines of the right half; the left one mirrors them. */
  half: [
    [
      [0.16, 0.62],
      [0.62, 0.98],
      [0.86, 0.62],
    ],
    [
      [0.28, 0.2],
      [0.86, 0.2],
      [1.1, -0.16],
    ],
    [
      [0.22, -0.32],
      [0.58, -0.58],
      [0.58, -1.04],
    ],
    [
      [0.3, -0.06],
      [0.72, -0.36],
      [0.98, -0.6],
    ],
  ] as Line[],
  /** The upright lines, above and below the star. */
  axis: [
    [
      [0, 0.34],
      [0, 1.12],
    ],
    [
      [0, -0.34],
      [0, -1.12],
    ],
  ] as Line[],
  /** Strokes across the axis: half their length, and their height. */
  bars: [
    [0.2, 0.84],
    [0.26, -0.82],
    [0.16, -0.95],
  ] as Line,
};

/** For each sphere: name of God, sphere, archangel, choir, heaven. Three rounds of the coil; the belt bears the first. */
export const MAGIC_CIRCLE = {
  coil: [
    "אהיה כתר מטטרון חיות הקדש ראשית הגלגלים · יה חכמה רזיאל אופנים מזלות · יהוה אלהים בינה צפקיאל אראלים שבתאי · ",
    "אל חסד צדקיאל חשמלים צדק · אלהים גבור גבורה כמאל שרפים מאדים · יהוה אלוה ודעת תפארת רפאל מלכים שמש · ",
    "יהוה צבאות נצח האניאל אלהים נוגה · אלהים צבאות הוד מיכאל בני אלהים כוכב · שדי אל חי יסוד גבריאל כרובים לבנה · ",
  ],
};

/** Beams: the left, the right, the lower one. */
export const VESPERIC_TRIANGLE = {
  beams: ["ANAPHAXETON", "PRIMEVMATON", "TETRAGRAMMATON"],
  corners: ["MI", "CHA", "EL"],
};
