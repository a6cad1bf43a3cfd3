/** The parts of the cycle panel that are more than one text. */
import type { Entry } from "../../../core/cycles/reading/asked.ts";
import type { LifeStage } from "../../../core/cycles/reading/life.ts";
import type { PlaceDiagram, ShiftBar } from "../../../core/cycles/reading/place.ts";
import { html, type Markup } from "../../../ui/html.ts";

/**
 * Label and evidence are optional: an entry without a label gets no small line, and one without
 * evidence gets no fold to open. Title and body are written for every entry.
 */
export function entriesView(entries: readonly (Entry & { evidence?: string })[]): Markup {
  return html`${entries.map(
    ({ label, title, body, evidence }) =>
      html`<article>${label && html`<small>${label}</small>`}<strong>${title}</strong><p>${body}</p>${
        evidence && html`<details class="fold"><summary>查看计算依据</summary><p>${evidence}</p></details>`
      }</article>`,
  )}`;
}

/**
 * The number of years goes into a custom property and not into a width, so the style sheet decides
 * how wide a stage becomes. Only the active stage gets the extra class.
 */
export function stagesView(stages: readonly LifeStage[]): Markup {
  return html`${stages.map(
    ({ title, ages, hint, years, active }) =>
      html`<div class="cycle-life-segment${active && " is-active"}" style="--cycle-period-share:${years}" title="${hint}"><b>${title}</b><small>${ages}</small></div>`,
  )}`;
}

/**
 * The bar's length is rounded to one decimal, so a share of 12.34 becomes 12.3%. The text beside
 * it comes from value and is not derived from that rounding.
 */
export function barsView(bars: readonly ShiftBar[]): Markup {
  return html`${bars.map(
    ({ label, share, value }) =>
      html`<p class="shift"><span>${label}</span><i style="--cycle-shift:${share.toFixed(1)}%"></i><b>${value}</b></p>`,
  )}`;
}

/**
 * Null gives empty markup, so a caller can write the result without a check of its own.
 */
export function diagramView(diagram: PlaceDiagram | null): Markup {
  if (!diagram) return html``;
  const { x, y, caption } = diagram;
  // The birthplace is fixed at 300, 80. Each name stands 18 above its point: 80 − 18 gives the 62
  // of the first label, and the target's follows its y.
  return html`<line class="cycle-diagram-line" x1="300" y1="80" x2="${x}" y2="${y}"/><circle class="cycle-diagram-point" cx="300" cy="80" r="8"/><circle class="cycle-diagram-point cycle-diagram-point-target" cx="${x}" cy="${y}" r="8"/><text x="300" y="62" text-anchor="middle">出生地</text><text x="${x}" y="${y - 18}" text-anchor="middle">目标地点</text><text x="300" y="148" text-anchor="middle">${caption}</text>`;
}

/**
 * Rows hold only dt and dd, so the caller has to supply the surrounding dl.
 */
export function factsView(facts: readonly (readonly [term: string, value: string])[]): Markup {
  return html`${facts.map(
    ([term, value]) => html`<div class="kv__row"><dt class="kv__k">${term}</dt><dd>${value}</dd></div>`,
  )}`;
}
