/** How the day's aspects weigh on the five sides of a day. */
import { METRICS } from "../../../content/fortune/metrics.ts";
import type { DayEvent, MetricScore } from "../../contract/fortune.ts";
import { clamp } from "../clamp.ts";
import { DAY_MS } from "../sky/civil-day.ts";

const NEUTRAL = 64;
const [LOWEST, HIGHEST] = [32, 92];
const TONES: Record<number, number> = { 60: 7, 90: -9, 120: 10, 180: -10 };
const CONJUNCTION_TONES: Record<string, number> = { jupiter: 7, venus: 7, mars: -5, saturn: -5 };

function eventTone({ aspect, first }: DayEvent): number {
  return TONES[aspect.angle] ?? CONJUNCTION_TONES[first] ?? 2;
}

/** An aspect in force counts by its closeness, one to come by its distance in days; a parting one a little less. */
function eventWeight(event: DayEvent, now: Date | number): number {
  const phase = event.phase === "出相" ? 0.92 : 1;
  if (event.active) {
    if (!Number.isFinite(event.currentOrb)) return phase;
    const threshold = Math.max(0.1, event.threshold || 3);
    return phase * (0.68 + 0.32 * (1 - clamp(event.currentOrb! / threshold, 0, 1)));
  }
  const days = Math.max(0, (Number(event.exact) - Number(now)) / DAY_MS);
  if (days <= 2) return phase * 0.72;
  return phase * (days <= 7 ? 0.46 : 0.22);
}

export function calculateScores(events: readonly DayEvent[], now: Date | number): MetricScore[] {
  return METRICS.map((metric) => {
    const sum = events.reduce((total, event) => {
      const share = 0.62 * (metric.planets[event.first] ?? 0) + 0.48 * (metric.targets[event.second] ?? 0);
      return total + eventTone(event) * eventWeight(event, now) * share;
    }, NEUTRAL);
    return { ...metric, score: Math.round(clamp(sum, LOWEST, HIGHEST)) };
  });
}

export function overallScore(scores: readonly MetricScore[]): number {
  return Math.round(scores.reduce((sum, { score }) => sum + score, 0) / scores.length);
}

/** The earlier of two equals counts. */
export function extremes(scores: readonly MetricScore[]): { strongest: MetricScore; weakest: MetricScore } {
  return {
    strongest: scores.reduce((best, one) => (one.score > best.score ? one : best)),
    weakest: scores.reduce((least, one) => (one.score < least.score ? one : least)),
  };
}
