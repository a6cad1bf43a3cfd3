/** The anonymous account of a day that a reading service may be sent. */
import type { ProfileRecord } from "../../contract/chart.ts";
import type { AiReadingContext, DayEvent, FortuneFigure, MetricScore } from "../../contract/fortune.ts";
import { clamp } from "../clamp.ts";
import { chartSign, pointName } from "./natal.ts";

const NATAL = ["sun", "moon", "ascendant", "mercury", "venus", "mars"];
/**
 * A phase outside this set is replaced by a general word in the context.
 */
const PHASES = new Set(["入相", "出相", "精确"]);

/** 行运火星与本命太阳四分相 */
export function eventLabel({ first, second, secondName, aspect }: DayEvent): string {
  // A name carried by the event itself takes precedence over the one looked up by key.
  return `行运${pointName(first)}与本命${secondName || pointName(second)}${aspect.name}`;
}

/**
 * Of the record, only the signs of the six `NATAL` points are read, not their longitudes or the
 * user's details. A sign that is missing makes `chartSign` throw, so no partial context is
 * returned.
 */
export function buildAiContext(
  record: ProfileRecord,
  dateKey: string,
  figure: FortuneFigure,
  scores: readonly MetricScore[],
  events: readonly DayEvent[],
  colors: readonly string[],
  timeWindow: string,
): AiReadingContext {
  // The orb falls back from its current value to the threshold and then to 0, and is held between
  // 0 and 20: 3.14159 becomes 3.14.
  return {
    dateKey,
    natal: Object.fromEntries(NATAL.map((key) => [key, chartSign(record, key)])),
    figure: { name: `${figure.zh} · ${figure.name}`, meaning: figure.meaning },
    metrics: Object.fromEntries(scores.map(({ key, score }) => [key, score])),
    colors: colors.slice(0, 4),
    timeWindow: (timeWindow || "升落数据不足").slice(0, 180),
    transits: events.slice(0, 5).map((event) => ({
      label: eventLabel(event),
      orb: Number(clamp(event.currentOrb ?? event.threshold ?? 0, 0, 20).toFixed(2)),
      phase: event.phase && PHASES.has(event.phase) ? event.phase : "影响中",
    })),
  };
}
