// What the figures stand on.
import { textWithin } from "../kit/letters.ts";
import { type Mesh, merge, move, scale, turn } from "../kit/mesh.ts";
import { raise } from "../kit/relief.ts";
import { profile } from "../kit/turned.ts";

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
  const block = move(octagonal(outline), 0, 0, 0.02);
  const face = 0.395 * Math.cos(Math.PI / 8) + 0.02;
  const words = scale(raise(textWithin(title, 2.5, 0.5), 0, 0.045, { bevel: 0.01 }), 0.1);
  return merge(block, move(words, 0, -0.11, face - 0.001));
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
