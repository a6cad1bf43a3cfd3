// Where people live: houses, walls and tents at some distance.
import { ConeGeometry } from "three";
import type { P3 } from "../../figures/field.ts";
import { box, disc, join } from "../../kit/region.ts";
import { fromThree } from "../../kit/turned.ts";
import { waver } from "../burin.ts";
import { block, land, placed, rows, solid, stand } from "../forms.ts";
import { HATS } from "../things/hats.ts";
import { leaf, type Piece, piece, rod, slab, turned } from "../things/shapes.ts";
import { stone, tower } from "./distance.ts";
import { tree } from "./plants.ts";
import type { Places } from "./relief.ts";

/** A gable towards us, door and window under it. */
export function house([x, y, z]: P3, wide: number, high: number, roof = "red", turn = 0, far = 0.15): Piece[] {
  const [w, top] = [wide / 2, high + wide * 0.55];
  const at: P3 = [x, y, z];
  const hole = (u: number, v: number, r: number, tall: number): Piece =>
    piece("black", slab(box(u - r, v, u + r, v + tall), 0.02, at, turn), { far });
  const eaves = `${-w * 1.18} ${high - wide * 0.12}, 0 ${top}, ${w * 1.18} ${high - wide * 0.12}, ${w * 1.18} ${high + wide * 0.02}, 0 ${top + wide * 0.16}, ${-w * 1.18} ${high + wide * 0.02}`;
  const deep = wide * 1.3;
  const back = placed(slab(`${-w} -0.4, ${w} -0.4, ${w} ${high}, 0 ${top}, ${-w} ${high}`, deep), [
    0,
    0,
    -deep / 2 - 0.01,
  ]);
  return [
    piece("white", placed(back, at, turn), { far }),
    piece(roof, placed(placed(slab(eaves, deep * 1.12), [0, 0, -deep / 2]), at, turn), { far, dark: 0.05 }),
    hole(-w * 0.35, 0, wide * 0.1, high * 0.55),
    hole(w * 0.45, high * 0.45, wide * 0.08, wide * 0.18),
    hole(0, high + wide * 0.08, wide * 0.06, wide * 0.14),
  ];
}

/** Teeth along the top of a wall. */
const battlement = (x0: number, x1: number, high: number, tooth: number) =>
  join(
    box(x0, -0.6, x1, high),
    ...Array.from({ length: Math.floor((x1 - x0) / tooth / 2) }, (_, i) =>
      box(x0 + 2 * i * tooth, high - 0.01, x0 + (2 * i + 1) * tooth, high + tooth * 0.9),
    ),
  );

const knoll = (x: number, z: number, wide: number, high: number): Piece =>
  piece(
    "green",
    land(
      (u, v) => high - ((u - x) / wide) ** 2 - 0.5 * ((v - z) / 1.2) ** 2 + 0.02 * waver(u * 4, v * 4),
      [x - 3, z - 2, x + 3, z + 2],
      80,
    ),
    { far: 0.3, rough: 0.2 },
  );

