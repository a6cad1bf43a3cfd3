/*
 * Draws two long turned objects, each as two lettered sides on one sheet. Every part is given as
 * stations, a half width and a distance along the axis, both in parts of the lay's unit; the lay
 * then turns them into sheet points. The same numbers therefore serve both sides, which differ in
 * origin and text. Neighbouring parts meet because their distances agree, so moving one means
 * moving the next. Circles, stars and letters take sheet sizes, so they need the unit multiplied
 * in or a plain number.
 */
import { SWORD, WAND } from "../../instruments.ts";
import { engraving } from "../kit/ink.ts";
import { words } from "../kit/lettering.ts";
import { circle, curve, type Point, pointedStar, star, through, ticks } from "../kit/shapes.ts";
import { across, type Lay, laid, type Station, solid } from "../kit/turned.ts";

/** A turned knot between two parts of the staff: a bead between two collars. */
function knot(lay: Lay, along: number, r: number, height: number): string {
  // The two collars take 0.17 of the height each and the bead the rest: a height of 0.2 gives
  // collars of 0.034 and a bead of 0.132.
  const collar = height * 0.17;
  // The root makes the bead round: at t = 0 it has the full r, at both ends 0.62 of it, which is
  // narrower than the collars at 0.78.
  const bead: Station[] = [-1, -0.75, -0.35, 0, 0.35, 0.75, 1].map((t) => [
    r * (0.62 + 0.38 * Math.sqrt(1 - t * t)),
    along + (t * (height - 2 * collar)) / 2,
  ]);
  const band = (from: number): Station[] => [
    [r * 0.78, from],
    [r * 0.78, from + collar],
  ];
  return `<path d="${solid(lay, bead)}${solid(lay, band(along - height / 2), false)}${solid(lay, band(along + height / 2 - collar), false)}"/>`;
}

/**
 * The knots set the joints: the one at -1.76 spans -1.82 to -1.70, from pommel to grip, and the
 * one at -0.84 spans -0.94 to -0.74, from grip to written box. The one at 1.1 ends at 1.21, where
 * the petals begin.
 */
function wandSide(lay: Lay, text: string): string {
  const at = (r: number, along: number) => laid(lay, [r, along]);
  const box = (r: number, from: number, to: number) =>
    through([at(-r, from), at(-r, to), at(r, to), at(r, from)], true);
  const grip: Station[] = [
    [0.1, -1.7],
    [0.125, -1.58],
    [0.145, -1.35],
    [0.13, -1.08],
    [0.105, -0.94],
  ];
  // Each turn starts 0.05 after the last and crosses the grip over 0.12, so neighbours run side by
  // side on a slant. The thirteenth ends at -0.97, just before the grip does at -0.94.
  const twist = Array.from({ length: 13 }, (_, i) => {
    const along = -1.69 + i * 0.05;
    return `M${at(-0.125, along).join(" ")}C${at(-0.04, along + 0.02).join(" ")} ${at(0.05, along + 0.1).join(" ")} ${at(0.125, along + 0.12).join(" ")}`;
  }).join("");
  const pommel: Station[] = [
    [0.04, -2.08],
    [0.13, -2.03],
    [0.17, -1.94],
    [0.14, -1.85],
    [0.08, -1.82],
  ];
  // A lotus bud: one petal in front and two beside it.
  const side = (r: number) =>
    curve([at(r * 0.11, 1.21), at(r * 0.21, 1.3), at(r * 0.275, 1.45), at(r * 0.25, 1.62), at(r * 0.19, 1.76)]) +
    curve([at(r * 0.19, 1.76), at(r * 0.12, 1.66), at(r * 0.098, 1.54)]);
  const front = curve([
    at(0.05, 1.21),
    at(0.1, 1.36),
    at(0.1, 1.53),
    at(0, 1.78),
    at(-0.1, 1.53),
    at(-0.1, 1.36),
    at(-0.05, 1.21),
  ]);
  const middle = laid(lay, [0, 0.12]);
  // The globe's radius of 0.13 carries it from 1.81, just above the petal's tip at 1.78, to 2.07.
  const globe = laid(lay, [0, 1.94]);
  // The star's long rays measure 0.135, so its lowest tip at 2.08 nearly touches the globe.
  const crown = laid(lay, [0, 2.215]);
  return (
    `<path d="${solid(lay, pommel)}${solid(lay, grip)}"/>` +
    `<path class="hair" d="${twist}${across(lay, [[0.17, -1.93]], 0.12)}"/>` +
    circle(laid(lay, [0, -2.115]), 9) +
    knot(lay, -1.76, 0.16, 0.12) +
    knot(lay, -0.84, 0.25, 0.2) +
    `<path d="${box(0.18, -0.74, 1.0)}"/><path class="hair" d="${box(0.15, -0.71, 0.97)}${box(0.135, -0.66, 0.92)}"/>` +
    words(text, [middle[0], middle[1] - 1], { face: "hebrew", size: 44, spread: 0.05 }) +
    knot(lay, 1.1, 0.26, 0.22) +
    `<path d="${side(1)}${side(-1)}${front}"/><path class="hair" d="${through([at(0, 1.26), at(0, 1.66)])}"/>` +
    circle(globe, 0.13 * lay.unit) +
    `<path class="hair" d="${across(
      lay,
      [
        [0.13, 1.93],
        [0.13, 1.95],
      ],
      0.1,
    )}"/>` +
    `<path d="${pointedStar(6, crown, 0.135 * lay.unit, 0.065 * lay.unit, 90)}"/>`
  );
}

