/*
 * Rebuilds a reading request from a parsed body and throws a Refusal where a part doesn't fit. The
 * request takes one of two shapes: the page's own passages if siteReading was sent, otherwise a
 * context with its original reading. Its JSON text is what placeFor in the store turns into digest
 * and key, so adding, renaming or reordering a member here makes answers kept earlier impossible
 * to find.
 */
import { DAY_PARAGRAPHS } from "../../content/fortune/paragraphs.ts";
import {
  type AiReadingRequest,
  READING_LIMITS,
  type ReadingKind,
  type SiteReading,
} from "../../src/contract/assistant.ts";
import type { AiReadingContext } from "../../src/contract/fortune.ts";
import { Refusal, record, text } from "../endpoint.ts";

const KINDS = new Set<unknown>(["polish", "digest", "actions", "question"] satisfies ReadingKind[]);
/**
 * This order is also the order of the members in the rebuilt context.
 */
const CONTEXT = ["dateKey", "natal", "figure", "metrics", "colors", "timeWindow", "transits"];
const CONTEXT_CHARACTERS = 4000;
const PASSAGE_ID = /^s\d{1,2}$/;
const UNREADABLE = "页面文字的格式不正确，请刷新页面后重试。";

/** Takes over what the protocol names and nothing else, in one order: equal requests become equal texts. */
export function readRequest(body: unknown): AiReadingRequest {
  const { kind, siteReading, context, originalReading, question } = record(body);
  if (!KINDS.has(kind)) throw new Refusal("不认识这种解读。");
  const words = siteReading
    ? { siteReading: readSite(record(siteReading)) }
    : { context: readContext(record(context)), originalReading: readParagraphs(record(originalReading)) };
  // A question sent along with another kind is dropped, so it can't keep two otherwise equal
  // requests apart.
  if (kind !== "question") return { kind: kind as ReadingKind, ...words };
  // What was hidden may have grown: each hidden word counts as up to twice its length.
  const asked = text(question, "问题应为 1 到 300 个字符。", { least: 1, most: 2 * READING_LIMITS.typed });
  return { kind, ...words, question: asked };
}

function readSite({ fields, titles, modules, partial }: Record<string, unknown>): SiteReading {
  const { passages, characters } = READING_LIMITS.page;
  const named = record(titles);
  const entries = Object.entries(record(fields));
  // The sum runs before any passage is known to be a string, hence String(). The limit holds for
  // all passages together.
  const length = entries.reduce((sum, [, passage]) => sum + String(passage).length, 0);
  if (!entries.length || entries.length > passages || length > characters)
    throw new Refusal("一次送来的文字过多或为空。");
  if (!entries.every(([id]) => PASSAGE_ID.test(id)) || !Array.isArray(modules)) throw new Refusal(UNREADABLE);
  // Titles are looked up by passage id: a passage without a title is refused, a title without a
  // passage is dropped. Surplus modules are cut off rather than refused.
  return {
    fields: Object.fromEntries(entries.map(([id, passage]) => [id, text(passage, UNREADABLE, { most: characters })])),
    titles: Object.fromEntries(
      entries.map(([id]) => [id, text(named[id], UNREADABLE, { most: READING_LIMITS.title })]),
    ),
    modules: modules
      .slice(0, READING_LIMITS.modules)
      .map((name) => text(name, UNREADABLE, { most: READING_LIMITS.title })),
    partial: partial === true,
  };
}

function readContext(context: Record<string, unknown>): AiReadingContext {
  const known = Object.fromEntries(CONTEXT.map((member) => [member, context[member]]));
  // Absent members are undefined and vanish from the JSON text, so they don't count towards the
  // limit.
  if (JSON.stringify(known).length > CONTEXT_CHARACTERS) throw new Refusal(UNREADABLE);
  return known as unknown as AiReadingContext;
}

function readParagraphs(reading: Record<string, unknown>): Record<string, string> {
  const paragraphs = Object.keys(DAY_PARAGRAPHS);
  // Each paragraph has to be a string, but an empty one passes.
  return Object.fromEntries(paragraphs.map((name) => [name, text(reading[name], UNREADABLE, { most: 1000 })]));
}
