/** What the fortune reads of a birth chart, and the texts that tell one person and one place from another. */
import { PLANET_KEYS, PLANET_LABELS } from "../../../content/chart/planets.ts";
import { ZODIAC } from "../../../content/chart/zodiac.ts";
import type { ChartPoint, ProfileRecord } from "../../contract/chart.ts";
import type { LocationRecord } from "../../contract/places.ts";

/** A point may name its sign itself; one of this system's own charts only counts it. */
type NatalPoint = Partial<ChartPoint> & { sign?: unknown; label?: unknown };

/** The natal points that a fortune needs, in the order of the fingerprint. */
export const NATAL_KEYS = ["sun", "moon", "ascendant", ...PLANET_KEYS.filter((key) => key !== "sun" && key !== "moon")];

const OWN_POINTS = new Set(["sun", "moon", "ascendant"]);

export function chartLongitude(record: ProfileRecord, key: string): number {
  const longitude = natalPoint(record, key)?.longitude;
  if (!Number.isFinite(longitude)) throw new Error(`${pointName(key)}位置缺失，请返回星盘重新计算`);
  return longitude as number;
}

export function chartSign(record: ProfileRecord, key: string): string {
  const point = natalPoint(record, key);
  const sign = point?.sign || point?.label || ZODIAC[point?.signIndex as number];
  if (!sign) throw new Error(`${pointName(key)}星座缺失，请返回星盘重新计算`);
  return String(sign);
}

export function profileFingerprint(record: ProfileRecord): string {
  const { birthDate = "", birthTime = "", cityId = "" } = record.user ?? {};
  const longitudes = NATAL_KEYS.map((key) => chartLongitude(record, key).toFixed(6));
  return [birthDate, birthTime, cityId, ...longitudes].join("|");
}

export function locationFingerprint(location: Partial<LocationRecord>): string {
  const { id = "", latitude, longitude, timezoneOffsetMinutes } = location;
  const coordinates = [latitude, longitude].map((value) => (Number(value) || 0).toFixed(6));
  return [id, ...coordinates, timezoneOffsetMinutes || 0].join("|");
}

export function pointName(key: string): string {
  return key === "ascendant" ? "上升点" : ((PLANET_LABELS as Record<string, string>)[key] ?? key);
}

function natalPoint({ chart }: ProfileRecord, key: string): NatalPoint | undefined {
  const points = (OWN_POINTS.has(key) ? chart : chart?.planets) as unknown as Record<string, NatalPoint> | undefined;
  return points?.[key];
}
