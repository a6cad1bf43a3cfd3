/*
 * Composes the day's star chart as a string of markup: the backdrop, a button for each planet and
 * the score in the centre. The figures come from the daily digest by way of `summaryOf` and
 * `planetsOf`, the look of each star from `lookOf`. `starReading` gives a planet the same shape as
 * the day's summary, so one centre can show either.
 */
import type { DailyDigest } from "../../../contract/fortune.ts";
import type { GuidePlanet } from "../../../core/guidance/lines.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { type DaySummary, lookOf, planetsOf, summaryOf } from "./day.ts";
import { guideGeometrySVG } from "./geometry.ts";

/** The sky of the day: the stars stand where their longitudes lead, the day's score in the middle. */
export function guideChartHTML(day: DailyDigest): Markup {
  const { eyebrow, score, note } = summaryOf(day);
  const { time, lunar } = day.dashboard;
  // Dashes stand for missing values and are removed; a part with nothing left is dropped. If both
  // parts go, the hint begins without the line of time and moon and without its break.
  const moment = [time, `${lunar.number} ${lunar.name}`].map((text) => text.replaceAll("—", "").trim()).filter(Boolean);
  return html`<div class="guide-chart" id="guideChart" role="group" aria-label="今日星图：七曜按黄经排布的发光星体，含七芒星与八芒星几何">
<canvas id="guideDust" aria-hidden="true"></canvas><i class="guide-chart__sky" aria-hidden="true"></i>${guideGeometrySVG()}
<div id="guideBodies">${planetsOf(day).map(guideStarHTML)}</div>
<button class="guide-core" id="guideCore" type="button" data-action="guide-core-reset" aria-label="${coreLabel(score)}"><span id="guideCoreEyebrow">${eyebrow}</span><b id="guideCoreScore">${score}</b><small id="guideCoreNote">${note}</small></button>
<span class="guide-chart__corner" aria-hidden="true">ASTRA<br>COTIDIANA</span></div>
<p class="guide-hint">${moment.length > 0 && html`${moment.join(" · ")}<br>`}点击星体查看读数 · 星盘随指针轻晃</p>`;
}

function guideStarHTML({ name, sign, degree, state }: GuidePlanet, index: number): Markup {
  // The look reaches the stylesheet as custom properties, with the index as `--i`; depth is a data
  // attribute for scripts to read.
  const { color, core, size, depth } = lookOf(name);
  // Retrograde is recognised by this exact word, so the engine's wording and this text must match.
  const isRetro = state === "逆行";
  return html`<button class="vpl-star${isRetro && " is-retro"}" type="button" data-action="guide-star" data-planet="${name}" data-depth="${depth}" style="--star:${color};--core:${core};--size:${size}px;--i:${index}" aria-label="${name}，${sign} ${degree}，${state}"><i></i><span>${name}${isRetro && html`<small>R</small>`}</span></button>`;
}

/**
 * Exported so that code which changes the score can renew the spoken label in the same words.
 */
export const coreLabel = (score: string) => `今日状态 ${score} 分；点击恢复今日总览`;

/** What the centre says while a star speaks. */
export function starReading({ name, sign, degree, state }: GuidePlanet): DaySummary {
  // The planet's name takes the place of the score, since the centre has three slots: a line
  // above, a large text and a note.
  return { eyebrow: `${lookOf(name).latin} · 七曜读数`, score: name, note: `${sign} ${degree} · ${state}` };
}
