/** The operations of `VPL_ENGINE` whose modules the page doesn't have yet: each call is refused with the module's name. */
import type { PracticeEntrySummary } from "../../../contract/journal.ts";
import { moduleOf } from "../frame/interface/forwarded.ts";

const missing = (title: string) => (): never => {
  throw new Error(`${title}模块未载入`);
};

export const planetarySquares = missing("幻方");
export const practiceList = async (): Promise<PracticeEntrySummary[]> =>
  moduleOf("VesperPracticeDB", "实践日志").list();
