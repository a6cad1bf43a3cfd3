import type { RosePoint } from "../../../contract/chart.ts";

/**
 * A line through points, measured by arithmetic: the hidden engine page is not laid out, and there
 * not every browser measures a path.
 */
export function polyline(points: readonly RosePoint[]): { length: number; pointAt(distance: number): RosePoint } {
  const legs = points.slice(1).map((to, index) => {
    const from = points[index]!;
    return { from, to, length: Math.hypot(to[0] - from[0], to[1] - from[1]) };
  });
  return {
    length: legs.reduce((sum, leg) => sum + leg.length, 0),
    pointAt(distance) {
      let rest = distance;
      for (const { from, to, length } of legs) {
        if (rest <= length && length) {
          const share = rest / length;
          return [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
        }
        rest -= length;
      }
      return points.at(-1)!;
    },
  };
}
