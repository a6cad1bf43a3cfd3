/*
 * Holds the markup of the psalm room: the panel with the name field, and the result of one
 * calculation. It computes nothing of the psalm itself, but lays out the letters, total and number
 * it is given. The ids are the agreement with the room's code, which finds the field, status line,
 * result area and verse elements by them.
 */
import type { PsalmTalismanResult } from "../../../contract/psalms.ts";
import { traditionalUse } from "../../../core/psalms/text.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { field, fold, pageHead } from "../../../ui/parts.ts";

export function panelHTML(): Markup {
  // `aria-describedby` points to the status line, so an error written there is also announced as
  // the description of the field.
  const name = html`<input id="pslName" maxlength="100" autocomplete="off" autocapitalize="off" spellcheck="false" dir="auto" placeholder="例如 מיכאל 或 Zevaved" aria-describedby="pslStatus">`;
  return html`<div class="leaf">
${pageHead({ level: 2, kicker: "PSALMUS TALISMANICUS · MISPAR GADOL", title: html`个人护符<em>诗篇</em>`, index: "只需姓名 · 自动计算" })}
<div class="tools leaf__wide">${field("希伯来姓名或已确认拉丁拼写", name)}<button class="btn btn--gold" id="pslCalc" type="button">计算护符诗篇</button><button class="link" id="pslUseGuardian" type="button" disabled>使用当前守护天使名</button></div>
<p class="status" id="pslStatus" role="status">正在读取默认姓名…</p>
<div class="leaf" id="pslResult" hidden></div>
<p class="talisman__note">只统计希伯来辅音，终形字母按普通值计算。拉丁名可按规则音译；中文姓名须先填写自己确认的无声调拼音，程序不会猜多音字。</p>
</div>`;
}

export function calculationHTML({ hebrew, steps, total, psalmId, method, modern }: PsalmTalismanResult): Markup {
  // The plus sign stands before each letter except the first, so three letters get two signs.
  // `bdi` keeps each Hebrew letter from disturbing the order of its sign and number.
  const letters = steps.map(
    ({ character, value }, index) =>
      html`${index > 0 && html`<i aria-hidden="true">+</i>`}<b><bdi lang="he">${character}</bdi><i class="sum__is" aria-hidden="true">=</i>${value}</b>`,
  );
  // The wording follows the `modern` flag alone and does not compare the total again. With a total
  // of 101, the flag unset and psalm 101, the text names 101 both times.
  const rule = modern
    ? `原始总数 ${total} 超出《诗篇》150 篇上限。本结果依原站规则采用现代回落算法，不属于Ceranus时代的原生数学流程。`
    : `总数 ${total} 位于 1–150，直接与第 ${psalmId} 篇对应；该分支符合附件所列的文艺复兴赫尔墨斯护符路径。`;
  // The source line and the verses start with waiting texts, which are replaced when loading ends,
  // by the psalm or by a failure message.
  return html`<div class="leaf__margin"><small>对应诗篇</small><p class="numeral">${psalmId}</p><small>${method}</small></div>
<div class="talisman"><p class="talisman__letters" lang="he" dir="rtl">${hebrew}</p>
<div class="sum" dir="rtl"><p role="group" aria-label="逐个希伯来辅音数值">${letters}</p><p dir="ltr">总数值 S = <strong>${total}</strong></p></div></div>
<div class="leaf__plate talisman__notes"><article><h3>规则说明</h3><p>${rule}</p></article><article><h3>传统用途</h3><p>${traditionalUse(psalmId)}</p></article></div>
<article class="scripture" aria-label="对应正文"><p class="caps marginal">PSALMUS</p><h3 class="section-title" id="pslTextTitle">第 ${psalmId} 篇</h3><small id="pslTextSource">正在载入 1919 年《国语和合译本》正文…</small>
<div class="verses" id="pslText">正在载入对应诗篇正文…</div></article>
${fold(
  "查看文献边界与正文来源",
  html`<p>Mispar Gadol 计数与 1–150 的直接匹配列为原典路径；大于 150 的数字根、最大约数、取模回落属于现代兼容扩展。中文汉字没有原生 Gematria，拼音再音译也属于现代兼容扩展，拼写变化会改变结果。</p>
<p>正文采用 1919 年《国语和合译本·诗篇》，按马索拉文本／新教 1–150 编号整理；字用今天的简体，标点也是今天的。</p>`,
)}`;
}
