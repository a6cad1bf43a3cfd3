/** The cycle panel as it stands before the first reading. Texts and parts are written by id. */
import { html, type Markup } from "../../../ui/html.ts";
import { mapSections } from "../astro-map/markup.ts";
import { facts, fold } from "../frame/parts.ts";
import { settings } from "./settings-markup.ts";

/**
 * Stands in the detail lines until a reading replaces it; the headlines use the other placeholder.
 */
const PENDING = "待计算";
const FIRST = "等待计算";

/**
 * Sets the order of the parts on the page, with the map sections between the place and the
 * sources. The section starts hidden. Its id matters beyond styling: startCycles attaches no
 * listeners when it is missing, and the panel marks on it whether a reading is ready.
 */
export function cyclePanel(): Markup {
  return html`<section id="cyclePanel" hidden>
<header class="cycle-opening"><p class="caps">CYCLES · PLACES · EVIDENCE</p><h3 class="section-title">周期与地点</h3>
<p class="lede">不用懂宫位和相位。这里先直接告诉你最近的生活重点、今年该把力气放在哪里，以及哪些地点更贴合你关心的主题。</p><p class="caps" aria-hidden="true"><span>↺</span> 可复算</p></header>
${year()}
${longTerm()}
${settings()}
${now()}
${returns()}
${place()}
${mapSections()}
${sources()}
</section>`;
}

/** What a key in the margin opens. */
function reading(key: string, id: string, rest: Markup): Markup {
  // The id sits on the headline alone, so writing that text leaves the key above it and the nested
  // summary and fold untouched.
  return html`<div class="telling"><h4 class="cycle-row__key">${key}</h4><p class="telling__title" id="${id}">${FIRST}</p>
${rest}</div>`;
}

/**
 * The dial is left empty here and drawn by yearDial, whose coordinates depend on this 300 by 300
 * view box: its middle is 150, 150 and the birthday mark reaches up to y = 4, just inside the
 * edge. It is hidden from assistive technology; the age has a text line of its own in the fold.
 * The shelf of life periods is likewise empty until the stages are drawn into it.
 */
function year(): Markup {
  return html`<section class="cycle-row year">
<h3 class="cycle-row__key">今年对你的影响</h3>
<div class="telling"><p class="telling__title telling__title--first" id="cycleProfectionResult">${FIRST}</p>
<p class="lede" id="cycleProfectionSummary">先告诉你今年生活重点落在哪里。</p>
<p class="telling__next" id="cycleProfectionAction">${PENDING}</p></div>
<svg class="gauge engraving year__dial cycle-row__plate" id="cycleYearDial" viewBox="0 0 300 300" aria-hidden="true"></svg>
${fold(
  "查看宫位与主星",
  html`<p id="cycleProfectionImpact">${PENDING}</p>${facts([
    ["年龄", "cycleProfectionAge", PENDING],
    ["星座", "cycleProfectionSign", PENDING],
    ["起止", "cycleProfectionWindow", PENDING],
    ["依据", "cycleProfectionNote", PENDING],
  ])}`,
)}
<p class="cycle-row__key caps">LIFE PERIODS · MODERN PROGRESSION</p>
<div class="cycle-row__wide life-shelf" id="cycleFirdariaTimeline" role="group" aria-label="人生阶段时间轴"></div>
</section>`;
}

/**
 * Two methods stand side by side, each with its own headline, summary and folded evidence under
 * separate ids, so neither reading overwrites the other.
 */
function longTerm(): Markup {
  return html`<section class="cycle-row" aria-labelledby="cycleLongHeading">
<h3 class="section-title cycle-row__wide" id="cycleLongHeading">人生阶段与长期变化</h3><p class="section-badge">不同方法分开显示</p>
<div class="cycle-row__wide cycle-pair">
${reading(
  "你正处在怎样的人生阶段",
  "cycleFirdariaResult",
  html`<p id="cycleFirdariaSummary">${PENDING}</p>${fold(
    "查看阶段算法",
    html`<p id="cycleFirdariaImpact">${PENDING}</p><p id="cycleFirdariaEvidence">${PENDING}</p>`,
  )}`,
)}
${reading(
  "正在慢慢形成的变化",
  "cycleProgressionResult",
  html`<p id="cycleProgressionSummary">${PENDING}</p>${fold(
    "查看推进算法",
    html`<p id="cycleProgressionImpact">${PENDING}</p><p id="cycleProgressionEvidence">${PENDING}</p>`,
  )}`,
)}
</div></section>`;
}

