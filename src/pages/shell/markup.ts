import { esc } from "../../ui/esc.ts";
import { state } from "./state.ts";

export function pad2(n: number): string {
  return n < 10 ? `0${n}` : String(n);
}

export function sectionHead(title: string, note?: string): string {
  return `<div class="section-head"><h2 class="section-title">${esc(title)}</h2>${
    note ? `<span class="section-note">${esc(note)}</span>` : ""
  }</div>`;
}

/** One row of a table of named values; both texts are markup. */
export function kvRow(key: string, value: string): string {
  return `<div class="kv__row"><dt class="kv__k">${key}</dt><dd class="kv__v">${value}</dd></div>`;
}

export function statHTML(value: unknown, key: string): string {
  return `<div class="stat" data-reveal><b class="stat__v num">${esc(value)}</b><span class="stat__k">${esc(key)}</span></div>`;
}

/** The buttons that choose a part of a tab; the chosen one is kept in `state.seg`. */
export function segHTML(tab: string, items: readonly { key: string; label: string }[]): string {
  return `<div class="seg" role="group" aria-label="内容分区">${items
    .map(
      ({ key, label }) =>
        `<button class="seg__btn" type="button" data-seg="${esc(key)}" aria-pressed="${state.seg[tab] === key}">${esc(label)}</button>`,
    )
    .join("")}</div>`;
}

/** The head of a page. `title` is markup: fixed texts only, in which one word may be stressed with `<em>`. */
export function pageHead(head: { kicker: string; title: string; sub?: string; index?: string }): string {
  return `<header class="page-head" data-reveal><div class="page-head__l"><p class="eyebrow">${esc(head.kicker)}</p>
<h1 class="page-head__title title-l">${head.title}</h1>${
    head.sub ? `<p class="page-head__sub">${esc(head.sub)}</p>` : ""
  }</div>${
    head.index ? `<div class="page-head__r"><span class="page-head__index">${esc(head.index)}</span></div>` : ""
  }</header>`;
}
