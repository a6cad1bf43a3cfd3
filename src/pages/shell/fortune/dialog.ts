/*
 * Shows the day's reading in a modal, from whichever source has it. A digest already in the shared
 * state opens at once; otherwise the engine is asked through openLater, and with neither digest
 * nor bridge the call does nothing. A digest that arrives this way is also handed to the home page
 * before the dialog opens.
 */
import type { DailyDigest } from "../../../contract/fortune.ts";
import { html } from "../../../ui/html.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { closeButton } from "../frame/markup.ts";
import { openLater, openModal } from "../frame/modal.ts";
import { initReveal } from "../frame/reveal.ts";
import { state } from "../frame/state.ts";
import { dailyFigureCardHTML, dailyLuckyCardHTML, dailySummaryCardHTML, explain } from "./cards.ts";
import { indicatorHTML, updateHomeDaily } from "./daily.ts";
import { adviceHTML, calendarHTML, suggestionsHTML } from "./details.ts";

/** Opens the day that was shown last, or asks the engine for one. */
export function openDailyDetail(): void {
  const bridge = engineBridge();
  if (state.daily) dailyModal(state.daily);
  else if (bridge) {
    openLater({
      load: () => bridge.daily(),
      show(digest) {
        updateHomeDaily(digest);
        dailyModal(digest);
      },
      failed: "今日讯息尚未就绪",
    });
  }
}

/** The whole day in a dialog, for places that are not the home page. */
function dailyModal(digest: DailyDigest): void {
  const { overall, metrics, evidence } = digest;
  // An overall of 72 gives "今日状态 72 / 100" as the subtitle; without one the digest's status takes
  // its place.
  openModal({
    kicker: "DAILY · 原站计算",
    title: "今日讯息",
    sub: overall ? `今日状态 ${overall} / 100` : digest.status,
    wide: true,
    body: html`<div class="daily-sheet">${dailyFigureCardHTML(digest, 0)}${dailyLuckyCardHTML(digest, 110)}
<div class="indicators">${metrics.map(indicatorHTML)}</div>${dailySummaryCardHTML(digest, 210)}
${calendarHTML(digest)}${adviceHTML(digest)}${suggestionsHTML(digest)}${explain("查看本日计算依据", evidence)}</div>`,
    footer: closeButton("关闭", "btn"),
    // The calendar, advice and suggestions carry data-reveal and are new to the document, so
    // revealing is set up after mounting.
    onMount: () => initReveal(),
  });
}
