// Hills, water and buildings behind the people.

import { move } from "../../kit/mesh.ts";
import { box, disc, join } from "../../kit/region.ts";
import { plate } from "../../kit/relief.ts";
import { waver } from "../burin.ts";
import { block, land, placed, solid } from "../forms.ts";
import { type Piece, piece, turned } from "../things/shapes.ts";
import { mountains, type Places } from "./relief.ts";

export const stone = { far: 0.15 };
export const tower = (x: number, z: number, r: number, high: number, roof = "red"): Piece[] => [
  piece(
    "stone",
    placed(
      turned(
        `${r * 1.1} -1, ${r} 0, ${r} ${high}, ${r * 1.18} ${high + r * 0.2}, ${r * 1.18} ${high + r * 0.7}, 0.001 ${high + r * 0.7}`,
      ),
      [x, 0, z],
    ),
    stone,
  ),
  piece(roof, placed(turned(`${r * 1.3} 0, ${r * 0.6} ${r * 1.5}, 0.001 ${r * 3}`), [x, high + r * 0.7, z]), stone),
  piece(
    "black",
    block([x - r * 0.14, high * 0.62, z + r * 0.9], [x + r * 0.14, high * 0.62 + r * 0.6, z + r * 1.04]),
    stone,
  ),
];

export const DISTANCE: Places = {
  hills: (seed) => [
    ...mountains(-14, 1.5, 4 + seed, "green", 0.35, 800),
    ...mountains(-24, 3.4, 7 + seed, "blue", 0.6),
  ],
  alps: (seed) => [
    ...mountains(-13, 2.2, 5 + seed, "green", 0.25, 1100),
    ...mountains(-20, 4, 1 + seed, "ochre", 0.4),
    ...mountains(-28, 6, 9 + seed, "blue", 0.55),
    ...mountains(-40, 8.6, 3 + seed, "snow", 0.65),
  ],
  /** bare and red */
  crags: () => [
    ...mountains(-13, 3.2, 2, "red", 0.3),
    ...mountains(-20, 5, 6, "ochre", 0.45),
    ...mountains(-30, 7.4, 4, "red", 0.6),
  ],
  /** far over the water */
  bergs: () => [...mountains(-58, 8, 9, "blue", 0.6), ...mountains(-70, 13, 3, "snow", 0.68)],
  river: () => [
    piece(
      "water",
      land((x, z) => -0.09 + 0.012 * Math.sin(z * 9 + 2 * waver(x, z)), [-5, -7, 5, -1.1], 200),
      { grain: [0, 0, 1], plain: true, rough: 0.9, dark: 0.12 },
    ),
  ],
  bridge: () => {
    const arches = join(
      ...[-2.05, -1.3, -0.55, 0.2].map((x) => join(disc(0.27, x, 0.06), box(x - 0.27, -0.4, x + 0.27, 0.06))),
    );
    const wall = plate(box(-2.8, -0.35, 0.75, 0.46).subtract(arches), { thickness: 0.4, bevel: 0.01, cell: 0.3 });
    return [
      piece("stone", solid(move(wall, 0, 0, -5.5)), stone),
      piece("stone", block([-2.8, 0.46, -5.12], [0.78, 0.54, -5.04]), stone),
    ];
  },
  castle: () => [
    ...tower(0.95, -7, 0.2, 1.25),
    ...tower(1.5, -7.2, 0.26, 0.7),
    piece("stone", block([0.6, -0.2, -7.4], [1.9, 0.7, -7.1]), stone),
    piece(
      "green",
      land((x, z) => 0.2 - 0.25 * (x - 1.3) ** 2 - 0.3 * (z + 7) ** 2, [-0.6, -8, 3.2, -6], 60),
      { far: 0.3 },
    ),
  ],
};
