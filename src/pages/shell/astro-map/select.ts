/** Choosing a line: by a finger on the map, by its planet, or by its key. */
import type { PlanetKey } from "../../../contract/chart.ts";
import { $, $$ } from "../frame/dom.ts";
import { prefersReduced } from "../frame/state.ts";
import { cycleFxRenderDetail } from "./detail.ts";
import { nearestLine } from "./lines.ts";
import { cycleFx, cycleFxDistance } from "./state.ts";

const CLICK_REACH = 15;
const HOVER_REACH = 9;
const smooth = (): ScrollBehavior => (prefersReduced ? "auto" : "smooth");

export function cycleFxPaint(): void {
  const { lines, selected, planet, host } = cycleFx;
  if (!host) return;
  for (const [index, line] of lines.entries()) {
    const shown = planet === "all" || line.planet === planet;
    for (const { classList } of [line.path, line.flow]) {
      classList.toggle("is-sel", index === selected);
      classList.toggle("is-dim", !shown);
      classList.toggle("is-soft", shown && selected >= 0 && index !== selected);
    }
  }
  press("[data-fx-planet]", ({ fxPlanet }) => fxPlanet === planet);
  press(".cycle-fx-angle", ({ fxLine }) => Number(fxLine) === selected);
  for (const row of $$("[data-fx-group]", host)) row.classList.toggle("is-focus", row.dataset.fxGroup === planet);
  const hud = $("#mapFxHudSel", host);
  if (hud) hud.textContent = lines[selected] ? `SELECTED · ${lines[selected].label}` : "SELECT A LINE";
}

function press(selector: string, isActive: (data: DOMStringMap) => boolean): void {
  for (const button of $$(selector, cycleFx.host!)) {
    const active = isActive(button.dataset);
    button.classList.toggle("is-active", active);
    button.setAttribute("aria-pressed", String(active));
  }
}

export function cycleFxSelect(index: number): void {
  const line = cycleFx.lines[index];
  cycleFx.selected = line ? index : -1;
  // A chosen line is never dimmed by the filter.
  if (line?.planet && cycleFx.planet !== line.planet) cycleFx.planet = "all";
  cycleFxPaint();
  cycleFxRenderDetail(line);
  if (!line) return;
  const points = line.parts.flat();
  cycleFxReveal(points[Math.floor(points.length / 2)]?.[0] ?? 500, smooth());
  revealCard();
}

/** Chooses the planet's line that runs nearest to where the person is. */
export function cycleFxSetPlanet(planet: PlanetKey | "all"): void {
  cycleFx.planet = planet;
  const own = cycleFx.lines
    .map((line, index) => ({ line, index, distance: cycleFxDistance(line) ?? Number.POSITIVE_INFINITY }))
    .filter(({ line }) => line.planet === planet)
    .sort((a, b) => a.distance - b.distance || a.index - b.index);
  cycleFxSelect(own[0]?.index ?? -1);
}

/** The line under a point of the screen, or −1. */
export function cycleFxHitTest(clientX: number, clientY: number, tolerance = CLICK_REACH): number {
  const transform = cycleFx.svg?.getScreenCTM();
  if (!transform) return -1;
  const { x, y } = new DOMPoint(clientX, clientY).matrixTransform(transform.inverse());
  return nearestLine(cycleFx.lines, x, y, Math.max(6, tolerance / (Math.abs(transform.a) || 1)));
}

/** Says a line's name beside the mouse. */
export function cycleFxHover(event: PointerEvent | null): void {
  const { host, lines } = cycleFx;
  const layer = $("#mapFx", host ?? document);
  const tip = $(".cycle-map-fx__tip", host ?? document);
  if (!layer || !tip) return;
  const hovered = event ? cycleFxHitTest(event.clientX, event.clientY, HOVER_REACH) : -1;
  for (const [index, { path }] of lines.entries()) path.classList.toggle("is-hover", index === hovered);
  layer.classList.toggle("has-line-hover", hovered >= 0);
  tip.hidden = hovered < 0;
  if (!event || hovered < 0) return;
  const { label, title } = lines[hovered]!;
  tip.textContent = [label, title].filter(Boolean).join(" · ");
  const box = layer.getBoundingClientRect();
  const [x, y] = [event.clientX - box.left, event.clientY - box.top];
  tip.style.left = `${x + 204 > box.width ? Math.max(6, x - 190) : x + 14}px`;
  tip.style.top = `${y + 46 > box.height ? Math.max(6, y - 36) : y + 12}px`;
}

/** Brings a longitude of the map to the middle, where the map is wider than its place. */
export function cycleFxReveal(x: number, behavior: ScrollBehavior = "auto"): void {
  const wrap = $("#mapSvgHost", cycleFx.host ?? document);
  if (wrap && wrap.scrollWidth > wrap.clientWidth + 4) {
    wrap.scrollTo({ left: (x / 1000) * wrap.scrollWidth - wrap.clientWidth / 2, behavior });
  }
}

/** The card stands beside or below the map; only where it is out of sight does the page move. */
function revealCard(): void {
  const top = $("#mapLineDetail", cycleFx.host!)?.getBoundingClientRect().top;
  if (top === undefined || (top >= 70 && top <= innerHeight - 140)) return;
  scrollTo({ top: Math.max(0, scrollY + top - 92), behavior: smooth() });
}
