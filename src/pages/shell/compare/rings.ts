import { html, type Markup } from "../../../ui/html.ts";

const ring = html`<circle cx="200" cy="110" r="100"/><circle class="hair" cx="200" cy="110" r="94"/><circle cx="200" cy="110" r="97" stroke-width="4" stroke-dasharray=".8 7.66" opacity=".6"/>`;
const awaited = html`<circle cx="200" cy="110" r="100" stroke-dasharray="3 7" opacity=".35"/>`;

/** Two people as two rings, the closer the more they share; somebody who is still awaited is only hinted at. */
export function ringsSVG(share: number, isAwaited = false): Markup {
  return html`<svg class="engraving rings" style="--v:${share}" viewBox="0 0 400 220" aria-hidden="true"><g>${ring}</g><g>${isAwaited ? awaited : ring}</g>${
    !isAwaited && html`<path class="solid" d="M200 103l7 7-7 7-7-7z"/>`
  }</svg>`;
}
