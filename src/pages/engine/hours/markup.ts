/*
 * Builds the hour section's frame as markup: a status line, four cells for the hour in force, and
 * three folds. Beyond fixed headings and notes it holds no data. The ids tie it to the renderer,
 * which looks these elements up and fills them, so an id changed here must change there too.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { fold, section, status } from "../frame/parts.ts";

export function hourAngelsSection(): Markup {
  // The dash stands until the renderer writes a value; `rest` is the line below, fixed text in the
  // spirit cell.
  const cell = (label: string, id: string, rest: Markup) =>
    html`<div><small>${label}</small><p id="${id}">—</p>${rest}</div>`;
  return section(
    {
      id: "hourAngelsSection",
      title: "时辰天使与时之灵",
      label: "HORAE ANGELORUM",
      badge: "传统行星时",
      hidden: true,
    },
    html`<p class="panel__note">当前时间、日出、日落与时长由观测地点和本机天文算法计算。天使与时之灵名称来自下列历史表格，抄本存在异文；它们是文献对应，不是现实召唤效果或安全保证。</p>
${status("hourAngelsStatus", "请先选择档案和观测地点。")}
<div class="hour-now" id="hourAngelsCurrent" hidden>
${cell("当前时段", "hourAngelsCurrentPeriod", html`<small id="hourAngelsCurrentRange"></small>`)}
${cell("行星主星", "hourAngelsCurrentRuler", html`<small id="hourAngelsCurrentPlanetaryWindow"></small>`)}
${cell("对应天使", "hourAngelsCurrentAngel", html`<small id="hourAngelsCurrentAngelVariant"></small>`)}
${cell("时之灵 / 恶魔表", "hourAngelsCurrentSpirit", html`<small>异文表，不与行星灵体混用</small>`)}
</div>
${fold("今日 24 个不等长时辰", html`<div id="hourAngelsSchedule"></div>`, { open: true })}
${fold("行星智灵与灵体 · 阿格里帕表", html`<div id="planetarySpiritGrid"></div>`)}
${fold("计算方法与主要文献", html`<div id="hourAngelsSources"></div>`)}`,
  );
}
