/** At each visit the mirror is compared with the stored list: a lost list comes back, a newer one is backed up. */
import type { VaultBackupResult, VaultPayload } from "../../../contract/vault.ts";
import { CODE_PATTERN, normalizeCode } from "../../../core/vault/code.ts";
import { backupContext, backupIdOf } from "../../../core/vault/envelope.ts";
import { openBackup } from "../../../core/vault/file.ts";
import { published } from "../../../platform/publish.ts";
import { inTurn } from "../../../platform/turns.ts";
import { scheduleBackup } from "./automatic.ts";
import { createBackup, supported, takeAsCurrent, VAULT_TURN } from "./backup.ts";
import { joinPeople } from "./join.ts";
import { mirror, packageInMirror, recognise } from "./mirror.ts";
import { clearedNote, forgetNote, noteRefill, refillDue } from "./refill-note.ts";
import { sayMirrored } from "./screen.ts";
import { currentPayload, peopleText, saveCode, storedCode, storedPeople } from "./stored.ts";

/** Rejects when the mirror can't be read. */
export async function refillFromMirror(): Promise<void> {
  const lost = refillDue();
  await inTurn(VAULT_TURN, async () => {
    const payload = await openMirror();
    // Asked only now: another page may have been quicker, or somebody has cleared the people meanwhile.
    if (payload && refillDue()) joinPeople(payload, { fillGaps: true });
    forgetNote();
    if (payload && peopleText(payload) === peopleText(currentPayload())) sayMirrored();
    // Somebody may have been saved on an earlier visit that ended before its backup.
    else scheduleBackup();
  });
  if (lost && storedPeople().people.length) await published<() => Promise<void>>("showReturnedPeople")?.();
}

/**
 * Somebody enters a code that this browser has forgotten, though its mirror has not: the list was lost with the code.
 * Whoever is in the mirror comes back first, or the next backup would take its place without them.
 */
export async function recallMirror(code: string): Promise<void> {
  if (code === storedCode() || clearedNote()) return;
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
  const code = normalizeCode(typed);
  if (supported && CODE_PATTERN.test(code)) await recallMirror(code);
  return createBackup(code);
}

/** What the stored code opens in the mirror, if anything. */
async function openMirror(): Promise<VaultPayload | undefined> {
  const code = storedCode();
  const file = await packageInMirror(code);
  const context = file && (await backupContext(code, crypto));
  if (!file || !context || file.backupId !== context.backupId) return undefined;
  try {
    const payload = await openBackup(file, context, crypto);
    recognise(file);
    takeAsCurrent(file, code, payload);
    return payload;
  } catch (fault) {
    // With the list intact a damaged mirror needs no words: the next backup replaces it.
    const due = refillDue();
    forgetNote();
    if (due) throw fault;
    return undefined;
  }
}
