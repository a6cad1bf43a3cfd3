/**
 * Somebody enters a code that this browser has forgotten, though its mirror has not: the list was lost with the code.
 * Or the list alone has vanished while the page was open. Whoever is in the mirror comes back first, or the next backup
 * would take its place without them.
 */
import type { VaultBackupResult } from "../../../contract/vault.ts";
import { CODE_PATTERN, normalizeCode } from "../../../core/vault/code.ts";
import { backupIdOf } from "../../../core/vault/envelope.ts";
import { createBackup, supported } from "./backup.ts";
import { mirror, packageInMirror } from "./mirror.ts";
import { refillFromMirror } from "./refill.ts";
import { clearedNote, noteRefill, refillDue } from "./refill-note.ts";
import { saveCode, storedCode } from "./stored.ts";

export async function recallMirror(code: string): Promise<void> {
  if (clearedNote() || (code === storedCode() && !refillDue())) return;
  try {
    const file = await packageInMirror(code);
    if (file?.backupId !== (await backupIdOf(code, crypto.subtle)) || !saveCode(code)) return;
    noteRefill();
    await refillFromMirror();
  } catch (fault) {
    console.error("加密镜像读不出来", fault);
    mirror.usable = false; // so it stays as it is until another visit
  }
}

/** A backup with the code that somebody has typed, if any. */
export async function backUpByHand(typed?: unknown): Promise<VaultBackupResult> {
  const code = normalizeCode(typed) || storedCode();
  if (supported && CODE_PATTERN.test(code)) await recallMirror(code);
  return createBackup(code);
}
