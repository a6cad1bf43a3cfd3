/*
 * Turns a day's digest into cards for its figure, its number and its summary. Each maker returns
 * undefined when it has nothing to show, and the hero arranges what is left. All go through card,
 * which writes the delay into the --d style property, so that they can appear one after another.
 */
import type { DailyDigest } from "../../../contract/fortune.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { fold } from "../../../ui/parts.ts";
import { dailyFigureHTML, dailyFigureLatin, dailyFigurePattern } from "./figure.ts";

/** The day's figure, number and message side by side; each card comes in after its delay in milliseconds. */
export function dailyHeroHTML(digest: DailyDigest): Markup | undefined {
  const figure = dailyFigureCardHTML(digest, 0);
  const number = dailyLuckyCardHTML(digest, 110);
  // A hero needs a figure or a number; a digest with only a summary gives none.
  if (!figure && !number) return undefined;
  // Without a figure the side column stands alone and the hero is marked as solo.
  return html`<div class="daily-hero${!figure && " daily-hero--solo"}">${figure}<div class="daily-side">${number}${dailySummaryCardHTML(digest, 210)}</div></div>`;
}

export function dailyFigureCardHTML(digest: DailyDigest, delay: number): Markup | undefined {
  const code = dailyFigurePattern(digest);
  const dots = dailyFigureHTML(code);
  // The drawing decides: a pattern that yields no dots gives no card, even if the digest names a
  // figure.
  if (!dots) return undefined;
  const latin = dailyFigureLatin(digest);
  return card(
    "daily-figure",
    delay,
    html`<p class="caps">GEOMANTIC FIGURE · 今日图形</p>
<h3 class="daily-figure__name">${digest.figureZh.trim() || "今日图形"}${latin && html` <em>${latin}</em>`}</h3>
${dots}<small>火 · 风 · 水 · 土 · 四行点阵 ${code}</small>`,
  );
}

export function dailyLuckyCardHTML(digest: DailyDigest, delay: number): Markup | undefined {
  // Made into text before the test, so that a 0 counts as a number: it becomes "0", which is
  // truthy, while null and undefined become "" and give no card.
  const number = String(digest.number ?? "").trim();
  if (!number) return undefined;
  // The Roman form is optional; when it is empty, the card shows the number alone.
  const roman = String(digest.numberRoman ?? "").trim();
  return card(
    "daily-number",
    delay,
    html`<div role="group" aria-label="今日幸运数字 ${number}"><span class="daily-number__halo" aria-hidden="true"></span>${
      roman && html`<i>${roman}</i>`
    }<b>${number}</b><span class="caps">LUCKY NUMBER · 今日幸运数字</span></div>${explain("数字怎么来的", digest.calendar?.numberWhy)}`,
  );
}

export function dailySummaryCardHTML(digest: DailyDigest | undefined, delay: number): Markup | undefined {
  if (!digest) return undefined;
  const { summary, actionLine, calendar } = digest;
  const lines = [summary, actionLine].filter(Boolean);
  const why = explain("为什么是这个图形", calendar?.figureWhy);
  // An explanation is enough for a card, even when both summary and action line are empty.
  if (!lines.length && !why) return undefined;
  return card("daily-summary", delay, html`${lines.map((line) => html`<p>${line}</p>`)}${why}`);
}

function card(name: string, delay: number, body: Markup): Markup {
  return html`<article class="${name}" data-reveal style="--d:${delay}ms">${body}</article>`;
}

/** A closed fold with one explanation; none when there is nothing to explain. */
export function explain(title: string, text: string | undefined): Markup | undefined {
  return text ? fold(title, html`<p>${text}</p>`) : undefined;
}
