import { html } from "../../../ui/html.ts";
import { openModal } from "../frame/modal.ts";
import { moduleView } from "../frame/modules.ts";
import type { Room } from "../frame/room.ts";

export const altar: Room = {
  view: () => moduleView(html`<button class="btn btn--gold" type="button" data-action="altar-3d">进入圣坛 3D</button>`),
  actions: { "altar-3d": openAltar3D },
};

/** The altar page over the whole window. It ends, and frees its scene, when the dialog takes its frame away. */
function openAltar3D(): void {
  openModal({
    kicker: "ALTARE · 原站圣坛",
    title: "圣坛",
    full: true,
    bookPortal: true,
    altarFrame: true,
    body: html`<button class="altar-back" type="button" data-modal-close aria-label="返回">← 返回</button>
<iframe class="altar-frame" title="原站圣坛" src="altar/index.html"></iframe>`,
  });
}
