import { ARCHANGELS } from "../../../../content/archangels/archangels.ts";
import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import { ASSET_VERSION } from "../../../contract/builds.ts";
import type { ChartRecord } from "../../../contract/chart.ts";
import { scoreArchangels } from "../../../core/archangels/score.ts";
import { formatPoint } from "../../../core/chart/points.ts";
import { byId, setText } from "../frame/elements.ts";
import { createTextElement } from "../frame/page.ts";

export function renderArchangel(chart: ChartRecord): void {
  const ranking = scoreArchangels(chart);
  const { key, score, reasons } = ranking[0]!;
  const archangel = ARCHANGELS[key];
  byId("archangelSection").hidden = false;

  const seal = byId<HTMLImageElement>("archangelSigil");
  // Relative to this page; whoever shows the section elsewhere points it at a copy.
  seal.setAttribute("src", `./assets/${archangel.image}?v=${ASSET_VERSION}`);
  seal.alt = `${archangel.name} 的符印`;
  setText("archangelPlanet", `${archangel.title} · ${formatPoint(chart.planets[key])}`);
  setText("archangelName", archangel.name);
  setText("archangelHebrew", archangel.hebrew);
  setText(
    "archangelReason",
    `${PLANET_LABELS[key]}在七曜评分中最高（${score}）：${reasons.join("、")}。因此本命盘与 ${archangel.name} 的象征主题最为契合。`,
  );
  byId("planetScoreList").replaceChildren(
    ...ranking.map((entry, place) => {
      const row = createTextElement("div", `planet-score${place ? "" : " is-best"}`, "");
      row.append(
        createTextElement("span", "", PLANET_LABELS[entry.key]),
        createTextElement("strong", "", entry.score),
        createTextElement("small", "", ARCHANGELS[entry.key].name),
      );
      return row;
    }),
  );
}
