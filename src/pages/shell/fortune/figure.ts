import type { DailyDigest } from "../../../contract/fortune.ts";
import { html, type Markup } from "../../../ui/html.ts";

/** The rows of a geomantic figure, from the top. */
const DAILY_FIGURE_ELEMENTS = ["火", "风", "水", "土"] as const;

const CODE = /[12]{4}/;

/** The figure's Latin name without the code that follows it. */
export function dailyFigureLatin(digest: DailyDigest): string {
  return (digest.figureName || "").replace(/\s*·\s*[12]{4}$/, "").trim();
}

/** Dots in each row, as four digits; empty when the digest names no whole figure. */
export function dailyFigurePattern(digest: DailyDigest): string {
  const named = CODE.exec(digest.figureName) ?? CODE.exec(digest.figureZh);
  if (named) return named[0];
  const rows = (digest.calendar?.figureHTML ?? "").split("data-element=").slice(1);
  const counted = rows.map((row) => row.match(/<i[\s>]/g)?.length ?? 0).join("");
  return isPattern(counted) ? counted : "";
}

/** The dots, drawn: each row and each dot comes into the light in its turn. */
export function dailyFigureHTML(code: string): Markup | undefined {
  if (!isPattern(code)) return undefined;
  const rows = DAILY_FIGURE_ELEMENTS.map((element, row) => {
    const dots = Array.from({ length: Number(code[row]) }, (_, dot) => html`<i style="--d:${2 * row + dot}"></i>`);
    return html`<p data-element="${element}" style="--i:${row}">${dots}</p>`;
  });
  const legend = DAILY_FIGURE_ELEMENTS.map((element) => html`<span>${element}</span>`);
  return html`<div class="dots" role="img" aria-label="今日地占图形：四行点阵" data-pattern="${code}"><span class="dots__stars"></span><span class="dots__ring"></span>
<div class="dots__rows">${rows}</div><div class="dots__legend">${legend}</div></div>`;
}

function isPattern(code: string): boolean {
  return /^[12]{4}$/.test(code);
}
