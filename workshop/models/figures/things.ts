// What the first statues hold.

import { bend, type Mesh, merge, move } from "../kit/mesh.ts";
import { box } from "../kit/region.ts";
import { plate } from "../kit/relief.ts";
import { lathe } from "../kit/turned.ts";
import { drawn } from "../kit/wrapped.ts";
import type { P3 } from "./field.ts";

/** A spear that stands on the floor beside a hand. */
export function spear([x, , z]: P3, high: number): Mesh {
  const shaft = drawn(
    [
      [0.012, 0],
      [0.013, high * 0.5],
      [0.011, high * 0.88],
      [0.02, high * 0.885],
      [0.012, high * 0.9],
      [0.03, high * 0.93],
      [0.001, high],
    ],
    3,
  );
  return move(lathe(shaft, { sides: 14 }), x, 0, z);
}

/** An open book, its pages curved, looking up and back to its reader. */
export function book([x, y, z]: P3, wide: number, lean = 25): Mesh {
  const [w, h] = [wide * 5, wide * 3.4];
  const block = plate(box(-w, -h, w, h), { thickness: 0.34, bevel: 0.03, parts: 1, cell: 0.25 });
  const cover = plate(box(-w - 0.08, -h - 0.08, w + 0.08, h + 0.08), {
    thickness: 0.08,
    bevel: 0.02,
    parts: 1,
    cell: 0.25,
  });
  const open = bend(merge(block, move(cover, 0, 0, -0.2)), (a, b, c) => {
    const s = Math.abs(a) / w;
    return [a * 0.96, b, c + 0.28 * Math.sqrt(Math.max(0, s)) * (1 - 0.55 * s) + 0.25 * s];
  });
  const [cos, sin] = [Math.cos((lean * Math.PI) / 180), Math.sin((lean * Math.PI) / 180)];
  // lying on its back, its head away from the reader
  return bend(open, (a, b, c) => [x - a * 0.1, y + (c * cos - b * sin) * 0.1, z + (b * cos + c * sin) * 0.1]);
}
