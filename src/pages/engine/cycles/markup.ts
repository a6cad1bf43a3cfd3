import { html, type Markup } from "../../../ui/html.ts";

/** The cycle panel. Start-up makes it a fold at the end of the guidance panel. */
export function cyclePanel(): Markup {
  const block = (title: string, ids: readonly string[]) =>
    html`<div class="plate"><h4>${title}</h4>${ids.map((id) => html`<p id="${id}"></p>`)}</div>`;
  return html`<section class="category-panel" id="cyclePanel" hidden>
<header><p class="caps">CYCLES · PLACES · EVIDENCE</p><h3 class="section-title">周期与地点</h3>
<p>不用懂宫位和相位。这里先直接告诉你最近的生活重点、今年该把力气放在哪里，以及哪些地点更贴合你关心的主题。</p></header>
<p class="status" id="cycleStatus" role="status">请先完成一次星盘计算。</p>
${block("你现在最需要知道的事", ["cycleCurrentResult", "cycleCurrentAdvice", "cycleCurrentObserve"])}
${block("今年对你的影响", ["cycleProfectionResult", "cycleProfectionSummary", "cycleProfectionImpact", "cycleProfectionAction"])}
${block("从生日开始的一年", ["cycleSolarReturnResult", "cycleSolarReturnSummary"])}
${block("接下来一个月", ["cycleLunarReturnResult", "cycleLunarReturnSummary", "cycleLunarReturnAction", "cycleLunarReturnImpact"])}
${block("你正处在怎样的人生阶段", ["cycleFirdariaResult", "cycleFirdariaSummary", "cycleFirdariaImpact"])}
${block("正在慢慢形成的变化", ["cycleProgressionResult", "cycleProgressionSummary", "cycleProgressionImpact"])}
${block("目标地点", [
  "cyclePlaceName",
  "cyclePlaceResult",
  "cyclePlaceSummary",
  "cyclePlaceReality",
  "cyclePlaceDirection",
  "cyclePlaceShift",
  "cyclePlaceBestLine",
  "cyclePlaceScore",
  "cyclePlaceNote",
])}
${cycleMap()}
</section>`;
}

function cycleMap(): Markup {
  const themes = [
    ["all", "✦", "全部线路"],
    ["glory", "☉", "事业"],
    ["home", "☾", "安居"],
    ["trials", "♄", "压力"],
    ["romance", "♀", "感情"],
    ["intellect", "☿", "学习"],
    ["courage", "♂", "行动"],
    ["mentors", "♃", "机会"],
  ].map(
    ([id, sign, label], index) =>
      html`<button class="cycle-map-theme${index ? "" : " is-active"}" type="button" data-map-theme="${id}" aria-pressed="${String(!index)}"><span>${sign}</span>${label}</button>`,
  );
  return html`<h3 id="cycleMapHeading">迁移占星地图</h3>
<div id="cycleMapThemes" role="toolbar" aria-label="地图线路主题">${themes}</div>
<p id="cycleMapThemeSummary">先选你最关心的主题。每个主题都会按你的出生时刻重新画线，并给出前五个推荐城市。</p>
<p id="cycleMapAuditNote">迁移线路需要准确出生日期、分钟和地点；只填日期时，前五城市无法可靠复核。</p>
<div class="cycle-map-wrap"><svg class="cycle-astro-map" id="cycleAstroMap" viewBox="0 0 1000 500" role="img" aria-label="行星角线世界地图"></svg>
<div id="cycleMapLegend" aria-live="polite"></div></div>
<div id="cycleMapCards"></div>
<h3 id="cycleRankingHeading">前五城市推荐</h3>
<p id="cycleRankingDiagnostic">等待排序依据</p>
<ol id="cycleCityRanking"></ol>
<div id="cycleFusionCityCard">选择一个主题后，这里会解释城市与传统层的关系。</div>`;
}
