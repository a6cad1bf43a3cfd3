/** One stored person: which entries can be used now, and which will be usable again. */
import type { ProfileRecord } from "../../contract/chart.ts";
import type { LocationRecord } from "../../contract/places.ts";
import { MAX_SAVED_RECORDS, MAX_STORAGE_CHARS, type SavedProfile } from "../../contract/profiles.ts";
import { normalizeBirthDate, normalizeBirthTime, parseBirthInstant } from "../time/birth.ts";

export type ResolveLocation = (code: string) => LocationRecord | null;

/** What an entry is read against: the device's clock and date, and the places known at this moment. */
export interface ReadingContext {
  now: number;
  /** the device's date, YYYY-MM-DD */
  today: string;
  resolveLocation: ResolveLocation;
}

export const PROFILE_ID_PATTERN = /^profile-[A-Za-z0-9-]{8,90}$/;
const VOCALIZED_NAME = /^[A-Z]{2,48}EL$/;
const DAY_MS = 86_400_000;
const LATEST_INSTANT_MS = 8.64e15;
/** So that a full list always stays readable. */
const MAX_ENTRY_CHARS = MAX_STORAGE_CHARS / MAX_SAVED_RECORDS - 10;

/** The trimmed name, or null where it breaks the rule: 1 to 40 characters, none of them a control character. */
export function validName(value: unknown): string | null {
  const name = typeof value === "string" ? value.trim() : "";
  const holdsControl = [...name].some((sign) => sign < " " || sign === "\u007f");
  return name && name.length <= 40 && !holdsControl ? name : null;
}

/** Two profiles with the same identity are the same person. */
export function profileIdentity(name: string, birthDate: string, birthTime: string, cityId: string): string {
  return [name.trim().toLocaleLowerCase(), birthDate, birthTime, cityId].join("|");
}

export function identityOf(saved: SavedProfile): string {
  return profileIdentity(saved.name, saved.birthDate, saved.birthTime, saved.cityId);
}

/** A stored entry in its canonical form, or null when it can't be used at this moment. */
export function normalizeSavedProfile(value: unknown, context: ReadingContext): SavedProfile | null {
  const entry = wellFormed(value);
  const place = entry && context.resolveLocation(entry.cityId);
  if (!entry || !place) return null;
  if (entry.birthDate > context.today || entry.savedAt > context.now + DAY_MS) return null;
  try {
    if (Number(parseBirthInstant(entry.birthDate, entry.birthTime, place)) > context.now) return null;
  } catch {
    return null;
  }
  const { observationCityId } = value as { observationCityId?: unknown };
  const observed = typeof observationCityId === "string" ? context.resolveLocation(observationCityId) : null;
  return { ...entry, cityId: place.id, observationCityId: (observed ?? place).id };
}

/**
 * An entry whose form is right, whatever clock and catalogue say today; null for anything else. Such an
 * entry is a person: it may wait for its places to load or for the clock to be set, but is never lost.
 */
export function wellFormed(value: unknown): SavedProfile | null {
  if (!value || typeof value !== "object" || Array.isArray(value)) return null;
  const entry = value as { [K in keyof SavedProfile]?: unknown };
  const { id, cityId, birthDate, birthTime, observationCityId, vocalizedName } = entry;
  const name = validName(entry.name);
  const savedAt = typeof entry.savedAt === "string" ? Number(entry.savedAt.trim() || Number.NaN) : entry.savedAt;
  if (typeof id !== "string" || !PROFILE_ID_PATTERN.test(id) || !name) return null;
  if (typeof cityId !== "string" || !cityId || typeof birthDate !== "string" || typeof birthTime !== "string") {
    return null;
  }
  if (!Number.isInteger(savedAt) || Number(savedAt) < 1 || Number(savedAt) > LATEST_INSTANT_MS) return null;
  try {
    const form: SavedProfile = {
      id,
      name,
      birthDate: normalizeBirthDate(birthDate),
      birthTime: normalizeBirthTime(birthTime),
      cityId,
      observationCityId: typeof observationCityId === "string" && observationCityId ? observationCityId : cityId,
      vocalizedName: typeof vocalizedName === "string" && VOCALIZED_NAME.test(vocalizedName) ? vocalizedName : "",
      savedAt: Number(savedAt),
    };
    return JSON.stringify(form).length <= MAX_ENTRY_CHARS ? form : null;
  } catch {
    return null;
  }
}

export function savedProfileFromRecord({ id, savedAt, user, guardianAngel }: ProfileRecord): SavedProfile {
  return {
    id,
    name: user.name,
    birthDate: user.birthDate,
    birthTime: user.birthTime,
    cityId: user.cityId,
    observationCityId: user.observationCityId || user.cityId,
    vocalizedName: guardianAngel?.vocalizedName ?? "",
    savedAt,
  };
}
