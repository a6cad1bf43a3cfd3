// Moon, stars and weather.
import { type P3, plus } from "../../figures/field.ts";
import { box, disc } from "../../kit/region.ts";
import { waver } from "../burin.ts";
import { joined, rows } from "../forms.ts";
import { ball, type Piece, piece, rod, slab, starOf } from "../things/shapes.ts";
import type { Places } from "./relief.ts";
import { cloud } from "./sky.ts";

const star = (at: P3, r: number): Piece[] => [
  piece("glow", slab(starOf(8, r, 0.42), 0.02, at), { dark: -0.5, fine: 0.6, far: 0.1 }),
  piece("white", slab(starOf(8, r * 0.55, 0.42), 0.03, plus(at, [0, 0, 0.02])), { dark: -0.5, fine: 0.4, far: 0.1 }),
];

const arc = (r: number, wide: number) =>
  disc(r, 0, 0, 200)
    .subtract(disc(r - wide, 0, 0, 200))
    .intersect(box(-r, 0, r, r));

export const NIGHT: Places = {
  crescent: () => [
    piece("glow", slab(disc(0.42, 0, 0, 90).subtract(disc(0.38, 0.2, 0.08, 90)), 0.04, [1.5, 4.1, -16]), {
      dark: -0.5,
      far: 0.1,
    }),
  ],
  /** a great star with seven smaller ones */
  stars: () => [
    ...star([0.1, 3.95, -16], 0.56),
    ...rows("-1.6 4.1, -1.15 3.3, -0.8 4.25, 1.05 4.2, 1.35 3.35, 1.75 4.0, 0.1 3.0").flatMap(([x, y]) =>
      star([x, y, -16], 0.2),
    ),
  ],
  gloom: () => [
    ...cloud([-1.6, 5.3, -40], 6, 3, "black", 0.2),
    ...cloud([3, 4.6, -41], 5, 8, "black", 0.2),
    ...cloud([0.6, 6.2, -42], 7, 5, "black", 0.25),
  ],
  rain: () => [
    piece(
      "water",
      joined(
        Array.from({ length: 110 }, (_, i) => {
          const [x, y] = [(((i * 0.618) % 1) - 0.5) * 3.4, 0.4 + 2.3 * ((i * 0.7549) % 1)];
          return rod(
            [
              [x, y, -1.6],
              [x - 0.02, y - 0.1, -1.6],
              [x - 0.045, y - 0.22 - 0.1 * waver(i, 1), -1.6],
            ],
            0.0035,
            0.002,
          );
        }),
      ),
      { fine: 0.5, dark: 0.4 },
    ),
  ],
  flakes: () => [
    piece(
      "white",
      joined(
        Array.from({ length: 120 }, (_, i) =>
          ball(0.007 + 0.008 * waver(i, 1), [
            (((i * 0.618) % 1) - 0.5) * 2.2,
            0.1 + 2.6 * ((i * 0.7549) % 1),
            0.9 - 1.6 * ((i * 0.569) % 1),
          ]),
        ),
      ),
      { fine: 0.3, dark: -0.5 },
    ),
  ],
  rainbow: () =>
    ["red", "gold", "green", "blue"].map((colour, i) =>
      piece(colour, slab(arc(3.1 - 0.14 * i, 0.14), 0.02, [0, 1.1, -13]), { far: 0.4, dark: -0.3 }),
    ),
};
