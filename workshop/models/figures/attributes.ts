// What the figures carry and stand on, and the light behind their heads. Made with the instrument kit, in metres.
import { text, textOnCircle, textWithin } from "../kit/letters.ts";
import { pearls } from "../kit/medal.ts";
import { bend, type Mesh, merge, move, scale, turn } from "../kit/mesh.ts";
import { box, join, polar, region, ring } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";
import { lathe, profile } from "../kit/turned.ts";
import { drawn } from "../kit/wrapped.ts";
import { type Frame, outOf, type P3 } from "./field.ts";
import { seventyTwoNames } from "./names.ts";

/** The kit works best in units of about a metre and more: small things are made large and then reduced. */
const reduced = (mesh: Mesh, size: number, at: P3): Mesh => move(scale(mesh, size), ...at);

/** An open scroll between two rollers, with the seventy-two names in nine rows. */
export function scroll(at: P3, width: number, height: number): Mesh {
  const [w, h] = [width * 10, height * 10];
  const names = seventyTwoNames();
  const rows = join(
    names.map((name, i) => {
      const [row, column] = [Math.floor(i / 8), i % 8];
      return text(name, { size: 0.182, spacing: 0.02, smooth: 1 }, (3.5 - column) * (w / 8.7), (4 - row) * (h / 10));
    }),
  );
  const sheet = merge(
    plate(box(-w / 2, -h / 2, w / 2, h / 2), { thickness: 0.05, bevel: 0.012, parts: 1, cell: 0.4, tone: 0.75 }),
    raise(rows, 0.02, 0.045, { bevel: 0.012, cell: 0.5 }),
  );
  const waved = bend(sheet, (x, y, z) => [x, y, z - 0.35 * (1 - ((2 * x) / w) ** 2) + 0.06 * Math.sin(y * 1.7)]);
  const roller = (side: number): Mesh => {
    const half = h / 2 + 0.42;
    const rod = profile(
      [
        [0, -half],
        [0.13, -half, 0.05],
        [0.16, -half + 0.14, 0.06],
        [0.07, -half + 0.24, 0.03],
        [0.07, -h / 2 - 0.02],
        [0.15, -h / 2 - 0.02, 0.02],
        [0.15, h / 2 + 0.02, 0.02],
        [0.07, h / 2 + 0.02],
        [0.07, half - 0.24, 0.03],
        [0.16, half - 0.14, 0.06],
        [0.13, half, 0.05],
        [0, half],
      ],
      3,
    );
    return move(lathe(rod, { sides: 20 }), (side * w) / 2, 0, 0);
  };
  return reduced(merge(waved, roller(1), roller(-1)), 0.1, at);
}

/** An hourglass standing at a point: two bulbs between turned plates, held by four posts; the sand has half run down. */
export function hourglass(at: P3, height: number): Mesh {
  const disk = lathe(
    drawn(
      [
        [0, -0.08],
        [0.3, -0.07],
        [0.42, -0.05],
        [0.46, 0],
        [0.42, 0.05],
        [0.3, 0.07],
        [0, 0.08],
      ],
      3,
    ),
    { sides: 40 },
  );
  const bulb = drawn(
    [
      [0.03, -0.84],
      [0.24, -0.82],
      [0.32, -0.66],
      [0.3, -0.42],
      [0.16, -0.16],
      [0.035, 0],
      [0.16, 0.16],
      [0.3, 0.42],
      [0.32, 0.66],
      [0.24, 0.82],
      [0.03, 0.84],
    ],
    5,
  );
  const post = lathe(
    drawn(
      [
        [0.03, -0.86],
        [0.045, -0.7],
        [0.028, -0.55],
        [0.04, -0.1],
        [0.055, 0],
        [0.04, 0.1],
        [0.028, 0.55],
        [0.045, 0.7],
        [0.03, 0.86],
      ],
      3,
    ),
    { sides: 12 },
  );
  const posts = [45, 135, 225, 315].map((a) => {
    const [x, z] = polar(0.385, a);
    return move(post, x, 0, z);
  });
  const cord = lathe(
    drawn(
      [
        [0.03, -0.05],
        [0.065, 0],
        [0.03, 0.05],
      ],
      3,
    ),
    { sides: 20 },
  );
  return reduced(
    merge(lathe(bulb, { sides: 36 }), cord, posts, move(disk, 0, -0.91), move(disk, 0, 0.91)),
    height / 2,
    [at[0], at[1] + height * 0.5, at[2]],
  );
}

/** Light stands upright behind the head, however it is bowed, and leans back a little to catch the light. */
function nimbus(flat: Mesh, head: Frame, size: number): Mesh {
  const middle = outOf(head, [0, 0.02, -0.02]);
  return move(turn(scale(flat, size), "x", -7), middle[0], middle[1], middle[2] - 0.125);
}

