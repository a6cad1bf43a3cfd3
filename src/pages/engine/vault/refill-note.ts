/**
 * What this browser knows about a lost list, between one visit and the next: whether its people are still to come back
 * from the mirror, or must not, because they were cleared on purpose.
 */
import { readText, removeText, writeText } from "../../../platform/storage.ts";
import { storedCode, storedPeople } from "./stored.ts";

const KEY = "vesperlantium-vault-refill-v1";
const DUE = "due";

/** Asked when the page loads. Somebody who is saved a moment later must not make the others forgotten. */
export function noteLostList(): void {
  if (!readText(KEY) && nobodyStored() && storedCode()) noteRefill();
}

export function noteRefill(): void {
  writeText(KEY, DUE);
}

/** From now on nothing comes back until a backup made after this moment has taken the mirror's place. */
export function noteCleared(now: Date): void {
  if (storedCode()) writeText(KEY, `cleared ${now.toISOString()}`);
}

export function refillDue(): boolean {
  const note = readText(KEY);
  return note === DUE || (!note && nobodyStored());
}

/** When the people were cleared, while the mirror may still hold them; else empty. */
export function clearedNote(): string {
  const note = readText(KEY) ?? "";
  return note === DUE ? "" : note;
}

/** Another note may have been written meanwhile; that one stays. */
export function forgetNote(note = DUE): void {
  if (readText(KEY) === note) removeText(KEY);
}

/** A text that can't be read is no empty list. */
function nobodyStored(): boolean {
  const { people, unread } = storedPeople();
  return !people.length && !unread;
}
