import type { ShemAngel } from "../../../core/angels/shem.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { pad2 } from "../../../ui/parts.ts";

/** Number, name and the three letters of the Name. */
export function angelHTML({ number, name, hebrew }: ShemAngel): Markup {
  return html`NO. ${pad2(number)} · ${name} <bdi dir="rtl" lang="he">${hebrew}</bdi>`;
}
