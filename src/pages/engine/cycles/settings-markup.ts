/** The settings stand as one line until somebody wants them. */
import { html, type Markup } from "../../../ui/html.ts";
import { status } from "../frame/parts.ts";

/**
 * Each pair is an option's value and its label. The values are read back as strings when the
 * window is computed, and "custom" is also compared literally to reveal the end date, so a value
 * can't be renamed here alone.
 */
const RANGES = [
  ["today", "当前日期"],
  ["7", "未来 7 天"],
  ["45", "未来 45 天"],
  ["custom", "自定义范围"],
];

/**
 * The ids are what the settings code looks its controls up by. The place list holds one empty
 * option until askedPlace fills it; the end date stays hidden until the custom range is chosen,
 * and the profile link starts hidden too.
 */
export function settings(): Markup {
  return html`<div class="cycle-row cycle-settings"><p class="cycle-row__key">周期与地点筛选</p>
<div class="cycle-row__wide"><details class="fold asked"><summary id="cycleSettings">选择时间与地点</summary>
<div class="form" role="group" aria-label="周期与地点筛选">
<label class="field"><span class="field__label">时间范围</span><select id="cycleRange">${RANGES.map(([value, label]) => html`<option value="${value}">${label}</option>`)}</select></label>
<label class="field"><span class="field__label">开始日期</span><input type="date" id="cycleDate"></label>
<label class="field" id="cycleEndField" hidden><span class="field__label">结束日期</span><input type="date" id="cycleEndDate"></label>
<label class="field"><span class="field__label">目标地点</span><select id="cycleLocation"><option value="">载入地点</option></select></label></div>
<p class="panel__actions"><button class="btn" type="button" id="cycleExport">导出摘要</button><button class="btn btn--seal" type="button" id="cycleRefresh">重新计算</button></p></details>
${status("cycleStatus", "请先完成一次星盘计算。")}
<button class="btn btn--seal" type="button" id="cycleProfileLink" data-panel-target="celestialPanel" hidden>档案录入与nga</button></div></div>`;
}
