/*
 * Turns the drawn angel into a list of light points. The silhouette is painted on a canvas that is
 * not added to the page, its alpha values are read back, and a grid of pixels is tested against
 * them. Grid points on the figure are sorted into outline and interior, thinned at random and cut
 * to a fixed total.
 */
import { between } from "../../../platform/chance.ts";
import { drawSilhouette } from "./silhouette.ts";

/** One light of the figure: `x` from its axis in widths, `y` from its top in heights. */
type AngelPoint = {
  x: number;
  y: number;
  edge: boolean;
  phase: number;
  speed: number;
  size: number;
  alpha: number;
};

export const FIGURE_RATIO = 0.64;
const OPAQUE = 90;

/** Scatters lights over the drawn angel: dense along its outline, sparse within, so that it has no solid surface. */
export function guardianAngelSamplePoints(narrow: boolean): AngelPoint[] {
  const width = narrow ? 300 : 420;
  const height = Math.round(width / FIGURE_RATIO);
  const canvas = document.createElement("canvas");
  canvas.width = width;
  canvas.height = height;
  const pen = canvas.getContext("2d", { willReadFrequently: true });
  if (!pen) return [];
  drawSilhouette(pen, width, height);
  const { data } = pen.getImageData(0, 0, width, height);
  // Places beyond the canvas count as outside, so a figure pixel at the border is taken as
  // outline.
  const inside = (x: number, y: number) =>
    x >= 0 && y >= 0 && x < width && y < height && data[(y * width + x) * 4 + 3]! >= OPAQUE;

  const step = narrow ? 3 : 2;
  const edges: AngelPoint[] = [];
  const inner: AngelPoint[] = [];
  for (let y = 0; y < height; y += step) {
    for (let x = 0; x < width; x += step) {
      if (!inside(x, y)) continue;
      // A point is on the outline when at least one of its four neighbours, one grid step away,
      // lies outside.
      const edge = !(inside(x - step, y) && inside(x + step, y) && inside(x, y - step) && inside(x, y + step));
      if (Math.random() >= (edge ? 0.94 : narrow ? 0.07 : 0.06)) continue;
      (edge ? edges : inner).push(light(x / width - 0.5, y / height, edge, narrow));
    }
  }
  // The outline takes at most 60 percent, 1230 of 2050 on wide screens; whatever it leaves unused
  // goes to the interior.
  const cap = narrow ? 1150 : 2050;
  // The grid was scanned from top to bottom, so cutting the list without shuffling would drop the
  // lower part of the figure.
  const outline = shuffled(edges).slice(0, Math.round(0.6 * cap));
  return [...outline, ...shuffled(inner).slice(0, cap - outline.length)];
}

function light(x: number, y: number, edge: boolean, narrow: boolean): AngelPoint {
  const size = edge ? (narrow ? between(1.05, 2.05) : between(1, 2)) : between(0.55, 1.1);
  const alpha = edge ? between(0.72, 1) : between(0.2, 0.46);
  return { x, y, edge, phase: between(0, 2 * Math.PI), speed: between(0.8, 3.4), size, alpha };
}

/**
 * A Fisher–Yates shuffle that reorders the given list itself and returns it.
 */
function shuffled<T>(list: T[]): T[] {
  for (let last = list.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [list[last], list[other]] = [list[other]!, list[last]!];
  }
  return list;
}
