import { isolated } from "./page.ts";
import { observationLocationForRecord } from "./places/locations.ts";
import type { Followed, Moment, Section } from "./section.ts";
import { state } from "./state.ts";

/** The page's sections as its entry lists them. The frame goes by what they say of themselves and knows none by name. */
export let sections: readonly Section[] = [];

export function furnish(listed: readonly Section[]): void {
  sections = listed;
}

export function momentAt(now = new Date()): Moment {
  const record = state.currentRecord;
  return { record, place: observationLocationForRecord(record), now };
}

/** Draws each section that follows what has changed; one that fails leaves the others standing. */
export function redraw(changed: Followed, now = new Date(), panel?: string): void {
  const moment = momentAt(now);
  for (const { id, panel: home, follows, draw } of sections) {
    if (draw && follows?.includes(changed) && (!panel || panel === home)) isolated(id, () => draw(moment));
  }
}
