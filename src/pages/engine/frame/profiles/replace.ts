/** The one way in which the stored list is overwritten. Nothing here remembers: two of the page's scripts use it. */
import { PROFILES_KEY, UNREAD_PROFILES_KEY } from "../../../../contract/profiles.ts";
import { readText, writeText } from "../../../../platform/storage.ts";

/** As much as is kept aside: a browser holds about five million characters for everything. */
const MAX_UNREAD_CHARS = 400_000;

/**
 * Writes the new list, and sets aside what it would erase; a full storage first gets room. False when storage refused:
 * then the old list stands.
 */
export function replaceStoredPeople(text: string, stored: string, unread: string): boolean {
  const earlier = readText(UNREAD_PROFILES_KEY) ?? "";
  if (!unread || earlier.includes(unread)) return writeText(PROFILES_KEY, text);
  const kept = [unread, earlier].filter(Boolean).join("\n").slice(0, MAX_UNREAD_CHARS);
  if (writeText(UNREAD_PROFILES_KEY, kept)) return writeText(PROFILES_KEY, text);
  if (writeText(PROFILES_KEY, text) && writeText(UNREAD_PROFILES_KEY, kept)) return true;
  writeText(PROFILES_KEY, stored);
  return false;
}
