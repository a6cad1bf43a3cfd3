/** Angles count clockwise from the top, in degrees, as on a clock. */
export type Point = readonly [x: number, y: number];

const round = (value: number) => Math.round(value * 100) / 100;

export function around([cx, cy]: Point, radius: number, degrees: number): Point {
  const angle = (degrees * Math.PI) / 180;
  return [cx + radius * Math.sin(angle), cy - radius * Math.cos(angle)];
}

export const ring = (n: number, centre: Point, radius: number, from = 0): Point[] =>
  Array.from({ length: n }, (_, i) => around(centre, radius, from + (i * 360) / n));

/** One line through the points; a closed one returns to its beginning. */
export const through = (points: readonly Point[], closed = false) =>
  `M${points.map((p) => p.map(round).join(" ")).join("L")}${closed ? "Z" : ""}`;

export const line = (points: readonly Point[]) => `<path d="${through(points)}"/>`;

export const circle = ([cx, cy]: Point, r: number, attributes = "") =>
  `<circle cx="${round(cx)}" cy="${round(cy)}" r="${round(r)}" ${attributes}/>`;

/** A star polygon {n/step}; steps that share a factor with n give several closed figures. */
export function star(n: number, step: number, centre: Point, radius: number, from = 0): string {
  const points = ring(n, centre, radius, from);
  const seen = new Set<number>();
  let figures = "";
  for (let first = 0; first < n; first += 1) {
    if (seen.has(first)) continue;
    const figure: Point[] = [];
    for (let i = first; !seen.has(i); i = (i + step) % n) {
      seen.add(i);
      figure.push(points[i]!);
    }
    figures += through(figure, true);
  }
  return figures;
}

/** Short strokes across a ring, such as the degrees of a dial. */
export const ticks = (n: number, centre: Point, inner: number, outer: number, from = 0) =>
  Array.from({ length: n }, (_, i) => {
    const angle = from + (i * 360) / n;
    return through([around(centre, inner, angle), around(centre, outer, angle)]);
  }).join("");

/** A small cross with widening ends, as engravers set between words. */
export function crosslet([x, y]: Point, size: number, turn = 0): string {
  const [a, b] = [size / 2, size / 7];
  const arm = `M0 0L${-b} ${-a}Q0 ${-a * 0.82} ${b} ${-a}Z`;
  const arms = [0, 90, 180, 270].map((t) => `<path transform="rotate(${t})" d="${arm}"/>`).join("");
  return `<g transform="translate(${round(x)} ${round(y)}) rotate(${round(turn)})" class="solid">${arms}</g>`;
}

/** A smooth line through the points. */
export function curve(points: readonly Point[], closed = false): string {
  const count = points.length;
  const at = (i: number) => (closed ? points[(i + count) % count]! : points[Math.min(count - 1, Math.max(0, i))]!);
  let path = `M${points[0]!.map(round).join(" ")}`;
  for (let i = 0; i < (closed ? count : count - 1); i += 1) {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    const first = [b[0] + (c[0] - a[0]) / 6, b[1] + (c[1] - a[1]) / 6];
    const second = [c[0] - (d[0] - b[0]) / 6, c[1] - (d[1] - b[1]) / 6];
    path += `C${[...first, ...second, ...c].map(round).join(" ")}`;
  }
  return closed ? `${path}Z` : path;
}

/** A star with long and short points, as an outline. */
export const pointedStar = (n: number, centre: Point, outer: number, inner: number, from = 0) =>
  through(
    ring(n, centre, outer, from).flatMap((tip, i) => [tip, around(centre, inner, from + ((i + 0.5) * 360) / n)]),
    true,
  );
