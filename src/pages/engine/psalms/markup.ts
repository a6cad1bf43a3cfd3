/*
 * Builds the fixed markup of the psalm section: a name form, a status line and a result block that
 * starts hidden. The empty elements in that block are filled by id from the psalm view, so an id
 * changed here has to change there as well.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { section, status } from "../frame/parts.ts";

/**
 * The guardian button is of type button, so a click on it runs its own listener and doesn't submit
 * the form.
 */
export function psalmSection(): Markup {
  return section(
    { id: "psalmTalismanSection", title: "个人护符诗篇", label: "PSALMUS TALISMANICUS" },
    html`<p>只计算希伯来辅音，词尾字母按普通数值计算；中文姓名请先输入自己确认的拼音。</p>
<form class="form" id="psalmTalismanForm">
<label class="field"><span class="field__label">希伯来姓名或已确认的拉丁拼写</span><input id="psalmNameInput" maxlength="100" placeholder="例如：מיכאל 或 Zevaved" autocomplete="off" dir="auto"></label>
<p class="panel__actions"><button class="btn" id="useGuardianPsalmName" type="button">使用当前守护天使名</button><button class="btn btn--gold" type="submit">计算护符诗篇</button></p>
</form>
${status("psalmTalismanStatus", "等待输入姓名。")}
<div id="psalmTalismanResult" hidden>
<div class="talisman">
<p class="talisman__number"><b id="psalmId"></b><span id="psalmMethod"></span></p>
<p id="psalmHebrewName" dir="rtl" lang="he"></p>
<p id="psalmBreakdown"></p>
<p id="psalmTotal"></p>
</div>
<p id="psalmRuleNote"></p>
<p id="psalmTraditionalUse"></p>
<h4 id="psalmTextTitle"></h4>
<small id="psalmTextSource"></small>
<div class="verses" id="psalmText"></div>
</div>`,
  );
}
