// The great circle: a serpent of divine names round the inner square, four pentagrams and their lights outside.
import { MAGIC_CIRCLE } from "../../instruments.ts";
import { text, textAround } from "../kit/letters.ts";
import { crossPatty, pearls } from "../kit/medal.ts";
import { type Mesh, merge, move, type Part, turn } from "../kit/mesh.ts";
import { corners, curve, disc, join, outline, polar, region, ring, stroke } from "../kit/region.ts";
import { inlay, plate, raise } from "../kit/relief.ts";
import { bead, lathe, taper } from "../kit/turned.ts";
import { drawn } from "../kit/wrapped.ts";

const RADII = [2.08, 1.85, 1.62];
const top = 0.07;
/** How far the serpent reaches round, in degrees: its tongue touches its tail. */
const TURN = 354;

/** The serpent that closes the coil: head over tail at the eastern side. */
function serpent(): Mesh {
  const at = (t: number): readonly [number, number, number] => {
    const [x, y] = polar(2.305, -84 + t * TURN);
    return [x, y, top + 0.02];
  };
  const body = taper(
    Array.from({ length: 90 }, (_, i) => at(i / 89)),
    (t) => 0.058 * Math.min(1, 0.12 + t * 4) * (t > 0.97 ? 1 - (t - 0.97) * 8 : 1),
    { steps: 160, sides: 12 },
  );
  const [hx, hy] = at(1);
  const head = region(
    curve(
      [
        [0.13, 0],
        [0.06, 0.075],
        [-0.05, 0.085],
        [-0.13, 0.045],
        [-0.13, -0.045],
        [-0.05, -0.085],
        [0.06, -0.075],
      ],
      4,
      true,
    ),
  );
  const tongue = join(
    stroke(
      [
        [0.12, 0],
        [0.2, 0],
        [0.25, 0.03],
      ],
      0.014,
    ),
    stroke(
      [
        [0.2, 0],
        [0.25, -0.03],
      ],
      0.014,
    ),
  );
  const carved = merge(
    raise(head, 0, 0.13, { bevel: 0.055, parts: 4 }),
    raise(tongue, 0.03, 0.03, { bevel: 0.005 }),
    bead(0.02, [0.045, 0.05, 0.115], 1, 10),
    bead(0.02, [0.045, -0.05, 0.115], 1, 10),
  );
  return merge(body, move(turn(carved, "z", -84 + TURN + 90), hx, hy, top - 0.03));
}

/** A low oil lamp: the circle is also seen upright, where a tall candle would stick out sideways. */
function lamp(): Mesh {
  const bowl = lathe(
    drawn(
      [
        [0.1, 0],
        [0.15, 0.03],
        [0.165, 0.07],
        [0.15, 0.085],
        [0.12, 0.07],
        [0.03, 0.055],
      ],
      3,
    ),
    { sides: 32 },
  );
  const flame = lathe(
    drawn(
      [
        [0.01, 0.05],
        [0.045, 0.09],
        [0.05, 0.12],
        [0.024, 0.18],
        [0, 0.23],
      ],
      3,
    ),
    { sides: 16 },
  );
  return turn(merge(bowl, flame), "x", 90);
}

/** The underside, seen when the circle turns: the star of six rays between two rounds. */
function underside() {
  const star = [90, 270].map((a) => outline(corners(3, 1.9, a), 0.05));
  return join(ring(2.26, 2.2), ring(2.1, 2.08), ...star, ring(0.9, 0.87), text("יהוה", { size: 0.52 }));
}

export function make(): Part[] {
  const rings = [2.215, 2.195, 1.975, 1.955, 1.745, 1.725, 1.515, 1.495];
  const circles = join([0, 2, 4, 6].map((i) => ring(rings[i], rings[i + 1])));
  const words = MAGIC_CIRCLE.coil.map((line, i) =>
    textAround(line, { size: 0.17, smooth: 2 }, RADII[i]).simplify(0.005),
  );
  // cast in one piece: the rim widens into a foot for each lamp, with rounded corners between them
  const feet = [45, 135, 225, 315].map((a) => disc(0.5, ...polar(2.92, a)));
  const outlined = join(disc(2.42, 0, 0, 180), feet)
    .offset(0.16, "Round", 2, 64)
    .offset(-0.16, "Round", 2, 64)
    .simplify(0.002);
  // two plates, back to back: the lower one has few lines, which must stay round when the lettered one gets lighter
  const work = { thickness: top, bevel: 0.018, parts: 1, depth: 0.042, ground: 0.36 };
  const field = disc(1.44);
  const upper = move(plate(outlined, { ...work, front: join(circles, ...words, field) }), 0, 0, top / 2);
  const plain = move(plate(outlined, { ...work, front: field }), 0, 0, top / 2);
  const lower = move(plate(outlined, { ...work, back: underside() }), 0, 0, -top / 2);

  const square = corners(4, 0.98, 90);
  const hexagrams = [45, 135, 225, 315].map((a) => {
    const [x, y] = polar(1.09, a);
    const star = join(
      outline(corners(3, 0.25), 0.026),
      outline(corners(3, 0.25, 270), 0.026),
      text("T", { size: 0.15 }),
    );
    return star.rotate(a - 90).translate([x, y]);
  });
  const inner = join(
    outline(square, 0.045),
    outline(corners(4, 0.84, 90), 0.02),
    text("MASTER", { size: 0.23, spacing: 0.12 }),
    [0, 180].map((a) => crossPatty(0.2).translate([0, 0.46]).rotate(a)),
    hexagrams,
  );
  const lights = [45, 135, 225, 315].map((a) => {
    const [x, y] = polar(2.92, a);
    const star = corners(5, 0.4, 90, 2);
    const base = merge(
      raise(ring(0.47, 0.44), top - 0.004, 0.03, { bevel: 0.01 }),
      raise(join(star.map((p, k) => stroke([p, star[(k + 1) % 5]], 0.036, false, true))), top - 0.004, 0.034, {
        bevel: 0.01,
      }),
    );
    return move(merge(turn(base, "z", a - 90), move(lamp(), 0, 0, top)), x, y);
  });
  const rest = merge(
    raise(inner, top - 0.044, 0.062, { bevel: 0.01 }),
    serpent(),
    pearls(96, 1.455, 0.014, top),
    lights,
  );
  return [
    { mesh: upper, keep: 1, light: merge(plain, inlay(join(circles, ...words), top + 0.006, 0.2)) },
    { mesh: lower, keep: 3 },
    { mesh: rest, keep: 1.3 },
  ];
}
