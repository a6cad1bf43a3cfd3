import type { Cell } from "../../contract/squares.ts";
import { html, type Markup } from "../html.ts";

interface Look {
  /** a manner of its own for the whole square */
  cls?: string;
  /** the classes of one cell */
  mark?: (row: number, column: number) => string;
  /** drawn over the numbers, in cells: the middle of the first one is .5 .5 */
  lines?: Markup;
}

/** A magic square as a table, whose look follows from its order. An empty cell is a point. */
export function kamea(rows: readonly (readonly (number | string | null)[])[], look: Look = {}): Markup {
  const { cls, mark, lines } = look;
  const order = rows.length;
  const cell = (content: number | string | null, classes = "") => {
    const all = [classes, content === null && "is-blank"].filter(Boolean).join(" ");
    return html`<td${all && html` class="${all}"`}>${content}</td>`;
  };
  return html`<figure class="kamea${cls && ` ${cls}`}" style="--n:${order}"><table>${rows.map(
    (cells, row) => html`<tr>${cells.map((content, column) => cell(content, mark?.(row, column)))}</tr>`,
  )}</table>${
    lines && html`<svg class="engraving" viewBox="0 0 ${order} ${order}" aria-hidden="true">${lines}</svg>`
  }</figure>`;
}

/** Both diagonals are marked, and the cell in which they meet; only a square of odd order has one. */
export function diagonals(order: number): (row: number, column: number) => string {
  return (row, column) => {
    const falls = row === column;
    const rises = row + column === order - 1;
    return [(falls || rises) && "is-diagonal", falls && rises && "is-centre"].filter(Boolean).join(" ");
  };
}

/** A line from the middle of each cell to that of the next. */
export function through(cells: readonly Cell[]): string {
  return `M${cells.map(([row, column]) => `${column + 0.5} ${row + 0.5}`).join("L")}`;
}
