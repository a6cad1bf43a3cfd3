/*
 * Traces level lines through a grid of numbers by marching squares. Each accepted cell yields
 * short segments where a level passes through its sides, stored per level with the numbers of the
 * edges they touch. chain then links segments that share an edge number, so points are never
 * compared by their coordinates.
 */
import type { Point } from "../kit/shapes.ts";

interface Grid {
  width: number;
  height: number;
}

/**
 * The two keys stand in the order of the two points; chain relies on this to know which end it
 * enters.
 */
type Segment = [from: Point, to: Point, key: [number, number]];

/**
 * Lines of equal height through a field of values, one polyline for each unbroken piece.
 * `whole` refuses the cells that a line must not cross, such as the edge between an arm and the air behind it.
 */
export function contours(
  { width, height }: Grid,
  value: (index: number) => number,
  spacing: number,
  whole: (corners: [number, number, number, number]) => boolean = () => true,
): Point[][] {
  const levels = new Map<number, Segment[]>();
  for (let row = 0; row < height - 1; row += 1) {
    for (let column = 0; column < width - 1; column += 1) {
      const at = row * width + column;
      const corners: [number, number, number, number] = [at, at + 1, at + width + 1, at + width];
      if (!whole(corners)) continue;
      // Dividing by the spacing turns levels into whole numbers: values 1.2 to 2.1 at spacing 0.5
      // become 2.4 to 4.2 and meet levels 3 and 4. A NaN corner makes both bounds NaN, so the cell
      // draws nothing.
      const heights = corners.map((corner) => value(corner) / spacing);
      const lowest = Math.ceil(Math.min(...heights));
      const highest = Math.floor(Math.max(...heights));
      for (let level = lowest; level <= highest; level += 1) {
        const crossings: { point: Point; edge: number }[] = [];
        for (let side = 0; side < 4; side += 1) {
          const [a, b] = [heights[side]! - level, heights[(side + 1) % 4]! - level];
          // A corner exactly on the level counts as above it, so the crossings come in pairs and a
          // - b is never zero.
          if (a < 0 === b < 0) continue;
          const t = a / (a - b);
          const point: Point = [
            [column + t, row],
            [column + 1, row + t],
            [column + 1 - t, row + 1],
            [column, row + 1 - t],
          ][side] as unknown as Point;
          // Neighbouring cells must know their common edge by the same number.
          const edge = [at * 2, (at + 1) * 2 + 1, (at + width) * 2, at * 2 + 1][side]!;
          crossings.push({ point, edge });
        }
        // With four crossings, the upper side is paired with the right and the lower with the
        // left.
        for (let i = 0; i + 1 < crossings.length; i += 2) {
          const [a, b] = [crossings[i]!, crossings[i + 1]!];
          const list = levels.get(level) ?? [];
          if (!levels.has(level)) levels.set(level, list);
          list.push([a.point, b.point, [a.edge, b.edge]]);
        }
      }
    }
  }
  return [...levels.values()].flatMap(chain);
}

/** Puts loose segments end to end. */
function chain(segments: Segment[]): Point[][] {
  const at = new Map<number, number[]>();
  segments.forEach(([, , keys], i) => {
    for (const key of keys) at.set(key, [...(at.get(key) ?? []), i]);
  });
  const used = new Set<number>();
  const follow = (from: number, key: number): Point[] => {
    const points: Point[] = [];
    for (let i = from, door = key; ; ) {
      // An edge belongs to at most two cells, so there is one way on or none; a closed ring stops
      // at its used first segment.
      const next = at.get(door)!.find((other) => other !== i && !used.has(other));
      if (next === undefined) return points;
      used.add(next);
      const [a, b, keys] = segments[next]!;
      const forward = keys[0] === door;
      points.push(forward ? b : a);
      door = forward ? keys[1] : keys[0];
      i = next;
    }
  };
  const lines: Point[][] = [];
  segments.forEach(([a, b, keys], i) => {
    if (used.has(i)) return;
    used.add(i);
    const onward = follow(i, keys[1]);
    const backward = follow(i, keys[0]);
    // For a ring, onward takes every other segment and ends back at the place of a, leaving
    // backward empty.
    lines.push([...backward.reverse(), a, b, ...onward]);
  });
  return lines;
}
