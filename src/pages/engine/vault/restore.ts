/** Bringing people back from a backup. */
import type { VaultRestoreResult } from "../../../contract/vault.ts";
import { CODE_PATTERN, normalizeCode } from "../../../core/vault/code.ts";
import { backupContext } from "../../../core/vault/envelope.ts";
import { asBackup, openBackup } from "../../../core/vault/file.ts";
import { published } from "../../../platform/publish.ts";
import { supported, takeAsCurrent } from "./backup.ts";
import { joinPeople } from "./join.ts";
import { recallMirror } from "./recall.ts";
import { saveCode, storedCode, unsavedPeople } from "./stored.ts";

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
  await recallMirror(code);
  // Whoever lives in this page only would not outlive its loading.
  if (unsavedPeople().length) published<() => boolean>("persistRecords")?.();
  joinPeople(payload);
  // From here on the people are back. Without the code they only have to be backed up by hand.
  saveCode(code);
  takeAsCurrent(backup, code, payload);
  return { profiles: payload.profiles.profiles.length, currentProfileId: payload.currentProfileId };
}
