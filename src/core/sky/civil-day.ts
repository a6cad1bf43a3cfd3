/** The civil day at a place's fixed offset, and how its moments are written. */
import { zonedDateKey, zonedParts } from "../time/calendar.ts";

export const DAY_MS = 86_400_000;
const MINUTE_MS = 60_000;

/** Local midnight of the day that holds an instant, in milliseconds. */
export function localMidnight(instant: Date | number, offsetMinutes: number): number {
  const { year, month, day } = zonedParts(instant, offsetMinutes);
  return Date.UTC(year, month - 1, day) - offsetMinutes * MINUTE_MS;
}

/** 0 = Sunday. */
export function localWeekday(instant: Date | number, offsetMinutes: number): number {
  return new Date(Number(instant) + offsetMinutes * MINUTE_MS).getUTCDay();
}

export function sameLocalDay(a: Date | number, b: Date | number, offsetMinutes: number): boolean {
  return zonedDateKey(a, offsetMinutes) === zonedDateKey(b, offsetMinutes);
}

/** 6月21日 12:00, or 12:00 alone; a dash for anything that is no moment. */
export function formatZoned(date: Date | null | undefined, offsetMinutes: number, includeDate = true): string {
  // Dates of other frames are dates too, so the class says nothing.
  if (Object.prototype.toString.call(date) !== "[object Date]" || Number.isNaN(Number(date))) return "—";
  const { month, day, hour, minute } = zonedParts(date as Date, offsetMinutes);
  const clock = [hour, minute].map((part) => String(part).padStart(2, "0")).join(":");
  return includeDate ? `${month}月${day}日 ${clock}` : clock;
}

/** UTC+8, UTC-3, UTC+5:30. */
export function offsetLabel(offsetMinutes: number): string {
  const minutes = Math.abs(offsetMinutes);
  const part = minutes % 60 ? `:${String(minutes % 60).padStart(2, "0")}` : "";
  return `UTC${offsetMinutes < 0 ? "-" : "+"}${Math.floor(minutes / 60)}${part}`;
}
