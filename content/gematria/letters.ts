/**
 * Lists the 22 Hebrew letters in alphabetical order with the figures that number reckonings of
 * words draw on. The standard value and the alphabet number agree up to י at 10 and then part: כ
 * is the eleventh letter but counts 20.
 */
export interface LetterValues {
  readonly letter: string;
  readonly standard: number;
  /** The letter's number in the alphabet. */
  readonly siduri: number;
  /** Its partner when the alphabet is folded end to end. */
  readonly atbash: string;
  /** The form at the edge of a word, and what it then counts in the great reckoning. */
  readonly final?: string;
  /**
   * Present exactly where a final form is. The five carry on from ת at 400, so ך counts 500 while
   * כ stays at 20.
   */
  readonly gadol?: number;
}

/**
 * Folding pairs number n with 23 − n, so partners name each other: ג is 3 and ר is 20. Changing
 * one atbash entry means changing its partner's too.
 */
export const HEBREW_LETTERS: readonly LetterValues[] = [
  { letter: "א", standard: 1, siduri: 1, atbash: "ת" },
  { letter: "ב", standard: 2, siduri: 2, atbash: "ש" },
  { letter: "ג", standard: 3, siduri: 3, atbash: "ר" },
  { letter: "ד", standard: 4, siduri: 4, atbash: "ק" },
  { letter: "ה", standard: 5, siduri: 5, atbash: "צ" },
  { letter: "ו", standard: 6, siduri: 6, atbash: "פ" },
  { letter: "ז", standard: 7, siduri: 7, atbash: "ע" },
  { letter: "ח", standard: 8, siduri: 8, atbash: "ס" },
  { letter: "ט", standard: 9, siduri: 9, atbash: "נ" },
  { letter: "י", standard: 10, siduri: 10, atbash: "מ" },
  { letter: "כ", standard: 20, siduri: 11, atbash: "ל", final: "ך", gadol: 500 },
  { letter: "ל", standard: 30, siduri: 12, atbash: "כ" },
  { letter: "מ", standard: 40, siduri: 13, atbash: "י", final: "ם", gadol: 600 },
  { letter: "נ", standard: 50, siduri: 14, atbash: "ט", final: "ן", gadol: 700 },
  { letter: "ס", standard: 60, siduri: 15, atbash: "ח" },
  { letter: "ע", standard: 70, siduri: 16, atbash: "ז" },
  { letter: "פ", standard: 80, siduri: 17, atbash: "ו", final: "ף", gadol: 800 },
  { letter: "צ", standard: 90, siduri: 18, atbash: "ה", final: "ץ", gadol: 900 },
  { letter: "ק", standard: 100, siduri: 19, atbash: "ד" },
  { letter: "ר", standard: 200, siduri: 20, atbash: "ג" },
  { letter: "ש", standard: 300, siduri: 21, atbash: "ב" },
  { letter: "ת", standard: 400, siduri: 22, atbash: "א" },
];
