/*
 * Shows a feedback form whose send button only checks that a description was written, then closes
 * the dialog and shows a toast.
 */
import { html } from "../../../ui/html.ts";
import { field } from "../../../ui/parts.ts";
import { $ } from "../frame/dom.ts";
import { closeButton } from "../frame/markup.ts";
import { closeModal, openModal } from "../frame/modal.ts";
import { toast } from "../frame/toast.ts";

/** A form that sends nothing, and says so. */
export function feedbackModal(): void {
  openModal({
    kicker: "NUNTIUS",
    title: "异常反馈",
    sub: "请说明功能、操作步骤与画面现象；不要填写档案内容等私人信息。",
    body: html`<div class="form">
${field("问题说明", html`<textarea id="fbText" rows="5" placeholder="例如：进入功能页后，切换第三卷时 3D 封面没有更新。"></textarea>`, "field--wide")}
${field("联系方式（可选）", html`<input id="fbContact" autocomplete="off" placeholder="仅用于售后与问题定位">`, "field--wide")}
</div>`,
    footer: html`${closeButton("取消", "btn btn--ghost")}<button class="btn btn--gold" type="button" id="fbSend">提交</button>`,
    onMount(root) {
      $("#fbSend", root)!.addEventListener("click", () => {
        // A description of blanks alone counts as empty. The dialog then stays open beneath the
        // toast, so what was typed into the contact field is not lost.
        const described = $<HTMLTextAreaElement>("#fbText", root)!.value.trim() !== "";
        if (described) closeModal();
        toast(described ? "反馈已记录（演示，不会上传）" : "请先填写问题说明");
      });
    },
  });
}
