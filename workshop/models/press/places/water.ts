// Seas, pools, and what swims on them.
import type { P3 } from "../../figures/field.ts";
import type { Surface } from "../../figures/figure.ts";
import { meshNormals } from "../../figures/nets.ts";
import { waver } from "../burin.ts";
import { joined, land, placed, rows } from "../forms.ts";
import { leaf, type Piece, piece, slab, turned } from "../things/shapes.ts";
import { ground, type Places } from "./relief.ts";

const flowing = { grain: [0, 0, 1] as P3, plain: true, rough: 0.9, dark: 0.12 };

/** An open boat along x, its keel at the origin: ribs from stem to stern. */
export function hull(long: number, beam: number, deep: number): Surface {
  const [n, m] = [40, 24];
  const pos = new Float32Array((n + 1) * (m + 1) * 3);
  const idx: number[] = [];
  for (let i = 0; i <= n; i++)
    for (let j = 0; j <= m; j++) {
      const [t, a] = [(2 * i) / n - 1, (Math.PI * j) / m];
      const wide = Math.sqrt(Math.max(0, 1 - t * t * 0.98)) ** 0.8;
      const rim = deep * (1 + 0.75 * t * t * t * t);
      const o = i * (m + 1) + j;
      pos.set(
        [
          t * long * 0.5 * (1 + 0.08 * Math.cos(a) ** 2),
          rim - Math.sin(a) ** 0.7 * (rim - deep * 0.3 * t * t),
          Math.cos(a) * beam * 0.5 * wide,
        ],
        3 * o,
      );
      if (i && j) idx.push(o - m - 2, o - 1, o, o - m - 2, o, o - m - 1);
    }
  return { pos, nor: meshNormals(pos, idx), idx: new Uint32Array(idx) };
}

/** Under full sail, seen from the side. */
export function ship([x, y, z]: P3, size: number, sail = "white", way = 1): Piece[] {
  const s = (points: string): string =>
    points
      .split(", ")
      .map((p) =>
        p
          .split(" ")
          .map((v, i) => Number(v) * size * (i ? 1 : way))
          .join(" "),
      )
      .join(", ");
  const part = (colour: string, corners: string, thick: number, deep: number): Piece =>
    piece(colour, slab(s(corners), thick * size, [x, y, z + deep * size]), { far: 0.2, fine: 0.8 });
  return [
    part("brown", "-0.5 0.12, -0.42 -0.06, 0.36 -0.06, 0.52 0.2, 0.4 0.13, -0.3 0.1, -0.36 0.22, -0.52 0.24", 0.2, 0),
    part("brown", "-0.015 0, 0.015 0, 0.012 1.02, -0.012 1.02", 0.03, 0),
    part(sail, "-0.24 0.24, 0 0.2, 0.3 0.26, 0.34 0.46, 0.24 0.62, 0 0.66, -0.2 0.6, -0.12 0.42", 0.05, 0.1),
    part(sail, "-0.16 0.68, 0.2 0.7, 0.22 0.8, 0.14 0.92, -0.12 0.9, -0.07 0.8", 0.05, 0.1),
    part("red", "0 1.02, -0.24 0.97, -0.18 1.02, -0.24 1.08, 0 1.08", 0.01, 0),
  ];
}

/** Water that reaches the horizon; `high` are its waves. */
const sea = (high: number, from = -1): Piece[] => {
  const height = (x: number, z: number): number =>
    -0.12 +
    high *
      (Math.abs(Math.sin(z * 1.9 + 1.4 * waver(x * 0.9, z * 0.5) + 0.25 * x)) ** 1.6 - 0.5) *
      Math.min(1, (from - z) / 2);
  return [
    piece("water", land(height, [-5, -9, 5, from], 260), flowing),
    piece(
      "water",
      land((_x, z) => -0.14 + 0.01 * Math.sin(z * 2), [-22, -60, 22, -8.9], 120),
      { ...flowing, far: 0.3 },
    ),
  ];
};

export const WATER: Places = {
  sea: () => sea(0.05),
  waves: () => sea(0.34),
  /** the same, up to our feet */
  lake: () => sea(0.03, 3.2),
  surge: () => sea(0.26, 3.2),
  lilies: () =>
    rows(
      "-0.6 0.5 0.15, -0.2 0.85 0.17, 0.45 0.6 0.16, 0.7 0.2 0.12, -0.75 -0.1 0.12, 0.05 0.2 0.11, 0.35 -0.4 0.1",
    ).flatMap(([x, z, r], i) => [
      piece("green", placed(turned(`0.001 0.012, ${r} 0.016, ${r * 0.98} 0.006`), [x, -0.1, z])),
      ...(i % 2
        ? []
        : [0.3, 0.85, 1.35, 1.8, 2.3, 2.85].map((a) =>
            piece("white", leaf([x, -0.08, z + 0.02], a, r * 0.85, r * 0.2)),
          )),
    ]),
  /** a rock just big enough for a throne */
  skerry: () => [
    piece(
      "stone",
      land(
        (x, z) =>
          Math.max(
            -0.4,
            0.42 * Math.min(0.06, 1 - Math.hypot(x / 0.72, (z - 0.1) / 0.62) ** 2) * 1.5 -
              0.03 +
              0.04 * waver(x * 6, z * 6),
          ),
        [-1, -0.9, 1, 1.1],
        110,
      ),
      { falls: true },
    ),
  ],
  ships: () => [
    ...ship([-0.9, 0.02, -12], 0.9),
    ...ship([1.1, 0.1, -20], 0.8, "gold"),
    ...ship([0.1, 0.2, -28], 0.7, "white", -1),
  ],
  rocks: () =>
    [
      [-1.2, -4, 0.5],
      [0.9, -5.5, 0.6],
      [1.5, -3.6, 0.3],
    ].map(([x, z, r]) =>
      piece(
        "stone",
        land(
          (u, v) =>
            Math.max(
              -0.16,
              r * 1.4 * (1 - Math.hypot((u - x) / r, (v - z) / r) ** 1.4) * (0.7 + 0.6 * waver(u * 7, v * 7)) - 0.15,
            ),
          [x - 1.4 * r, z - 1.4 * r, x + 1.4 * r, z + 1.4 * r],
          60,
        ),
        { falls: true },
      ),
    ),
  /** a pond among grass, in front */
  pool: () => {
    const inside = ([x, , z]: P3): boolean =>
      Math.hypot((x + 0.1) / 0.85, (z - 0.6) / 0.34) < 1 + 0.06 * Math.sin(5 * Math.atan2(z - 0.6, x + 0.1));
    const lawn = ground("green", -6);
    return [
      { ...lawn, becomes: (p) => (inside(p) ? 1 : 0) },
      { colour: "water", mesh: joined([]), ...flowing, rough: 0.6 },
    ];
  },
};
