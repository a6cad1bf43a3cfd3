// The triangle of art: three lettered beams round an open seat for the black mirror.
import { VESPERIC_TRIANGLE } from "../../instruments.ts";
import { text } from "../kit/letters.ts";
import { pearls } from "../kit/medal.ts";
import { around, type Mesh, merge, move, turn } from "../kit/mesh.ts";
import { corners, disc, join, region, ring } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";
import { bead, taper } from "../kit/turned.ts";

/**
 * Builds a triangular frame, pointing upwards, with a round seat in its open middle. Most outlines
 * are triangles about the same centre or rings about it, so their sizes follow from R and SEAT.
 * The frame and floor are flat plates centred on z = 0, and the letters, rings, claws and studs
 * are set on them at heights that match their thickness. Changing a thickness therefore means
 * changing those heights as well.
 */
const R = 2.3; // middle to corner
const inradius = R / 2;
const SEAT = 0.67; // its setting keeps clear of the letters

export function make(): Mesh {
  const body = region(corners(3, R)).offset(0.07, "Round", 2, 24);
  const window = region(corners(3, R - 0.84)).offset(-0.02, "Miter", 4);
  // read upwards on the left, downwards on the right, and level below
  const middle = inradius - 0.2;
  const beams = [
    text(VESPERIC_TRIANGLE.beams[0], { size: 0.255, spacing: 0.24 }, 0, middle).rotate(60),
    text(VESPERIC_TRIANGLE.beams[1], { size: 0.255, spacing: 0.24 }, 0, middle).rotate(-60),
    text(VESPERIC_TRIANGLE.beams[2], { size: 0.255, spacing: 0.1 }, 0, -middle),
  ];
  // These sizes are measured to the corners, and a side lies at half that distance. A difference
  // of 0.035 thus gives a line only 0.0175 wide.
  const lines = region(corners(3, R - 0.05)).subtract(region(corners(3, R - 0.085)));
  const innerLines = region(corners(3, R - 0.72)).subtract(region(corners(3, R - 0.75)));
  const frame = plate(body.subtract(window), {
    thickness: 0.17,
    bevel: 0.045,
    front: join(beams, lines, innerLines),
    back: join(lines, innerLines),
    depth: 0.035,
  });
  // The floor is 0.03 wider than the window, so its edge is buried in the beams. Its round hole
  // ends at 0.62, under the inner ring of the seat.
  const floor = plate(window.offset(0.03, "Miter", 4).subtract(disc(SEAT - 0.05)), {
    thickness: 0.07,
    bevel: 0.01,
    tone: 0.4,
  });
  // Each syllable is written above the centre and swung clockwise by a third of a turn: top, lower
  // right, lower left.
  const syllables = VESPERIC_TRIANGLE.corners.map((syllable, i) =>
    text(syllable, { size: 0.175, spacing: 0.04 }, 0, 1.0).rotate(-120 * i),
  );
  // The outer ring rises to 0.15 and the inner one only to 0.055, which makes a step inside the
  // rim. They overlap by 0.002 so that no slit opens between them.
  const seat = merge(
    raise(ring(SEAT + 0.13, SEAT), 0.02, 0.13, { bevel: 0.035, parts: 3 }),
    raise(ring(SEAT + 0.002, SEAT - 0.07), -0.03, 0.085, { bevel: 0.01, tone: 0.5 }),
    pearls(48, SEAT + 0.065, 0.022, 0.15),
  );
  const back = turn(raise(ring(SEAT + 0.12, SEAT - 0.06), 0.02, 0.07, { bevel: 0.02 }), "y", 180);
  // six claws hold the stone
  const claw = taper(
    [
      [0, SEAT + 0.05, 0.12],
      [0, SEAT + 0.01, 0.2],
      [0, SEAT - 0.09, 0.19],
    ],
    (t) => 0.034 * (1 - 0.6 * t),
    { steps: 8, sides: 8 },
  );
  const studs = corners(3, R - 0.17).map(([x, y]) =>
    merge(bead(0.085, [x, y, 0.085], 1, 20), move(raise(ring(0.13, 0.1), 0, 0.03, { bevel: 0.01 }), x, y, 0.08)),
  );
  return merge(
    frame,
    floor,
    raise(join(syllables), 0.03, 0.04, { bevel: 0.008 }),
    seat,
    back,
    around(6, claw, "z", 30),
    studs,
  );
}
