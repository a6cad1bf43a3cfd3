/** The lines of the drawing that came from the engine, ready to be found under a finger. */
import { PLANET_KEYS, PLANET_LABELS } from "../../../../content/chart/planets.ts";
import type { AstroMapLine, MapAngle } from "../../../contract/astro-map.ts";
import type { PlanetKey } from "../../../contract/chart.ts";
import { $, $$ } from "../frame/dom.ts";

type Point = readonly [x: number, y: number];

export interface DrawnLine {
  path: SVGPathElement;
  /** The light that runs along the chosen line. */
  flow: SVGPathElement;
  /** The line's course in map units, taken up anew where it crosses the edge. */
  parts: Point[][];
  label: string;
  planet: PlanetKey | "";
  angle: MapAngle | "";
  color: string;
  title: string;
  result: string;
  /** What the engine knows of it beyond the drawing. */
  model: AstroMapLine | null;
}

export const CYCLE_FX_ANGLES: readonly MapAngle[] = ["MC", "IC", "ASC", "DSC"];
export const PLAIN_COLOR = "#e3c583";

/** Reads the lines and marks them for the style sheet: their length, and their turn to appear. */
export function cycleFxEnhanceSvg(svg: SVGSVGElement, models?: ReadonlyMap<string, AstroMapLine>): DrawnLine[] {
  const marks = $<SVGGElement>(".cycle-map-marker-group", svg);
  for (const [index, mark] of $$<SVGGElement>(".cycle-map-marker-group", svg).entries()) {
    mark.style.setProperty("--mi", String(index % 8));
  }
  return $$<SVGPathElement>(".cycle-map-line", svg).map((path, index) => {
    const parts = courseOf(path.getAttribute("d") ?? "");
    path.dataset.fxLine = String(index);
    path.style.setProperty("--len", String(Math.max(1, Math.round(lengthOf(parts)))));
    path.style.setProperty("--i", String(index % 14));
    const flow = path.cloneNode() as SVGPathElement;
    flow.removeAttribute("style");
    flow.setAttribute("class", "cycle-map-line-flow");
    // Light lies above every line and below every place.
    svg.insertBefore(flow, marks);
    return { path, flow, parts, ...describe(path, models) };
  });
}

/** From the engine's model; without one, as much as the drawing says. */
function describe(path: SVGPathElement, models?: ReadonlyMap<string, AstroMapLine>) {
  const label = path.dataset.label ?? "线路";
  const model = models?.get(label) ?? null;
  const [name, angle = ""] = label.split(/\s+/);
  const [title = "", ...result] = $("title", path)?.textContent?.split(" · ") ?? [];
  return {
    label,
    model,
    planet: model?.key ?? PLANET_KEYS.find((key) => PLANET_LABELS[key] === name) ?? "",
    angle: model?.angle ?? CYCLE_FX_ANGLES.find((known) => known === angle) ?? "",
    color: model?.color ?? path.getAttribute("stroke") ?? PLAIN_COLOR,
    title: model?.title ?? title,
    result: model?.result ?? result.join(" · "),
  } as const;
}

function courseOf(d: string): Point[][] {
  return d
    .split("M")
    .filter(Boolean)
    .map((part) => part.split("L").map((pair) => pair.split(",").map(Number) as unknown as Point));
}

function lengthOf(parts: readonly Point[][]): number {
  return segments(parts).reduce((sum, [a, b]) => sum + Math.hypot(b[0] - a[0], b[1] - a[1]), 0);
}

function segments(parts: readonly Point[][]): [Point, Point][] {
  return parts.flatMap((part) => part.slice(1).map((point, index): [Point, Point] => [part[index]!, point]));
}

/** The line nearest to a point of the map within a reach, or −1; of two equally near the first. */
export function nearestLine(lines: readonly DrawnLine[], x: number, y: number, reach: number): number {
  let nearest = -1;
  let smallest = reach;
  for (const [index, { parts }] of lines.entries()) {
    const distance = Math.min(...segments(parts).map(([a, b]) => distanceToSegment([x, y], a, b)));
    if (distance < smallest || (nearest < 0 && distance === smallest)) [nearest, smallest] = [index, distance];
  }
  return nearest;
}

function distanceToSegment([x, y]: Point, [ax, ay]: Point, [bx, by]: Point): number {
  const [dx, dy] = [bx - ax, by - ay];
  const along = Math.min(1, Math.max(0, ((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy || 1)));
  return Math.hypot(x - ax - along * dx, y - ay - along * dy);
}
