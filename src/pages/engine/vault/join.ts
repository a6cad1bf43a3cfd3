/** The one place where people from a backup come into the stored list. */
import { CURRENT_PROFILE_KEY, PROFILES_KEY } from "../../../contract/profiles.ts";
import type { VaultPayload } from "../../../contract/vault.ts";
import { mergePayload } from "../../../core/vault/payload.ts";
import { readText, writeText } from "../../../platform/storage.ts";
import { replaceStoredPeople } from "../frame/profiles/replace.ts";

/** Joins a backup with the stored list. With `fillGaps` everybody stored stays as they are, and the person in use in use. */
export function joinPeople(payload: VaultPayload, { fillGaps = false } = {}): void {
  const stored = readText(PROFILES_KEY);
  const { text, people, returned, aside } = mergePayload(payload, stored, fillGaps);
  if (!returned && payload.profiles.profiles.length) throw new Error("恢复包里的档案无法识别，本机档案没有改动。");
  if (!returned) return;
  if (!replaceStoredPeople(text, stored ?? "", aside)) {
    throw new Error("浏览器存不下恢复的档案，本机档案没有改动。请腾出空间后再试。");
  }
  const isHere = (id: string | null) => people.some((person) => person.id === id);
  const { currentProfileId } = payload;
  if (isHere(currentProfileId) && !(fillGaps && isHere(readText(CURRENT_PROFILE_KEY)))) {
    writeText(CURRENT_PROFILE_KEY, currentProfileId);
  }
}
