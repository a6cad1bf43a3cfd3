/** How the sky stands over a place: the angles of the chart and the height of the Sun. */
import type { ChartPoint } from "../../contract/chart.ts";
import { normalize180, normalize360, toDegrees, toRadians } from "../angles.ts";
import { siderealDegrees, topocentricPosition } from "../astronomy.ts";
import { meanObliquity } from "./epoch.ts";
import { pointFromLongitude } from "./points.ts";

export interface ChartAngles {
  ascendant: ChartPoint;
  midheaven: ChartPoint;
  localSiderealDegrees: number;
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
