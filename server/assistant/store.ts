/** Answers are kept so that nobody waits, or pays, for the same one twice. Who has the database can't read them. */
import { createCipheriv, createDecipheriv, randomBytes, scrypt } from "node:crypto";
import { promisify } from "node:util";
import type { AiReadingRequest, ReadingAnswer } from "../../src/contract/assistant.ts";
import type { Db } from "../database.ts";

const KEPT_DAYS = 30;
const NONCE_BYTES = 12;
const TAG_BYTES = 16;

/** Where an answer lies, and what opens it. Both come from the whole request, so only the same request finds them. */
export interface Place {
  digest: string;
  key: Buffer;
}

/** Slow on purpose: somebody who guesses at questions gets few guesses. */
export async function placeFor(request: AiReadingRequest): Promise<Place> {
  const bytes = (await promisify(scrypt)(JSON.stringify(request), "ai-reading", 64)) as Buffer;
  return { digest: bytes.subarray(0, 32).toString("hex"), key: bytes.subarray(32) };
}

export function forgetOldAnswers(db: Db, now: Date): void {
  db.prepare("DELETE FROM ai_answers WHERE day < ?").run(dayOf(now, KEPT_DAYS));
}

export function findAnswer(db: Db, { digest, key }: Place): ReadingAnswer | undefined {
  const row = db.prepare("SELECT sealed FROM ai_answers WHERE digest = ?").get(digest) as
    | { sealed: Buffer }
    | undefined;
  return row && JSON.parse(open(row.sealed, key));
}

/** The date is all that is noted of the time: an hour could be matched with a visit. */
export function keepAnswer(db: Db, { digest, key }: Place, now: Date, answer: ReadingAnswer): void {
  db.prepare("INSERT OR REPLACE INTO ai_answers (digest, day, sealed) VALUES (?, ?, ?)").run(
    digest,
    dayOf(now),
    seal(JSON.stringify(answer), key),
  );
}

function dayOf(now: Date, daysBefore = 0): string {
  return new Date(now.getTime() - daysBefore * 86_400_000).toISOString().slice(0, 10);
}

function seal(text: string, key: Buffer): Buffer {
  const nonce = randomBytes(NONCE_BYTES);
  const cipher = createCipheriv("aes-256-gcm", key, nonce);
  const sealed = [cipher.update(text, "utf8"), cipher.final()];
  return Buffer.concat([nonce, cipher.getAuthTag(), ...sealed]);
}

function open(sealed: Buffer, key: Buffer): string {
  const decipher = createDecipheriv("aes-256-gcm", key, sealed.subarray(0, NONCE_BYTES));
  decipher.setAuthTag(sealed.subarray(NONCE_BYTES, NONCE_BYTES + TAG_BYTES));
  return Buffer.concat([decipher.update(sealed.subarray(NONCE_BYTES + TAG_BYTES)), decipher.final()]).toString("utf8");
}
