/*
 * Carries a choice in the observation picker over to the person in use, stores it and redraws what
 * depends on the place. Without a current person the choice waits in `state.pendingObservationId`,
 * where `calculate` picks it up for the next profile.
 */
import { scheduleDailyRefresh } from "../day/refresh.ts";
import { byId, setText } from "../elements.ts";
import { isolated } from "../page.ts";
import { resolveLocation } from "../places/locations.ts";
import { redraw } from "../redraw.ts";
import { state } from "../state.ts";
import { nameContext } from "./current.ts";
import { noteChange, persistRecords } from "./store.ts";

/** Applies the chosen observation place. It moves today's sky, never the natal chart. */
export function updateObservationLocation(): void {
  const place = resolveLocation(byId<HTMLSelectElement>("observationPlace").value);
  // An unfinished choice resolves to no place and leaves everything as it was.
  if (!place) return;
  const record = state.currentRecord;
  if (!record) {
    state.pendingObservationId = place.id;
    setText("currentContextStatus", `已选择${place.label}，完成星盘计算后用于今日天象。`);
    return;
  }
  record.user.observationCityId = place.id;
  noteChange(record, "adjusted");
  const saved = persistRecords();
  const notSaved = saved ? "" : "浏览器不允许保存，这次选择只在本页有效。";
  setText(
    "currentContextStatus",
    `“${record.user.name}”的本命盘仍使用出生坐标；今日公共天象改用${place.label}。${notSaved}`,
  );
  // Comes after the record is changed, because the short line reads the place from it.
  nameContext();
  redraw("place");
  isolated("午夜刷新", scheduleDailyRefresh);
}
