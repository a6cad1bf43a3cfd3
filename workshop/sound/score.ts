/** Pitches of the mode on D, in pure intervals above the final. */
const SCALE: Record<string, number> = {
  C: 8 / 9,
  D: 1,
  E: 9 / 8,
  F: 32 / 27,
  G: 4 / 3,
  A: 3 / 2,
  b: 128 / 81,
  B: 27 / 16,
  c: 16 / 9,
};
const FINAL = 146.4;

export interface Note {
  /** Seconds from the beginning of the loop. */
  start: number;
  length: number;
  pitch: number;
  /** 0 dark and closed, 1 open. */
  vowel: number;
  strength: number;
}

/** Four breaths of a chant. A dot after a note makes it longer, two dots longest; there is no measure. */
const BREATHS = [
  { at: 3, line: "D. D C D. F E D.. D F G. A. G F G E D.." },
  { at: 37.5, line: "A. A G A. c B A.. G A F. G E F D.." },
  { at: 71, line: "F. G A.. A b A G. A F G. E F E D.." },
  { at: 104.5, line: "D. F E D. C D.. E F D E. D.." },
];
const LENGTHS = [1.15, 2.1, 3.4];

/** How high a breath stands at each point: it swells a little and settles. */
const swell = (t: number) => 0.72 + 0.28 * Math.sin(Math.PI * Math.min(1, t * 1.15)) ** 2;

export const MELODY: Note[][] = BREATHS.map(({ at, line }, breath) => {
  const signs = line.split(" ");
  let start = at;
  return signs.map((sign, i): Note => {
    const last = i === signs.length - 1;
    // Towards its end every phrase slows down.
    const length = LENGTHS[sign.length - 1]! * (1 + 0.22 * (i / signs.length) ** 3) * (last ? 1.25 : 1);
    const note = {
      start,
      length,
      pitch: FINAL * SCALE[sign[0]!]!,
      vowel: 0.25 + 0.45 * ((i * 0.37 + breath * 0.21) % 1),
      strength: swell(i / signs.length),
    };
    start += length;
    return note;
  });
});

/** The low voices hold final and fifth; they breathe one after another and all rest where the loop closes. */
export const DRONE: { pitch: number; breaths: [from: number, to: number][] }[] = [
  {
    pitch: FINAL / 2,
    breaths: [
      [0.5, 33],
      [36, 67],
      [70, 101],
      [103, 129],
    ],
  },
  {
    pitch: FINAL / 2,
    breaths: [
      [1.1, 24],
      [26.5, 55],
      [58, 86],
      [89, 112],
      [114.5, 130],
    ],
  },
  {
    pitch: FINAL / 2,
    breaths: [
      [1.8, 41],
      [44, 76],
      [79, 119],
      [121, 130.5],
    ],
  },
  {
    pitch: (FINAL / 2) * 1.5,
    breaths: [
      [5, 30],
      [38.5, 64],
      [72, 97],
      [105.5, 128],
    ],
  },
  {
    pitch: (FINAL / 2) * 1.5,
    breaths: [
      [8, 35],
      [40, 69],
      [74, 102],
      [107, 127],
    ],
  },
];
