/** The engine's map as an inspector: each of its 28 lines can be chosen and read. */
import { PLANET_KEYS, PLANET_LABELS } from "../../../../content/chart/planets.ts";
import type { PlanetKey } from "../../../contract/chart.ts";
import type { CycleCityList } from "../../../contract/cycles.ts";
import { declareMarkup, fill, html, type Markup } from "../../../ui/html.ts";
import { cycleFxLoadModels } from "../cycles/engine.ts";
import { $, nearest } from "../frame/dom.ts";
import { cycleFxMountCards } from "./cards.ts";
import { cycleFxEmptyDetailHTML, cycleFxRenderDetail } from "./detail.ts";
import { LAYERS_BELOW, startLayers } from "./layers.ts";
import { CYCLE_FX_ANGLES, cycleFxEnhanceSvg, type DrawnLine, PLAIN_COLOR } from "./lines.ts";
import {
  cycleFxHitTest,
  cycleFxHover,
  cycleFxPaint,
  cycleFxReveal,
  cycleFxSelect,
  cycleFxSetPlanet,
} from "./select.ts";
import { cycleFx } from "./state.ts";

/** The map with everything that is chosen by; the keys are filled in once the lines are known. */
export function inspectorView(mapSVG: string): Markup {
  return html`<div class="inspector">
<div class="atlas cycle-map-wrap" id="mapSvgHost" tabindex="0" role="group" aria-label="行星角线地图，可左右滑动"><div class="cycle-map-fx atlas__sheet" id="mapFx">${LAYERS_BELOW}<div id="mapFxDrawing">${declareMarkup(mapSVG)}</div>
<p class="cycle-map-fx__hud" aria-hidden="true"><span>ASTROCARTOGRAPHY</span><span id="mapFxHudSel">SELECT A LINE</span></p><div class="cycle-map-fx__tip" aria-hidden="true" hidden></div></div></div>
<div class="cycle-fx-toolbar" id="mapFxToolbar" role="toolbar" aria-label="按行星筛选线路"></div>
<p class="cycle-fx-hint">点击地图上的任意一条线，或下方图例，查看这条线路的解释与最近城市 · <b>地图可左右滑动</b></p>
<div class="cycle-fx-legend" id="mapFxLegend"></div>
<article class="cycle-fx-detail" id="mapLineDetail" aria-live="polite">${cycleFxEmptyDetailHTML()}</article></div>`;
}

/**
 * Cleans up first, so that the listeners of an earlier mount end before their controller is
 * replaced. Host and models must be in the shared state before the drawing is read, and the lines
 * before toolbar and legend are built from them.
 */
export function cycleMountMapFx(host: HTMLElement): void {
  cycleCleanupFx();
  const ac = new AbortController();
  Object.assign(cycleFx, { host, ac, models: cycleFxLoadModels() });
  readDrawing();
  fill($("#mapFxToolbar", host)!, chipsView(cycleFx.lines));
  fill($("#mapFxLegend", host)!, legendView(cycleFx.lines));
  cycleFxRenderDetail(undefined);
  cycleFxPaint();
  listen(host, ac.signal);
  startLayers($("#mapFx", host)!, ac.signal);
  cycleFxMountCards(host, ac.signal);
  // The reveal gets the x of the birth mark, or 500 when the drawing has no such circle.
  cycleFxReveal(Number($("circle.birth", host)?.getAttribute("cx") ?? 500));
}

/**
 * Ends all that hangs on the signal, then empties the shared state. It may be called with nothing
 * mounted, as the first mount does. The models stay until the next mount replaces them.
 */
export function cycleCleanupFx(): void {
  cycleFx.ac?.abort();
  Object.assign(cycleFx, { host: null, svg: null, lines: [], selected: -1, planet: "all", cities: null, ac: null });
}

