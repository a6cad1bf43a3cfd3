// The altar as it stands ready: table with frontal, four lights, the censer between them, the book before it.
import { text } from "../kit/letters.ts";
import { crossPatty } from "../kit/medal.ts";
import { bend, type Mesh, merge, move, scale, turn } from "../kit/mesh.ts";
import { box, corners, curve, join, outline, type Region, region, ring, type Vec } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";
import { lathe, taper, wire } from "../kit/turned.ts";
import { drawn } from "../kit/wrapped.ts";
import { book, candlestick, censer } from "./table-things.ts";

/**
 * Builds a laid table as one mesh, with its main parts placed from WIDTH, DEPTH and TOP. Plates
 * are centred on their own thickness, so TOP is the middle of the 0.09 thick top board and things
 * stand at TOP + 0.045 = 1.945. Each part is shaped round its own origin, then turned and moved
 * into place. Neighbours overlap by a few hundredths, so a changed height or inset has to be
 * carried over to the parts that meet it.
 */
const [WIDTH, DEPTH, TOP] = [3.2, 1.7, 1.9];

/** A board lying flat at a height. */
const board = (w: number, d: number, thickness: number, y: number, bevel: number, front?: Region): Mesh =>
  move(turn(plate(box(-w / 2, -d / 2, w / 2, d / 2), { thickness, bevel, parts: 3, front }), "x", -90), 0, y);

/**
 * The turned part ends at 1.2 and the square block spans 1.49 ± 0.32, from 1.17 to 1.81. It
 * therefore grips the turning below and enters the lower board, whose underside is at 1.80.
 */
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

/** The frontal hangs over the edge with its sign and a fringe. */
function frontal(): Mesh {
  const [w, h] = [1.5, 1.02];
  const cloth = box(-w / 2, -h, w / 2, 0.02);
  // Taking a deeper inset away from a shallower one leaves a thin frame: 0.015 wide here, 0.007
  // for the second.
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
  // The cloth's face is at 0.02, so the ornament starts at 0.018 to leave no gap beneath it.
  const folds = merge(
    plate(cloth, { thickness: 0.04, bevel: 0.01, cell: 0.11, tone: 0.6 }),
    raise(join(border, second, sign, name), 0.018, 0.016, { bevel: 0.004, cell: 0.13 }),
  );
  // The threads start 0.01 above the hem and are merged before the bend, so they swing with the
  // cloth. At their tips, y = -1.16, the wave reaches 0.028 * 1.16 / 1.02, about 0.032.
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
    // Doubling the rounded number keeps it even, so both ends of the apron fall on a low point at
    // -0.2. A width of 2.56 gives 2 * 6 = 12 steps, 1.06 gives 2 * 3 = 6.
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
  // Each apron is set out as if it were the front one and then swung round the middle, so the move
  // must come before the turn. Taking 0.64 off the width still lets each end run 0.04 into the leg
  // blocks.
  const sides = [
    move(apron(WIDTH - 0.64), 0, 1.69, DEPTH / 2 - inset + 0.05),
    turn(move(apron(WIDTH - 0.64), 0, 1.69, DEPTH / 2 - inset + 0.05), "y", 180),
    turn(move(apron(DEPTH - 0.64), 0, 1.69, WIDTH / 2 - inset + 0.05), "y", 90),
    turn(move(apron(DEPTH - 0.64), 0, 1.69, WIDTH / 2 - inset + 0.05), "y", 270),
  ];
  const [x, z] = [WIDTH / 2 - inset, DEPTH / 2 - inset];
  // Each stretcher joins two diagonally opposite legs. Both pass through the middle at the same
  // height, and the knop hides the crossing.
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
  const knop = lathe(
    drawn(
      [
        [0, -0.02],
        [0.06, 0],
        [0.11, 0.05],
        [0.11, 0.09],
        [0.05, 0.14],
        [0.07, 0.18],
        [0.04, 0.24],
        [0, 0.28],
      ],
      4,
    ),
    { sides: 32 },
  );
  const y = TOP + 0.045;
  // The small candlesticks are scaled while their foot is still at zero, so they stay on the
  // table. The runner's upper face is at y + 0.015, so the censer at y + 0.01 sits slightly into
  // the cloth.
  return merge(
    legs,
    sides,
    cross,
    move(knop, 0, 0.27),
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
