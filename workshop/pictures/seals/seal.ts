import type { Archangel } from "../../../content/archangels/archangels.ts";
import type { PlanetKey } from "../../../src/contract/chart.ts";
import { engraving } from "../kit/ink.ts";
import { ringWords } from "../kit/lettering.ts";
import { planetSign } from "../kit/planets.ts";
import { around, circle, type Point, through } from "../kit/shapes.ts";
import { wreath } from "../kit/tracery.ts";

const CENTRE: Point = [500, 500];
const FIELD = 392;

/** The rose of letters, drawn regularly: three mothers, seven doubles, twelve simples, each ring counted against the clock. */
const ROSE = [
  { letters: "אמש", radius: 0.44, first: 0 },
  { letters: "דברפכתג", radius: 0.72, first: 180, clockwise: true },
  { letters: "הוזחטילנסעצק", radius: 1, first: 0 },
];

/** Where a letter stands on a rose of radius 1 around the origin. */
function letterPlace(letter: string): Point {
  const ring = ROSE.find(({ letters }) => letters.includes(letter))!;
  const step = (360 / ring.letters.length) * ring.letters.indexOf(letter);
  return around([0, 0], ring.radius, ring.first + (ring.clockwise ? step : -step));
}

/** The whole figure is as large as its window allows, and stands in its middle. */
function fitted(points: Point[], reach: number): Point[] {
  const heights = points.map(([, y]) => y);
  const middle = (Math.min(...heights) + Math.max(...heights)) / 2;
  const scale = reach / Math.max(...points.map(([x, y]) => Math.hypot(x, y - middle)));
  return points.map(([x, y]) => [500 + x * scale, 500 + (y - middle) * scale]);
}

const mirrored = ([x, y]: Point): Point => [1000 - x, y];

/**
 * The name drawn letter by letter over the rose, and its mirror image. Every one of these names ends in El,
 * so both lines close in the same upright stroke. The beginnings wear a small ring, the end a bar.
 */
function nameLine(name: string, reach: number, head: number): string {
  const points = fitted([...name].map(letterPlace), reach);
  const side = (turn: (p: Point) => Point) => {
    const [first, second] = [turn(points[0]!), turn(points[1]!)];
    const length = Math.hypot(second[0] - first[0], second[1] - first[1]);
    const start: Point = [
      first[0] + ((second[0] - first[0]) * head) / length,
      first[1] + ((second[1] - first[1]) * head) / length,
    ];
    const letters = points.slice(1, -1).map((p) => circle(turn(p), 8, 'class="solid"'));
    return `<path d="${through([start, ...points.slice(1).map(turn)])}"/>${circle(first, head)}${letters.join("")}`;
  };
  const [x, y] = points.at(-1)!;
  const bar = through([
    [x - head * 1.6, y],
    [x + head * 1.6, y],
  ]);
  return `${side((p) => p)}${side(mirrored)}<path d="${bar}"/>`;
}

/** A window of as many foils as the planet's square has rows; its cusps keep clear of the figure. */
function foils(count: number): string {
  const outer = FIELD - 15;
  const meeting = outer * Math.min(0.84, 0.6 + count * 0.05);
  const half = Math.PI / count;
  // The circle through two cusps whose top touches the outer ring.
  const [x, y] = [meeting * Math.sin(half), meeting * Math.cos(half)];
  const radius = (x ** 2 + (outer - y) ** 2) / (2 * (outer - y));
  return wreath(CENTRE, {
    count,
    first: count === 3 ? 180 : 0,
    meeting,
    radius,
    full: outer - radius > y,
    moulding: 11,
  });
}

const FOILS = { saturn: 3, jupiter: 4, mars: 5, sun: 6, venus: 7, mercury: 8, moon: 9 };

export function archangelSeal(planet: PlanetKey, { name, hebrew }: Archangel): string {
  const frame =
    circle(CENTRE, 493) + circle(CENTRE, 484, 'class="hair"') + circle(CENTRE, FIELD) + foils(FOILS[planet]);
  const band = (484 + FIELD) / 2;
  const lettering =
    ringWords(hebrew, CENTRE, band, { face: "hebrew", size: 66, spread: 0.22, at: 0 }) +
    ringWords(name.toUpperCase(), CENTRE, band, { size: 46, spread: 0.34, at: 180, inverted: true }) +
    [90, 270].map((angle) => planetSign(planet, around(CENTRE, band, angle), 56)).join("");
  return engraving(
    { width: 1000, height: 1000, weight: 4 },
    `${frame}${lettering}<g stroke-width="6">${nameLine(hebrew, 268, 14)}</g>`,
  );
}
