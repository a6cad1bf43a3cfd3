// The breastplate: a pentagram between five words, hung by two chains; the back bears the six-pointed star.

import { TorusGeometry } from "three";
import { LAMEN, SYLLABLES } from "../../instruments.ts";
import { text, textOnCircle } from "../kit/letters.ts";
import { crossPatty, domed, sealLine, star, sunburst } from "../kit/medal.ts";
import { bend, type Mesh, merge, move, turn } from "../kit/mesh.ts";
import { corners, disc, join, outline, polar, ring, stroke } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";
import { chain, fromThree } from "../kit/turned.ts";

/** Signs in the five fields beside the star: sun, moon and three seal lines. */
const signs = [
  join(ring(0.1, 0.078), disc(0.024)),
  disc(0.1).subtract(disc(0.095, 0.05, 0.02)),
  sealLine(
    [
      [-0.1, -0.04],
      [0, 0.05],
      [0.1, -0.04],
    ],
    0.024,
  ),
  sealLine(
    [
      [0, -0.1],
      [0, 0.1],
    ],
    0.024,
  ).add(
    stroke(
      [
        [-0.07, 0],
        [0.07, 0],
      ],
      0.024,
    ),
  ),
  sealLine(
    [
      [-0.09, 0.05],
      [0.02, 0.05],
      [0.02, -0.06],
      [0.1, -0.06],
    ],
    0.024,
  ),
];

/** The five sides of the star, alternately over and under each other. */
function pentagram(radius: number): Mesh {
  const tips = corners(5, radius);
  return merge(
    tips.map((tip, i) => {
      // Each bar joins a tip to the next but one; the remainder leads the last two back to the
      // start, so tip 3 ends at 0 and tip 4 at 1.
      const end = tips[(i + 2) % 5];
      const length = Math.hypot(end[0] - tip[0], end[1] - tip[1]);
      const bar = raise(
        stroke(
          [
            [-length / 2, 0],
            [length / 2, 0],
          ],
          0.105,
          false,
          true,
        ),
        0,
        0.06,
        { bevel: 0.025, parts: 2, cell: 0.13 },
      );
      const groove = raise(
        stroke(
          [
            [-length / 2 + 0.05, 0],
            [length / 2 - 0.05, 0],
          ],
          0.03,
        ),
        0.052,
        0.02,
        { bevel: 0.008, cell: 0.13 },
      );
      const angle = (Math.atan2(end[1] - tip[1], end[0] - tip[0]) * 180) / Math.PI;
      // Must come before the turn, while the bar still runs along x. At t = 0.118 the sine is
      // about 1 and the exponential 0.89, a lift of 0.027; at −0.118 it is as much a drop. All
      // five bars run round the star in the same sense, so one rises where the other dips. The
      // exponential has died away towards the tips, which stay level.
      const wave = bend(merge(bar, groove), (x, y, z) => {
        const t = x / length; // crossings lie at ±0.118
        return [x, y, z + 0.03 * Math.sin(t * 13.3) * Math.exp(-((t / 0.2) ** 4))];
      });
      return move(turn(wave, "z", angle), (tip[0] + end[0]) / 2, (tip[1] + end[1]) / 2);
    }),
  );
}

/** Two chains from eyes in the rim to the ring that takes the cord. */
function hanger(radius: number): Mesh {
  const [x, y] = polar(radius + 0.05, 68);
  const ring = { y: 2.84, radius: 0.23, wire: 0.04 };
  // where the last link hangs in the ring
  const [tx, ty] = polar(ring.radius, -52);
  const [dx, dy] = [tx - x, ring.y + ty - y];
  const length = Math.hypot(dx, dy);
  const along = (way: number): [number, number, number] => [x + (dx * way) / length, y + (dy * way) / length, 0];
  const eye = new TorusGeometry(0.09, 0.03, 10, 24);
  // The first rotation sets the eye edge-on to the viewer, the second leans it into the line of
  // the chain. Both turn about the origin, so the shift to the rim has to come last.
  eye.rotateY(Math.PI / 2);
  eye.rotateZ(Math.atan2(dy, dx) - Math.PI / 2);
  eye.translate(x, y, 0);
  const half = merge(fromThree(eye), chain(along(0.055), along(length + 0.03), 0.19, 0.022));
  const top = new TorusGeometry(ring.radius, ring.wire, 12, 48);
  top.translate(0, ring.y, 0);
  return merge(
    fromThree(top),
    half,
    bend(half, (px, py, pz) => [-px, py, pz]),
  );
}

export function make(): Mesh {
  const R = 2;
  // Half the thickness of the plate, which lies centred on z = 0, so the front face is at this
  // height. The ornaments start 0.004 to 0.02 below it, so that no gap opens under them.
  const field = 0.09;
  const words = join(
    LAMEN.rim.map((word, i) => textOnCircle(word, { size: 0.24, spacing: 0.14 }, 1.79, 54 - i * 72)),
    corners(5, 1.79).map(([x, y], i) =>
      crossPatty(0.17)
        .rotate(-72 * i)
        .translate([x, y]),
    ),
  );
  // Clockwise from the top, each at its own distance. The table of distances has five entries, so
  // it must grow with the list of syllables.
  const inner = SYLLABLES.map((syllable, i) => {
    const [x, y] = polar([0.76, 0.9, 0.8, 0.8, 0.9][i], 90 - 72 * i);
    return text(syllable, { size: i === 2 ? 0.13 : 0.17, spacing: 0.03 }, x, y);
  });
  // Scaled before they are moved, so the distance from the middle stays 1.1. Starting at 54 and
  // stepping by 72 degrees puts them halfway between the syllables.
  const marks = signs.map((sign, i) => sign.scale(1.25).translate(polar(1.1, 54 - 72 * i)));
  const back = join(
    outline(corners(3, 1.42), 0.045),
    outline(corners(3, 1.42, 270), 0.045),
    ring(1.55, 1.52),
    ring(1.62, 1.6),
    text("יהוה", { size: 0.5 }),
  );
  const face = merge(
    plate(disc(R - 0.02), { thickness: field * 2, bevel: 0.03, tone: 0.52, back, depth: 0.03, cell: 0.45 }),
    raise(sunburst(60, 0.36, 1.55), field - 0.004, 0.014, { bevel: 0.004, tone: 0.62 }),
    raise(ring(R, R - 0.07), field - 0.02, 0.07, { bevel: 0.03, parts: 3 }),
    raise(ring(1.615, 1.57), field - 0.004, 0.045, { bevel: 0.018, parts: 2 }),
    raise(words, field - 0.004, 0.045, { bevel: 0.01 }),
    raise(join(inner, marks), field - 0.004, 0.036, { bevel: 0.007 }),
    move(pentagram(1.56), 0, 0, field - 0.01),
    move(raise(join(ring(0.33, 0.3), star(8, 0.25, 0.095)), 0, 0.05, { bevel: 0.012 }), 0, 0, field - 0.004),
  );
  // The face is domed as one piece, which keeps the relief on its ground; the hanger is added
  // afterwards and stays flat.
  return merge(domed(face, R, 0.04), hanger(R));
}
