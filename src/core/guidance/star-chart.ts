/** Where the stars of a day stand in their chart: by longitude, and always far enough apart to be touched. */
import { normalize360, toRadians } from "../angles.ts";

const APART = 30;
/** Neighbours stand on different rings, so that their names don't meet. */
const RINGS = [-6, 2, 10];

export type LabelSide = "top" | "bottom" | "left" | "right";

export interface StarPlace {
  /** The star's centre, in pixels. */
  x: number;
  y: number;
  /** Where its name stands. */
  side: LabelSide;
}

/** 0° is at the top and longitude grows counter-clockwise. Places come in the order of the longitudes. */
export function placeStars(longitudes: readonly (number | null)[], width: number, height: number): StarPlace[] {
  const radius = 0.315 * Math.min(width, height);
  const places: StarPlace[] = [];
  for (const [order, { index, angle }] of spread(longitudes).entries()) {
    const distance = radius + RINGS[order % RINGS.length];
    const right = -Math.sin(toRadians(angle)) * distance;
    const down = -Math.cos(toRadians(angle)) * distance;
    places[index] = { x: width / 2 + right, y: height / 2 + down, side: sideOf(order, right, down) };
  }
  return places;
}

/** The angles at which the stars are drawn, counted on past 360 where the sky is crowded. */
export function spread(longitudes: readonly (number | null)[]): { index: number; angle: number }[] {
  const count = longitudes.length;
  const stars = longitudes
    .map((longitude, index) => ({ index, angle: normalize360(longitude ?? (index * 360) / count) }))
    .sort((a, b) => a.angle - b.angle);
  // The walk begins after the widest gap; gaps that differ by rounding alone are equal.
  const gapBefore = (place: number) => normalize360(stars[place].angle - stars.at(place - 1)!.angle);
  const widest = stars.reduce((best, _, place) => (gapBefore(place) > gapBefore(best) + 1e-6 ? place : best), 0);
  const walk = [
    ...stars.slice(widest),
    ...stars.slice(0, widest).map((star) => ({ ...star, angle: star.angle + 360 })),
  ];
  for (let place = 1; place < count; place += 1) {
    walk[place].angle = Math.max(walk[place].angle, walk[place - 1].angle + APART);
  }
  // A crowd at the end may have been pushed into the gap: the last star keeps its distance from the first as well.
  let limit = walk.length ? walk[0].angle + 360 : 0;
  for (const star of walk.slice(1).reverse()) {
    limit = Math.min(star.angle, limit - APART);
    star.angle = limit;
  }
  return walk;
}

function sideOf(order: number, right: number, down: number): LabelSide {
  const vertical = down > 0 ? "bottom" : "top";
  if (order % 2 || Math.abs(right) <= 0.9 * Math.abs(down)) return vertical;
  return right > 0 ? "right" : "left";
}

/** The corners of a polygon or, with a step, of a star, clockwise from the top. */
export function guidePolygonPoints(cx: number, cy: number, radius: number, corners: number, step: number): string {
  return Array.from({ length: corners }, (_, corner) => {
    const angle = toRadians((step * corner * 360) / corners);
    return [cx + radius * Math.sin(angle), cy - radius * Math.cos(angle)].map((value) => value.toFixed(1)).join(",");
  }).join(" ");
}