export const TOWN: Places = {
  village: () => [
    knoll(-0.7, -8.6, 1.9, 0.12),
    ...house([-1.5, 0.02, -8.6], 0.34, 0.24, "red", 12),
    ...house([-1.12, 0.05, -8.2], 0.3, 0.2, "brown", -16),
    ...house([-0.2, 0.06, -8.5], 0.36, 0.24, "red", -8),
    ...house([0.2, 0, -8.1], 0.28, 0.18, "brown", 20),
    piece("stone", block([-0.78, -0.2, -9], [-0.54, 0.72, -8.76]), stone),
    piece("blue", placed(turned("0.19 0, 0.001 0.42", 4), [-0.66, 0.72, -8.88], 45), stone),
    ...house([-0.66, 0.1, -8.3], 0.4, 0.3, "blue"),
  ],
  /** the old house of a yard, near */
  manor: () => [
    ...house([-0.95, 0, -3.2], 1.15, 1.25, "red", 14, 0),
    ...house([1.15, 0, -4.4], 1, 1.05, "brown", -18, 0),
    piece("stone", slab(battlement(-3, 3, 0.55, 4), 0.2, [0, 0, -4.9]), stone),
  ],
  /** a wall with a gate between two towers */
  walls: () => [
    ...tower(-0.62, -7, 0.2, 1.0),
    ...tower(0.42, -7, 0.2, 1.0),
    piece(
      "stone",
      slab(
        battlement(-3, 3, 0.66, 0.09).subtract(join(disc(0.2, -0.1, 0.2), box(-0.3, -0.6, 0.1, 0.2))),
        0.25,
        [0, 0, -7.1],
      ),
      stone,
    ),
    ...house([-1.3, 0.45, -8], 0.45, 0.35, "red", 10),
    ...house([1.1, 0.45, -8.2], 0.5, 0.4, "brown", -14),
    ...tower(1.7, -8.4, 0.16, 1.3, "blue"),
  ],
  tents: () =>
    [
      [-0.95, -4.6, 0.5, "red"],
      [0.2, -6, 0.55, "gold"],
      [1.15, -5, 0.5, "blue"],
    ].flatMap(([x, z, r, colour]) => {
      const [u, v, w] = [x, z, r] as [number, number, number];
      return [
        piece(
          colour as string,
          placed(
            turned(
              `${w} 0, ${w * 0.94} ${w * 0.9}, ${w * 1.06} ${w * 0.92}, ${w * 0.5} ${w * 1.35}, 0.01 ${w * 2.1}`,
              14,
            ),
            [u, -0.02, v],
          ),
          stone,
        ),
        piece("black", slab(`${-w * 0.22} 0, ${w * 0.22} 0, 0 ${w * 0.85}`, 0.02, [u, 0, v + w]), stone),
        piece(
          "gold",
          rod(
            [
              [u, w * 2, v],
              [u, w * 2.3, v],
              [u, w * 2.6, v],
            ],
            0.014,
          ),
          stone,
        ),
        piece("white", slab(`0 0, ${w * 0.5} 0.06, 0 0.14`, 0.01, [u, w * 2.35, v]), stone),
      ];
    }),
  cottage: () => [...house([0.95, 0, -2.6], 0.9, 0.8, "red", -16, 0), ...tree([-1.5, 0, -3.2], 1.3, 6)],
  /** a castle where only birds go */
  eyrie: () => [
    piece(
      "stone",
      land(
        (x, z) => 1.15 + 0.1 * waver(x * 5, z * 5) - 1.5 * Math.max(0, Math.hypot(x + 0.5, z + 7) - 0.55) ** 0.8,
        [-2.4, -9, 1.4, -5],
        130,
      ),
      { falls: true, far: 0.2 },
    ),
    ...tower(-0.82, -7, 0.13, 1.7),
    ...tower(-0.3, -7.1, 0.16, 1.95, "blue"),
    piece("stone", slab(battlement(-0.9, -0.2, 1.5, 0.06), 0.2, [0, 0, -7.05]), stone),
  ],
  /** lightning takes its crown off */
  doom: () => {
    const [z, top] = [-2.2, 2.25];
    const flame = (x: number, y: number, r: number): Piece[] =>
      rows("1.57 1.9 0.4, 2 1.2 0.3, 1.1 1.3 0.3").map(([a, l, w], i) =>
        piece(i ? "red" : "glow", leaf([x, y, z + 0.5], a, r * l, r * w), { dark: -0.5 }),
      );
    return [
      piece(
        "stone",
        placed(turned(`0.5 0.2, 0.42 0.7, 0.4 ${top}, 0.47 ${top + 0.06}, 0.47 ${top + 0.2}, 0.4 ${top + 0.2}`), [
          0,
          0,
          z,
        ]),
      ),
      ...rows("0 1.9, -0.16 1.35, 0.18 1.45").flatMap(([x, y]) => [
        piece("black", slab(box(x - 0.055, y, x + 0.055, y + 0.2), 0.02, [0, 0, z + 0.43 - x * x])),
        ...flame(x, y + 0.04, 0.11),
      ]),
      ...rows("-0.3 2.42, 0 2.42, 0.28 2.42").flatMap(([x, y]) => flame(x, y, 0.2)),
      ...HATS.crown(0).map((p) => ({
        ...p,
        mesh: stand({ at: [-0.52, 2.72, z + 0.1], lean: 34, size: 3.4 }).set(p.mesh),
      })),
      piece(
        "glow",
        slab("0.9 3.6, 0.42 2.98, 0.56 2.98, 0.06 2.4, 0.66 2.86, 0.52 2.88, 1.06 3.6", 0.02, [0, 0, z + 0.6]),
        { dark: -0.6 },
      ),
    ];
  },
  /** two dark towers with a way between them */
  watchtowers: () => [...tower(-1.15, -5, 0.3, 1.5, "black"), ...tower(1.15, -5, 0.3, 1.5, "black")],
  pyramids: () =>
    rows("-1.4 -12 1.9, 0.5 -14 1.5, 1.9 -12.5 1.1").map(([x, z, r]) =>
      piece(
        "ochre",
        placed(solid(fromThree(new ConeGeometry(r, r * 1.3, 4, 1).toNonIndexed())), [x, r * 0.65 - 0.7, z], 25),
        {
          far: 0.3,
          rough: 0.2,
        },
      ),
    ),
};
