/** The major aspects between the planets of one chart, or of two. */
import { PLANET_KEYS } from "../../../content/chart/planets.ts";
import { CHART_ASPECTS } from "../../../content/cycles/aspects.ts";
import type { ChartRecord, PlanetKey } from "../../contract/chart.ts";
import { circularDistance } from "../angles.ts";

export interface AspectMatch {
  name: string;
  angle: number;
  /** How far the separation is from the exact angle. */
  orb: number;
  tone: "focus" | "harmony" | "growth";
  /** The widest orb that was allowed. */
  limit: number;
}

export type PlanetPairAspect = AspectMatch & { left: PlanetKey; right: PlanetKey };

/** Only the nearest aspect is considered; null where it is too wide or a longitude is missing. */
export function closestMajorAspect(first?: number, second?: number, orbOverride?: number | null): AspectMatch | null {
  if (!Number.isFinite(first) || !Number.isFinite(second)) return null;
  const separation = circularDistance(first!, second!);
  const [nearest] = CHART_ASPECTS.map(({ orb, ...aspect }) => ({
    ...aspect,
    orb: Math.abs(separation - aspect.angle),
    limit: orbOverride ?? orb,
  })).sort((a, b) => a.orb - b.orb);
  return nearest.orb <= nearest.limit ? nearest : null;
}

/** Every pair in aspect, the closest first. */
export function chartAspects(chart: ChartRecord): PlanetPairAspect[] {
  return PLANET_KEYS.flatMap((left, index) =>
    PLANET_KEYS.slice(index + 1).flatMap((right) => {
      const match = closestMajorAspect(chart.planets[left]?.longitude, chart.planets[right]?.longitude);
      return match ? [{ left, right, ...match }] : [];
    }),
  ).sort((a, b) => a.orb - b.orb);
}
