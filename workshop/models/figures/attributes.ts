// What the figures carry. Made with the instrument kit, in metres.
import { text } from "../kit/letters.ts";
import { bend, type Mesh, merge, move, scale } from "../kit/mesh.ts";
import { box, join, polar } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";
import { lathe, profile } from "../kit/turned.ts";
import { drawn } from "../kit/wrapped.ts";
import type { P3 } from "./field.ts";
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

/** An hourglass standing at a point: two bulbs between turned plates, held by four posts. */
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
