/*
 * Joins the content tables into one list of mansion records when the module loads. The base list
 * sets the order and the length, and each entry takes its rite and its passages from the same
 * position in the other tables, so the tables must stay in step. The steps of a rite, where there
 * are any, become named fields.
 */
import { BASE_MANSIONS } from "../../../content/mansions/base.ts";
import { PASSAGES } from "../../../content/mansions/passages.ts";
import { COURSE_ADDENDA, COURSE_FIGURES, SOURCE_FILES, SUMMARY_TYPE } from "../../../content/mansions/provenance.ts";
import { RITES } from "../../../content/mansions/rites.ts";
import type { LunarMansion, MansionBase, MansionRitual, SourcePassage } from "../../contract/mansions.ts";
import { freezeDeep } from "../freeze.ts";

const ELECTION = "月亮位于本宿；善意用途还应遵循 I.4 的月亮择时通则。";
const DISPOSAL = "提要未另述超出上述携带或放置方式的后续处置。";

/** Mansions 2 and 3: the book announces a figure that the printed page does not show. */
const FIGURE_NOT_PRINTED = [1, 2];

function ritualOf(steps: readonly string[] | null): MansionRitual | null {
  if (!steps) return null;
  const [materials, figure, inscription, ...rest] = steps as [string, string, string, ...string[]];
  // Seven steps bring their own election in fourth place. A list of six gets the general ELECTION
  // text there, so its last three steps still land on incense, prayer and placement.
  const [election, incense, prayer, placement] = (steps.length === 7 ? rest : [ELECTION, ...rest]) as [
    string,
    string,
    string,
    string,
  ];
  return { materials, figure, inscription, election, incense, prayer, placement, disposal: DISPOSAL };
}

function mansion(base: MansionBase, index: number): LunarMansion {
  const { uses, ritual, risk, missingText = false } = RITES[index]!;
  const { i4Latin, i4Zh, iv9Latin, iv9Zh } = PASSAGES[index]!;
  const missingFigure = FIGURE_NOT_PRINTED.includes(index);
  const verifiedAgainst = SOURCE_FILES.picatrixLatin.sha256;
  const primarySources: [SourcePassage, SourcePassage] = [
    {
      type: SUMMARY_TYPE,
      chapter: "I.4",
      citation: "Picatrix I.4, pp. 14-24",
      original: i4Latin,
      translation: i4Zh,
      verifiedAgainst,
      missingText: false,
    },
    {
      type: SUMMARY_TYPE,
      chapter: "IV.9",
      citation: "Picatrix IV.9, pp. 228-234",
      original: iv9Latin,
      translation: iv9Zh,
      verifiedAgainst,
      missingText,
      missingFigure,
    },
  ];
  // The uses and risk categories are copied, so these arrays belong to this record alone, while
  // courseAddenda and figures are the same objects in each mansion.
  return {
    ...base,
    effect: uses.join("；"),
    uses: [...uses],
    ritual: ritualOf(ritual),
    primarySources,
    courseAddenda: COURSE_ADDENDA,
    figures: COURSE_FIGURES,
    risk: { level: risk[0], categories: [...risk[1]] },
    missingText,
    missingFigure,
    historical: iv9Zh,
    latin: iv9Latin,
  };
}

/** Mansion 1 begins at 0° Aries. */
export const MANSIONS: readonly LunarMansion[] = freezeDeep(BASE_MANSIONS.map(mansion));
