/*
 * Turns closed polygons into interlaced straight bands and returns their edges as one SVG path.
 * Each side of a figure becomes a bar; a bar gathers its crossings in order, passes under at every
 * second one, and has both its edges cut open there. Neighbouring points must differ and
 * neighbouring sides must not lie in one straight line, or a length or slant of zero is divided
 * by.
 */
import { type Point, through } from "./shapes.ts";

interface Bar {
  from: Point;
  to: Point;
  figure: number;
  place: number;
  /** Unit vectors along the bar and to its left. */
  along: Point;
  across: Point;
  length: number;
}

const minus = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1]];
const dot = (a: Point, b: Point) => a[0] * b[0] + a[1] * b[1];

function barsOf(figure: readonly Point[], number: number): Bar[] {
  return figure.map((from, place) => {
    const to = figure[(place + 1) % figure.length]!;
    const [dx, dy] = minus(to, from);
    const length = Math.hypot(dx, dy);
    return {
      from,
      to,
      figure: number,
      place,
      along: [dx / length, dy / length],
      across: [-dy / length, dx / length],
      length,
    };
  });
}

/** Where two bars cross, as a distance from the beginning of the first; nothing when they don't. */
function crossing(a: Bar, b: Bar): number | undefined {
  // The sine of the angle between the bars, so parallel bars, and a bar compared with itself, stop
  // here before the division.
  const slant = dot(a.along, b.across);
  if (Math.abs(slant) < 1e-6) return undefined;
  const at = dot(minus(b.from, a.from), b.across) / slant;
  const point: Point = [a.from[0] + a.along[0] * at, a.from[1] + a.along[1] * at];
  const other = dot(minus(point, b.from), b.along);
  // Neighbouring bars share a corner; leaving out two per cent at either end keeps it from
  // counting as a crossing.
  const inside = (t: number, length: number) => t > length * 0.02 && t < length * 0.98;
  return inside(at, a.length) && inside(other, b.length) ? at : undefined;
}

/** Closed figures made of flat bands that pass over and under each other in turn, drawn by the bands' edges. */
export function woven(figures: readonly (readonly Point[])[], width: number, gap = width * 0.18): string {
  const bars = figures.flatMap(barsOf);
  let path = "";
  for (const bar of bars) {
    const crossings = bars
      .map((other) => ({ other, at: crossing(bar, other) }))
      .filter((entry): entry is { other: Bar; at: number } => entry.at !== undefined)
      .sort((a, b) => a.at - b.at);
    // The first crossing goes over, the second under. On a pentagram drawn in one line each bar
    // has two, and the bar it meets there finds the opposite.
    const under = crossings.filter((_, i) => i % 2 === 1).map(({ other }) => other);
    const figure = bars.filter((other) => other.figure === bar.figure);
    const neighbours = [figure.at(bar.place - 1)!, figure[(bar.place + 1) % figure.length]!];
    for (const side of [-1, 1]) {
      const off = (side * width) / 2;
      const start: Point = [bar.from[0] + bar.across[0] * off, bar.from[1] + bar.across[1] * off];
      // An edge begins and ends where it meets the same edge of the neighbouring bar.
      const meets = (neighbour: Bar) =>
        (off - dot(minus(start, neighbour.from), neighbour.across)) / dot(bar.along, neighbour.across);
      let pieces = [[meets(neighbours[0]!), meets(neighbours[1]!)] as [number, number]];
      for (const over of under) {
        const slant = dot(bar.along, over.across);
        const middle = -dot(minus(start, over.from), over.across) / slant;
        // Measured along the edge, the cut grows with the slant: width 20 and gap 3.6 give 13.6
        // either way at a right angle, 27.2 at 30 degrees.
        const half = Math.abs((width / 2 + gap) / slant);
        pieces = pieces.flatMap(([a, b]): [number, number][] =>
          middle + half < a || middle - half > b
            ? [[a, b]]
            : [
                [a, middle - half],
                [middle + half, b],
              ],
        );
      }
      for (const [a, b] of pieces) {
        // A cut near a corner can leave a piece that ends before it begins.
        if (b <= a) continue;
        path += through([
          [start[0] + bar.along[0] * a, start[1] + bar.along[1] * a],
          [start[0] + bar.along[0] * b, start[1] + bar.along[1] * b],
        ]);
      }
    }
  }
  return `<path d="${path}"/>`;
}
