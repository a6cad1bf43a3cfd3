/** A birth chart cast for another place: the planets stay, the angles move, and with them the houses. */
import { PLANET_KEYS, PLANET_LABELS } from "../../../content/chart/planets.ts";
import type { MapAngle } from "../../contract/astro-map.ts";
import type { ChartPlace, ChartRecord, PlanetKey, ProfileRecord } from "../../contract/chart.ts";
import { circularDistance, normalize360, signedDifference } from "../angles.ts";
import { bearingBetween, directionFromBearing } from "../places/between.ts";
import { houseOf } from "./houses.ts";
import type { CastChart } from "./progression.ts";

export interface RelocatedPlanet {
  key: PlanetKey;
  label: string;
  longitude: number;
  /** The nearest angle, and how far it is in degrees. */
  angle: MapAngle;
  distance: number;
  /** 100 on the angle, 0 from 25° on. */
  proximity: number;
}

/**
 * A house is null where none could be told. Null on both sides counts as unchanged, null on one
 * side as changed.
 */
export interface HouseChange {
  key: PlanetKey;
  label: string;
  fromHouse: number | null;
  toHouse: number | null;
  changed: boolean;
}

export interface RelocationResult {
  chart: ChartRecord;
  angles: Record<"ASC" | "MC" | "DSC" | "IC", number>;
  /** Nearest to an angle first. */
  planets: RelocatedPlanet[];
  houseChanges: HouseChange[];
  bearing: number;
  direction: string;
  /** How far the new ascendant and midheaven lie ahead of those of the birth. */
  ascShift: number;
  mcShift: number;
  /**
   * The first of `planets`, or null when that list is empty.
   */
  best: RelocatedPlanet | null;
}

/**
 * Casts the moment of birth again at the target and measures planets, houses and shifts against
 * the new angles. It gives null when the natal chart, the target or the casting function is
 * missing; an error thrown while casting reaches the caller.
 */
export function coreRelocation(
  { chart: natal }: ProfileRecord,
  target: ChartPlace | null | undefined,
  castChart?: CastChart,
): RelocationResult | null {
  if (!natal || !target || typeof castChart !== "function") return null;
  const chart = castChart(new Date(natal.utc), target);
  const [rising, culminating] = [chart.ascendant.longitude, chart.midheaven.longitude];
  // The descendant and the IC are the points opposite: an ascendant at 250° gives 430°, which is
  // brought back into the circle as 70°.
  const angles = {
    ASC: rising,
    MC: culminating,
    DSC: normalize360(rising + 180),
    IC: normalize360(culminating + 180),
  };
  const planets = Object.entries(chart.planets)
    .map(([key, { longitude }]) => nearestAngle(key as PlanetKey, longitude, angles))
    .sort((a, b) => a.distance - b.distance);
  const bearing = bearingBetween(natal.location, target);
  return {
    chart,
    angles,
    planets,
    houseChanges: PLANET_KEYS.map((key) => {
      // Each house is counted from the ascendant of its own chart. Mixing the two charts here
      // would report changes that come from neither place.
      const fromHouse = houseOf(natal.planets[key], natal.ascendant);
      const toHouse = houseOf(chart.planets[key], chart.ascendant);
      return { key, label: PLANET_LABELS[key], fromHouse, toHouse, changed: fromHouse !== toHouse };
    }),
    bearing,
    direction: directionFromBearing(bearing),
    ascShift: signedDifference(rising, natal.ascendant.longitude),
    mcShift: signedDifference(culminating, natal.midheaven.longitude),
    best: planets[0] ?? null,
  };
}

/**
 * Distances are taken around the circle, so 359° and 1° lie 2° apart. When two angles are equally
 * near, the stable sort keeps the order in which `angles` lists them.
 */
function nearestAngle(key: PlanetKey, longitude: number, angles: RelocationResult["angles"]): RelocatedPlanet {
  const [nearest] = Object.entries(angles)
    .map(([angle, at]) => ({ angle: angle as MapAngle, distance: circularDistance(longitude, at) }))
    .sort((a, b) => a.distance - b.distance);
  // Each degree costs four points: 3.2° leaves 87.2, rounded to 87, while 30° would give −20 and
  // is raised to 0.
  const proximity = Math.max(0, Math.round(100 - 4 * nearest.distance));
  return { key, label: PLANET_LABELS[key] ?? key, longitude, ...nearest, proximity };
}
