/** Where the seven planets stand at a moment, and how they touch a birth chart. */
import { PLANET_KEYS } from "../../../content/chart/planets.ts";
import type { ChartPoint, MovingPoint, PlanetKey } from "../../contract/chart.ts";
import { type AspectMatch, closestAspect } from "../archangels/aspects.ts";
import { planetPoint } from "../chart/points.ts";

const ORB = 4;
const NATAL_POINTS = ["sun", "moon", "ascendant", "fortune"] as const;

export interface TransitAspect extends AspectMatch {
  transit: PlanetKey;
  natal: (typeof NATAL_POINTS)[number];
}

export interface TransitList {
  transits: Record<PlanetKey, MovingPoint>;
  /** The closest first. */
  aspects: TransitAspect[];
}

type NatalChart = Readonly<Record<(typeof NATAL_POINTS)[number], Pick<ChartPoint, "longitude">>>;

export function transitAspects(chart: NatalChart, date: Date | number): TransitList {
  const points = PLANET_KEYS.map((key) => [key, planetPoint(key, date)] as const);
  return {
    transits: Object.fromEntries(points) as Record<PlanetKey, MovingPoint>,
    aspects: points.flatMap(([key, point]) => aspectsOfPlanet(chart, key, point)).sort((a, b) => a.orb - b.orb),
  };
}

/** One planet's aspects to the chart's four points, in their order. */
export function aspectsOfPlanet(chart: NatalChart, transit: PlanetKey, point: ChartPoint): TransitAspect[] {
  return NATAL_POINTS.flatMap((natal) => {
    const aspect = closestAspect(point, chart[natal], ORB);
    return aspect ? [{ transit, natal, ...aspect }] : [];
  });
}
