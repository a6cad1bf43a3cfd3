/** The vault: saved people, encrypted under a recovery code that only they hold. */
import type { SavedProfile } from "./profiles.ts";

/** The recovery code as text. Automatic backups, the shell and the move to another address read it. */
export const RECOVERY_KEY = "vesperlantium-vault-recovery-v1";

/** Sent on the shell's window when people whose list was lost came back from the browser's own copy. */
export const PEOPLE_RETURNED = "vesperlantium:people-returned";

/** What is encrypted. Version 1 reads like version 2. */
export interface VaultPayload {
  schemaVersion: 1 | 2;
  profiles: { version: 1; profiles: SavedProfile[] };
  /** or empty */
  currentProfileId: string;
  savedAt: string;
}

export interface VaultEnvelope {
  schemaVersion: 1;
  /** both as base64url */
  iv: string;
  ciphertext: string;
  updatedAt: string;
}

/** A backup as it lies in a file, in a pasted text and in the browser's own copy. */
export interface VaultBackupFile {
  format: "VESPERLANTIUM_BACKUP";
  schemaVersion: 1;
  /** names the code, not the backup */
  backupId: string;
  envelope: VaultEnvelope;
}

export interface VaultStatus {
  /** Whether the browser offers the encryption that the vault needs. */
  supported: boolean;
  /** The stored recovery code, or empty. */
  code: string;
  profiles: number;
  /** Whether the browser can keep a copy of its own. */
  mirror: boolean;
}

export interface VaultBackupResult {
  file: VaultBackupFile;
  code: string;
  mirrored: boolean;
  profiles: number;
}

export interface VaultRestoreResult {
  profiles: number;
  currentProfileId: string;
}

/** The vault's published object, `VesperVault`. */
export interface Vault {
  supported: boolean;
  storedCode(): string;
  /** Nothing is stored before a backup is made with it. */
  generateCode(): string;
  status(): VaultStatus;
  createBackup(input?: { code?: string }): Promise<VaultBackupResult>;
  /** Writes the merged list; the caller loads the page anew. */
  restore(file: unknown, code?: string): Promise<VaultRestoreResult>;
  restoreMirror(code?: string): Promise<VaultRestoreResult>;
  text(file: VaultBackupFile): string;
}

/** The members of `VPL_ENGINE` that reach the vault. */
export interface EngineVault {
  vaultStatus(): VaultStatus;
  vaultGenerate(): string;
  /** Without a code the vault takes its stored one, else a new one. */
  vaultBackup(input?: { code?: string }): Promise<VaultBackupResult>;
  vaultRestore(file: unknown, code: string): Promise<VaultRestoreResult>;
  vaultRestoreMirror(code: string): Promise<VaultRestoreResult>;
}
