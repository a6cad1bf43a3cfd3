/*
 * Renders two views of the same record in a fixed order, each in its own `isolated` call; only the
 * calendar receives `now`.
 */
import type { ProfileRecord } from "../../contract/chart.ts";
import { renderAngelCalendar } from "./calendar/view.ts";
import { isolated } from "./page.ts";
import { renderTreeResonance } from "./tree/view.ts";

/** The tree of life, then the angel calendar. */
export function renderMysticTools(record: ProfileRecord | null, now = new Date()): void {
  isolated("生命之树", () => renderTreeResonance(record));
  isolated("天使日历", () => renderAngelCalendar(record, now));
}
