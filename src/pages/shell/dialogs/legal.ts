import { esc } from "../../../ui/esc.ts";
import { kesh } from "../content.ts";
import { openModal } from "../modal.ts";

/** The usage statement; readable before entering and after. */
export function legalModal(): void {
  const { title, updated, intro, sections } = kesh().legal;
  openModal({
    kicker: "DECLARATIO · 使用声明",
    title,
    sub: `更新于 ${updated} · ${intro}`,
    body: sections.map(({ h, p }) => `<h3>${esc(h)}</h3><p>${esc(p)}</p>`).join(""),
    footer: `<button class="btn btn--gold" type="button" data-modal-close>我已了解</button>`,
  });
}
