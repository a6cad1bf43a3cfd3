/** How the sky stands over a place: the angles of the chart and the height of the Sun. */
import type { ChartPoint } from "../../contract/chart.ts";
import { normalize180, normalize360, toDegrees, toRadians } from "../angles.ts";
import { siderealDegrees, topocentricPosition } from "../astronomy.ts";
import { pointFromLongitude } from "./points.ts";

export interface ChartAngles {
  ascendant: ChartPoint;
  midheaven: ChartPoint;
  localSiderealDegrees: number;
}

export function julianDay(instant: Date | number): number {
  return Number(instant) / 86_400_000 + 2440587.5;
}

/** Julian centuries since the epoch J2000. */
export function julianCenturies(day: number): number {
  return (day - 2451545) / 36525;
}

/** Mean obliquity of the ecliptic of date, in degrees. */
export function meanObliquity(instant: Date | number): number {
  const t = julianCenturies(julianDay(instant));
  const seconds = 21.448 - 46.815 * t - 0.00059 * t ** 2 + 0.001813 * t ** 3;
  return 23 + 26 / 60 + seconds / 3600;
}

export function calculateAngles(instant: Date | number, latitude: number, longitude: number): ChartAngles {
  const localSiderealDegrees = normalize360(siderealDegrees(instant) + longitude);
  const theta = toRadians(localSiderealDegrees);
  const epsilon = toRadians(meanObliquity(instant));
  const rising = Math.atan2(
    -Math.cos(theta),
    Math.sin(theta) * Math.cos(epsilon) + Math.tan(toRadians(latitude)) * Math.sin(epsilon),
  );
  const culminating = Math.atan2(Math.sin(theta), Math.cos(theta) * Math.cos(epsilon));
  return {
    ascendant: pointFromLongitude(180 + toDegrees(rising)),
    midheaven: pointFromLongitude(toDegrees(culminating)),
    localSiderealDegrees,
  };
}

/** Altitude of the Sun's centre in degrees, without refraction. */
export function calculateSolarAltitude(instant: Date | number, latitude: number, longitude: number): number {
  const { ra, dec } = topocentricPosition("sun", instant, { latitude, longitude });
  const hourAngle = toRadians(normalize180(siderealDegrees(instant) + longitude - ra));
  const phi = toRadians(latitude);
  const delta = toRadians(dec);
  const sine = Math.sin(phi) * Math.sin(delta) + Math.cos(phi) * Math.cos(delta) * Math.cos(hourAngle);
  // Rounding can push the sine a hair past 1 with the Sun in the zenith.
  return toDegrees(Math.asin(Math.min(1, Math.max(-1, sine))));
}
