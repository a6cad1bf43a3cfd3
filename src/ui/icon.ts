import { html, type Markup } from "./html.ts";

/** One drawing of the page's symbol sheet. */
export function icon(name: string, cls = ""): Markup {
  return html`<svg class="ico${cls && ` ${cls}`}" aria-hidden="true" focusable="false"><use href="#${name}"/></svg>`;
}
