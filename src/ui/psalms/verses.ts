import type { PsalmVerse } from "../../contract/psalms.ts";
import { html, type Markup } from "../html.ts";

/** Scripture, verse under verse, the numbers in the margin. */
export const versesHTML = (verses: readonly PsalmVerse[]): Markup =>
  html`${verses.map(({ number, text }) => html`<p><sup>${number}</sup>${text}</p>`)}`;