/** One ray for each of the seventy-two. */
export function rays72(head: Frame): Mesh {
  const rays = join(
    Array.from({ length: 72 }, (_, i) => {
      const [a, far] = [(i * 360) / 72, i % 2 ? 1.42 : i % 4 ? 1.62 : 1.8];
      return region([polar(1.02, a - 1.7), polar(far, a), polar(1.02, a + 1.7)]);
    }),
  );
  const band = ring(1.08, 0.93);
  return nimbus(
    merge(
      plate(join(rays, band), { thickness: 0.05, bevel: 0.012, parts: 1 }),
      raise(ring(1.065, 1.035), 0.02, 0.03, { bevel: 0.01 }),
      raise(ring(0.975, 0.945), 0.02, 0.03, { bevel: 0.01 }),
      pearls(72, 1.005, 0.018, 0.025),
    ),
    head,
    0.158,
  );
}

/** The dial of the hours: twelve numerals of the day, twenty-four strokes. */
export function dial(head: Frame): Mesh {
  const numerals = ["XII", "I", "II", "III", "IIII", "V", "VI", "VII", "VIII", "IX", "X", "XI"];
  const signs = join(
    numerals.map((n, i) => textOnCircle(n, { size: 0.27, spacing: 0.02, smooth: 2 }, 1.28, 90 - i * 30)),
  );
  const strokes = join(
    Array.from({ length: 24 }, (_, i) => {
      const a = 90 - i * 15;
      return region([
        polar(1.47, a - 1.2),
        polar(1.6, a - (i % 2 ? 0.6 : 1.6)),
        polar(1.6, a + (i % 2 ? 0.6 : 1.6)),
        polar(1.47, a + 1.2),
      ]);
    }),
  );
  const points = join(
    Array.from({ length: 24 }, (_, i) =>
      region([polar(1.64, i * 15 - 3), polar(i % 2 ? 1.76 : 1.92, i * 15), polar(1.64, i * 15 + 3)]),
    ),
  );
  return nimbus(
    merge(
      plate(join(ring(1.68, 1.07), points), { thickness: 0.05, bevel: 0.012, parts: 1, tone: 0.6 }),
      raise(join(signs, strokes), 0.02, 0.035, { bevel: 0.008 }),
      raise(join(ring(1.67, 1.63), ring(1.455, 1.43), ring(1.12, 1.08)), 0.02, 0.04, { bevel: 0.012 }),
    ),
    head,
    0.158,
  );
}

/** An eight-sided moulded base with a title on its front. */
export function plinth(title: string): Mesh {
  const outline: [number, number, number?][] = [
    [0, -0.27],
    [0.46, -0.27],
    [0.46, -0.215, 0.008],
    [0.44, -0.2, 0.006],
    [0.405, -0.175, 0.02],
    [0.395, -0.15],
    [0.395, -0.07],
    [0.405, -0.055, 0.01],
    [0.43, -0.035, 0.012],
    [0.43, -0.008, 0.008],
    [0.415, 0],
    [0, 0],
  ];
  const block = bend(octagonal(outline), (x, y, z) => [x, y, z + 0.02]);
  const face = 0.395 * Math.cos(Math.PI / 8) + 0.02;
  const words = reduced(raise(textWithin(title, 2.5, 0.5), 0, 0.045, { bevel: 0.01 }), 0.1, [0, -0.11, face - 0.001]);
  return merge(block, words);
}

/** The kit's lathe with eight flat sides. */
function octagonal(points: [number, number, number?][]): Mesh {
  const layers = profile(points, 3);
  return merge(
    Array.from({ length: 8 }, (_, i) => {
      const side = merge(
        layers.slice(1).map((b, k) => {
          const a = layers[k];
          const half = Math.tan(Math.PI / 8) * Math.cos(Math.PI / 8);
          const flat = Math.cos(Math.PI / 8);
          const l = Math.hypot(b.r - a.r, b.y - a.y) || 1;
          const n = [0, (a.r - b.r) / l, (b.y - a.y) / l];
          const corner = [
            [-a.r * half, a.y, a.r * flat],
            [a.r * half, a.y, a.r * flat],
            [b.r * half, b.y, b.r * flat],
            [-b.r * half, b.y, b.r * flat],
          ];
          return { pos: corner.flat(), nor: [n, n, n, n].flat(), tone: [1, 1, 1, 1], idx: [0, 1, 2, 0, 2, 3] };
        }),
      );
      return turn(side, "y", i * 45);
    }),
  );
}
