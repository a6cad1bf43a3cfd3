import { fill, html } from "../../../ui/html.ts";
import { $ } from "./dom.ts";

const SHOWN_MS = 2400;
let clearing: ReturnType<typeof setTimeout> | undefined;

/** Shows one short notice; a newer one takes its place at once. */
export function toast(message: string): void {
  const host = $("#toastRoot");
  if (!host) return;
  fill(host, html`<p class="toast" role="status">${message}</p>`);
  clearTimeout(clearing);
  clearing = setTimeout(() => host.replaceChildren(), SHOWN_MS);
}
