// Eyes and lights that many cards share.
import type { P3 } from "../../figures/field.ts";
import { rows } from "../forms.ts";
import type { Camera } from "../view.ts";

/** From the upper left, a little in front. */
export const SUN: P3 = [-0.75, 0.7, 0.75];

/** An eye on a level with a man's, `wide` metres across the picture, its middle at `high`. */
export const from = (wide: number, high: number, x = 0, far = 9): Camera => ({
  at: [x, high + 0.05 * far, far],
  to: [x, high, 0],
  wide,
});

/** The same thing in many places: "x y z lean turn size, …"; what is left out is 0, 0 and 1. */
export const many = (kind: string, places: string, colours?: string[]) =>
  rows<number[]>(places).map(([x, y, z, lean = 0, turn = 0, size = 1]) => ({
    kind,
    at: [x, y, z] as P3,
    lean,
    turn,
    size,
    ...(colours && { colours }),
  }));
