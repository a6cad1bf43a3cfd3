/*
 * Builds the hour schedule for the current person's observation place from two published modules.
 * Each missing precondition throws its own message, so a caller never gets a partial view.
 */
import type { HourAngelsModule, HourAngelsView } from "../../../contract/hours.ts";
import type { SkyDashboard } from "../../../contract/sky.ts";
import { published } from "../../../platform/publish.ts";
import { requireProfile } from "../frame/interface/current.ts";
import { observationLocationForRecord } from "../frame/places/locations.ts";

const DAY_MS = 86_400_000;

/** The hour in force at the current person's observation place, and the 24 of its day. */
export function hourAngels(): HourAngelsView {
  const record = requireProfile("请先建立档案");
  const angels = published<HourAngelsModule>("HourAngels");
  const dashboard = published<SkyDashboard>("VesperDashboard");
  if (!angels || !dashboard?.planetaryHours) throw new Error("时辰天使模块未载入");
  const place = observationLocationForRecord(record);
  if (!place) throw new Error("找不到观测地点，请重新选择");
  // Read once, so both calculations start from the same instant.
  const now = Date.now();
  const current = dashboard.planetaryHours(now, place);
  // The schedule needs the planetary hours of the following day too, taken exactly 24 hours later.
  const rows = angels.buildSchedule(current, dashboard.planetaryHours(now + DAY_MS, place), place);
  // Start and end leave as ISO strings instead of Date objects.
  return {
    current,
    rows: rows.map((row) => ({ ...row, start: row.start.toISOString(), end: row.end.toISOString() })),
  };
}
