// Thrones that tell whose they are. `high` is the height of the seat.
import { box, disc, join } from "../../kit/region.ts";
import { block, bone, grown, land, placed, rows } from "../forms.ts";
import { leaf, type Piece, piece, slab, type Things } from "./shapes.ts";

/** Plain masonry: a seat with arms and a high back. */
const seat = (y: number, colour = "stone"): Piece[] => [
  piece(colour, block([-0.31, 0.02, -0.3], [0.31, y, 0.16])),
  ...[-0.35, 0.35].map((x) => piece(colour, block([x - 0.05, 0, -0.32], [x + 0.05, y + 0.2, 0.24]))),
  piece(colour, slab(box(-0.4, 0, 0.4, 1.36), 0.1, [0, 0, -0.38])),
];

/** Set on the ends of the arms and the corners of the back. */
const heads = (y: number, make: () => Piece[]): Piece[] =>
  rows(`-0.35 ${y + 0.2} 0.2 1, 0.35 ${y + 0.2} 0.2 1, -0.38 1.4 -0.36 1.1, 0.38 1.4 -0.36 1.1`).flatMap(([x, h, z]) =>
    make().map((p) => ({ ...p, mesh: placed(p.mesh, [x, h, z]) })),
  );

const ram = (): Piece[] => [
  piece(
    "stone",
    grown(
      [
        bone("0 0.02 0 0.055, 0 -0.02 0.05 0.042, 0 -0.06 0.085 0.028", 0.02),
        ...[1, -1].map((s) =>
          bone(
            `${s * 0.03} 0.06 0 0.022, ${s * 0.085} 0.07 -0.01 0.024, ${s * 0.11} 0.01 0 0.02, ${s * 0.08} -0.03 0.02 0.014, ${s * 0.065} 0 0.03 0.006`,
            0.006,
          ),
        ),
      ],
      0.0075,
    ),
    { fine: 0.8 },
  ),
];

const bull = (): Piece[] => [
  piece(
    "black",
    grown(
      [
        bone("0 0.02 0 0.06, 0 -0.03 0.05 0.048, 0 -0.07 0.08 0.038", 0.02),
        ...[1, -1].map((s) =>
          bone(`${s * 0.04} 0.06 0 0.018, ${s * 0.1} 0.07 0 0.014, ${s * 0.12} 0.13 0 0.004`, 0.008),
        ),
      ],
      0.0075,
    ),
    { fine: 0.8 },
  ),
];

export const THRONES: Things = {
  rams: (y) => [...seat(y), ...heads(y, ram)],
  bulls: (y) => [...seat(y), ...heads(y, bull)],
  /** a fan of ribs, as by the sea */
  shell: (y) => [
    piece("stone", block([-0.33, 0, -0.3], [0.33, y, 0.16]), { rough: 0.2 }),
    ...Array.from({ length: 11 }, (_, i) => {
      const a = Math.PI * (0.08 + (0.84 * i) / 10);
      return piece(
        i % 2 ? "white" : "red",
        leaf([0.04 * Math.cos(a), y - 0.1, -0.34 - 0.004 * (i % 2)], a, 0.98 - 0.2 * Math.abs(Math.cos(a)), 0.26),
      );
    }),
    ...[-0.36, 0.36].map((x) =>
      piece("white", grown([bone(`${x} ${y + 0.08} 0.14 0.07, ${x} ${y + 0.1} -0.1 0.09`, 0.03)], 0.012)),
    ),
  ],
  /** cushions on a low bed with curved ends */
  couch: (y) => [
    piece("brown", block([-0.62, 0.1, -0.32], [0.62, y - 0.06, 0.16]), { dark: 0.05 }),
    piece("red", grown([bone(`-0.52 ${y - 0.03} -0.08 0.09, 0.52 ${y - 0.03} -0.08 0.09`, 0.05)], 0.016)),
    piece("gold", grown([bone(`-0.5 ${y + 0.16} -0.28 0.12, -0.16 ${y + 0.2} -0.3 0.12`, 0.08)], 0.016)),
    piece("red", grown([bone(`0.18 ${y + 0.2} -0.3 0.12, 0.5 ${y + 0.16} -0.28 0.12`, 0.08)], 0.016)),
    ...[-0.66, 0.66].map((x) =>
      piece("brown", slab(join(box(x - 0.05, 0, x + 0.05, y + 0.12), disc(0.08, x, y + 0.14)), 0.44, [0, 0, -0.08])),
    ),
    piece(
      "blue",
      land(
        (x, z) => (z > 0.12 ? y - 0.02 - (z - 0.12) * 8 : y - 0.02) + 0.008 * Math.sin(x * 34),
        [-0.46, -0.2, 0.46, 0.17],
        90,
      ),
    ),
  ],
};
