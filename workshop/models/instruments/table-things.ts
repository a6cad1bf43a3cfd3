// What stands on the ritual table: lights, censer, book.
import { bend, type Mesh, merge, move, turn } from "../kit/mesh.ts";
import { box, disc, join, region } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";
import { bead, lathe, taper } from "../kit/turned.ts";
import { drawn, oneRound, outlineOf, repeated, ringCell, seamless, wrapped } from "../kit/wrapped.ts";

/**
 * Shapes three small objects that each stand on y = 0, so a caller can scale them and then set
 * them on a surface. The candlestick and censer are turned from profiles; the book is built of
 * flat plates that are bent, stacked and tilted. In the candlestick, height is the length of the
 * wax above the cup at 0.66: the flame and drips are measured from it, and a height of 0.62 puts
 * the tip of the flame at 1.52. Heights of 0.26 or less would bring the drips down to the cup.
 */
export function candlestick(height: number): Mesh {
  const stick = drawn(
    [
      [0.21, 0],
      [0.22, 0.025],
      [0.19, 0.05],
      [0.1, 0.09],
      [0.045, 0.13],
      [0.05, 0.17],
      [0.085, 0.21],
      [0.05, 0.25],
      [0.035, 0.3],
      [0.05, 0.42],
      [0.065, 0.5],
      [0.04, 0.56],
      [0.035, 0.6],
      [0.13, 0.645],
      [0.14, 0.66],
      [0.05, 0.672],
    ],
    3,
  );
  const wax = drawn(
    [
      [0.055, 0.66],
      [0.055, 0.66 + height],
      [0.05, 0.675 + height],
      [0.012, 0.665 + height],
    ],
    1,
  );
  const flame = drawn(
    [
      [0.006, 0.65 + height],
      [0.006, 0.69 + height],
      [0.028, 0.73 + height],
      [0.03, 0.77 + height],
      [0.014, 0.84 + height],
      [0, 0.9 + height],
    ],
    3,
  );
  const drip = taper(
    [
      [0, 0.66 + height, 0.045],
      [0, 0.5 + height, 0.058],
      [0, 0.4 + height, 0.06],
    ],
    (t) => 0.012 + 0.008 * t,
    { steps: 6, sides: 6 },
  );
  return merge(
    lathe(stick, { sides: 36 }),
    lathe(wax, { sides: 20 }),
    lathe(flame, { sides: 14 }),
    [40, 200].map((a) => turn(merge(drip, bead(0.021, [0, 0.4 + height, 0.06], 1.3, 10)), "y", a)),
  );
}

/**
 * The bowl ends at radius 0.32 and height 0.5, where the lid's profile begins, so the two rims
 * have to change together.
 */
export function censer(): Mesh {
  const bowl = drawn(
    [
      [0.22, 0],
      [0.23, 0.025],
      [0.12, 0.07],
      [0.06, 0.12],
      [0.09, 0.16],
      [0.24, 0.24],
      [0.32, 0.36],
      [0.33, 0.44],
      [0.36, 0.46],
      [0.36, 0.49],
      [0.32, 0.5],
    ],
    4,
  );
  const dome = drawn(
    [
      [0.32, 0.5],
      [0.31, 0.6],
      [0.24, 0.72],
      [0.13, 0.79],
      [0.06, 0.81],
    ],
    5,
  );
  // The lid is worked as a flat strip as long as the rim's circumference, about 2.01, and only
  // then laid round the dome. This r must match the dome's first radius.
  const r = 0.32;
  const round = 2 * Math.PI * r;
  // Ten large openings, each a disc with a pointed top, and ten small ones shifted by half a step,
  // since pi * r / 10 is a twentieth of the way round.
  const holes = join(
    repeated(
      disc(0.045, 0, 0, 14).add(
        region([
          [-0.045, 0],
          [0.045, 0],
          [0, 0.13],
        ]),
      ),
      10,
      r,
    ).map((h) => h.translate([0, 0.09])),
    repeated(disc(0.018, 0, 0, 8), 10, r).map((h) => h.translate([(Math.PI * r) / 10, 0.19])),
  );
  const pierced = plate(
    oneRound(box(-round / 2, 0, round / 2, 0.4), round, 0.006).subtract(oneRound(holes, round, 0.006)),
    { thickness: 0.03, bevel: 0.006, parts: 1, cell: ringCell(round, 0.11) },
  );
  // The dome is used only as a guide and is not turned itself, so the holes stay open. The strip
  // is made seamless while still flat, then wrapped from just above the rim.
  const lid = wrapped(seamless(pierced, round), outlineOf(dome), 0.502);
  const knob = drawn(
    [
      [0.1, 0.79],
      [0.09, 0.82],
      [0.04, 0.85],
      [0.065, 0.89],
      [0.04, 0.94],
      [0, 0.98],
    ],
    3,
  );
  return merge(lathe(bowl, { sides: 48 }), lid, lathe(knob, { sides: 20 }));
}

