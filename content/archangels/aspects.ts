export interface Aspect {
  readonly name: string;
  /** The separation at which the aspect is exact, in degrees. */
  readonly angle: number;
  /** How smoothly two points work together: 1 flows, below 0 rubs. */
  readonly score: number;
}

export const ASPECTS: readonly Aspect[] = [
  { name: "合相", angle: 0, score: 0.8 },
  { name: "六分相", angle: 60, score: 0.65 },
  { name: "四分相", angle: 90, score: -0.7 },
  { name: "三分相", angle: 120, score: 1 },
  { name: "对冲", angle: 180, score: -0.5 },
];
