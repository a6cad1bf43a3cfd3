import type { PracticeEntrySummary } from "../../../contract/journal.ts";
import { esc } from "../../../ui/esc.ts";
import { $, offerAgain } from "../dom.ts";
import { engineBridge } from "../engine-bridge.ts";
import { openModal } from "../modal.ts";
import { state } from "../state.ts";
import { toast } from "../toast.ts";
import { fmtDate, reviewMoment } from "./dates.ts";
import { loadRecordsData, practiceLabel } from "./list.ts";

export function practiceDetailModal(id: string): void {
  const entry = state.practice?.find((one) => one.id === id);
  if (!entry) return;
  const close = openModal({
    kicker: "JOURNAL · 原站 IndexedDB",
    title: entry.title,
    sub: [practiceLabel(entry.template), fmtDate(entry.createdAt), entry.profileName].filter(Boolean).join(" · "),
    body: `<div class="record-text">${textHTML(entry)}</div>`,
    footer: `<button class="btn" type="button" data-modal-close>关闭</button><button class="btn" type="button" id="prDelete">删除</button>`,
    onMount(root) {
      const button = $<HTMLButtonElement>("#prDelete", root)!;
      button.addEventListener("click", () => remove(id, button, close));
    },
  });
}

function textHTML({ interpretation, outcome, tags, reviewAt }: PracticeEntrySummary): string {
  return [
    `<p>${esc(interpretation)}</p>`,
    outcome && `<h3>结果</h3><p>${esc(outcome)}</p>`,
    tags?.length && `<small>标签：${esc(tags.join(" · "))}</small>`,
    reviewAt && `<small>复盘日期：${fmtDate(reviewMoment(reviewAt))}</small>`,
  ]
    .filter(Boolean)
    .join("");
}

async function remove(id: string, button: HTMLButtonElement, close: () => void): Promise<void> {
  if (!confirm("删除这条实践日志？此操作不可撤销。")) return;
  button.disabled = true;
  try {
    await engineBridge()!.practiceRemove(id);
    close();
    toast("日志已删除");
    loadRecordsData();
  } catch (error) {
    offerAgain(button);
    toast((error as Error)?.message || "删除失败");
  }
}
