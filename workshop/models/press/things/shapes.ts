// The few shapes from which things, plants and buildings are put together.

import type { P3 } from "../../figures/field.ts";
import type { Surface } from "../../figures/figure.ts";
import { box, disc, join, type Region, region, type Vec } from "../../kit/region.ts";
import { plate } from "../../kit/relief.ts";
import { bead, lathe, taper } from "../../kit/turned.ts";
import { drawn } from "../../kit/wrapped.ts";
import { land, placed, rows, solid } from "../forms.ts";
import type { Part } from "../view.ts";

export type Piece = Omit<Part, "group">;
/** Made round its own foot, or round the hand that holds it; `high` is how far that hand is above the ground. */
export type Things = Record<string, (high: number) => Piece[]>;
export const piece = (colour: string, mesh: Surface, look: Partial<Piece> = {}): Piece => ({ colour, mesh, ...look });

/** Turned on a lathe; the profile is a row of radius and height. */
export const turned = (profile: string, sides = 40): Surface => solid(lathe(drawn(rows<Vec>(profile), 5), { sides }));
export const ball = (r: number, at: P3 = [0, 0, 0]): Surface => solid(bead(r, at, 1, 24));
export const rod = (points: string | P3[], r: number, end = r): Surface =>
  solid(taper(typeof points === "string" ? rows(points) : points, (t) => r + (end - r) * t, { steps: 40, sides: 12 }));
/** lines run along it */
export const long = { along: true, grain: [0, 0, 1] as P3 };

/** A leaf or petal that lies in the picture plane. */
export function leaf([x, y, z]: P3, angle: number, length: number, wide: number): Surface {
  const flat = land(
    (u, v) => 0.16 * wide * (1 - (v / wide) ** 2) + 0.1 * length * Math.sin((u / length) * 3),
    [0, -wide, length, wide],
    14,
  );
  const [c, s] = [Math.cos(angle), Math.sin(angle)];
  for (let i = 0; i < flat.pos.length; i += 3) {
    const [u, h, v] = flat.pos.subarray(i, i + 3);
    const w = v * Math.sin(Math.PI * Math.min(1, Math.max(0, u / length)) ** 0.8);
    const [a, n, b] = flat.nor.subarray(i, i + 3);
    flat.pos.set([x + u * c - w * s, y + u * s + w * c, z + h], i);
    flat.nor.set([a * c - b * s, a * s + b * c, n], i);
  }
  return flat;
}

/** Petals round a heart. */
export const blossom = ([x, y, z]: P3, r: number, petals: number, colour: string, wide = 0.36): Piece[] => [
  ...Array.from({ length: petals }, (_, i) =>
    piece(colour, leaf([x, y, z], ((i + 0.5) / petals) * 2 * Math.PI, r, r * wide)),
  ),
  piece("gold", ball(r * 0.26, [x, y, z + r * 0.1])),
];

export function sprig([x, y, z]: P3, angle: number, length: number): Piece[] {
  const way = (t: number): P3 => [x + Math.cos(angle) * t * length, y + Math.sin(angle) * t * length, z];
  const side = [0.25, 0.45, 0.65, 0.82].flatMap((t) =>
    [0.85, -0.85].map((a) => leaf(way(t), angle + a, length * 0.3, length * 0.085)),
  );
  const stem = rod([way(0), way(0.5), way(1)], length * 0.022, length * 0.01);
  return [stem, ...side, leaf(way(0.95), angle, length * 0.32, length * 0.09)].map((mesh) => piece("green", mesh));
}

/** Water that leaps from one vessel to another. */
export const stream = ([x, y, z]: P3, [u, v, w]: P3): Piece =>
  piece(
    "water",
    rod(
      [
        [x - 0.03, y - 0.03, z],
        [x, y + 0.02, z],
        [(x + u) / 2, y - 0.03, z + 0.03],
        [u - 0.01, v + 0.06, w],
        [u, v - 0.04, w],
      ],
      0.009,
      0.016,
    ),
    long,
  );

export const arch = (half: number, foot: number, thick: number): Surface =>
  solid(plate(join(box(-half, foot, half, 1.28), disc(half, 0, 1.28)), { thickness: thick, bevel: 0.01, cell: 0.2 }));

/** The same thing at even distances round a head or a lamp. */
export const ringed = (count: number, make: (i: number) => Piece[]): Piece[] =>
  Array.from({ length: count }, (_, i) =>
    make(i).map((p) => ({ ...p, fine: 0.65, mesh: placed(p.mesh, [0, 0, 0], (i * 360) / count) })),
  ).flat();

/** Cut out of a board that stands in the picture plane; the corners are x y. */
export const slab = (corners: string | Region, thick: number, at: P3 = [0, 0, 0], turn = 0): Surface =>
  placed(
    solid(
      plate(typeof corners === "string" ? region(rows<Vec>(corners)) : corners, {
        thickness: thick,
        bevel: 0.004,
        cell: 0.3,
      }),
    ),
    at,
    turn,
  );

/** Points of a star, every other one `inner` as far out. */
export const starOf = (count: number, r: number, inner: number): Region =>
  region(
    Array.from({ length: 2 * count }, (_, i): Vec => {
      const [a, far] = [Math.PI / 2 + (i * Math.PI) / count, i % 2 ? r * inner : r];
      return [Math.cos(a) * far, Math.sin(a) * far];
    }),
  );

/** What was made as land, stood on its edge: its depth becomes its height. */
export function upright({ pos, nor, idx }: Surface, [x, y, z]: P3 = [0, 0, 0]): Surface {
  const swap = (list: Float32Array, at: P3): Float32Array =>
    list.map((v, i) => (i % 3 === 0 ? v + at[0] : i % 3 === 1 ? list[i + 1] + at[1] : list[i - 1] + at[2]));
  return { pos: swap(pos, [x, y, z]), nor: swap(nor, [0, 0, 0]), idx };
}
