/*
 * Draws a floor circle as one SVG, working outward and inward from a single centre. Nearly every
 * radius is a multiple of one unit, so the bands, the serpent, the square and the lights keep
 * their proportions if that unit changes; letter sizes and a few small offsets are plain sheet
 * units and do not follow. The parts are built as strings first and then joined in painting order.
 */
import { MAGIC_CIRCLE } from "../../instruments.ts";
import { engraving } from "../kit/ink.ts";
import { ringWords, words } from "../kit/lettering.ts";
import { around, circle, crosslet, curve, line, type Point, ring, star, through } from "../kit/shapes.ts";

const CENTRE: Point = [600, 600];
const UNIT = 229;

/** The serpent that encloses the names, head over tail in the east. */
function serpent(): string {
  // The body runs from 100 to 440 degrees, which is 80 again after a full turn. The head reaches
  // on to 86.6 and the tongue to 90.4, so the tip stops short of the tail at 100.
  const [from, span, steps] = [100, 340, 120];
  const edge = (side: number) =>
    Array.from({ length: steps + 1 }, (_, i) => {
      const t = i / steps;
      // Half the body's thickness: it grows from 0 at the tail to 13 over the first fifth, so t =
      // 0.1 gives 6.5. Over the last twentieth it shrinks to 13 * 0.65 = 8.45, close to the 9 at
      // which the head's outline begins.
      const thickness = 13 * Math.min(1, t * 5) * (t > 0.95 ? 1 - (t - 0.95) * 7 : 1);
      return around(CENTRE, 2.315 * UNIT + side * thickness, from + t * span);
    });
  const neck = from + span;
  const head = [
    [0, 9],
    [1.6, 17],
    [4.4, 16],
    [6.6, 7],
    [6.6, -7],
    [4.4, -16],
    [1.6, -17],
    [0, -9],
  ].map(([turn, out]) => around(CENTRE, 2.315 * UNIT + out!, neck + turn!));
  // The marks run from 436 back to 158 degrees. They stop there because the thinner tail would not
  // hold their 7 units to either side.
  const scales = Array.from({ length: 140 }, (_, i) => from + span - 4 - i * 2)
    .map((angle) => through([around(CENTRE, 2.315 * UNIT - 7, angle), around(CENTRE, 2.315 * UNIT + 7, angle)]))
    .join("");
  const tongue = [6.6, 9.2, 10.4].map((turn, i) => around(CENTRE, 2.315 * UNIT + i * i, neck + turn));
  return (
    `<path d="${curve(edge(1))}${curve(edge(-1))}"/><path class="hair" d="${scales}"/>` +
    `<path class="front" d="${curve(head, true)}"/>${line(tongue)}` +
    [10, -10].map((out) => circle(around(CENTRE, 2.315 * UNIT + out, neck + 3.6), 2.4, 'class="solid"')).join("")
  );
}

/** The great circle on the floor: names in a coil, the master's square, four lights on pentagrams outside. */
export function magicCircle(): string {
  const rings = [2.215, 1.975, 1.745, 1.515].flatMap((r) => [
    circle(CENTRE, r * UNIT),
    circle(CENTRE, (r - 0.022) * UNIT, 'class="hair"'),
  ]);
  // Filling 360 degrees stretches or squeezes the gaps until the text closes on itself. There are
  // three radii, one for each band between the four rings, so the coil may hold at most three
  // texts.
  const names = MAGIC_CIRCLE.coil.map((text, i) =>
    ringWords(text, CENTRE, [2.086, 1.852, 1.62][i]! * UNIT, {
      face: "hebrew",
      size: 35,
      spread: 0,
      fill: 360,
      start: true,
      at: 0,
    }),
  );
  const square = (radius: number) => through(ring(4, CENTRE, radius * UNIT), true);
  const hexagrams = [45, 135, 225, 315].map((angle) => {
    const at = around(CENTRE, 1.09 * UNIT, angle);
    return `<path d="${star(6, 2, at, 0.27 * UNIT, angle)}"/>${words("T", at, { size: 32, turn: angle })}`;
  });
  const lights = [45, 135, 225, 315].map((angle) => {
    // A light reaches inward to 2.94 - 0.5 = 2.44 units, just clear of the great circle at 2.41.
    // On the diagonal its outer edge lies about 591 from the centre, within the 600 the sheet
    // allows.
    const at = around(CENTRE, 2.94 * UNIT, angle);
    const flame: Point[] = [
      [at[0], at[1] - 24],
      [at[0] + 9, at[1] + 1],
      [at[0], at[1] + 13],
      [at[0] - 9, at[1] + 1],
    ];
    // The small black disc comes after the star and hides its middle, leaving clear ground for the
    // flame.
    return (
      circle(at, 0.5 * UNIT, 'class="front"') +
      circle(at, 0.47 * UNIT, 'class="hair"') +
      `<path d="${star(5, 2, at, 0.42 * UNIT, angle)}"/>` +
      circle(at, 30, 'class="front"') +
      `<path d="${curve(flame, true)}"/>`
    );
  });
  return engraving(
    { width: 1200, height: 1200, weight: 2.4 },
    circle(CENTRE, 2.41 * UNIT) +
      serpent() +
      rings.join("") +
      names.join("") +
      `<path d="${square(0.98)}"/><path class="hair" d="${square(0.86)}"/>` +
      words("MASTER", CENTRE, { size: 56, spread: 0.12 }) +
      [0, 180].map((angle) => crosslet(around(CENTRE, 0.46 * UNIT, angle), 44)).join("") +
      hexagrams.join("") +
      lights.join(""),
  );
}
