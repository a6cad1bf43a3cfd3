/*
 * Turns a guardian record into the texts of the name section, keyed by element id. The
 * placeholders set the shape: the real contents have the same type, so a key added to one must be
 * added to the other. Both the section markup and the later render take their values from here.
 */
import type { GuardianAngelRecord, GuardianPointKey } from "../../../contract/chart.ts";
import { englishTableToHebrew } from "../../../core/guardian/vocalize.ts";
import { html, type Markup } from "../../../ui/html.ts";

/**
 * The Record type demands a label for each point key, so a new key fails type checking until it is
 * named.
 */
const POSITION_LABELS: Record<GuardianPointKey, string> = {
  prenatal: "出生前朔望",
  fortune: "福点",
  ascendant: "上升",
  moon: "月亮",
  sun: "太阳",
};

/** What the section says before there is a name, by element. */
export const NO_NAME = {
  guardianSource: "K11",
  guardianHebrewTableLetters: "—",
  guardianVocalized: "—",
  guardianPositions: html`` as Markup,
  guardianEnglish: "—",
  guardianHebrewTraditionalLetters: "—",
  guardianK11: "K11 —",
};

export function nameContents(guardian: GuardianAngelRecord): typeof NO_NAME {
  return {
    guardianSource: guardian.sheet,
    guardianHebrewTableLetters: guardian.tableHebrewLetters,
    guardianVocalized: guardian.vocalizedName,
    guardianPositions: html`${guardian.points.map(position)}`,
    guardianEnglish: guardian.english,
    guardianHebrewTraditionalLetters: guardian.traditionalHebrewLetters,
    guardianK11: `K11 ${guardian.k11.toUpperCase()} · ${guardian.k12}`,
  };
}

function position({ key, lookup }: GuardianAngelRecord["points"][number]): Markup {
  // Upper case is used both for the Hebrew transliteration and for the code shown beside it.
  const code = lookup.genius.code.toUpperCase();
  return html`<li><span>${POSITION_LABELS[key]}</span><small dir="ltr">${lookup.key}</small><b><span lang="he">${englishTableToHebrew(code)}</span><i> · ${code}</i></b></li>`;
}
