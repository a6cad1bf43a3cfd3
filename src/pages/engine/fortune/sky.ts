/** The dashboard's calculations as the fortune uses them; the dashboard is a script of its own. */
import type { ProfileRecord } from "../../../contract/chart.ts";
import type { DayEvent, JupiterHour } from "../../../contract/fortune.ts";
import type { AspectEvent, SkyDashboard, SkyPlace } from "../../../contract/sky.ts";
import { jupiterHours } from "../../../core/fortune/jupiter.ts";
import { published } from "../../../platform/publish.ts";

const dashboard = () => published<SkyDashboard>("VesperDashboard");

export const planetaryHours: SkyDashboard["planetaryHours"] = (date, place) =>
  dashboard()?.planetaryHours(date, place) ?? null;

export function dailyJupiterHours(now: Date, location: SkyPlace): JupiterHour[] {
  return jupiterHours(now, location, planetaryHours);
}

export function dailyJupiterHour(now: Date, location: SkyPlace): JupiterHour | null {
  return dailyJupiterHours(now, location)[0] ?? null;
}

/** The scan is the costly step, so it runs once for each person, place and date. */
const dailyCache = new Map<string, readonly DayEvent[]>();

export function stableEvents(
  record: ProfileRecord,
  dailyKey: string,
  reference: Date,
  fallback: readonly AspectEvent[],
): readonly DayEvent[] {
  let events = dailyCache.get(dailyKey);
  if (!events) {
    events = scan(record, reference) ?? fallback;
    dailyCache.set(dailyKey, events);
  }
  return events;
}

function scan(record: ProfileRecord, reference: Date): AspectEvent[] | undefined {
  try {
    return dashboard()?.scanAspectEvents(record, reference, true);
  } catch (fault) {
    console.warn("正午个人相位没有算成，改用仪表盘的结果", fault);
  }
}
