import { astronomyReady } from "../../../../core/astronomy.ts";
import { planetLongitude } from "../../../../core/chart/points.ts";

/**
 * The astronomy library works out Pluto's path in spans of eighty years, and the first position in each
 * costs ten times a whole chart. Done while nobody waits, the first person's chart is as quick as the next.
 */
export function warmAstronomy(): void {
  const whenIdle = globalThis.requestIdleCallback ?? ((run: () => void) => setTimeout(run, 50));
  for (const year of [1985, 2015]) {
    whenIdle(() => {
      if (astronomyReady()) planetLongitude("pluto", new Date(Date.UTC(year, 0)));
    });
  }
}
