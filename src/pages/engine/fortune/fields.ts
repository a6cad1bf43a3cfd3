/** The twelve paragraphs that a reading service may put in other words. */
import { DAY_PARAGRAPHS } from "../../../../content/fortune/paragraphs.ts";
import { find } from "../frame/elements.ts";
import { reword } from "../frame/record.ts";
import { FORTUNE_IDS } from "./record.ts";

export type AiField = keyof typeof DAY_PARAGRAPHS;
export type DayReading = Record<AiField, string>;

/**
 * One list drives both functions below, so what is handed out and what is accepted back cover the
 * same fields.
 */
const FIELDS = Object.keys(DAY_PARAGRAPHS) as AiField[];

export function aiFieldsOf(texts: DayReading): DayReading {
  return Object.fromEntries(FIELDS.map((field) => [field, texts[field]])) as DayReading;
}

/**
 * Accepts a partial answer: a field that is missing or not a string leaves its paragraph
 * untouched, and unknown keys are never looked at.
 */
export function applyAiFields(reading: Partial<Record<AiField, unknown>>): void {
  for (const field of FIELDS) {
    const text = reading[field];
    const paragraph = find(FORTUNE_IDS[field]);
    if (paragraph && typeof text === "string") reword(paragraph, text);
  }
}
