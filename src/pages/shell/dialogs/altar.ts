import { openModal } from "../modal.ts";

/** The altar page over the whole window. It ends, and frees its scene, when the dialog takes its frame away. */
export function openAltar3D(): void {
  openModal({
    kicker: "ALTARE · 原站圣坛",
    title: "圣坛",
    full: true,
    bookPortal: true,
    altarFrame: true,
    body: `<button class="altar-back" type="button" data-modal-close aria-label="返回">← 返回</button>
<iframe class="altar-frame" title="原站圣坛" src="altar/index.html"></iframe>`,
  });
}
