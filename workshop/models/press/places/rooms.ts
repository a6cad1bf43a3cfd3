// Walls, floors and what stands between them.
import type { P3 } from "../../figures/field.ts";
import { box, disc, join, type Region } from "../../kit/region.ts";
import { waver } from "../burin.ts";
import { block, land, placed, rows } from "../forms.ts";
import { blossom, type Piece, piece, slab, turned } from "../things/shapes.ts";
import { coin } from "../things/suits.ts";
import { type Places, standing } from "./relief.ts";

/** Joints of masonry, drawn in ink on a wall `u` across and `v` up. */
export const masonry = (u: number, v: number, wide: number, high: number): number => {
  const row = Math.floor(v / high);
  const x = u / wide + (row % 2) * 0.5 + 0.14 * waver(row * 3, 1);
  const line = 0.004 + 0.002 * waver(u * 9, v * 9);
  return (v / high - row) * high < line || (x - Math.floor(x)) * wide < line ? 1 : 0;
};

const pillar = (x: number, z: number, colour: string, dark = 0): Piece[] => [
  piece(
    colour,
    placed(
      turned(
        "0.17 0, 0.17 0.06, 0.13 0.1, 0.115 0.14, 0.108 2.1, 0.13 2.14, 0.12 2.17, 0.19 2.3, 0.19 2.36, 0.001 2.36",
      ),
      [x, 0, z],
    ),
    { dark },
  ),
];

/** The outline of a window with a pointed top, `r` to each side. */
const pointed = (r: number): Region =>
  join(
    box(-r, 0, r, 0.9),
    disc(r * 1.5, -r * 0.5, 0.9)
      .intersect(disc(r * 1.5, r * 0.5, 0.9))
      .intersect(box(-r, 0.85, r, 3)),
  );

export const ROOMS: Places = {
  flags: () => [
    piece(
      "stone",
      land(() => -0.01, [-4, -6, 4, 3], 40),
      {
        grain: [1, 0, 0],
        paint: ([x, , z]) =>
          Math.abs(((x / 0.42) % 1) + (x < 0 ? 1 : 0) - 0.5) > 0.488 ||
          Math.abs(((z / 0.42) % 1) + (z < 0 ? 1 : 0) - 0.5) > 0.484
            ? 1
            : 0,
      },
    ),
  ],
  wall: () => [
    piece("stone", block([-4, -0.2, -1.9], [4, 5, -1.7]), {
      paint: ([x, y]) => masonry(x + 9, y + 1, 0.46, 0.2),
      dark: 0.1,
    }),
  ],
  /** a bedroom's wall, late at night */
  chamber: () => [
    piece("night", block([-4, -0.2, -0.95], [4, 5, -0.75]), {
      dark: 0.42,
      paint: ([x, y]) => masonry(x + 9, y + 1, 0.5, 0.24),
    }),
  ],
  /** a breast-high wall that closes a terrace */
  parapet: () => [
    piece("stone", block([-3, -0.1, -0.72], [3, 0.82, -0.5]), { paint: ([x, y]) => masonry(x + 9, y + 1, 0.4, 0.2) }),
    piece("stone", block([-3, 0.82, -0.76], [3, 0.9, -0.46])),
  ],
  /** one dark, one light */
  pillars: () => [...pillar(-0.62, -0.35, "black"), ...pillar(0.62, -0.35, "white")],
  columns: () => [...pillar(-0.66, -0.5, "stone"), ...pillar(0.66, -0.5, "stone")],
  curtain: () => [standing(-0.62, 0.62, () => 2.2, -0.75, "red")],
  /** with fruit and leaves woven into it */
  veil: () => [
    standing(-0.62, 0.62, () => 1.9, -0.75, "blue"),
    ...rows("-0.38 1.2, 0.38 1.2, -0.2 1.5, 0.2 1.5, -0.42 1.72, 0.42 1.72, 0 1.74, -0.42 0.8, 0.42 0.8").flatMap(
      ([x, y]) => blossom([x, y, -0.66], 0.075, 6, "red", 0.4),
    ),
  ],
  /** a pointed window with light behind it */
  window: () => {
    const at: P3 = [-0.42, 1.25, -1.66];
    const glass = ["red", "blue", "glow", "green", "gold", "white"];
    return [
      piece("stone", slab(pointed(0.33).subtract(pointed(0.27)), 0.12, at)),
      ...Array.from({ length: 24 }, (_, i): Piece[] => {
        const [u, v] = [(i % 3) * 0.18 - 0.27, Math.floor(i / 3) * 0.18];
        const pane = pointed(0.27).intersect(box(u + 0.006, v + 0.006, u + 0.174, v + 0.174));
        const colour = glass[(i * 5 + Math.floor(i / 3)) % 6];
        return pane.isEmpty() ? [] : [piece(colour, slab(pane, 0.02, at), { dark: -0.3 })];
      }).flat(),
    ];
  },
  /** a lit window whose panes are five coins */
  lattice: () => [
    piece("stone", slab(pointed(0.62).subtract(pointed(0.54)), 0.14, [0, 1.4, -1.66])),
    piece("glow", slab(pointed(0.54), 0.02, [0, 1.4, -1.67]), { dark: -0.6 }),
    ...rows("0 1.12, -0.26 0.72, 0.26 0.72, -0.26 0.22, 0.26 0.22").flatMap(([x, y]) =>
      coin(0.17).map((p) => ({ ...p, mesh: placed(p.mesh, [x, y + 1.3, -1.6]) })),
    ),
    ...rows("0 0 1.5, -0.52 0.64 0.1").map(([x, y, high]) =>
      piece("stone", slab(box(x - 0.012, y, x + 0.012, y + high), 0.03, [0, 1.4, -1.64])),
    ),
  ],
  /** fills the top of the arch, carved with three coins */
  tympanum: () => {
    const span = disc(1.44, -0.72, 1.5)
      .intersect(disc(1.44, 0.72, 1.5))
      .intersect(box(-1, 1.86, 1, 4));
    return [
      piece("stone", slab(span, 0.2, [0, 0, -0.92])),
      piece("stone", slab(box(-0.74, 1.8, 0.74, 1.9), 0.36, [0, 0, -0.88])),
      ...rows("0 2.28, -0.21 1.94, 0.21 1.94").flatMap(([x, y]) =>
        coin(0.155).map((p) => ({ ...p, mesh: placed(p.mesh, [x, y, -0.8]) })),
      ),
    ];
  },
  /** a great pointed arch of stone */
  arch: () => {
    const span = (r: number) =>
      join(
        box(-r, -0.2, r, 1.5),
        disc(2 * r, -r, 1.5)
          .intersect(disc(2 * r, r, 1.5))
          .intersect(box(-r, 1.45, r, 4)),
      );
    return [
      piece("stone", slab(box(-3, -0.2, 3, 4.5).subtract(span(0.72)), 0.3, [0, 0, -0.9]), {
        paint: ([x, y]) => masonry(x + 9, y + 1, 0.36, 0.17),
      }),
      piece("stone", slab(span(0.8).subtract(span(0.7)), 0.42, [0, 0, -0.88])),
    ];
  },
};
