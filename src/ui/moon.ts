import { html, type Markup } from "./html.ts";

/** The Moon's disc with its lit part, 0 to 1: at the right while it grows, at the left while it wanes. */
export function moonDisc(lit: number, waxing: boolean, name: string): Markup {
  const bulge = Math.round(Math.abs(1 - 2 * lit) * 100) / 10;
  const edge = `M0-10A10 10 0 0 1 0 10A${bulge} 10 0 0 ${lit > 0.5 ? 1 : 0} 0-10`;
  return html`<svg class="moon" viewBox="-11 -11 22 22" role="img" aria-label="${name}"><circle r="10"/><path d="${edge}"${!waxing && html` transform="scale(-1 1)"`}/></svg>`;
}