/**
 * The opening texts are meant to be read before any calculation, so they explain instead of saying
 * that something is pending. The last list in the fold is kept apart from the fixed facts because
 * its rows come from the sky dashboard: the panel fills it only when the snapshot belongs to the
 * person last read, empties it otherwise, and redraws it on dashboard news without a new reading.
 * The event list beside it is drawn from the reading.
 */
function now(): Markup {
  return html`<section class="cycle-row" aria-labelledby="cycleNowHeading">
<p class="cycle-row__key caps">WHAT THIS MEANS FOR YOU</p>
<h3 class="section-title cycle-row__wide" id="cycleNowHeading">你现在最需要知道的事</h3><p class="section-badge">结论先行</p>
<div class="telling"><p class="telling__title" id="cycleCurrentResult">${FIRST}</p>
<p class="lede" id="cycleCurrentAdvice">完成星盘后，这里会直接说明当前最明显的生活主题。</p>
<p class="telling__next" id="cycleCurrentObserve">不把短期波动说成必然结果。</p>
${fold(
  "为什么这样说",
  html`${facts([
    ["观测地点", "cycleCurrentLocation", PENDING],
    ["观察时间", "cycleCurrentDate", PENDING],
    ["计算依据", "cycleCurrentNote", PENDING],
  ])}<dl class="kv" id="cycleCurrentFacts" aria-label="当前周期计算事实"></dl>`,
)}</div>
<div class="entries cycle-row__plate" id="cycleEventFlow" role="group" aria-label="近期值得留意的变化"></div>
</section>`;
}

/**
 * The yearly and the monthly return share one layout but not their evidence: the year has four
 * labelled facts, the month two paragraphs. The timeline below lies outside both and is filled
 * from the reading's own timeline entries. The closing note has no id, so it stays as it is
 * through each refresh.
 */
function returns(): Markup {
  return html`<section class="cycle-row"><div class="cycle-row__wide cycle-pair">
${reading(
  "从生日开始的一年",
  "cycleSolarReturnResult",
  html`<p id="cycleSolarReturnSummary">这里会说明从本次生日到下次生日的年度主线。</p>
<p class="telling__next" id="cycleSolarReturnAction">${PENDING}</p>${fold(
    "查看返照盘证据",
    facts([
      ["时刻", "cycleSolarReturnTime", PENDING],
      ["角点", "cycleSolarReturnAngles", PENDING],
      ["相位", "cycleSolarReturnAspects", PENDING],
      ["说明", "cycleSolarReturnNote", PENDING],
    ]),
  )}`,
)}
${reading(
  "接下来一个月",
  "cycleLunarReturnResult",
  html`<p id="cycleLunarReturnSummary">这里会说明接下来约一个月更容易反复感受到的主题。</p>
<p class="telling__next" id="cycleLunarReturnAction">${PENDING}</p>${fold(
    "查看月返时刻与角点",
    html`<p id="cycleLunarReturnImpact">${PENDING}</p><p id="cycleLunarReturnEvidence">${PENDING}</p>`,
  )}`,
)}
</div>
<div class="entries cycle-row__wide" id="cycleTimeline" role="group" aria-label="周期叠层时间轴"></div>
<p class="panel__note">多种方法出现相似主题，只表示不同模型重复强调同一问题，不等于现实事件一定发生。建议把实际经历记进日志，之后再回来核对。</p>
</section>`;
}

