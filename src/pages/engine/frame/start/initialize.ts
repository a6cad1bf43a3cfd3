/** Bringing the page up: places, the empty views, folds, the saved people, and what depends on the day. */
import { PROFILES_KEY } from "../../../../contract/profiles.ts";
import { verifySigilIndex } from "../../../../core/guardian/name.ts";
import { published } from "../../../../platform/publish.ts";
import { readText } from "../../../../platform/storage.ts";
import { sentenceOf } from "../../../../ui/arrive.ts";
import { refreshDateSensitiveContent, scheduleDailyRefresh } from "../day/refresh.ts";
import { byId } from "../elements.ts";
import { initializeFeatureFolds } from "../folds/folds.ts";
import { isHiddenEngine, isolated } from "../page.ts";
import { startParticles } from "../particles/cover.ts";
import { startSiteParticles } from "../particles/site.ts";
import { ensureForeignLocations } from "../places/locations.ts";
import { populateLocations, populateObservationLocations } from "../places/pickers.ts";
import { setFormStatus } from "../profiles/form-status.ts";
import { restoreSavedRecords } from "../profiles/restore.ts";
import { redraw } from "../redraw.ts";
import { state } from "../state.ts";

export async function initializeAppState(): Promise<void> {
  verifySigilIndex(published("SigilCore"));
  // Without this wait everything below is done before the first caller finds the interface.
  const missing = storedProfilesNeedForeignLocations() ? await loadForeignLocations() : "";
  const steps: [what: string, run: () => unknown][] = [
    ["出生地点", () => populateLocations()],
    ["观测地点", () => populateObservationLocations()],
    ["空页面", () => redraw("person")],
    ["折叠栏", initializeFeatureFolds],
    ["恢复档案", restoreSavedRecords],
    ["当日内容", () => refreshDateSensitiveContent(new Date(), true)],
    ["档案列表", () => redraw("people")],
    ["午夜刷新", scheduleDailyRefresh],
  ];
  if (!isHiddenEngine()) steps.push(["封面微尘", startParticles], ["页面微尘", startSiteParticles]);
  for (const [what, run] of steps) isolated(what, run);
  // The people who were restored must not hide why others are missing.
  if (missing && state.sessionRecords.length) {
    setFormStatus(`${byId("formStatus").textContent} · ${missing}`, "error");
  }
}

/** The failure's message, or nothing once the foreign places are known. */
async function loadForeignLocations(): Promise<string> {
  try {
    await ensureForeignLocations();
    return "";
  } catch (fault) {
    const message = sentenceOf(fault, "外国档案地点库暂时无法载入");
    setFormStatus(message, "error");
    return message;
  }
}

/** Whether a stored profile was born, or watches the sky, outside China. */
export function storedProfilesNeedForeignLocations(): boolean {
  const text = readText(PROFILES_KEY) ?? "";
  return text.includes('"cityId":"intl:') || text.includes('"observationCityId":"intl:');
}
