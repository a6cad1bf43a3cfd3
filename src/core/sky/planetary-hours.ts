import { CHALDEAN_ORDER, WEEKDAY_RULERS } from "../../../content/sky/rulers.ts";
import type { PlanetKey } from "../../contract/chart.ts";
import type { PlanetaryHour, SkyPlace } from "../../contract/sky.ts";
import { searchRiseSet } from "../astronomy.ts";
import { DAY_MS, localMidnight, localWeekday } from "./civil-day.ts";
import { SEARCH_DAYS } from "./rise-set.ts";

const HOURS = 12;
const MINUTE_MS = 60_000;

/** A stretch of daylight or night, and the civil day that gives it its ruler. */
interface Period {
  isDay: boolean;
  start: number;
  end: number;
  weekday: number;
}

/** The unequal hour in force at a place, or null where the Sun does not rise or set. */
export function planetaryHours(date: Date | number, place: SkyPlace): PlanetaryHour | null {
  const instant = Number(date);
  const bounds = sunBounds(instant, place);
  const period = bounds && periodAt(instant, bounds);
  if (!period || period.start >= period.end) return null;

  const length = (period.end - period.start) / HOURS;
  const index = Math.min(HOURS - 1, Math.max(0, Math.floor((instant - period.start) / length)));
  const hour = (period.isDay ? 0 : HOURS) + index;
  const dayRuler = WEEKDAY_RULERS[period.weekday];
  return {
    ruler: hourRuler(dayRuler, hour),
    nextRuler: hourRuler(dayRuler, hour + 1),
    dayRuler,
    isDay: period.isDay,
    number: hour + 1,
    start: new Date(period.start + index * length),
    end: new Date(period.start + (index + 1) * length),
    sunrise: new Date(bounds.sunrise),
    sunset: new Date(bounds.sunset),
  };
}

/** Who rules an hour, counted from 0 at the sunrise that begins the ruler's day. */
export function hourRuler(dayRuler: PlanetKey, hour: number): PlanetKey {
  return CHALDEAN_ORDER[(CHALDEAN_ORDER.indexOf(dayRuler) + hour) % CHALDEAN_ORDER.length];
}

interface SunBounds {
  sunrise: number;
  sunset: number;
  nextSunrise: number;
  /** The sunset that began the night before the sunrise. */
  nightfall: number;
  /** The daylight of the day before, where it lasts beyond midnight. */
  lateDaylight: { start: number; end: number } | null;
  weekday: number;
  weekdayBefore: number;
}

function sunBounds(instant: number, place: SkyPlace): SunBounds | null {
  const offset = place.timezoneOffsetMinutes;
  const midnight = localMidnight(instant, offset);
  const search = (direction: 1 | -1, from: number) =>
    Number(searchRiseSet("sun", direction, from, place, SEARCH_DAYS) ?? Number.NaN);
  /** The last event before a moment; now and then two of them fall on one civil day. */
  const lastBefore = (direction: 1 | -1, before: number) => {
    let last = search(direction, midnight - DAY_MS);
    for (let next = last; next < before; next = search(direction, next + MINUTE_MS)) last = next;
    return last;
  };

  const sunrise = search(1, midnight);
  const firstSunset = search(-1, midnight);
  // In a far northern summer the Sun sets after midnight: that sunset ends the day before.
  const late = firstSunset < sunrise;
  const sunset = late ? search(-1, sunrise) : firstSunset;
  const nextSunrise = search(1, midnight + DAY_MS);
  const nightfall = late ? firstSunset : lastBefore(-1, sunrise);
  const lateDaylight = late ? { start: lastBefore(1, firstSunset), end: firstSunset } : null;
  if ([sunrise, sunset, nextSunrise, nightfall, lateDaylight?.start ?? 0].some(Number.isNaN)) return null;
  return {
    sunrise,
    sunset,
    nextSunrise,
    nightfall,
    lateDaylight,
    weekday: localWeekday(midnight, offset),
    weekdayBefore: localWeekday(midnight - DAY_MS, offset),
  };
}

function periodAt(instant: number, bounds: SunBounds): Period {
  const { sunrise, sunset, nextSunrise, nightfall, lateDaylight, weekday, weekdayBefore } = bounds;
  if (lateDaylight && instant < lateDaylight.end) return { isDay: true, ...lateDaylight, weekday: weekdayBefore };
  if (instant < sunrise) return { isDay: false, start: nightfall, end: sunrise, weekday: weekdayBefore };
  if (instant < sunset) return { isDay: true, start: sunrise, end: sunset, weekday };
  return { isDay: false, start: sunset, end: nextSunrise, weekday };
}
