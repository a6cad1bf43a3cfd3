import type { Aspect } from "../../src/contract/sky.ts";

/** The major aspects, in the order of their angles. */
export const MAJOR_ASPECTS: readonly Aspect[] = [
  { angle: 0, name: "合相" },
  { angle: 60, name: "六分相" },
  { angle: 90, name: "四分相" },
  { angle: 120, name: "三分相" },
  { angle: 180, name: "对冲" },
];
