/** `VesperVault`: the vault for the shell, which shows it on a screen of its own. */
import { MAX_SAVED_RECORDS } from "../../../contract/profiles.ts";
import type { Vault } from "../../../contract/vault.ts";
import { createRecoveryCode } from "../../../core/vault/code.ts";
import { backupText } from "../../../core/vault/file.ts";
import { supported } from "./backup.ts";
import { mirror, packageInMirror } from "./mirror.ts";
import { backUpByHand } from "./recall.ts";
import { codeToOpen, restore } from "./restore.ts";
import { showCode } from "./screen.ts";
import { storedCode, storedPeople } from "./stored.ts";

/**
 * Gives the shell the same backup and restore steps that the engine page uses, so both work on one
 * stored code and one mirror. The packages themselves are made and opened by the functions it
 * calls.
 */
export const vault: Vault = {
  supported,
  storedCode,
  generateCode: () => createRecoveryCode(crypto),
  status: () => ({
    supported,
    code: storedCode(),
    profiles: Math.min(storedPeople().people.length, MAX_SAVED_RECORDS),
    mirror: mirror.usable,
  }),
  async createBackup(input) {
    const result = await backUpByHand(input?.code);
    // The field takes the code that the backup came out with, since the input may be missing or
    // typed in another form.
    showCode(result.code);
    return result;
  },
  restore,
  async restoreMirror(typed) {
    const code = codeToOpen(typed);
    // With no code at all this still finds the latest package, and `restore` then rejects by
    // asking for the code.
    const backup = await packageInMirror(code);
    if (!backup) throw new Error("当前浏览器没有可用的加密镜像");
    return restore(backup, code);
  },
  text: backupText,
};
