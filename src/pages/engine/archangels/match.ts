import { ARCHANGELS } from "../../../../content/archangels/archangels.ts";
import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import { ASSET_VERSION } from "../../../contract/builds.ts";
import type { ChartRecord } from "../../../contract/chart.ts";
import { scoreArchangels } from "../../../core/archangels/score.ts";
import { formatPoint } from "../../../core/chart/points.ts";
import { html, type Markup } from "../../../ui/html.ts";

/** What the section says before there is a chart, by element. */
export const NO_MATCH = {
  archangelHebrew: "",
  archangelName: "—",
  archangelPlanet: "—",
  archangelReason: "",
  planetScoreList: html`` as Markup,
};

export interface ArchangelMatch {
  /** Relative to this page; whoever shows the section elsewhere points it at a copy. */
  seal: { src: string; alt: string };
  contents: typeof NO_MATCH;
}

/** The archangel of the planet that stands best in a chart, beside the other six. */
export function archangelMatch(chart: ChartRecord): ArchangelMatch {
  const ranking = scoreArchangels(chart);
  const { key, score, reasons } = ranking[0]!;
  const { name, hebrew, title, image } = ARCHANGELS[key];
  return {
    seal: { src: `./assets/${image}?v=${ASSET_VERSION}`, alt: `${name} 的符印` },
    contents: {
      archangelHebrew: hebrew,
      archangelName: name,
      archangelPlanet: `${title} · ${formatPoint(chart.planets[key])}`,
      archangelReason: `${PLANET_LABELS[key]}在七曜评分中最高（${score}）：${reasons.join("、")}。因此本命盘与 ${name} 的象征主题最为契合。`,
      planetScoreList: html`${ranking.map(
        (entry, place) =>
          html`<div class="planet-score${!place && " is-best"}"><span>${PLANET_LABELS[entry.key]}</span><strong>${entry.score}</strong><small>${ARCHANGELS[entry.key].name}</small></div>`,
      )}`,
    },
  };
}
