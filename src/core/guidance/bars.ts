import { clamp } from "../clamp.ts";

/** How full a bar is for a score out of 100 that arrives as text; a score that isn't there leaves a short bar. */
export function guideRatio(score: unknown): string {
  const value = numberOf(score);
  return value === null ? "0.32" : clamp(value / 100, 0.06, 1).toFixed(3);
}

/** The same for a mansion of the Moon, in per cent. */
export function mansionPercent(score: unknown): number {
  return clamp(numberOf(score) ?? 50, 6, 100);
}

function numberOf(score: unknown): number | null {
  const value = score === undefined || score === null ? Number.NaN : Number(score);
  return Number.isFinite(value) ? value : null;
}
