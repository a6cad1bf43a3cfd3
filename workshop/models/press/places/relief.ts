// How land rises: soft or folded ground, and ranges far behind.

import { waver } from "../burin.ts";
import { joined, land, placed } from "../forms.ts";
import { type Piece, piece, upright } from "../things/shapes.ts";
import { billow } from "./billows.ts";

/** Near things have their own size, far ones stand in a small valley behind. `seed` is the card's own: no two skies alike. */
export type Places = Record<string, (seed: number) => Piece[]>;

export const rough = (x: number, z: number, wave: number): number =>
  waver(x / wave, z / wave) +
  0.5 * waver((2 * x) / wave + 7, (2 * z) / wave) +
  0.25 * waver((4 * x) / wave, (4 * z) / wave + 3) -
  0.87;

/** Ridges like folded paper, sharp at the top. */
export const ridge = (x: number, z: number, wave: number): number =>
  [1, 2, 4, 8].reduce(
    (sum, k) => sum + (1 - Math.abs(2 * waver((k * x) / wave + 5 * k, (k * z) / wave + 11) - 1)) / k ** 1.1,
    0,
  ) / 2;

/** Flat ground that falls away behind. */
export const ground = (colour: string, behind: number): Piece =>
  piece(
    colour,
    land((x, z) => 0.025 * rough(x, z, 0.85) - 0.02 - Math.max(0, behind - z) ** 2, [-4, behind - 1, 4, 3.5], 220),
    { grain: [1, 0, 0.2], rough: 0.5, dark: 0.3 },
  );

/** A sheet in folds that stands on its edge: a curtain, a wall of corn. */
export function standing(
  x0: number,
  x1: number,
  high: (x: number) => number,
  z: number,
  colour: string,
  deep = 0.035,
  look: Partial<Piece> = { dark: 0.05 },
): Piece {
  const sheet = upright(
    land((u, v) => deep * Math.sin(u * 31 + 2 * Math.sin(v * 1.6)) * (0.5 + 0.5 * v), [x0, 0, x1, 1], 170),
  );
  for (let i = 0; i < sheet.pos.length; i += 3) sheet.pos[i + 1] *= high(sheet.pos[i]);
  return piece(colour, placed(sheet, [0, 0, z]), look);
}

/** A far range: `z` is where it stands. Its near side falls away below the picture. */
export function mountains(z: number, high: number, seed: number, colour: string, far: number, trees = 0): Piece[] {
  const height = (x: number, d: number): number => {
    const t = (d - z) / 6;
    return (
      high * (ridge(x + seed * 17, d + seed * 5, 5.5) ** 1.8 * 1.15 - 0.05) * (1 - t * t) -
      1.4 -
      (t > 0 ? 9 * t * t : 0)
    );
  };
  const wood = Array.from({ length: trees }, (_, i) => [((i * 0.618) % 1) * 9 - 4.5, z + 4.6 * ((i * 0.7549) % 1)])
    .filter(([x, d]) => waver(x * 0.9 + seed, d * 0.9) > 0.5)
    .map(([x, d], i) => {
      const r = 0.045 + 0.04 * waver(i * 3.1, 2);
      const tall = i % 4 ? 1.1 : 2.4;
      return billow([x, height(x, d) + r * tall * 0.8, d], [r * 1.2, r * tall, r], {
        lobes: 5,
        deep: 0.55,
        seed: i % 9,
        fine: 11,
      });
    });
  return [
    piece(colour, land(height, [-9, z - 6, 9, z + 6], 260), { far, falls: true, rough: 0.3 }),
    ...(trees ? [piece("green", joined(wood), { far: 0.25, dark: 0.12, fine: 0.7 })] : []),
  ];
}
