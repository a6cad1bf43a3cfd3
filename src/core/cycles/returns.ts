/** When the Sun and the Moon come back to where they stood at a birth. */
import type { PlanetKey } from "../../contract/chart.ts";
import { normalize360, signedDifference } from "../angles.ts";
import { type AstronomyLibrary, eclipticLongitude, type Instant, searchSunLongitude } from "../astronomy.ts";
import { clamp } from "../clamp.ts";
import { birthdayBoundary, utcYear } from "./birthdays.ts";

export interface ReturnMoment {
  date: Date;
  /** What remained between the longitudes, in degrees. */
  orb: number;
}

type Library = AstronomyLibrary | null | undefined;

const HOUR_MS = 3_600_000;
const DAY_MS = 24 * HOUR_MS;
const STEP_MS = 3 * HOUR_MS;
const CLOSE_ENOUGH = 0.00002;
const MOST_CORRECTIONS = 10;

/** Not a number where the library, the body or the moment is missing. */
export function bodyLongitude(library: Library, key: PlanetKey, instant: Instant): number {
  try {
    return library ? eclipticLongitude(key, instant, library) : Number.NaN;
  } catch {
    return Number.NaN;
  }
}

/**
 * The return nearest to its longitude within the window, before or after the target: the best of samples three
 * hours apart, then refined. `orb` tells what the refinement left.
 */
export function searchLongitudeReturn(
  longitudeAt: (instant: Date) => number,
  natalLongitude: number,
  target: Instant,
  halfWindowDays = 16,
): ReturnMoment | null {
  const targetMs = Number(target);
  if (typeof longitudeAt !== "function" || !Number.isFinite(natalLongitude) || !Number.isFinite(targetMs)) return null;
  const ahead = (ms: number) => signedDifference(longitudeAt(new Date(ms)), natalLongitude);
  const [start, end] = [targetMs - halfWindowDays * DAY_MS, targetMs + halfWindowDays * DAY_MS];

  let best = Number.NaN;
  let smallest = Number.POSITIVE_INFINITY;
  for (let ms = start; ms <= end; ms += STEP_MS) {
    const orb = Math.abs(ahead(ms));
    if (orb < smallest) [best, smallest] = [ms, orb];
  }
  if (Number.isNaN(best)) return null;

  for (let step = 0; step < MOST_CORRECTIONS; step += 1) {
    const delta = ahead(best);
    if (!(Math.abs(delta) >= CLOSE_ENOUGH)) break;
    const [before, after] = [-1, 1].map((side) => longitudeAt(new Date(best + (side * HOUR_MS) / 2)));
    const rate = signedDifference(after, before) / HOUR_MS;
    if (!(Math.abs(rate) >= 1e-12)) break;
    best = clamp(best - clamp(delta / rate, -12 * HOUR_MS, 12 * HOUR_MS), start, end);
  }
  return { date: new Date(best), orb: Math.abs(ahead(best)) };
}

export function lunarReturn(library: Library, natalLongitude: number, target: Instant): ReturnMoment | null {
  return searchLongitudeReturn((instant) => bodyLongitude(library, "moon", instant), natalLongitude, target);
}

/** The last solar return at or before the target; before the first one that is found, that one. */
export function solarReturn(
  library: Library,
  natalLongitude: number,
  birthDate: string,
  target: Instant,
): { date: Date; year: number } | null {
  if (typeof library?.SearchSunLongitude !== "function" || !Number.isFinite(natalLongitude)) return null;
  const found = [-1, 0, 1].flatMap((offset) => {
    const year = utcYear(target) + offset;
    const start = Number(birthdayBoundary(year, birthDate)) - 4 * DAY_MS;
    const date = searchSunLongitude(normalize360(natalLongitude), start, 9, library);
    return date ? [{ date, year }] : [];
  });
  return found.filter(({ date }) => Number(date) <= Number(target)).at(-1) ?? found[0] ?? null;
}