/** An open book on its desk, its lines raised as in a cast relief. */
export function book(): Mesh {
  const page = (side: number): Mesh => {
    const leaf = plate(box(0.01, -0.27, 0.4, 0.27), { thickness: 0.05, bevel: 0.008, cell: 0.08 });
    const rows = join(
      Array.from({ length: 8 }, (_, i) => box(0.07, 0.185 - i * 0.052, i === 7 ? 0.22 : 0.35, 0.2 - i * 0.052)),
    );
    const both = merge(leaf, raise(rows, 0.022, 0.01, { bevel: 0.003, cell: 0.1, ground: 0.3 }));
    // Bows the page and its lines together. The lift is zero at the spine, greatest at about x =
    // 0.24 and still about 0.026 at the outer edge.
    const bowed = bend(both, (x, y, z) => [x, y, z + 0.05 * Math.sin((x / 0.4) * 2.6)]);
    return side > 0 ? bowed : bend(bowed, (x, y, z) => [-x, y, z]);
  };
  const cover = plate(box(-0.43, -0.3, 0.43, 0.3), { thickness: 0.03, bevel: 0.01 });
  // The second plate is a ledge along the lower edge; it stands 0.1 above the board's face and
  // keeps the book from sliding.
  const slope = merge(
    plate(box(-0.4, -0.31, 0.4, 0.3), { thickness: 0.04, bevel: 0.01 }),
    move(plate(box(-0.4, -0.02, 0.4, 0.02), { thickness: 0.14, bevel: 0.012 }), 0, -0.325, 0.05),
  );
  // the desk's two cheeks stand on the table and follow the slope
  const cheek = region([
    [-0.31, 0],
    [0.21, 0],
    [0.21, 0.04],
    [-0.29, 0.355],
    [-0.31, 0.355],
  ]).subtract(
    join(
      [0, 90, 180, 270].map((a) =>
        disc(0.036, -0.17 + 0.04 * Math.cos((a * Math.PI) / 180), 0.12 + 0.04 * Math.sin((a * Math.PI) / 180), 14),
      ),
    ),
  );
  // The cheek is drawn with depth as x and height as y; this turn points its low end to the front.
  const side = turn(plate(cheek, { thickness: 0.05, bevel: 0.01 }), "y", -90);
  const back = move(plate(box(-0.34, 0, 0.34, 0.335), { thickness: 0.03, bevel: 0.008 }), 0, 0, -0.29);
  // The offsets -0.04 and -0.075 are sums of half thicknesses, so pages, cover and board just
  // touch. The lift of 0.264 brings the ledge's lowest edge to the table: 0.345 * cos 58° + 0.095
  // * sin 58° is about 0.263. Another tilt needs another lift.
  return merge(
    move(turn(merge(page(1), page(-1), move(cover, 0, 0, -0.04), move(slope, 0, 0, -0.075)), "x", -58), 0, 0.264),
    [1, -1].map((s) => move(side, s * 0.34, 0)),
    back,
  );
}
