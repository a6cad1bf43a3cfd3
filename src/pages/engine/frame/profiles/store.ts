/**
 * The saved profiles of this browser. Other tabs write the same list, so a change is applied to the list
 * as it stands in storage at that moment, never to the one that was read at load.
 */
import type { ProfileRecord } from "../../../../contract/chart.ts";
import {
  CURRENT_PROFILE_KEY,
  DATA_CHANGED,
  PROFILES_KEY,
  type SavedProfile,
  UNREAD_PROFILES_KEY,
} from "../../../../contract/profiles.ts";
import {
  applyChanges,
  documentText,
  openDocument,
  type ProfileChange,
  readSavedProfiles as read,
} from "../../../../core/profiles/document.ts";
import { profileIdentity, savedProfileFromRecord } from "../../../../core/profiles/saved.ts";
import { readText, removeText } from "../../../../platform/storage.ts";
import { state } from "../state.ts";
import { readingContext } from "./context.ts";
import { replaceStoredPeople } from "./replace.ts";

/** Changes that storage has not taken yet, by profile id: they go along with the next write. */
const pending = new Map<string, { kind: ProfileChange["kind"]; record: ProfileRecord }>();

export function readSavedProfiles(): SavedProfile[] {
  return read(readText(PROFILES_KEY), readingContext());
}

/** Everybody in the stored list, shown or waiting, newest first. */
export function storedPeople(): SavedProfile[] {
  return openDocument(readText(PROFILES_KEY), readingContext()).people;
}

export function isStored(id: string): boolean {
  return storedPeople().some((person) => person.id === id);
}

/** The same person as stored now, or one whom storage refused and who lives in this page only. */
export function findSavedPerson(
  name: string,
  birthDate: string,
  birthTime: string,
  cityId: string,
): SavedProfile | undefined {
  const identity = profileIdentity(name, birthDate, birthTime, cityId);
  return [...unsavedPeople(), ...readSavedProfiles()].find(
    (saved) => profileIdentity(saved.name, saved.birthDate, saved.birthTime, saved.cityId) === identity,
  );
}

/** Marks what the next `persistRecords` has to write. */
export function noteChange(record: ProfileRecord, kind: ProfileChange["kind"]): void {
  pending.set(record.id, { kind: isUnsaved(record.id) ? "calculated" : kind, record });
}

/** Writes this page's changes into the stored list. False when the storage refused. */
export function persistRecords(): boolean {
  const stored = readText(PROFILES_KEY);
  const { people, unread } = openDocument(stored, readingContext());
  const changes = [...pending.values()].map(({ kind, record }) => ({ kind, profile: savedProfileFromRecord(record) }));
  const spoken = new Map(state.sessionRecords.map(({ id, guardianAngel }) => [id, guardianAngel.vocalizedName]));
  const profiles = applyChanges(people, changes).map((profile) =>
    profile.vocalizedName ? profile : { ...profile, vocalizedName: spoken.get(profile.id) ?? "" },
  );
  if (!replaceStoredPeople(documentText(profiles), stored ?? "", unread)) return false;
  pending.clear();
  // Whoever was cleared in another tab, or fell off the end of the list, leaves this page's list too.
  const ids = new Set(profiles.map(({ id }) => id));
  state.sessionRecords = state.sessionRecords.filter(({ id }) => ids.has(id));
  announce("profiles");
  return true;
}

/** Removes everything that is stored of people. False when the storage refused; then nothing changed. */
export function removeStoredProfiles(): boolean {
  if (!removeText(PROFILES_KEY)) return false;
  removeText(CURRENT_PROFILE_KEY);
  removeText(UNREAD_PROFILES_KEY);
  pending.clear();
  announce("profiles-cleared");
  return true;
}

/** People whom storage refused: they live in this page only, and a backup is the one thing that can save them. */
export function unsavedPeople(): SavedProfile[] {
  return state.sessionRecords.filter(({ id }) => isUnsaved(id)).map(savedProfileFromRecord);
}

/** Whether a profile lives in this page only, because storage refused it. */
export function isUnsaved(id: string): boolean {
  return pending.get(id)?.kind === "calculated";
}

function announce(reason: "profiles" | "profiles-cleared"): void {
  document.dispatchEvent(new CustomEvent(DATA_CHANGED, { detail: { reason } }));
}
