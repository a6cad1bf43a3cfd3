/** The stretch of time that the cycles are read for. A date begins at noon UTC and, as an end, runs to its last second. */
import { DAY_MS } from "../sky/civil-day.ts";

export interface CycleWindow {
  start: Date;
  end: Date;
  /** `today`, a number of days, or `custom`. */
  mode: string;
}

/** Without a date the window starts at the moment of asking. */
export function cycleWindow(startDate: string, mode: string, endDate: string, now: Date): CycleWindow {
  const start = startDate ? new Date(`${startDate}T12:00:00Z`) : now;
  const chosen = mode === "custom" && endDate ? Date.parse(`${endDate}T23:59:59Z`) : Number(start);
  const end = Math.max(Number(start), chosen + (Number(mode) || 0) * DAY_MS);
  return { start, end: new Date(end), mode: mode || "today" };
}

/** YYYY-MM-DD in UTC, so many days after an instant. */
export function utcDate(instant: Date, daysLater = 0): string {
  return new Date(Number(instant) + daysLater * DAY_MS).toISOString().slice(0, 10);
}
