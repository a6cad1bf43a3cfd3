/** Bringing people back from a backup. */
import { CURRENT_PROFILE_KEY, PROFILES_KEY } from "../../../contract/profiles.ts";
import type { VaultBackupFile, VaultPayload, VaultRestoreResult } from "../../../contract/vault.ts";
import { CODE_PATTERN, normalizeCode } from "../../../core/vault/code.ts";
import { backupContext, backupIdOf } from "../../../core/vault/envelope.ts";
import { asBackup, openBackup } from "../../../core/vault/file.ts";
import { mergePayload } from "../../../core/vault/payload.ts";
import { readText, writeText } from "../../../platform/storage.ts";
import { replaceStoredPeople } from "../frame/profiles/replace.ts";
import { supported, takeAsCurrent } from "./backup.ts";
import { mirror, mirrorGet } from "./mirror.ts";
import { saveCode, storedCode } from "./stored.ts";

/** The code that opens a package, or empty: the typed one, else the stored one. */
export function codeToOpen(typed?: unknown): string {
  const code = normalizeCode(typed) || storedCode();
  return CODE_PATTERN.test(code) ? code : "";
}

/** Writes the merged list. The page shows it once it is loaded anew. */
export async function restore(file: unknown, typed?: unknown): Promise<VaultRestoreResult> {
  if (!supported) throw new Error("当前浏览器未开放网页加密能力，打不开恢复包。");
  const code = codeToOpen(typed);
  if (!code) throw new Error("请输入备份时保存的恢复码");
  const backup = asBackup(file);
  const payload = await openBackup(backup, await backupContext(code, crypto), crypto);
  applyPayload(payload);
  // From here on the people are back. Without the code they only have to be backed up by hand.
  saveCode(code);
  takeAsCurrent(backup, code, payload);
  return { profiles: payload.profiles.profiles.length, currentProfileId: payload.currentProfileId };
}

/** The mirror's package for this code: the latest one, unless an earlier one was put aside for it. */
export async function packageInMirror(code: string): Promise<VaultBackupFile | null> {
  const latest = mirror.usable ? await mirrorGet() : null;
  const id = latest && code && (await backupIdOf(code, crypto.subtle));
  return id && id !== latest.backupId ? ((await mirrorGet(id)) ?? latest) : latest;
}

/** Joins a backup with the stored list. `keepCurrent` leaves the person in use in use. */
export function applyPayload(payload: VaultPayload, { keepCurrent = false } = {}): void {
  const stored = readText(PROFILES_KEY);
  const { text, people, returned, aside } = mergePayload(payload, stored);
  if (!returned && payload.profiles.profiles.length) throw new Error("恢复包里的档案无法识别，本机档案没有改动。");
  if (!returned) return;
  if (!replaceStoredPeople(text, stored ?? "", aside)) {
    throw new Error("浏览器存不下恢复的档案，本机档案没有改动。请腾出空间后再试。");
  }
  const isHere = (id: string | null) => people.some((person) => person.id === id);
  const { currentProfileId } = payload;
  if (isHere(currentProfileId) && !(keepCurrent && isHere(readText(CURRENT_PROFILE_KEY)))) {
    writeText(CURRENT_PROFILE_KEY, currentProfileId);
  }
}
