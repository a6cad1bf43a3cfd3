import type { ProfileRecord } from "../../../../contract/chart.ts";
import { NO_PROFILE } from "../../../../contract/engine.ts";
import { FOREIGN_PLACES_MISSING } from "../places/locations.ts";
import { awaitsPlaces } from "../profiles/abroad.ts";
import { restoreSavedRecords } from "../profiles/restore.ts";
import { state } from "../state.ts";

/** The current profile; where there is none, the stored ones are restored once. It fails while theirs can't be had. */
export function currentOrRestored(): ProfileRecord | null {
  if (awaitsPlaces()) throw new Error(FOREIGN_PLACES_MISSING);
  if (!state.currentRecord) restoreSavedRecords();
  return state.currentRecord;
}

/** The same for members that can't do without a profile. */
export function requireProfile(message: string): ProfileRecord {
  const record = currentOrRestored();
  if (!record) throw Object.assign(new Error(message), { code: NO_PROFILE });
  return record;
}
