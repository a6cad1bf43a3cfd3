import { html } from "../../../ui/html.ts";
import { kesh } from "../frame/content.ts";
import { closeButton } from "../frame/markup.ts";
import { openModal } from "../frame/modal.ts";
import { latinOf, slotsOf } from "./markup.ts";

/** One feature place of a volume; the first one when the volume has none of that number. */
export function slotModal(volumeIndex: number, slotNo: string): void {
  const volume = kesh().volumes[volumeIndex];
  if (!volume) return;
  const slots = slotsOf(volume);
  const slot = slots.find(({ no }) => no === slotNo) ?? slots[0];
  if (!slot) return;
  openModal({
    kicker: `${volume.roman} · ${latinOf(volume)}`,
    title: slot.name,
    sub: `功能槽位 · SLOT ${slot.no} · 占位`,
    body: html`<p>${slot.desc}</p>
<h3>接入建议</h3><p>这里是占位，真正的页面写好后挂在这个槽位上。</p>
<h3>3D 封面位</h3><p>分卷封面为模型留有容器；模型载入失败时，显示静态封面。</p>`,
    footer: closeButton(),
  });
}
