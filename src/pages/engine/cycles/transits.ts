import type { ProfileRecord } from "../../../contract/chart.ts";
import type { AspectEvent, SkyDashboard } from "../../../contract/sky.ts";
import { published } from "../../../platform/publish.ts";

let scanned: { chart: ProfileRecord["chart"]; startMs: number; events: AspectEvent[] } | undefined;

/**
 * Every answer to another page reads the panel anew, mostly for the same person and day: the scan, the longest part, is
 * kept. A chart that the sky can't be laid over has no transits; everything else can still be read.
 */
export function transits(record: ProfileRecord, start: Date): AspectEvent[] {
  const { chart } = record;
  const startMs = start.getTime();
  if (scanned?.chart === chart && scanned.startMs === startMs) return scanned.events;
  try {
    const events = published<SkyDashboard>("VesperDashboard")?.scanAspectEvents(record, start, true) ?? [];
    scanned = { chart, startMs, events };
    return events;
  } catch {
    return [];
  }
}
