/** The dashboard's calculations as the fortune uses them; the dashboard is a script of its own. */
import type { ProfileRecord } from "../../../contract/chart.ts";
import type { JupiterHour } from "../../../contract/fortune.ts";
import type { AspectEvent, DashboardUpdateDetail, SkyDashboard, SkyPlace } from "../../../contract/sky.ts";
import type { DayObservations } from "../../../core/fortune/day.ts";
import { jupiterHours } from "../../../core/fortune/jupiter.ts";
import { published } from "../../../platform/publish.ts";

const dashboard = () => published<SkyDashboard>("VesperDashboard");

type DaySource = Pick<DashboardUpdateDetail, "record" | "location" | "now" | "personalEvents">;

export function dailyJupiterHours(now: Date, location: SkyPlace): JupiterHour[] {
  return jupiterHours(now, location, (date, place) => dashboard()?.planetaryHours(date, place) ?? null);
}

export function dailyJupiterHour(now: Date, location: SkyPlace): JupiterHour | null {
  return dailyJupiterHours(now, location)[0] ?? null;
}

/** Hours and aspects are found once for each person, place and date; the dashboard comes back every five minutes. */
const dailyCache = new Map<string, DayObservations>();

export function observeDay(
  { record, location, now, personalEvents }: DaySource,
  dailyKey: string,
  reference: Date,
): DayObservations {
  const known = dailyCache.get(dailyKey);
  if (known) return known;
  const found = { hours: dailyJupiterHours(now, location), events: scan(record, reference) ?? personalEvents };
  dailyCache.set(dailyKey, found);
  return found;
}

function scan(record: ProfileRecord, reference: Date): AspectEvent[] | undefined {
  try {
    return dashboard()?.scanAspectEvents(record, reference, true);
  } catch (fault) {
    console.warn("正午个人相位没有算成，改用仪表盘的结果", fault);
  }
}
