import { offsetAt } from "./zones.ts";

const SUMMER_MINUTES = 540;

/**
 * Whether a clock in mainland China that showed this date and time ran an hour ahead, as they did in six summers.
 * Births are calculated in standard time, so what was read off such a clock has to be entered an hour earlier.
 */
export function clockRanAhead(date: string, time: string, placeId: string): boolean {
  const year = Number(date.slice(0, 4));
  // Hong Kong, Macau and Taiwan had given up their summer time by then.
  if (year < 1986 || year > 1991 || /^(71|81|82|intl:)/.test(placeId)) return false;
  const instant = Date.parse(`${date}T${time || "12:00"}:00Z`) - SUMMER_MINUTES * 60_000;
  return Number.isFinite(instant) && offsetAt(instant, "Asia/Shanghai") === SUMMER_MINUTES;
}
