import type { AngelCalendarView } from "../../../contract/engine.ts";
import { currentOrRestored } from "../frame/interface/current.ts";
import { drawCalendar } from "./view.ts";

/** The calendar's status line and markup, drawn for this moment. */
export function angelCalendar(): AngelCalendarView {
  const record = currentOrRestored();
  if (!record) throw new Error("请先建立档案");
  return drawCalendar(record, new Date());
}
