/** What the profile rules need of this page: its clock, its places and its chance. */
import { calculateGuardianAngel } from "../../../../core/guardian/name.ts";
import { randomIndexFrom } from "../../../../core/guardian/vocalize.ts";
import { createProfileId as createId } from "../../../../core/profiles/identifier.ts";
import type { NameGuardian } from "../../../../core/profiles/record.ts";
import type { ReadingContext } from "../../../../core/profiles/saved.ts";
import { resolveLocation } from "../places/locations.ts";
import { state } from "../state.ts";

/**
 * Draws from the browser's crypto object and is also given `Math.random`, for contexts where
 * `crypto` is absent.
 */
export const randomIndex = randomIndexFrom(globalThis.crypto, Math.random);

/** The device's local date as YYYY-MM-DD. */
export function localDateValue(instant: Date = new Date()): string {
  // Local getters are used, and months count from 0: month 2, day 5 becomes "-03-05".
  const twoDigits = (value: number) => String(value).padStart(2, "0");
  return `${instant.getFullYear()}-${twoDigits(instant.getMonth() + 1)}-${twoDigits(instant.getDate())}`;
}

/**
 * Both values come from one instant, so `now` and `today` can't fall on different sides of
 * midnight.
 */
export function readingContext(now = new Date()): ReadingContext {
  return { now: now.getTime(), today: localDateValue(now), resolveLocation };
}

export const nameGuardian: NameGuardian = (chart, kept) => calculateGuardianAngel(chart, kept, randomIndex);

export function createProfileId(): string {
  // Raised before the id is made, so two ids asked for in the same millisecond still get different
  // sequence numbers.
  state.recordSequence += 1;
  return createId({
    // Only a secure page has it.
    randomUUID: (globalThis.crypto as Partial<Crypto> | undefined)?.randomUUID && (() => crypto.randomUUID()),
    randomIndex,
    now: Date.now(),
    sequence: state.recordSequence,
  });
}
