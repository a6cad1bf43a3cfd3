/** The arithmetic of figures: four rows of one point or two, added row by row. */
import { FIGURES } from "../../../content/geomancy/figures.ts";
import type { CastFigure, FigureLines, LineValue } from "../../contract/geomancy.ts";

const BY_PATTERN = new Map(FIGURES.map((figure) => [figure.pattern, figure]));

export function figureFromLines(lines: readonly unknown[]): CastFigure {
  if (!Array.isArray(lines) || lines.length !== 4) throw new TypeError("地占图形必须包含四行");
  const values = lines.map((value): LineValue => (Number(value) === 1 ? 1 : 2));
  return { ...BY_PATTERN.get(values.join(""))!, lines: values };
}

/** Two equal rows make a pair, two different ones a single point. */
export function addFigures(first: FigureLines, second: FigureLines): CastFigure {
  const [one, other] = [linesOf(first), linesOf(second)];
  return figureFromLines(one.map((value, row) => (value === other[row] ? 2 : 1)));
}

/** As figures, so that row values are compared after they were taken in. */
function linesOf(figure: FigureLines): LineValue[] {
  return figureFromLines("lines" in figure ? figure.lines : figure).lines;
}
