/** The result as it would be drawn by hand. */
import type { Cell, ConstructionResult, CourseMethodResult, NamePathResult } from "../../../contract/squares.ts";
import type { CourseBlock } from "../../../core/squares/display.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { diagonals, kamea, through } from "../../../ui/squares/kamea.ts";

/**
 * The method of the result decides the form of the drawing; a block without a grid draws nothing.
 * The block's text is used only in the default case, as a caption under the square.
 */
export function drawing(result: CourseMethodResult, { text, grid }: CourseBlock): Markup {
  if (!grid) return html``;
  switch (result.method) {
    case "numeric-square":
      return kamea(grid, { cls: result.notation === "hebrew" ? "kamea--hebrew" : "", mark: diagonals(grid.length) });
    case "square-construction":
      return kamea(grid, { mark: newest(result), lines: trail(result) });
    case "hebrew-name-sigil":
      return namePath(result);
    default:
      return html`<div>${kamea(grid)}<small>${text}</small></div>`;
  }
}

/** What the step that is shown has added. */
function newest(result: ConstructionResult): (row: number, column: number) => string {
  const { square, displayStep: step, family, details } = result;
  const isNew = (row: number, column: number) => {
    const value = square[row]![column]!;
    // Without a chosen step the complete square is shown, and nothing in it counts as new.
    if (step === null) return false;
    // Here a step places one number, so at step 5 the cell holding 5 is the new one.
    if (family === "knight-queen-and-diamond") return value === step;
    // Steps count from 1 and the passes from 0: step 2 marks the numbers found in the strokes of
    // passes[1].
    if (family === "solar-five-pass") return details.passes[step - 1]!.strokes.flat().includes(value);
    // For the remaining family only step 3 marks cells, namely those outside the diagonal mask.
    return step === 3 && !details.diagonalMaskCoordinates.some((cell) => cell[0] === row && cell[1] === column);
  };
  return (row, column) => (isNew(row, column) ? "is-new" : "");
}

/** In a square of odd order, short strokes from each number to the next one beside it. */
function trail({ displayStep: step, family, details }: ConstructionResult): Markup | undefined {
  if (step === null || family !== "knight-queen-and-diamond") return undefined;
  // The first entry has no predecessor and is skipped: step 5 takes the entries 1 to 4, and step 1
  // leaves an empty path.
  const strokes = details.knightQueenSteps.slice(1, step).flatMap(({ coordinate: [row, column], move }) => {
    const wraps = row === 0 || column === 0;
    // A knight's move into row 2, column 3 gives M2.8 1.8L3.2 2.2, a short slant down to the
    // right. Moves of another kind, and cells in row 0 or column 0, get no stroke.
    return move === "knight" && !wraps ? [`M${column - 0.2} ${row - 0.2}L${column + 0.2} ${row + 0.2}`] : [];
  });
  return html`<path class="kamea__trail" d="${strokes.join("")}"/>`;
}

function namePath({ square, trace }: NamePathResult): Markup {
  const cells = trace.coordinatesZeroBasedTopLeft;
  const stays = trace.consecutiveRepeatIndices.map((index) => String(cells[index]));
  // Cells are compared as text such as "2,0", because two arrays with the same numbers are never
  // equal in JavaScript.
  const on = cells.map(String);
  const mark = (...cell: Cell) => {
    const place = String(cell);
    if (!on.includes(place)) return "";
    // A path that ends where it began gives that cell both states.
    const states = { "is-first": on[0], "is-last": on.at(-1) };
    const found = Object.entries(states).flatMap(([state, at]) => (at === place ? [state] : []));
    return ["is-on", ...found, stays.includes(place) && "is-stay"].filter(Boolean).join(" ");
  };
  const path = through(cells);
  return kamea(square, {
    cls: "kamea--path",
    mark,
    lines: html`<path class="kamea__under" d="${path}"/><path class="kamea__line" pathLength="1" d="${path}"/>`,
  });
}
