import { engraving } from "./kit/ink.ts";
import { words } from "./kit/lettering.ts";
import { arc, around, circle, line, type Point, ring, through, ticks } from "./kit/shapes.ts";

const CENTRE: Point = [500, 500];

/** Letter and landing point of each place, in the order of its number; the sigil is drawn over these very points. */
const PLACES: [letter: string, x: number, y: number][] = [
  ["א", 502, 325],
  ["ב", 276, 674],
  ["ג", 726, 672],
  ["ד", 503, 790],
  ["ה", 512, 93],
  ["ו", 307, 142],
  ["ז", 159, 289],
  ["ח", 92, 497],
  ["ט", 150, 704],
  ["י", 294, 849],
  ["כ", 613, 231],
  ["ל", 496, 905],
  ["מ", 341, 575],
  ["נ", 692, 850],
  ["ס", 844, 709],
  ["ע", 901, 514],
  ["פ", 371, 236],
  ["צ", 862, 317],
  ["ק", 712, 157],
  ["ר", 217, 442],
  ["ש", 658, 590],
  ["ת", 784, 431],
];

/** Letters stand outside their points, so that no stroke of a sigil crosses them. Dalet would meet the petal below it. */
const LETTER_DISTANCE = 47;
const BESIDE: Record<string, Point> = { ד: [47, 6] };

function letterPlace(letter: string, x: number, y: number): Point {
  const [dx, dy] = BESIDE[letter] ?? [0, 0];
  if (dx) return [x + dx, y + dy];
  const distance = Math.hypot(x - 500, y - 500);
  return [x + ((x - 500) / distance) * LETTER_DISTANCE, y + ((y - 500) / distance) * LETTER_DISTANCE];
}

/** A wreath of petals: where two meet they share a point; each edge is a double line, as cut in stone. */
function petals(count: number, first: number, meeting: number, radius: number, rib: number): string {
  const half = 180 / count;
  return Array.from({ length: count }, (_, i) => {
    const axis = first + (i * 360) / count;
    const [from, to] = [around(CENTRE, meeting, axis - half), around(CENTRE, meeting, axis + half)];
    const chord = Math.hypot(to[0] - from[0], to[1] - from[1]) / 2;
    const heart = around(CENTRE, meeting * Math.cos((half * Math.PI) / 180) + Math.sqrt(radius ** 2 - chord ** 2), axis);
    const open = (Math.asin(chord / radius) * 180) / Math.PI;
    // Petals wider than a half circle bulge past their feet.
    const reach = heart[0] === from[0] ? 90 : Math.hypot(heart[0] - 500, heart[1] - 500) > meeting * Math.cos((half * Math.PI) / 180) ? 180 - open : open;
    const inner = reach - 180 * (5 / (Math.PI * radius));
    return `<path d="${arc(heart, radius, axis - reach, axis + reach)}${arc(heart, radius - 6, axis - inner, axis + inner)}"/>
      <path class="hair" d="${through([around(CENTRE, meeting - 4, axis + half), around(CENTRE, meeting - rib, axis + half)])}"/>`;
  }).join("");
}
void ticks; void ring; void line; void circle;

export function roseCross(): string {
  const places = PLACES.map(([letter, x, y], i) => {
    return `${circle([x, y], 14.5)}${words(String(i + 1), [x, y + 0.5], { face: "figures", size: 20 })}${words(letter, letterPlace(letter, x, y), { face: "hebrew", size: 42 })}`;
  }).join("");
  const tracery =
    circle(CENTRE, 496) + circle(CENTRE, 489, 'class="hair"') +
    petals(12, 0, 424, 117, 46) + petals(7, 180, 304, 139.5, 40) + petals(3, 0, 150, 137, 60) + circle(CENTRE, 70) + circle(CENTRE, 64);
  return engraving({ width: 1000, height: 1000, weight: 1.7 }, tracery + places);
}
