/** Where the seven planets of a birth chart stand, and which of them a topic asks first. */
import { PLANET_KEYS } from "../../../content/chart/planets.ts";
import { HOUSES, PLANETS, SIGNS } from "../../../content/natal-reading/meanings.ts";
import type { ChartPoint, ChartRecord, PlanetKey } from "../../contract/chart.ts";
import type { AstrologyTopic } from "../../contract/natal-reading.ts";
import { mod, normalize360 } from "../angles.ts";

const SIGN = 30;
const IN_TOPIC = 20;

export interface NatalPlacement {
  key: PlanetKey;
  label: string;
  /** What the planet stands for. */
  role: string;
  point: ChartPoint;
  house: number;
  sign: readonly [name: string, manner: string];
  houseInfo: (typeof HOUSES)[number];
}

/** Whole signs: the ascendant's sign is the first house. */
export function houseOf(point: { longitude: number }, ascendant: { longitude: number }): number {
  const [own, first] = [point, ascendant].map(({ longitude }) => Math.floor(normalize360(longitude) / SIGN));
  return mod(own - first, 12) + 1;
}

export function placementsOf(chart: ChartRecord): NatalPlacement[] {
  return PLANET_KEYS.map((key) => {
    const point = chart.planets[key];
    const house = houseOf(point, chart.ascendant);
    const [label, role] = PLANETS[key];
    return { key, label, role, point, house, sign: SIGNS[point.signIndex], houseInfo: HOUSES[house - 1] };
  });
}

/** A planet counts by its place among the topic's planets, and for standing in one of the topic's houses. */
export function byRelevance(placements: readonly NatalPlacement[], { planets, houses }: AstrologyTopic) {
  const relevance = ({ key, house }: NatalPlacement) => {
    const place = planets.indexOf(key);
    return (place < 0 ? 0 : IN_TOPIC - place) + (houses.includes(house) ? IN_TOPIC : 0);
  };
  return [...placements].sort((a, b) => relevance(b) - relevance(a) || a.house - b.house);
}

export function pointLabel({ signIndex, degree, longitude }: ChartPoint): string {
  const [name] = SIGNS[signIndex] ?? ["未知星座"];
  return `${name} ${(degree ?? mod(longitude, SIGN)).toFixed(1)}°`;
}

/** What is missing for a reading; empty for a whole chart. */
export function chartGap(chart: ChartRecord | null | undefined): string {
  if (!chart?.planets || !chart.ascendant || !chart.location?.timeZone) {
    return "出生星盘数据不完整，请回到“档案录入与nga”重新计算。";
  }
  const missing = PLANET_KEYS.find((key) => !isWhole(chart.planets[key]));
  if (missing) return `${PLANETS[missing][0]}位置缺失，请重新计算星盘。`;
  return isWhole(chart.ascendant) ? "" : "上升点缺失，不能可靠计算宫位。";
}

const isWhole = (point: ChartPoint | undefined) =>
  Number.isFinite(point?.longitude) && Number.isInteger(point?.signIndex);
