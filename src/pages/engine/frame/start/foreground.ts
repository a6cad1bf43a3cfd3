import { refreshDateSensitiveContent, scheduleDailyRefresh } from "../day/refresh.ts";
import { redraw } from "../redraw.ts";

/** Someone came back to the page: a new day redraws everything, the same day only what runs with the clock. */
export function refreshAfterForeground(): void {
  const now = new Date();
  if (!refreshDateSensitiveContent(now)) redraw("return", now);
  scheduleDailyRefresh();
}
