import { DAY_ANGELS, DAY_SPIRITS, NIGHT_ANGELS, NIGHT_SPIRITS } from "../../../content/hours/names.ts";
import { WEEKDAY_RULERS } from "../../../content/sky/rulers.ts";
import type { HourAngelRow } from "../../contract/hours.ts";
import type { PlanetaryHour, SkyPlace } from "../../contract/sky.ts";
import { DAY_MS, localWeekday } from "../sky/civil-day.ts";
import { hourRuler } from "../sky/planetary-hours.ts";

type Hours = PlanetaryHour | null | undefined;

/**
 * The 24 unequal hours from one sunrise to the next. `nextHours` is the hour in force a day later; without it
 * the night is taken to end 24 hours after the sunrise.
 */
export function buildSchedule(hours: Hours, nextHours: Hours, place: Partial<SkyPlace>): HourAngelRow[] {
  if (!hours?.sunrise || !hours.sunset) return [];
  const [sunrise, sunset] = [Number(hours.sunrise), Number(hours.sunset)];
  if (!(sunset > sunrise)) return [];
  const followingSunrise = Number(nextHours?.sunrise ?? Number.NaN);
  const nextSunrise = followingSunrise > sunset ? followingSunrise : sunrise + DAY_MS;
  const dayRuler = WEEKDAY_RULERS[localWeekday(sunrise, place?.timezoneOffsetMinutes || 0)];

  const period = (name: HourAngelRow["period"], start: number, end: number, firstHour: number) => {
    const [angels, spirits] = name === "昼" ? [DAY_ANGELS, DAY_SPIRITS] : [NIGHT_ANGELS, NIGHT_SPIRITS];
    const length = (end - start) / angels.length;
    return angels.map((angel, index) => ({
      period: name,
      number: index + 1,
      start: new Date(start + index * length),
      end: new Date(start + (index + 1) * length),
      ruler: hourRuler(dayRuler, firstHour + index),
      angel,
      spirit: spirits[index],
    }));
  };
  return [...period("昼", sunrise, sunset, 0), ...period("夜", sunset, nextSunrise, DAY_ANGELS.length)];
}

/** The small hours belong to the day before: the schedule that holds a moment begins at the last sunrise. */
export function scheduleAround(
  now: Date,
  place: SkyPlace,
  hoursAt: (instant: Date) => PlanetaryHour | null,
): HourAngelRow[] {
  const hours = hoursAt(now);
  if (hours && Number(now) < Number(hours.sunrise)) {
    const before = hoursAt(new Date(Number(now) - DAY_MS));
    if (before?.sunrise) return buildSchedule(before, hours, place);
  }
  return buildSchedule(hours, hoursAt(new Date(Number(now) + DAY_MS)), place);
}
