/** Parts that the page's sections are written with. */
import { html, type Markup } from "../../../ui/html.ts";
import { kvRow } from "../../../ui/parts.ts";

export { fold } from "../../../ui/parts.ts";

interface Head {
  id?: string;
  title: string;
  headingId?: string;
  /** Latin capitals in the margin */
  label?: string;
  /** what stands at the right end of the heading */
  badge?: string | Markup;
  className?: string;
  /** away until somebody opens its door or its content is there */
  hidden?: boolean;
  /** data attributes by their names */
  data?: Readonly<Record<string, string | number>>;
  /** its fold stands open whenever it is shown */
  open?: boolean;
}

/** A section of a panel; start-up puts a fold around it that carries its heading. */
export function section(head: Head, body: Markup): Markup {
  return html`<section ${attributes(head)}>${contents(head, body)}</section>`;
}

/** The same as one form. */
export function formSection(head: Head, body: Markup): Markup {
  return html`<form ${attributes(head)} novalidate autocomplete="off">${contents(head, body)}</form>`;
}

function attributes({ id, className, hidden, open, data = {} }: Head): Markup {
  return html`class="panel${className && ` ${className}`}"${id && html` id="${id}"`}${hidden && html` hidden`}${open && html` data-fold-open`}${Object.entries(data).map(([name, value]) => html` data-${name}="${value}"`)}`;
}

function contents({ title, headingId, label, badge }: Head, body: Markup): Markup {
  return html`
<header class="section-head"><h3 class="section-title"${headingId && html` id="${headingId}"`}>${title}</h3>${label && html`<p class="section-note">${label}</p>`}${typeof badge === "string" ? html`<span class="section-badge">${badge}</span>` : badge}</header>
<div class="panel__body">
${body}
</div>
`;
}

/** A table of labelled values: label, element id, first text. */
export function facts(rows: readonly (readonly [label: string, id: string, text?: string])[]): Markup {
  return html`<dl class="kv">${rows.map(([label, id, text = "—"]) => kvRow(label, text, id))}</dl>`;
}

export function status(id: string, text = ""): Markup {
  return html`<p class="status" id="${id}" role="status">${text}</p>`;
}

/** What stands where nothing has been furnished yet. */
export function vacant(sentence: string): Markup {
  return html`<p class="plate vacant">${sentence}</p>`;
}
