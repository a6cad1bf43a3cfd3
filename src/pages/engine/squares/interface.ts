/*
 * Answers a request for one planet's square, turned by an operation, along with its name and the
 * list of operations. Missing or empty arguments mean saturn and identity.
 */
import type { PlanetKey } from "../../../contract/chart.ts";
import type { PlanetarySquareView, SquaresModule } from "../../../contract/squares.ts";
import { moduleOf } from "../frame/interface/module.ts";

export function planetarySquares(planet?: string, operation?: string): PlanetarySquareView {
  const core = moduleOf<SquaresModule>("PlanetaryIntentionCore", "幻方");
  const key = (planet || "saturn") as PlanetKey;
  // Only the table's own keys count, so an inherited name such as toString is refused too.
  if (!Object.hasOwn(core.SQUARES, key)) throw new Error("未知行星幻方");
  const square = core.transformSquare(core.SQUARES[key], operation || "identity");
  return { planet: key, nameZh: core.PLANET_ZH[key] || key, square, operations: core.OPERATIONS };
}
