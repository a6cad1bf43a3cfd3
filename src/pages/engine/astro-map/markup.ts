/** The map's sections as they stand before the first reading. */

import { themeSummary } from "../../../core/astro-map/reading/lines.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { fold } from "../frame/parts.ts";
import { mapFrame } from "./drawing.ts";
import { FUSION_PLACEHOLDER, fusionFrame } from "./fusion.ts";
import { themeToolbar } from "./views.ts";

/**
 * The sections come out in reading order as one piece of markup. The places for cards, ranked
 * cities and table rows are left empty, so whatever fills them has to find the ids written below.
 */
export function mapSections(): Markup {
  return html`${map()}
${ranking()}
${fusion()}
${checklist()}`;
}

/**
 * The toolbar and the summary sentence are both given "all", so the pressed button and the text
 * agree before any choice; change one and the other must follow. The legend is an empty live
 * region: it has to stand in the page before its content changes if screen readers are to announce
 * the change. The tabindex of 0 lets the keyboard reach the sliding map.
 */
function map(): Markup {
  return html`<section class="cycle-row" aria-labelledby="cycleMapHeading">
<p class="cycle-row__key caps">ASTROCARTOGRAPHY · PLANETARY LINES</p>
<h3 class="section-title cycle-row__wide" id="cycleMapHeading">迁移占星地图</h3><p class="section-badge">线路随出生时刻变化</p>
<div class="cycle-row__leaf">${themeToolbar("all")}
<div class="cycle-map-wrap"><div class="atlas" tabindex="0" role="group" aria-label="地图可左右滑动"><div class="atlas__sheet">${mapFrame()}</div></div>
<div class="under-map"><div class="swatches" id="cycleMapLegend" aria-live="polite"></div>
<p class="swatches"><span><i class="mark mark--birth"></i>出生地</span><span><i class="mark"></i>当前观测</span><span><i class="mark mark--target"></i>目标地点</span></p></div></div></div>
<p class="lede" id="cycleMapThemeSummary">${themeSummary("all")}</p>
<p class="panel__note cycle-row__plate" id="cycleMapAuditNote">迁移线路需要准确出生日期、分钟和地点；只填日期时，前五城市无法可靠复核。</p>
<div class="entries cycle-row__wide" id="cycleMapCards"></div>
<p class="panel__note">先选你最关心的生活主题。地图按你的出生时刻画出 28 条线路，突出与主题相关的两颗行星的 8 条线，再从真实城市候选库中排出前五名。排行是传统象征比较，不是成功、桃花或财富保证。</p>
</section>`;
}

function ranking(): Markup {
  // Rows written under this head must hold their cells in this order, since ledgerView places
  // cells by position and carries no column names. A new heading here therefore needs a new cell
  // in the ledger of a city.
  const columns = ["排名与城市", "主题", "最近线路", "同纬度球面距离", "现实核对"];
  return html`<section class="cycle-row" aria-labelledby="cycleRankingHeading">
<p class="cycle-row__key caps">TOP FIVE CITIES</p>
<h3 class="section-title cycle-row__wide" id="cycleRankingHeading">前五城市推荐</h3><p class="section-badge" id="cycleRankingUpdated">等待计算</p>
<ol class="ranking cycle-row__leaf" id="cycleCityRanking"></ol>
<div class="cycle-row__wide">${fold(
    "查看前五城市的计算构成",
    html`<p id="cycleRankingDiagnostic">等待排序依据</p><p id="cycleCitySource">城市资料将在打开本模块后载入。</p>
<table class="ledger"><thead><tr>${columns.map((column) => html`<th scope="col">${column}</th>`)}</tr></thead><tbody id="cycleCityComparison"></tbody></table>`,
  )}
${fold(
  "查看地图算法",
  html`<p>MC 与 IC 使用地心赤经、赤纬和格林尼治视恒星时求经度；ASC 与 DSC 按各纬度的升落时角绘制。底图、线路与城市统一采用等距圆柱投影。城市距离使用球面距离，不再用屏幕像素冒充地理距离。</p>
<ul><li>ASC：个人状态和主动选择。</li><li>DSC：伴侣、合作和一对一关系。</li><li>MC：事业、名声和公开发展。</li><li>IC：居住、家庭和内在安稳。</li></ul>`,
)}</div>
</section>`;
}

/**
 * No option is marked as selected, so the browser starts the list on the first one, golden-dawn;
 * reordering the options changes the default. The three layers start ticked through the fixed
 * checked attribute.
 */
function fusion(): Markup {
  // Pairs of checkbox id and label. The id goes into the page as it stands, so it must be unique
  // there.
  const layers = [
    ["cycleFusionGuardian", "守护天使方向"],
    ["cycleFusionEnoch", "以诺方位"],
    ["cycleFusionKabbalah", "卡巴拉主题"],
  ];
  return html`<section class="cycle-row" aria-labelledby="cycleFusionMapHeading">
<p class="cycle-row__key caps">TRADITIONAL OVERLAY · OPTIONAL</p>
<h3 class="section-title cycle-row__wide" id="cycleFusionMapHeading">把地图读得更像你自己</h3><p class="section-badge">只作传统对应，不改天文线路</p>
<p class="panel__note">这里把守护天使、赫尔墨斯卡巴拉和以诺方位叠在现有地图上。它们是资料层和解释层，不是“城市灵验度”，也不会改动你的出生盘。</p>
<div class="cycle-row__leaf">${fusionFrame(FUSION_PLACEHOLDER)}</div>
<div class="cycle-row__wide map-layers" role="group" aria-label="地图传统解释层设置"><label class="field"><span class="field__label">以诺版本</span><select id="cycleEnochView"><option value="golden-dawn">Golden Dawn 解释层</option><option value="enochiana">Enochiana 原始材料视图</option></select></label>
${layers.map(([id, label]) => html`<label class="consent"><input type="checkbox" id="${id}" checked><span>${label}</span></label>`)}</div>
</section>`;
}

/**
 * The boxes have neither id nor name and no saved state is read into them, so ticks live in the
 * page alone and are lost when this markup is written again.
 */
function checklist(): Markup {
  const conditions = [
    "签证或居留",
    "工作与收入",
    "住房成本",
    "语言环境",
    "预算与交通",
    "社会支持",
    "健康资源",
    "当地安全",
  ];
  return html`<section class="cycle-row"><fieldset class="checks cycle-row__wide"><legend class="telling__title">搬去之前，先确认这些现实条件</legend>
${conditions.map((condition) => html`<label class="consent"><input type="checkbox"><span>${condition}</span></label>`)}</fieldset></section>`;
}
