/** People who were born or live abroad: the places there are loaded for them, and may fail to arrive. */
import { CURRENT_PROFILE_KEY } from "../../../../contract/profiles.ts";
import { readText } from "../../../../platform/storage.ts";
import { ensureForeignLocations, foreignLocationsLoaded } from "../places/locations.ts";
import { state } from "../state.ts";
import { restoreSavedRecords } from "./restore.ts";
import { isUnsaved, storedPeople } from "./store.ts";

/** Whether the person in use waits for places that could not be loaded. Nobody else may answer for them meanwhile. */
export function awaitsPlaces(): boolean {
  const { currentRecord } = state;
  if (foreignLocationsLoaded() || (currentRecord && isUnsaved(currentRecord.id))) return false;
  const people = storedPeople();
  const chosen = readText(CURRENT_PROFILE_KEY);
  const { cityId = "", observationCityId = "" } = people.find(({ id }) => id === chosen) ?? people[0] ?? {};
  return cityId.startsWith("intl:") || observationCityId.startsWith("intl:");
}

/** Asks once more for the places that the person in use waits for; other pages do it before each of their calls. */
export async function restorePeopleAbroad(): Promise<void> {
  if (!awaitsPlaces()) return;
  const arrived = await ensureForeignLocations().then(
    () => true,
    () => false,
  );
  if (arrived) restoreSavedRecords();
}
