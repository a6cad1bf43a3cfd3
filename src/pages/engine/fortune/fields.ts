/** The twelve paragraphs that a reading service may rewrite: key, element and label, in their order. */
import { find } from "../frame/elements.ts";

const AI_FIELD_IDS = {
  summary: "fortuneSummary",
  actionLine: "fortuneActionLine",
  colorText: "fortuneColorText",
  risk: "fortuneRisk",
  work: "fortuneWork",
  relations: "fortuneRelations",
  action: "fortuneAction",
  accessory: "fortuneAccessory",
  food: "fortuneFood",
  carry: "fortuneCarryItem",
  scent: "fortuneScent",
  doAvoid: "fortuneDoAvoid",
} as const;

export type AiField = keyof typeof AI_FIELD_IDS;
export type DayReading = Record<AiField, string>;

export const FIELD_LABELS: Readonly<DayReading> = {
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
};

const FIELDS = Object.entries(AI_FIELD_IDS) as [AiField, string][];

export function readAiFields(): DayReading {
  return Object.fromEntries(FIELDS.map(([key, id]) => [key, find(id)?.textContent ?? ""])) as DayReading;
}

export function applyAiFields(reading: Partial<Record<AiField, unknown>>): void {
  for (const [key, id] of FIELDS) {
    const text = reading[key];
    if (typeof text === "string") find(id)?.replaceChildren(text);
  }
}
