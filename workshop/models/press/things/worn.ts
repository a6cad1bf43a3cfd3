// What heads wear: made round the brow, z ahead.
import { ball, blossom, leaf, piece, ringed, type Things, turned } from "./shapes.ts";

export const WORN: Things = {
  crown: () => [
    piece("gold", turned("0.092 0, 0.1 0.008, 0.098 0.045, 0.106 0.055, 0.1 0.055, 0.09 0")),
    ...ringed(8, () => [
      piece("gold", leaf([0, 0.045, 0.102], Math.PI / 2, 0.115, 0.036)),
      piece("red", ball(0.011, [0.038, 0.028, 0.092])),
    ]),
  ],
  garland: () =>
    ringed(18, (i) =>
      i % 3
        ? [piece("green", leaf([0, -0.012, 0.098], i % 2 ? 0.7 : 2.4, 0.05, 0.014))]
        : blossom([0, 0, 0.103], 0.03, 5, i % 2 ? "red" : "white"),
    ),
};
