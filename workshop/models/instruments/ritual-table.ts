// The altar as it stands ready: table with frontal, two lights, the censer between them, the book before it.
import { text } from "../kit/letters.ts";
import { carvedStar, crossPatty } from "../kit/medal.ts";
import { bend, type Mesh, merge, move, scale, turn } from "../kit/mesh.ts";
import { box, corners, curve, disc, join, outline, type Region, region, ring, type Vec } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";
import { bead, lathe, taper, wire } from "../kit/turned.ts";
import { drawn, outlineOf, repeated, wrapped } from "../kit/wrapped.ts";

const [WIDTH, DEPTH, TOP] = [3.2, 1.7, 1.9];

/** A board lying flat at a height. */
const board = (w: number, d: number, thickness: number, y: number, bevel: number, front?: Region): Mesh =>
  move(turn(plate(box(-w / 2, -d / 2, w / 2, d / 2), { thickness, bevel, parts: 3, front }), "x", -90), 0, y);

const leg = (): Mesh =>
  merge(
    lathe(
      drawn(
        [
          [0.0, 0],
          [0.1, 0.01],
          [0.13, 0.07],
          [0.1, 0.14],
          [0.07, 0.17],
          [0.085, 0.21],
          [0.07, 0.25],
          [0.1, 0.4],
          [0.135, 0.6],
          [0.12, 0.8],
          [0.075, 0.97],
          [0.065, 1.04],
          [0.1, 1.08],
          [0.1, 1.12],
          [0.07, 1.15],
          [0.09, 1.2],
        ],
        3,
      ),
      { sides: 28 },
    ),
    move(turn(plate(box(-0.12, -0.12, 0.12, 0.12), { thickness: 0.64, bevel: 0.02 }), "x", -90), 0, 1.49),
  );

function candlestick(height: number): Mesh {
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
      [0.07, 0.67],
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
      [0.004, 0.69 + height],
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
    turn(drip, "y", 40),
    turn(drip, "y", 200),
  );
}

