import { html, type Markup } from "../html.ts";

const GROUPS = 6;

/** The recovery code as a slip to copy out by hand. It only repeats the code's field, so nobody has to hear it twice. */
export function keyslip(code: string): Markup {
  const groups = code ? code.split("-") : Array.from({ length: GROUPS }, () => "\u00a0");
  return html`<p class="keyslip${!code && " keyslip--blank"}" aria-hidden="true">${groups.map((group) => html`<b>${group}</b>`)}</p>`;
}
