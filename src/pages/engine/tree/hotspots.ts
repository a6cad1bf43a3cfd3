/** What lies over the picture of the tree: 22 paths of light and ten numbers to press. */
import { SEPHIRAH_HOTSPOTS, SEPHIRAH_POSITIONS, type SephirahId, TREE_PATHS } from "../../../../content/tree/figure.ts";
import type { SephirahResonance } from "../../../core/tree/sephiroth.ts";
import { createTextElement } from "../frame/page.ts";

const SVG = "http://www.w3.org/2000/svg";

export function hotspots(
  entries: readonly SephirahResonance[],
  choose: (entry: SephirahResonance) => void,
): (SVGElement | HTMLElement)[] {
  return [pathLayer(), ...entries.map((entry) => hotspot(entry, choose))];
}

function hotspot(entry: SephirahResonance, choose: (entry: SephirahResonance) => void): HTMLElement {
  const id = entry.id as SephirahId;
  const [x, y] = SEPHIRAH_POSITIONS[id];
  const button = createTextElement("button", `sephirah is-${entry.role}`, entry.number);
  button.type = "button";
  button.dataset.sephirahId = id;
  button.setAttribute("aria-label", `${entry.name} ${entry.chinese}，共振 ${entry.percent}%`);
  button.setAttribute("aria-pressed", "false");
  Object.assign(button.style, { left: `${x}%`, top: `${y}%`, width: `${SEPHIRAH_HOTSPOTS[id]}%` });
  button.addEventListener("click", () => choose(entry));
  return button;
}

/** Two lines for each path: a wide one that glows and a thin one. They end where a badge begins. */
function pathLayer(): SVGElement {
  const layer = draw("svg", { viewBox: "0 0 100 100", preserveAspectRatio: "none", "aria-hidden": "true" });
  const mask = draw("mask", { id: "sephirothBadges", maskUnits: "userSpaceOnUse", width: 100, height: 100 });
  mask.append(draw("rect", { width: 100, height: 100, fill: "#fff" }));
  for (const [id, [cx, cy]] of Object.entries(SEPHIRAH_POSITIONS)) {
    const rx = SEPHIRAH_HOTSPOTS[id as SephirahId] / 2;
    // The picture is twice as high as wide.
    mask.append(draw("ellipse", { cx, cy, rx, ry: rx / 2 }));
  }
  const paths = draw("g", { mask: "url(#sephirothBadges)" });
  TREE_PATHS.forEach(([from, to], index) => {
    const [x1, y1] = SEPHIRAH_POSITIONS[from];
    const [x2, y2] = SEPHIRAH_POSITIONS[to];
    for (const kind of ["glow", "line"]) {
      const line = draw("line", { class: `tree-path tree-path--${kind}`, "data-path-index": index, x1, y1, x2, y2 });
      line.style.setProperty("--path", String(index));
      paths.append(line);
    }
  });
  layer.append(mask, paths);
  return layer;
}

function draw(name: string, attributes: Record<string, string | number>): SVGElement {
  const element = document.createElementNS(SVG, name) as SVGElement;
  for (const [key, value] of Object.entries(attributes)) element.setAttribute(key, String(value));
  return element;
}
