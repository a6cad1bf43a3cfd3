/*
 * Builds the dialog for a new journal entry, keeps unsaved writing and hands the finished texts to
 * the engine bridge. The engine's kinds of entries are loaded first, because they become the
 * options of the form. On mounting, the inputs are gathered into one map keyed by entry field, and
 * filling, draft keeping, saving and error marking all go through that map. A successful save
 * closes the dialog and reloads the list; a failed one gives the form back with its texts.
 */
import type { PracticeEntryInput, Refusal } from "../../../contract/journal.ts";
import { refuse } from "../../../core/journal/entry.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { field } from "../../../ui/parts.ts";
import { $, offerAgain } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { openLater, openModal } from "../frame/modal.ts";
import { toast } from "../frame/toast.ts";
import { keepWriting, send, unsavedTexts } from "./drafts.ts";
import { loadRecordsData } from "./list.ts";

/**
 * Ties each entry field to the id of its control in formHTML. The two must change together:
 * onMount looks up every id here and takes it for granted that the control exists.
 */
const FIELDS = {
  template: "prTemplate",
  title: "prTitle",
  interpretation: "prInterpretation",
  outcome: "prOutcome",
  tags: "prTags",
  reviewAt: "prReview",
} as const satisfies Record<keyof PracticeEntryInput, string>;

type Controls = Record<keyof PracticeEntryInput, HTMLInputElement>;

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

function showForm(templates: Readonly<Record<string, string>>): void {
  const close = openModal({
    kicker: "JOURNAL · 原站 IndexedDB",
    title: "新增实践日志",
    sub: "写入原站同一份本机日志库；不经过服务器。",
    wide: true,
    body: formHTML(templates),
    footer: html`<p class="status form-msg" id="prStatus" role="status"></p><button class="btn" type="button" id="prCancel" data-modal-close>取消</button><button class="btn btn--seal" type="button" id="prSave">保存日志</button>`,
    onMount(root) {
      const entries = Object.entries(FIELDS).map(([name, id]) => [name, $(`#${id}`, root)!]);
      const controls: Controls = Object.fromEntries(entries);
      const unsaved = unsavedTexts();
      // A kept text wins, but an empty or absent one leaves the control as it was built, so the
      // kind select stays on its first option instead of being set to a blank value.
      for (const [name, control] of Object.entries(controls)) control.value = unsaved[name] || control.value;
      $(".form", root)!.addEventListener("input", () => keepWriting(textsOf(controls)));
      $("#prSave", root)!.addEventListener("click", () => save(root, close, controls));
      $("#prCancel", root)!.addEventListener("click", () => keepWriting());
    },
  });
}

function formHTML(templates: Readonly<Record<string, string>>): Markup {
  const options = Object.entries(templates).map(([key, name]) => html`<option value="${key}">${name}</option>`);
  return html`<div class="form form--spread">
<div class="spread__side"><div class="form__line form__line--kind">
${field("类型", html`<select id="prTemplate">${options}</select>`)}
${field("标题", html`<input id="prTitle" maxlength="80" placeholder="一句话标题" autocomplete="off">`)}</div>
${field("观察 / 解释 / 过程", html`<textarea id="prInterpretation" rows="5" maxlength="4000"></textarea>`, "field--ruled")}</div>
<div class="spread__side">${field("结果（可后补）", html`<textarea id="prOutcome" rows="3" maxlength="4000"></textarea>`, "field--ruled")}
${field("标签（逗号分隔）", html`<input id="prTags" maxlength="200" autocomplete="off">`)}
${field("复盘日期（可选）", html`<input id="prReview" type="date">`)}</div></div>`;
}

function textsOf(controls: Controls): Record<keyof PracticeEntryInput, string> {
  const texts = Object.entries(controls).map(([name, { value }]) => [name, value]);
  return Object.fromEntries(texts);
}

async function save(root: HTMLElement, close: () => void, controls: Controls): Promise<void> {
  const button = $<HTMLButtonElement>("#prSave", root)!;
  const form = $(".form", root)!;
  const status = $("#prStatus", root)!;
  // Taken once, before sending, so that the bridge and the draft keeping in send work with the
  // same texts.
  const written = textsOf(controls);
  // Asked anew at each call, since the dialog may be closed while the save is still under way.
  const isOpen = () => Boolean(button.closest(".is-open"));
  // Nobody goes on writing in what is about to close.
  form.inert = button.disabled = true;
  delete status.dataset.state;
  status.textContent = "正在写入原站日志库…";
  try {
    // A half-filled date reads as an empty value, so without this check it would be saved as if no
    // date had been given.
    if (controls.reviewAt.validity.badInput) refuse("reviewAt", "复盘日期还没有填完整");
    await send(written, () => engineBridge()!.practiceSave(written), isOpen);
    close();
    toast("实践日志已保存");
    loadRecordsData();
  } catch (error) {
    const sentence = sentenceOf(error, "保存失败");
    // With the dialog gone its status line is out of sight, so the failure is told in a toast. The
    // final full stop is cut because the template adds its own: “保存失败。” would otherwise end in
    // two.
    if (!isOpen()) toast(`${sentence.replace(/。$/, "")}。写下的内容还在“新增日志”里。`);
    form.inert = false;
    offerAgain(button);
    status.dataset.state = "error";
    status.textContent = sentence;
    for (const [name, control] of Object.entries(controls)) {
      // Writes "true" on the field the refusal names and "false" on the others, which also clears
      // the mark of an earlier attempt. An error without a field marks nothing.
      control.ariaInvalid = String(name === (error as Refusal | null)?.field);
    }
  }
}
