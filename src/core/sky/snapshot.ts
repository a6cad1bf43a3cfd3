/*
 * Flattens a sky reading into a plain record for storage. Moments become ISO strings in UTC,
 * planets of the hour become their labels, and numbers are rounded to a fixed number of decimals.
 * Lists of reasons and uses are copied, so later changes to the reading's own lists do not reach
 * the snapshot. A missing planetary hour or lunar mansion stays null.
 */
import { PLANET_LABELS } from "../../../content/chart/planets.ts";
import type { LocationRecord } from "../../contract/places.ts";
import type { AspectEvent, RiseSetDay, SkyReading, SkySnapshot } from "../../contract/sky.ts";
import { ASTRONOMY_NAME } from "../astronomy.ts";

/**
 * Stored with each snapshot after the name of the astronomy source, so it has to be changed along
 * with the method of calculation.
 */
const METHOD =
  "geocentric ecliptic longitudes; local rise/set from observer coordinates; traditional unequal planetary hours.";

/** What the journal keeps of a sky: plain values that read the same in later years. */
export function skySnapshot(reading: SkyReading): SkySnapshot {
  const { record, location, now, phase, hours, planetStates, lunarMansion: mansion } = reading;
  const { best } = reading.bestPlanet;
  return {
    schemaVersion: 1,
    capturedAt: now.toISOString(),
    profileId: record.id,
    profileName: record.user.name,
    location: placeOf(location),
    moon: {
      phase: phase.name,
      illuminationPercent: rounded(phase.fraction * 100, 1),
      sign: planetStates.find(({ key }) => key === "moon")!.point.label,
      ...riseAndSet(reading.moonEvents),
    },
    sun: riseAndSet(reading.sunEvents),
    planetaryHour: hours && {
      ruler: PLANET_LABELS[hours.ruler],
      nextRuler: PLANET_LABELS[hours.nextRuler],
      start: hours.start.toISOString(),
      end: hours.end.toISOString(),
    },
    planetStates: planetStates.map(({ key, point, motion }) => ({
      planet: key,
      longitude: rounded(point.longitude, 6),
      sign: point.label,
      motion: motion.label,
      speedDegreesPerDay: rounded(motion.speed, 6),
    })),
    bestPlanet: {
      planet: best.key,
      name: best.name,
      score: best.score,
      reasons: [...best.reasons],
      ritualUses: [...best.uses],
    },
    lunarMansion: mansion && {
      number: mansion.number,
      name: mansion.name,
      longitude: rounded(mansion.longitude, 6),
      score: mansion.score,
      grade: mansion.grade,
      effect: mansion.effect,
      ritual: mansion.practice,
      reasons: [...mansion.reasons],
    },
    publicAspects: reading.publicEvents.map((event) => ({
      first: event.first,
      second: event.second,
      ...momentsOf(event),
    })),
    personalAspects: reading.personalEvents.map((event) => ({
      transit: event.first,
      natal: event.second,
      ...momentsOf(event),
    })),
    calculation: `${ASTRONOMY_NAME} ${METHOD}`,
  };
}

/**
 * Picks the fields by name, so whatever else the location record carries stays out of the
 * snapshot. The zone name may stand under either spelling.
 */
function placeOf(place: LocationRecord & { timezone?: string }): SkySnapshot["location"] {
  const { id, label, latitude, longitude, timezoneOffsetMinutes } = place;
  // An empty name counts as missing too, and null is stored when neither field has one.
  const timeZone = place.timeZone || place.timezone || null;
  return { id, label, latitude, longitude, timeZone, timezoneOffsetMinutes };
}

/**
 * A body may not rise or set on a given civil day; null records that, where a left-out field would
 * be ambiguous.
 */
function riseAndSet({ rise, set }: RiseSetDay) {
  return { rise: rise?.toISOString() ?? null, set: set?.toISOString() ?? null };
}

/**
 * Shared by public and personal aspects, whose records differ in what they call the two points.
 * The current orb, the phase and the active flag are not kept.
 */
function momentsOf({ aspect, exact, windowStart, windowEnd }: AspectEvent) {
  return {
    aspect: aspect.name,
    exact: exact.toISOString(),
    windowStart: windowStart.toISOString(),
    windowEnd: windowEnd.toISOString(),
  };
}

/**
 * Going through toFixed and back gives a number again, without trailing zeros: 98.765 at one
 * decimal becomes 98.8, and 12.04 becomes 12.
 */
function rounded(value: number, decimals: number): number {
  return Number(value.toFixed(decimals));
}
