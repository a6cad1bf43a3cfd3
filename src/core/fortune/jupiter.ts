/** Jupiter on one civil day: the hours that it rules, and where it stands at noon. */
import { DIRECTIONS } from "../../../content/fortune/names.ts";
import type { JupiterBearing, JupiterHour } from "../../contract/fortune.ts";
import type { PlanetaryHour, SkyDashboard, SkyPlace } from "../../contract/sky.ts";
import { horizontalPosition } from "../astronomy.ts";
import { DAY_MS, formatZoned, localMidnight } from "../sky/civil-day.ts";

const SECOND_MS = 1000;
/** A civil day touches at most 25 unequal hours. */
const MOST_HOURS = 30;

/** Every Jupiter hour that touches the day; none where the Sun does not rise or set. */
export function jupiterHours(
  now: Date | number,
  place: SkyPlace,
  planetaryHours: SkyDashboard["planetaryHours"],
): JupiterHour[] {
  const dayStart = localMidnight(now, place.timezoneOffsetMinutes);
  const dayEnd = dayStart + DAY_MS;
  const found: JupiterHour[] = [];
  let cursor = dayStart + SECOND_MS;
  for (let step = 0; step < MOST_HOURS && cursor < dayEnd; step += 1) {
    const hour = planetaryHours(new Date(cursor), place);
    if (!hour) return [];
    const [start, end] = [Number(hour.start), Number(hour.end)];
    const touches = start < dayEnd && end > dayStart;
    if (hour.ruler === "jupiter" && touches && !found.some((other) => Number(other.start) === start)) {
      found.push({ ...hour, passed: end <= Number(now) });
    }
    cursor = end + SECOND_MS;
  }
  return found;
}

/** 前日 23:41–00:52 for an hour that began before midnight. */
export function formatJupiterHourRange(
  { start, end }: Pick<PlanetaryHour, "start" | "end">,
  dayStart: Date | number,
  dayEnd: Date | number,
  offsetMinutes: number,
): string {
  const clock = (date: Date) => formatZoned(date, offsetMinutes, false);
  return `${start < dayStart ? "前日 " : ""}${clock(start)}–${end > dayEnd ? "次日 " : ""}${clock(end)}`;
}

export function jupiterHorizontal(date: Date | number, place: SkyPlace): JupiterBearing {
  const { azimuth, altitude } = horizontalPosition("jupiter", date, place);
  return { azimuth, altitude, direction: compassPoint(azimuth) };
}

export function compassPoint(azimuth: number): string {
  return DIRECTIONS[Math.round(azimuth / 22.5) % DIRECTIONS.length];
}
