/** A backup outside the vault: its record, its text and its name as a file. */
import type { VaultBackupFile, VaultPayload } from "../../contract/vault.ts";
import { type BackupContext, decryptPayload, encryptPayload, validEnvelope } from "./envelope.ts";
import { validatePayload } from "./payload.ts";

const FORMAT = "VESPERLANTIUM_BACKUP";
/** Longer than any backup, in characters and as a file in bytes. */
export const MAX_FILE_LENGTH = 100_000;

export async function sealBackup(
  payload: VaultPayload,
  context: BackupContext,
  crypto: Crypto,
  now: Date,
): Promise<VaultBackupFile> {
  const envelope = await encryptPayload(payload, context, crypto, now);
  // Better no backup than one that nobody can open.
  if (!validEnvelope(envelope)) throw new Error("恢复档案内容过大");
  return { format: FORMAT, schemaVersion: 1, backupId: context.backupId, envelope };
}

export async function openBackup(file: VaultBackupFile, context: BackupContext, crypto: Crypto): Promise<VaultPayload> {
  if (file.backupId !== context.backupId) throw new Error("恢复码与恢复包不匹配");
  return validatePayload(await decryptPayload(file.envelope, context, crypto));
}

/** The record, or the refusal of anything else that is valid JSON. */
export function asBackup(value: unknown): VaultBackupFile {
  const file = Object(value) as VaultBackupFile;
  if (file.format !== FORMAT || file.schemaVersion !== 1 || !validEnvelope(file.envelope)) {
    throw new Error("不是有效的 VESPERLANTIUM 恢复包");
  }
  return file;
}

export function backupText(file: VaultBackupFile): string {
  return JSON.stringify(file);
}

/**
 * Reads a backup that has been kept among notes: they break long lines, turn quotation marks and gather words around
 * it. None of that can be part of a backup's text.
 */
export function parseBackup(text: string): unknown {
  const plain = text.replace(/[\s\u200b-\u200d\u2060]/g, "").replace(/[“”„〝〞＂]/g, '"');
  return JSON.parse(/\{.*\}/.exec(plain)?.[0] ?? plain);
}

export function backupName(now: Date): string {
  return `VESPERLANTIUM-${now.toISOString().slice(0, 10)}.vplbackup`;
}
