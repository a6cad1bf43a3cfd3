// The sceptre: twisted grip, square shaft with the Names on two sides, a lotus bud that holds a globe.
import { WAND } from "../../instruments.ts";
import { calyx } from "../kit/flowers.ts";
import { textWithin } from "../kit/letters.ts";
import { carvedStar } from "../kit/medal.ts";
import { around, bend, type Mesh, merge, move, turn } from "../kit/mesh.ts";
import { box, disc, join, type Vec } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";
import { bead, lathe } from "../kit/turned.ts";
import { drawn, outlineOf } from "../kit/wrapped.ts";

/** A turned knot between two parts of the staff. */
const knot = (y: number, r: number, height: number): Mesh => {
  // The profile is given in shares of r and of half the height, the same above and below the
  // middle, so y is the knot's centre.
  const h = height / 2;
  const line: Vec[] = [
    [r * 0.55, -h],
    [r * 0.72, -h * 0.92],
    [r * 0.72, -h * 0.7],
    [r * 0.6, -h * 0.6],
    [r * 0.86, -h * 0.38],
    [r, 0],
    [r * 0.86, h * 0.38],
    [r * 0.6, h * 0.6],
    [r * 0.72, h * 0.7],
    [r * 0.72, h * 0.92],
    [r * 0.55, h],
  ];
  return lathe(
    drawn(
      line.map(([a, b]): Vec => [a, y + b]),
      3,
    ),
    { sides: 40 },
  );
};

export function make(): Mesh {
  // The shaft's lower and upper ends. The neighbouring knots reach slightly past them, so these
  // limits and the knots' places belong together.
  const [low, high] = [-0.748, 0.995];
  const length = high - low;
  const half = 0.15;
  // the shaft lies along x while it is worked, and is raised afterwards
  const panel = (words: string): Mesh => {
    const frame = box(-length / 2 + 0.05, -half + 0.04, length / 2 - 0.05, half - 0.04);
    const line = frame.subtract(frame.offset(-0.011, "Miter", 2));
    return plate(box(-length / 2, -half, length / 2, half), {
      thickness: 0.04,
      bevel: 0.012,
      front: join(line, textWithin(words, length - 0.22, 0.2)),
      depth: 0.013,
      ground: 0.22,
    });
  };
  const sides = [0, 1, 2, 3].map((i) => {
    // The 23 dots run from -0.814 to -0.814 + 22 * 0.074 = 0.814, even about the middle. Even ones
    // are four-sided and large, odd ones small and rounder, so a large one stands at both ends.
    const dots = join(
      Array.from({ length: 23 }, (_, k) => disc(k % 2 ? 0.016 : 0.034, -0.814 + k * 0.074, 0, k % 2 ? 8 : 4)),
    );
    const plain = merge(
      plate(box(-length / 2, -half, length / 2, half), { thickness: 0.04, bevel: 0.012, tone: 0.7 }),
      raise(dots, 0.017, 0.022, { bevel: 0.01 }),
    );
    // Odd sides are plain; sides 0 and 2 take the first and second inscription through i / 2,
    // which puts the words on opposite faces.
    const side = i % 2 ? plain : panel(WAND.sides[i / 2]);
    // The order matters: the panel is stood upright, pushed out from the axis to 0.145, and only
    // then swung round the staff to its own face.
    return turn(move(turn(side, "z", 90), 0, (low + high) / 2, half - 0.005), "y", i * 90);
  });
  // A thin rod as long as the shaft covers each corner where two plates meet. A plate's thickness
  // lies along z, so the rod has to be turned upright first.
  const edges = around(
    4,
    move(turn(plate(disc(0.026), { thickness: length, bevel: 0.01 }), "x", 90), half, (low + high) / 2, half),
  );

  // the ridges are turned straight, then twisted
  const fluted = lathe(
    drawn(
      [
        [0.1, -1.74],
        [0.125, -1.6],
        [0.145, -1.35],
        [0.13, -1.08],
        [0.105, -0.92],
      ],
      8,
    ),
    { sides: 60, shape: (angle) => 1 + 0.075 * Math.abs(Math.cos(3 * angle)) },
  );
  // Turns each point about the axis by 3 radians per unit of height and leaves its radius alone.
  // Over the grip's 0.82 the six ridges wind through about 2.46 radians, or 141 degrees.
  const grip = bend(fluted, (x, y, z) => {
    const [c, s] = [Math.cos(y * 3), Math.sin(y * 3)];
    return [x * c + z * s, y, z * c - x * s];
  });
  const pommel = merge(
    lathe(
      drawn(
        [
          [0, -2.1],
          [0.05, -2.09],
          [0.13, -2.03],
          [0.17, -1.93],
          [0.14, -1.83],
          [0.08, -1.78],
        ],
        4,
      ),
      {
        sides: 48,
        shape: (angle) => 1 + 0.05 * Math.abs(Math.cos(4 * angle)),
      },
    ),
    bead(0.04, [0, -2.12, 0]),
  );
  const bud = drawn(
    [
      [0.1, 1.2],
      [0.19, 1.28],
      [0.26, 1.4],
      [0.27, 1.52],
      [0.235, 1.66],
      [0.2, 1.74],
    ],
    5,
  );
  const line = outlineOf(bud);
  // The rows get shorter as they stand further out, so the tips of the longer petals show above
  // the row in front.
  const lotus = merge(
    lathe(bud, { sides: 48, tone: () => 0.4 }),
    calyx(line, 1.21, [
      { count: 8, height: 0.62, out: 0.012 },
      { count: 8, height: 0.42, out: 0.034 },
      { count: 8, height: 0.24, out: 0.052 },
    ]),
  );
  // The ball spans 1.675 to 2.005, so it sinks into the bud's mouth at 1.74 and meets the small
  // finial above. The star is doubled by a half turn to show a carved face on both sides.
  const globe = merge(
    bead(0.165, [0, 1.84, 0], 1, 36),
    lathe(
      [
        { r: 0.16, y: 1.825 },
        { r: 0.178, y: 1.83 },
        { r: 0.178, y: 1.85 },
        { r: 0.16, y: 1.855 },
      ],
      { sides: 40 },
    ),
    lathe(
      drawn(
        [
          [0.05, 2.0],
          [0.035, 2.02],
          [0.045, 2.05],
          [0.02, 2.07],
        ],
        2,
      ),
      { sides: 24 },
    ),
    move(merge(carvedStar(6, 0.15, 0.07, 0.035), turn(carvedStar(6, 0.15, 0.07, 0.035), "y", 180)), 0, 2.18, 0),
  );
  // The knots hide the joints. The one at -1.76 spans -1.82 to -1.70, over the pommel's top at
  // -1.78 and the grip's foot at -1.74; the one at -0.84 covers grip and shaft, and the one at 1.1
  // covers shaft and bud.
  return merge(
    sides,
    edges,
    grip,
    pommel,
    knot(-0.84, 0.25, 0.2),
    knot(-1.76, 0.16, 0.12),
    knot(1.1, 0.26, 0.22),
    lotus,
    globe,
  );
}
