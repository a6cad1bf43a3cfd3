/** What follows from the date alone, by polynomials of time. */
import { normalize360 } from "../angles.ts";

export function julianDay(instant: Date | number): number {
  return Number(instant) / 86_400_000 + 2440587.5;
}

/** Mean obliquity of the ecliptic of date, in degrees. */
export function meanObliquity(instant: Date | number): number {
  const t = julianCenturies(julianDay(instant));
  const seconds = 21.448 - 46.815 * t - 0.00059 * t ** 2 + 0.001813 * t ** 3;
  return 23 + 26 / 60 + seconds / 3600;
}

/** Longitude of the Moon's mean ascending node. */
export function meanLunarNodeLongitude(day: number): number {
  const t = julianCenturies(day);
  return normalize360(125.04452 - 1934.136261 * t + 0.0020708 * t ** 2 + t ** 3 / 450000);
}

function julianCenturies(day: number): number {
  return (day - 2451545) / 36525;
}
