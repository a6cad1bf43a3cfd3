/*
 * Turns one daily digest into the markup of the day panel, without touching the page or keeping
 * state. Scores, planets and the best planet are read through the helpers in day.ts, which also
 * serve the chart, so both show the same values. Optional parts are written as a condition
 * followed by markup and rely on the template leaving out false and empty values.
 */
import type { DailyDigest } from "../../../contract/fortune.ts";
import { guideRatio } from "../../../core/guidance/bars.ts";
import { guideFactParts, guideSignShort } from "../../../core/guidance/lines.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { guideChartHTML } from "./chart-view.ts";
import { bestOf, lookOf, planetsOf, scoreOf } from "./day.ts";

/** The panel of the day: its sky, three scores, one hint, and where the seven planets stand. */
export function guideDashHTML(day: DailyDigest): Markup {
  const { lunar, facts, best } = day.dashboard;
  const leading = bestOf(day);
  // A grade that is empty or a dash adds nothing; otherwise it follows the maximum, as in "/100 ·
  // " and the grade.
  const grade = lunar.grade && lunar.grade !== "—" ? ` · ${lunar.grade}` : "";
  // An overall of 0 stands for a day without a score, so it goes to the bar as undefined, just as
  // a missing best planet does.
  return html`<div class="guide-day"><div>${guideChartHTML(day)}</div>
<div><div class="indicators">
${metric("今日状态", scoreOf(day), "/100", guideRatio(day.overall || undefined))}
${metric("最佳行星", leading?.name ?? "—", leading?.score && `${leading.score}/100`, guideRatio(leading?.score), " indicator__v--word")}
${metric("月宿评分", lunar.score || "--", `/100${grade}`, guideRatio(lunar.score))}</div>
<div class="guide-brief"><p class="caps">TODAY · 今日提示</p><p>${hintOf(day)}</p>${
    best.rituals.length > 0 &&
    html`<p class="tags">${best.rituals.map((ritual) => html`<span class="tag">${ritual}</span>`)}</p>`
  }</div>
${readout(day)}</div>
${
  facts.length > 0 &&
  html`<dl class="guide-facts">${facts.map(guideFactParts).map(({ label, value }) => html`<div><dt>${label}</dt><dd>${value}</dd></div>`)}</dl>`
}</div>`;
}

/**
 * `ratio` sets the length of the bar through --v. `cls` is glued to the class name, so it must
 * begin with a space.
 */
function metric(label: string, value: string, sub: string | undefined, ratio: string, cls = ""): Markup {
  return html`<div class="indicator" style="--v:${ratio}"><span class="indicator__k">${label}</span><b class="indicator__v${cls}">${value}${sub && html`<small>${sub}</small>`}</b></div>`;
}

/** A day that could not be computed says why. */
function hintOf(day: DailyDigest): string {
  // The status wins only when there is no score; a day with one falls through to the reminder,
  // then the action line, then a fixed sentence.
  if (!day.overall && day.status) return day.status;
  return day.dashboard.reminder || day.actionLine || "按原站星历实算今日节律。";
}

function readout(day: DailyDigest): Markup {
  const planets = planetsOf(day);
  // The list is also empty when there were lines but none could be read as a planet.
  if (!planets.length) return html`<p>暂无七曜数据。</p>`;
  return html`<ul class="readout" aria-label="七曜读数 · 星座 / 度数 / 顺逆">${planets.map(
    ({ name, sign, degree, state }) =>
      html`<li style="--star:${lookOf(name).color}"><span>${name}</span><span>${guideSignShort(sign)} ${degree}</span><small class="${state !== "顺行" && "is-retro"}">${state}</small></li>`,
  )}</ul>`;
}
