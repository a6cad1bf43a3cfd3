/*
 * Turns a birth instant and a place into a complete chart record. The planets come first, then the
 * angles and the Sun's altitude; that altitude decides between day and night, which in turn
 * decides how the fortune point is counted from the ascendant. Longitudes that are sums or
 * differences go through `pointFromLongitude`, which wraps them into the circle, so nothing here
 * normalizes them beforehand. Nothing is stored between calls.
 */
import { PLANET_KEYS } from "../../../content/chart/planets.ts";
import type {
  BirthInstant,
  ChartLocation,
  ChartPlace,
  ChartRecord,
  DerivedPoint,
  MovingPoint,
  PlanetKey,
} from "../../contract/chart.ts";
import { julianDay, meanLunarNodeLongitude, meanObliquity } from "./epoch.ts";
import { calculateAngles, calculateSolarAltitude } from "./horizon.ts";
import { findPrenatalLunation } from "./lunation.ts";
import { planetPoint, pointFromLongitude } from "./points.ts";

/** Where the Sun's centre stands when its upper edge touches a horizon seen through air. */
const SUNRISE_ALTITUDE = -0.833;

/** The chart of an instant at a place: tropical zodiac, positions only. */
export function calculateChart(instant: BirthInstant, place: ChartPlace): ChartRecord {
  // The copy carries the time alone; the zone offset is a property of `instant` itself, which is
  // why `chartLocation` is given the original.
  const moment = new Date(instant);
  const planets = Object.fromEntries(PLANET_KEYS.map((key) => [key, planetPoint(key, moment)])) as Record<
    PlanetKey,
    MovingPoint
  >;
  const { sun, moon } = planets;
  const { ascendant, midheaven, localSiderealDegrees } = calculateAngles(moment, place.latitude, place.longitude);
  const sunAltitude = calculateSolarAltitude(moment, place.latitude, place.longitude);
  // The altitude is geometric, without refraction, so the threshold has to lie below zero: a Sun
  // at −0.5° still makes a day chart.
  const dayNight = sunAltitude >= SUNRISE_ALTITUDE ? "day" : "night";
  // Added to the ascendant by day and subtracted by night. With the ascendant at 100°, Sun at 200°
  // and Moon at 50° this is −150: by day −50, wrapped to 310°, by night 250°.
  const fromSunToMoon = moon.longitude - sun.longitude;
  const day = julianDay(moment);
  const node = meanLunarNodeLongitude(day);
  return {
    utc: moment.toISOString(),
    location: chartLocation(instant, place),
    julianDay: day,
    localSiderealDegrees,
    obliquity: meanObliquity(moment),
    dayNight,
    sunAltitude,
    ascendant,
    midheaven,
    sun,
    moon,
    fortune: pointFromLongitude(ascendant.longitude + (dayNight === "day" ? fromSunToMoon : -fromSunToMoon)),
    prenatalLunation: findPrenatalLunation(moment),
    planets,
    guardianPoints: {
      uranus: planetPoint("uranus", moment),
      neptune: planetPoint("neptune", moment),
      pluto: planetPoint("pluto", moment),
      earth: derivedPoint(sun.longitude + 180, "太阳对点"),
      northNode: derivedPoint(node, "平均北交点"),
      southNode: derivedPoint(node + 180, "平均南交点"),
    },
  };
}

/**
 * `model` records how the longitude was obtained; unlike a planet's point, this one has no speed.
 */
function derivedPoint(longitude: number, model: string): DerivedPoint {
  return { ...pointFromLongitude(longitude), model };
}

/** A birth resolved through its zone keeps the offset of that day; a foreign place only knows today's. */
function chartLocation(instant: BirthInstant, place: ChartPlace): ChartLocation {
  // An empty country code or zone takes the default, while an offset of 0 is kept. With no offset
  // at all the NaN makes `chartIntegrityIssue` report missing zone data.
  return {
    id: place.id,
    label: place.label,
    latitude: place.latitude,
    longitude: place.longitude,
    countryCode: place.countryCode || "CN",
    timeZone: place.timeZone || "Asia/Shanghai",
    timezoneOffsetMinutes: instant.timezoneOffsetMinutes ?? place.timezoneOffsetMinutes ?? Number.NaN,
  };
}