/** The sceptre, its two written sides one above the other. */
export const wand = () =>
  engraving(
    { width: 1200, height: 440, weight: 2.4 },
    wandSide({ origin: [610, 120], unit: 254, lying: true }, WAND.sides[0]!) +
      wandSide({ origin: [610, 320], unit: 254, lying: true }, WAND.sides[1]!),
  );

/**
 * From the last bead at -1.17 to the point at 3.03 the sword is 4.2 long; at a unit of 280 that
 * takes 1176 of the sheet's 1200, so there is hardly room for a larger unit.
 */
function swordSide(lay: Lay, text: string): string {
  const at = (r: number, along: number) => laid(lay, [r, along]);
  const { unit } = lay;
  // Along runs from the pommel, below nought, to the point.
  const blade: Station[] = [
    [0.148, 0.09],
    [0.142, 1.2],
    [0.122, 2.3],
    [0.1, 2.72],
    [0, 3.03],
  ];
  // One arm of the guard, traced out along its upper edge and back along the lower. The other arm
  // is the same list with the half widths negated, so the two cannot drift apart.
  const arm: Station[] = [
    [0.142, 0.08],
    [0.4, 0.09],
    [0.62, 0.11],
    [0.74, 0.17],
    [0.79, 0.25],
    [0.86, 0.14],
    [0.88, 0.03],
    [0.85, -0.06],
    [0.77, -0.13],
    [0.73, -0.05],
    [0.62, 0.0],
    [0.4, -0.03],
    [0.142, -0.06],
  ];
  const grip: Station[] = [
    [0.062, -0.15],
    [0.088, -0.38],
    [0.062, -0.68],
  ];
  const shield: Point[] = [
    at(0, 0.28),
    at(0.12, 0.14),
    at(0.15, 0),
    at(0.12, -0.12),
    at(0, -0.15),
    at(-0.12, -0.12),
    at(-0.15, 0),
    at(-0.12, 0.14),
  ];
  const pommel = at(0, -0.9);
  // The windings follow the swelling of the grip: the half width is 0.087 at the eleventh and
  // falls to 0.069 at the first. The last lies at -0.66, still on the grip, which ends at -0.68.
  const wire = Array.from({ length: 22 }, (_, i): Station => [0.087 - Math.abs(i - 10) * 0.0018, -0.17 - i * 0.0235]);
  // Halfway between the two small hexagrams at 0.36 and 2.32.
  const middle = at(0, 1.34);
  const hexagram = (along: number, size: number) => `<path d="${star(6, 2, at(0, along), size * unit, 90)}"/>`;
  // The outline goes up one edge to the point and back down the mirrored other. The point itself
  // is left out of the way back so that it is not doubled, and the path stays open at the hilt.
  return (
    `<path d="${through(
      [
        ...blade,
        ...blade
          .slice(0, -1)
          .map(([r, a]): Station => [-r, a])
          .reverse(),
      ].map((s) => laid(lay, s)),
    )}"/>` +
    `<path class="hair" d="${through([at(0.104, 0.42), at(0.098, 1.4), at(0.086, 2.22)])}${through([at(-0.104, 0.42), at(-0.098, 1.4), at(-0.086, 2.22)])}${through([at(0, 2.42), at(0, 2.9)])}"/>` +
    words(text, [middle[0], middle[1] - 1], { face: "hebrew", size: 37, spread: 0.06 }) +
    hexagram(0.36, 0.045) +
    hexagram(2.32, 0.045) +
    `<path d="${curve(arm.map((s) => laid(lay, s)))}${curve(arm.map(([r, a]) => laid(lay, [-r, a])))}${curve(shield, true)}"/>` +
    hexagram(0.02, 0.085) +
    `<path d="${solid(lay, grip)}"/><path class="hair" d="${across(lay, wire, 0.15)}"/>` +
    `<path d="${solid(
      lay,
      [
        [0.1, -0.685],
        [0.1, -0.715],
      ],
      false,
    )}"/>` +
    circle(pommel, 0.2 * unit) +
    circle(pommel, 0.165 * unit, 'class="hair"') +
    `<path d="${pointedStar(8, pommel, 0.13 * unit, 0.05 * unit)}"/><path class="hair" d="${ticks(8, pommel, 0, 0.13 * unit)}"/>` +
    circle(at(0, -1.135), 0.035 * unit)
  );
}

/** The sword, its two written sides one above the other. */
export const sword = () =>
  engraving(
    { width: 1200, height: 1060, weight: 2.4 },
    swordSide({ origin: [868, 262], unit: 280, lying: true }, SWORD.sides[0]!) +
      swordSide({ origin: [868, 790], unit: 280, lying: true }, SWORD.sides[1]!),
  );
