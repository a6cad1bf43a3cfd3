/*
 * Puts a mansion reading into a card that is already on the page. The reading is first turned into
 * one text for each field, which goes to the element that MANSION_IDS names; the range, the
 * sources and the addenda are then written separately. Notes are shown or hidden to suit the
 * reading, and the card itself appears last.
 */
import { COMMON_SOURCES } from "../../../../content/mansions/common.ts";
import type { CourseAddendum, LunarMansionField, LunarMansionReading } from "../../../contract/mansions.ts";
import { shortDegree } from "../../../core/mansions/degree.ts";
import { mansionTexts } from "../../../core/mansions/texts.ts";
import { find } from "../frame/elements.ts";
import { createTextElement } from "../frame/page.ts";
import { MANSION_IDS } from "./rows.ts";

/** Fills a part that a page may do without. */
function fill(id: string, text: string): void {
  const element = find(id);
  if (element) element.textContent = text;
}

/**
 * Like `fill`, this passes over an element that the page doesn't have, so one renderer serves
 * cards with fewer parts.
 */
const shown = (id: string, visible: boolean) => {
  const element = find(id);
  if (element) element.hidden = !visible;
};

function addendum({ source, title, text, kind, risk }: CourseAddendum): HTMLElement {
  const section = document.createElement("section");
  section.className = "mansion__passage";
  section.append(
    createTextElement("h5", "", `${source} · ${title}`),
    createTextElement("p", "", text),
    createTextElement("small", "", `${kind}；${risk}`),
  );
  return section;
}

/** Shows a reading on the card of the day. */
export function renderMansion(reading?: LunarMansionReading | null): void {
  const card = find("lunarMansionToday");
  // Without a reading the card stays as it was: hidden if it was never filled, otherwise with its
  // earlier texts.
  if (!card || !reading) return;

  const texts = mansionTexts(reading);
  for (const [field, id] of Object.entries(MANSION_IDS)) fill(id, texts[field as LunarMansionField]);
  const range = `${shortDegree(reading.start)}–${shortDegree(reading.end)}`;
  fill("lunarMansionRange", `${range} · 月亮 ${shortDegree(reading.longitude)}`);

  // The order matters: I.4 has to come first and IV.9 second, as nothing here checks which source
  // is which.
  const [i4, iv9] = reading.primarySources;
  fill("lunarMansionI4Zh", i4.translation);
  fill("lunarMansionIV9Zh", iv9.translation);
  fill("lunarMansionI4Latin", i4.original);
  fill("lunarMansionIV9Latin", iv9.original);
  fill("lunarMansionCommonZh", `${COMMON_SOURCES.i4.zh}\n\n${COMMON_SOURCES.iv9.zh}`);
  fill("lunarMansionCommonLatin", `${COMMON_SOURCES.i4.latin}\n\n${COMMON_SOURCES.iv9.latin}`);

  // The warning doesn't depend on the reading, unlike the three notes after it.
  shown("lunarMansionRisk", true);
  shown("lunarMansionSteps", reading.ritual !== null);
  shown("lunarMansionMissing", reading.missingText);
  shown("lunarMansionMissingFigure", reading.missingFigure);

  const addenda = find("lunarMansionCourseAddenda");
  // Filled once only, so that rendering again doesn't repeat the sections. Those of the first
  // reading stay.
  if (addenda && !addenda.childElementCount) addenda.append(...reading.courseAddenda.map(addendum));
  card.hidden = false;
}
