/** The psalm that belongs to a name, with the sum that found it. */
export interface PsalmTalismanResult {
  /** The letters that were counted. */
  hebrew: string;
  steps: { character: string; value: number }[];
  total: number;
  psalmId: number;
  method: "古典直接匹配" | "现代扩展 · 数字根回落";
  /** Whether the total lay above the last psalm and had to be reduced. */
  modern: boolean;
}

export interface PsalmVerse {
  /** A numeral, or a range such as 6–8 where the translation runs verses together. */
  number: string;
  text: string;
}

export interface PsalmTextData {
  source: { title: string; numbering: string; url: string; note: string };
  psalms: { number: number; verses: PsalmVerse[] }[];
}
