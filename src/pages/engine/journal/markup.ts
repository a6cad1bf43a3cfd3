/*
 * Builds the journal's section as markup: its door, and behind it the form for a new entry, the
 * filter and the list. It binds no events and reads no entries. The form, field, photograph and
 * list code finds its elements by the ids given here, and the template labels supply both the
 * choices in the form and those of the filter.
 */
import { TEMPLATE_LABELS } from "../../../../content/journal/templates.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { field, fold, select } from "../../../ui/parts.ts";
import { type Door, doorMarkup } from "../frame/doors/door.ts";
import { WRITING } from "./status.ts";

/** The section's own heading, the writing, and below it what was written. */
export function journalSection(door: Door): Markup {
  // The filter's "all" is the very value that the list code tests for; its other values are
  // compared with an entry's `template`. The loading plate is no card, so it is removed when the
  // first cards are arranged.
  return html`<section class="panel" id="practiceJournal">
${doorMarkup(door)}
<div id="${door.room}" hidden>
<header class="section-head"><h3 class="section-title">魔法日记 / 实践日志</h3><p class="section-note">JOURNALIS OPERIS</p><span class="diary__count" id="journalCount">0 条</span></header>
${form()}
<header class="section-head"><h3 class="section-title">本机记录</h3>${field(
    "筛选",
    select("journalFilter", [["all", "全部模板"], ...Object.entries(TEMPLATE_LABELS)]),
    "diary__filter",
  )}</header>
<div class="diary__entries" id="journalEntries"><p class="plate" role="status">正在载入本机日志…</p></div>
</div>
</section>`;
}

const noted = (label: string, note: string) => html`${label}<small>${note}</small>`;

/**
 * `novalidate` leaves checking to the submit code, which puts its message in `journalStatus`.
 * Control ids are `journal` plus the field's name with a capital, so `reviewAt` is looked up as
 * `journalReviewAt`. `.diary__save` must stay a direct child of the form: while saving, its button
 * is disabled and the form's other children turn inert.
 */
const form = () => html`<form class="diary" id="journalForm" novalidate autocomplete="off">
${field("模板", html`<select id="journalTemplate" name="journalTemplate">${Object.entries(TEMPLATE_LABELS).map(([key, label]) => html`<option value="${key}">${label}</option>`)}</select>`)}
<div class="diary__page">
${field("标题", html`<input id="journalTitle" name="journalTitle" required maxlength="80" placeholder="这次记录的主题">`, "field--title")}
${field("当时解释 / 实践过程", html`<textarea id="journalInterpretation" name="journalInterpretation" rows="6" required maxlength="4000" placeholder="记录事实、步骤、当时的判断与不确定处"></textarea>`, "field--ruled")}
</div>
${fold("后来结果 · 标签 · 提醒 · 照片", html`<div class="spread__side">${later()}</div>`, { cls: "diary__more", open: true })}
<div class="acts diary__save"><p class="practice-status" id="journalStatus" role="status">${WRITING}</p><button class="btn btn--seal">保存实践日志</button></div>
<p class="note diary__bound">日志与照片只保存在当前浏览器的 IndexedDB。保存时会附加当前档案、天象、月相与行星时快照；它们是复盘资料，不是效果证明。</p>
</form>`;

/** What can wait, or be left out. */
const later = () => html`${field(
  noted("后来结果", "可留空，复盘时再补"),
  html`<textarea id="journalOutcome" name="journalOutcome" rows="4" maxlength="4000" placeholder="后来实际发生了什么；哪些吻合，哪些没有"></textarea>`,
  "field--ruled",
)}
${field("标签", html`<input id="journalTags" name="journalTags" maxlength="160" placeholder="用逗号分隔，例如：月相, 梦">`)}
${field("复盘提醒", html`<input id="journalReviewAt" name="journalReviewAt" type="datetime-local">`)}
<div class="field"><label class="field__label" for="journalPhotos">${noted("照片", "最多 4 张，每张不超过 12MB")}</label>
<div class="prints"><span class="prints__chosen" id="journalPrints"></span><label class="prints__add"><input id="journalPhotos" name="journalPhotos" type="file" accept="image/*" multiple></label></div></div>
<div class="field"><span class="field__label">自定义字段</span><div id="journalCustomFields"></div><button class="btn" id="addJournalField" type="button">添加字段</button></div>`;
