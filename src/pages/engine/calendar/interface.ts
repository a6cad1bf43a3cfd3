import { byId } from "../frame/elements.ts";
import { currentOrRestored } from "../frame/interface/current.ts";
import { renderAngelCalendar } from "./view.ts";

/** The calendar's status line and markup, drawn for this moment. */
export function angelCalendar(): { status: string; html: string } {
  const record = currentOrRestored();
  if (!record) throw new Error("请先建立档案");
  renderAngelCalendar(record, new Date());
  return { status: byId("angelCycleStatus").textContent ?? "", html: byId("angelCycleContent").innerHTML };
}
