import type { CastFigure } from "../../contract/geomancy.ts";
import { html, type Markup } from "../html.ts";

export interface FigureLook {
  label: string | Markup;
  /** Its place in the order of reckoning; a new cast is laid down in that order. */
  order: number;
  className?: string;
}

const ELEMENTS = ["火", "风", "水", "土"];

/** One figure: its label, its name, and four rows of one point or two. */
export function figureMarkup({ zh, name, lines }: CastFigure, { label, order, className = "" }: FigureLook): Markup {
  const point = html`<i>•</i>`;
  const rows = lines.map(
    (line, row) =>
      html`<p role="img" aria-label="${ELEMENTS[row]}元素 ${line === 1 ? "单点" : "双点"}">${Array(line).fill(point)}</p>`,
  );
  return html`<article class="figure ${className}" style="--n:${order}"><small class="figure__label">${label}</small><p class="figure__name">${zh}<span> · </span><i>${name}</i></p><div class="figure__rows">${rows}</div></article>`;
}
