import type { RiseSetDay, SkyPlace } from "../../contract/sky.ts";
import { observerAt, searchRiseSet } from "../astronomy.ts";
import { localMidnight, sameLocalDay } from "./civil-day.ts";

/** A little more than a day: from one day to the next the Moon rises up to an hour and a half later. */
export const SEARCH_DAYS = 1.1;

/** A body's rising and setting on the place's civil day; the Moon may miss one of them. */
export function dayRiseSet(key: "sun" | "moon", instant: Date | number, place: SkyPlace): RiseSetDay {
  const offset = place.timezoneOffsetMinutes;
  const start = localMidnight(instant, offset);
  const today = (direction: 1 | -1) => {
    const found = searchRiseSet(key, direction, start, place, SEARCH_DAYS);
    return found && sameLocalDay(found, instant, offset) ? found : null;
  };
  return { rise: today(1), set: today(-1), observer: observerAt(place), start: new Date(start) };
}
