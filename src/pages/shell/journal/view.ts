/*
 * Draws the journal tab before any entry is known: counts as dashes, a waiting line in the list
 * and a short guide to the fields. The ids recordsStats and recordsList are where the list loader
 * later puts its results, and the data-action names are the keys of the room's actions, so neither
 * can be renamed here alone.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { icon } from "../../../ui/icon.ts";
import { pageHead, sectionHead } from "../../../ui/parts.ts";

const FIELDS = [
  ["观察 / 解释", "占星观察、仪式、梦、塔罗或研究笔记。"],
  ["结果", "事后回看得到的结果或变化。"],
  ["标签 / 复盘日期", "标签、下一次回看日期与当前档案。"],
];

export function recordsView(): Markup {
  return html`${pageHead({
    kicker: "MEMORIA · 记录",
    title: html`魔法<em>日记</em>`,
    sub: "原站实践日志（魔法日记）保存在本机 IndexedDB；本页直接读写同一份数据，不复制、不上传。",
    index: "MEMORIA",
  })}<div class="record-stats" id="recordsStats">${statsHTML()}</div>
<section id="recordsLogSection">${sectionHead("实践日志", "DIARIUM · 原站 IndexedDB")}
<div class="record-list" id="recordsList"><p class="plate" role="status">正在读取本机实践日志…</p></div>
<div class="record-actions"><button class="btn btn--gold" type="button" data-action="add-practice">${icon("i-quill")}新增日志</button><button class="btn" type="button" data-action="refresh-records">刷新</button></div></section>
<section id="recordsMethodSection">${sectionHead("日志字段", "SCHEMA · 原站")}
<ol class="methods">${FIELDS.map(
    ([title, text], index) =>
      html`<li class="method"><span class="method__no">0${index + 1}</span><h3>${title}</h3><p>${text}</p></li>`,
  )}</ol></section>`;
}

/** Three counts; dashes until the list has come. */
export function statsHTML([all, due, recent]: readonly number[] = []): Markup {
  // Only a missing count becomes a dash; a loaded zero is printed as 0.
  const stat = (count: number | undefined, label: string, cls = "") =>
    html`<p class="record-stat${cls}"><b>${count ?? "—"}</b><span>${label}</span></p>`;
  // The highlight needs a due count above zero: 2 gets it, 0 and a count not yet loaded do not.
  return html`${stat(all, "实践日志")}${stat(due, "待复盘", due ? " is-due" : "")}${stat(recent, "本周新增")}`;
}
