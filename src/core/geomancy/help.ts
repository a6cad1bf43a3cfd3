/*
 * Builds the part of an interpretation that replaces a reading when help is more urgent.
 * interpretChart spreads it over the domain and figures it already has, so the result keeps its
 * usual shape, with an empty plan and zero scores.
 */
import type { GeomancyInterpretation } from "../../contract/geomancy.ts";
import type { ReadingPlan } from "../../contract/readings.ts";
import { freezeDeep } from "../freeze.ts";

/**
 * One frozen plan is shared by all help answers, so none can alter it for the next.
 */
const NOTHING_READ: ReadingPlan = freezeDeep({
  direct_answer: "",
  dominant_mechanism: "",
  subject_position: "",
  other_position: "",
  environment_role: "",
  asymmetry: "",
  specific_manifestations: [],
  hidden_cause: "",
  trigger_event: "",
  conflicting_evidence: [],
  conflict_resolution: "",
  development_sequence: [],
  final_direction: "",
  why_this_symbol: "",
  why_not_nearest_symbol: "",
  evidence_trace: [],
});

const NO_SCORES = {
  identity_specificity: 0,
  nearest_neighbor_separation: 0,
  question_relevance: 0,
  causal_coherence: 0,
  observable_detail: 0,
  evidence_traceability: 0,
};

/** In place of a reading: the figures say nothing about somebody in danger, so no verdict and no omen go out. */
export function helpInstead(help: string): Omit<GeomancyInterpretation, "domain" | FiguresOfChart> {
  return {
    text: help,
    toneLabel: "先求助",
    readingPlan: NOTHING_READ,
    quality: freezeDeep({ scores: NO_SCORES, total: 0, maximum: 12 }),
    qualityScore: 0,
    sourceMode: "traditional_shield_chart_house_routing_modern_plain_language",
  };
}

/**
 * These fields come from the chart, so the caller adds them with the domain.
 */
type FiguresOfChart = "judge" | "subjectFigure" | "houses" | "witnesses";
