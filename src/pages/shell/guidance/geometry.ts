/*
 * Draws the engraved background of the star chart as one fixed SVG that takes no data from the
 * day. All shapes share the centre 200, 200 of a 400 by 400 box, so the groups can turn without
 * drifting apart.
 */
import { guidePolygonPoints } from "../../../core/guidance/star-chart.ts";
import { ticks } from "../../../ui/engraving.ts";
import { html, type Markup } from "../../../ui/html.ts";

/**
 * `step` tells which corners are joined: 1 gives the plain outline, 3 joins every third corner
 * into a star.
 */
const points = (radius: number, corners: number, step = 1) => guidePolygonPoints(200, 200, radius, corners, step);

/** What lies behind the stars: a ring of degrees, a heptagram and an octagram that turn against each other. */
export function guideGeometrySVG(): Markup {
  // Drawn twice, the second time turned by 45 degrees, so that two squares make eight points.
  const square = points(174, 4);
  return html`<svg class="engraving" viewBox="0 0 400 400" aria-hidden="true">
<circle cx="200" cy="200" r="191" opacity=".55"/><circle class="hair" cx="200" cy="200" r="156"/><path class="hair" d="${ticks(200, 186, 178, 170)}"/>
<g class="guide-chart__turn"><polygon class="guide-chart__glow" points="${points(150, 7, 3)}"/><polygon points="${points(150, 7, 3)}" opacity=".34"/><polygon class="hair" points="${points(150, 7)}" opacity=".3"/></g>
<g class="guide-chart__turn guide-chart__turn--back" stroke-width=".6" opacity=".24"><polygon points="${square}"/><polygon points="${square}" transform="rotate(45 200 200)"/><polygon points="${points(112, 8, 3)}"/></g>
<circle class="guide-chart__core" cx="200" cy="200" r="86"/><circle class="hair" cx="200" cy="200" r="80"/></svg>`;
}
