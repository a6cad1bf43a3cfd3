/** `VesperPracticeDB`: the journal for the shell, which lists and writes entries of its own. */
import { TEMPLATE_LABELS } from "../../../../content/journal/templates.ts";
import type { AppContext } from "../../../contract/engine.ts";
import type { PracticeEntry, PracticeJournal } from "../../../contract/journal.ts";
import { checkWritten, createEntry, type Written } from "../../../core/journal/entry.ts";
import { published } from "../../../platform/publish.ts";
import { skyNow } from "./sky.ts";
import { addEntry, allEntries, deleteEntry } from "./store.ts";

/** Adds who wrote it and the sky above, and keeps it. Both are had first: a database waits for nothing else. */
export async function keepEntry(written: Written): Promise<PracticeEntry> {
  const context = published<AppContext>("VesperAppContext");
  const profile = context?.getCurrentRecord() ?? null;
  const sky = await skyNow(profile, context?.getObservationLocation() ?? null);
  const entry = createEntry(written, { id: createEntryId(), now: new Date(), profile, sky });
  await addEntry(entry);
  return entry;
}

/** Pages without a secure address have no identifiers of their own. */
function createEntryId(): string {
  const { randomUUID } = (globalThis.crypto ?? {}) as Partial<Crypto>;
  return `journal-${randomUUID ? crypto.randomUUID() : `${Date.now()}-${Math.random().toString(36).slice(2)}`}`;
}

export const practiceJournal: PracticeJournal = {
  templates: Object.freeze(TEMPLATE_LABELS),
  list: allEntries,
  remove: deleteEntry,
  async save(input) {
    const written = { ...input, customFields: [], photos: [] };
    checkWritten(written);
    return keepEntry(written);
  },
};
