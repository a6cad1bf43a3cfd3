/** The engine page, as the cycles ask it. */
import type { AstroMapLine, RankingPlace } from "../../../contract/astro-map.ts";
import type { CycleCore } from "../../../contract/cycles.ts";
import type { AppContext } from "../../../contract/engine.ts";
import { NO_PROFILE } from "../../../contract/engine.ts";
import { fill, html } from "../../../ui/html.ts";
import { type EngineBridge, engineBridge } from "../frame/engine-bridge.ts";
import { engineFrameWindow } from "../frame/engine-frame.ts";

export function cycleEngine(): EngineBridge {
  const bridge = engineBridge();
  if (!bridge) throw new Error("计算引擎未载入");
  return bridge;
}

/** Why there is nothing to read and, where a profile would mend it, the way to one. */
export function showFailure(sentence: string, host: HTMLElement, error: unknown): void {
  const vacant = (error as { code?: string } | null)?.code === NO_PROFILE;
  fill(
    host,
    html`<p class="gx-error indented" role="alert">${sentence}${vacant && html`<button class="btn" type="button" data-tab="profile">我的</button>`}</p>`,
  );
}

export interface LineModels {
  core: CycleCore;
  lines: Map<string, AstroMapLine>;
  /** Where the current profile's sky is watched from. */
  place: RankingPlace;
  /** How many places the ranking chooses from. */
  cities: number;
}

const RANKED = ["province", "city", "recommendation-city"];

/** The lines behind the drawing, by their labels; null while the engine can't be read. */
export function cycleFxLoadModels(): LineModels | null {
  try {
    const engine = engineFrameWindow() as unknown as {
      VesperCycleCore?: CycleCore;
      VesperAppContext?: AppContext;
      Astronomy?: unknown;
    } | null;
    const core = engine?.VesperCycleCore;
    const app = engine?.VesperAppContext;
    const chart = app?.getCurrentRecord()?.chart;
    if (!core || !app || !chart) return null;
    const lines = core.astroMapLines(engine.Astronomy, new Date(chart.utc));
    return {
      core,
      lines: new Map(lines.map((line) => [line.label, line])),
      place: app.getObservationLocation() ?? chart.location,
      cities: app.getLocationCatalog().filter(({ level }) => RANKED.includes(level)).length,
    };
  } catch {
    return null;
  }
}
