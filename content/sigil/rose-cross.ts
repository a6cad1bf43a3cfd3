/**
 * The 22 places of the rose cross on a drawing space of 1000 × 1000, y downward. The picture of the
 * numbered diagram carries its places at these very points.
 */
export interface RosePosition {
  readonly id: number;
  readonly letter: string;
  /** The form the letter takes at the end of a word. */
  readonly final?: string;
  readonly point: readonly [x: number, y: number];
}

export const ROSE_POSITIONS: readonly RosePosition[] = [
  { id: 1, letter: "א", point: [502, 325] },
  { id: 2, letter: "ב", point: [276, 674] },
  { id: 3, letter: "ג", point: [726, 672] },
  { id: 4, letter: "ד", point: [503, 790] },
  { id: 5, letter: "ה", point: [512, 93] },
  { id: 6, letter: "ו", point: [307, 142] },
  { id: 7, letter: "ז", point: [159, 289] },
  { id: 8, letter: "ח", point: [92, 497] },
  { id: 9, letter: "ט", point: [150, 704] },
  { id: 10, letter: "י", point: [294, 849] },
  { id: 11, letter: "כ", final: "ך", point: [613, 231] },
  { id: 12, letter: "ל", point: [496, 905] },
  { id: 13, letter: "מ", final: "ם", point: [341, 575] },
  { id: 14, letter: "נ", final: "ן", point: [692, 850] },
  { id: 15, letter: "ס", point: [844, 709] },
  { id: 16, letter: "ע", point: [901, 514] },
  { id: 17, letter: "פ", final: "ף", point: [371, 236] },
  { id: 18, letter: "צ", final: "ץ", point: [862, 317] },
  { id: 19, letter: "ק", point: [712, 157] },
  { id: 20, letter: "ר", point: [217, 442] },
  { id: 21, letter: "ש", point: [658, 590] },
  { id: 22, letter: "ת", point: [784, 431] },
];
