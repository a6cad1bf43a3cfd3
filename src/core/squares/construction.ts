/** How each planet's square is built, in steps that can be followed and checked. */
import { SQUARES } from "../../../content/squares/kameas.ts";
import { CONSTRUCTION_NOTES } from "../../../content/squares/notes.ts";
import { SUN_PASSES } from "../../../content/squares/passes.ts";
import type {
  Cell,
  Construction,
  ConstructionResult,
  DiamondReflection,
  KnightQueenStep,
  Square,
} from "../../contract/squares.ts";
import { mod } from "../angles.ts";
import { squareData } from "./numeric.ts";
import { cellsByValue } from "./square.ts";

/** The finished square stands as it has been handed down; `displayStep` is the step that somebody wants to see. */
export function constructionData(planet: string, displayStep: string | number | null = null): ConstructionResult {
  const numeric = squareData(planet);
  const construction = constructionOf(SQUARES[numeric.planet]);
  const step = displayStep === null || displayStep === "" ? null : Number(displayStep);
  const last = lastStepOf(construction, numeric.square.length);
  if (step !== null && !(Number.isInteger(step) && step >= 1 && step <= last)) {
    throw new Error(`${numeric.planetZh}构造步骤需为 1–${last}`);
  }
  return {
    ...numeric,
    method: "square-construction",
    userNotes: { ...CONSTRUCTION_NOTES[construction.family] },
    ...construction,
    displayStep: step,
  };
}

function constructionOf(square: Square): Construction {
  const order = square.length;
  if (order % 2 === 1) {
    const details = { knightQueenSteps: oddConstruction(square), diamondReflection: diamondConstruction(order) };
    return { family: "knight-queen-and-diamond", displayStep: null, details };
  }
  if (order % 4 === 0) {
    return { family: "doubly-even-complement-mask", displayStep: null, details: maskConstruction(order) };
  }
  return { family: "solar-five-pass", displayStep: null, details: { passes: structuredClone(SUN_PASSES) } };
}

function lastStepOf({ family }: Construction, order: number): number {
  if (family === "knight-queen-and-diamond") return order ** 2;
  return family === "solar-five-pass" ? SUN_PASSES.length : 3;
}

/** From number to number: one cell down and to the right, and where that cell is taken, two cells down. */
function oddConstruction(square: Square): KnightQueenStep[] {
  const order = square.length;
  const cells = cellsByValue(square);
  return Array.from(cells, (_, index) => {
    const value = index + 1;
    const coordinate = cells.get(value)!;
    const before = cells.get(value - 1);
    if (!before) return { value, coordinate, move: "start" };
    const isNext = coordinate.every((place, axis) => place === mod(before[axis]! + 1, order));
    return { value, coordinate, move: isNext ? "knight" : "queen" };
  });
}

/**
 * The same square written in another way: the numbers in slanting lines as a diamond, whose corners are then moved
 * into the square, each by the square's whole width.
 */
export function diamondConstruction(order: number): DiamondReflection {
  if (order % 2 === 0) throw new Error("菱形反射只适用于奇数阶幻方");
  const margin = (order - 1) / 2;
  const placements = Array.from({ length: order ** 2 }, (_, index) => {
    const group = Math.floor(index / order);
    const place = index % order;
    const diamondCoordinate: Cell = [group + place, order - 1 - group + place];
    const targetCoordinate = diamondCoordinate.map((at) => mod(at - margin, order)) as Cell;
    return { value: index + 1, diamondCoordinate, targetCoordinate };
  });
  const isOutside = (at: number) => at < margin || at >= margin + order;
  return {
    diamondOrder: 2 * order - 1,
    placements,
    reflections: placements.filter(({ diamondCoordinate }) => diamondCoordinate.some(isOutside)),
  };
}

/** All numbers from right to left; those on the diagonals of each 4 × 4 block stay, the others change with their complement. */
function maskConstruction(order: number) {
  const forward = Array.from({ length: order }, (_, row) =>
    Array.from({ length: order }, (_, column) => row * order + order - column),
  );
  const mask = forward.flatMap((cells, row) =>
    cells.flatMap((_, column): Cell[] => (isOnBlockDiagonal(row, column) ? [[row, column]] : [])),
  );
  return {
    directionalForwardGrid: forward,
    diagonalMaskCoordinates: mask,
    complementRule: `x -> ${order ** 2 + 1} - x on the complementary cells`,
  };
}

function isOnBlockDiagonal(row: number, column: number): boolean {
  return row % 4 === column % 4 || (row % 4) + (column % 4) === 3;
}
