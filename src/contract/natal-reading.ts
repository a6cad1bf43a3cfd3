/** A birth chart read for one topic of life. */
import type { PlanetKey, ProfileRecord } from "./chart.ts";
import type { ReadingPlan, ReadingQuality } from "./readings.ts";
import type { AspectEvent } from "./sky.ts";

export interface AstrologyTopic {
  readonly label: string;
  /** The earlier ones weigh more. */
  readonly planets: readonly PlanetKey[];
  /** 1–12 */
  readonly houses: readonly number[];
  /** What to check in real life. */
  readonly proof: string;
}

/** The keys that a natal reading fills. */
export type NatalPlan = Pick<
  ReadingPlan,
  | "direct_answer"
  | "dominant_mechanism"
  | "specific_manifestations"
  | "trigger_event"
  | "development_sequence"
  | "final_direction"
  | "why_this_symbol"
  | "why_not_nearest_symbol"
  | "evidence_trace"
>;

export interface AstrologyReading {
  topic: AstrologyTopic;
  methodology: string;
  /** One line for each of the seven planets. */
  placements: string[];
  natal: string;
  current: string;
  future: string;
  plan: NatalPlan;
  quality: ReadingQuality;
}

/** As much of a transit as a reading uses. */
export type TransitEvent = Pick<AspectEvent, "first" | "second" | "exact" | "currentOrb" | "phase" | "active"> & {
  secondName?: string;
  aspect: { name: string };
};

/** `AstrologyDivination` */
export interface AstrologyModule {
  PLANETS: Readonly<Record<PlanetKey, readonly [name: string, role: string]>>;
  SIGNS: readonly (readonly [name: string, manner: string])[];
  HOUSES: readonly (readonly [name: string, field: string, sign: string])[];
  TOPICS: Readonly<Record<string, AstrologyTopic>>;
  houseOf(point: { longitude: number }, ascendant: { longitude: number }): number;
  natalAspects(chart: ProfileRecord["chart"]): NatalAspect[];
  buildReading(
    record: ProfileRecord,
    topicId?: string,
    events?: readonly TransitEvent[],
    now?: Date | number,
  ): AstrologyReading;
}

export interface NatalAspect {
  first: PlanetKey;
  second: PlanetKey;
  name: string;
  angle: number;
  orb: number;
  verb: string;
  sequence: string;
  outcome: string;
  /** Degrees from exact. */
  delta: number;
}

/** A reading as the engine hands it to other pages. */
export interface AstrologyReadingView
  extends Pick<AstrologyReading, "methodology" | "placements" | "natal" | "current" | "future" | "quality"> {
  topic: { id: string; label: string };
  evidence: readonly string[];
  /** Today's date in the chart's time zone, YYYY-MM-DD. */
  dateKey: string;
}
