// Where people stand.
import { smooth } from "../../figures/field.ts";
import { land } from "../forms.ts";
import { type Piece, piece } from "../things/shapes.ts";
import { plants, strewn } from "./plants.ts";
import { ground, type Places, ridge, rough } from "./relief.ts";

const strip = (colour: string): Piece =>
  piece(
    colour,
    land((x, z) => 0.05 * rough(x, z, 0.5) - 0.02 - Math.max(0, -0.35 - z) ** 2 * 1.5, [-3, -1.3, 3, 6], 300),
    {
      grain: [1, 0, 0.2],
      rough: 0.5,
    },
  );

export const GROUNDS: Places = {
  /** a strip of uneven earth with broad plants, as on old cards */
  mound: () => [
    strip("green"),
    ...plants("-0.56 0.14, 0.55 0.04, -0.3 -0.2, 0.3 -0.24, 0.02 -0.3, -0.46 0.62, 0.5 0.66", "gold"),
  ],
  soil: () => [strip("gold"), ...plants("-0.6 0.14, 0.58 0.04, -0.34 -0.2, 0.34 -0.24, -0.5 0.62, 0.54 0.66")],
  /** water that crosses the strip */
  brook: () => [
    piece(
      "water",
      land(
        (x, z) =>
          0.055 +
          0.012 * Math.sin(z * 26 + 2.4 * Math.sin(x * 3)) -
          0.6 * Math.max(0, 0.36 + 0.06 * Math.sin(x * 4) - z) ** 0.7,
        [-2, 0.2, 2, 5],
        260,
      ),
      { grain: [0, 0, 1], plain: true, dark: 0.2 },
    ),
  ],
  meadow: () => [
    ground("green", -6),
    ...strewn(210, -5.6, "green", 10),
    ...plants("-0.7 0.5, 0.66 0.55, 0.1 0.75, -0.3 0.8"),
  ],
  shore: () => [ground("ochre", -0.8), ...strewn(30, -0.8, "green", 40)],
  /** burnt */
  ashes: () => [ground("black", -6), ...strewn(0, -5.6, "black", 60)],
  /** a round top; it is 12 cm high where somebody stands */
  hill: () => [
    piece(
      "green",
      land(
        (x, z) =>
          0.15 +
          0.02 * rough(x, z, 0.5) -
          0.42 * Math.max(0, Math.hypot(x, z * 0.8) - 0.25) ** 1.5 -
          Math.max(0, -1.2 - z) ** 2,
        [-2.4, -2.2, 2.4, 2.4],
        220,
      ),
      { falls: true, rough: 0.3 },
    ),
  ],
  /** a steep rock */
  crag: () => [
    piece(
      "stone",
      land(
        (x, z) =>
          0.75 +
          0.1 * rough(x, z, 0.3) -
          1.7 * Math.max(0, Math.hypot(x, z + 2.2) - 0.5) ** 0.9 * (0.75 + 0.5 * ridge(x, z, 0.7)),
        [-2.6, -3.6, 2.6, 1.4],
        300,
      ),
      { falls: true },
    ),
  ],
  /** a ledge that breaks off to the left */
  cliff: () => {
    const height = (x: number, z: number): number => {
      const edge = -0.42 + 0.12 * rough(z, 3, 0.5) - 0.1 * z;
      const drop = smooth(edge, edge - 0.22, x) * 2.6 + smooth(0.5, 1.1, z) * 0.5;
      return 0.07 * rough(x, z, 0.45) - drop * (1 + 0.25 * ridge(x, z, 0.6)) - 0.02 - Math.max(0, -0.7 - z) ** 2 * 1.2;
    };
    return [
      piece("ochre", land(height, [-1.6, -1.6, 1.6, 1.4], 300), { falls: true, rough: 0.35 }),
      ...plants("0.5 0.35, 0.1 0.6"),
    ];
  },
  peak: () => {
    const height = (x: number, z: number): number => {
      const far = Math.hypot(x, z);
      return (
        0.1 * rough(x, z, 0.5) -
        0.02 -
        0.55 * Math.max(0, far - 0.28) ** 1.25 -
        0.28 * ridge(x, z, 0.8) * smooth(0.3, 0.9, far)
      );
    };
    return [piece("snow", land(height, [-2, -2, 2, 1.8], 300), { grain: [0.3, 0.2, 1] })];
  },
};
