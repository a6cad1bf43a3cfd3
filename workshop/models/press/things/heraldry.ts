// Shields, books and other things that tell a rank.
import type { P3 } from "../../figures/field.ts";
import { box, disc, join, type Region, region, ring, type Vec } from "../../kit/region.ts";
import { rows } from "../forms.ts";
import { ball, leaf, type Piece, piece, slab, type Things } from "./shapes.ts";

const SHIELD = "0 -0.24, 0.13 -0.15, 0.19 0, 0.2 0.2, 0.1 0.185, 0 0.21, -0.1 0.185, -0.2 0.2, -0.19 0, -0.13 -0.15";

/** An eagle as on coats of arms: its feathers hang from raised wings, it looks to one side. */
const eagle = (): Region => {
  const half = rows<Vec>(
    "0.012 0.06, 0.045 0.12, 0.092 0.15, 0.138 0.142, 0.15 0.1, 0.142 0, 0.124 0.05, 0.116 -0.028, 0.098 0.028, 0.088 -0.046, 0.07 0.012, 0.058 -0.052, 0.042 0.004, 0.03 -0.03, 0.026 -0.06, 0.05 -0.13, 0.022 -0.112, 0.014 -0.15, 0 -0.12",
  );
  const other = [...half].reverse().map(([x, y]): Vec => [-x, y]);
  return join(
    region([...half].reverse()),
    region([...other].reverse()),
    region(rows<Vec>("0.03 -0.1, 0.03 0.07, 0.014 0.1, -0.014 0.1, -0.03 0.07, -0.03 -0.1").reverse()),
    disc(0.024, -0.004, 0.122),
    region(rows<Vec>("-0.014 0.142, -0.062 0.112, -0.014 0.106")),
  );
};

const lines = (x: number, y: number): number =>
  Math.abs(((y / 0.026) % 1) - 0.5) < 0.16 && Math.sin(x * 160 + Math.floor(y / 0.026) * 5) > -0.75 ? 1 : 0;

/** A coin with a flower of eight petals. */
export const denier = ([x, y, z]: P3, r: number, colour = "red"): Piece[] => [
  piece("gold", slab(disc(r, 0, 0, 72), 0.02, [x, y, z])),
  piece("gold", slab(ring(r * 0.86, r * 0.78), 0.01, [x, y, z + 0.016]), { fine: 0.7 }),
  ...Array.from({ length: 8 }, (_, i) =>
    piece(i % 2 ? "gold" : colour, leaf([x, y, z + 0.024], (i * Math.PI) / 4, r * 0.7, r * 0.17), { fine: 0.8 }),
  ),
  piece("gold", ball(r * 0.14, [x, y, z + 0.03])),
];

export const HERALDRY: Things = {
  /** held by its rim */
  denier: () => denier([0, 0.1, 0.01], 0.14, "red"),
  /** with an eagle; held before the breast or leaning on a throne */
  arms: () => [
    piece("gold", slab(SHIELD, 0.03)),
    piece("own", slab(region(rows<Vec>(SHIELD)).offset(-0.018, "Miter", 4), 0.01, [0, 0, 0.03])),
    piece("gold", slab(eagle(), 0.01, [0, 0.01, 0.045]), { fine: 0.7 }),
  ],
  /** open towards us, held at its left edge */
  book: () => [
    piece("own", slab(box(-0.4, -0.16, 0.02, 0.15), 0.03, [0, 0, 0.08])),
    ...[-0.285, -0.095].map((x) =>
      piece("white", slab(box(x - 0.088, -0.14, x + 0.088, 0.13), 0.02, [0, 0, 0.11]), {
        paint: (p) => (Math.abs(((p[0] + 5) * 1) % 1) > 2 ? 0 : lines(p[0], p[1] + 5)),
      }),
    ),
  ],
  /** a closed sack with a cord */
  purse: () => [
    piece("own", ball(0.07, [0, -0.05, 0])),
    piece("gold", ball(0.02, [0, 0.02, 0.01])),
    ...[1.1, 2.04].map((a): Piece => piece("own", leaf([0, 0.01, 0.01], a, 0.07, 0.024))),
  ],
};
