import { sentenceOf } from "../../../ui/arrive.ts";
import { html } from "../../../ui/html.ts";
import { field } from "../../../ui/parts.ts";
import { $, $$, offerAgain } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { openLater, openModal } from "../frame/modal.ts";
import { toast } from "../frame/toast.ts";
import { loadRecordsData } from "./list.ts";

/** What was written and not saved, by field: a slip beside the dialog or a turned page closes it too. */
let draft: Record<string, string> = {};

function keepDraft(fields: readonly HTMLInputElement[]): void {
  draft = Object.fromEntries(fields.map(({ id, value }) => [id, value]));
}

/** Opens the form for a new entry, as soon as the engine has named the kinds of entries. */
export function practiceFormModal(): void {
  openLater({
    load() {
      const bridge = engineBridge();
      if (!bridge) throw new Error("日志模块未载入");
      return bridge.practiceTemplates();
    },
    show: showForm,
    failed: "日志模块未载入",
  });
}

function showForm(templates: Record<string, string>): void {
  const options = Object.entries(templates).map(([key, name]) => html`<option value="${key}">${name}</option>`);
  const close = openModal({
    kicker: "JOURNAL · 原站 IndexedDB",
    title: "新增实践日志",
    sub: "写入原站同一份本机日志库；不经过服务器。",
    body: html`<p class="status form-msg" id="prStatus" role="status"></p><div class="form">
${field("类型", html`<select id="prTemplate">${options}</select>`)}
${field("标题", html`<input id="prTitle" maxlength="80" placeholder="一句话标题">`)}
${field("观察 / 解释 / 过程", html`<textarea id="prInterpretation" rows="5" maxlength="4000"></textarea>`)}
${field("结果（可后补）", html`<textarea id="prOutcome" rows="3" maxlength="4000"></textarea>`)}
${field("标签（逗号分隔）", html`<input id="prTags" maxlength="200">`)}
${field("复盘日期（可选）", html`<input id="prReview" type="date">`)}</div>`,
    footer: html`<button class="btn" type="button" id="prCancel" data-modal-close>取消</button><button class="btn btn--gold" type="button" id="prSave">保存日志</button>`,
    onMount(root) {
      const fields = $$<HTMLInputElement>(".form :is(input, select, textarea)", root);
      for (const field of fields) field.value = draft[field.id] || field.value;
      draft = {};
      const button = $<HTMLButtonElement>("#prSave", root)!;
      button.addEventListener("click", () => save(root, close, fields));
      $("#prCancel", root)!.addEventListener("click", () => {
        for (const field of fields) field.value = "";
      });
      return () => {
        if (!button.disabled) keepDraft(fields); // else it is being saved
      };
    },
  });
}

async function save(root: HTMLElement, close: () => void, fields: readonly HTMLInputElement[]): Promise<void> {
  const button = $<HTMLButtonElement>("#prSave", root)!;
  const status = $("#prStatus", root)!;
  const value = (id: string) => $<HTMLInputElement>(`#${id}`, root)!.value;
  button.disabled = true;
  delete status.dataset.state;
  status.textContent = "正在写入原站日志库…";
  try {
    await engineBridge()!.practiceSave({
      template: value("prTemplate"),
      title: value("prTitle"),
      interpretation: value("prInterpretation"),
      outcome: value("prOutcome"),
      tags: value("prTags"),
      reviewAt: value("prReview"),
    });
    close();
    toast("实践日志已保存");
    loadRecordsData();
  } catch (error) {
    offerAgain(button);
    if (!button.closest(".is-open")) keepDraft(fields); // the dialog was closed meanwhile
    status.dataset.state = "error";
    status.textContent = sentenceOf(error, "保存失败");
  }
}
