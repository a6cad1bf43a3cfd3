// Land that people work: corn, furrows, vines, hedges and roads.
import type { P3 } from "../../figures/field.ts";
import { snake } from "../beasts/small.ts";
import { waver } from "../burin.ts";
import { block, grown, joined, land, placed, rows, stand } from "../forms.ts";
import { ball, blossom, leaf, long, type Piece, piece, rod } from "../things/shapes.ts";
import { coin } from "../things/suits.ts";
import { TOOLS } from "../things/tools.ts";
import { billow } from "./billows.ts";
import { strewn, tree } from "./plants.ts";
import { ground, type Places, rough, standing } from "./relief.ts";
import { masonry } from "./rooms.ts";

/** Leaves and flowers grow over an arch; `at` is the middle of its foot. */
export const bower = ([x, y, z]: P3, half: number, high: number, thick: number, flower: string): Piece[] => {
  const way = (t: number): P3 => {
    const side = high - half;
    const s = t * (2 * side + Math.PI * half);
    if (s < side) return [x - half, y + s, z];
    if (s > side + Math.PI * half) return [x + half, y + 2 * side + Math.PI * half - s, z];
    const a = Math.PI - (s - side) / half;
    return [x + half * Math.cos(a), y + side + half * Math.sin(a), z];
  };
  return [
    ...Array.from({ length: 13 }, (_, i) =>
      piece("green", billow(way(i / 12), [thick, thick * 1.1, thick], { lobes: 8, deep: 0.4, seed: i, fine: 50 }), {
        fine: 0.6,
        plain: true,
        dark: 0.1,
      }),
    ),
    ...Array.from({ length: 16 }, (_, i) => {
      const [a, b, c] = way((i + 0.5) / 16);
      return blossom(
        [a + thick * 0.8 * (waver(i * 2.1, 1) - 0.5), b + thick * 0.8 * (waver(i * 1.7, 5) - 0.5), c + thick * 1.12],
        0.05,
        6,
        flower,
        0.45,
      ).map((p) => ({ ...p, fine: 0.6 }));
    }).flat(),
  ];
};

