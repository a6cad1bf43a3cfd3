/** What the page and its server say to each other when somebody asks to have the page explained. */
import type { AiReadingContext } from "./fortune.ts";

export const AI_READING = "/api/ai-reading";

/** `polish` explains the page's readings, `digest` names their main points, `actions` makes them a list of things to do. */
export type ReadingKind = "polish" | "digest" | "actions" | "question";

/** The page's words, without anything that tells whose page it is. */
export interface SiteReading {
  /** the passages in their order, under the ids s0, s1, … */
  fields: Record<string, string>;
  /** where each passage stands */
  titles: Record<string, string>;
  /** the panels of the page */
  modules: string[];
  /** whether passages were left out for their length */
  partial: boolean;
}

/** Lengths count UTF-16 units. */
export const READING_LIMITS = {
  page: { passages: 80, characters: 9000 },
  question: { passages: 12, characters: 3600 },
  title: 100,
  modules: 20,
  typed: 300,
} as const;

export interface AiReadingRequest {
  kind: ReadingKind;
  siteReading?: SiteReading;
  /** in place of the page's words, where nothing can read them: the day, and its paragraphs */
  context?: AiReadingContext;
  originalReading?: Record<string, string>;
  question?: string;
}

export interface AiServiceStatus {
  ok: boolean;
  /** the operator lets it answer */
  enabled?: boolean;
  /** a language model is connected */
  configured?: boolean;
  message?: string;
}

export interface ReadingItem {
  text: string;
  /** the passage that it comes from */
  source?: string;
}

/** One of the four, by what was asked. */
export interface ReadingAnswer {
  text?: string;
  items?: ReadingItem[];
  reading?: Record<string, string>;
  answer?: string;
}

export interface AiReadingResponse extends ReadingAnswer {
  ok: boolean;
  message?: string;
  /** it was kept from an earlier time */
  cached?: boolean;
}
