import type { PlanetarySquareView } from "../../../contract/squares.ts";

/** The page has no squares yet: the call is refused with the module's name. */
export function planetarySquares(_planet?: string, _operation?: string): PlanetarySquareView {
  throw new Error("幻方模块未载入");
}
