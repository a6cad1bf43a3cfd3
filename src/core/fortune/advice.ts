/*
 * Turns a day's transits and metric scores into four advice texts. Risk, work and relations ask
 * whether some event joins a hard or soft angle to one of the listed planets; only the transiting
 * planet, `first`, is tested, and the orb plays no part. The action text ignores the events and is
 * built from the scores alone.
 */
import { ACTION, RELATIONS, RISK, WORK } from "../../../content/fortune/advice.ts";
import type { DayEvent, MetricScore } from "../../contract/fortune.ts";
import { extremes } from "./scores.ts";

/** The four advice cards. Squares and oppositions are hard, trines and sextiles soft, conjunctions neither. */
export function dayAdvice(events: readonly DayEvent[], scores: readonly MetricScore[]) {
  const any = (angles: number[], planets: string[]) =>
    events.some(({ aspect, first }) => angles.includes(aspect.angle) && planets.includes(first));
  const hard = (...planets: string[]) => any([90, 180], planets);
  const soft = (...planets: string[]) => any([60, 120], planets);
  return {
    risk: hard("mercury", "mars", "saturn") ? RISK.hard : RISK.calm,
    work: soft("mercury", "jupiter", "saturn", "sun") ? WORK.soft : WORK.calm,
    relations: relations(hard("venus", "mars", "moon"), soft("venus", "jupiter", "moon")),
    action: action(scores),
  };
}

/**
 * A hard aspect outweighs a soft one when the day has both.
 */
function relations(hard: boolean, soft: boolean): string {
  if (hard) return RELATIONS.hard;
  return soft ? RELATIONS.soft : RELATIONS.calm;
}

function action(scores: readonly MetricScore[]): string {
  const { strongest, weakest } = extremes(scores);
  // The scores must include the key `action`; without it this line throws. A score of 60 falls
  // between the two thresholds and takes the even pace.
  const score = scores.find(({ key }) => key === "action")!.score;
  const pace = score >= 72 ? ACTION.high : score <= 52 ? ACTION.low : ACTION.even;
  const start = `今天可以先从${strongest.label}相关的事着手，${weakest.label}这部分慢一点也没关系。`;
  return start + pace + ACTION.afterwards;
}
