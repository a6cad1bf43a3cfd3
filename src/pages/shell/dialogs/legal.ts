/*
 * Fills a dialog from the legal part of the site content, read at each opening: title, date and
 * introduction form the head, and each section a heading with one paragraph.
 */
import { html } from "../../../ui/html.ts";
import { kesh } from "../frame/content.ts";
import { closeButton } from "../frame/markup.ts";
import { openModal } from "../frame/modal.ts";

/** The usage statement; readable before entering and after. */
export function legalModal(): void {
  const { title, updated, intro, sections } = kesh().legal;
  openModal({
    kicker: "DECLARATIO · 使用声明",
    title,
    sub: `更新于 ${updated} · ${intro}`,
    body: html`${sections.map(({ h, p }) => html`<h3>${h}</h3><p>${p}</p>`)}`,
    footer: closeButton("我已了解"),
  });
}
