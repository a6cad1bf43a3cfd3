/** Making a profile the one that the page shows. */
import type { ProfileRecord } from "../../../contract/chart.ts";
import { CURRENT_PROFILE_KEY, PROFILE_CHANGING } from "../../../contract/profiles.ts";
import { repairRecordChart } from "../../../core/chart/integrity.ts";
import { writeText } from "../../../platform/storage.ts";
import { renderArchangel } from "../archangels/view.ts";
import { renderPoints } from "../chart/points.ts";
import { drawChart } from "../chart/wheel.ts";
import { byId, find, setText } from "../elements.ts";
import { renderGuardianResonance } from "../guardian/resonance.ts";
import { renderGuardian } from "../guardian/view.ts";
import { renderMysticTools } from "../mystic-tools.ts";
import { isolated } from "../page.ts";
import { observationLocationForRecord, resolveLocation } from "../places/locations.ts";
import { renderDashboard } from "../sky.ts";
import { state } from "../state.ts";
import { nameGuardian } from "./context.ts";
import { setFormStatus } from "./form-status.ts";
import { noteChange, persistRecords } from "./store.ts";

/** Whether the profile is now the current one; one whose chart can't be mended is refused. */
export function renderRecord(record: ProfileRecord, { remember = true } = {}): boolean {
  // Repair comes before any change of state: if it throws, the earlier profile stays current and
  // the views keep what they show. A repaired record is noted as adjusted and saved before it is
  // drawn.
  try {
    if (repairRecordChart(record, resolveLocation, nameGuardian)) {
      noteChange(record, "adjusted");
      persistRecords();
    }
  } catch (fault) {
    // An error without a message, or a thrown value that is no Error, gets the general sentence.
    refuse(fault instanceof Error && fault.message ? fault.message : "星盘数据不完整，无法自动重算");
    return false;
  }
  // Dispatching is synchronous, so listeners still find the old profile in state. The first
  // profile, or the same one with unchanged data, raises no event.
  if (state.currentRecord && differs(state.currentRecord, record)) dispatchEvent(new CustomEvent(PROFILE_CHANGING));
  makeCurrent(record, { remember });
  const { chart, guardianAngel } = record;
  setText("dayNight", chart.dayNight === "day" ? "白日盘" : "夜晚盘");
  byId("chartEmpty").hidden = true;
  // One moment for the dashboard and the mystic tools, so both speak of the same instant.
  const now = new Date();
  // Each view stands for itself: the profile is current, whatever one of them makes of it.
  isolated("星盘", () => drawChart(chart));
  isolated("星盘读数", () => renderPoints(chart, record));
  isolated("仪表盘", () => renderDashboard(record, observationLocationForRecord(record), now));
  isolated("守护天使名字", () => renderGuardian(guardianAngel));
  isolated("守护共振", () => renderGuardianResonance(chart));
  isolated("七大天使", () => renderArchangel(chart));
  // Comes after the guardian's views, so the door appears when they have had their turn.
  showGuardianEntrance();
  isolated("神秘学工具", () => renderMysticTools(record, now));
  return true;
}

/**
 * Neither draws nor announces anything. With remember false the stored choice stays as it was, and
 * the profile is current just in this page's state.
 */
export function makeCurrent(record: ProfileRecord, { remember = true } = {}): void {
  state.currentRecord = record;
  if (remember) writeText(CURRENT_PROFILE_KEY, record.id);
}

/**
 * The entered mark is set by the door's own buttons and outlasts a change of profile, so an opened
 * section stays open. Door and content are kept opposite.
 */
function showGuardianEntrance(): void {
  const portal = byId("guardianPortal");
  const entered = portal.dataset.entered === "true";
  portal.hidden = entered;
  byId("guardianPortalContent").hidden = !entered;
}

/**
 * The advice to check the birth data goes to the form alone; the daily fortune gets the bare
 * message. Its elements are optional, hence find instead of byId.
 */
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
 * Compares the birth data as text, so the order of keys counts too: equal values in another order
 * pass as a difference.
 */
function differs(one: ProfileRecord, other: ProfileRecord): boolean {
  return one.id !== other.id || JSON.stringify(one.user) !== JSON.stringify(other.user);
}
