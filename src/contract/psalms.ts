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