/**
 * Texts and drawn parts are kept in separate elements, because the panel sets the former as text
 * and fills the latter with markup. The diagram is an empty image whose label speaks for it, and
 * its drawing has to fit the 600 by 160 view box. The shift bars sit in the fold next to the
 * facts, not inside them. The line on what a move leaves unchanged is complete from the start, as
 * it holds for whichever place is chosen.
 */
function place(): Markup {
  return html`<section class="cycle-row" aria-labelledby="cyclePlaceHeading">
<p class="cycle-row__key caps">RELOCATION · LOCATION COMPARISON</p>
<h3 class="section-title cycle-row__wide" id="cyclePlaceHeading">地点变化</h3><p class="section-badge">不是幸运保证</p>
${reading(
  "如果在这里生活",
  "cyclePlaceResult",
  html`<p id="cyclePlaceSummary">选择地点后，这里会说明生活重点可能转向哪里。</p>
<p class="telling__next" id="cyclePlaceReality">现实条件仍要单独核对。</p>`,
)}
<figure class="cycle-row__plate place-way"><svg id="cyclePlaceDiagram" viewBox="0 0 600 160" role="img" aria-label="出生地与目标地点差异图"></svg>
<figcaption>线段长度与方向会跟随两地经纬度变化</figcaption></figure>
<div class="entries cycle-row__wide" id="cycleHouseShifts" role="group" aria-label="迁移后最明显的生活重心变化"></div>
<div class="cycle-row__wide">${fold(
    "查看地点变化的计算依据",
    html`<div id="cycleShiftBars" role="group" aria-label="迁移前后差异条"></div>${facts([
      ["当前目标地点", "cyclePlaceName", PENDING],
      ["方位", "cyclePlaceDirection", PENDING],
      ["移动", "cyclePlaceShift", PENDING],
      ["最近角点", "cyclePlaceBestLine", PENDING],
      ["主题", "cyclePlaceScore", PENDING],
      ["不会改变：出生行星与出生时刻", "cyclePlaceFixed", "太阳、月亮与七曜黄经保持原值。"],
      ["会重新计算：上升、天顶与宫位", "cyclePlaceChanging", "等待目标地点计算。"],
    ])}<p id="cyclePlaceNote">${PENDING}</p>`,
  )}</div>
</section>`;
}

/**
 * Fixed text throughout: nothing here has an id, so no refresh writes to it. Each pair is a name
 * and the reason it is not offered; a further pair becomes a further paragraph without other
 * changes.
 */
function sources(): Markup {
  const missing = [
    ["三限推进：", "中文语境没有统一算法定义，太阳日、朔望月和时区规则固定前不生成结果。"],
    ["马盘与马盘三限：", "缺少统一英文术语、原始公式和可复算来源，不用程序猜测他人真实想法。"],
    ["组合次限与组合三限：", "先完成个人推进和组合中点盘的稳定定义，再决定是否复用同一推进器。"],
    ["长久测试、读心与必然结局：", "主动不提供。程序只展示关系结构、时间窗口和现实中可观察的行为。"],
  ];
  // One fold lies inside another, so the list of what is not offered takes a second opening. The
  // paragraphs are handed over as an array of Markup and need no joining, unlike the cover's plain
  // strings.
  return html`<div class="cycle-row"><div class="cycle-row__wide">${fold(
    "来源、版本与边界",
    html`<p>年度推运采用按周岁从上升整宫逐年推进一宫的传统规则；太阳返照与月返取天体回到本命黄经的精确时刻；法达显示日生或夜生顺序、主限与次限；次限推进明确标为现代“一日对应一年”模型；地点地图明确标为现代迁移占星技术。</p>
<p>天文位置和角度是可计算数据；行星、宫位、周期、关系和地点含义属于特定占星传统或现代解释模型。结果不构成科学预测、心理诊断、医疗、财务、法律或关系决定依据。</p>
${fold("文档中暂不提供的项目", html`${missing.map(([name, why]) => html`<p><b>${name}</b>${why}</p>`)}`)}`,
  )}</div></div>`;
}