export const FIELDS: Places = {
  /** ripe corn in rows, one behind the other */
  wheat: () =>
    [-3.4, -2.7, -2.1, -1.6, -1.15, -0.75].flatMap((z, row) => {
      const half = 1.2 - 0.2 * z;
      const top = (x: number): number => 0.5 + 0.09 * waver(x * 5, row);
      const ears = Array.from({ length: Math.round(half * 34) }, (_, i) => {
        const x = (2 * ((i * 0.618) % 1) - 1) * half;
        const way = Math.PI / 2 + 0.7 * (waver(i * 1.3, row) - 0.4);
        const at: P3 = [x, top(x) - 0.04 + 0.05 * waver(i * 3.3, 4), z + 0.03];
        return [-0.35, 0.35, 0].map((a) => leaf(at, way + a, 0.11, 0.017));
      });
      return [
        standing(-half, half, top, z, "gold", 0.012, { dark: 0.3, grain: [1, 0, 0], plain: true }),
        piece("gold", joined(ears.flat()), { fine: 0.5 }),
      ];
    }),
  /** ploughed, the furrows run away from us */
  furrows: () => [
    piece(
      "brown",
      land(
        (x, z) =>
          0.05 * Math.sin((x * 22) / (1 + 0.04 * (1 - z))) + 0.02 * rough(x, z, 0.4) - 0.04 - Math.max(0, -6 - z) ** 2,
        [-4, -7, 4, 3.5],
        340,
      ),
      { grain: [1, 0, 0], rough: 0.3, plain: true },
    ),
  ],
  /** grass with a road that winds away */
  road: () => {
    const on = ([x, , z]: P3): boolean =>
      Math.abs(x - 0.12 - 0.55 * Math.sin(z * 0.62 + 0.4) - 0.03 * waver(z * 5, 1)) < 0.26 + 0.02 * z;
    return [
      { ...ground("green", -6), becomes: (p) => (on(p) ? 1 : 0) },
      { colour: "ochre", mesh: joined([]), grain: [1, 0, 0.2], rough: 0.4 },
      ...strewn(120, -5.6, "green", 26),
    ];
  },
  sand: () => [
    piece(
      "ochre",
      land(
        (x, z) =>
          0.12 * Math.sin(x * 0.9 + z * 0.8) * Math.min(1, Math.max(0, -z - 0.6)) +
          0.012 * Math.sin(z * 14 + 3 * waver(x, z)) -
          0.03 -
          Math.max(0, -7 - z) ** 2,
        [-5, -8, 5, 3.5],
        260,
      ),
      { grain: [0.2, 0, 1], rough: 0.25 },
    ),
  ],
  snow: () => [{ ...ground("snow", -6), rough: 0.12 }],
  hedge: () =>
    rows("-1.5 0.5, -0.95 0.46, 0.95 0.46, 1.5 0.5").map(([x, r], i) =>
      piece("green", billow([x, 0.3, -3.4], [r, 0.42, 0.3], { lobes: 11, deep: 0.22, seed: i, fine: 90 }), {
        fine: 0.6,
        plain: true,
        dark: 0.12,
      }),
    ),
  /** roses over our heads */
  pergola: () =>
    Array.from({ length: 11 }, (_, i) => {
      const [x, y] = [-1 + 0.2 * i, 2.38 + 0.05 * Math.sin(i * 2.3)];
      return [
        piece("green", billow([x, y, 0.1], [0.16, 0.12, 0.12], { lobes: 7, deep: 0.5, seed: i, fine: 50 }), {
          fine: 0.6,
          plain: true,
        }),
        ...blossom([x + 0.06, y - 0.07 - 0.04 * (i % 2), 0.24], 0.062, 6, i % 2 ? "red" : "white", 0.45),
      ];
    }).flat(),
  /** one tree bears fruit and a snake, the other burns */
  orchard: () => [
    ...tree([-1.05, 0, -1.5], 1.95, 2),
    ...tree([1.08, 0, -1.5], 1.95, 5),
    ...rows("0.8 1.5, 1.05 1.32, 1.25 1.62, 0.92 1.75, 1.12 1.86, 0.74 1.28").map(([x, y]) =>
      piece("red", ball(0.05, [x, y, -1.0])),
    ),
    ...rows("-0.8 1.5, -1.05 1.32, -1.25 1.62, -0.92 1.75, -1.12 1.9, -0.74 1.28").flatMap(([x, y]) => [
      piece("red", leaf([x, y, -1.0], 1.57, 0.17, 0.035), { dark: -0.4 }),
      piece("glow", leaf([x, y, -0.99], 1.57, 0.1, 0.02), { dark: -0.4, fine: 0.5 }),
    ]),
    piece("green", placed(grown(snake.limbs, 0.008), [1.07, 0.05, -1.5])),
  ],
  /** an old tree behind a gate; it bears a family's ten coins */
  lineage: () => {
    // it stands in the light, whatever the gate does
    const open = { far: 0.04, fine: 0.6 };
    return [
      piece("brown", rod("0 -0.1 -2.5, 0.03 0.8 -2.5, 0 1.7 -2.5", 0.13, 0.08), { ...long, ...open }),
      ...rows("0 2.6 0.42, -0.42 2.3 0.42, 0.42 2.3 0.42, -0.5 1.85 0.4, 0.5 1.85 0.4, 0 2.0 0.5, -0.1 1.6 0.34").map(
        ([x, y, r], i) =>
          piece("green", billow([x, y, -2.5], [r, r * 0.9, r * 0.7], { lobes: 9, deep: 0.34, seed: i + 2, fine: 90 }), {
            plain: true,
            ...open,
          }),
      ),
      ...rows("0 2.5, -0.34 2.3, 0.34 2.3, -0.4 1.96, 0.4 1.96, 0 2.16, -0.4 1.62, 0.4 1.62, 0 1.82, 0 1.48").flatMap(
        ([x, y]) => coin(0.125).map((p) => ({ ...p, ...open, mesh: placed(p.mesh, [x, y, -1.75]) })),
      ),
    ];
  },
  oak: () => tree([0.7, 0, -0.75], 2.35, 3),
  /** a low wall, and sunflowers that look over it */
  garden: () => [
    piece("stone", block([-3, -0.1, -1.5], [3, 0.78, -1.3]), { paint: ([x, y]) => masonry(x + 9, y + 1, 0.36, 0.17) }),
    piece("stone", block([-3, 0.78, -1.54], [3, 0.85, -1.26])),
    ...rows("-0.92 1.12 1.5, -0.55 1.02 1.3, 0.62 1.06 1.4, 0.98 1.16 1.6, -0.2 0.95 1.2").flatMap(([x, y, size]) =>
      TOOLS.sunflower(0).map((p) => ({ ...p, mesh: stand({ at: [x, y, -1.6], size }).set(p.mesh) })),
    ),
  ],
  "near-bower": () => bower([0, 0, -0.6], 0.68, 2.12, 0.15, "red"),
  bower: () => bower([0, 0, -3.2], 0.62, 1.95, 0.17, "red"),
  /** vines on poles, with ripe grapes */
  vines: () =>
    rows("-0.82 -0.9, -0.48 -1.3, 0.52 -1.2, 0.86 -0.8, -1.3 -1.8, 1.4 -1.7").flatMap(([x, z], i) => [
      piece(
        "brown",
        rod(
          [
            [x, -0.05, z],
            [x, 0.6, z],
            [x, 1.5, z],
          ],
          0.018,
          0.013,
        ),
        { ...long, dark: 0.15 },
      ),
      ...[0.5, 0.85, 1.2, 1.5].map((y, k) =>
        piece(
          "green",
          billow([x + 0.07 * Math.sin(y * 9 + i), y, z + 0.02], [0.17, 0.15, 0.1], {
            lobes: 6,
            deep: 0.5,
            seed: i * 4 + k,
            fine: 44,
          }),
          { fine: 0.6, plain: true },
        ),
      ),
      ...[0.62, 1.05].map((y, k) =>
        piece(
          "blue",
          joined(
            Array.from({ length: 14 }, (_, n) =>
              ball(0.021, [
                x + (k ? 0.09 : -0.08) + 0.03 * Math.cos(n * 2.4) * (1 - n / 16),
                y - 0.011 * n,
                z + 0.13 + 0.02 * Math.sin(n * 2.4),
              ]),
            ),
          ),
          { fine: 0.5, dark: 0.15 },
        ),
      ),
    ]),
};
