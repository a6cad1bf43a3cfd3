/** What a backup holds, and how it comes back into the stored list. */
import { MAX_SAVED_RECORDS, MAX_STORAGE_CHARS, type SavedProfile } from "../../contract/profiles.ts";
import type { VaultPayload } from "../../contract/vault.ts";
import { applyChanges, documentText, isSame, type OpenedDocument, openDocument } from "../profiles/document.ts";
import { PROFILE_ID_PATTERN, wellFormed } from "../profiles/saved.ts";
import { MAX_PAYLOAD_BYTES } from "./envelope.ts";

/** Everybody in a stored list. A backup needs neither clock nor places: whoever has to wait for them is in it, too. */
export function everybodyIn(text: string | null): Pick<OpenedDocument, "people" | "unread"> {
  return openDocument(text, { now: 0, today: "", resolveLocation: () => null });
}

export function createPayload(people: readonly SavedProfile[], currentProfileId: string, now: Date): VaultPayload {
  const payload = (profiles: SavedProfile[]): VaultPayload => ({
    schemaVersion: 2,
    profiles: { version: 1, profiles },
    currentProfileId: PROFILE_ID_PATTERN.test(currentProfileId) ? currentProfileId : "",
    savedAt: now.toISOString(),
  });
  const whole = payload(people.slice(0, MAX_SAVED_RECORDS));
  if (opensAgain(whole)) return whole;
  // People come before what later versions have noted about them.
  return payload(whole.profiles.profiles.map((profile) => wellFormed(profile) ?? profile));
}

function opensAgain(payload: VaultPayload): boolean {
  const bytes = new TextEncoder().encode(JSON.stringify(payload)).length;
  return JSON.stringify(payload.profiles).length <= MAX_STORAGE_CHARS && bytes <= MAX_PAYLOAD_BYTES;
}

export function validatePayload(value: unknown): VaultPayload {
  const payload = Object(value) as VaultPayload;
  const list = payload.profiles?.profiles;
  const known = payload.schemaVersion === 1 || payload.schemaVersion === 2;
  if (!known || payload.profiles?.version !== 1 || !Array.isArray(list)) throw new Error("恢复内容格式无效");
  if (list.length > MAX_SAVED_RECORDS) throw new Error("恢复档案数量超出限制");
  if (JSON.stringify(payload.profiles).length > MAX_STORAGE_CHARS) throw new Error("恢复档案内容过大");
  return payload;
}

export interface MergedList {
  /** the new stored list */
  text: string;
  people: SavedProfile[];
  /** how many of them the backup brought */
  returned: number;
  /** what the new list has no place for, as text: who no longer fits, and what could not be read */
  aside: string;
}

/**
 * A backup's people and the stored ones. Where both have somebody, and where there is no room for all, the backup holds;
 * with `fillGaps` it only adds whom the stored list lacks.
 */
export function mergePayload({ profiles }: VaultPayload, stored: string | null, fillGaps = false): MergedList {
  const local = everybodyIn(stored);
  const backup = everybodyIn(JSON.stringify(profiles));
  const [holding, others] = fillGaps ? [local, backup] : [backup, local];
  const changes = holding.people.map((profile) => ({ kind: "calculated" as const, profile }));
  const people = applyChanges(others.people, changes);
  const homeless = [...backup.people, ...local.people].filter((person) => !people.some((kept) => isSame(kept, person)));
  return {
    text: documentText(people),
    people,
    returned: backup.people.length,
    aside: [...homeless.map((person) => JSON.stringify(person)), backup.unread, local.unread]
      .filter(Boolean)
      .join("\n"),
  };
}
