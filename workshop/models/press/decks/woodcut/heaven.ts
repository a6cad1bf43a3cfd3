// Sun, moon and stars close enough to touch, and what falls from them.
import type { P3 } from "../../../figures/field.ts";
import type { Vec } from "../../../kit/region.ts";
import { disc } from "../../../kit/region.ts";
import { rows } from "../../forms.ts";
import { sun } from "../../places/sky.ts";
import { leaf, type Piece, piece, slab, starOf } from "../../things/shapes.ts";

/** A large one has a smaller one within. */
export const star = ([x, y]: Vec, r: number, colour = "gold", z = -0.3): Piece[] => [
  piece(colour, slab(starOf(8, r, 0.45), 0.02, [x, y, z])),
  ...(r > 0.2 ? [piece("red", slab(starOf(8, r * 0.55, 0.45), 0.02, [x, y, z + 0.02]), { fine: 0.7 })] : []),
];

/** Drops in three colours, "x y, x y": they fall, or rise when `up`. */
export const drops = (places: string, up = false, z = -0.3): Piece[] =>
  rows<Vec>(places).map(([x, y], i) =>
    piece(["red", "gold", "blue"][i % 3], leaf([x, y, z], up ? -Math.PI / 2 : Math.PI / 2, 0.085, 0.026)),
  );

export const shining = (at: P3, r: number): Piece[] => sun(at, r);

/** The same face by night: pale, and half in a blue hood. */
export const moon = ([x, y, z]: P3, r: number): Piece[] => [
  ...sun([x, y, z], r).map((p, i) => ({ ...p, colour: i ? (i % 2 ? "blue" : "gold") : "white" })),
  piece("blue", slab(disc(r * 1.04, 0, 0, 90).subtract(disc(r * 0.98, r * 0.42, r * 0.06, 90)), 0.03, [x, y, z + r])),
];
