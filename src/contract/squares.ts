import type { PlanetKey } from "./chart.ts";

export type SquareOperation =
  | "identity"
  | "rotate90"
  | "rotate180"
  | "rotate270"
  | "reflect-horizontal"
  | "reflect-vertical"
  | "reflect-main-diagonal"
  | "reflect-anti-diagonal";

/** A planet's magic square as the engine hands it to other pages. */
export interface PlanetarySquareView {
  planet: PlanetKey;
  nameZh: string;
  /** Rows of numbers, turned or mirrored as was asked. */
  square: number[][];
  operations: readonly SquareOperation[];
}
