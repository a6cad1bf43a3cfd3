/*
 * Shows a daily digest in a wide dialog, put together from the same card, metric and detail
 * builders as the home page. It only reads the digest it is given and asks the engine for nothing.
 */
import type { DailyDigest } from "../../../contract/fortune.ts";
import { openModal } from "../modal.ts";
import { initReveal } from "../reveal.ts";
import { dailyFigureCardHTML, dailyLuckyCardHTML, dailySummaryCardHTML, foldHTML } from "./cards.ts";
import { indicatorHTML } from "./daily.ts";
import { adviceHTML, calendarHTML, suggestionsHTML } from "./details.ts";

/** The whole day in a dialog, for places that are not the home page. */
export function dailyModal(digest: DailyDigest | undefined): void {
  // Callers may pass a day that has not been loaded yet; then no dialog opens.
  if (!digest) return;
  const { overall, metrics, evidence } = digest;
  openModal({
    kicker: "DAILY · 原站计算",
    title: "今日讯息",
    sub: overall ? `今日状态 ${overall} / 100` : digest.status,
    wide: true,
    body: `<div class="daily-sheet">${dailyFigureCardHTML(digest, 0)}${dailyLuckyCardHTML(digest, 110)}
<div class="indicators">${metrics.map(indicatorHTML).join("")}</div>${dailySummaryCardHTML(digest, 210)}
${calendarHTML(digest)}${adviceHTML(digest)}${suggestionsHTML(digest)}${foldHTML("查看本日计算依据", evidence)}</div>`,
    footer: `<button class="btn" type="button" data-modal-close>关闭</button>`,
    // The cards exist only once the dialog is on the page, so the reveal is set up on mounting and
    // not before.
    onMount: () => initReveal(),
  });
}
