/** What a reading of the cycles starts from, and the small forms that its parts share. */
import type { ChartPlace, ChartPoint, ProfileRecord } from "../../../contract/chart.ts";
import type { AspectEvent } from "../../../contract/sky.ts";
import type { AstronomyLibrary } from "../../astronomy.ts";
import { formatDegrees } from "../format.ts";
import type { CastChart } from "../progression.ts";
import type { CycleWindow } from "../window.ts";

export interface CyclesAsked {
  record: ProfileRecord;
  /** Where the person is now. */
  observation: ChartPlace;
  /** Where life is imagined. */
  target: ChartPlace;
  window: CycleWindow;
  /** The personal aspects around the window's start. */
  events: readonly AspectEvent[];
  library?: AstronomyLibrary;
  castChart?: CastChart;
}

/** Each text under the name of the place where people read it. */
export type Texts = Record<string, string>;

/** When or where, what, and one sentence. */
export interface Entry {
  label?: string;
  title: string;
  body: string;
}

export function placeName(place: ChartPlace & { name?: string }): string {
  return place.label || place.name || "未选择地点";
}

export function pointText(point?: Pick<ChartPoint, "longitude"> | null): string {
  return Number.isFinite(point?.longitude) ? formatDegrees(point!.longitude) : "位置不足";
}

/** +15.33 or -3.46; what rounds to nothing is +0.00. */
export function signed(value: number, digits: number): string {
  const size = Math.abs(value).toFixed(digits);
  return `${value < 0 && Number(size) > 0 ? "-" : "+"}${size}`;
}