function censer(): Mesh {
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
  const r = 0.32;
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
  const lid = wrapped(
    plate(box(-Math.PI * r, 0, Math.PI * r, 0.4).subtract(holes), {
      thickness: 0.03,
      bevel: 0.006,
      parts: 1,
      cell: 0.11,
    }),
    outlineOf(dome),
    0.502,
  );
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

/** An open book on a low slope, its lines raised as in a cast relief. */
function book(): Mesh {
  const page = (side: number): Mesh => {
    const leaf = plate(box(0.01, -0.27, 0.4, 0.27), { thickness: 0.05, bevel: 0.008, cell: 0.08 });
    const rows = join(
      Array.from({ length: 8 }, (_, i) => box(0.07, 0.185 - i * 0.052, i === 7 ? 0.22 : 0.35, 0.2 - i * 0.052)),
    );
    const both = merge(leaf, raise(rows, 0.022, 0.01, { bevel: 0.003, cell: 0.1, ground: 0.3 }));
    const bowed = bend(both, (x, y, z) => [x, y, z + 0.05 * Math.sin((x / 0.4) * 2.6)]);
    return side > 0 ? bowed : bend(bowed, (x, y, z) => [-x, y, z]);
  };
  const cover = plate(box(-0.43, -0.3, 0.43, 0.3), { thickness: 0.03, bevel: 0.01 });
  return move(turn(merge(page(1), page(-1), move(cover, 0, 0, -0.04)), "x", -58), 0, 0.3);
}

/** The frontal hangs over the edge with its sign and a fringe. */
function frontal(): Mesh {
  const [w, h] = [1.5, 1.02];
  const cloth = box(-w / 2, -h, w / 2, 0.02);
  const border = cloth.offset(-0.06, "Miter", 2).subtract(cloth.offset(-0.075, "Miter", 2));
  const second = cloth.offset(-0.1, "Miter", 2).subtract(cloth.offset(-0.107, "Miter", 2));
  const sign = join(
    ring(0.37, 0.345),
    ring(0.325, 0.315),
    outline(corners(3, 0.3), 0.028),
    outline(corners(3, 0.3, 270), 0.028),
    [45, 135, 225, 315].map((a) =>
      crossPatty(0.11).translate([Math.cos((a * Math.PI) / 180) * 0.78, Math.sin((a * Math.PI) / 180) * 0.46]),
    ),
  ).translate([0, -0.5]);
  const name = text("אגלא", { size: 0.13 }, 0, -0.5);
  const folds = merge(
    plate(cloth, { thickness: 0.04, bevel: 0.01, cell: 0.11, tone: 0.6 }),
    raise(join(border, second, sign, name), 0.018, 0.016, { bevel: 0.004, cell: 0.13 }),
  );
  const fringe = merge(
    Array.from({ length: 38 }, (_, i) => {
      const x = -w / 2 + 0.02 + (i / 37) * (w - 0.04);
      return taper(
        [
          [x, -h + 0.01, 0],
          [x, -h - 0.06, 0.004],
          [x + 0.004, -h - 0.14, 0],
        ],
        (t) => 0.009 + 0.008 * t,
        { steps: 3, sides: 5 },
      );
    }),
  );
  // heavy cloth: it hangs in slow waves that grow towards the hem
  return bend(merge(folds, fringe), (x, y, z) => [x, y, z + 0.028 * (-y / h) * Math.cos(x * 10.5)]);
}

export function make(): Mesh {
  const apron = (w: number): Mesh => {
    const bows = 2 * Math.round(w * 2.4);
    const arches: Vec[] = curve(
      Array.from({ length: bows + 1 }, (_, i): Vec => [-w / 2 + (i / bows) * w, i % 2 ? -0.13 : -0.2]),
      4,
    );
    return plate(region([[-w / 2, 0.13], ...arches, [w / 2, 0.13]]), { thickness: 0.06, bevel: 0.015 });
  };
  const inset = 0.24;
  const legs = [1, -1].flatMap((x) =>
    [1, -1].map((z) => move(leg(), x * (WIDTH / 2 - inset), 0, z * (DEPTH / 2 - inset))),
  );
  const sides = [
    move(apron(WIDTH - 0.7), 0, 1.69, DEPTH / 2 - inset + 0.05),
    turn(move(apron(WIDTH - 0.7), 0, 1.69, DEPTH / 2 - inset + 0.05), "y", 180),
    turn(move(apron(DEPTH - 0.7), 0, 1.69, WIDTH / 2 - inset + 0.05), "y", 90),
    turn(move(apron(DEPTH - 0.7), 0, 1.69, WIDTH / 2 - inset + 0.05), "y", 270),
  ];
  const [x, z] = [WIDTH / 2 - inset, DEPTH / 2 - inset];
  const cross = [1, -1].map((s) =>
    wire(
      [
        [-x, 0.3, -z * s],
        [-0.3, 0.34, -z * 0.2 * s],
        [0.3, 0.34, z * 0.2 * s],
        [x, 0.3, z * s],
      ],
      0.045,
      { steps: 24, sides: 10 },
    ),
  );
  const lip = box(-WIDTH / 2 + 0.1, -DEPTH / 2 + 0.1, WIDTH / 2 - 0.1, DEPTH / 2 - 0.1).subtract(
    box(-WIDTH / 2 + 0.13, -DEPTH / 2 + 0.13, WIDTH / 2 - 0.13, DEPTH / 2 - 0.13),
  );
  const y = TOP + 0.045;
  return merge(
    legs,
    sides,
    cross,
    move(merge(bead(0.1, [0, 0, 0], 0.7), move(turn(carvedStar(8, 0.12, 0.05, 0.05), "x", -90), 0, 0.06)), 0, 0.36),
    board(WIDTH, DEPTH, 0.09, TOP, 0.03, lip),
    board(WIDTH - 0.14, DEPTH - 0.14, 0.06, TOP - 0.07, 0.02),
    board(1.5, DEPTH + 0.07, 0.03, y, 0.008),
    move(frontal(), 0, y, DEPTH / 2 + 0.04),
    [1, -1].map((s) => move(candlestick(s > 0 ? 0.62 : 0.56), s * 1.2, y, -0.1)),
    [1, -1].map((s) => move(scale(candlestick(0.4), 0.8), s * 0.86, y, -0.42)),
    move(scale(censer(), 1.05), 0, y + 0.01, -0.32),
    move(book(), 0, y, 0.42),
  );
}
