/** The stored document: read strictly, written without losing anybody. */
import { MAX_SAVED_RECORDS, MAX_STORAGE_CHARS, type SavedProfile, STORAGE_VERSION } from "../../contract/profiles.ts";
import { identityOf, normalizeSavedProfile, type ReadingContext, wellFormed } from "./saved.ts";

const MAX_READ_ENTRIES = 2 * MAX_SAVED_RECORDS;
/** Twenty people of usual length with so much beside them stay readable. */
const MAX_LATER_CHARS = 1500;

export interface OpenedDocument {
  /** the people who can be shown now, newest first */
  usable: SavedProfile[];
  /**
   * Everybody whom the next write carries on. Beside the usable, those who have to wait: their foreign
   * places are not loaded, the device's clock is wrong, or the document is of another version.
   */
  people: SavedProfile[];
  /** what the next write would erase, as text; empty when everything was understood */
  unread: string;
}

/** The people who can be shown now; any failure gives an empty list. */
export function readSavedProfiles(text: string | null, context: ReadingContext): SavedProfile[] {
  return text && text.length <= MAX_STORAGE_CHARS ? openDocument(text, context).usable : [];
}

export function openDocument(text: string | null, context: ReadingContext): OpenedDocument {
  if (!text) return { usable: [], people: [], unread: "" };
  const { version, profiles } = parseRecord(text);
  if (!Array.isArray(profiles)) return { usable: [], people: [], unread: text };
  const readable = version === STORAGE_VERSION && text.length <= MAX_STORAGE_CHARS;
  const entries = profiles.map((entry, index) => {
    const form = wellFormed(entry);
    const usable = readable && index < MAX_READ_ENTRIES ? normalizeSavedProfile(entry, context) : null;
    return { entry, form, usable, profile: usable ?? form };
  });
  const isNew = firstOfEach();
  const shown = entries.filter(({ usable }) => usable && isNew(usable));
  const waiting = entries.filter(({ usable, form }) => !usable && form && isNew(form));
  const people = [...shown, ...waiting].map(({ entry, form, usable }) => {
    // An observation place that is not loaded at the moment is shown as the birth place, but not forgotten.
    const observed = form!.observationCityId;
    const observationCityId = context.resolveLocation(observed) ? (usable ?? form!).observationCityId : observed;
    return { ...(usable ?? form!), observationCityId, ...laterFields(entry) };
  });
  // Whoever is stored twice is kept once. Somebody else under an id that is taken has no place in the list.
  const kept = new Set(people.map(identityOf));
  const homeless = entries.filter(({ profile }) => !profile || !kept.has(identityOf(profile)));
  return {
    usable: shown
      .map(({ usable }) => usable!)
      .sort(newestFirst)
      .slice(0, MAX_SAVED_RECORDS),
    people: people.sort(newestFirst),
    unread: readable ? homeless.map(({ entry }) => JSON.stringify(entry)).join("\n") : text,
  };
}

/**
 * A change that one page makes to the list. `calculated` puts a person in front, new or anew; `adjusted`
 * changes somebody who must still be there, since another tab may have cleared the list meanwhile.
 */
export interface ProfileChange {
  kind: "calculated" | "adjusted";
  profile: SavedProfile;
}

/** Applies a page's changes to the list as it stands in storage now. */
export function applyChanges(stored: readonly SavedProfile[], changes: readonly ProfileChange[]): SavedProfile[] {
  const calculated = changes
    .filter(({ kind }) => kind === "calculated")
    .map(({ profile }) => ({ ...laterFields(stored.find((entry) => isSame(entry, profile))), ...profile }));
  const others = stored
    .filter((entry) => !calculated.some((profile) => isSame(entry, profile)))
    .map((entry) => {
      const adjusted = changes.find(({ kind, profile }) => kind === "adjusted" && profile.id === entry.id);
      return adjusted ? { ...entry, observationCityId: adjusted.profile.observationCityId } : entry;
    });
  // Whoever was calculated just now stays, also when a wrong clock dates the others later.
  return [...calculated.sort(newestFirst), ...others.sort(newestFirst)].slice(0, MAX_SAVED_RECORDS);
}

/**
 * Compact on purpose: start-up searches the text for foreign place ids without parsing it. A text that would be too
 * long to be read again goes without what later versions have noted.
 */
export function documentText(profiles: readonly SavedProfile[]): string {
  const text = JSON.stringify({ version: STORAGE_VERSION, profiles });
  if (text.length <= MAX_STORAGE_CHARS) return text;
  return JSON.stringify({ version: STORAGE_VERSION, profiles: profiles.map(wellFormed) });
}

/** What a later version has noted about a person: carried along where there is room for it. */
function laterFields(entry: unknown): object {
  const { id, name, birthDate, birthTime, cityId, observationCityId, vocalizedName, savedAt, ...later } = Object(entry);
  return JSON.stringify(later).length <= MAX_LATER_CHARS ? later : {};
}

export function isSame(one: SavedProfile, other: SavedProfile): boolean {
  return one.id === other.id || identityOf(one) === identityOf(other);
}

/** Says of each entry whether neither its id nor its person has come before. */
function firstOfEach(): (entry: SavedProfile) => boolean {
  const taken = new Set<string>();
  return (entry) => {
    const marks = [entry.id, identityOf(entry)];
    const isNew = !marks.some((mark) => taken.has(mark));
    for (const mark of marks) if (isNew) taken.add(mark);
    return isNew;
  };
}

function newestFirst(a: SavedProfile, b: SavedProfile): number {
  return b.savedAt - a.savedAt;
}

function parseRecord(text: string): { version?: unknown; profiles?: unknown } {
  try {
    const value = JSON.parse(text);
    return value && typeof value === "object" ? value : {};
  } catch {
    return {};
  }
}
