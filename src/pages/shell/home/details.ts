/*
 * Renders the detailed section under the home page's daily summary: hero cards, suggestions,
 * calendar, advice and the basis of the reading. renderHomeDailyDetails joins the strings and
 * replaces the whole host in one go. The builders for suggestions, calendar and advice are
 * exported because the dialog shows the same parts. Values from the digest are escaped as they are
 * inserted.
 */
import type { DailyDigest } from "../../../contract/fortune.ts";
import { esc } from "../../../ui/esc.ts";
import { $ } from "../dom.ts";
import { kvRow, sectionHead } from "../markup.ts";
import { initReveal } from "../reveal.ts";
import { dailyHeroHTML } from "./cards.ts";

export function renderHomeDailyDetails(digest: DailyDigest): void {
  const host = $("#homeDailyDetail");
  if (!host) return;
  host.innerHTML = `<section class="daily">${sectionHead("今日状态与节奏", "DAILY · 原站计算")}
${dailyHeroHTML(digest)}${suggestionsHTML(digest)}${calendarHTML(digest)}${adviceHTML(digest)}${basisHTML(digest)}</section>`;
  // Has to follow the assignment above, since the elements marked data-reveal do not exist before
  // it.
  initReveal();
}

export function suggestionsHTML(digest: DailyDigest): string {
  // Label and value in the order shown. Rows without a value are filtered out, and the direction
  // gets its mark only when there is a direction at all.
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
  // An empty list is left out altogether instead of leaving a bare frame.
  if (!rows.length) return "";
  return `<dl class="kv" data-reveal>${rows.map(([key, value]) => kvRow(key!, esc(value))).join("")}</dl>`;
}

export function calendarHTML({ calendar }: DailyDigest): string {
  // All three plates stay even when the calendar is missing; a dash fills the gap, so the grid
  // keeps its shape.
  const plates = [
    ["GREGORIAN DATE", calendar?.gregorian],
    ["CALENDAR OUTPUT", calendar?.lunar],
    ["LUNAR / WEEKDAY", calendar?.weekdayMoon],
  ];
  return `<div class="calendar" data-reveal>${plates
    .map(([caption, value]) => `<p><span class="caps">${caption}</span><b>${esc(value || "—")}</b></p>`)
    .join("")}</div>`;
}

export function adviceHTML({ risk, work, relations, action }: DailyDigest): string {
  const plates = [
    ["风险规避", risk],
    ["工作与学业", work],
    ["关系沟通", relations],
    ["行动节奏", action],
  ];
  // As with the calendar, an absent text becomes a dash and its heading remains.
  return `<div class="advice" data-reveal>${plates
    .map(([caption, text]) => `<article><h3>${caption}</h3><p>${esc(text || "—")}</p></article>`)
    .join("")}</div>`;
}

function basisHTML({ calendar, evidence }: DailyDigest): string {
  // Either source may be missing. The fold itself is still drawn, then with fewer paragraphs or
  // none.
  const paragraphs = [calendar?.originalReading, evidence].filter(Boolean);
  return `<details class="fold daily__basis"><summary>查看本日计算依据</summary>${paragraphs
    .map((text) => `<p>${esc(text)}</p>`)
    .join("")}</details>`;
}
