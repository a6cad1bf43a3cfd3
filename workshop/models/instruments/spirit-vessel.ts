// The brass vessel: round-bellied, closed by a sealed lid, ringed with the names that bind.
import { SPIRIT_VESSEL } from "../../instruments.ts";
import { calyx } from "../kit/flowers.ts";
import { sealLine } from "../kit/medal.ts";
import { around, handmade, type Mesh, merge } from "../kit/mesh.ts";
import { join, type Vec } from "../kit/region.ts";
import { raise } from "../kit/relief.ts";
import { bead, lathe, ropeRing, taper, wire } from "../kit/turned.ts";
import { drawn, letterBand, outlineOf, repeated, wrapped } from "../kit/wrapped.ts";

/**
 * Turns one profile into a vessel and fits everything else to that same curve. The belly's points
 * give the lathe its shape, and the outline made from them tells the bands, hoops, petals and
 * handles how wide the wall is at their height. A change to the belly therefore moves the ornament
 * with it, but the lid, the feet and the closing points in make have fixed numbers and must be
 * matched by hand.
 */
const belly = drawn(SPIRIT_VESSEL.belly, 5);
const line = outlineOf(belly);
/**
 * Goes from a height to a place along the outline, then reads the radius there.
 */
const radiusAt = (y: number): number => line.at(line.reach(y)).r;

/**
 * Height ranges of the darker grounds behind the two letter bands. Their middles, 1.28 and 1.71,
 * are the heights the bands are set at, and the hoops 0.01 outside each limit cover the change of
 * tone.
 */
const FIELDS = [
  [1.1, 1.46],
  [1.6, 1.82],
];
const tone = (y: number): number => (FIELDS.some(([a, b]) => y > a && y < b) ? 0.34 : 1);

/**
 * The separator after the last word parts it from the first where the band closes. The band is
 * laid out for the radius at its own height and starts 0.006 inside the wall.
 */
const band = (words: string, size: number, height: number): Mesh =>
  wrapped(
    raise(letterBand(`${words} · `, { size, smooth: 4 }, radiusAt(height)), -0.006, 0.036, {
      bevel: 0.009,
      cell: 0.13,
      ground: 0.4,
    }),
    line,
    height,
  );

const hoop = (height: number, thick: number): Mesh => {
  const { r, y } = line.at(line.reach(height));
  return lathe(
    Array.from({ length: 8 }, (_, i) => {
      // Runs over half a circle, from thick below the height to thick above it. The sine is zero
      // at both ends, which puts them 0.006 inside the wall and leaves no open edge.
      const a = (i / 7) * Math.PI;
      return { r: r - 0.006 + Math.sin(a) * thick, y: y - Math.cos(a) * thick };
    }),
    { sides: 96 },
  );
};

/** The lid carries the seal that must not be broken. */
function lid(): Mesh {
  // it rests on the neck: its underside closes the gap
  const dome = drawn(
    [
      [0.62, 2.385],
      [0.74, 2.39],
      [0.755, 2.42],
      [0.76, 2.47],
      [0.72, 2.52],
      [0.6, 2.57],
      [0.4, 2.65],
      [0.2, 2.7],
      [0.11, 2.72],
    ],
    4,
  );
  // Starts at radius 0.12 and height 2.7, a little below the dome's open top of radius 0.11 at
  // 2.72, and so closes it.
  const knob = drawn(
    [
      [0.12, 2.7],
      [0.13, 2.74],
      [0.07, 2.78],
      [0.06, 2.82],
      [0.13, 2.88],
      [0.17, 2.97],
      [0.13, 3.07],
      [0.05, 3.12],
      [0.035, 3.15],
    ],
    4,
  );
  const leaf = outlineOf(dome);
  const words = letterBand(`${SPIRIT_VESSEL.lid} · `.repeat(2), { size: 0.15 }, 0.5);
  return merge(
    lathe(dome, { sides: 84, tone: (y) => (y > 2.575 && y < 2.66 ? 0.45 : 0.9) }),
    lathe(knob, { sides: 40, shape: (a, y) => (y > 2.82 && y < 3.1 ? 1 + 0.05 * Math.abs(Math.cos(4 * a)) : 1) }),
    bead(0.05, [0, 3.19, 0], 1, 16),
    wrapped(raise(words, -0.004, 0.024, { bevel: 0.006, cell: 0.1 }), leaf, 2.612),
    ropeRing(0.76, 0.03, 60, 2.46),
  );
}

