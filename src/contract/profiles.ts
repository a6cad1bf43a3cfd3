/** How people's profiles are stored in the browser: a format shared by pages, backups and older copies. */

/** The stored document `{ version, profiles }`, as compact JSON. */
export const PROFILES_KEY = "vesperlantium-profiles-v1";
/** The id of the current profile, as plain text. */
export const CURRENT_PROFILE_KEY = "vesperlantium-current-profile-v1";
/** What stood in the document's place and could not be understood, kept before it was first overwritten. */
export const UNREAD_PROFILES_KEY = "vesperlantium-profiles-unread-v1";

export const STORAGE_VERSION = 1;
export const MAX_SAVED_RECORDS = 20;
export const MAX_STORAGE_CHARS = 50_000;

/** The birth data of one person; chart and guardian name are worked out from it at every load. */
export interface SavedProfile {
  id: string;
  name: string;
  /** YYYY-MM-DD */
  birthDate: string;
  /** HH:MM */
  birthTime: string;
  cityId: string;
  observationCityId: string;
  /** Drawn once and then kept; empty while none was kept. */
  vocalizedName: string;
  /** Milliseconds since 1970 of the last calculation. */
  savedAt: number;
}

/** Sent on the document after the stored profiles changed; its detail is `{ reason }`. */
export const DATA_CHANGED = "vesperlantium:data-changed";
/** Sent on the window when another saved profile became the current one. */
export const CYCLE_REFRESH = "vesperlantium:cycle-refresh";
/** Sent on the window just before another person's profile is shown. */
export const PROFILE_CHANGING = "vesperlantium:profile-changing";
