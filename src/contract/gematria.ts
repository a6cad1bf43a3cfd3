/** A Hebrew name weighed in the four worlds. */

export interface ScoreLevel {
  readonly key: string;
  readonly label: string;
  readonly min: number;
}

export interface RiskLevel {
  /**
   * A closed set, unlike the free string in `ScoreLevel`, so a switch over it can be checked for
   * completeness.
   */
  readonly key: "low" | "medium" | "high";
  readonly label: string;
  readonly summary: string;
  readonly treatment: string;
  readonly engraving: string;
}

export type WorldKey = "atziluth" | "beriah" | "yetzirah" | "assiah";
export type WorldScore = { key: WorldKey; score: number; rating: ScoreLevel };
/**
 * The key is any string, not a `WorldKey`, so the compiler accepts a misspelt one.
 */
export type WorldDifference = { key: string; label: string; value: number; meaning: string };

/**
 * `fourWorlds` returns this as `Readonly`, which is shallow: its fields can't be reassigned, but
 * the arrays inside can still be changed.
 */
export interface FourWorldsResult {
  name: string;
  atbash: string;
  atbashStandardTotal: number;
  s1: number;
  s2: number;
  s3: number;
  s4: number;
  values: number[];
  maximums: number[];
  normalizedValues: number[];
  differences: WorldDifference[];
  normalizedDifferences: number[];
  reverseFlows: string[];
  hasReverseFlow: boolean;
  worldScores: WorldScore[];
  overallScore: number;
  overallRating: ScoreLevel;
  /**
   * Required, as is `weakestWorld`, so neither may be null even when scores tie.
   */
  bestWorld: WorldScore;
  weakestWorld: WorldScore;
  maxDifference: number;
  standardDeviation: number;
  normalizedStandardDeviation: number;
  risk: RiskLevel;
}
