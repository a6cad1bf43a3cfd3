/*
 * Passes the shell's journal calls on to the published journal, which is looked up at each call
 * and so may arrive after this module.
 */
import type { EngineJournal, PracticeJournal } from "../../../contract/journal.ts";
import { newestFirst, summaryOf } from "../../../core/journal/reading.ts";
import { published } from "../../../platform/publish.ts";
import { moduleOf } from "../frame/interface/module.ts";

const journal = () => moduleOf<PracticeJournal>("VesperPracticeDB", "实践日志");

export const journalMembers: EngineJournal = {
  practiceList: async () => newestFirst(await journal().list()).map(summaryOf),
  practiceSave: async (input) => journal().save(input ?? {}),
  practiceRemove: async (id) => journal().remove(id),
  // Gives an empty object while no journal is published.
  practiceTemplates: () => published<PracticeJournal>("VesperPracticeDB")?.templates ?? {},
};
