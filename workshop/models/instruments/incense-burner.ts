// A thurible: footed bowl, pierced dome, three chains to a ring.

import { TorusGeometry } from "three";
import { calyx } from "../kit/flowers.ts";
import { star } from "../kit/medal.ts";
import { around, handmade, type Mesh, merge } from "../kit/mesh.ts";
import { box, curve, disc, join, polar, type Region, region } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";
import { bead, chain, fromThree, lathe, ropeRing, taper } from "../kit/turned.ts";
import { drawn, letterBand, oneRound, outlineOf, repeated, ringCell, seamless, wrapped } from "../kit/wrapped.ts";

const bowl = drawn(
  [
    [0.16, 0.34],
    [0.3, 0.36],
    [0.56, 0.48],
    [0.76, 0.68],
    [0.85, 0.9],
    [0.86, 1.06],
    [0.9, 1.12],
  ],
  5,
);
const bowlLine = outlineOf(bowl);
/**
 * Only the guide for the pierced sheet: the wall of the dome is that sheet wrapped round this
 * curve, not a turned surface.
 */
const dome = drawn(
  [
    [0.88, 1.2],
    [0.87, 1.34],
    [0.8, 1.58],
    [0.66, 1.8],
    [0.48, 1.96],
    [0.34, 2.04],
  ],
  6,
);
const domeLine = outlineOf(dome);

/** A pointed window with a quatrefoil above: the smoke's way out. */
const window = (w: number, h: number): Region =>
  region([
    ...curve(
      [
        [w / 2, 0],
        [w / 2, h * 0.45],
        [w * 0.3, h * 0.78],
        [0, h],
      ],
      3,
    ),
    ...curve(
      [
        [0, h],
        [-w * 0.3, h * 0.78],
        [-w / 2, h * 0.45],
        [-w / 2, 0],
      ],
      3,
    ),
  ]);
const quatrefoil = (r: number): Region => join([0, 90, 180, 270].map((a) => disc(r * 0.56, ...polar(r * 0.55, a), 14)));

function lid(): Mesh {
  const base = 1.3;
  // The dome is worked flat and then rolled up. One round of the flat sheet is the circumference
  // at the base height, about 0.87 × 2π or 5.5, and x runs along it.
  const r0 = domeLine.at(domeLine.reach(base)).r;
  const width = 2 * Math.PI * r0;
  const sheet = box(-width, -0.1, width, 0.94); // up to under the cap
  const count = 12;
  // Twelve of each, about 0.46 apart. Windows and stars stand in line; quatrefoils and small round
  // holes are shifted by half a step, about 0.23, into the spaces between them.
  const openings = join(
    repeated(window(0.25, 0.4), count, r0).map((w) => w.translate([0, 0.04])),
    repeated(quatrefoil(0.075), count, r0).map((q) => q.translate([width / count / 2, 0.43])),
    repeated(star(4, 0.1, 0.04), count, r0).map((q) => q.translate([0, 0.6])),
    repeated(disc(0.032, 0, 0, 10), count, r0).map((q) => q.translate([width / count / 2, 0.1])),
  );
  const bevel = 0.012;
  // Sheet and openings pass through oneRound with the same width and the same bevel that plate
  // receives; keep them alike, or the two edges that meet at the seam may not match.
  const pierced = plate(oneRound(sheet, width, bevel).subtract(oneRound(openings, width, bevel)), {
    thickness: 0.045,
    bevel,
    parts: 2,
    cell: ringCell(width, 0.13),
  });
  const cap = drawn(
    [
      [0.4, 2.0],
      [0.42, 2.04],
      [0.34, 2.09],
      [0.26, 2.13],
      [0.24, 2.2],
      [0.3, 2.25],
      [0.3, 2.29],
      [0.2, 2.34],
      [0.17, 2.44],
      [0.08, 2.62],
      [0.03, 2.7],
    ],
    4,
  );
  return merge(
    wrapped(seamless(pierced, width), domeLine, base),
    lathe(cap, { sides: 56 }),
    calyx(outlineOf(cap), 2.3, [{ count: 8, height: 0.2, out: 0.02 }]),
    bead(0.05, [0, 2.73, 0]),
  );
}

