/** Backups that nobody has to think of: after every change, and for what an earlier visit left undone. */
import { createBackup } from "./backup.ts";
import { clearedNote, refillDue } from "./refill-note.ts";
import { runBackup, screen } from "./screen.ts";
import { storedCode, storedPeople } from "./stored.ts";

/** Several changes in a row are one backup. */
const QUIET_MS = 1200;
let timer: ReturnType<typeof setTimeout> | undefined;

export function scheduleBackup(): void {
  if (!storedCode()) return;
  clearTimeout(timer);
  timer = setTimeout(() => {
    if (screen.busy) scheduleBackup();
    else if (worthKeeping()) void runBackup(() => createBackup(storedCode()));
  }, QUIET_MS);
}

/** An earlier backup is not given up for an empty list, unless somebody emptied it, nor for one that can't be read. */
function worthKeeping(): boolean {
  const { people, unread } = storedPeople();
  if (unread) return false;
  return Boolean(clearedNote()) || (people.length > 0 && !refillDue());
}
