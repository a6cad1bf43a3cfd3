/** The days ahead, each with the angel that the Sun has reached by noon. */
import { ZODIAC } from "../../../content/chart/zodiac.ts";
import type { ProfileRecord } from "../../contract/chart.ts";
import { angelForLongitude, type ShemAngel } from "../angels/shem.ts";
import { planetLongitude, planetPoint } from "../chart/points.ts";
import { formatZoned } from "../sky/civil-day.ts";
import { calculateDayEnergy, type DayEnergy } from "./day-energy.ts";

export interface CalendarDate {
  year: number;
  month: number;
  day: number;
}

export interface CalendarDay {
  parts: CalendarDate;
  /** Local noon. */
  date: Date;
  energy: DayEnergy;
  /** When the angel changes that day and who follows; empty on the other days. */
  switchText: string;
}

const MINUTE_MS = 60_000;
/** Halves a day until 21 milliseconds are left. */
const BISECTIONS = 22;

export function zonedInstant({ year, month, day }: CalendarDate, offsetMinutes: number, hour = 12, minute = 0): Date {
  return new Date(Date.UTC(year, month - 1, day, hour, minute) - offsetMinutes * MINUTE_MS);
}

export function addZonedDays({ year, month, day }: CalendarDate, amount: number): CalendarDate {
  const date = new Date(Date.UTC(year, month - 1, day + amount));
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1, day: date.getUTCDate() };
}

export function calendarDayData(record: ProfileRecord, parts: CalendarDate, offsetMinutes: number): CalendarDay {
  const date = zonedInstant(parts, offsetMinutes);
  const energy = calculateDayEnergy(record, date, planetPoint("sun", date), planetPoint("moon", date));
  const start = zonedInstant(parts, offsetMinutes, 0);
  const end = zonedInstant(parts, offsetMinutes, 23, 59);
  const first = solarAngel(start);
  const last = solarAngel(end);
  if (first.index === last.index) return { parts, date, energy, switchText: "" };
  const clock = formatZoned(findSolarAngelBoundary(start, end, first.index), offsetMinutes, false);
  return { parts, date, energy, switchText: `换值约 ${clock}：${first.name} → ${last.name}` };
}

/** The moment between two instants at which the Sun leaves the angel that it was with at the first. */
export function findSolarAngelBoundary(start: Date, end: Date, startIndex: number): Date {
  let before = Number(start);
  let after = Number(end);
  for (let step = 0; step < BISECTIONS; step += 1) {
    const middle = Math.round((before + after) / 2);
    if (solarAngel(middle).index === startIndex) before = middle;
    else after = middle;
  }
  return new Date(after);
}

/** 白羊座 25°–30°. */
export function formatZodiacFiveDegrees({ startLongitude }: Pick<ShemAngel, "startLongitude">): string {
  const degree = startLongitude % 30;
  return `${ZODIAC[Math.floor(startLongitude / 30)]} ${degree}°–${degree + 5}°`;
}

function solarAngel(instant: Date | number): ShemAngel {
  return angelForLongitude(planetLongitude("sun", instant));
}
