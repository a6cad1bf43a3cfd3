/*
 * Turns the fortune panel's elements back into a record. Plain texts come through a table of ids,
 * while scores, metrics and colours are picked out of nested elements, and the calendar part is
 * gathered by a helper. The caller passes null when the panel must not be used, and the same path
 * then yields empty texts, empty lists and zero scores.
 */
import type { DailyCalendarDigest, DailyDigest, DailyTextField } from "../../../contract/fortune.ts";
import { inPart, type Part, textIn, textsIn } from "./elements.ts";

const TEXTS: Readonly<Record<DailyTextField, string>> = {
  date: "fortuneGregorianDate",
  lunar: "fortuneLunarDate",
  weekdayMoon: "fortuneWeekdayMoon",
  colorText: "fortuneColorText",
  summary: "fortuneSummary",
  actionLine: "fortuneActionLine",
  risk: "fortuneRisk",
  work: "fortuneWork",
  relations: "fortuneRelations",
  action: "fortuneAction",
  timeWindow: "fortuneTimeWindow",
  direction: "fortuneDirection",
  directionMark: "fortuneDirectionMark",
  number: "fortuneNumber",
  numberRoman: "fortuneNumberRoman",
  figureZh: "fortuneFigureZh",
  figureName: "fortuneFigureName",
  keywords: "fortuneKeywords",
  accessory: "fortuneAccessory",
  food: "fortuneFood",
  carry: "fortuneCarryItem",
  scent: "fortuneScent",
  doAvoid: "fortuneDoAvoid",
  evidence: "fortuneEvidence",
};

/**
 * The first three ids also stand in the table above, so date, lunar date and weekday appear twice
 * in the result, with equal values.
 */
const CALENDAR = {
  gregorian: "fortuneGregorianDate",
  lunar: "fortuneLunarDate",
  weekdayMoon: "fortuneWeekdayMoon",
  directionWhy: "fortuneDirectionWhy",
  timeWhy: "fortuneTimeWhy",
  numberWhy: "fortuneNumberWhy",
  figureWhy: "fortuneFigureWhy",
  originalReading: "fortuneOriginalReading",
};

/** The fortune panel as a record; without a panel every text is empty. */
export function readFortune(panel: Part): Omit<DailyDigest, "status" | "dashboard"> {
  // Searches at any depth below the element; a missing element gives an empty array.
  const all = (id: string, selector: string) => [...(inPart(panel, id)?.querySelectorAll(selector) ?? [])];
  const text = (element: Element | null) => element?.textContent?.trim() ?? "";
  return {
    ...textsIn(panel, TEXTS),
    overall: numberOf(textIn(panel, "fortuneOverallScore")),
    metrics: all("fortuneMetrics", "article").map((article) => ({
      label: text(article.querySelector("span")),
      score: numberOf(text(article.querySelector("b"))),
      key: text(article.querySelector("small")),
    })),
    colors: all("fortuneColorSwatches", "span").map(text),
    calendar: readCalendar(panel),
  };
}

/**
 * Unlike the plain colour names, swatches are taken from direct children, each with the inline
 * background colour of its marked element. That colour is empty when the mark or the style is
 * missing. The figure is handed over as HTML because its points carry no text.
 */
function readCalendar(panel: Part): DailyCalendarDigest {
  return {
    ...textsIn(panel, CALENDAR),
    figureHTML: inPart(panel, "fortuneFigure")?.innerHTML ?? "",
    colorSwatches: [...(inPart(panel, "fortuneColorSwatches")?.children ?? [])].map((entry) => ({
      label: entry.textContent!.trim(),
      color: entry.querySelector<HTMLElement>("[data-fortune-color]")?.style.backgroundColor ?? "",
    })),
  };
}

/**
 * Text that is not wholly a number counts as 0: "72" gives 72, while "" and "72 分" both give 0.
 */
function numberOf(text: string): number {
  return Number(text) || 0;
}
