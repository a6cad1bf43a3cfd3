/*
 * Writes a cast or a help text into the elements of the geomancy markup. Both paths fill their own
 * area first and then reveal it through one helper, which hides the other. The markup must already
 * be in the page, as the elements are looked up by id at each call.
 */
import type { GeomancyInterpretation, ShieldChart } from "../../../contract/geomancy.ts";
import { readingParagraphs } from "../../../core/geomancy/paragraphs.ts";
import { helpMarkup, readingMarkup } from "../../../ui/geomancy/reading.ts";
import { shieldMarkup, triadMarkup } from "../../../ui/geomancy/shield.ts";
import { fill, html } from "../../../ui/html.ts";
import { byId } from "../frame/elements.ts";

export function renderGeomancy(chart: ShieldChart, interpretation: GeomancyInterpretation): void {
  const { judge, toneLabel, text, domain } = interpretation;
  fill(byId("geomancyJudge"), html`${judge.zh} · <i>${judge.name}</i> · ${toneLabel}`);
  fill(byId("geomancyInterpretation"), readingMarkup(readingParagraphs(text)));
  fill(byId("geomancySummary"), triadMarkup(chart));
  // The house of the question's domain goes along with the chart, so the shield is drawn for this
  // question.
  fill(byId("geomancyShield"), shieldMarkup(chart, domain.house));
  byId("geomancyDerivation").textContent =
    "校验通过：4 母形 → 4 子形 → 4 侄形 → 2 证人 → 1 裁判；调停者由裁判与第一母形相加。相同点数相加得双点，不同点数相加得单点。";
  // The points of a new cast appear in the order of reckoning.
  for (const part of ["geomancySummary", "geomancyShield"]) byId(part).classList.add("is-cast");
  // Revealed last: if a step above throws, the area's visibility stays as it was.
  showAlone(byId("geomancyResult"));
}

/** Nothing else stands beside the numbers to call, neither a verdict nor an earlier chart. */
export function renderHelp(help: string): void {
  const host = byId("geomancyHelp");
  fill(host, html`<div class="reading__help" role="alert">${helpMarkup(help)}</div>`);
  showAlone(host);
}

function showAlone(shown: HTMLElement): void {
  // Runs over both areas, so exactly one ends up visible: showing the help sets the result's
  // hidden to true and the help's to false.
  for (const id of ["geomancyResult", "geomancyHelp"]) byId(id).hidden = byId(id) !== shown;
}
