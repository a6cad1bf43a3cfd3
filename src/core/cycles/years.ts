import type { Instant } from "../astronomy.ts";

/** The tropical year, 365.2422 days: stages and progressions count a life in it. */
export const YEAR_MS = 31_556_926_080;

/** Years of life at an instant, 0 before the birth; not a number where either is no moment. */
export function yearsBetween(birthMs: number, instant: Instant): number {
  return Math.max(0, (Number(instant) - birthMs) / YEAR_MS);
}
