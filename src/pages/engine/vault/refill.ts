/** At each visit the mirror is compared with the stored list: a lost list comes back, a newer one is backed up. */
import type { VaultPayload } from "../../../contract/vault.ts";
import { backupContext } from "../../../core/vault/envelope.ts";
import { openBackup } from "../../../core/vault/file.ts";
import { published } from "../../../platform/publish.ts";
import { inTurn } from "../../../platform/turns.ts";
import { scheduleBackup } from "./automatic.ts";
import { takeAsCurrent, VAULT_TURN } from "./backup.ts";
import { joinPeople } from "./join.ts";
import { packageInMirror, recognise } from "./mirror.ts";
import { forgetNote, refillDue } from "./refill-note.ts";
import { sayMirrored } from "./screen.ts";
import { currentPayload, peopleText, storedCode, storedPeople } from "./stored.ts";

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
