/** Encrypting and opening: a key from the code, and an envelope around the payload. */
import type { VaultEnvelope } from "../../contract/vault.ts";
import { base64url, decodeBase64url } from "../base64url.ts";
import { BACKUP_ID_PREFIX, ENVELOPE_DOMAIN, KEY_SALT } from "./fixed-texts.ts";

const ITERATIONS = 210_000;
const IV_BYTES = 12;
const TAG_BYTES = 16;
const MAX_CIPHERTEXT_CHARS = 90_000;
/** The longest payload whose envelope opens again. */
export const MAX_PAYLOAD_BYTES = (MAX_CIPHERTEXT_CHARS / 4) * 3 - TAG_BYTES;

export interface BackupContext {
  key: CryptoKey;
  /** names the code: every backup made with it carries the same one */
  backupId: string;
}

/**
 * What protects a package are the hundred bits of a generated code. The slow key adds little to them, since the backup's
 * id tells quickly whether a guess is right: a code of one's own making has to be as hard to guess.
 */
export async function backupContext(code: string, { subtle }: Crypto): Promise<BackupContext> {
  const material = await subtle.importKey("raw", utf8(code), "PBKDF2", false, ["deriveKey"]);
  const derivation = { name: "PBKDF2", hash: "SHA-256", salt: utf8(KEY_SALT), iterations: ITERATIONS };
  const aes = { name: "AES-GCM", length: 256 };
  const key = await subtle.deriveKey(derivation, material, aes, false, ["encrypt", "decrypt"]);
  return { key, backupId: await backupIdOf(code, subtle) };
}

export async function backupIdOf(code: string, subtle: SubtleCrypto): Promise<string> {
  const digest = await subtle.digest("SHA-256", utf8(BACKUP_ID_PREFIX + code));
  return Array.from(new Uint8Array(digest), (byte) => byte.toString(16).padStart(2, "0")).join("");
}

export async function encryptPayload(
  payload: object,
  context: BackupContext,
  crypto: Crypto,
  now: Date,
): Promise<VaultEnvelope> {
  const iv = crypto.getRandomValues(new Uint8Array(IV_BYTES));
  const text = utf8(JSON.stringify(payload));
  const encrypted = await crypto.subtle.encrypt(cipher(iv, context), context.key, text);
  return {
    schemaVersion: 1,
    iv: base64url(iv),
    ciphertext: base64url(new Uint8Array(encrypted)),
    updatedAt: now.toISOString(),
  };
}

/** What the envelope holds, not yet checked. Another key or a changed letter makes the platform refuse. */
export async function decryptPayload(envelope: unknown, context: BackupContext, { subtle }: Crypto): Promise<unknown> {
  if (!validEnvelope(envelope)) throw new Error("恢复包格式无效");
  const iv = decodeBase64url(envelope.iv);
  const text = await subtle.decrypt(cipher(iv, context), context.key, decodeBase64url(envelope.ciphertext));
  return JSON.parse(new TextDecoder().decode(text));
}

export function validEnvelope(value: unknown): value is VaultEnvelope {
  const { schemaVersion, iv, ciphertext, updatedAt } = Object(value) as Record<string, unknown>;
  return (
    schemaVersion === 1 &&
    typeof iv === "string" &&
    /^[\w-]{16}$/.test(iv) &&
    typeof ciphertext === "string" &&
    ciphertext.length >= 24 &&
    ciphertext.length <= MAX_CIPHERTEXT_CHARS &&
    /^[\w-]+$/.test(ciphertext) &&
    typeof updatedAt === "string"
  );
}

/** The backup's name is sealed in: under another one, even the right key opens nothing. */
function cipher(iv: Uint8Array<ArrayBuffer>, { backupId }: BackupContext): AesGcmParams {
  return { name: "AES-GCM", iv, tagLength: TAG_BYTES * 8, additionalData: utf8(ENVELOPE_DOMAIN + backupId) };
}

function utf8(text: string): Uint8Array<ArrayBuffer> {
  return new TextEncoder().encode(text) as Uint8Array<ArrayBuffer>;
}
