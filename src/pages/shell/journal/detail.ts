/*
 * Opens a dialog on one journal entry and deletes the entry on request. The entry comes from the
 * list held in state.practice, so that list must be loaded first; remove works through the engine
 * and then loads the list again.
 */
import type { PracticeEntrySummary } from "../../../contract/journal.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { $, offerAgain } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { closeButton } from "../frame/markup.ts";
import { openModal } from "../frame/modal.ts";
import { state } from "../frame/state.ts";
import { toast } from "../frame/toast.ts";
import { fmtDate, reviewMoment } from "./dates.ts";
import { loadRecordsData, practiceLabel } from "./list.ts";

export function practiceDetailModal(id: string): void {
  const entry = state.practice?.find((one) => one.id === id);
  // A list not yet loaded, or an entry no longer in it, opens nothing.
  if (!entry) return;
  const close = openModal({
    kicker: "JOURNAL · 原站 IndexedDB",
    title: entry.title,
    sub: [practiceLabel(entry.template), fmtDate(entry.createdAt), entry.profileName].filter(Boolean).join(" · "),
    body: html`<div class="record-text">${textsOf(entry)}</div>`,
    footer: html`<button class="btn btn--quiet" type="button" id="prDelete">删除</button>${closeButton("关闭", "btn")}`,
    onMount(root) {
      const button = $<HTMLButtonElement>("#prDelete", root)!;
      // close is read at the click, when openModal has long returned it, and not while onMount
      // runs.
      button.addEventListener("click", () => remove(id, button, close));
    },
  });
}

function textsOf({ interpretation, outcome, tags, reviewAt }: PracticeEntrySummary): Markup {
  // An empty list of tags is still truthy, hence the test of its length.
  return html`<p>${interpretation}</p>${outcome && html`<h3>结果</h3><p>${outcome}</p>`}${
    tags?.length ? html`<small>标签：${tags.join(" · ")}</small>` : ""
  }${reviewAt && html`<small>复盘日期：${fmtDate(reviewMoment(reviewAt))}</small>`}`;
}

async function remove(id: string, button: HTMLButtonElement, close: () => void): Promise<void> {
  if (!confirm("删除这条实践日志？此操作不可撤销。")) return;
  button.disabled = true;
  try {
    // The dialog closes after the engine has deleted the entry; on failure it stays open with the
    // text.
    await engineBridge()!.practiceRemove(id);
    close();
    toast("日志已删除");
    loadRecordsData();
  } catch (error) {
    offerAgain(button);
    toast(sentenceOf(error, "删除失败"));
  }
}
