// Clouds and lights.

import { limb, type P3 } from "../../figures/field.ts";
import { disc } from "../../kit/region.ts";
import { bead, taper } from "../../kit/turned.ts";
import { waver } from "../burin.ts";
import { rows, solid } from "../forms.ts";
import { leaf, type Piece, piece, slab } from "../things/shapes.ts";
import { billow } from "./billows.ts";
import type { Places } from "./relief.ts";

/** Heaped over a flat foot. */
export function cloud([x, y, z]: P3, wide: number, seed: number, colour = "white", dark = 0): Piece[] {
  const look = { far: 0.5, fine: 0.7, plain: true, dark };
  const heap = (a: number, b: number, w: number, h: number, i: number): Piece =>
    piece(
      colour,
      billow([x + a * wide, y + b * wide, z - 0.3 * i], [w * wide, h * wide, 0.1 * wide], {
        lobes: 4 + 2 * w * 4,
        deep: 0.42,
        seed: seed + i,
        foot: 0.3,
      }),
      look,
    );
  return [heap(0, 0, 0.34, 0.16, 0), heap(-0.3, -0.03, 0.22, 0.09, 1), heap(0.27, -0.02, 0.25, 0.1, 2)];
}

/** Lines of a face on a disc, for one half: u v, u v, …; then how thick. */
const FEATURES: [string, number][] = [
  ["0.14 0.14, 0.24 0.2, 0.36 0.2, 0.48 0.12", 0.022],
  ["0.18 0.09, 0.31 0.055, 0.44 0.09", 0.01],
  ["0.31 0.13, 0.31 0.129", 0.062],
  ["0.1 0.26, 0.22 0.35, 0.38 0.35, 0.52 0.25", 0.018],
  ["0 -0.345, 0.1 -0.35, 0.24 -0.3", 0.022],
  ["0 -0.45, 0.1 -0.44", 0.012],
];
const NOSE = rows("0.09 0.24 0, 0.07 0 0, 0.12 -0.12 0, 0.05 -0.17 0, -0.08 -0.15 0");

/** Sun and moon look at us. */
export function sun([x, y, z]: P3, r: number, colours = ["gold", "red"], count = 24): Piece[] {
  const on = (u: number, v: number, line: P3[], wide: number): boolean =>
    line.slice(1).some((b, i) => limb(u, v, 0, line[i], b, 0) < wide);
  const half = FEATURES.map(([line, wide]) => ({
    line: rows<[number, number]>(line).map(([u, v]): P3 => [u, v, 0]),
    wide,
  }));
  const paint = (p: P3): number => {
    const [u, v] = [(p[0] - x) / r, (p[1] - y) / r];
    return on(u, v, NOSE, 0.014) || half.some(({ line, wide }) => on(Math.abs(u), v, line, wide)) ? 1 : 0;
  };
  const rays = Array.from({ length: count }, (_, i) => {
    const at = (far: number, off: number): P3 => [
      x + Math.cos((i / count) * 2 * Math.PI + off) * r * far,
      y + Math.sin((i / count) * 2 * Math.PI + off) * r * far,
      z - 0.1,
    ];
    const bend = i % 2 ? 0.09 : 0;
    const ray = taper(
      [at(1.06, 0), at(1.3, bend), at(1.55, -bend), at(i % 2 ? 1.75 : 2.05, bend)],
      (t) => r * 0.11 * (1 - t) + 0.001,
    );
    return piece(colours[i % 2], solid(ray), { dark: -0.4 });
  });
  return [piece(colours[0], solid(bead(r, [x, y, z], 1, 48)), { dark: -0.35, paint }), ...rays];
}

export const SKY: Places = {
  clouds: (seed) => {
    const [side, chance] = [seed % 2 ? 1 : -1, (i: number): number => waver(seed * 3.7 + i * 5.1, i)];
    return [
      ...cloud([side * (2 + 1.2 * chance(1)), 4.7 + 0.9 * chance(2), -46], 3.6 + 2 * chance(3), seed),
      ...cloud([-side * (2.4 + 1.2 * chance(4)), 4.3 + 1.4 * chance(5), -47], 2 + 1.6 * chance(6), seed + 5),
      ...(seed % 3 ? cloud([side * -0.6, 6.3 + 0.5 * chance(7), -48], 1.6 + chance(8), seed + 9) : []),
    ];
  },
  sun: () => sun([1.5, 3.6, -20], 0.42),
  /** high in the middle */
  sunburst: () => sun([0, 4.86, -20], 0.46),
  noon: () => sun([0, 4.25, -20], 0.72),
  /** half over the horizon */
  sunrise: () => sun([0, 1.35, -30], 0.75),
  /** a crescent with a face within it */
  moon: () => [
    ...sun([0, 4.1, -20], 0.7, ["white", "glow"], 32),
    piece("glow", slab(disc(0.72, 0, 0, 90).subtract(disc(0.68, 0.3, 0.06, 90)), 0.05, [0, 4.1, -19.2]), {
      dark: -0.5,
    }),
  ],
  gulls: () =>
    rows("-1.7 4.2 0.26, -1.2 4.5 0.2, -0.9 3.9 0.16, 1.3 4.6 0.2, 1.7 4.2 0.24, 0.9 4.9 0.15").flatMap(([x, y, r]) =>
      [leaf([x, y, -16], 0.5, r, r * 0.13), leaf([x, y, -16], Math.PI - 0.35, r, r * 0.13)].map((mesh) =>
        piece("white", mesh, { fine: 0.5 }),
      ),
    ),
};
