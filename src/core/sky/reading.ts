/*
 * Gathers all readings for one moment and place into a single record. The quick ones come first,
 * then the sky is sampled and scanned for aspects, and last the best planet is chosen, since it
 * needs both the hours and the public events. The caller drives the generator to its end; the
 * yields carry no value, and the reading is what it returns.
 */
import type { PlanetKey, ProfileRecord } from "../../contract/chart.ts";
import type { LunarMansionReading, MansionSky } from "../../contract/mansions.ts";
import type { LocationRecord } from "../../contract/places.ts";
import type { SkyReading } from "../../contract/sky.ts";
import { sampleSky, scanAspects } from "./aspect-scan.ts";
import { bestPlanetForDay } from "./best-planet.ts";
import { moonPhase } from "./moon.ts";
import { planetaryHours } from "./planetary-hours.ts";
import { planetStates } from "./points.ts";
import { dayRiseSet } from "./rise-set.ts";

/** Reads the whole sky over a place for one person, in steps short enough for a page to breathe between them. */
export function* readSky(
  record: ProfileRecord,
  location: LocationRecord,
  now: Date,
  mansionOf?: (sky: MansionSky) => LunarMansionReading,
): Generator<void, SkyReading> {
  const phase = moonPhase(now);
  const sunEvents = dayRiseSet("sun", now, location);
  const moonEvents = dayRiseSet("moon", now, location);
  const hours = planetaryHours(now, location);
  const states = planetStates(now);
  yield;

  const longitudes = Object.fromEntries(states.map(({ key, point }) => [key, point.longitude]));
  const { moon, sun, mars, saturn, venus, jupiter } = longitudes as Record<PlanetKey, number>;
  // Without a mansion reader the result is null, which the texts and the snapshot both accept.
  const lunarMansion =
    mansionOf?.({
      moonLongitude: moon,
      sunLongitude: sun,
      marsLongitude: mars,
      saturnLongitude: saturn,
      venusLongitude: venus,
      jupiterLongitude: jupiter,
      phaseAngle: phase.angle,
    }) ?? null;

  // Both scans share these samples. They must be given the same now, because a sample's index is
  // turned back into a moment by counting from it.
  const samples = yield* sampleSky(now);
  const publicEvents = yield* scanAspects(record, now, false, samples);
  const personalEvents = yield* scanAspects(record, now, true, samples);
  // Personal events stay out: their second point can be the ascendant or midheaven, which the
  // scoring could not name as a planet.
  const bestPlanet = bestPlanetForDay(states, publicEvents, hours, now, location.timezoneOffsetMinutes);
  return {
    record,
    location,
    now,
    publicEvents,
    personalEvents,
    phase,
    hours,
    sunEvents,
    moonEvents,
    planetStates: states,
    bestPlanet,
    lunarMansion,
  };
}
