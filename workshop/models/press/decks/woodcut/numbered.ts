// The forty numbered cards: where the signs stand, and what grows between them.
import type { P3 } from "../../../figures/field.ts";
import type { Vec } from "../../../kit/region.ts";
import { rows } from "../../forms.ts";
import type { Card } from "../../scene.ts";
import type { Piece } from "../../things/shapes.ts";
import { SUN } from "../views.ts";

export const NUMERALS = ["", "I", "II", "III", "IIII", "V", "VI", "VII", "VIII", "VIIII", "X"];

/** The picture is 1.16 wide and 2.12 high round the height of 1. */
export const FACING: Card["camera"] = { at: [0, 1, 12], to: [0, 1, 0], wide: 1.16 };

export const numbered = (suit: string, rank: number, title: string, more: Piece[]): Card => ({
  id: `${suit}-${String(rank).padStart(2, "0")}`,
  numeral: NUMERALS[rank],
  title,
  camera: FACING,
  sun: SUN,
  place: [],
  more,
});

/** "0 1.5, -0.28 0.5": one sign at each place; colours take turns. */
export const strewn = (places: string, make: (at: P3, colour: string) => Piece[]): Piece[] =>
  rows<Vec>(places).flatMap(([x, y], i) => make([x, y, 0], i % 2 ? "blue" : "red"));

/** Both sides alike. */
export const mirrored = (make: (side: 1 | -1) => Piece[]): Piece[] => [...make(1), ...make(-1)];
