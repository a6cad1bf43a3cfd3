import { esc } from "../../../ui/esc.ts";
import { kesh } from "../content.ts";
import { openModal } from "../modal.ts";

export function directoryModal(): void {
  const entries = kesh().directory.map(
    ({ head, items }) =>
      `<p class="directory__head">${esc(head)}</p>${items
        .map(
          ([place, label]) =>
            `<button class="directory__link" type="button" data-nav="${esc(place)}">${esc(label)}</button>`,
        )
        .join("")}`,
  );
  openModal({
    kicker: "INDEX · 目录",
    title: "目录",
    sub: "快速跳到任意分区或功能卷。",
    body: `<div class="directory">${entries.join("")}</div>`,
  });
}
