/*
 * Passes the engine's vault calls on to VesperVault, looked up anew at each call rather than when
 * the module loads.
 */
import type { EngineVault } from "../../../contract/vault.ts";
import { moduleOf } from "../frame/interface/module.ts";

const vault = () => moduleOf("VesperVault", "保险箱");

export const vaultMembers: EngineVault = {
  vaultStatus: () => vault().status(),
  vaultGenerate: () => vault().generateCode(),
  // Being async, this turns a throw from the lookup into a rejected promise.
  vaultBackup: async (input) => vault().createBackup(input),
  vaultRestore: async (file, code) => vault().restore(file, code),
  vaultRestoreMirror: async (code) => vault().restoreMirror(code),
};
