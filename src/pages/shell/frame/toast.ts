import { fill, html } from "../../../ui/html.ts";
import { $ } from "./dom.ts";
import { state } from "./state.ts";

const SHOWN_MS = 2400;
let clearing: ReturnType<typeof setTimeout> | undefined;

/**
 * Shows one short notice; a newer one takes its place at once. At the gate only an open dialog has something to say:
 * what arrives late, after somebody has left, may name people.
 */
export function toast(message: string): void {
  const host = $("#toastRoot");
  if (!host || !(state.unlocked || $("#modalRoot.is-active"))) return;
  fill(host, html`<p class="toast" role="status">${message}</p>`);
  clearTimeout(clearing);
  clearing = setTimeout(() => host.replaceChildren(), SHOWN_MS);
}
