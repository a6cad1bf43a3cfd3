import type { ProfileRecord } from "../../../../contract/chart.ts";
import { NO_PROFILE } from "../../../../contract/engine.ts";
import { FOREIGN_PLACES_MISSING } from "../places/locations.ts";
import { awaitsPlaces } from "../profiles/abroad.ts";
import { restoreSavedRecords } from "../profiles/restore.ts";
import { state } from "../state.ts";

/** Fails while the places of the person in use can't be had: it would be untrue that nobody is there. */
export function refuseWithoutPlaces(): void {
  if (awaitsPlaces()) throw new Error(FOREIGN_PLACES_MISSING);
}

/** The current profile; where there is none, the stored ones are restored once. */
export function currentOrRestored(): ProfileRecord | null {
  refuseWithoutPlaces();
  if (!state.currentRecord) restoreSavedRecords();
  return state.currentRecord;
}

/** The same for members that can't do without a profile. */
export function requireProfile(message: string): ProfileRecord {
  const record = currentOrRestored();
  if (!record) throw Object.assign(new Error(message), { code: NO_PROFILE });
  return record;
}
