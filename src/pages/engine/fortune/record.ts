import type { FortuneTextField, MetricScore } from "../../../contract/fortune.ts";
import { panelRecord } from "../frame/record.ts";

/** The element of each text on the panel. */
export const FORTUNE_IDS: Readonly<Record<FortuneTextField, string>> = {
  date: "fortuneGregorianDate",
  lunar: "fortuneLunarDate",
  weekdayMoon: "fortuneWeekdayMoon",
  direction: "fortuneDirection",
  directionMark: "fortuneDirectionMark",
  directionWhy: "fortuneDirectionWhy",
  timeWindow: "fortuneTimeWindow",
  timeWhy: "fortuneTimeWhy",
  number: "fortuneNumber",
  numberRoman: "fortuneNumberRoman",
  numberWhy: "fortuneNumberWhy",
  figureZh: "fortuneFigureZh",
  figureName: "fortuneFigureName",
  figureWhy: "fortuneFigureWhy",
  keywords: "fortuneKeywords",
  summary: "fortuneSummary",
  actionLine: "fortuneActionLine",
  colorText: "fortuneColorText",
  risk: "fortuneRisk",
  work: "fortuneWork",
  relations: "fortuneRelations",
  action: "fortuneAction",
  accessory: "fortuneAccessory",
  food: "fortuneFood",
  carry: "fortuneCarryItem",
  scent: "fortuneScent",
  doAvoid: "fortuneDoAvoid",
  evidence: "fortuneEvidence",
};

/** What the panel tells of a day. */
export interface ToldDay {
  texts: Record<FortuneTextField, string>;
  overall: number;
  scores: readonly MetricScore[];
  colors: readonly string[];
  pattern: string;
  /** The computed paragraphs, as they were before anybody worded them anew. */
  original: readonly string[];
}

interface FortuneRecord {
  /** the panel's line about itself: whose day it tells, or why it tells none */
  status: string;
  /** whose day it is */
  key: string;
  day: ToldDay | null;
}

export const fortuneRecord = panelRecord<FortuneRecord>("fortune", {
  status: "请先建立或选择一份档案。",
  key: "",
  day: null,
});
