/** Making a profile the one that the page shows. */
import type { ProfileRecord } from "../../../../contract/chart.ts";
import { CURRENT_PROFILE_KEY, PROFILE_CHANGING } from "../../../../contract/profiles.ts";
import { repairRecordChart } from "../../../../core/chart/integrity.ts";
import { writeText } from "../../../../platform/storage.ts";
import { sentenceOf } from "../../../../ui/arrive.ts";
import { scheduleDailyRefresh } from "../day/refresh.ts";
import { find } from "../elements.ts";
import { isolated } from "../page.ts";
import { resolveLocation } from "../places/locations.ts";
import { redraw } from "../redraw.ts";
import { state } from "../state.ts";
import { nameGuardian } from "./context.ts";
import { setFormStatus } from "./form-status.ts";
import { noteChange, persistRecords } from "./store.ts";

/** Whether the profile is now the current one; one whose chart can't be mended is refused. */
export function renderRecord(record: ProfileRecord, { remember = true } = {}): boolean {
  // The repair may alter the record itself; a true result means that there is something new to
  // store. When it throws, the function ends before `state` is touched, so the former profile
  // stays current.
  try {
    if (repairRecordChart(record, resolveLocation, nameGuardian)) {
      noteChange(record, "adjusted");
      persistRecords();
    }
  } catch (fault) {
    refuse(sentenceOf(fault, "星盘数据不完整，无法自动重算"));
    return false;
  }
  // Sent before `makeCurrent`, so listeners still find the former profile in `state`. Showing the
  // same person with unchanged data sends nothing, nor does the very first profile.
  if (state.currentRecord && differs(state.currentRecord, record)) dispatchEvent(new CustomEvent(PROFILE_CHANGING));
  makeCurrent(record, { remember });
  // The profile is current, whatever one of the views makes of it.
  redraw("person");
  isolated("午夜刷新", scheduleDailyRefresh);
  return true;
}

/**
 * With `remember` off, the profile is current for this page only and the stored choice stays as it
 * was.
 */
export function makeCurrent(record: ProfileRecord, { remember = true } = {}): void {
  state.currentRecord = record;
  if (remember) writeText(CURRENT_PROFILE_KEY, record.id);
}

function refuse(message: string): void {
  setFormStatus(`${message}。请核对出生资料后重新计算。`, "error");
  const repair = find("dailyFortuneRepair");
  const fortune = find("dailyFortuneStatus");
  const content = find("dailyFortuneContent");
  if (repair) repair.hidden = false;
  if (fortune) fortune.textContent = message;
  if (content) content.hidden = true;
}

/**
 * Compares the person's data as text, so under one id a changed observation place counts as a
 * difference. An object compared with itself is always equal, even after it was changed in place.
 */
function differs(one: ProfileRecord, other: ProfileRecord): boolean {
  return one.id !== other.id || JSON.stringify(one.user) !== JSON.stringify(other.user);
}
