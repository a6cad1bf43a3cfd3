/** The mounted map. There is one at a time. */
import type { PlanetKey } from "../../../contract/chart.ts";
import type { CycleCityList } from "../../../contract/cycles.ts";
import type { LineModels } from "../cycles/engine.ts";
import type { DrawnLine } from "./lines.ts";

export const cycleFx = {
  /** The content of the tab. */
  host: null as HTMLElement | null,
  svg: null as SVGSVGElement | null,
  lines: [] as DrawnLine[],
  /** Index of the chosen line, −1 for none. */
  selected: -1,
  planet: "all" as PlanetKey | "all",
  models: null as LineModels | null,
  /** The five cities of the chosen theme; every line shows the same. */
  cities: null as Promise<CycleCityList> | null,
  /** Owns every listener of the map. */
  ac: null as AbortController | null,
};

/** How far the observation place is from a line; null where the line never comes to its latitude. */
export function cycleFxDistance({ model }: DrawnLine): number | null {
  const { models } = cycleFx;
  const distance = models && model ? models.core.distanceToLineKm(model, models.place) : Number.NaN;
  return Number.isFinite(distance) ? distance : null;
}
