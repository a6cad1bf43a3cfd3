/*
 * Draws the rose cross: three nested wreaths of 12, 7 and 3 petals around a small cross, then a
 * numbered circle and a Hebrew letter for each rose position. The positions are used as they come,
 * in the same box of 1000 as the tracery, so the two must be changed together.
 */
import { ROSE_POSITIONS } from "../../content/sigil/rose-cross.ts";
import { engraving } from "./kit/ink.ts";
import { words } from "./kit/lettering.ts";
import { around, circle, type Point } from "./kit/shapes.ts";
import { wreath } from "./kit/tracery.ts";

const CENTRE: Point = [500, 500];

/** Letters stand outside their points, so that no stroke of a sigil crosses them. Dalet would meet the petal below it. */
const LETTER_DISTANCE = 47;
/**
 * Offsets that replace the outward shift: 47 to the right and 6 down.
 */
const BESIDE: Record<string, Point> = { ד: [47, 6] };

function letterPlace(letter: string, x: number, y: number): Point {
  const [dx, dy] = BESIDE[letter] ?? [0, 0];
  // An offset of 0 across means no entry, so one that moves a letter only up or down would be
  // passed over.
  if (dx) return [x + dx, y + dy];
  const distance = Math.hypot(x - 500, y - 500);
  // Pushes the letter straight away from the centre: a point at 500, 100 puts it at 500, 53. A
  // point on the centre itself has no direction and would give NaN.
  return [x + ((x - 500) / distance) * LETTER_DISTANCE, y + ((y - 500) / distance) * LETTER_DISTANCE];
}

/** The small cross at the heart: four budded arms and a rose of five petals. */
function heartCross(): string {
  // The arm points up from the origin; each copy is turned there first and then moved to the
  // centre.
  const arm =
    "M-7 -14C-7 -26 -4 -32 -4 -38M7 -14C7 -26 4 -32 4 -38M-4 -38C-14 -36 -14 -47 -6 -47C-8 -58 8 -58 6 -47C14 -47 14 -36 4 -38";
  const arms = [0, 90, 180, 270].map((turn) => `<path transform="translate(500 500) rotate(${turn})" d="${arm}"/>`);
  const rose = [0, 72, 144, 216, 288].map((turn) => circle(around(CENTRE, 7, turn), 5.5, 'class="hair"'));
  return arms.join("") + rose.join("") + circle(CENTRE, 15) + circle(CENTRE, 2.6, 'class="solid"');
}

export function roseCross(): string {
  // The radii fit together: the mullions of the twelve end at 424 - 52 = 372, just outside the
  // tips of the seven at about 368; theirs end at 258, outside the three at about 256, whose own
  // end on the circle of 70.
  const tracery =
    circle(CENTRE, 496) +
    circle(CENTRE, 490, 'class="hair"') +
    wreath(CENTRE, { count: 12, first: 0, meeting: 424, radius: 117, mullion: 52 }) +
    wreath(CENTRE, { count: 7, first: 180, meeting: 304, radius: 139.5, mullion: 46 }) +
    wreath(CENTRE, { count: 3, first: 0, meeting: 150, radius: 137.1, mullion: 80, full: true }) +
    circle(CENTRE, 70) +
    circle(CENTRE, 64, 'class="hair"') +
    heartCross();
  const places = ROSE_POSITIONS.map(({ id, letter, point: [x, y] }) => {
    const number = circle([x, y], 14.5) + words(String(id), [x, y + 0.5], { face: "figures", size: 20 });
    return number + words(letter, letterPlace(letter, x, y), { face: "hebrew", size: 42 });
  });
  return engraving({ width: 1000, height: 1000, weight: 1.7 }, tracery + places.join(""));
}
