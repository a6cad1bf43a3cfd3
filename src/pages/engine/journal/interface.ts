import type { EngineJournal } from "../../../contract/journal.ts";
import { published } from "../../../platform/publish.ts";
import { moduleOf } from "../frame/interface/module.ts";

const journal = () => moduleOf("VesperPracticeDB", "实践日志");

export const journalMembers: EngineJournal = {
  practiceList: async () => journal().list(),
  practiceSave: async (input) => journal().save(input ?? {}),
  practiceRemove: async (id) => journal().remove(id),
  practiceTemplates: () => published<{ templates?: Record<string, string> }>("VesperPracticeDB")?.templates ?? {},
};
