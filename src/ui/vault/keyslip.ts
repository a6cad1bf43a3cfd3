import { fill, html, type Markup } from "../html.ts";

const GROUPS = 6;

/** The recovery code as a slip to copy out by hand. It only repeats the code's field, so nobody has to hear it twice. */
export function keyslip(code: string): Markup {
  const groups = code ? code.split("-") : Array.from({ length: GROUPS }, () => "\u00a0");
  return html`<p class="keyslip${!code && " keyslip--blank"}" aria-hidden="true">${groups.map((group) => html`<b>${group}</b>`)}</p>`;
}

/** Shows another code. The same one stays as it stands: a code is written before the eye only once. */
export function drawKeyslip(host: HTMLElement, code: string): void {
  const slip = keyslip(code);
  if (host.innerHTML !== slip.text) fill(host, slip);
}
