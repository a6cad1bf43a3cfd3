/*
 * Reads the day's dashboard back out of its rendered elements into a plain record. Two tables map
 * record fields to element ids, and one reader serves both the live page and a detached copy of
 * the initial markup. A missing element reads as empty text or an empty list, so the record keeps
 * its full shape.
 */
import type { DailyDashboardDigest, LunarMansionField } from "../../../contract/fortune.ts";
import { dashboardSection } from "../sky/markup.ts";
import { linesIn, type Part, textIn, textsIn } from "./elements.ts";

/**
 * The Record type makes the compiler demand an id for each lunar mansion field.
 */
const MANSION: Readonly<Record<LunarMansionField, string>> = {
  number: "lunarMansionNumber",
  name: "lunarMansionName",
  score: "lunarMansionScore",
  grade: "lunarMansionGrade",
  ritual: "lunarMansionRitual",
  effect: "lunarMansionEffect",
  reasons: "lunarMansionReasons",
  risk: "lunarMansionRisk",
  materials: "lunarMansionMaterials",
  figure: "lunarMansionFigure",
  inscription: "lunarMansionInscription",
  election: "lunarMansionElection",
  incense: "lunarMansionIncense",
  prayer: "lunarMansionPrayer",
  placement: "lunarMansionPlacement",
  disposal: "lunarMansionDisposal",
  uses: "lunarMansionUses",
  variant: "lunarMansionVariant",
};

const BEST = {
  name: "bestPlanetName",
  score: "bestPlanetScore",
  state: "bestPlanetState",
  rulers: "bestPlanetRulers",
  reasons: "bestPlanetReasons",
};

/**
 * Rituals are read apart from the other texts of the best planet because they form a list, with
 * one line for each child element.
 */
export function readDashboard(page: Part): DailyDashboardDigest {
  return {
    time: textIn(page, "todayDashboardTime"),
    facts: linesIn(page, "todayDashboardFacts"),
    reminder: textIn(page, "planetaryHourReminder"),
    best: { ...textsIn(page, BEST), rituals: linesIn(page, "bestPlanetRituals") },
    lunar: textsIn(page, MANSION),
    planets: linesIn(page, "planetaryStateList"),
    publicEvents: linesIn(page, "publicAspectEvents"),
    personalEvents: linesIn(page, "personalAspectEvents"),
  };
}

/** The dashboard as it reads before its first calculation. */
export function untouchedDashboard(): DailyDashboardDigest {
  // The markup is parsed inside a template, which stays out of the document: ids that also exist
  // on the live page can't be confused with these, and nothing on screen changes.
  const template = document.createElement("template");
  template.innerHTML = dashboardSection().text;
  return readDashboard(template.content);
}
