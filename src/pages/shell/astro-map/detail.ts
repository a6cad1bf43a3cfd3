/** The card that reads out a line. */
import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import { arrive } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { facts, fold, pad2 } from "../../../ui/parts.ts";
import { rankedCities } from "../cycles/cities.ts";
import { cycleEngine } from "../cycles/engine.ts";
import { themeLabel } from "../cycles/themes.ts";
import { $ } from "../frame/dom.ts";
import { state } from "../frame/state.ts";
import type { DrawnLine } from "./lines.ts";
import { cycleFx, cycleFxDistance } from "./state.ts";

const eyebrow = html`<p class="eyebrow">LINE INSPECT · 线路读数</p>`;

export function cycleFxEmptyDetailHTML(): Markup {
  const figures = [
    [28, "线路"],
    [7, "行星"],
    [4, "角度"],
    [cycleFx.models?.cities ?? 0, "城市库"],
  ] as const;
  // A count of 0 is left out, so the city figure is missing while the models are not there.
  return html`${eyebrow}<h2 class="telling__title">选择一条线路</h2>
<p>地图上共有 28 条行星角线（7 行星 × 4 角度）。点击任意一条线、上方行星按钮或下方图例，查看该线路的主题、解释与最近城市。</p>
<p class="map-figures">${figures.map(([count, what]) => count > 0 && html`<span><b>${count}</b>${what}</span>`)}</p>`;
}

/**
 * Fills the card for a line, or with the invitation to choose one when there is none. The cities
 * are looked up only after the fill, because their list is part of the new markup.
 */
export function cycleFxRenderDetail(line: DrawnLine | undefined): void {
  const card = $("#mapLineDetail", cycleFx.host ?? document);
  if (!card) return;
  fill(card, line ? detailView(line) : cycleFxEmptyDetailHTML());
  if (line) showCities(card);
}

function detailView(line: DrawnLine): Markup {
  const { model, label, color, title, result, angle } = line;
  const core = cycleFx.models?.core;
  const theme = model && core?.MAP_THEMES[model.theme];
  const meaning = angle && core?.ANGLE_MEANINGS[angle];
  const distance = cycleFxDistance(line);
  const place = cycleFx.models?.place.label;
  // Rows without a value are dropped below: a line without a model has no theme row. The distance
  // is compared with null, not tested for truth, so an observation point lying right on the line
  // still reads 0 km.
  const rows: [string, string | false | undefined | null | ""][] = [
    ["主题", theme && `${theme.label} · ${PLANET_LABELS[model.key]}`],
    ["角度", meaning && `${angle} · ${meaning}`],
    ["当前观测点", distance !== null && place && `${place} · 距线约 ${Math.round(distance)} km`],
  ];
  return html`${eyebrow}<div class="cycle-fx-detail__head" style="--c:${color}"><i class="cycle-fx-detail__dot"></i><h2>${label}</h2>${
    theme && html`<span class="tag tag--gold">${theme.label}主题</span>`
  }</div>
${title && html`<p>${title}${meaning && ` · ${meaning}`}</p>`}${result && html`<p class="cycle-fx-detail__result">${result}</p>`}
${facts(rows.flatMap(([name, value]) => (value ? [[name, value] as const] : [])))}
<h3>前五城市 · 与“前五城市推荐”同源</h3><ol id="mapLineCities"><li>正在按当前主题对齐前五城市…</li></ol>
<small id="mapLineNote">距离由原站线路几何与同纬度球面距离公式实算；主题、解释与城市库来自原站数据，不另行编造。</small>
${fold("查看线路计算依据", basis(line))}`;
}

/**
 * Without a model only the closing paragraph remains, since theme and measurements both come from
 * it.
 */
function basis({ model }: DrawnLine): Markup {
  const theme = model && cycleFx.models?.core.MAP_THEMES[model.theme];
  const measured = model && [
    `线体经度 ${model.baseLongitude.toFixed(2)}°`,
    `赤经 ${model.rightAscension.toFixed(2)}°`,
    `赤纬 ${model.declination.toFixed(2)}°`,
  ];
  return html`${theme && html`<p>主题说明：${theme.description}。</p><p>现实核对：${theme.reality}。</p>`}${
    measured && html`<p>${measured.join(" · ")}。</p>`
  }<p>线路按原站出生时刻实算，共 28 条角线（7 行星 × 4 角度）；上方城市为当前主题前五，与前五城市推荐共用同一算法。</p>`;
}

/** The cities belong to the theme, not to the line: they are asked for once. */
function showCities(card: HTMLElement): void {
  // The promise itself is kept, so lines chosen while the answer is under way share one request. A
  // theme change puts its own cities here, and the cleanup empties it.
  cycleFx.cities ??= cycleEngine().cycleCities(state.cycleTheme);
  const asked = cycleFx.cities;
  arrive($("#mapLineCities", card), {
    load: () => asked,
    show({ items, theme }, list) {
      const cities = rankedCities(items);
      if (!cities.length) return fill(list, html`<li>城市库暂未返回可复核坐标。</li>`);
      fill(
        list,
        html`${cities.map(({ text }, index) => html`<li><span>${pad2(index + 1)}</span><p>${cityOf(text)}</p></li>`)}`,
      );
      // The theme is named from the answer, so the note fits the cities listed above it.
      $("#mapLineNote", card)!.textContent =
        `上方前五按当前主题“${themeLabel(theme)}”从原站城市库重排，与前五城市推荐页同一接口；不是单条线路最近城市。`;
    },
    failed: "",
    fail(_, list) {
      // Forgetting the failed promise lets the next chosen line ask again. The comparison protects
      // cities that a theme change may have stored in the meantime.
      if (cycleFx.cities === asked) cycleFx.cities = null;
      fill(list, html`<li>前五城市读取失败，请回到“前五城市推荐”重试。</li>`);
    },
  });
}

/** The place and what it means; distances and conditions stand on the cities' own tab. */
function cityOf(text: string): string {
  // Cuts at whichever phrase comes first: found at 40 and 25, the text ends before 25. A phrase
  // that is absent (−1) or opens the text (0) is ignored, as cutting there would lose a character
  // or leave nothing. With neither phrase the whole text stays.
  const end = [text.indexOf("距这条线约"), text.indexOf("决定之前也看看")].filter((at) => at > 0);
  return text.slice(0, end.length ? Math.min(...end) : undefined).trim();
}
