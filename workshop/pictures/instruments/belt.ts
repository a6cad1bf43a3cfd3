/*
 * Draws a long lettered girdle as one SVG, cut into three rows because its length would not fit
 * the sheet. The text is split into three pieces, one for each row, and the rows are tied together
 * by wavy break lines: a row that breaks off at the left goes on at the right of the next. The
 * buckle closes the first row at the right and the tongue ends the third at the left.
 */
import { MAGIC_CIRCLE } from "../../instruments.ts";
import { engraving } from "../kit/ink.ts";
import { words } from "../kit/lettering.ts";
import { circle, curve, type Point, star } from "../kit/shapes.ts";

const HALF = 50;
const [LEFT, RIGHT] = [70, 1130];

/** Where the drawing breaks off and goes on in the next row. */
const broken = (x: number, y: number) =>
  curve([
    [x, y - HALF],
    [x + 9, y - HALF / 2],
    [x - 9, y + HALF / 2],
    [x, y + HALF],
  ]);

/** The girdle in three lengths: Hebrew runs from the buckle at the right to the tongue at the left of the last. */
export function belt(): string {
  const rows = [110, 300, 470];
  // Separators at either end leave empty pieces, which the filter drops so that they take no row.
  // Three pieces must remain; a fourth would not be drawn.
  const texts = MAGIC_CIRCLE.coil[0]!.split(" · ").filter(Boolean);
  const strip = ([from, to]: readonly [number, number], y: number) =>
    `<path d="M${from} ${y - HALF}H${to}M${from} ${y + HALF}H${to}"/>` +
    `<path class="hair" d="M${from + 6} ${y - HALF + 10}H${to - 6}M${from + 6} ${y + HALF - 10}H${to - 6}"/>`;
  const [first, second, third] = rows as [number, number, number];
  const buckle =
    `<rect x="1010" y="${first - 92}" width="150" height="184" rx="26" class="front"/>` +
    `<rect x="1034" y="${first - 68}" width="102" height="136" rx="12" class="front"/>` +
    `<path class="front" d="M1022 ${first - 7}H1146Q1156 ${first} 1146 ${first + 7}H1022Z"/>` +
    [-80, 80].map((dy) => `<path d="${star(6, 2, [1085, first + dy], 9)}"/>`).join("");
  const tongue: Point[] = [
    [230, third - HALF],
    [120, third - HALF * 0.82],
    [62, third],
    [120, third + HALF * 0.82],
    [230, third + HALF],
  ];
  // The x given to each call is the middle of the free length: (70 + 1010) / 2 = 540 beside the
  // buckle, 600 in the full row, and (250 + 1130) / 2 = 690 right of the last hole.
  const text = (i: number, x: number, size: number) =>
    words(texts[i]!, [x, rows[i]!], { face: "hebrew", size, spread: 0.04 });
  return engraving(
    { width: 1200, height: 560, weight: 2.6 },
    strip([LEFT, 1010], first) +
      `<path d="${broken(LEFT, first)}${broken(LEFT, second)}${broken(RIGHT, second)}${broken(RIGHT, third)}"/>` +
      strip([LEFT, RIGHT], second) +
      strip([230, RIGHT], third) +
      `<path d="${curve(tongue)}"/>` +
      buckle +
      [130, 190, 250].map((x) => circle([x, third], 8)).join("") +
      text(0, 540, 42) +
      text(1, 600, 42) +
      text(2, 690, 42),
  );
}
