import { DAY_PARAGRAPHS } from "../../content/fortune/paragraphs.ts";
import {
  type AiReadingRequest,
  READING_LIMITS,
  type ReadingAnswer,
  type ReadingItem,
} from "../../src/contract/assistant.ts";

/** The one member in which the answer to a request may come. */
export function formOf({ kind, siteReading }: AiReadingRequest): "answer" | "text" | "reading" | "items" {
  if (kind === "question") return "answer";
  if (kind !== "polish") return "items";
  return siteReading ? "text" : "reading";
}

/** What a model wrote, if it has the form that was asked for. The failure doesn't repeat a word of it. */
export function readAnswer(written: unknown, request: AiReadingRequest): ReadingAnswer {
  const member = formOf(request);
  const value = parse(written)[member];
  const read = member === "items" ? items(value, request) : member === "reading" ? paragraphs(value) : said(value);
  if (!read) throw new Error("不是约定的格式");
  return { [member]: read };
}

/** One JSON object, alone or in a fence. */
function parse(written: unknown): Record<string, unknown> {
  try {
    return Object(JSON.parse(String(written).replace(/^\s*```(?:json)?|```\s*$/gi, "")));
  } catch {
    return {};
  }
}

/** A text that people can read through; nothing for one that ran on and on. */
function said(value: unknown): string {
  return typeof value === "string" && value.length <= READING_LIMITS.page.characters ? value.trim() : "";
}

/** A point whose source was never sent is made up, and so may be the others. */
function items(value: unknown, { siteReading }: AiReadingRequest): ReadingItem[] | undefined {
  if (!Array.isArray(value) || !value.length) return undefined;
  const known = siteReading?.fields ?? {};
  const read = value.map((item) => ({ text: said(item?.text), source: item?.source ?? undefined }));
  const isKnown = (source: unknown) => typeof source === "string" && Object.hasOwn(known, source);
  const isSound = read.every(({ text, source }) => text && (source === undefined || isKnown(source)));
  return isSound ? read : undefined;
}

function paragraphs(value: unknown): Record<string, string> | undefined {
  const given = Object(value) as Record<string, unknown>;
  const read = Object.keys(DAY_PARAGRAPHS).map((name) => [name, said(given[name])] as const);
  return read.every(([, text]) => text) ? Object.fromEntries(read) : undefined;
}
