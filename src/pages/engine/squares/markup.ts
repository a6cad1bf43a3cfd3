/*
 * Builds the markup of the workbench: an introduction with its sources, the form, and the result
 * panel that waits hidden. Nothing is wired here. The element ids are the ones by which the form's
 * code and the result view find their places, so a changed id has to change there too. The names
 * in data-course-fields come from the same FieldGroup type as the table of methods, which lets the
 * type checker catch a misspelt group.
 */
import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import { PLANET_ORDER } from "../../../../content/squares/kameas.ts";
import { COURSE_CATALOG, COURSE_SOURCES } from "../../../../content/squares/methods.ts";
import { OPERATION_LABELS } from "../../../../content/squares/operations.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { field, select } from "../../../ui/parts.ts";
import { facts, fold, section } from "../frame/parts.ts";
import type { FieldGroup } from "./fields.ts";

export function courseSection(): Markup {
  return section(
    {
      id: "planetaryCourseSection",
      title: "幻方工具",
      label: "ARS KAMEARUM · COURSE LAB",
      badge: "可复算 · 有边界",
    },
    html`<p class="panel__note">只显示有资料可复核的方法：数字幻方与构造步骤属于传统层；希伯来路径必须输入明确 Unicode 字母；SATOR 只做固定对照；五字母护符明确标注现代推广。</p>
<p class="tags" role="group" aria-label="课程参考来源">${COURSE_SOURCES.map((source) => html`<span class="tag">${source}</span>`)}</p>
<div class="bench">${form()}${result()}</div>`,
  );
}

/** A part of the form that only some methods need. */
const group = (name: FieldGroup, content: Markup, hidden = true) =>
  html`<div data-course-fields="${name}"${hidden && html` hidden`}>${content}</div>`;

/**
 * The preset word also fixes the length: "SAMAL" makes an input of exactly five characters, "AO"
 * one of two. A preset of another length would change the rule along with it.
 */
const word = (id: string, value: string) =>
  html`<input id="${id}" minlength="${value.length}" maxlength="${value.length}" value="${value}" autocapitalize="characters" autocomplete="off" spellcheck="false">`;

/**
 * With novalidate the browser submits even when an input breaks its rules. The calculation then
 * accepts or refuses the values, and the rules on the inputs serve afterwards to find the ones to
 * mark. The groups for planet, operation and notation start out visible, which is what
 * numeric-square needs; updateCourseFields corrects this when another method is selected. The
 * button has no type and therefore submits the form.
 */
const form = () => html`<form class="bench__form" id="planetaryCourseForm" novalidate autocomplete="off">
${field(
  "文献方法",
  select(
    "planetaryCourseMethod",
    COURSE_CATALOG.map(({ id, label }) => [id, label] as const),
  ),
)}
<div class="bench__pair">${group(
  "planet",
  field(
    "行星",
    select(
      "planetaryCoursePlanet",
      PLANET_ORDER.map((planet) => [planet, PLANET_LABELS[planet]] as const),
    ),
  ),
  false,
)}${group("operation", field("方向变换", select("planetaryCourseOperation", Object.entries(OPERATION_LABELS))), false)}</div>
${group(
  "notation",
  field(
    "数字显示",
    select("planetaryCourseNotation", [
      ["arabic", "阿拉伯数字"],
      ["hebrew", "希伯来数字（1–99）"],
    ]),
  ),
  false,
)}
${group("letters", field("希伯来拼写", html`<input id="planetaryCourseHebrew" dir="rtl" lang="he" maxlength="40" spellcheck="false" placeholder="例如：אגיאל">`))}
${group("values", field("或直接输入数值", html`<input id="planetaryCourseValues" maxlength="120" placeholder="例如：1,3,10">`))}
${group("step", field("显示步骤（留空显示完整数据）", html`<input id="planetaryCourseStep" type="number" min="1" max="81" step="1" placeholder="例如：5">`))}
${group(
  "sator",
  field(
    "SATOR 查看模式",
    select("planetaryCourseSatorMode", [
      ["both", "原方与固定逆向"],
      ["original", "只看原方"],
      ["inverse", "只看固定逆向"],
    ]),
  ),
)}
${group("words", html`${field("第一个五字符词", word("planetaryCourseWordOne", "SAMAL"))}${field("第二个五字符词（中心字符相同）", word("planetaryCourseWordTwo", "TOMIM"))}`)}
${group("fillers", field("两个填充字符", word("planetaryCourseFillers", "AO")))}
<button class="btn btn--seal">运行文献方法</button>
<p class="practice-status" id="planetaryCourseStatus" role="status">请选择方法；每个结果都会显示来源模式与资料边界。</p>
</form>`;

/**
 * Stays hidden until a result has been written into it. The download button lies inside, so it can
 * be reached only while a result is on view. The figure is kept from screen readers, which find
 * the same grids as text in the matrix below it.
 */
const result = () => html`<div class="bench__result" id="planetaryCourseResult" hidden>
<div class="bench__head"><p class="caps">METHOD RESULT</p><h4 id="planetaryCourseResultTitle">—</h4><button class="btn" id="downloadPlanetaryCourseJson" type="button">下载 JSON</button></div>
<div class="bench__plates" id="planetaryCourseFigure" aria-hidden="true"></div>
<small id="planetaryCourseResultSummary"></small>
<pre id="planetaryCourseMatrix" dir="ltr"></pre>
${facts([
  ["用途", "planetaryCoursePurpose"],
  ["实现原理", "planetaryCoursePrinciple"],
  ["资料边界", "planetaryCourseBoundary"],
])}
${fold("查看完整数据与校验", html`<pre id="planetaryCourseAudit" dir="ltr"></pre>`)}
</div>`;
