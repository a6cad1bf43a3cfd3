/** Bringing saved people back: at start-up, when another tab changed the list, and one by one on request. */
import type { ProfileRecord } from "../../../../contract/chart.ts";
import { CURRENT_PROFILE_KEY, CYCLE_REFRESH } from "../../../../contract/profiles.ts";
import { recordFromSavedProfile } from "../../../../core/profiles/record.ts";
import { savedProfileFromRecord } from "../../../../core/profiles/saved.ts";
import { readText } from "../../../../platform/storage.ts";
import { byId, find, setText } from "../elements.ts";
import { isolated } from "../page.ts";
import { resolveLocation } from "../places/locations.ts";
import { setLocationSelection, updateCoordinates } from "../places/pickers.ts";
import { redraw } from "../redraw.ts";
import { state } from "../state.ts";
import { nameGuardian } from "./context.ts";
import { renderRecord } from "./display.ts";
import { forgetErrors, formFields, setFormStatus } from "./form-status.ts";
import { isStored, isUnsaved, readSavedProfiles, removeStoredProfiles } from "./store.ts";

/** Rebuilds the list in memory from storage. A person whose data did not change is not calculated again. */
export function loadSessionRecords(): void {
  const held = new Map(state.sessionRecords.map((record) => [JSON.stringify(savedProfileFromRecord(record)), record]));
  const rebuilt = readSavedProfiles().flatMap((saved): ProfileRecord[] => {
    const same = held.get(JSON.stringify(saved));
    if (same) return [same];
    try {
      return [recordFromSavedProfile(saved, resolveLocation, nameGuardian)];
    } catch (fault) {
      console.error("一份已保存的档案无法重算", fault);
      return [];
    }
  });
  const ids = new Set(rebuilt.map(({ id }) => id));
  const unsaved = state.sessionRecords.filter(({ id }) => isUnsaved(id) && !ids.has(id));
  state.sessionRecords = [...unsaved, ...rebuilt];
}

/** Loads the saved people and shows the current one, or the newest. */
export function restoreSavedRecords(): void {
  loadSessionRecords();
  const count = state.sessionRecords.length;
  if (!count) return;
  const shown = state.currentRecord;
  // Storage that refused a profile has refused to remember it as the current one, too.
  const preferred = shown && isUnsaved(shown.id) ? shown.id : readText(CURRENT_PROFILE_KEY);
  const chosen = state.sessionRecords.find(({ id }) => id === preferred);
  const record = chosen ?? state.sessionRecords[0];
  isolated("填写表单", () => fillFormFromRecord(record));
  // The chosen person may only be waiting for foreign places: then the choice stays as it is stored.
  const remember = Boolean(chosen) || !preferred || !isStored(preferred);
  if (renderRecord(record, { remember })) setFormStatus(`已从本机恢复 ${count} 份档案`, "ok");
}

export function activateSavedProfile(id: string): void {
  const record = state.sessionRecords.find((one) => one.id === id);
  if (!record) return;
  isolated("填写表单", () => fillFormFromRecord(record));
  const shown = renderRecord(record);
  redraw("people");
  if (!shown) {
    setText("currentContextStatus", `“${record.user.name}”的星盘无法重算，没有切换；原来的档案仍在使用。`);
    return;
  }
  dispatchEvent(new CustomEvent(CYCLE_REFRESH, { detail: { reason: "profile-selected" } }));
  setText("currentContextStatus", `已切换到“${record.user.name}”，后续计算均使用这份档案。`);
}

export function clearSavedArchive(): void {
  if (!state.sessionRecords.length) return;
  if (!confirm("确定清除当前浏览器中的全部出生档案吗？此操作无法撤销。")) return;
  if (!removeStoredProfiles()) {
    const refused = "浏览器不允许清除，本机档案仍然保留。";
    setText("compatibilityStatus", refused);
    setFormStatus(refused, "error");
    return;
  }
  state.sessionRecords = [];
  redraw("people");
  const result = find("compatibilityResult");
  if (result) result.hidden = true;
  setText("compatibilityStatus", "本机档案已清除。");
  setFormStatus("本机档案已清除；当前页面的计算结果仍可查看。");
}

/** Another tab changed the stored list: this page follows, and keeps showing the person it shows. */
export function followOtherTabs(): void {
  loadSessionRecords();
  const shown = state.currentRecord;
  const changed = state.sessionRecords.find((record) => record.id === shown?.id && record !== shown);
  if (changed) renderRecord(changed, { remember: false });
  redraw("people");
}

/** Puts a profile's birth data into the form. */
export function fillFormFromRecord({ user }: ProfileRecord): void {
  forgetErrors();
  const { name, birthDate, birthTime } = formFields(byId<HTMLFormElement>("profileForm"));
  name.value = user.name;
  birthDate.value = user.birthDate;
  birthTime.value = user.birthTime;
  setLocationSelection(user.cityId);
  updateCoordinates();
}
