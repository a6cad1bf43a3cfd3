/** Making a backup. */
import type { VaultBackupFile, VaultBackupResult, VaultPayload } from "../../../contract/vault.ts";
import { CODE_PATTERN, createRecoveryCode, normalizeCode } from "../../../core/vault/code.ts";
import { backupContext } from "../../../core/vault/envelope.ts";
import { sealBackup } from "../../../core/vault/file.ts";
import { askForLastingStorage } from "../../../platform/database.ts";
import { inTurn } from "../../../platform/turns.ts";
import { mirror, mirrorSet } from "./mirror.ts";
import { clearedNote, forgetNote } from "./refill-note.ts";
import { currentPayload, peopleText, saveCode, storedCode, storedPeople } from "./stored.ts";

/** One page after the other takes the list and writes the mirror: so the newest list is written last. */
export const VAULT_TURN = "vesperlantium-vault";

/** The package that this page made or found last, with what it was made from. */
let current: { file: VaultBackupFile; code: string; people: string } | undefined;

/** The current package, as long as it belongs to the code and to the people as they are stored now. */
export function currentFile(code: string): VaultBackupFile | undefined {
  return current?.code === code && current.people === peopleText(currentPayload()) ? current.file : undefined;
}

export function takeAsCurrent(file: VaultBackupFile, code: string, payload: VaultPayload): void {
  current = { file, code, people: peopleText(payload) };
}

/** Whether this browser offers the encryption that the vault needs; an unsafe connection does without it. */
export const supported = Boolean(globalThis.crypto?.subtle && globalThis.TextEncoder && globalThis.TextDecoder);

/** With the typed code, else the stored one, else a new one. */
export async function createBackup(typed?: unknown): Promise<VaultBackupResult> {
  if (!supported) throw new Error("当前浏览器未开放网页加密能力，无法建立保险箱");
  const code = normalizeCode(typed) || storedCode() || createRecoveryCode(crypto);
  if (!CODE_PATTERN.test(code)) throw new Error("恢复码格式不正确");
  askForLastingStorage();
  const context = await backupContext(code, crypto);
  return inTurn(VAULT_TURN, async () => {
    const cleared = clearedNote();
    const { people, unread } = storedPeople();
    if (unread && !people.length) throw new Error("本机档案现在读不出来，所以没有备份；以前的备份都还在。");
    const payload = currentPayload();
    const file = await sealBackup(payload, context, crypto, new Date());
    // The code comes first: the mirror holds no package whose code this browser doesn't know. Where storage refuses it,
    // the package itself is all the more needed.
    const mirrored = saveCode(code) && (await intoMirror(file, Boolean(cleared)));
    if (mirrored && cleared) forgetNote(cleared);
    takeAsCurrent(file, code, payload);
    return { file, code, mirrored, profiles: payload.profiles.profiles.length };
  });
}

async function intoMirror(file: VaultBackupFile, alone: boolean): Promise<boolean> {
  if (!mirror.usable) return false;
  try {
    await mirrorSet(file, alone);
  } catch (fault) {
    console.error("加密镜像没有写入", fault);
    mirror.usable = false;
  }
  return mirror.usable;
}
