import { SEPHIRAH_HOTSPOTS, SEPHIRAH_POSITIONS, type SephirahId, TREE_PATHS } from "../../../content/tree/figure.ts";
import { SEPHIROTH } from "../../../content/tree/sephiroth.ts";
import type { PlanetKey } from "../../../src/contract/chart.ts";

export interface Sphere {
  /** Centre in percent of the picture's width and height, and the badge's outer diameter in percent of its width. */
  x: number;
  y: number;
  diameter: number;
  hebrew: string;
  sign: PlanetKey | "first mover" | "fixed stars" | "elements";
}

const HEAVENS: Partial<Record<SephirahId, Sphere["sign"]>> = {
  keter: "first mover",
  chokmah: "fixed stars",
  malkuth: "elements",
};

const spheres = Object.fromEntries(
  SEPHIROTH.map(({ id, hebrew, planetKey }) => {
    const key = id as SephirahId;
    const [x, y] = SEPHIRAH_POSITIONS[key];
    return [key, { x, y, diameter: SEPHIRAH_HOTSPOTS[key], hebrew, sign: planetKey ?? HEAVENS[key]! }];
  }),
) as Record<SephirahId, Sphere>;

/** The pages lay their buttons and paths over these very places. */
export const SPHERES = Object.values(spheres);
export const PATHS = TREE_PATHS.map(([from, to]) => [spheres[from], spheres[to]] as const);
