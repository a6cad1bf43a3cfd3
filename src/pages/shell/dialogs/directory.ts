/*
 * Builds a dialog of jump links from the site content: each directory group becomes a heading
 * followed by its buttons, and each button carries its target in data-nav.
 */
import { html } from "../../../ui/html.ts";
import { kesh } from "../frame/content.ts";
import { openModal } from "../frame/modal.ts";

export function directoryModal(): void {
  const entries = kesh().directory.map(
    ({ head, items }) =>
      html`<p class="directory__head">${head}</p>${items.map(
        ([place, label]) => html`<button class="directory__link" type="button" data-nav="${place}">${label}</button>`,
      )}`,
  );
  openModal({
    kicker: "INDEX · 目录",
    title: "目录",
    sub: "快速跳到任意分区或功能卷。",
    body: html`<div class="directory">${entries}</div>`,
  });
}
