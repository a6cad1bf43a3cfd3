/** No reading is shown whose plan doesn't say what carries it. */
import type { ReadingPlan, ReadingQuality, ReadingScores } from "../../contract/readings.ts";
import { freezeDeep } from "../freeze.ts";

const ENOUGH = 9;

/** Adds the points up; a thin reading is refused with the sentence that its reader sees. */
export function readingQuality(scores: ReadingScores, refusal: string): ReadingQuality {
  const total = Object.values(scores).reduce((sum, points) => sum + points, 0);
  if (total < ENOUGH) throw new Error(refusal);
  return freezeDeep({ scores, total, maximum: 12 });
}

/** The check of a reading from cards or figures: each of the six is met or not. */
export function scoreReadingPlan(plan: Partial<ReadingPlan>, refusal: string): ReadingQuality {
  const points = (...said: unknown[]) => (said.every(Boolean) ? 2 : 0);
  const { specific_manifestations: details = [], development_sequence: steps = [], evidence_trace: trace = [] } = plan;
  return readingQuality(
    {
      identity_specificity: points(plan.dominant_mechanism, plan.why_this_symbol),
      nearest_neighbor_separation: points(plan.why_not_nearest_symbol),
      question_relevance: points(details.filter(Boolean).length >= 2),
      causal_coherence: points(plan.trigger_event, steps.length >= 2),
      observable_detail: points(plan.subject_position, plan.environment_role),
      evidence_traceability: points(trace.length),
    },
    refusal,
  );
}
