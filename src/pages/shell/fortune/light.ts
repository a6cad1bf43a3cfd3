/*
 * Builds the decorative layer as fixed markup, without input or state. initHomeFx finds it by the
 * id homeFx and writes its offsets there as custom properties.
 */
import { html, type Markup } from "../../../ui/html.ts";
/** The candlelight behind the day's leaf, from the back to the front; parallax.ts moves it, look.css lights it. */
export function homeFxHTML(): Markup {
  // The slice setting scales the drawing until it covers its box and crops the rest. pathLength
  // makes dash lengths on the comet count in thousandths of its path, whatever its real length.
  return html`<div class="home-fx" id="homeFx" aria-hidden="true">
<i class="fx-halo fx-halo--a"></i><i class="fx-halo fx-halo--b"></i><i class="fx-halo fx-halo--c"></i>
<svg class="fx-trails" viewBox="0 0 1440 900" preserveAspectRatio="xMidYMid slice">
<defs><linearGradient id="fxTrailGrad"><stop offset="0" stop-color="#f3d89c" stop-opacity="0"/><stop offset=".45" stop-color="#f3d89c" stop-opacity=".55"/><stop offset="1" stop-color="#f3d89c" stop-opacity="0"/></linearGradient></defs>
<ellipse class="fx-trail fx-trail--1" cx="720" cy="430" rx="620" ry="250"/><ellipse class="fx-trail fx-trail--2" cx="720" cy="430" rx="470" ry="180"/>
<path class="fx-comet fx-comet--a" pathLength="1000" d="M90 200C400 110 780 260 1120 140"/></svg>
<i class="fx-streak fx-streak--a"></i><i class="fx-streak fx-streak--b"></i>
<i class="fx-dust fx-dust--far"></i><i class="fx-dust fx-dust--near"></i>
<div class="fx-bokeh"><i></i><i></i><i></i></div></div>`;
}
