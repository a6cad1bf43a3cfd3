/** A planet's square as numbers; everything else that is made of a square starts from this record. */
import { PLANET_LABELS } from "../../../content/chart/planets.ts";
import { HEBREW_LETTERS } from "../../../content/gematria/letters.ts";
import { PLANET_ORDER, SQUARES } from "../../../content/squares/kameas.ts";
import { METHOD_NOTES } from "../../../content/squares/notes.ts";
import type { PlanetKey } from "../../contract/chart.ts";
import type { NumericSquareResult, SquareNotation, SquareOperation } from "../../contract/squares.ts";
import { transformSquare, verifySquare } from "./square.ts";

export const SCHEMA_VERSION = 1;
export const COURSE_ALGORITHM_VERSION = "article-method-library-v2";

/** The head of every method's record. */
export const STAMP = { schemaVersion: SCHEMA_VERSION, algorithmVersion: COURSE_ALGORITHM_VERSION } as const;

/** `planet` is a key or a Chinese name. */
export function squareData(
  planet: string,
  operation: string = "identity",
  notation: string = "arabic",
): NumericSquareResult {
  const key = planetKeyOf(planet);
  if (notation !== "arabic" && notation !== "hebrew") throw new Error("幻方数字显示必须是阿拉伯数字或希伯来数字");
  const square = transformSquare(SQUARES[key], operation);
  return {
    ...STAMP,
    method: "numeric-square",
    sourceMode: "traditional",
    planet: key,
    planetZh: PLANET_LABELS[key],
    operation: operation as SquareOperation,
    square,
    notation,
    displaySquare: square.map((row) => row.map((value) => written(value, notation))),
    validation: verifySquare(square),
    userNotes: { ...METHOD_NOTES["numeric-square"] },
  };
}

function planetKeyOf(planet: string): PlanetKey {
  const name = String(planet).trim();
  const key = PLANET_ORDER.find((one) => one === planet) ?? PLANET_ORDER.find((one) => PLANET_LABELS[one] === name);
  if (!key) throw new Error(`未知行星：${planet}`);
  return key;
}

function written(value: number, notation: SquareNotation): number | string {
  return notation === "hebrew" ? hebrewNumeral(value) : value;
}

/** The letter for each round number, without the forms at a word's end. */
const LETTERS: Readonly<Record<number, string>> = Object.fromEntries(
  HEBREW_LETTERS.map(({ letter, standard }) => [standard, letter]),
);

/** Letters for 1 to 99. 15 and 16 are written 9 + 6 and 9 + 7: the other way they would spell a name of God. */
export function hebrewNumeral(value: number): string {
  if (!Number.isInteger(value) || value < 1 || value > 99) return String(value);
  const units = value === 15 || value === 16 ? value - 9 : value % 10;
  return `${LETTERS[value - units] ?? ""}${LETTERS[units] ?? ""}`;
}
