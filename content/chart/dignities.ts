/*
 * Holds the classical strengths and weaknesses of the planets by sign index, 0 being Aries. The
 * ruler list is the domicile column turned round: mars has domicile 0 and 7, so it stands at those
 * two positions.
 */
import type { PlanetKey } from "../../src/contract/chart.ts";

export interface Dignities {
  readonly domicile: readonly number[];
  readonly exalted: readonly number[];
  /**
   * The signs opposite the domiciles, six further on modulo 12: venus has 1 and 6, hence 7 and 0.
   */
  readonly detriment: readonly number[];
  readonly fall: readonly number[];
}

/** Sign indices in which each traditional planet is strong or weak. */
export const DIGNITIES: Readonly<Record<PlanetKey, Dignities>> = {
  sun: { domicile: [4], exalted: [0], detriment: [10], fall: [6] },
  moon: { domicile: [3], exalted: [1], detriment: [9], fall: [7] },
  mercury: { domicile: [2, 5], exalted: [5], detriment: [8, 11], fall: [11] },
  venus: { domicile: [1, 6], exalted: [11], detriment: [0, 7], fall: [5] },
  mars: { domicile: [0, 7], exalted: [9], detriment: [1, 6], fall: [3] },
  jupiter: { domicile: [8, 11], exalted: [3], detriment: [2, 5], fall: [9] },
  saturn: { domicile: [9, 10], exalted: [6], detriment: [3, 4], fall: [0] },
};

/** The traditional ruler of each sign. */
export const TRADITIONAL_SIGN_RULERS: readonly PlanetKey[] = [
  "mars",
  "venus",
  "mercury",
  "moon",
  "sun",
  "mercury",
  "venus",
  "mars",
  "jupiter",
  "saturn",
  "saturn",
  "jupiter",
];