/** The same map under another theme, whose cities are known: what was chosen stays chosen. */
export function cycleFxRedraw(mapSVG: string, cities: CycleCityList): void {
  const { host, ac, selected } = cycleFx;
  // An answer can arrive after the room was left; there is then no map to redraw.
  if (!host || !ac) return;
  const drawing = $("#mapFxDrawing", host)!;
  drawing.className = "is-drawn";
  fill(drawing, declareMarkup(mapSVG));
  // The old paths went with the old drawing, so the lines are read again before anything is
  // painted on them. Toolbar and legend are not rebuilt: their buttons and the chosen index stay
  // right only while the new drawing keeps its lines in the same order.
  readDrawing();
  // Stored before the card is rendered, so the card finds these cities and sends no request of its
  // own.
  cycleFx.cities = Promise.resolve(cities);
  cycleFxPaint();
  if (selected >= 0) cycleFxRenderDetail(cycleFx.lines[selected]);
  cycleFxMountCards(host, ac.signal);
}

/**
 * Without a drawing the list is empty, and toolbar and legend simply have no planets to show.
 */
function readDrawing(): void {
  const svg = $<SVGSVGElement>("#cycleAstroMap", cycleFx.host!);
  cycleFx.svg = svg;
  cycleFx.lines = svg ? cycleFxEnhanceSvg(svg, cycleFx.models?.lines) : [];
}

function chipsView(lines: readonly DrawnLine[]): Markup {
  const chip = (planet: PlanetKey | "all", label: string, color: string, count: number) =>
    html`<button class="cycle-fx-chip" type="button" data-fx-planet="${planet}" style="--c:${color}"><i></i>${label}<small>${count}</small></button>`;
  return html`${chip("all", "全部线路", PLAIN_COLOR, 28)}${byPlanet(lines).map(({ planet, own }) =>
    chip(planet, PLANET_LABELS[planet], own[0]!.color, own.length),
  )}`;
}

/**
 * Each button carries the line's place in the whole list, not among its planet's own lines,
 * because selection works with that index. An angle that the drawing lacks gets no button.
 */
function legendView(lines: readonly DrawnLine[]): Markup {
  return html`${byPlanet(lines).map(
    ({ planet, own }) =>
      html`<div class="cycle-fx-legend__row" data-fx-group="${planet}" role="group" aria-label="${PLANET_LABELS[planet]}" style="--c:${own[0]!.color}"><span aria-hidden="true">${PLANET_LABELS[planet]}</span>${CYCLE_FX_ANGLES.map(
        (angle) => {
          const line = own.find((one) => one.angle === angle);
          return (
            line &&
            html`<button class="cycle-fx-angle" type="button" data-fx-line="${lines.indexOf(line)}" title="${line.label}">${angle}</button>`
          );
        },
      )}</div>`,
  )}`;
}

/**
 * Groups in the fixed order of the planets and leaves out those without lines; both views rely on
 * this when they take the colour from own[0].
 */
function byPlanet(lines: readonly DrawnLine[]): { planet: PlanetKey; own: DrawnLine[] }[] {
  return PLANET_KEYS.map((planet) => ({ planet, own: lines.filter((line) => line.planet === planet) })).filter(
    ({ own }) => own.length,
  );
}

function listen(host: HTMLElement, signal: AbortSignal): void {
  host.addEventListener(
    "click",
    ({ target, clientX, clientY }) => {
      const planet = nearest(target, "[data-fx-planet]")?.dataset.fxPlanet;
      const key = nearest(target, ".cycle-fx-angle")?.dataset.fxLine;
      if (planet) cycleFxSetPlanet(planet as PlanetKey | "all");
      else if (key) cycleFxSelect(Number(key));
      else if (nearest(target, "#mapFxDrawing")) {
        const hit = cycleFxHitTest(clientX, clientY);
        // A click too far from every line gives −1 and leaves the choice as it is.
        if (hit >= 0) cycleFxSelect(hit);
      }
    },
    { signal },
  );
  // Only this element's content is exchanged on a redraw, so its listeners outlive a theme change.
  const drawing = $("#mapFxDrawing", host)!;
  const passive = { passive: true, signal };
  drawing.addEventListener("pointermove", (event) => event.pointerType === "mouse" && cycleFxHover(event), passive);
  drawing.addEventListener("pointerleave", () => cycleFxHover(null), passive);
}
