/** The map's tab: inspector, themes, what the theme says, the nearest lines and the first city read in layers. */
import type { CycleInsight } from "../../../contract/cycles.ts";
import { arrive } from "../../../ui/arrive.ts";
import { declareMarkup, fill, html, type Markup } from "../../../ui/html.ts";
import { answersView } from "../cycles/answers.ts";
import { cycleEngine, showFailure } from "../cycles/engine.ts";
import { chooseTheme, markedTheme, onTheme } from "../cycles/themes.ts";
import { $ } from "../frame/dom.ts";
import type { Room } from "../frame/room.ts";
import { toast } from "../frame/toast.ts";
import { cycleCleanupFx, cycleFxRedraw, cycleMountMapFx, inspectorView } from "./inspector.ts";
import { cycleFxRefreshMotion } from "./layers.ts";

export const astroMap: Room = {
  open(host) {
    arrive(host, {
      waiting: "正在读取原站周期与地点计算结果…",
      load: () => cycleEngine().cycleInsight("map"),
      show: showMap,
      failed: "周期计算失败",
      fail: showFailure,
    });
    return cycleCleanupFx;
  },
  motion: cycleFxRefreshMotion,
};

function showMap(insight: CycleInsight, host: HTMLElement): void {
  fill(host, tabView(insight));
  // With no items the tab holds only the answers; there is no inspector to mount and no theme to
  // mark.
  if (!insight.items.length) return;
  // The marked theme is read from the markup just filled in, and is settled before the map is
  // mounted, since the detail card asks for cities by the current theme.
  chooseTheme(markedTheme(host), host);
  cycleMountMapFx(host);
  onTheme(host, (theme) => turnTo(theme, host));
}

/**
 * Drawing and theme markup may be absent and then count as empty text; cards and fusion are
 * treated likewise below.
 */
function tabView({ items, mapSVG = "", themesHTML = "", ...insight }: CycleInsight): Markup {
  if (!items.length) return answersView(items);
  return html`${inspectorView(mapSVG)}
${declareMarkup(themesHTML)}
<div id="mapTexts">${answersView(items)}</div>
<small id="mapLegendHost">${insight.legend}</small>
<div class="cycle-map-cards entries" id="mapCardsHost">${declareMarkup(insight.mapCardsHTML ?? "")}</div>
<div class="cycle-fusion-embed" id="mapFusionHost">${declareMarkup(insight.fusionHTML ?? "")}</div>`;
}

/** Everything that the theme changes changes together. */
function turnTo(theme: string, host: HTMLElement): void {
  arrive($("#mapTexts", host), {
    async load() {
      const engine = cycleEngine();
      // Both answers are needed before anything is touched. If one fails, show does not run and
      // the former theme stays whole on the page.
      const [cities, map] = await Promise.all([engine.cycleCities(theme), engine.cycleMapTheme(theme)]);
      return { cities, map };
    },
    show({ cities, map }, texts) {
      // The summary replaces the last paragraph in the first plate that has one; without such a
      // paragraph the rest still changes.
      const said = texts.querySelector(".plate p:last-child");
      if (said) said.textContent = cities.summary;
      $("#mapLegendHost", host)!.textContent = map.legend;
      fill($("#mapCardsHost", host)!, declareMarkup(map.mapCardsHTML));
      fill($("#mapFusionHost", host)!, declareMarkup(map.fusionHTML));
      chooseTheme(theme, host);
      // Comes last because it also prepares the cards, which must already be the new ones.
      cycleFxRedraw(map.mapSVG, cities);
    },
    failed: "地图主题切换失败",
    fail: toast,
  });
}
