/*
 * Builds the feedback dialog as static markup, closed until a caller opens it by its id. The form
 * leaves native validation off, so an empty issue text does not hold back its submit event.
 */
import { html, type Markup } from "../../../../ui/html.ts";
export function feedbackDialog(): Markup {
  // The cancel button needs its explicit type: a button inside a form submits it by default.
  return html`<dialog class="feedback" id="feedbackDialog" aria-modal="true" aria-labelledby="feedbackTitle">
<form class="form" id="feedbackForm" novalidate>
<h2 class="section-title" id="feedbackTitle">异常反馈</h2>
<p>请写下是哪项功能、做了哪些步骤、看到了什么。不要填写出生资料。</p>
<label class="field"><span class="field__label">问题说明</span><textarea id="feedbackIssue" rows="7" maxlength="1500"></textarea></label>
<label class="field"><span class="field__label">联系方式（可选）</span><input id="feedbackContact" maxlength="80" placeholder="QQ、邮箱或其他可联系信息" autocomplete="off"></label>
<p class="status" id="feedbackStatus" role="status"></p>
<p class="panel__actions"><button class="btn" id="feedbackClose" type="button">取消</button><button class="btn btn--gold" id="feedbackSubmit" type="submit">提交反馈</button></p>
</form>
</dialog>`;
}
