/** The twelve paragraphs that a reading service may put in other words, in their order, with their labels. */
import { find } from "../frame/elements.ts";
import { reword } from "../frame/record.ts";
import { FORTUNE_IDS } from "./record.ts";

export const FIELD_LABELS = {
  summary: "今日解析",
  actionLine: "行动节奏",
  colorText: "颜色说明",
  risk: "风险规避",
  work: "工作与学业",
  relations: "关系沟通",
  action: "行动安排",
  accessory: "配饰",
  food: "食物",
  carry: "随身物",
  scent: "花与香气",
  doAvoid: "适合 / 避免",
} as const;

export type AiField = keyof typeof FIELD_LABELS;
export type DayReading = Record<AiField, string>;

const FIELDS = Object.keys(FIELD_LABELS) as AiField[];

export function aiFieldsOf(texts: DayReading): DayReading {
  return Object.fromEntries(FIELDS.map((field) => [field, texts[field]])) as DayReading;
}

export function applyAiFields(reading: Partial<Record<AiField, unknown>>): void {
  for (const field of FIELDS) {
    const text = reading[field];
    const paragraph = find(FORTUNE_IDS[field]);
    if (paragraph && typeof text === "string") reword(paragraph, text);
  }
}
