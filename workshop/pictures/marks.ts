/*
 * Draws the mark as a seal and as an application icon, and the row of lunar signs, each as SVG
 * text built from the shared shapes and wrapped by engraving. The two marks work in a box of 1000
 * around one centre and are scaled when printed; the lunar row works in a box of 464 by 57, the
 * size it is printed at.
 */
import { engraving, GOLD } from "./kit/ink.ts";
import { ringWords } from "./kit/lettering.ts";
import { circle, type Point, ring, star, through, ticks } from "./kit/shapes.ts";
import { wreath } from "./kit/tracery.ts";

const CENTRE: Point = [500, 500];
/**
 * The radius is half the diagonal: the corners stand at the top, right, bottom and left.
 */
const diamond = (radius: number) => through(ring(4, CENTRE, radius), true);
const dots = (n: number, radius: number, size: number, from = 0) =>
  ring(n, CENTRE, radius, from)
    .map((point) => circle(point, size, 'class="solid"'))
    .join("");

/** The house's mark as a great seal: 22 letters round nested diamonds, one solid diamond in the heart. */
export function coverSeal(): string {
  // The negative angle sets the letters against the clock, as Hebrew reads: the second stands at
  // about -16.4 degrees. Radius 418 is midway between the circles at 374 and 462 that bound their
  // band.
  const letters = [..."אבגדהוזחטיכלמנסעפצקרשת"].map((letter, i) =>
    ringWords(letter, CENTRE, 418, { face: "hebrew", size: 50, at: (-i * 360) / 22 }),
  );
  const facets = ring(4, CENTRE, 62)
    .map((point) => through([CENTRE, point]))
    .join("");
  // The facets come last, because they are black lines over the solid diamond; printed with hides,
  // black turns clear and they become cuts through it. The eight dots begin at 22.5 degrees, so
  // that each stands outside a meeting of two petals, which point to 0, 45 and so on.
  return engraving(
    { width: 1000, height: 1000, weight: 2.6 },
    circle(CENTRE, 492) +
      `<path class="hair" d="${ticks(360, CENTRE, 474, 482)}"/><path d="${ticks(12, CENTRE, 462, 486)}"/>` +
      circle(CENTRE, 462) +
      letters.join("") +
      circle(CENTRE, 374) +
      dots(88, 362, 1.9) +
      `<path class="hair" d="${star(4, 1, CENTRE, 350, 45)}"/>` +
      `<path d="${diamond(350)}${diamond(300)}"/><path class="hair" d="${diamond(340)}${diamond(290)}"/>` +
      wreath(CENTRE, { count: 8, first: 0, meeting: 148, radius: 62, mullion: 26, moulding: 7 }) +
      circle(CENTRE, 96) +
      dots(8, 214, 4, 22.5) +
      `<path class="solid" d="${diamond(62)}"/><path d="${facets}" stroke="#000" stroke-width="2"/>`,
  );
}

/** The mark alone on its own ground; everything lies within the part that no device cuts away. */
export function applicationIcon(): string {
  // The gradient called leaf is defined here but fills the inner diamond below, so the drawing
  // depends on this ground being passed along.
  const ground = `<defs><radialGradient id="warmth" cx=".32" cy=".12" r=".95"><stop offset="0" stop-color="#33200d"/><stop offset=".5" stop-color="#150d06"/><stop offset="1" stop-color="#050505"/></radialGradient>
    <linearGradient id="leaf" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${GOLD.bright}"/><stop offset="1" stop-color="${GOLD.deep}"/></linearGradient></defs>
    <rect width="1000" height="1000" fill="url(#warmth)"/>`;
  // The dots reach 366 + 8.5 = 374.5 from the centre, within the radius of 400 that maskable icons
  // keep visible.
  return engraving(
    { width: 1000, height: 1000, weight: 17 },
    dots(36, 366, 8.5) +
      `<path stroke-linejoin="miter" d="${diamond(268)}"/>` +
      `<path fill="url(#leaf)" stroke="none" d="${diamond(126)}"/>`,
    { ground },
  );
}

/**
 * Half the row's height of 57.
 */
const MIDDLE = 28.5;

/** A sign of short lines that end in small rings, drawn around its own middle. */
function sign(lines: Point[][], rings: Point[], at: number, mirror: boolean): string {
  // Only x is turned about, and before the shift, so a mirrored sign stays centred on its place.
  const place = ([x, y]: Point): Point => [at + (mirror ? -x : x), MIDDLE + y];
  return `<path d="${lines.map((points) => through(points.map(place))).join("")}"/>${rings.map((p) => circle(place(p), 2.7)).join("")}`;
}

/** The row of signs that goes with the Moon's prayer: four signs, the crescent, and the four again turned about. */
function lunarRow(): string {
  // Coordinates count from each sign's own middle. A ring's centre lies about its radius of 2.7
  // beyond the end of a line, as 17.7 does beyond 15, so that the ring touches the line without
  // being crossed by it.
  const signs: [lines: Point[][], rings: Point[]][] = [
    [
      [
        [
          [0, -15],
          [0, 15],
        ],
        [
          [-9, -5],
          [9, -5],
        ],
        [
          [-5, 4],
          [5, 4],
        ],
      ],
      [
        [0, -17.7],
        [0, 17.7],
      ],
    ],
    [
      [
        [
          [-12, -13],
          [2, -13],
          [-2, 13],
          [12, 13],
        ],
      ],
      [
        [-14.7, -13],
        [14.7, 13],
      ],
    ],
    [
      [
        [
          [0, 15],
          [0, -1],
          [-11, -13],
        ],
        [
          [0, -1],
          [11, -13],
        ],
        [
          [-7, 8],
          [7, 8],
        ],
      ],
      [
        [0, 17.7],
        [-13, -15],
        [13, -15],
      ],
    ],
    [
      [
        [
          [-13, 0],
          [13, 0],
        ],
        [
          [-5, -12],
          [-5, 12],
        ],
        [
          [5, -12],
          [5, 12],
        ],
      ],
      [
        [-15.7, 0],
        [15.7, 0],
        [-5, -14.7],
        [5, 14.7],
      ],
    ],
  ];
  // Signs stand at 30, 78, 126 and 174, their mirror images at 434, 386, 338 and 290, which leaves
  // the space around 232 for the crescent.
  const row = signs.flatMap(([lines, rings], i) => {
    const x = 30 + i * 48;
    return [sign(lines, rings, x, false), sign(lines, rings, 464 - x, true)];
  });
  // Drawn from about 3.5 to 41 in height; the shift by 6 below brings it near the middle of the
  // row.
  const moon =
    '<path d="M214.5 16.5A18.5 18.5 0 1 0 249.5 16.5A19.5 19.5 0 0 1 214.5 16.5Z"/>' +
    [213, 251].map((x) => circle([x, 14.1], 2.7)).join("") +
    '<path d="M232 9V21"/>' +
    circle([232, 6.2], 2.7);
  return `${row.join("")}<g transform="translate(0 6)">${moon}</g>`;
}
/**
 * Ink brings its own dark paint and an opaque ground; gold passes no options and takes what
 * engraving does by default.
 */
export const lunarFigure = (ink: "ink" | "gold") =>
  engraving(
    { width: 464, height: 57, weight: 1.5 },
    lunarRow(),
    ink === "ink" ? { paint: "#2b1a0c", ground: '<rect width="464" height="57" fill="#eadfc6"/>' } : {},
  );
