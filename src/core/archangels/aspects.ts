import { ASPECTS, type Aspect } from "../../../content/archangels/aspects.ts";
import type { ChartPoint } from "../../contract/chart.ts";
import { normalize180 } from "../angles.ts";

export interface AspectMatch extends Aspect {
  /** Degrees between the two points' separation and the exact angle, at full precision. */
  orb: number;
}

type Longitude = Pick<ChartPoint, "longitude"> | null | undefined;

/**
 * The major aspect nearest to two points' separation; one that lies exactly at the limit still counts. A point that is
 * missing makes none.
 */
export function closestAspect(first: Longitude, second: Longitude, orbLimit = 7): AspectMatch | null {
  if (!first || !second) return null;
  const separation = Math.abs(normalize180(first.longitude - second.longitude));
  const nearest = ASPECTS.map((aspect) => ({ ...aspect, orb: Math.abs(separation - aspect.angle) })).reduce(
    (best, aspect) => (aspect.orb < best.orb ? aspect : best),
  );
  return nearest.orb <= orbLimit ? nearest : null;
}
