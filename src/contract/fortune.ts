/** The day's fortune: one person, one observation place, one local date. */
import type { PlanetKey, ProfileRecord } from "./chart.ts";
import type { LocationRecord } from "./places.ts";
import type {
  AspectEvent,
  DashboardDigest,
  DashboardUpdateDetail,
  NatalTargetKey,
  PlanetaryHour,
  SkyPlace,
} from "./sky.ts";

export type MetricKey = "focus" | "action" | "dialogue" | "relation" | "recovery";
export type ElementKey = "fire" | "earth" | "air" | "water";

export interface FortuneMetric {
  key: MetricKey;
  label: string;
  /** What a transiting planet counts for; one not listed counts for nothing. */
  planets: Partial<Record<PlanetKey, number>>;
  /** The same for the natal point that it touches. */
  targets: Partial<Record<NatalTargetKey, number>>;
}

export interface MetricScore extends FortuneMetric {
  /** 32–92 */
  score: number;
}

export interface FortuneFigure {
  name: string;
  zh: string;
  pattern: string;
  meaning: string;
}

export interface FigureChoice {
  figure: FortuneFigure;
  /** The four encoded numbers, in the order of the rows. */
  values: number[];
}

export interface ElementProfile {
  signs: readonly string[];
  colors: readonly (readonly [name: string, hex: string])[];
  accessories: readonly string[];
  foods: readonly string[];
  scents: readonly string[];
  rhythm: string;
}

/** Where Sun, Moon and Jupiter stand at local noon, the day's moment of reference. */
export interface NoonSky {
  reference: Date;
  sun: number;
  moon: number;
  jupiter: number;
  moonSign: string;
}

export interface JupiterBearing {
  /** From north through east. */
  azimuth: number;
  /** Negative below the horizon. */
  altitude: number;
  direction: string;
}

export interface JupiterHour extends PlanetaryHour {
  passed: boolean;
}

export interface DailySuggestions {
  accessory: string;
  food: string;
  carry: string;
  scent: string;
  rhythm: string;
}

/** As much of an aspect as scores, advice and evidence read. */
export type DayEvent = Pick<AspectEvent, "first" | "second" | "aspect"> & Partial<AspectEvent>;

/** What a reading service may learn of the day: no name, no birth data, no place. */
export interface AiReadingContext {
  dateKey: string;
  natal: Record<string, string>;
  figure: { name: string; meaning: string };
  metrics: Record<string, number>;
  colors: string[];
  timeWindow: string;
  transits: { label: string; orb: number; phase: string }[];
}

/** A local date; weekday 0 is Sunday. */
export interface LocalDay {
  year: number;
  month: number;
  day: number;
  weekday: number;
}

/** `VesperDailyFortune` */
export interface DailyFortune {
  render(detail: Partial<DashboardUpdateDetail>): void;
  dailyJupiterHour(now: Date, location: SkyPlace): JupiterHour | null;
  dailyJupiterHours(now: Date, location: SkyPlace): JupiterHour[];
  jupiterHorizontal(date: Date, location: SkyPlace): JupiterBearing;
  calculateScores(events: readonly DayEvent[], now: Date): MetricScore[];
  astronomicalFigure(
    snapshot: unknown,
    hour: Pick<PlanetaryHour, "number"> | null | undefined,
    context: { record: ProfileRecord; parts?: LocalDay; offsetMinutes?: number; sky?: NoonSky },
  ): FigureChoice;
  profileFingerprint(record: ProfileRecord): string;
  locationFingerprint(location: Partial<LocationRecord>): string;
  stableLuckyNumber(record: ProfileRecord, location: Partial<LocationRecord>, dateKey: string): number;
  stableSuggestions(
    element: ElementProfile,
    personalElement: ElementProfile,
    seed: string,
    context: { weakest: MetricScore; strongest: MetricScore },
  ): DailySuggestions;
  formatJupiterHourRange(
    hour: Pick<PlanetaryHour, "start" | "end">,
    dayStart: Date,
    dayEnd: Date,
    offsetMinutes: number,
  ): string;
  chartLongitude(record: ProfileRecord, key: string): number;
  chartSign(record: ProfileRecord, key: string): string;
  buildAiContext(
    record: ProfileRecord,
    dateKey: string,
    figure: FortuneFigure,
    scores: readonly MetricScore[],
    events: readonly DayEvent[],
    colors: readonly string[],
    timeWindow: string,
  ): AiReadingContext;
}

/** One side of the day as the panel shows it. */
export interface DailyMetric {
  label: string;
  score: number;
  key: string;
}

export interface DailyCalendarDigest {
  gregorian: string;
  lunar: string;
  weekdayMoon: string;
  directionWhy: string;
  timeWhy: string;
  numberWhy: string;
  figureWhy: string;
  originalReading: string;
  /** Four rows with their `data-element` and a dot element for each point. */
  figureHTML: string;
  colorSwatches: { label: string; color: string }[];
}

export type DailyTextField =
  | "date"
  | "lunar"
  | "weekdayMoon"
  | "colorText"
  | "summary"
  | "actionLine"
  | "risk"
  | "work"
  | "relations"
  | "action"
  | "timeWindow"
  | "direction"
  | "directionMark"
  | "number"
  | "numberRoman"
  | "figureZh"
  | "figureName"
  | "keywords"
  | "accessory"
  | "food"
  | "carry"
  | "scent"
  | "doAvoid"
  | "evidence";

/** Why the day is as it is, beside what the shell shows at once. */
export type FortuneTextField = DailyTextField | "directionWhy" | "timeWhy" | "numberWhy" | "figureWhy";

/**
 * The day as the shell receives it from the engine. Fortune texts are empty and `overall` is 0 when there is no
 * fortune for this person, place and date; `status` then says why.
 */
export interface DailyDigest extends Record<DailyTextField, string> {
  overall: number;
  metrics: DailyMetric[];
  colors: string[];
  status: string;
  calendar: DailyCalendarDigest;
  dashboard: DashboardDigest;
}
