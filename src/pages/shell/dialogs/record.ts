/*
 * Creates and deletes the short notes in state.records. Both paths change the list in memory first
 * and then write the whole list under STORE.records, before the page is drawn again. While the
 * dialog is open the chosen type lives in a closure variable, and the text fields are read from
 * the page only on saving.
 */
import { html } from "../../../ui/html.ts";
import { field } from "../../../ui/parts.ts";
import { dayText } from "../frame/dates.ts";
import { $, $$ } from "../frame/dom.ts";
import { closeButton } from "../frame/markup.ts";
import { closeModal, openModal } from "../frame/modal.ts";
import { type ShellRecord, state } from "../frame/state.ts";
import { STORE, writeJSON } from "../frame/storage.ts";
import { render, setTab } from "../frame/tabs.ts";
import { toast } from "../frame/toast.ts";

/** A short note of the shell's own, a lesson or a log, kept on this device. */
export function recordModal(kind?: string): void {
  // Anything but "log", a missing kind included, starts as a lesson. The type buttons change this
  // variable later, and saving reads it.
  let type: ShellRecord["type"] = kind === "log" ? "log" : "lesson";
  const choice = (value: ShellRecord["type"], label: string) =>
    html`<button class="seg__btn" type="button" data-rec-type="${value}" aria-pressed="${String(type === value)}">${label}</button>`;
  openModal({
    kicker: "MEMORIA · 新增",
    title: type === "log" ? "新增日志" : "新增错题",
    sub: "内容只保存在手机本机，可随时删除。",
    body: html`<div class="seg" role="group" aria-label="记录类型">${choice("lesson", "错题")}${choice("log", "日志")}</div>
<div class="form">
${field("标题", html`<input id="recTitle" maxlength="80" placeholder="一句话说明这条记录">`, "field--wide")}
${field("内容", html`<textarea id="recBody" rows="5" placeholder="写发生了什么、当时的想法与感受；不需要写得很完整。"></textarea>`, "field--wide")}
${field("标签（用空格分隔）", html`<input id="recTags" placeholder="例如：睡眠 工作 复盘">`, "field--wide")}
</div>`,
    footer: html`${closeButton("取消", "btn btn--ghost")}<button class="btn btn--gold" type="button" id="recSave">保存到本机</button>`,
    onMount(root) {
      const title = $<HTMLInputElement>("#recTitle", root)!;
      for (const button of $$("[data-rec-type]", root)) {
        button.addEventListener("click", () => {
          type = button.dataset.recType as ShellRecord["type"];
          // The choice is shown by aria-pressed, so the other buttons are reset in the same pass
          // and exactly one stays pressed.
          for (const other of $$("[data-rec-type]", root)) other.setAttribute("aria-pressed", String(other === button));
          title.focus();
        });
      }
      $("#recSave", root)!.addEventListener("click", () => {
        // A title of blanks is refused before anything is stored; body and tags may stay empty.
        if (!title.value.trim()) {
          toast("请先写一个标题");
          title.focus();
          return;
        }
        const now = new Date();
        // New notes go to the front of the list. The id is built from the clock in milliseconds
        // and is what deleteRecord compares later.
        state.records.unshift({
          id: `r${now.getTime()}`,
          type,
          title: title.value.trim(),
          body: $<HTMLTextAreaElement>("#recBody", root)!.value.trim(),
          tags: tagsIn($<HTMLInputElement>("#recTags", root)!.value),
          date: dayText(now),
        });
        writeJSON(STORE.records, state.records);
        closeModal();
        if (state.tab === "records") render();
        else setTab("records");
        toast("已保存到本机");
      });
    },
  });
}

/** Takes a note away for good. */
export function deleteRecord(id: string | undefined): void {
  // This puts a new array in place of the old one, so a reference taken earlier still holds the
  // deleted note.
  state.records = state.records.filter((record) => record.id !== id);
  writeJSON(STORE.records, state.records);
  render();
  toast("已删除本机记录");
}

/** At most five tags, parted by blanks or commas. */
function tagsIn(text: string): string[] {
  // A run of blanks and Latin or Chinese commas is one break. ",a b，c," splits into "", a, b, c,
  // ""; the empty ends are dropped before the cut, so they take none of the five places.
  return text
    .split(/[\s,，]+/)
    .filter(Boolean)
    .slice(0, 5);
}