/** Handles: rings hung from lions' lugs at the shoulder. */
function handle(): Mesh {
  const r = radiusAt(1.9);
  const lug = taper(
    [
      [0, 1.82, r - 0.04],
      [0, 1.93, r + 0.12],
      [0, 2.06, r + 0.1],
      [0, 2.09, r - 0.06],
      [0, 2.04, r - 0.26],
    ],
    (t) => 0.05 - 0.014 * t,
    { steps: 24, sides: 14 },
  );
  // the ring hangs in the lug and leans on the shoulder
  const grip = wire(
    Array.from({ length: 20 }, (_, i): [number, number, number] => {
      // Dividing by 20 leaves out the repeated last point, because the wire closes itself. The
      // ring's top is at y = 1.985 and r + 0.03, inside the lug; its bottom is at 1.615 and r +
      // 0.244, clear of the belly.
      const a = (i / 20) * 2 * Math.PI;
      return [Math.sin(a) * 0.2, 1.8 + Math.cos(a) * 0.185, r + 0.137 - Math.cos(a) * 0.107];
    }),
    0.032,
    { closed: true, steps: 56, sides: 14 },
  );
  return merge(lug, grip, bead(0.066, [0, 1.83, r - 0.01]));
}

/** Three clawed feet. */
const foot = (): Mesh =>
  merge(
    taper(
      [
        [0, 0.62, 0.72],
        [0, 0.36, 0.86],
        [0, 0.16, 0.74],
        [0, 0.07, 0.84],
      ],
      (t) => 0.1 - 0.045 * Math.sin(t * Math.PI * 0.8),
      { steps: 24, sides: 14 },
    ),
    ...[-0.07, 0, 0.07].map((x) => bead(0.052, [x, 0.05, 0.89 - Math.abs(x) * 0.4], 0.9, 14)),
    bead(0.076, [0, 0.07, 0.84], 0.9, 16),
    bead(0.115, [0, 0.61, 0.73], 1, 20),
  );

export function make(): Mesh {
  const marks: Vec[][] = [
    [
      [-0.1, 0],
      [0, 0.07],
      [0.1, 0],
    ],
    [
      [0, -0.08],
      [0, 0.08],
    ],
  ];
  // Both marks are repeated at the same 14 places; the filter keeps the even ones of the first and
  // the odd ones of the second. The number must stay even, or two like marks would meet where the
  // row closes.
  const signs = join(
    marks.flatMap((m, i) => repeated(sealLine(m, 0.018), 14, radiusAt(0.93)).filter((_, k) => k % 2 === i)),
  );
  // The added first point closes the bottom at the axis, and the last ends at 2.4 under the lid.
  // Only the body goes through handmade; the ornament is fitted to the exact outline.
  return merge(
    handmade(lathe([{ r: 0, y: 0.42 }, ...belly, { r: 0.6, y: 2.4 }], { sides: 120, tone }), 0.0014, 0.7),
    calyx(line, 0.52, [
      { count: 16, height: 0.34, out: 0.01 },
      { count: 16, height: 0.22, out: 0.03 },
    ]),
    wrapped(raise(signs, -0.004, 0.022, { bevel: 0.005, cell: 0.14 }), line, 0.97),
    band(SPIRIT_VESSEL.angels, 0.285, 1.28),
    band(SPIRIT_VESSEL.names, 0.16, 1.71),
    ...[1.09, 1.47, 1.59, 1.83].map((y) => hoop(y, 0.018)),
    hoop(2.17, 0.03),
    lid(),
    around(2, handle(), "y", 90),
    around(3, foot(), "y", 0),
  );
}
