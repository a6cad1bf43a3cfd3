/*
 * Checks that a reading plan earns two points for each of six marks and is refused when it falls
 * too low.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { ReadingPlan } from "../../src/contract/readings.ts";
import { scoreReadingPlan } from "../../src/core/readings/quality.ts";

const plan: Partial<ReadingPlan> = {
  dominant_mechanism: "推动",
  why_this_symbol: "主轴",
  why_not_nearest_symbol: "邻近",
  specific_manifestations: ["记录", "行动"],
  trigger_event: "变化",
  development_sequence: ["", ""],
  subject_position: "现状",
  environment_role: "核对",
  evidence_trace: ["现状：愚人"],
};

test("a plan may miss one of its six marks, not two", () => {
  assert.equal(scoreReadingPlan(plan, "太薄").total, 12);
  // The blank second manifestation costs question_relevance, while observable_detail keeps its 2,
  // leaving 10 points. Dropping the evidence as well leaves 8, and the caller's text becomes the
  // error message.
  const thin = { ...plan, specific_manifestations: ["记录", ""] };
  assert.deepEqual(scoreReadingPlan(thin, "太薄").scores, {
    identity_specificity: 2,
    nearest_neighbor_separation: 2,
    question_relevance: 0,
    causal_coherence: 2,
    observable_detail: 2,
    evidence_traceability: 2,
  });
  assert.throws(() => scoreReadingPlan({ ...thin, evidence_trace: undefined }, "太薄"), { message: "太薄" });
});
