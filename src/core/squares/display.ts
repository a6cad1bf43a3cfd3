/** What a method's result looks like: squares to draw and to write down, with the words that belong to them. */
import type {
  Cell,
  ConstructionResult,
  CourseMethodResult,
  KnightQueenStep,
  NamePathResult,
  Square,
} from "../../contract/squares.ts";

/** Rows of cells; one that is not written yet is null. */
export type Grid = readonly (readonly (number | string | null)[])[];

/** A square under its title, or words alone. */
export interface CourseBlock {
  text?: string;
  grid?: Grid;
}

const MOVES: Readonly<Record<KnightQueenStep["move"], string>> = { start: "起点", knight: "骑士步", queen: "王后步" };

/**
 * Each case rests on the `method` of the record, which also narrows its type. The blocks come back
 * in the order in which they are to be shown.
 */
export function courseDisplay(result: CourseMethodResult): CourseBlock[] {
  switch (result.method) {
    case "numeric-square":
      return [{ grid: result.displaySquare }];
    case "square-construction":
      return constructionDisplay(result);
    case "hebrew-name-sigil":
      return [{ grid: result.square }, { text: pathText(result) }];
    case "sator-fixed-comparison": {
      const { original, inverse } = result.matrices;
      // `satorData` leaves out the square that its mode does not ask for, so this gives one block
      // or two, the original first.
      return [
        ...(original ? [{ text: "原方", grid: original }] : []),
        ...(inverse ? [{ text: "固定逆向结果", grid: inverse }] : []),
      ];
    }
    case "five-letter-talisman": {
      const { wordOneX, wordTwoCross, final } = result.stages;
      return [
        { text: "X 阶段", grid: wordOneX },
        { text: "十字阶段", grid: wordTwoCross },
        { text: "最终方阵", grid: final },
      ];
    }
    // A method without a case of its own gives an empty list instead of an error.
    default:
      return [];
  }
}

function constructionDisplay(result: ConstructionResult): CourseBlock[] {
  const { square, displayStep: step } = result;
  if (step === null) return [{ grid: square }];
  const { title, last, grid } = stepOf(result, step);
  return [{ text: `第 ${step}/${last} 步 · ${title}` }, { grid }];
}

/**
 * `step` counts from 1 and must already lie in range: `constructionData` checks it, while the
 * lookups here only assert it. `last` has to agree with `lastStepOf`, which sets the limit for
 * that check.
 */
function stepOf(result: ConstructionResult, step: number): { title: string; last: number; grid: Grid } {
  const { square, family, details } = result;
  if (family === "knight-queen-and-diamond") {
    const title = MOVES[details.knightQueenSteps[step - 1]!.move];
    // The number at step n is n itself, so step 7 on a square of order 5 shows 1 to 7 and leaves
    // 18 cells null.
    return { title, last: square.length ** 2, grid: only(square, (value) => value <= step) };
  }
  if (family === "solar-five-pass") {
    const { passes } = details;
    // Passes add up: step 2 shows the numbers from the strokes of the first two passes, not those
    // of the second alone.
    const written = passes.slice(0, step).flatMap(({ strokes }) => strokes.flat());
    const grid = only(square, (value) => written.includes(value));
    return { title: passes[step - 1]!.name, last: passes.length, grid };
  }
  const forward = details.directionalForwardGrid;
  // A Set compares arrays by identity, so cells are kept as text. [0, 3] becomes "0,3", and the
  // lookup below turns its cell into text in the same way.
  const kept = new Set(details.diagonalMaskCoordinates.map(String));
  // The second step filters the forward grid, not the finished square. At order 4 the first row
  // goes from 4, 3, 2, 1 to 4, null, null, 1.
  const steps: readonly [title: string, grid: Grid][] = [
    ["由右向左顺序写满", forward],
    ["保留每个 4×4 区块的双对角遮罩", only(forward, (_, cell) => kept.has(String(cell)))],
    ["互补数补足并定向", square],
  ];
  const [title, grid] = steps[step - 1]!;
  return { title, last: steps.length, grid };
}

/**
 * The shape of the square stays and unwritten cells become null. The test gets both number and
 * place, since some steps choose by one and some by the other.
 */
function only(square: Square, isWritten: (value: number, cell: Cell) => boolean): Grid {
  return square.map((cells, row) => cells.map((value, column) => (isWritten(value, [row, column]) ? value : null)));
}

function pathText({ trace }: NamePathResult): string {
  const points = trace.reducedValues.map((value, index) => {
    // The lists of the trace run in parallel, so one index serves both. Places are counted from 0
    // there and from 1 for the reader: [0, 2] is written (1,3).
    const [row, column] = trace.coordinatesZeroBasedTopLeft[index]!;
    return `${value}→(${row + 1},${column + 1})`;
  });
  const repeats = trace.consecutiveRepeatIndices.map((index) => `第${index + 1}点`).join("、");
  return `路径：${points.join("  ")}\n重复停驻：${repeats || "无"}`;
}
