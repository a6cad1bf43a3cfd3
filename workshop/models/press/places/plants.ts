// What grows on the ground.

import type { P3 } from "../../figures/field.ts";
import { taper } from "../../kit/turned.ts";
import { waver } from "../burin.ts";
import { grown, joined, knob, rows, solid } from "../forms.ts";
import { ball, leaf, type Piece, piece, sprig } from "../things/shapes.ts";
import type { Places } from "./relief.ts";

/** Plants with broad leaves, as on old cards. */
export const plants = (places: string, colour = "green"): Piece[] =>
  rows<[number, number]>(places).map(([x, z]) =>
    piece(
      colour,
      joined(
        [2.72, 2.2, 1.62, 1.02, 0.46].map((a) => leaf([x, 0, z], a, 0.11 * (1 - Math.abs(a - 1.57) * 0.25), 0.015)),
      ),
      { fine: 0.6 },
    ),
  );

/** Points all round a ball. */
const round = (count: number, r: number): P3[] =>
  Array.from({ length: count }, (_, i) => {
    const h = 1 - (2 * i + 1) / count;
    const s = r * Math.sqrt(1 - h * h);
    return [s * Math.cos(i * 2.4), r * h, s * Math.sin(i * 2.4)];
  });

/** Tufts on tufts, so that the edge of a crown is cut in scallops. */
function tree([x, y, z]: P3, high: number): Piece[] {
  const blend = high * 0.004;
  const leaves = round(7, high * 0.17).flatMap(([a, b, c], i) => {
    const r = high * (0.1 + 0.06 * waver(i * 1.7, x));
    const heart: P3 = [x + a, y + high * 0.74 + b * 1.1, z + c];
    const tufts = round(34, r * 1.02).map(([u, v, w]) =>
      knob([heart[0] + u, heart[1] + v, heart[2] + w], high * 0.032, blend),
    );
    return [knob(heart, r, blend), ...tufts];
  });
  const trunk = taper(
    [
      [x, y - 0.1, z],
      [x + high * 0.03, y + high * 0.3, z],
      [x, y + high * 0.65, z],
    ],
    (t) => high * 0.04 * (1 - t * 0.6),
  );
  return [
    piece("brown", solid(trunk), { dark: 0.2 }),
    piece("green", grown(leaves, high * 0.011), { dark: 0.1, fine: 0.6, plain: true }),
  ];
}

export const PLANTS: Places = {
  /** ripe things at the feet */
  harvest: () => [
    ...rows("-0.52 0.6 0.1, -0.36 0.72 0.075, 0.5 0.66 0.095").map(([x, z, r]) =>
      piece("red", ball(r, [x, r * 0.7, z])),
    ),
    ...sprig([0.42, 0, 0.75], 0.5, 0.3),
    ...sprig([-0.3, 0, 0.85], 2.6, 0.26),
  ],
  trees: () => [...tree([-1.25, 0, -3.4], 1.5), ...tree([1.3, 0, -3.9], 1.8)],
};
