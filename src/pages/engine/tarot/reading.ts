/** The reading below the table. */
import type { TarotInterpretation } from "../../../contract/tarot.ts";
import { withRankNames } from "../../../core/tarot/ranks.ts";
import { fill, html } from "../../../ui/html.ts";
import { byId, find, setText } from "../frame/elements.ts";
import { prefersReducedMotion } from "../frame/page.ts";

/**
 * Shows an interpretation in the reading's section, or empties and hides it. The suffixes complete
 * the ids that clearing goes through, so a new text field belongs in this list too.
 */
const TEXTS = ["Title", "Analysis", "Advice", "Count", "Evidence", "Quality"];

export function clearReading(): void {
  byId("tarotReading").hidden = true;
  for (const text of TEXTS) setText(`tarotReading${text}`, "");
}

export function showReading(reading: TarotInterpretation, spreadLabel: string): void {
  const { topic, analysis, advice, analysisChars, totalChars, readingPlan, quality } = reading;
  setText("tarotReadingTitle", `${topic.label} · ${spreadLabel}`);
  setText("tarotReadingAnalysis", analysis);
  // Only the advice has its rank names put in; the analysis is shown as it came.
  setText("tarotReadingAdvice", withRankNames(advice));
  setText("tarotReadingCount", `牌面摘要 ${analysisChars} 字 · 全文约 ${totalChars} 字`);
  fill(byId("tarotReadingEvidence"), html`${readingPlan.evidence_trace.map((line) => html`<li>${line}</li>`)}`);
  setText("tarotReadingQuality", `代表性检查 ${quality.total}/12：牌位职责、组合机制、现实核对与证据追溯已分开。`);
  const room = byId("tarotReading");
  // Questions about a reading go to the page's assistant; not every page has one.
  const ask = room.querySelector<HTMLElement>(".told__ask");
  if (ask) ask.hidden = !find("zevavedLauncher");
  room.hidden = false;
  // Comes after unhiding, since a hidden element can't take focus. The focus itself doesn't
  // scroll, which leaves the movement to the next line.
  byId("tarotReadingTitle").focus({ preventScroll: true });
  room.scrollIntoView({ block: "nearest", behavior: prefersReducedMotion() ? "auto" : "smooth" });
}
