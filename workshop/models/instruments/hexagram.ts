// Two triangles woven through each other in a lettered ring; a syllable of the Name in each point.
import { HEXAGRAM, SYLLABLES } from "../../instruments.ts";
import { text, textAround } from "../kit/letters.ts";
import { crossPatty, pearls, tau } from "../kit/medal.ts";
import { bend, type Mesh, merge, move, turn } from "../kit/mesh.ts";
import { corners, disc, join, polar, region, ring } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";

const STAR = 1.72; // from the middle to a point
const BAND = 0.2;

/** Over at one crossing, under at the next: the same wave along every side weaves both triangles. */
function woven(band: Mesh): Mesh {
  const inradius = STAR / 2;
  const half = STAR * Math.sin(Math.PI / 3);
  return bend(band, (x, y, z) => {
    let lift = 0;
    let nearest = 1e9;
    for (const side of [30, 150, 270]) {
      const [nx, ny] = polar(1, side);
      const off = Math.abs(x * nx + y * ny - inradius);
      if (off > nearest) continue;
      nearest = off;
      const t = (-x * ny + y * nx) / half;
      lift = Math.abs(t) < 2 / 3 ? Math.sin(1.5 * Math.PI * t) : 0;
    }
    return [x, y, z + 0.055 * lift];
  });
}

function triangle(): Mesh {
  // the points end inside the rim
  const outer = region(corners(3, STAR + BAND)).intersect(disc(1.77));
  const inner = region(corners(3, STAR - BAND));
  const line = region(corners(3, STAR + BAND * 0.5)).subtract(region(corners(3, STAR + BAND * 0.34)));
  const second = region(corners(3, STAR - BAND * 0.34)).subtract(region(corners(3, STAR - BAND * 0.5)));
  return woven(
    plate(outer.subtract(inner), {
      thickness: 0.1,
      bevel: 0.022,
      front: line.add(second),
      back: line.add(second),
      depth: 0.014,
      cell: 0.1,
    }),
  );
}

export function make(): Mesh {
  const circle = textAround(HEXAGRAM.rim, { size: 0.27 }, 1.975);
  const lines = join(ring(2.155, 2.137), ring(1.813, 1.795));
  const rim = plate(ring(2.24, 1.71), {
    thickness: 0.15,
    bevel: 0.035,
    front: join(circle, lines),
    back: lines,
    depth: 0.03,
  });
  const points = corners(6, 1.25).map(([x, y], i): Mesh => {
    const sign = SYLLABLES[i] ? text(SYLLABLES[i], { size: i === 2 ? 0.112 : 0.135, spacing: 0.04 }) : crossPatty(0.24);
    const boss = merge(
      // deep enough for both bands, the higher and the lower
      move(plate(disc(0.232), { thickness: 0.13, bevel: 0.02, tone: 0.5 }), 0, 0, -0.03),
      raise(ring(0.222, 0.2), 0.03, 0.022, { bevel: 0.006 }),
      raise(sign, 0.034, 0.022, { bevel: 0.005 }),
    );
    return move(boss, x, y, 0.075);
  });
  const heart = merge(
    // it reaches a little way into the middle of each side, where the bands lie level
    plate(disc(0.775), { thickness: 0.05, bevel: 0.008, tone: 0.5 }),
    raise(ring(0.75, 0.71), 0.02, 0.035, { bevel: 0.012, parts: 2 }),
    raise(ring(0.45, 0.417), 0.02, 0.03, { bevel: 0.01, parts: 2 }),
    raise(textAround(HEXAGRAM.heart, { size: 0.19 }, 0.58), 0.024, 0.028, { bevel: 0.006 }),
    raise(tau(0.6), 0.024, 0.045, { bevel: 0.014 }),
  );
  // the back of the heart bears the Name itself
  const name = turn(raise(text("יהוה", { size: 0.42 }), 0.024, 0.03, { bevel: 0.008 }), "y", 180);
  const other = triangle();
  return merge(rim, triangle(), turn(other, "z", 180), points, heart, name, pearls(72, 2.2, 0.022, 0.07));
}
