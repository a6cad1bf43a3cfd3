import { normalize360 } from "../angles.ts";

/** Any number, also one written as text, brought to 0 ≤ value < 360. */
export function normalizeLongitude(value: unknown): number {
  return normalize360(Number(value));
}
