/** Members of `VPL_ENGINE` that hand a call on to a module of this page, as long as it is loaded. */
import { published } from "../../../../platform/publish.ts";

// biome-ignore lint/suspicious/noExplicitAny: each module answers for its own types
type Module = Record<string, any>;

/** The module's published object, or the failure that names it. */
export function moduleOf(name: string, title: string): Module {
  const module = published<Module>(name);
  if (!module) throw new Error(`${title}模块未载入`);
  return module;
}

const quiz = () => moduleOf("VesperOccultist", "灵性测试");
const vault = () => moduleOf("VesperVault", "保险箱");
const journal = () => moduleOf("VesperPracticeDB", "实践日志");

export const forwardedMembers = {
  fourWorlds: (name: string) => moduleOf("FourWorldsCore", "生命之树").calculateFourWorlds(name),
  occultistQuiz() {
    const { questions, results } = quiz();
    return { questions, results };
  },
  occultistResult: (answers: string[]) => quiz().calculate(answers),
  vaultStatus: () => vault().status(),
  vaultGenerate: () => vault().generateCode(),
  vaultBackup: async (input: unknown) => vault().createBackup(input),
  vaultRestore: async (file: unknown, code: string) => vault().restore(file, code),
  vaultRestoreMirror: async (code: string) => vault().restoreMirror(code),
  practiceSave: async (input: unknown) => journal().save(input ?? {}),
  practiceRemove: async (id: string) => journal().remove(id),
  practiceTemplates: () => published<Module>("VesperPracticeDB")?.templates ?? {},
  practiceCount: () => 0,
};
