/** A name drawn on a planet's square: from the number of each letter to the next. */
import { METHOD_NOTES } from "../../../content/squares/notes.ts";
import type { NamePathResult } from "../../contract/squares.ts";
import { STANDARD_VALUES as HEBREW_VALUES } from "../gematria/name.ts";
import { squareData } from "./numeric.ts";
import { cellsByValue } from "./square.ts";

/** Either Hebrew letters or numbers with commas between them. */
export function nameSigilData(
  planet: string,
  hebrew: string | null = null,
  values: string | null = null,
  operation?: string,
): NamePathResult {
  if ((hebrew === null) === (values === null)) throw new Error("希伯来路径请二选一：字母拼写或数值序列");
  const numeric = squareData(planet, operation);
  const digits = hebrew === null ? parseNumericValues(values!) : parseHebrewValues(hebrew);
  const reducedValues = digits.map((number) => decimalReduce(number, numeric.square.length ** 2));
  const fullValues = digits.map(Number);
  const cells = cellsByValue(numeric.square);
  return {
    ...numeric,
    method: "hebrew-name-sigil",
    userNotes: { ...METHOD_NOTES["hebrew-name-sigil"] },
    input: { hebrew, numericValues: hebrew === null ? [...fullValues] : null },
    trace: {
      fullValues,
      reducedValues,
      coordinatesZeroBasedTopLeft: reducedValues.map((value) => cells.get(value)!),
      consecutiveRepeatIndices: reducedValues.flatMap((value, index) =>
        index > 0 && value === reducedValues[index - 1] ? [index] : [],
      ),
      drawingNote: "连续重复值必须保留为停驻环或原地标记，不得删除。",
    },
  };
}

function parseHebrewValues(text: string): string[] {
  const letters = [...text].filter((character) => character.trim());
  if (!letters.length) throw new Error("请输入希伯来字母拼写");
  const unknown = letters.filter((letter) => !Object.hasOwn(HEBREW_VALUES, letter));
  if (unknown.length) throw new Error(`存在未支持的希伯来字符：${unknown.join("、")}`);
  return letters.map((letter) => String(HEBREW_VALUES[letter]));
}

function parseNumericValues(text: string): string[] {
  const numbers = text.split(",").map((piece) => piece.trim());
  if (!numbers.every((number) => /^[0-9]+$/.test(number))) throw new Error("数值路径请使用逗号分隔的正整数");
  return numbers;
}

/**
 * Takes zeros off the end until the number stands on the square. They are taken off the digits, since a number with
 * more than sixteen of them would be rounded first.
 */
function decimalReduce(number: string, maximum: number): number {
  const digits = number.replace(/^0+/, "");
  if (!digits) throw new Error("希伯来路径数值必须是正整数");
  let rest = digits;
  while (Number(rest) > maximum && rest.endsWith("0")) rest = rest.slice(0, -1);
  if (Number(rest) <= maximum) return Number(rest);
  throw new Error(`数值 ${digits} 经过删尾零后仍超出 1–${maximum}；不会静默使用数字根或取模`);
}
