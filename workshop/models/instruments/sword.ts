// A straight sword, point down: engraved blade, flared guard, wire-bound grip, wheel pommel.
import { SWORD } from "../../instruments.ts";
import { textWithin } from "../kit/letters.ts";
import { carvedStar, star } from "../kit/medal.ts";
import { bend, type Mesh, merge, move, type Point, turn } from "../kit/mesh.ts";
import { box, corners, curve, join, outline, region, ring, type Vec } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";
import { bead, lathe, ropeRing, wire } from "../kit/turned.ts";
import { drawn, outlineOf } from "../kit/wrapped.ts";

/**
 * Builds the sword from separately shaped parts along the y axis, with the guard round zero, the
 * blade below and the grip and pommel above. Flat parts are drawn as regions and made into plates;
 * round ones are turned. The final merge hides the joints: the blade's root is pushed 0.03 further
 * down but still starts within the guard, and the collars at 0.165 and 0.71 cover the ends of the
 * grip. Moving the pommel or changing the grip's length means moving the upper collar too.
 */
export function make(): Mesh {
  // the blade lies along x, its point at the right
  const [root, tip] = [0, 3.0];
  const edge: Vec[] = [
    [root, 0.15],
    [1.2, 0.142],
    [2.3, 0.122],
    [2.72, 0.1],
  ];
  // Goes from the point back along the upper edge to the root, then out again along the mirrored
  // lower edge. The reversal keeps the outline from crossing itself.
  const shape = region([[tip, 0], ...[...edge].reverse(), ...edge.map(([x, y]): Vec => [x, -y])]);
  // both lines run from the hilt to the point; the back is drawn as it is seen from behind
  const inlay = (words: string, front: boolean) => {
    // Seen from behind, the point lies towards negative x, so the back's offsets change sign. The
    // text, at most 1.78 wide round 1.3, fills 0.41 to 2.19 and stays between the stars at 0.32
    // and 2.29.
    const along = front ? 1 : -1;
    return join(
      textWithin(words, 1.78, 0.15)
        .rotate(front ? 180 : 0)
        .translate([along * 1.3, 0]),
      star(6, 0.05, 0.028).translate([along * 0.32, 0]),
      star(6, 0.05, 0.028).translate([along * 2.29, 0]),
      box(2.37, -0.005, 2.72, 0.005).scale([along, 1]),
    );
  };
  const blade = plate(shape, {
    thickness: 0.062,
    slope: 0.052,
    front: inlay(SWORD.sides[0], true),
    back: inlay(SWORD.sides[1], false),
    depth: 0.009,
    ground: 0.2,
    cell: 0.5,
  });
  const hanging = turn(blade, "z", -90);

  // the guard: a bar that droops and swells into crescents
  const arm: Vec[] = curve(
    [
      [-0.12, 0.075],
      [0.12, 0.075],
      [0.4, 0.05],
      [0.62, 0.058],
      [0.74, 0.1],
      [0.78, 0.13],
      [0.86, 0.06],
      [0.87, -0.02],
      [0.84, -0.1],
      [0.77, -0.16],
      [0.74, -0.11],
      [0.62, -0.05],
      [0.4, -0.045],
      [0.12, -0.075],
    ],
    4,
  );
  // Each half reaches 0.12 past the middle, so the two overlap and join into one piece.
  const bar = join(region(arm), region(arm.map(([x, y]): Vec => [-x, y])));
  // Shrinking and then growing by the same amount rounds the outer corners but keeps the size.
  // Anything thinner than 0.07 would vanish; the arm is 0.095 high at x = 0.4 and survives.
  const worn = bar.offset(-0.035, "Round", 2, 24).offset(0.035, "Round", 2, 24);
  const guard = bend(plate(worn, { thickness: 0.15, bevel: 0.035, parts: 4, cell: 0.12 }), (x, y, z) => [
    x,
    y - 0.12 * x * x,
    z * (1 - 0.25 * Math.abs(x)),
  ]);
  // At 0.2 thick the shield stands 0.025 proud of the 0.15 guard on either face. The sign is
  // raised once for each face by a half turn.
  const shield = merge(
    plate(
      region(
        curve(
          [
            [0, -0.26],
            [0.12, -0.14],
            [0.15, 0],
            [0.12, 0.12],
            [0, 0.15],
            [-0.12, 0.12],
            [-0.15, 0],
            [-0.12, -0.14],
          ],
          4,
          true,
        ),
      ),
      { thickness: 0.2, bevel: 0.035 },
    ),
    ...[0, 180].map((a) =>
      turn(
        raise(join(outline(corners(3, 0.075), 0.012), outline(corners(3, 0.075, 270), 0.012)), 0.097, 0.016, {
          bevel: 0.004,
        }),
        "y",
        a,
      ),
    ),
  );

  const gripLine = drawn(
    [
      [0.062, 0.1],
      [0.078, 0.2],
      [0.088, 0.38],
      [0.08, 0.56],
      [0.062, 0.68],
    ],
    10,
  );
  const core = outlineOf(gripLine);
  const turns = 25;
  // Twelve points make a turn, and one extra ends the last turn. The height climbs 0.56 / 25 =
  // 0.0224 a turn, and the radius is read from the grip's outline, so the wire follows the
  // swelling. Halfway, at i = 150, it has made 12.5 turns and is at 0.39.
  const winding = wire(
    Array.from({ length: turns * 12 + 1 }, (_, i): Point => {
      const a = (i / 12) * 2 * Math.PI;
      const y = 0.11 + (i / 12 / turns) * 0.56;
      const r = core.at(core.reach(y)).r;
      return [Math.sin(a) * r, y, Math.cos(a) * r];
    }),
    0.0125,
    { steps: turns * 18, sides: 6 },
  );
  const grip = merge(lathe(gripLine, { sides: 36, tone: () => 0.4 }), winding);
  const bands = [0.2, 0.39, 0.675].map((y) => ropeRing(core.at(core.reach(y)).r + 0.016, 0.02, 16, y));
  const collar = (y: number) =>
    lathe(
      drawn(
        [
          [0.06, y - 0.03],
          [0.1, y - 0.015],
          [0.1, y + 0.015],
          [0.06, y + 0.03],
        ],
        3,
      ),
      { sides: 32 },
    );

  const face = merge(
    raise(ring(0.165, 0.145), 0.07, 0.022, { bevel: 0.007 }),
    move(carvedStar(8, 0.12, 0.05, 0.035), 0, 0, 0.074),
  );
  // The wheel is turned round the y axis, so a quarter turn is needed to bring its flat sides to
  // front and back. With radius 0.2 and its centre at 0.92, it begins at 0.72, inside the upper
  // collar.
  const pommel = merge(
    turn(
      lathe(
        drawn(
          [
            [0.001, -0.075],
            [0.13, -0.075],
            [0.17, -0.06],
            [0.2, -0.03],
            [0.2, 0.03],
            [0.17, 0.06],
            [0.13, 0.075],
            [0.001, 0.075],
          ],
          3,
        ),
        { sides: 56 },
      ),
      "x",
      90,
    ),
    face,
    turn(face, "y", 180),
    bead(0.035, [0, 0.225, 0]),
  );
  return merge(move(hanging, 0, -0.03), guard, shield, grip, bands, collar(0.165), collar(0.71), move(pommel, 0, 0.92));
}
