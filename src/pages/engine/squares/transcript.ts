import type { CourseBlock, Grid } from "../../../core/squares/display.ts";
import { html, type Markup } from "../../../ui/html.ts";

/** The result as text in even columns, which can be copied. */
export function transcript(blocks: readonly CourseBlock[]): Markup {
  const parts = blocks.map(({ text, grid }) => html`${text}${text && grid && "\n"}${grid && courseMatrixText(grid)}`);
  return html`${between("\n\n", parts)}`;
}

/** Each cell stands by itself: browsers would lay a whole row of Hebrew from right to left, and the square in a mirror. */
function courseMatrixText(grid: Grid): Markup {
  const rows = grid.map((cells) => cells.map((cell) => String(cell ?? "·")));
  const width = Math.max(...rows.flat().map(lengthOf));
  const written = rows.map((cells) => {
    const row = cells.map((cell) => html`<span>${" ".repeat(width - lengthOf(cell))}<bdi>${cell}</bdi></span>`);
    return html`<span class="bench__row" style="--width:${width}">${between("  ", row)}</span>`;
  });
  return html`${between("\n", written)}`;
}

const lengthOf = (text: string) => [...text].length;

function between(separator: string, parts: readonly unknown[]): unknown[] {
  return parts.flatMap((part, index) => (index ? [separator, part] : [part]));
}
