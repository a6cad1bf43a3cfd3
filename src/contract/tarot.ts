/** The deck, the choices of a reading, and what a reading hands out. */
import type { ReadingPlan, ReadingQuality } from "./readings.ts";

export type SuitId = "wands" | "cups" | "swords" | "coins";
export type CardKind = "major" | SuitId;
export type TarotDeckId = "marseille" | "waite";

export interface TarotSuit {
  name: string;
  element: string;
  focus: string;
}

export interface TarotCard {
  /** `major-00` to `major-21`; else the suit and the rank: `wands-01`, `cups-page`. */
  id: string;
  number: number | null;
  name: string;
  arcana: "major" | "minor";
  suit: SuitId | null;
  rank: string;
  /** Themes, the first one carrying the card in a reading. */
  upright: string;
  reversed: string;
  /** One small step for today. */
  move: string;
  image: string;
}

/** A way of drawing the 78 cards; the meanings are the same in both. */
export interface TarotDeck {
  id: TarotDeckId;
  label: string;
  shortLabel: string;
  directory: string;
  note: string;
}

export interface DrawnCard {
  card: TarotCard;
  reversed: boolean;
}

/** A drawn card as callers may name it: the drawn record itself, or an id. */
export interface NamedCard {
  card?: { id?: string } | null;
  id?: string;
  reversed?: unknown;
}

export interface TarotTopic {
  id: string;
  label: string;
  /** What the check against reality looks at. */
  metric: string;
  /** The first small step. */
  first: string;
  /** How to tell later what came of it. */
  check: string;
}

/** What the suits stand for inside one topic, and what its outcome hangs on. */
export interface TarotTopicLens extends Record<SuitId, string> {
  goal: string;
  avoid: string;
  proof: string;
}

export interface TarotSpread {
  id: string;
  /** Missing on a spread that was made for an unusual number of cards. */
  group?: string;
  label: string;
  count: number;
  positions: readonly string[];
}

export interface TarotTone {
  label: string;
  addresses: readonly string[];
}

export interface TarotInterpretation {
  topic: TarotTopic;
  spread: TarotSpread;
  /** One line: every card in its position. */
  analysis: string;
  /** Three paragraphs, an empty line between them. */
  advice: string;
  readingPlan: ReadingPlan;
  quality: ReadingQuality;
  qualityScore: number;
  analysisChars: number;
  totalChars: number;
}

export interface Citation {
  title: string;
  url?: string;
  note: string;
}

/** What fills a list with strong random values. */
export type RandomSource = Pick<Crypto, "getRandomValues">;

export interface ShuffleOptions {
  useReversals?: boolean;
  cryptoSource?: RandomSource;
}

/** `VesperTarotCore`, which the page's other scripts call. */
export interface TarotCore {
  VERSION: string;
  SOURCES: { randomness: readonly Citation[]; meanings: readonly Citation[] };
  DECKS: readonly TarotDeck[];
  SUITS: Readonly<Record<SuitId, TarotSuit>>;
  TOPICS: readonly TarotTopic[];
  SPREADS: readonly TarotSpread[];
  TONES: Readonly<Record<string, TarotTone>>;
  CARDS: readonly TarotCard[];
  cardImage(cardOrId: TarotCard | string, deckId?: string): string;
  secureRandomInt(maxExclusive: number, cryptoSource?: RandomSource): number;
  shuffleDeck(options?: ShuffleOptions): DrawnCard[];
  interpretation(
    drawn: readonly NamedCard[],
    topicId?: string,
    spreadId?: string,
    toneId?: string,
  ): TarotInterpretation;
  scoreReadingPlan(plan: Partial<ReadingPlan>): ReadingQuality;
  validateDeck(): { valid: boolean; count: number; majors: number; minors: number };
  charLength(value: unknown): number;
}

/** What the engine page tells other pages of the deck and of a reading. */
export interface TarotMeta {
  decks: readonly TarotDeck[];
  spreads: readonly TarotSpread[];
  topics: readonly TarotTopic[];
  counts: { cards: number; majors: number };
}

export interface TarotCardInfo extends Pick<TarotCard, "id" | "name" | "arcana" | "number" | "upright" | "reversed"> {
  /** empty for a major card */
  suit: SuitId | "";
  image: string;
}

export interface TarotPlacedCard extends Pick<TarotCard, "id" | "name" | "upright"> {
  position: string;
  reversed: boolean;
  reversedText: string;
  /** with `arcana` only from a draw; empty for a major card */
  suit?: SuitId | "";
  arcana?: TarotCard["arcana"];
  image: string;
}

export interface TarotReadingView
  extends Pick<TarotInterpretation, "spread" | "topic" | "analysis" | "advice" | "quality"> {
  cards: TarotPlacedCard[];
  /** only from a draw */
  readingPlan?: ReadingPlan;
}

interface TarotQuestion {
  spreadId?: string;
  topicId?: string;
  toneId?: string;
  deckId?: string;
}

export interface EngineTarot {
  tarotMeta(): TarotMeta;
  tarotCards(deckId?: string): TarotCardInfo[];
  /** Reads cards that somebody names. */
  tarotInterpret(input: TarotQuestion & { cards: readonly { id: string; reversed?: boolean }[] }): TarotReadingView;
  /** Shuffles, deals from the top and reads. */
  tarotDraw(input?: TarotQuestion & { reversals?: boolean }): TarotReadingView;
}
