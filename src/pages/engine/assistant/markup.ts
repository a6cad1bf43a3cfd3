/*
 * Builds the markup of the launcher and its dialog: three wishes, a question form, places for
 * results and a fold with notes. Nothing is wired here. The other modules find the parts by id,
 * class or data attribute, so these names are a contract with them. Limits and the example
 * question come from shared constants, which keeps the text box in step with the rest.
 */
import { READING_LIMITS } from "../../../contract/assistant.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { field, fold } from "../../../ui/parts.ts";
import { EXAMPLES } from "./examples.ts";

/**
 * Each entry becomes one list item in the fold at the end of the dialog. They make promises about
 * what is read and sent, so a change to the reading rules may have to be told here too.
 */
const NOTES = [
  "点击“我要详细解读”才润色；在那之前，页面上全是程序自己的文字。解读以后，原文也一直留着。",
  "送出以前，会换掉已保存的姓名、出生日期、地名，以及邮箱、电话和证件号这些常见格式。别的私人细节未必认得出来，请不要写进问题里。",
  "表单、恢复码、档案列表、私人日记和圣坛愿望从不读取。",
  "本站不保存问题原文；回答加密存放三十天，只有同一页文字和同一个问题才能取回。第三方服务怎样处理收到的文字，以它自己的说明为准。",
  "每个问题单独回答，不带上之前的对话。",
  "切换档案时，旧回答和没发送的问题会清空。",
  "清单上打的勾只在当前页面有效。",
  "AI 写的内容可能有错。服务用不了的时候，程序原文照常可读。",
];

const drawing = (path: string) =>
  html`<svg class="ico" viewBox="0 0 24 24" aria-hidden="true" focusable="false"><path d="${path}"/></svg>`;

/**
 * The name is given as markup because it holds a whole attribute, an id or a data-michael-tool, by
 * which holdButtons finds the button. The label's span has to stay the first child, since
 * nameExplain writes into it.
 */
const wish = (name: Markup, label: string) =>
  html`<button class="letter__wish" type="button" ${name}><span>${label}</span>${drawing("M3 12h17.5M14.5 6l6 6-6 6")}</button>`;

/** A seal at the edge of the page, and the letter above it. */
export function assistantMarkup(): Markup {
  // The header's tabindex lets it take the arrow keys that move the dialog. The mark
  // data-michael-ui keeps the dialog's own words out of what is read from the page. The send
  // button has no type and therefore submits the form, while the others are plain buttons.
  return html`<button class="familiar" id="zevavedLauncher" type="button" aria-haspopup="dialog" aria-expanded="false" aria-label="打开 michael，解读与提问；可拖动，方向键移动，Home 复位" title="点击打开；按住六芒星可拖动，位置会保留"><svg viewBox="0 0 24 24" aria-hidden="true"><path d="M12 1.5 21.1 17.2H2.9ZM12 22.5 2.9 6.8H21.1Z"/></svg><b lang="la">zevaved</b></button>
<dialog class="letter" id="zevavedDialog" aria-labelledby="zevavedTitle" data-michael-ui>
<header class="letter__head zevaved-dialog-header" tabindex="0" role="group" aria-label="拖动 michael 窗口；键盘方向键移动，Home 复位"><h2 class="letter__name" id="zevavedTitle" lang="la">zevaved</h2><small>拖动这里移动窗口 · 陪你读懂各模块</small><button class="modal__close" id="zevavedClose" type="button" aria-label="收起 michael">${drawing("M5 5l14 14M19 5 5 19")}</button></header>
<div class="letter__body">
<p>哪里没读懂，可以问我。我只解释已有内容，不替你做决定。</p>
<p class="letter__note">点击解读或发送问题时，相关文字才会交给第三方 AI 服务处理；请不要填写隐私。</p>
<section><h3 class="field__label">想让我怎么帮你？</h3>
<div class="letter__wishes">${wish(html`id="zevavedExplain"`, "我要详细解读")}${wish(html`data-michael-tool="digest"`, "帮我抓重点")}${wish(html`data-michael-tool="actions"`, "整理行动清单")}</div>
<div class="letter__points" id="zevavedToolsResult" data-michael-ui></div>
<p class="letter__note" id="fortuneAiStatus" role="status">详细解读完成后，会收起窗口并带你去看正文；未点击时不调用 AI。</p>
<p class="letter__note" id="zevavedExplainStatus" role="status">一次整理一份，保存过的内容可直接再看。</p></section>
<section aria-labelledby="zevavedAskTitle"><h3 class="field__label" id="zevavedAskTitle">或者，问问我</h3>
<form class="letter__ask" id="zevavedQuestionForm">
${field("你想问什么？", html`<textarea id="zevavedQuestion" maxlength="${READING_LIMITS.typed}" rows="3" required placeholder="${EXAMPLES.page}"></textarea>`, "field--ruled")}
<div class="letter__act"><p class="letter__note" id="zevavedQuestionStatus" role="status">等这次回答完成，再问下一件事。</p><button class="btn btn--seal" id="zevavedAsk">发送</button></div>
</form>
<div id="zevavedAnswers" aria-live="polite"></div></section>
<p class="letter__note" id="zevavedScope">可以问已生成的占卜、星盘和打开的书页；日记与圣坛愿望从不读取。</p>
${fold("详细解读与隐私说明", html`<ul class="letter__notes">${NOTES.map((note) => html`<li>${note}</li>`)}</ul>`)}
</div>
</dialog>`;
}
