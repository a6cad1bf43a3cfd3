/** Whether a chart is complete and still belongs to its place, and the recasting of one that doesn't. */
import { PLANET_KEYS, PLANET_LABELS } from "../../../content/chart/planets.ts";
import type { ChartLocation, ChartRecord, GuardianAngelRecord, ProfileRecord } from "../../contract/chart.ts";
import type { LocationRecord } from "../../contract/places.ts";
import { circularDistance } from "../angles.ts";
import { parseBirthInstant } from "../time/birth.ts";
import { calculateChart } from "./cast.ts";

const PLACE_TOLERANCE_DEGREES = 0.05;

type Loose<T> = { [K in keyof T]?: unknown } | null | undefined;

/** Empty for a sound chart, else what the reader is told about the first defect. */
export function chartIntegrityIssue(chart: unknown, place?: LocationRecord | null): string {
  if (!chart || typeof chart !== "object" || Array.isArray(chart)) return "缺少星盘计算结果";
  const cast = chart as { [K in keyof ChartRecord]?: unknown };
  if (typeof cast.utc !== "string" || Number.isNaN(Date.parse(cast.utc))) return "出生时刻的 UTC 换算缺失";
  const planets = cast.planets as Loose<ChartRecord["planets"]>;
  const points: [string, unknown][] = [
    ["太阳", cast.sun],
    ["月亮", cast.moon],
    ["上升", cast.ascendant],
    ["天顶", cast.midheaven],
    ...PLANET_KEYS.map((key): [string, unknown] => [PLANET_LABELS[key], planets?.[key]]),
  ];
  const broken = points.find(([, point]) => !isPoint(point));
  if (broken) return `${broken[0]}位置数据不完整`;
  const castAt = cast.location as Loose<ChartLocation>;
  const reference = (place ?? castAt) as Loose<ChartLocation>;
  if (!Number.isFinite(reference?.latitude) || !Number.isFinite(reference?.longitude)) return "出生地点坐标缺失";
  if (!reference?.timeZone || !Number.isFinite(castAt?.timezoneOffsetMinutes)) return "出生地点时区数据缺失";
  if (place && !samePlace(castAt, place)) return "出生地点坐标与地区索引不一致";
  return "";
}

/**
 * Recasts a profile whose chart fails the check, in place, and says whether it did. A profile that
 * can't be recast is left as it was. Places come from the catalogue, names from the page's own naming.
 */
export function repairRecordChart(
  profile: ProfileRecord,
  resolveLocation: (id: string) => LocationRecord | null,
  nameGuardian: (chart: ChartRecord, keptVocalizedName: string) => GuardianAngelRecord,
): boolean {
  const { user } = profile;
  const place = resolveLocation(user.cityId);
  const issue = chartIntegrityIssue(profile.chart, place);
  if (!issue) return false;
  if (!place || !user.birthDate || !user.birthTime) throw new Error(`${issue}，且旧档案缺少可重算的出生资料`);
  const chart = calculateChart(parseBirthInstant(user.birthDate, user.birthTime, place), place);
  const remaining = chartIntegrityIssue(chart, place);
  if (remaining) throw new Error(`星盘自动重算失败：${remaining}`);
  const guardianAngel = nameGuardian(chart, profile.guardianAngel?.vocalizedName ?? "");
  Object.assign(profile, { chart, guardianAngel });
  user.cityLabel = place.label;
  return true;
}

function isPoint(value: unknown): boolean {
  const point = value as Loose<{ longitude: number; signIndex: number }>;
  const sign = point?.signIndex;
  return Number.isFinite(point?.longitude) && Number.isInteger(sign) && Number(sign) >= 0 && Number(sign) <= 11;
}

function samePlace(castAt: Loose<ChartLocation>, place: LocationRecord): boolean {
  const { latitude, longitude } = (castAt ?? {}) as Partial<ChartLocation>;
  return (
    Math.abs(Number(latitude ?? Number.NaN) - place.latitude) <= PLACE_TOLERANCE_DEGREES &&
    // Across the date line 179.98° and −179.99° are neighbours.
    circularDistance(Number(longitude ?? Number.NaN), place.longitude) <= PLACE_TOLERANCE_DEGREES &&
    String(castAt?.id ?? "") === place.id &&
    String(castAt?.timeZone ?? "") === place.timeZone
  );
}
