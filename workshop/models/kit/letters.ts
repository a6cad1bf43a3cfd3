// Letters as flat shapes, from the outlines of two open typefaces.
import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import opentype from "opentype.js";
import { join, type Region, region, type Vec } from "./region.ts";

const require = createRequire(import.meta.url);
const open = (file: string) => {
  const bytes = readFileSync(require.resolve(`@fontsource/${file}`));
  return opentype.parse(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.byteLength));
};
const LATIN = open("cinzel/files/cinzel-latin-600-normal.woff");
const HEBREW = open("frank-ruhl-libre/files/frank-ruhl-libre-hebrew-700-normal.woff");
const isHebrew = (letter: string): boolean => letter >= "\u0590" && letter <= "\u05ff";

interface Glyph {
  shape: Region | null;
  width: number;
}

const cache = new Map<string, Glyph>();

/** One letter, one unit to the em, standing on the line. `smooth` is the number of chords per curve. */
function glyph(letter: string, smooth: number): Glyph {
  const key = letter + smooth;
  const known = cache.get(key);
  if (known) return known;
  const font = isHebrew(letter) ? HEBREW : LATIN;
  const source = font.charToGlyph(letter);
  const polygons: Vec[][] = [];
  let last: Vec = [0, 0];
  for (const c of source.getPath(0, 0, 1).commands) {
    if (c.type === "M") polygons.push([[c.x, -c.y]]);
    if (c.type === "L") polygons.at(-1)!.push([c.x, -c.y]);
    if (c.type === "Q" || c.type === "C")
      for (let i = 1; i <= smooth; i++) {
        const t = i / smooth;
        const q = 1 - t;
        const on = (a: number, b: number, d: number, e: number): number =>
          q ** 3 * a + 3 * q * q * t * b + 3 * q * t * t * d + t ** 3 * e;
        const [ax, ay] = last;
        const [bx, by, dx, dy] =
          c.type === "C"
            ? [c.x1, c.y1, c.x2, c.y2]
            : [
                ax + ((c.x1 - ax) * 2) / 3,
                ay + ((c.y1 - ay) * 2) / 3,
                c.x + ((c.x1 - c.x) * 2) / 3,
                c.y + ((c.y1 - c.y) * 2) / 3,
              ];
        polygons.at(-1)!.push([on(ax, bx, dx, c.x), -on(ay, by, dy, c.y)]);
      }
    if (c.type !== "Z") last = [c.x, c.y];
  }
  const made = {
    shape: polygons.length ? region(...polygons.map((p) => [...p].reverse())).simplify(0.0015) : null,
    width: (source.advanceWidth ?? 0) / font.unitsPerEm,
  };
  cache.set(key, made);
  return made;
}

export interface Lettering {
  size: number;
  /** extra space between letters, in ems */
  spacing?: number;
  smooth?: number;
}

/** Hebrew runs from right to left: its letters are set in the order in which they stand from the left. */
function visualOrder(text: string): string[] {
  const letters = [...text];
  return letters.some(isHebrew) ? letters.reverse() : letters;
}

const CAP = 0.7; // height of a Latin capital; Hebrew letters are brought to the same height
const hebrewScale = CAP / 0.58;

const set = (text: string, { size, spacing = 0.08, smooth = 3 }: Lettering) => {
  let x = 0;
  const placed = visualOrder(text).map((letter) => {
    const k = size * (isHebrew(letter) ? hebrewScale : 1);
    const { shape, width } = glyph(letter, smooth);
    const left = x;
    x += (letter === " " ? 0.34 * size : width * k) + spacing * size;
    return { shape: shape?.scale(k) ?? null, left, width: x - left - spacing * size };
  });
  return { placed, width: x - spacing * size };
};

export const textWidth = (text: string, lettering: Lettering): number => set(text, lettering).width;

/** A line of text centred on (x, y). */
export function text(words: string, lettering: Lettering, x = 0, y = 0): Region {
  const { placed, width } = set(words, lettering);
  const shapes = placed.flatMap(({ shape, left }) =>
    shape ? [shape.translate([x + left - width / 2, y - (CAP * lettering.size) / 2])] : [],
  );
  return join(shapes);
}

/** A line that fills the given width, at the given size or smaller. */
export function textWithin(words: string, width: number, size: number, smooth = 4): Region {
  const natural = textWidth(words, { size, spacing: 0.08 });
  return text(words, { size: size * Math.min(1, width / natural), spacing: 0.08, smooth });
}

/** Text on a circle, its middle at `at` degrees, tops outwards (or inwards, to be read along the lower arc). */
export function textOnCircle(words: string, lettering: Lettering, radius: number, at = 90, inward = false): Region {
  const { placed, width } = set(words, lettering);
  const shapes = placed.flatMap(({ shape, left, width: own }) => {
    if (!shape) return [];
    const along = ((left + own / 2 - width / 2) / radius) * (180 / Math.PI);
    const angle = inward ? at + along : at - along;
    const upright = shape.translate([-own / 2, -(CAP * lettering.size) / 2]);
    return [
      upright
        .rotate(inward ? 180 : 0)
        .translate([0, radius])
        .rotate(angle - 90),
    ];
  });
  return join(shapes);
}

/** Spreads text evenly round a full circle, starting at the top. */
export function textAround(words: string, lettering: Lettering, radius: number, from = 90): Region {
  const free = 2 * Math.PI * radius - textWidth(words, { ...lettering, spacing: 0 });
  const spacing = free / [...words].length / lettering.size;
  const half = (Math.PI * radius - (spacing * lettering.size) / 2) / radius;
  return textOnCircle(words, { ...lettering, spacing }, radius, from - half * (180 / Math.PI));
}
