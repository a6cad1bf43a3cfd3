import { dayText } from "../frame/dates.ts";

/**
 * When an entry wants to be read again. A plain date is stored as its first moment in UTC; it means that day wherever
 * the reader is, from its first moment there.
 */
export function reviewMoment(stored: string): Date {
  const instant = new Date(stored);
  if (instant.getTime() % 86_400_000) return instant;
  return new Date(instant.getUTCFullYear(), instant.getUTCMonth(), instant.getUTCDate());
}

/** The device's calendar day; a dash for what is no moment. */
export function fmtDate(moment: string | Date | null): string {
  const date = new Date(moment || Number.NaN);
  return Number.isNaN(date.getTime()) ? "—" : dayText(date);
}
