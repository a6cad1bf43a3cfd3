/** Hebrew letters on the rose cross: their places, and the line that joins them. */
import { ROSE_POSITIONS } from "../../../content/sigil/rose-cross.ts";
import type { RosePoint } from "../../contract/chart.ts";

export interface SigilTrace {
  sourceText: string;
  traceText: string;
  glyphs: string[];
  numbers: number[];
  ids: number[];
  coordinates: RosePoint[];
}

export interface DrawingTrace extends SigilTrace {
  traversalSource: string;
}

/** Takes one diagnostic line; none is written where there is none. */
export type DebugLog = (...parts: string[]) => void;

/** Place of each letter, 1–22; a final form shares the place of its letter. */
export const hebrewMap: Readonly<Record<string, number>> = Object.fromEntries(
  ROSE_POSITIONS.flatMap(({ id, letter, final }) => [letter, ...(final ? [final] : [])].map((glyph) => [glyph, id])),
);

export const coordinatesBySigilId: Readonly<Record<number, RosePoint>> = Object.fromEntries(
  ROSE_POSITIONS.map(({ id, point }) => [id, point]),
);

export function reverseHebrewStr(text: string): string {
  return [...String(text)].reverse().join("");
}

/** Places of the text's letters from the last to the first. */
export function getHebrewNumbers(text: string, log?: DebugLog): number[] {
  return [...reverseHebrewStr(text)].map((glyph) => {
    const hex = glyph.codePointAt(0)!.toString(16).toUpperCase();
    const number = Object.hasOwn(hebrewMap, glyph) ? hebrewMap[glyph] : undefined;
    log?.("[RoseCross]", `字符：${glyph}`, `Unicode编码：U+${hex.padStart(4, "0")}`, `玫瑰十字编号：${number ?? ""}`);
    if (number === undefined) throw new Error(`玫瑰十字无法识别字符 ${glyph}（U+${hex}）`);
    return number;
  });
}

export function coordinateForSigilId(id: number): RosePoint {
  const point = coordinatesBySigilId[id];
  if (!point) throw new Error(`玫瑰十字缺少位置 ${id} 的坐标`);
  return point;
}

/** The trace from the last letter of the text to its first. */
export function createTrace(hebrewText: string, log?: DebugLog): SigilTrace {
  const sourceText = String(hebrewText);
  const traceText = reverseHebrewStr(sourceText);
  const numbers = getHebrewNumbers(sourceText, log);
  return {
    sourceText,
    traceText,
    glyphs: [...traceText],
    numbers,
    ids: [...numbers],
    coordinates: numbers.map(coordinateForSigilId),
  };
}

/** The trace as a hand draws it: through the letters in the order in which they are written. */
export function createDrawingTrace(hebrewText: string, log?: DebugLog): DrawingTrace {
  const traversalSource = reverseHebrewStr(hebrewText);
  return { ...createTrace(traversalSource, log), sourceText: String(hebrewText), traversalSource };
}

/** The drawn line as path data, such as "M 496 905 L 502 325". */
export function tracePath(coordinates: readonly RosePoint[]): string {
  return coordinates.map(([x, y], step) => `${step ? "L" : "M"} ${x} ${y}`).join(" ");
}
