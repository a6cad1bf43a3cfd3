/*
 * Builds the static skeleton of the daily fortune: labels, notes and folds, with dashes or empty
 * elements where the day's values belong. The render step later finds those places by id and fills
 * them, so the ids here must agree with FORTUNE_IDS. Small helpers assemble the repeated pieces,
 * and each part of the day comes from a function of its own that the section calls in page order.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { facts, fold, section } from "../frame/parts.ts";

/** The day's fortune: its texts by id, in page order. */
export function fortuneSection(): Markup {
  // The status line stands outside the hidden content, so it can be read before a day has been
  // computed. Rendering fills the content first and then unhides it.
  return section(
    { id: "fortuneSection", title: "今日讯息", label: "DAILY OBSERVATION / 今日概览", open: true },
    html`<p class="panel__note">天文位置按所选观测地点实算。<br>传统解释与科学事实分开呈现。</p>
<div class="fortune__state"><p class="status" id="dailyFortuneStatus" role="status">请先建立或选择一份档案。</p><button class="btn btn--gold" id="dailyFortuneRepair" type="button" hidden>返回星盘修复</button></div>
<div class="fortune" id="dailyFortuneContent" hidden>
${dateStrip()}
<div class="fortune__luck">
${luck("01 / 幸运方位", "fortuneDirection", html`<i id="fortuneDirectionMark">—</i>`)}
${luck("02 / 幸运时间", "fortuneTimeWindow", html`<i aria-hidden="true">◷</i>`, "fortuneTimeWhy")}
${luck("03 / 幸运数字", "fortuneNumber", html`<i id="fortuneNumberRoman">—</i>`)}
</div>
${figure()}
${condition()}
${guidance()}
${index()}
<p class="panel__note">幸运方位取所选观测地点当地正午的木星地平方位角；幸运时间完整列出同一当地民用日内的不等长木星行星时；幸运数字是由稳定出生数据、观测地和当地日期组成的现代个人索引，不是传统幻方阶数。天文量可复算，“幸运”及建议属于传统占星文化解释，不构成科学预测或现实决策依据。</p>
</div>
<p class="fortune__begin"><button class="btn btn--gold" type="button" data-panel-target="celestialPanel">录入出生资料</button></p>`,
  );
}

function dateStrip(): Markup {
  return html`<div class="fortune__dates">
<p><small>GREGORIAN DATE</small><b id="fortuneGregorianDate">—</b></p>
<p><small>CALENDAR OUTPUT</small><b id="fortuneLunarDate">—</b><small>农历按中国标准时间换算</small></p>
<p><small>LUNAR / WEEKDAY</small><b id="fortuneWeekdayMoon">—</b></p>
</div>`;
}

/**
 * The explanation's id defaults to the value's id plus "Why": fortuneNumber gives
 * fortuneNumberWhy. The time card passes its own, because fortuneTimeWindow would give
 * fortuneTimeWindowWhy while the record writes to fortuneTimeWhy.
 */
function luck(label: string, value: string, mark: Markup, why = `${value}Why`): Markup {
  return fold(html`<span>${label}</span>${mark}<b id="${value}">—</b>`, html`<p id="${why}">—</p>`);
}

/** A part of the day under its Latin kicker. */
function head(kicker: string, title: string | Markup, note = "", id = ""): Markup {
  // Without an id the heading gets no id attribute, and without a note no small element. Both
  // pieces are nested html templates, so they go in as markup and not as text.
  return html`<header class="fortune__head"><p class="caps">${kicker}</p><h4${id && html` id="${id}"`}>${title}</h4>${note && html`<small>${note}</small>`}</header>`;
}

function text(label: string, id: string): Markup {
  return html`<div><h5>${label}</h5><p class="fortune__text" id="${id}">—</p></div>`;
}

/**
 * The drawing is fixed ornament: its solid dots sit at the top and bottom of the ring of radius
 * 108, at 120 − 108 = 12 and 120 + 108 = 228. The day's own figure is filled into fortuneFigure.
 */
function figure(): Markup {
  return html`<section class="fortune__image">
<div class="fortune__orbit"><svg class="engraving" viewBox="0 0 240 240" aria-hidden="true"><circle class="hair" cx="120" cy="120" r="118"/><circle cx="120" cy="120" r="108"/><circle class="solid" cx="120" cy="12" r="2.5"/><circle class="solid" cx="120" cy="228" r="2.5"/></svg><div class="dots" id="fortuneFigure"></div></div>
<div>
${head("II · IMAGO HODIERNA / 今日图像", html`<span id="fortuneFigureZh">—</span> <em id="fortuneFigureName"></em>`)}
<p class="fortune__keywords" id="fortuneKeywords"></p>
${text("今日解析", "fortuneSummary")}
${text("行动节奏", "fortuneActionLine")}
${fold("为什么是这个图形", html`<p id="fortuneFigureWhy">—</p>`)}
</div>
</section>`;
}

function condition(): Markup {
  return html`<section class="fortune__condition">
${head("III · DAILY CONDITION", "今日状态", "现代可复算指标，不是古典定论")}
<p class="fortune__overall"><b id="fortuneOverallScore">—</b> / 100</p>
<div class="fortune__metrics" id="fortuneMetrics"></div>
</section>`;
}

/**
 * The heading carries an id because opening the cover writes its text again through setText, which
 * throws when the element is missing.
 */
function guidance(): Markup {
  return html`<section>
${head("IV · ASTRA HODIERNA", "今日颜色与行动节奏", "PERSONALISED TRANSIT GUIDANCE", "fortuneGuidanceHeading")}
<div class="fortune__colors" id="fortuneColorSwatches"></div>
<p class="fortune__text" id="fortuneColorText">—</p>
<div class="fortune__advice">
${text("01 / 风险规避", "fortuneRisk")}
${text("02 / 工作与学业", "fortuneWork")}
${text("03 / 关系沟通", "fortuneRelations")}
${text("04 / 行动节奏", "fortuneAction")}
</div>
${fold("核对程序原文", html`<div class="fortune__original" id="fortuneOriginalReading"></div>`)}
${fold("查看本日计算依据", html`<p id="fortuneEvidence">—</p>`)}
</section>`;
}

/**
 * The second entry of each pair is an id from FORTUNE_IDS, so renaming one here means renaming it
 * there.
 */
function index(): Markup {
  return fold(
    "今日穿搭细目与补充计算依据",
    html`${head("V · DAILY INDEX", "随身建议", "沿用上方同一组月亮落座与个人相位结果")}
${facts([
  ["配饰", "fortuneAccessory"],
  ["食物", "fortuneFood"],
  ["随身物", "fortuneCarryItem"],
  ["花与香气", "fortuneScent"],
  ["适合 / 避免", "fortuneDoAvoid"],
])}`,
    { open: true },
  );
}
