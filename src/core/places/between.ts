/** From one place on the globe to another: how far, and which way one sets out. */
import { normalize360, signedDifference, toDegrees, toRadians } from "../angles.ts";
import type { GroundPosition } from "../astronomy.ts";

const EARTH_RADIUS_KM = 6371.0088;
const COMPASS = ["北", "东北", "东", "东南", "南", "西南", "西", "西北"] as const;

/** Great-circle distance; not a number where a coordinate is missing. */
export function haversineKm(first: GroundPosition, second: GroundPosition): number {
  const [from, to] = [toRadians(first.latitude), toRadians(second.latitude)];
  const east = toRadians(signedDifference(second.longitude, first.longitude));
  const chord = Math.sin((to - from) / 2) ** 2 + Math.cos(from) * Math.cos(to) * Math.sin(east / 2) ** 2;
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.min(1, Math.sqrt(chord)));
}

/** The bearing at the start of the shortest way: 0 north, 90 east. */
export function bearingBetween(from: GroundPosition, to: GroundPosition): number {
  const [start, end] = [toRadians(from.latitude), toRadians(to.latitude)];
  const east = toRadians(to.longitude - from.longitude);
  return normalize360(
    toDegrees(
      Math.atan2(
        Math.sin(east) * Math.cos(end),
        Math.cos(start) * Math.sin(end) - Math.sin(start) * Math.cos(end) * Math.cos(east),
      ),
    ),
  );
}

export function directionFromBearing(bearing: number): string {
  return COMPASS[Math.round(normalize360(bearing) / 45) % COMPASS.length];
}
