import { html, type Markup } from "./html.ts";

/** The parts that pages are written with. Texts are escaped; what is markup already stays as it is. */
type Content = Markup | string | number | undefined | readonly (Markup | string)[];

/** One row of a table of named values. */
export function kvRow(name: Content, value: Content, id = ""): Markup {
  return html`<div class="kv__row"><dt class="kv__k">${name}</dt><dd class="kv__v"${id && html` id="${id}"`}>${value}</dd></div>`;
}

/** A table of named values. */
export function facts(rows: readonly (readonly [name: Content, value: Content])[]): Markup {
  return html`<dl class="kv">${rows.map(([name, value]) => kvRow(name, value))}</dl>`;
}

/** A part that opens when it is asked for. */
export function fold(summary: Content, content: Content, { cls = "", open = false } = {}): Markup {
  return html`<details class="fold${cls && ` ${cls}`}"${open && html` open`}><summary>${summary}</summary>${content}</details>`;
}

/** A control with its name. */
export function field(label: Content, control: Markup, cls = ""): Markup {
  return html`<label class="field${cls && ` ${cls}`}"><span class="field__label">${label}</span>${control}</label>`;
}

/** A list to choose one of; the first stands there until `chosen` says another. */
export function select(id: string, choices: readonly (readonly [value: string, label: string])[], chosen = ""): Markup {
  return html`<select id="${id}">${choices.map(
    ([value, label]) => html`<option value="${value}"${value === chosen && html` selected`}>${label}</option>`,
  )}</select>`;
}

/** What stands where nothing else can: why a place is empty, and the way on. */
export function plate(text: Content): Markup {
  return html`<p class="plate">${text}</p>`;
}

/** The head of a page. One word of its title can be stressed: html`每日<em>运势</em>`. */
export function pageHead(head: {
  kicker: string;
  title: Content;
  sub?: string;
  index?: Content;
  /** below another page's head it is a heading of the second level */
  level?: 1 | 2;
}): Markup {
  const heading = `h${head.level ?? 1}`;
  return html`<header class="page-head" data-reveal><div class="page-head__l"><p class="eyebrow">${head.kicker}</p>
<${heading} class="page-head__title title-l">${head.title}</${heading}>${
    head.sub && html`<p class="page-head__sub">${head.sub}</p>`
  }</div>${head.index && html`<div class="page-head__r"><span class="page-head__index">${head.index}</span></div>`}</header>`;
}

export function sectionHead(title: string, note?: string): Markup {
  return html`<div class="section-head"><h2 class="section-title">${title}</h2>${
    note && html`<span class="section-note">${note}</span>`
  }</div>`;
}

/** A number that lines up with others of two digits. */
export function pad2(n: number): string {
  return n < 10 ? `0${n}` : String(n);
}
