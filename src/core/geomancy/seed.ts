/** What a chart is cast from: the same question, person, place and day always give the same one. */
import type { ProfileRecord } from "../../contract/chart.ts";
import type { LocationRecord } from "../../contract/places.ts";
import { locationFingerprint, NATAL_KEYS } from "../fortune/natal.ts";
import { plainQuestion } from "./spelling.ts";

export function geomancySeed(
  question: unknown,
  record: ProfileRecord | null | undefined,
  location: Partial<LocationRecord> | null | undefined,
  dateKey: string,
): string {
  const place = locationFingerprint(location ?? {});
  return [plainQuestion(question), profileFingerprint(record), place, dateKey, "shield-chart-v2"].join("|");
}

/** A chart with gaps still tells people apart: a missing point counts as 0. */
export function profileFingerprint(record: ProfileRecord | null | undefined): string {
  const { birthDate = "", birthTime = "", cityId = "" } = record?.user ?? {};
  const points = { ...record?.chart?.planets, ...record?.chart } as Record<string, { longitude?: number } | undefined>;
  const longitudes = NATAL_KEYS.map((key) => (Number(points[key]?.longitude) || 0).toFixed(6));
  return [birthDate, birthTime, cityId, ...longitudes].join("|");
}
