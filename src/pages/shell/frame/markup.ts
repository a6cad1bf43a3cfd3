import { html, type Markup } from "../../../ui/html.ts";
import { state } from "./state.ts";

/** The button at a dialog's foot that only closes it. */
export const closeButton = (label = "关闭", cls = "btn btn--gold"): Markup =>
  html`<button class="${cls}" type="button" data-modal-close>${label}</button>`;

/** The buttons that choose a part of a tab; the chosen one is kept in `state.seg`. */
export function segHTML(tab: string, items: readonly { key: string; label: string }[]): Markup {
  return html`<div class="seg" role="group" aria-label="内容分区">${items.map(
    ({ key, label }) =>
      html`<button class="seg__btn" type="button" data-seg="${key}" aria-pressed="${String(state.seg[tab] === key)}">${label}</button>`,
  )}</div>`;
}
