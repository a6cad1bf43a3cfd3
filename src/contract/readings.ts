/** What every reading carries beside its text: the plan it was written from, and how well that plan holds. */

/** The keys leave the page as they stand, with the reading and in questions about it. */
export interface ReadingPlan {
  /** Which symbol leads the answer and which one limits it. */
  direct_answer: string;
  /** How the leading symbol acts on the topic. */
  dominant_mechanism: string;
  subject_position: string;
  other_position: string;
  /** What surrounds the question and is checked against reality. */
  environment_role: string;
  /** Why the leading and the limiting role can't be swapped. */
  asymmetry: string;
  /** Concrete things to watch or do. */
  specific_manifestations: readonly string[];
  hidden_cause: string;
  /** The observable event on which the course would change. */
  trigger_event: string;
  conflicting_evidence: readonly string[];
  conflict_resolution: string;
  /** One step for each position or phase. */
  development_sequence: readonly string[];
  final_direction: string;
  why_this_symbol: string;
  why_not_nearest_symbol: string;
  /** One line for each symbol: its position, its name and the meaning used. */
  evidence_trace: readonly string[];
}

/** 0 to 2 points each. */
export interface ReadingScores {
  identity_specificity: number;
  nearest_neighbor_separation: number;
  question_relevance: number;
  causal_coherence: number;
  observable_detail: number;
  evidence_traceability: number;
}

export interface ReadingQuality {
  readonly scores: Readonly<ReadingScores>;
  readonly total: number;
  readonly maximum: 12;
}
