/** Calendar and clock at a fixed offset from UTC. Summer time between two moments is not followed. */
import type { LocalParts } from "./zones.ts";

const MINUTE_MS = 60_000;

export function zonedParts(instant: Date | number, offsetMinutes: number): LocalParts {
  const shifted = new Date(Number(instant) + offsetMs(offsetMinutes));
  return {
    year: shifted.getUTCFullYear(),
    month: shifted.getUTCMonth() + 1,
    day: shifted.getUTCDate(),
    hour: shifted.getUTCHours(),
    minute: shifted.getUTCMinutes(),
    second: shifted.getUTCSeconds(),
  };
}

/** YYYY-MM-DD. */
export function zonedDateKey(instant: Date | number, offsetMinutes: number): string {
  const { year, month, day } = zonedParts(instant, offsetMinutes);
  return `${year}-${String(month).padStart(2, "0")}-${String(day).padStart(2, "0")}`;
}

/** Milliseconds until the date changes, 1 to 86,400,000. */
export function millisecondsUntilNextDay(instant: Date | number, offsetMinutes: number): number {
  const { year, month, day } = zonedParts(instant, offsetMinutes);
  return Math.max(1, Date.UTC(year, month - 1, day + 1) - offsetMs(offsetMinutes) - Number(instant));
}

/** The device's own date and time, such as 2026年3月5日 08:04. */
export function formatLocalDate(instant: Date | number): string {
  const local = new Date(instant);
  const clock = [local.getHours(), local.getMinutes()].map((part) => String(part).padStart(2, "0")).join(":");
  return `${local.getFullYear()}年${local.getMonth() + 1}月${local.getDate()}日 ${clock}`;
}

function offsetMs(offsetMinutes: number): number {
  return (Number(offsetMinutes) || 0) * MINUTE_MS;
}
