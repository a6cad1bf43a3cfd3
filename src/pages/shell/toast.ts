import { esc } from "../../ui/esc.ts";
import { $ } from "./dom.ts";

const SHOWN_MS = 2400;
let clearing: ReturnType<typeof setTimeout> | undefined;

/** Shows one short notice; a newer one takes its place at once. */
export function toast(message: string): void {
  const host = $("#toastRoot");
  if (!host) return;
  host.innerHTML = `<p class="toast" role="status">${esc(message)}</p>`;
  clearTimeout(clearing);
  clearing = setTimeout(() => host.replaceChildren(), SHOWN_MS);
}
