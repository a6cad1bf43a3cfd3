import { fold, section } from "../section.ts";

/** The day's fortune: the texts that the interface reads back by id, in page order. */
export function fortuneSection(): string {
  const paragraph = (label: string, id: string) => `<h4>${label}</h4><p class="fortune__text" id="${id}">—</p>`;
  const index = (label: string, mark: string, value: string, why: string) =>
    fold(`<span>${label}</span>${mark}<b id="${value}">—</b>`, `<p id="${why}">—</p>`);
  return section(
    { title: "今日讯息", label: "DAILY OBSERVATION / 今日概览", attributes: "data-fold-open" },
    `<p class="panel__note">天文位置按所选观测地点实算。<br>传统解释与科学事实分开呈现。</p>
<p class="status" id="dailyFortuneStatus" role="status">请先建立或选择一份档案。</p>
<p class="panel__actions"><button class="btn" id="dailyFortuneRepair" type="button" hidden>返回星盘修复</button></p>
<div id="dailyFortuneContent" hidden>
<div class="calendar">
<p><small>GREGORIAN DATE</small><b id="fortuneGregorianDate">—</b></p>
<p><small>CALENDAR OUTPUT</small><b id="fortuneLunarDate">—</b><small>农历按中国标准时间换算</small></p>
<p><small>LUNAR / WEEKDAY</small><b id="fortuneWeekdayMoon">—</b></p>
</div>
${index("01 / 幸运方位", `<span id="fortuneDirectionMark">—</span>`, "fortuneDirection", "fortuneDirectionWhy")}
${index("02 / 幸运时间", "<span>◷</span>", "fortuneTimeWindow", "fortuneTimeWhy")}
${index("03 / 幸运数字", `<span id="fortuneNumberRoman">—</span>`, "fortuneNumber", "fortuneNumberWhy")}
<div class="dots" id="fortuneFigure"></div>
<p class="caps">II · IMAGO HODIERNA / 今日图像</p>
<h4><span id="fortuneFigureZh">—</span> <small id="fortuneFigureName"></small></h4>
<p id="fortuneKeywords"></p>
${paragraph("今日解析", "fortuneSummary")}
${paragraph("行动节奏", "fortuneActionLine")}
${fold("为什么是这个图形", `<p id="fortuneFigureWhy">—</p>`)}
<p class="caps">III · DAILY CONDITION</p>
<h4>今日状态</h4>
<p><b id="fortuneOverallScore">—</b> / 100</p>
<small>现代可复算指标，不是古典定论</small>
<div id="fortuneMetrics"></div>
<p class="caps">IV · ASTRA HODIERNA</p>
<h4 id="fortuneGuidanceHeading">今日颜色与行动节奏</h4>
<small>PERSONALISED TRANSIT GUIDANCE</small>
<div id="fortuneColorSwatches"></div>
<p class="fortune__text" id="fortuneColorText">—</p>
${paragraph("01 / 风险规避", "fortuneRisk")}
${paragraph("02 / 工作与学业", "fortuneWork")}
${paragraph("03 / 关系沟通", "fortuneRelations")}
${paragraph("04 / 行动节奏", "fortuneAction")}
${fold("核对程序原文", `<div id="fortuneOriginalReading"></div>`)}
${fold("查看本日计算依据", `<p id="fortuneEvidence">—</p>`)}
${fold(
  "今日穿搭细目与补充计算依据",
  `<p class="caps">V · DAILY INDEX</p><h4>随身建议</h4><small>沿用上方同一组月亮落座与个人相位结果</small>
${paragraph("配饰", "fortuneAccessory")}
${paragraph("食物", "fortuneFood")}
${paragraph("随身物", "fortuneCarryItem")}
${paragraph("花与香气", "fortuneScent")}
${paragraph("适合 / 避免", "fortuneDoAvoid")}`,
  "open",
)}
<p class="panel__note">幸运方位取所选观测地点当地正午的木星地平方位角；幸运时间完整列出同一当地民用日内的不等长木星行星时；幸运数字是由稳定出生数据、观测地和当地日期组成的现代个人索引，不是传统幻方阶数。天文量可复算，“幸运”及建议属于传统占星文化解释，不构成科学预测或现实决策依据。</p>
</div>`,
  );
}
