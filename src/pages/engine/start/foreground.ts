import { renderAngelCalendar } from "../calendar/view.ts";
import { refreshDateSensitiveContent, scheduleDailyRefresh } from "../daily/refresh.ts";
import { state } from "../state.ts";

/** Someone came back to the page: a new day redraws everything, the same day only the running angel. */
export function refreshAfterForeground(): void {
  const now = new Date();
  const refreshed = refreshDateSensitiveContent(now);
  if (!refreshed && state.currentRecord) renderAngelCalendar(state.currentRecord, now);
  scheduleDailyRefresh();
}
