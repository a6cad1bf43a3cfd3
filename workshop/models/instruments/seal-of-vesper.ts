// A great seal: the evening star over interlaced seal lines, in a lettered rim with a rope border.
import { SEAL_OF_VESPER } from "../../instruments.ts";
import { text, textAround } from "../kit/letters.ts";
import { carvedStar, domed, sealLine, sunburst } from "../kit/medal.ts";
import { type Mesh, merge, move, turn } from "../kit/mesh.ts";
import { corners, disc, join, outline, ring, stroke, type Vec } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";
import { bead, ropeRing } from "../kit/turned.ts";

/**
 * Builds a round seal as layers of relief on a thick disc. Lines given for one half are drawn
 * twice, as they stand and with x negated, while the axis lines and bars already cover both sides.
 * The disc and its reliefs are merged first and domed together, so the ornament follows the curve;
 * the rope is added afterwards and stays flat.
 */
const mirrored = (points: Vec[]): Vec[] => points.map(([x, y]) => [-x, y]);

export function make(): Mesh {
  const R = 2;
  // Half the disc's thickness, hence the height of its front face. Reliefs start at field - 0.004,
  // just under that face, so that no gap shows.
  const field = 0.11;
  const { rim, half, axis, bars } = SEAL_OF_VESPER;
  const lines = half.flatMap((points) => [sealLine(points, 0.05, "end"), sealLine(mirrored(points), 0.05, "end")]);
  const middle = join(
    axis.map((points) => sealLine(points, 0.055, "end")),
    bars.map(([x, y]) =>
      stroke(
        [
          [-x, y],
          [x, y],
        ],
        0.05,
        false,
        true,
      ),
    ),
  );
  // the evening star
  const heart = merge(carvedStar(8, 0.34, 0.13, 0.1), bead(0.04, [0, 0, 0.09]));
  const back = join(
    outline(corners(3, 1.3), 0.05),
    outline(corners(3, 1.3, 270), 0.05),
    ring(1.42, 1.38),
    text("אגלא", { size: 0.44 }),
  );
  // The heights set what stands out: the sunburst rises only 0.014, so the seal lines at 0.055
  // cross over it clearly. The rings at 1.315 and 1.38 begin outside the sunburst's 1.3.
  const face = merge(
    plate(disc(R), { thickness: field * 2, bevel: 0.04, tone: 0.52, back, depth: 0.035, cell: 0.45 }),
    raise(sunburst(72, 0.4, 1.3), field - 0.004, 0.014, { bevel: 0.004, tone: 0.62 }),
    raise(ring(1.44, 1.38), field - 0.004, 0.06, { bevel: 0.025, parts: 3 }),
    raise(ring(1.34, 1.315), field - 0.004, 0.035, { bevel: 0.01 }),
    raise(textAround(rim, { size: 0.27 }, 1.645), field - 0.004, 0.06, { bevel: 0.014 }),
    raise(join(lines, middle), field - 0.004, 0.055, { bevel: 0.018 }),
    move(heart, 0, 0, field - 0.004),
  );
  // A rope ring is made lying flat round the y axis; the quarter turn brings it into the plane of
  // the disc.
  const rope = turn(ropeRing(R - 0.06, 0.085, 44), "x", 90);
  return merge(domed(face, R, 0.04), move(rope, 0, 0, field));
}
