/*
 * Draws the gauge as inline SVG with "--" where the score belongs. The ids on the two texts also
 * serve aria-describedby, so they must stay in step with it.
 */
import { html, type Markup } from "../../../ui/html.ts";
/** The dial of the day: sixty ticks that turn once in 200 seconds around a number that stands still. */
export function gaugeSVG(): Markup {
  return html`<svg class="gauge engraving" viewBox="0 0 300 300" role="img" aria-label="今日状态指数" aria-describedby="homeGaugeScore homeGaugeUnit">
<circle cx="150" cy="150" r="142" opacity=".12"/><g class="gauge__rings">${Array.from({ length: 60 }, tick)}</g>
<circle cx="150" cy="150" r="120" stroke-dasharray="1 8" opacity=".16"/><circle cx="150" cy="150" r="104" opacity=".1"/><circle cx="150" cy="150" r="88" stroke-width=".8" stroke-dasharray="2 7" opacity=".22"/>
<text class="gauge__score" id="homeGaugeScore" x="150" y="168">--</text><text class="gauge__unit" id="homeGaugeUnit" x="150" y="200">今日状态 · / 100</text></svg>`;
}

function tick(_: unknown, index: number): Markup {
  // Every fifth tick is longer and stronger: index 5 runs from 6 to 16 at 30 degrees, index 7 from
  // 10 to 13 at 42.
  const [from, to, opacity] = index % 5 ? [10, 13, 0.22] : [6, 16, 0.55];
  return html`<path d="M150 ${from}V${to}" opacity="${opacity}" transform="rotate(${index * 6} 150 150)"/>`;
}
