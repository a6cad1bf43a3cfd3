/*
 * Offers the natal reading to callers as data instead of writing it on the page. It takes the
 * current record, refuses a chart with an integrity issue, and hands the record, the topic and the
 * transits to the module's `buildReading`. The view adds the topic's id and a date key.
 */
import type { ChartLocation } from "../../../contract/chart.ts";
import type { AstrologyModule, AstrologyReadingView } from "../../../contract/natal-reading.ts";
import type { SkyDashboard } from "../../../contract/sky.ts";
import { chartIntegrityIssue } from "../../../core/chart/integrity.ts";
import { zonedDateKey } from "../../../core/time/calendar.ts";
import { offsetAt } from "../../../core/time/zones.ts";
import { published } from "../../../platform/publish.ts";
import { requireProfile } from "../frame/interface/current.ts";
import { moduleOf } from "../frame/interface/module.ts";
import { resolveLocation } from "../frame/places/locations.ts";

const readings = () => moduleOf("AstrologyDivination", "星盘占卜") as AstrologyModule;

export const astrologyTopics = (): AstrologyModule["TOPICS"] => readings().TOPICS;

/** The current person's chart, read for one topic with the transits of this moment. */
export function astrologyReading(input?: { topicId?: string }): AstrologyReadingView {
  const { TOPICS, buildReading } = readings();
  const record = requireProfile("请先在“我的 → 出生档案”完成星盘计算。");
  // The chart is checked against the place that the record's city resolves to now, before anything
  // is read from it.
  const issue = chartIntegrityIssue(record.chart, resolveLocation(record.user.cityId));
  if (issue) throw new Error(issue);
  const now = new Date();
  const events = published<SkyDashboard>("VesperDashboard")?.scanAspectEvents(record, now, true) ?? [];
  const { topic, plan, methodology, placements, natal, current, future, quality } = buildReading(
    record,
    input?.topicId,
    events,
    now,
  );
  // Finds the id by identity, so `buildReading` must return the very object held in TOPICS; a copy
  // would match nothing and throw here. This way the id is known even when the caller named no
  // topic.
  const [id] = Object.entries(TOPICS).find(([, one]) => one === topic)!;
  return {
    topic: { id, label: topic.label },
    methodology,
    placements,
    natal,
    current,
    future,
    evidence: plan.evidence_trace,
    quality,
    dateKey: dateAt(record.chart.location, now),
  };
}

/** The date by the clocks of the birth place; in UTC where the browser doesn't know its zone. */
function dateAt({ timeZone }: ChartLocation, now: Date): string {
  try {
    // A chart without a zone counts as Shanghai. There, eight hours ahead, 17:00 UTC already
    // belongs to the next day.
    return zonedDateKey(now, offsetAt(now, timeZone || "Asia/Shanghai"));
  } catch {
    return zonedDateKey(now, 0);
  }
}
