/*
 * Builds the markup for the lunar mansion, planet and event panels from the day's digest. Each
 * builder is pure: it takes data, leaves out what the engine left empty, and returns markup for
 * the room to place. Lines about planets and events arrive as text and are first split into parts
 * by the core helpers.
 */
import type { DailyDigest } from "../../../contract/fortune.ts";
import type { LunarMansionField } from "../../../contract/mansions.ts";
import { mansionPercent } from "../../../core/guidance/bars.ts";
import { guideEventParts } from "../../../core/guidance/lines.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { facts, fold } from "../../../ui/parts.ts";
import { lookOf, planetsOf } from "./day.ts";

const WHY = "查看推导依据";

/**
 * The order here is the order on the page, and a field not listed is not shown among these rows.
 */
const MANSION_ROWS: readonly (readonly [label: string, field: LunarMansionField])[] = [
  ["用途", "ritual"],
  // What an old book claims, harm included: never to be taken for what this day brings.
  ["古书所列", "effect"],
  ["材料", "materials"],
  ["图符", "figure"],
  ["铭文", "inscription"],
  ["择时", "election"],
  ["香", "incense"],
  ["祷词", "prayer"],
  ["摆放", "placement"],
  ["处置", "disposal"],
];

export function guideLunarHTML({ dashboard: { lunar } }: DailyDigest): Markup {
  const { number, name, score, grade, risk, reasons } = lunar;
  // flatMap filters and pairs in one pass: a field that is empty or a dash yields an empty array
  // and so no row.
  const rows = MANSION_ROWS.flatMap(([label, field]) => (said(lunar[field]) ? [[label, lunar[field]] as const] : []));
  // The bar wants a fraction, so a percentage of 72 becomes 0.72.
  return html`<p class="mansion-score" style="--v:${mansionPercent(score) / 100}"><span>${number || "月宿"}</span><b>${name || "—"}</b><span>${score || "—"}/100${said(grade) && ` · ${grade}`}</span></p>
${said(risk) && html`<small>${risk}</small>`}${rows.length > 0 && facts(rows)}
${said(reasons) && fold(WHY, html`<p>${reasons}</p>`)}`;
}

/** The engine writes a dash where it has nothing to say. */
const said = (text: string) => text !== "" && text !== "—";

export function guidePlanetsHTML(day: DailyDigest): Markup {
  const planets = planetsOf(day);
  // A name without a look of its own borrows the colour and glyph of 太阳, so a row is still drawn.
  const rows = planets.map(
    ({ name, sign, degree, state }) =>
      html`<li style="--star:${lookOf(name).color}"><b aria-hidden="true">${lookOf(name).glyph}</b><span>${name}</span><span>${sign} ${degree}</span><small class="${state === "逆行" && "is-retro"}">${state}${state === "逆行" && " R"}</small></li>`,
  );
  return html`${planets.length ? html`<ul class="readout readout--glyphs">${rows}</ul>` : html`<p>暂无七曜数据。</p>`}
<small class="guide-legend">七曜状态来自原站星历实算 · 逆行以「R」标记</small>`;
}

/**
 * `empty` is the sentence shown when there are no lines; the caller words it, since public and
 * personal events share this builder.
 */
export function guideEventsHTML(lines: readonly string[], empty: string): Markup {
  return lines.length
    ? html`<div class="events">${lines.map(guideEventRow)}</div>`
    : html`<p class="lede">${empty}</p>`;
}

function guideEventRow(line: string): Markup {
  const { title, aspect, phase, timing, exact, window, why } = guideEventParts(line);
  // Empty parts are dropped before joining, so the separator appears only when both the timing and
  // the exact moment are known.
  const moment = [timing, exact && `精确 ${exact}`].filter(Boolean).join(" · ");
  const tags = [
    aspect && html`<span class="tag tag--gold">${aspect}</span>`,
    phase && html`<span class="tag">${phase}</span>`,
  ];
  // The row of tags hangs on the aspect: a phase is shown beside it, not by itself.
  return html`<article class="event"><h3 class="event__head">${title}</h3>${aspect && html`<p class="tags">${tags}</p>`}
${moment && html`<small>${moment}</small>`}${window && html`<small>影响窗口 ${window}</small>`}
${why && fold(WHY, html`<p>${why}</p>`)}</article>`;
}
