/** A geomantic chart, the question it answers, and the object that casts and reads both. */
import type { ReadingPlan, ReadingQuality } from "./readings.ts";

export type FigureTone = "supportive" | "neutral" | "challenging";

/** 1 is a single point, 2 a pair. */
export type LineValue = 1 | 2;

export interface GeomancyFigure {
  readonly id: string;
  readonly name: string;
  readonly zh: string;
  /** Four digits from fire to earth. */
  readonly pattern: string;
  readonly tone: FigureTone;
  readonly meaning: string;
}

/** A figure that stands in a chart. */
export interface CastFigure extends GeomancyFigure {
  lines: LineValue[];
}

export interface ShieldChart {
  schemaVersion: 1;
  method: "traditional-shield-chart";
  /** The elements of a figure's rows, from the top. */
  rows: readonly string[];
  mothers: CastFigure[];
  daughters: CastFigure[];
  nieces: CastFigure[];
  /** The left one first. */
  witnesses: CastFigure[];
  judge: CastFigure;
  reconciler: CastFigure;
}

interface DomainMatch {
  id: string;
  label: string;
  /** 1–12 */
  house: number;
  score: number;
  /** The words that told the domain. */
  matches: string[];
}

export interface QuestionDomain extends Omit<DomainMatch, "house"> {
  /** None while the question weighs two matters against each other. */
  house?: number;
  ambiguous: boolean;
  /** The two matters, the heavier first. */
  candidates?: DomainMatch[];
}

export interface GeomancyContext {
  profileName?: string;
  locationLabel?: string;
  /** YYYY-MM-DD */
  dateKey?: string;
}

export interface GeomancyInterpretation {
  domain: QuestionDomain;
  text: string;
  judge: CastFigure;
  /** The figure in the house that answers the question. */
  subjectFigure: CastFigure;
  houses: CastFigure[];
  witnesses: CastFigure[];
  toneLabel: string;
  readingPlan: ReadingPlan;
  quality: ReadingQuality;
  qualityScore: number;
  sourceMode: "traditional_shield_chart_house_routing_modern_plain_language";
}

/** `GeomancyCore` */
export interface GeomancyModule {
  ROWS: readonly string[];
  FIGURES: readonly GeomancyFigure[];
  HOUSE_LABELS: readonly string[];
  figureFromLines(lines: readonly unknown[]): CastFigure;
  addFigures(first: FigureLines, second: FigureLines): CastFigure;
  createShieldChart(randomBit?: () => number): ShieldChart;
  createSeededShieldChart(seed?: unknown): ShieldChart;
  seededBitSource(seed?: unknown): () => number;
  validateShieldChart(chart: ShieldChart): true;
  classifyQuestion(question?: unknown): QuestionDomain;
  scoreReadingPlan(plan: Partial<ReadingPlan>): ReadingQuality;
  interpretChart(chart: ShieldChart, question?: unknown, context?: GeomancyContext): GeomancyInterpretation;
}

/** A figure of a chart, or its four line values alone. */
export type FigureLines = Pick<CastFigure, "lines"> | readonly unknown[];

/** A casting as the engine hands it to other pages. */
export interface GeomancyReadingView
  extends Pick<ShieldChart, "mothers" | "daughters" | "nieces" | "witnesses" | "judge" | "reconciler">,
    Pick<GeomancyInterpretation, "domain" | "text" | "toneLabel" | "quality" | "houses"> {
  seed: string;
  question: string;
}