export function make(): Mesh {
  const foot = drawn(
    [
      [0.0, 0],
      [0.5, 0],
      [0.52, 0.03],
      [0.47, 0.07],
      [0.34, 0.12],
      [0.2, 0.18],
      [0.15, 0.24],
      [0.19, 0.28],
      [0.15, 0.33],
      [0.2, 0.36],
    ],
    4,
  );
  const words = letterBand("תכון תפלתי קטרת לפניך · ", { size: 0.25, smooth: 4 }, 0.86);
  const rim = lathe(
    drawn(
      [
        [0.86, 1.09],
        [0.94, 1.1],
        [0.96, 1.14],
        [0.94, 1.18],
        [0.94, 1.2],
        [0.96, 1.23],
        [0.93, 1.27],
        [0.86, 1.28],
      ],
      3,
    ),
    { sides: 96 },
  );
  const inside = lathe(
    drawn(
      [
        [0.84, 1.12],
        [0.8, 0.95],
        [0.66, 0.66],
        [0.3, 0.48],
        [0.01, 0.46],
      ],
      4,
    ),
    { sides: 64, tone: () => 0.4 },
  );
  const coals = merge(
    Array.from({ length: 26 }, (_, i) => {
      // Steps of 2.4 radians, close to the golden angle, with a radius that grows as the square
      // root of i, spread the coals evenly and without rows. The last, i = 25, lies 0.1 × 5 × 1.15
      // = 0.575 from the axis, well inside the wall. The sine of i * 7 makes the heights look
      // irregular, yet they are the same on every build.
      const a = i * 2.4;
      const r = 0.1 * Math.sqrt(i);
      return bead(0.11, [Math.sin(a) * r * 1.15, 0.98 + 0.03 * Math.sin(i * 7), Math.cos(a) * r * 1.15], 0.75, 8);
    }),
  );
  // One arm, laid out in the plane x = 0; around repeats it three times about the axis. The chain
  // ends at radius 0.2 and height 3.66, within the body of the top plate, so its last link does
  // not hang free.
  const arm = merge(
    taper(
      [
        [0, 1.14, 0.9],
        [0, 1.13, 1.01],
        [0, 1.2, 1.06],
      ],
      (t) => 0.045 - 0.012 * t,
      { steps: 10, sides: 10 },
    ),
    bead(0.055, [0, 1.23, 1.065]),
    chain([0, 1.27, 1.065], [0, 3.66, 0.2], 0.17, 0.017),
  );
  const plateTop = lathe(
    drawn(
      [
        [0.01, 3.64],
        [0.2, 3.64],
        [0.25, 3.67],
        [0.2, 3.72],
        [0.1, 3.78],
        [0.05, 3.84],
        [0.045, 3.88],
      ],
      4,
    ),
    { sides: 40 },
  );
  const ring = new TorusGeometry(0.17, 0.032, 10, 36);
  // The lowest point of the ring is 4.06 − 0.17 − 0.032 = 3.858, a little under the top of the
  // plate's neck at 3.88, so the two join.
  ring.translate(0, 4.06, 0);
  return merge(
    lathe(foot, { sides: 72 }),
    ropeRing(0.51, 0.025, 48, 0.03),
    handmade(lathe(bowl, { sides: 108, tone: (y) => (y > 0.82 && y < 1.04 ? 0.36 : 1) }), 0.002, 0.35),
    calyx(bowlLine, 0.385, [
      { count: 12, height: 0.42, out: 0.012 },
      { count: 12, height: 0.26, out: 0.034 },
    ]),
    wrapped(raise(words, -0.006, 0.034, { bevel: 0.008, cell: 0.13 }), bowlLine, 0.93),
    rim,
    inside,
    coals,
    lid(),
    around(3, arm),
    chain([0, 2.78, 0], [0, 3.64, 0], 0.15, 0.015),
    plateTop,
    fromThree(ring),
  );
}
