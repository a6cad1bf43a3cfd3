/**
 * The one door to the astronomy library. Every longitude is apparent, geocentric and counted on the
 * ecliptic *of date*; the library has calls that answer for J2000 or for the Sun's point of view,
 * and those have no place in a chart.
 *
 * On a page the library is a script of its own and may be missing, so its members are read at the
 * moment of each call. An operation takes another page's library as its last argument; instants pass
 * as plain numbers, because the library refuses a date that another frame's `Date` built.
 */
import * as Astronomy from "astronomy-engine";
import { GUARDIAN_PLANET_LABELS } from "../../content/chart/planets.ts";
import type { BodyKey } from "../contract/chart.ts";
import { normalize360 } from "./angles.ts";

export type AstronomyLibrary = typeof Astronomy;

/** An instant: a date of any frame, or milliseconds since 1970. */
export type Instant = Date | number;

export interface GroundPosition {
  latitude: number;
  longitude: number;
}

export interface EquatorialPosition {
  /** Right ascension in degrees, 0 ≤ value < 360. */
  ra: number;
  dec: number;
}

/** The name under which readings credit the library. */
export const ASTRONOMY_NAME = "Astronomy Engine";

const BODY_NAMES: Record<BodyKey, string> = {
  sun: "Sun",
  moon: "Moon",
  mercury: "Mercury",
  venus: "Venus",
  mars: "Mars",
  jupiter: "Jupiter",
  saturn: "Saturn",
  uranus: "Uranus",
  neptune: "Neptune",
  pluto: "Pluto",
};

const DAY_MS = 86_400_000;
const J2000_MS = Date.UTC(2000, 0, 1, 12);

/** Whether the library is here: without it pages say so instead of calculating. */
export function astronomyReady(library: Partial<AstronomyLibrary> | null | undefined = Astronomy): boolean {
  return typeof library?.GeoVector === "function";
}

/** Apparent geocentric ecliptic longitude of date, 0 ≤ value < 360. */
export function eclipticLongitude(key: BodyKey, instant: Instant, library: AstronomyLibrary = Astronomy): number {
  const days = libraryDays(instant);
  const body = bodyOf(key, library);
  if (key === "sun") return normalize360(library.SunPosition(days).elon);
  if (key === "moon") return normalize360(library.EclipticGeoMoon(days).lon);
  return normalize360(library.Ecliptic(library.GeoVector(body, days, true)).elon);
}

/** Where a body stands over the true equator of date, seen from the Earth's centre. */
export function equatorialPosition(
  key: BodyKey,
  instant: Instant,
  library: AstronomyLibrary = Astronomy,
): EquatorialPosition {
  const time = library.MakeTime(libraryDays(instant));
  const ofDate = library.RotateVector(
    library.Rotation_EQJ_EQD(time),
    library.GeoVector(bodyOf(key, library), time, true),
  );
  const { ra, dec } = library.EquatorFromVector(ofDate);
  return { ra: normalize360(ra * 15), dec };
}

/** The same for someone standing at a place, at sea level. */
export function topocentricPosition(
  key: BodyKey,
  instant: Instant,
  place: GroundPosition,
  library: AstronomyLibrary = Astronomy,
): EquatorialPosition {
  const { ra, dec } = library.Equator(
    bodyOf(key, library),
    libraryDays(instant),
    observerAt(place, library),
    true,
    true,
  );
  return { ra: normalize360(ra * 15), dec };
}

/** Azimuth from north through east and altitude with normal refraction, both in degrees. */
export function horizontalPosition(
  key: BodyKey,
  instant: Instant,
  place: GroundPosition,
  library: AstronomyLibrary = Astronomy,
): { azimuth: number; altitude: number } {
  const { ra, dec } = topocentricPosition(key, instant, place, library);
  const seen = library.Horizon(libraryDays(instant), observerAt(place, library), ra / 15, dec, "normal");
  return { azimuth: normalize360(seen.azimuth), altitude: seen.altitude };
}

/** Greenwich apparent sidereal time as an angle. */
export function siderealDegrees(instant: Instant, library: AstronomyLibrary = Astronomy): number {
  return normalize360(library.SiderealTime(libraryDays(instant)) * 15);
}

/** The Moon's longitude minus the Sun's: 0 new, 90 first quarter, 180 full, 270 last quarter. */
export function moonPhaseAngle(instant: Instant, library: AstronomyLibrary = Astronomy): number {
  return normalize360(library.MoonPhase(libraryDays(instant)));
}

/** The next instant of a Moon phase, or the last one before `start` when `limitDays` is negative. */
export function searchMoonPhase(
  phaseAngle: number,
  start: Instant,
  limitDays: number,
  library: AstronomyLibrary = Astronomy,
): Date | null {
  return foundDate(library.SearchMoonPhase(phaseAngle, libraryDays(start), limitDays));
}

/** The first instant after `start` at which the Sun reaches a longitude, or null within the limit. */
export function searchSunLongitude(
  longitude: number,
  start: Instant,
  limitDays: number,
  library: AstronomyLibrary = Astronomy,
): Date | null {
  return foundDate(library.SearchSunLongitude(normalize360(longitude), libraryDays(start), limitDays));
}

/** The first rise (+1) or set (−1) after `start`, or null where none happens within the limit. */
export function searchRiseSet(
  key: BodyKey,
  direction: 1 | -1,
  start: Instant,
  place: GroundPosition,
  limitDays: number,
  library: AstronomyLibrary = Astronomy,
): Date | null {
  const body = bodyOf(key, library);
  const observer = observerAt(place, library);
  return foundDate(library.SearchRiseSet(body, observer, direction, libraryDays(start), limitDays));
}

/** The library's own observer at a place, height 0 m. */
export function observerAt(place: GroundPosition, library: AstronomyLibrary = Astronomy): Astronomy.Observer {
  return new library.Observer(place.latitude, place.longitude, 0);
}

function bodyOf(key: BodyKey, library: AstronomyLibrary): Astronomy.Body {
  const body = (library.Body as Record<string, Astronomy.Body> | undefined)?.[BODY_NAMES[key]];
  if (!body) throw new Error(`缺少${GUARDIAN_PLANET_LABELS[key] ?? key}天文体定义`);
  return body;
}

/** The library counts days from noon of 1 January 2000. */
function libraryDays(instant: Instant): number {
  const days = (Number(instant) - J2000_MS) / DAY_MS;
  if (!Number.isFinite(days)) throw new RangeError("not a valid instant");
  return days;
}

function foundDate(time: Astronomy.AstroTime | null): Date | null {
  return time ? new Date(Number(time.date)) : null;
}
