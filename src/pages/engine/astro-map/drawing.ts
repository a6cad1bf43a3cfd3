/** The map as a drawing: base map, grid, lines and marks. */

import type { MapMark } from "../../../core/astro-map/reading/marks.ts";
import type { MapReading } from "../../../core/astro-map/reading.ts";
import { html, type Markup } from "../../../ui/html.ts";

const RADIUS = { birth: 5, observation: 4, target: 4, candidate: 7 };
/**
 * Eleven positions, both edges included: a size of 100 gives 0, 100 and so on to 1000, a size of
 * 50 gives 0 to 500.
 */
const steps = (size: number) => Array.from({ length: 11 }, (_, index) => index * size);

/**
 * Built once, when the module loads. SVG paints in document order, so the grid lies over the
 * picture and the equator over the grid line at the same height of 250.
 */
const GROUND = html`<rect x="0" y="0" width="1000" height="500" fill="#050609"/><image x="0" y="0" width="1000" height="500" href="./assets/maps/world-equirectangular.svg" xlink:href="./assets/maps/world-equirectangular.svg" preserveAspectRatio="none" opacity=".82"/>${steps(
  100,
).map((x) => html`<line x1="${x}" y1="0" x2="${x}" y2="500" class="cycle-map-grid"/>`)}${steps(50).map(
  (y) => html`<line x1="0" y1="${y}" x2="1000" y2="${y}" class="cycle-map-grid"/>`,
)}<line x1="0" y1="250" x2="1000" y2="250" class="cycle-map-equator"/>`;

/** The whole drawing element, empty at first. */
export function mapFrame(content: Markup = html``): Markup {
  // Coordinates run to 1000 by 500 whatever the displayed size. The id is the one map.ts fills on
  // the page, so the content must be the inside of the drawing and never a second frame.
  return html`<svg class="cycle-astro-map" id="cycleAstroMap" viewBox="0 0 1000 500" role="img" aria-label="行星角线世界地图">${content}</svg>`;
}

/**
 * Lines come after the ground and marks after the lines, so marks stay on top. A line's emphasis
 * becomes a second class.
 */
export function mapDrawing({ lines, marks }: Pick<MapReading, "lines" | "marks">): Markup {
  return html`${GROUND}${lines.map(
    ({ line, emphasis }) =>
      html`<path d="${line.path}" class="cycle-map-line${emphasis && ` ${emphasis}`}" data-theme="${line.theme}" data-label="${line.label}" stroke="${line.color}"><title>${line.title} · ${line.result}</title></path>`,
  )}${marks.map(mark)}`;
}

export const EMPTY_MAP = html`<text x="500" y="250" text-anchor="middle" class="cycle-map-empty">完成一次星盘计算后显示行星角线地图</text>`;

function mark({ kind, label, x, y, rank }: MapMark): Markup {
  // A ranked mark carries its number in the circle, any other its label up and to the right. At x
  // 300 and y 200 the number stands at 300, 203 and the label at 308, 192.
  const name = rank
    ? html`<text x="${x}" y="${y + 3}" text-anchor="middle" class="cycle-map-rank">${rank}</text>`
    : html`<text x="${x + 8}" y="${y - 8}" class="cycle-map-label">${label}</text>`;
  // The title gives the label for a ranked mark too, which otherwise shows just its number.
  return html`<g class="cycle-map-marker-group ${kind}"><circle cx="${x}" cy="${y}" r="${RADIUS[kind]}" class="cycle-map-marker ${kind}"/>${name}<title>${label}</title></g>`;
}
