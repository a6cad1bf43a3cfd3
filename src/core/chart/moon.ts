/** The lunation before a birth and the mean nodes of the Moon's path. */
import type { PrenatalLunation } from "../../contract/chart.ts";
import { normalize360 } from "../angles.ts";
import { searchMoonPhase } from "../astronomy.ts";
import { julianCenturies } from "./horizon.ts";
import { planetLongitude, pointFromLongitude } from "./points.ts";

/** The last new or full moon before an instant; one at that very instant does not count. */
export function findPrenatalLunation(instant: Date | number): PrenatalLunation {
  const start = Number(instant) - 1000;
  const found = (["new", "full"] as const)
    .map((type) => ({ type, date: searchMoonPhase(type === "new" ? 0 : 180, start, -40) }))
    .filter((lunation): lunation is { type: "new" | "full"; date: Date } => lunation.date !== null)
    .sort((a, b) => b.date.getTime() - a.date.getTime());
  if (!found.length) throw new Error("无法确定出生前朔望点");
  const [{ type, date }] = found;
  // The Sun's place marks the lunation, at a full moon too.
  return { type, date, position: pointFromLongitude(planetLongitude("sun", date)) };
}

/** Longitude of the mean ascending node. */
export function meanLunarNodeLongitude(julianDay: number): number {
  const t = julianCenturies(julianDay);
  return normalize360(125.04452 - 1934.136261 * t + 0.0020708 * t ** 2 + t ** 3 / 450000);
}
