/** The vault as the engine hands it to other pages: saved people, encrypted under a recovery code. */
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
  /** The encrypted record, as it is written into the person's file. */
  file: object;
  code: string;
  mirrored: boolean;
  profiles: number;
}

export interface VaultRestoreResult {
  profiles: number;
  currentProfileId: string;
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
