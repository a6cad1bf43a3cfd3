/** What the vault finds in the browser's storage: the recovery code and the people. */
import { CURRENT_PROFILE_KEY, PROFILES_KEY, type SavedProfile } from "../../../contract/profiles.ts";
import { RECOVERY_KEY, type VaultPayload } from "../../../contract/vault.ts";
import { applyChanges } from "../../../core/profiles/document.ts";
import { CODE_PATTERN, normalizeCode } from "../../../core/vault/code.ts";
import { createPayload, everybodyIn } from "../../../core/vault/payload.ts";
import { published } from "../../../platform/publish.ts";
import { readText, writeText } from "../../../platform/storage.ts";

/** The stored recovery code, or empty. */
export function storedCode(): string {
  const code = normalizeCode(readText(RECOVERY_KEY));
  return CODE_PATTERN.test(code) ? code : "";
}

/** False when storage refused. */
export function saveCode(code: string): boolean {
  return readText(RECOVERY_KEY) === code || writeText(RECOVERY_KEY, code);
}

export function storedPeople(): ReturnType<typeof everybodyIn> {
  return everybodyIn(readText(PROFILES_KEY));
}

/** Those whom storage refused: they live in this page only. */
export function unsavedPeople(): SavedProfile[] {
  return published<() => SavedProfile[]>("unsavedPeople")?.() ?? [];
}

/** What a backup made at this moment would hold: everybody, stored or not. */
export function currentPayload(): VaultPayload {
  const changes = unsavedPeople().map((profile) => ({ kind: "calculated" as const, profile }));
  const people = applyChanges(storedPeople().people, changes);
  return createPayload(people, readText(CURRENT_PROFILE_KEY) ?? "", new Date());
}

/** The people of a payload as one text: equal when a backup still fits the stored list. */
export function peopleText({ profiles }: VaultPayload): string {
  return JSON.stringify(profiles.profiles);
}
