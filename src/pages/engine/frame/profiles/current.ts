/*
 * Shows who is in use and where today's sky is watched from: in one short line, in the profile
 * selector, in the observation picker and in a status sentence. All of it is read anew from
 * `state`, so these functions are called after a change there. `showCurrentContext` refreshes
 * everything, while `nameContext` can renew the short line alone.
 */
import type { ProfileRecord } from "../../../../contract/chart.ts";
import { nearName } from "../../../../core/places/near-name.ts";
import { byId, setText } from "../elements.ts";
import { observationLocationForRecord } from "../places/locations.ts";
import { populateObservationLocations, setObservationLocationSelection } from "../places/pickers.ts";
import { state } from "../state.ts";
import { fillOptions, peopleOptions } from "./options.ts";

/** The same in a few words, for a narrow page. */
export function nameContext(): void {
  const { currentRecord: current } = state;
  // Falls back to the city stored with the person while the observation place can't be resolved.
  const place = observationLocationForRecord(current)?.label || current?.user.cityLabel;
  setText(
    "currentContextLine",
    current ? [current.user.name, place && nearName(place)].filter(Boolean).join(" · ") : "尚无档案",
  );
}

/** Whose chart the page works with, and for which place it reads today's sky. */
export function showCurrentContext(): void {
  nameContext();
  const { sessionRecords: records, currentRecord: current } = state;
  const selector = byId<HTMLSelectElement>("currentProfile");
  const observedFrom = (record: ProfileRecord) => observationLocationForRecord(record)?.label;
  fillOptions(
    selector,
    records.length ? "选择当前档案" : "尚无档案",
    peopleOptions(records, (record) => observedFrom(record) || record.user.cityLabel),
  );
  selector.disabled = !records.length;
  // Set after the options are filled, since a select only takes a value that it has an option for.
  // A current record that isn't in the list leaves the empty option chosen.
  selector.value = records.some(({ id }) => id === current?.id) ? current!.id : "";

  if (!current) {
    populateObservationLocations();
    setText("currentContextStatus", "可先选择今日观测地点；完成星盘计算后自动应用。本命盘仍使用出生地点。");
    return;
  }
  // A person without an observation place of their own watches from the place of birth.
  setObservationLocationSelection(current.user.observationCityId || current.user.cityId);
  const place = observedFrom(current) || "档案地点";
  setText("currentContextStatus", `当前使用“${current.user.name}”；本命盘保持出生坐标，今日天象使用${place}。`);
}
