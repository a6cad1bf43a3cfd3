/** What stands around the map: theme buttons, legend, nearest lines, cities and their ledger. */
import { MAP_THEME_BUTTONS } from "../../../../content/astro-map/themes.ts";
import type { CityEntry } from "../../../core/astro-map/reading/cities.ts";
import type { LineCard, LineLegend } from "../../../core/astro-map/reading/lines.ts";
import { html, type Markup } from "../../../ui/html.ts";

/**
 * A theme that matches no button id leaves all the buttons unpressed.
 */
export function themeToolbar(theme: string): Markup {
  const button = ({ id, sign, label }: (typeof MAP_THEME_BUTTONS)[number]) => {
    const active = id === theme;
    // The attribute aria-pressed needs the word "true" or "false", hence String. The class relies
    // on html writing nothing for a plain false.
    return html`<button class="cycle-map-theme${active && " is-active"}" type="button" data-map-theme="${id}" aria-pressed="${String(active)}"><span>${sign}</span>${label}</button>`;
  };
  return html`<div class="map-themes" id="cycleMapThemes" role="toolbar" aria-label="地图线路主题">${MAP_THEME_BUTTONS.map(button)}</div>`;
}

/**
 * The colour sits on the outer span, so the mark and the name can both inherit it; the note stands
 * outside and doesn't take a planet's colour.
 */
export function legendView({ planets, note }: LineLegend): Markup {
  return html`${planets.map(({ name, color }) => html`<span style="color:${color}"><i></i><b>${name}</b></span>`)}<span>${note}</span>`;
}

export function cardsView(cards: readonly LineCard[]): Markup {
  return html`${cards.map(
    ({ area, title, result, why }) =>
      html`<article class="cycle-map-card"><span>${area}</span><strong>${title}</strong><p>${result}</p><small>${why}</small></article>`,
  )}`;
}

/**
 * The number shown is the rank the entry carries, not its position in the array, so the entries
 * must arrive already in order.
 */
export function rankingView(cities: readonly CityEntry[]): Markup {
  return html`${cities.map(
    ({ rank, place, meaning, distance }) =>
      html`<li><span>${rank}</span><div><strong>${place}</strong><p>${meaning}</p><small>${distance}</small></div></li>`,
  )}`;
}

/**
 * Cells go out in ledger order, to stand under the five headings of the ranking table.
 */
export function ledgerView(cities: readonly CityEntry[]): Markup {
  return html`${cities.map(({ ledger }) => html`<tr>${ledger.map((cell) => html`<td>${cell}</td>`)}</tr>`)}`;
}
