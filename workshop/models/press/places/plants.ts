// What grows on the ground.

import type { P3 } from "../../figures/field.ts";
import type { Surface } from "../../figures/figure.ts";
import { waver } from "../burin.ts";
import { joined, rows } from "../forms.ts";
import { ball, leaf, long, type Piece, piece, rod, sprig } from "../things/shapes.ts";
import { billow } from "./billows.ts";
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

/** Grass and small stones all over the ground, from the front to `back`. */
export function strewn(count: number, back: number, colour = "green", stones = 0): Piece[] {
  const spot = (i: number): P3 => {
    const z = 1.15 + (back - 1.15) * ((i * 0.7549) % 1);
    return [(((i * 0.618 + 0.3) % 1) - 0.5) * (2.2 - 0.45 * z), -0.01, z];
  };
  const tuft = (_: unknown, i: number): Surface[] => {
    const [[x, y, z], high] = [spot(i), 0.04 + 0.06 * waver(i * 2.3, 4)];
    // in patches, as grass grows
    if (waver(x * 2.2, z * 1.5 + 7) < 0.5) return [];
    return [2.1, 1.75, 1.4, 1.05].map((a, k) =>
      leaf([x + 0.012 * (1.5 - k), y, z], a + 0.5 * waver(i, k) - 0.25, high * (0.7 + 0.6 * waver(k, i)), 0.006),
    );
  };
  const pebble = (_: unknown, i: number): Surface => {
    const r = 0.008 + 0.026 * waver(i * 1.3, 9) ** 3;
    return billow(spot(i + 400), [r * 1.5, r, r], { lobes: 2, deep: 0.3, seed: i, fine: 8 });
  };
  return [
    piece(colour, joined(Array.from({ length: count }, tuft).flat()), { fine: 0.45 }),
    ...(stones ? [piece("stone", joined(Array.from({ length: stones }, pebble)), { fine: 0.6 })] : []),
  ];
}

const leaves = { dark: 0.1, fine: 0.6, plain: true };

/** A trunk that forks into boughs, each with its own heap of leaves. */
export function tree([x, y, z]: P3, high: number, seed = 1): Piece[] {
  const chance = (i: number): number => waver(i * 3.7 + 0.5, seed * 5.3 + x);
  const boughs = Array.from({ length: 6 }, (_, i): [P3, number] => {
    const a = i * 2.4 + seed;
    const out = i ? high * (0.13 + 0.11 * chance(i)) : 0;
    return [
      [x + Math.cos(a) * out * 1.3, y + high * (0.58 + 0.26 * chance(i + 9) + (i ? 0 : 0.1)), z + Math.sin(a) * out],
      high * (0.13 + 0.07 * chance(i + 20)),
    ];
  });
  const fork: P3 = [x + high * 0.02, y + high * 0.36, z];
  const wood = [
    rod([[x - high * 0.02, y - 0.06, z], [x + high * 0.01, y + high * 0.2, z], fork], high * 0.045, high * 0.032),
    ...boughs.map(([at]) =>
      rod([fork, [(fork[0] + at[0]) / 2, at[1] * 0.6 + fork[1] * 0.4, at[2]], at], high * 0.022, high * 0.008),
    ),
  ];
  return [
    piece("brown", joined(wood), { dark: 0.2, ...long }),
    ...boughs.map(([at, r], i) =>
      piece("green", billow(at, [r * 1.25, r * 0.85, r], { lobes: 8, deep: 0.36, seed: i + seed, fine: 70 }), leaves),
    ),
  ];
}

/** Slim and dark, as beside old roads in the south. */
export const cypress = ([x, y, z]: P3, high: number, seed = 1): Piece[] => [
  piece(
    "brown",
    rod(
      [
        [x, y - 0.05, z],
        [x, y + high * 0.1, z],
        [x, y + high * 0.2, z],
      ],
      high * 0.02,
    ),
    { dark: 0.2 },
  ),
  piece(
    "green",
    billow([x, y + high * 0.55, z], [high * 0.1, high * 0.46, high * 0.1], { lobes: 13, deep: 0.3, seed, fine: 80 }),
    { ...leaves, dark: 0.22 },
  ),
];

/** Bare boughs that fork again and again; `bend` is the wind. */
export function bare([x, y, z]: P3, high: number, bend = 0, seed = 1): Piece[] {
  const wood: Surface[] = [];
  const grow = (from: P3, way: number, length: number, r: number, id: number): void => {
    const turn = way + bend * 0.35;
    const middle: P3 = [from[0] + Math.cos(way) * length * 0.5, from[1] + Math.sin(way) * length * 0.5, from[2]];
    const tip: P3 = [
      middle[0] + Math.cos(turn) * length * 0.5,
      middle[1] + Math.sin(turn) * length * 0.5,
      from[2] + 0.08 * length * Math.sin(id * 3),
    ];
    wood.push(rod([from, middle, tip], r, r * 0.62));
    if (r < high * 0.0034) return;
    for (const side of [1, -1])
      grow(
        tip,
        turn + side * (0.35 + 0.35 * waver(id * 1.7, seed + side)),
        length * (0.66 + 0.16 * waver(id, seed * 3 + side)),
        r * 0.6,
        id * 2 + (side > 0 ? 1 : 0),
      );
  };
  grow([x, y - 0.04, z], Math.PI / 2, high * 0.32, high * 0.03, 1);
  return [piece("brown", joined(wood), { dark: 0.2, fine: 0.7, ...long })];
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
  trees: (seed) => [
    ...tree([-1.25, 0, -3.4], 1.5 + 0.03 * (seed % 9), seed),
    ...tree([1.3, 0, -3.9], 2 - 0.04 * (seed % 9), seed + 4),
  ],
  cypresses: () =>
    rows("-1.3 -3.6 1.7, -1.62 -4.4 1.5, 1.35 -4.2 1.9").flatMap(([x, z, high], i) => cypress([x, 0, z], high, i + 1)),
  /** stripped by the wind from the left */
  barren: () => [...bare([-1.3, 0, -3.6], 1.6, -0.9), ...bare([1.4, 0, -4.2], 1.4, -0.9, 4)],
};
