/*
 * Builds the cards for the day's figure, number and message as HTML strings, for the home page and
 * the dialog alike. Each builder returns an empty string when its data is missing, so callers can
 * join the results without checks. Text from the digest is escaped where it enters a card, because
 * the shared frame inserts its body unchanged.
 */
import type { DailyDigest } from "../../../contract/fortune.ts";
import { esc } from "../../../ui/esc.ts";
import { dailyFigureHTML, dailyFigureLatin, dailyFigurePattern } from "./figure.ts";

/** The day's figure, number and message side by side; each card comes in after its delay in milliseconds. */
export function dailyHeroHTML(digest: DailyDigest): string {
  const figure = dailyFigureCardHTML(digest, 0);
  const number = dailyLuckyCardHTML(digest, 110);
  // Without a figure and a number there is no hero at all, and the summary card inside it is left
  // out too.
  if (!figure && !number) return "";
  return `<div class="daily-hero${figure ? "" : " daily-hero--solo"}">${figure}<div class="daily-side">${number}${dailySummaryCardHTML(digest, 210)}</div></div>`;
}

export function dailyFigureCardHTML(digest: DailyDigest, delay: number): string {
  const code = dailyFigurePattern(digest);
  const dots = dailyFigureHTML(code);
  // The drawn dots decide: a pattern that yields no drawing yields no card.
  if (!dots) return "";
  const latin = dailyFigureLatin(digest);
  return card(
    "daily-figure",
    delay,
    `<p class="caps">GEOMANTIC FIGURE · 今日图形</p>
<h3 class="daily-figure__name">${esc(digest.figureZh.trim() || "今日图形")}${latin ? ` <em>${esc(latin)}</em>` : ""}</h3>
${dots}<small>火 · 风 · 水 · 土 · 四行点阵 ${code}</small>`,
  );
}

export function dailyLuckyCardHTML(digest: DailyDigest, delay: number): string {
  // Escaped once here, since the number goes into an attribute as well as into the text. Blank
  // input ends as an empty string and gives no card.
  const number = esc(digest.number).trim();
  if (!number) return "";
  const roman = esc(digest.numberRoman).trim();
  return card(
    "daily-number",
    delay,
    `<div role="group" aria-label="今日幸运数字 ${number}"><span class="daily-number__halo" aria-hidden="true"></span>${
      roman ? `<i>${roman}</i>` : ""
    }<b>${number}</b><span class="caps">LUCKY NUMBER · 今日幸运数字</span></div>${foldHTML("数字怎么来的", digest.calendar?.numberWhy)}`,
  );
}

export function dailySummaryCardHTML(digest: DailyDigest | undefined, delay: number): string {
  if (!digest) return "";
  const { summary, actionLine, calendar } = digest;
  const text = [summary, actionLine].filter(Boolean).map((line) => `<p>${esc(line)}</p>`);
  // The explanation alone is enough for a card, even when there is neither a summary nor an action
  // line.
  const body = text.join("") + foldHTML("为什么是这个图形", calendar?.figureWhy);
  return body && card("daily-summary", delay, body);
}

/**
 * `body` must already be finished, escaped markup. The delay reaches the stylesheet as --d, for
 * example 110ms.
 */
function card(name: string, delay: number, body: string): string {
  return `<article class="${name}" data-reveal style="--d:${delay}ms">${body}</article>`;
}

/** A closed fold with one explanation; none when there is nothing to explain. */
export function foldHTML(title: string, text: string | undefined): string {
  // Only the text is escaped; the title goes in as it is and must be fixed wording.
  return text ? `<details class="fold"><summary>${title}</summary><p>${esc(text)}</p></details>` : "";
}
