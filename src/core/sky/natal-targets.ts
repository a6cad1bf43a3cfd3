/*
 * Lists the points of a birth chart that transits are measured against, and checks beforehand that
 * chart and place hold the numbers this needs.
 */
import { PLANET_KEYS, PLANET_LABELS } from "../../../content/chart/planets.ts";
import type { ChartPoint, ProfileRecord } from "../../contract/chart.ts";
import type { NatalTargetKey, SkyPlace } from "../../contract/sky.ts";

export interface NatalTarget {
  key: NatalTargetKey;
  name: string;
  longitude: number;
}

/** The points of a birth chart that moving planets touch. */
export function natalTargets({ chart }: ProfileRecord): NatalTarget[] {
  // Sun and Moon are read from the chart itself, the other planets from chart.planets.
  return [
    ...PLANET_KEYS.map((key) => ({
      key,
      name: PLANET_LABELS[key],
      longitude: (key === "sun" || key === "moon" ? chart[key] : chart.planets[key]).longitude,
    })),
    { key: "ascendant", name: "上升点", longitude: chart.ascendant.longitude },
    { key: "midheaven", name: "天顶", longitude: chart.midheaven.longitude },
  ];
}

/** Empty when profile and place are complete enough for the dashboard, else what is missing. */
export function natalIntegrityIssue(record: ProfileRecord, place: Partial<SkyPlace>): string {
  // Typed as partial so that a stored record with gaps yields a message instead of an exception.
  const chart: Partial<ProfileRecord["chart"]> | null | undefined = record.chart;
  const points: (ChartPoint | undefined)[] = [
    chart?.sun,
    chart?.moon,
    chart?.ascendant,
    chart?.midheaven,
    ...PLANET_KEYS.map((key) => chart?.planets?.[key]),
  ];
  // Number.isFinite converts nothing, so a missing longitude, null or a numeric string fails
  // alike, while 0 passes.
  const whole = points.every((point) => Number.isFinite(point?.longitude) && Number.isInteger(point?.signIndex));
  if (!whole) return "本命太阳、月亮、上升或七曜数据不完整";
  const numbers = [place.latitude, place.longitude, place.timezoneOffsetMinutes];
  return numbers.every(Number.isFinite) ? "" : "观测地点坐标或时区不完整";
}
