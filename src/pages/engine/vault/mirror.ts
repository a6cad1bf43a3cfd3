/** The mirror: the latest backup, kept in the browser itself. It outlives the loss of the list, not of the browser. */
import type { VaultBackupFile } from "../../../contract/vault.ts";
import { backupIdOf } from "../../../core/vault/envelope.ts";
import { databasesOffered, type ObjectStore, transact } from "../../../platform/database.ts";

const STORE: ObjectStore = { database: "vesperlantium-vault-v1", store: "backups" };
const LATEST = "latest";

/** Packages that this page has made or opened, by backup id: their people are known, so they may be replaced. */
const known = new Set<string>();

/** Whether this page may use the mirror. Once it has failed, only a new visit tries again. */
export const mirror = { usable: databasesOffered() };

/** The latest backup, or the one under a code's id that was put aside for it. */
async function mirrorGet(key = LATEST): Promise<VaultBackupFile | null> {
  return (await transact(STORE, "readonly", (store) => store.get(key))) ?? null;
}

/** The mirror's package for this code: the latest one, unless an earlier one was put aside for it. */
export async function packageInMirror(code: string): Promise<VaultBackupFile | null> {
  const latest = mirror.usable ? await mirrorGet() : null;
  const id = latest && code && (await backupIdOf(code, crypto.subtle));
  return id && id !== latest.backupId ? ((await mirrorGet(id)) ?? latest) : latest;
}

/**
 * Makes a backup the latest one. A package whose code nobody has entered here may be all that is left of somebody's
 * list: it is put aside under its id. With `alone` nothing earlier stays.
 */
export async function mirrorSet(file: VaultBackupFile, alone = false): Promise<void> {
  const earlier = await mirrorGet();
  await transact(STORE, "readwrite", (store) => {
    if (alone) store.clear();
    else if (earlier?.backupId && !known.has(earlier.backupId)) store.put(earlier, earlier.backupId);
    return store.put(file, LATEST);
  });
  recognise(file);
}

export function recognise({ backupId }: VaultBackupFile): void {
  known.add(backupId);
}
