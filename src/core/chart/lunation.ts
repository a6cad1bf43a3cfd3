import type { PrenatalLunation } from "../../contract/chart.ts";
import { searchMoonPhase } from "../astronomy.ts";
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
