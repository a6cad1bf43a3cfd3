/** Everything on the page that depends on the date, and the timer that waits for the next one. */
import type { millisecondsUntilNextDay } from "../../../../core/time/calendar.ts";
import { published } from "../../../../platform/publish.ts";
import { byId } from "../elements.ts";
import { isolated } from "../page.ts";
import { localDateValue } from "../profiles/context.ts";
import { redraw } from "../redraw.ts";
import { state } from "../state.ts";
import { currentDailyKey, recordTimezoneOffset } from "./key.ts";

/** Clocks are not quite exact: a moment after midnight the new date is certain. */
const AFTER_MIDNIGHT_MS = 1200;
const WITHOUT_CALENDAR_MS = 60_000;
const LONGEST_TIMER_MS = 2_147_483_647;

/** Returns whether there was anything to refresh: the same date is drawn only once, unless forced. */
export function refreshDateSensitiveContent(now: Date, force = false): boolean {
  const key = currentDailyKey(now);
  if (!force && key === state.lastDailyRenderKey) return false;
  state.lastDailyRenderKey = key;
  byId<HTMLInputElement>("birthDate").max = localDateValue(now);
  redraw("day", now);
  return true;
}

/** Waits for the next midnight of the observation place; only the latest timer counts. */
export function scheduleDailyRefresh(): void {
  clearTimeout(state.dailyRefreshTimer);
  state.dailyRefreshTimer = setTimeout(
    () => {
      isolated("当日内容", () => refreshDateSensitiveContent(new Date(), true));
      scheduleDailyRefresh();
    },
    Math.min(LONGEST_TIMER_MS, untilNextRefresh(new Date())),
  );
}

function untilNextRefresh(now: Date): number {
  const core = published<{ millisecondsUntilNextDay: typeof millisecondsUntilNextDay }>("MysticCore");
  if (!core) return WITHOUT_CALENDAR_MS;
  const record = state.currentRecord;
  const offsetMinutes = record ? recordTimezoneOffset(record) : -now.getTimezoneOffset();
  return core.millisecondsUntilNextDay(now, offsetMinutes) + AFTER_MIDNIGHT_MS;
}
