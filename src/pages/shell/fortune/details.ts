/*
 * Turns one digest into the sections of the day's detailed reading. The builders only return
 * markup and keep no state, so dialog.ts can reuse three of them in another order. Missing values
 * are treated in two ways: a suggestion without a value loses its row, while calendar and advice
 * plates keep their place and show a dash.
 */
import type { DailyDigest } from "../../../contract/fortune.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { fold, kvRow, sectionHead } from "../../../ui/parts.ts";
import { dailyHeroHTML } from "./cards.ts";

/** The whole day under its leaf. */
export function detailsHTML(digest: DailyDigest): Markup {
  return html`<section class="daily">${sectionHead("今日状态与节奏", "DAILY · 原站计算")}
${dailyHeroHTML(digest)}${suggestionsHTML(digest)}${calendarHTML(digest)}${adviceHTML(digest)}${basisHTML(digest)}</section>`;
}

export function suggestionsHTML(digest: DailyDigest): Markup | undefined {
  // The filter at the end drops rows with an empty value, and an empty colour list joins to an
  // empty string, so it goes too. A direction without its mark stands alone with no separator; a
  // mark without a direction gives no row.
  const rows = [
    ["颜色", digest.colors?.join(" · ")],
    ["颜色说明", digest.colorText],
    ["幸运方位", digest.direction && [digest.direction, digest.directionMark].filter(Boolean).join(" · ")],
    ["幸运时间", digest.timeWindow],
    ["关键词", digest.keywords],
    ["配饰", digest.accessory],
    ["食物", digest.food],
    ["随身物", digest.carry],
    ["花与香气", digest.scent],
    ["适合 / 避免", digest.doAvoid],
  ].filter(([, value]) => value);
  // With no row left there is no list at all, so callers must accept undefined.
  if (!rows.length) return undefined;
  return html`<dl class="kv" data-reveal>${rows.map(([key, value]) => kvRow(key, value))}</dl>`;
}

export function calendarHTML({ calendar }: DailyDigest): Markup {
  const plates = [
    ["GREGORIAN DATE", calendar?.gregorian],
    ["CALENDAR OUTPUT", calendar?.lunar],
    ["LUNAR / WEEKDAY", calendar?.weekdayMoon],
  ];
  return html`<div class="calendar" data-reveal>${plates.map(
    ([caption, value]) => html`<p><span class="caps">${caption}</span><b>${value || "—"}</b></p>`,
  )}</div>`;
}

export function adviceHTML({ risk, work, relations, action }: DailyDigest): Markup {
  const plates = [
    ["风险规避", risk],
    ["工作与学业", work],
    ["关系沟通", relations],
    ["行动节奏", action],
  ];
  return html`<div class="advice" data-reveal>${plates.map(
    ([caption, text]) => html`<article><h3>${caption}</h3><p>${text || "—"}</p></article>`,
  )}</div>`;
}

function basisHTML({ calendar, evidence }: DailyDigest): Markup {
  // Either text may be absent; the fold is built even when both are.
  const paragraphs = [calendar?.originalReading, evidence].filter(Boolean);
  return fold("查看本日计算依据", html`${paragraphs.map((text) => html`<p>${text}</p>`)}`, { cls: "daily__basis" });
}
