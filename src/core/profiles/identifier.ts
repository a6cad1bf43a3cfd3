import type { RandomIndex } from "../guardian/vocalize.ts";

interface Chance {
  randomUUID?: () => string;
  randomIndex: RandomIndex;
  /** milliseconds since 1970 and a running number, for platforms without identifiers of their own */
  now: number;
  sequence: number;
}

export function createProfileId({ randomUUID, randomIndex, now, sequence }: Chance): string {
  return `profile-${randomUUID?.() ?? `${now}-${sequence}-${randomIndex(1_000_000_000)}`}`;
}
