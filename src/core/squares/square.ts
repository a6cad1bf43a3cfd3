/** Magic squares: whether one is sound, and how it looks when it is turned or mirrored. */
import type { Cell, Square, SquareOperation, SquareValidation } from "../../contract/squares.ts";

/** Which cell of the square comes to stand at row and column; `last` is the index of the last row. */
const SOURCES: Readonly<Record<SquareOperation, (row: number, column: number, last: number) => Cell>> = {
  identity: (row, column) => [row, column],
  rotate90: (row, column, last) => [last - column, row],
  rotate180: (row, column, last) => [last - row, last - column],
  rotate270: (row, column, last) => [column, last - row],
  "reflect-horizontal": (row, column, last) => [last - row, column],
  "reflect-vertical": (row, column, last) => [row, last - column],
  "reflect-main-diagonal": (row, column) => [column, row],
  "reflect-anti-diagonal": (row, column, last) => [last - column, last - row],
};

export function isOperation(operation: unknown): operation is SquareOperation {
  return Object.hasOwn(SOURCES, String(operation));
}

/** Always a new square, also when nothing is turned. */
export function transformSquare(square: Square, operation: string = "identity"): number[][] {
  if (!isOperation(operation)) throw new Error(`未知的幻方方向：${operation}`);
  return square.map((cells, row) =>
    cells.map((_, column) => {
      const [fromRow, fromColumn] = SOURCES[operation](row, column, square.length - 1);
      return square[fromRow]![fromColumn]!;
    }),
  );
}

export function verifySquare(square: Square): SquareValidation {
  const order = square.length;
  const cells = square.flat();
  const magicConstant = magicConstantOf(order);
  const permutation =
    cells.length === order ** 2 &&
    new Set(cells).size === cells.length &&
    cells.every((value) => Number.isInteger(value) && value >= 1 && value <= order ** 2);
  const rows = square.map(sum);
  const columns = square.map((_, column) => sum(square.map((row) => row[column]!)));
  const diagonals = [
    sum(square.map((row, index) => row[index]!)),
    sum(square.map((row, index) => row[order - 1 - index]!)),
  ];
  const total = sum(cells);
  const grandTotal = magicConstant * order;
  const even = [...rows, ...columns, ...diagonals].every((line) => line === magicConstant);
  return {
    valid: permutation && even && total === grandTotal,
    permutation,
    rows,
    columns,
    diagonals,
    total,
    magicConstant,
    grandTotal,
  };
}

/** What every row, column and diagonal of a magic square comes to. */
export function magicConstantOf(order: number): number {
  return (order * (order ** 2 + 1)) / 2;
}

/** Where each number of a square stands. */
export function cellsByValue(square: Square): Map<number, Cell> {
  return new Map(
    square.flatMap((cells, row) => cells.map((value, column) => [value, [row, column]] as [number, Cell])),
  );
}

function sum(values: readonly number[]): number {
  return values.reduce((total, value) => total + value, 0);
}
