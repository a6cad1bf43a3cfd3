/*
 * Checks the planetary magic squares and the figures drawn from them. The fixed squares are
 * turned, verified and rebuilt from their construction steps; names, number lists and wishes then
 * become paths of cells over them, and letter talismans are filled on a grid of their own.
 * Coordinates are row and column, counted from zero at the top left. Most refusals are compared by
 * their full message, since the wording tells the reader what to enter instead.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { PLANET_ORDER, SQUARES } from "../../content/squares/kameas.ts";
import { OPERATIONS } from "../../content/squares/operations.ts";
import type { LetterStage, Square } from "../../src/contract/squares.ts";
import { constructionData } from "../../src/core/squares/construction.ts";
import { classify } from "../../src/core/squares/intention.ts";
import { letterTalismanData } from "../../src/core/squares/letters.ts";
import { nameSigilData } from "../../src/core/squares/name-path.ts";
import { squareData } from "../../src/core/squares/numeric.ts";
import { generate } from "../../src/core/squares/sigil.ts";
import { transformSquare, verifySquare } from "../../src/core/squares/square.ts";

const lines = (square: Square | LetterStage) =>
  square.map((row) => row.map((cell) => cell ?? "·").join(" ")).join(" / ");

test("the seven squares are sound in every orientation", () => {
  // A square of order n holding 1 to n² has lines of n(n² + 1) / 2, so order 3 gives 15 and order
  // 9 gives 369. The list is paired with PLANET_ORDER by position.
  const constants = [15, 34, 65, 111, 175, 260, 369];
  for (const [index, planet] of PLANET_ORDER.entries()) {
    for (const operation of OPERATIONS) {
      const { valid, magicConstant } = squareData(planet, operation).validation;
      assert.deepEqual([valid, magicConstant], [true, constants[index]], `${planet} ${operation}`);
    }
  }
  assert.deepEqual(
    OPERATIONS.map((operation) => lines(transformSquare(SQUARES.saturn, operation))),
    [
      "4 9 2 / 3 5 7 / 8 1 6",
      "8 3 4 / 1 5 9 / 6 7 2",
      "6 1 8 / 7 5 3 / 2 9 4",
      "2 7 6 / 9 5 1 / 4 3 8",
      "8 1 6 / 3 5 7 / 4 9 2",
      "2 9 4 / 7 5 3 / 6 1 8",
      "4 3 8 / 9 5 1 / 2 7 6",
      "6 7 2 / 1 5 9 / 8 3 4",
    ],
  );
  // Rows, columns and diagonals of fives all add up to 15, so equal sums alone do not make a
  // square valid; each number must also occur once.
  const even = Array.from({ length: 3 }, () => [5, 5, 5]);
  assert.deepEqual([verifySquare(even).permutation, verifySquare(even).valid], [false, false]);
});

test("every square comes out of its own steps again", () => {
  for (const planet of PLANET_ORDER) {
    const built = constructionData(planet);
    // Starts from zeros, which occur in none of the squares, so a cell the steps leave out shows
    // up in the comparison.
    const square = built.square.map((row) => row.map(() => 0));
    if (built.family === "knight-queen-and-diamond") {
      const { placements } = built.details.diamondReflection;
      for (const { value, targetCoordinate } of placements) square[targetCoordinate[0]]![targetCoordinate[1]] = value;
    } else if (built.family === "doubly-even-complement-mask") {
      const { directionalForwardGrid: forward, diagonalMaskCoordinates: mask } = built.details;
      forward.forEach((row, r) => {
        row.forEach((value, c) => {
          // Cells on the mask keep their number and the others take the complement: in order 4 an
          // unmasked 2 becomes 17 − 2 = 15. Coordinates are compared as strings because two arrays
          // are equal only if they are the same object.
          square[r]![c] = mask.some((cell) => `${cell}` === `${[r, c]}`) ? value : row.length ** 2 + 1 - value;
        });
      });
    } else {
      // For this family the strokes are checked for writing each number once, not for where it
      // lands; the grid stays at zero, hence the continue.
      const written = built.details.passes.flatMap(({ strokes }) => strokes.flat());
      assert.deepEqual(
        written.sort((a, b) => a - b),
        built.square.flat().sort((a, b) => a - b),
      );
      continue;
    }
    assert.deepEqual(square, built.square, planet);
  }
  const { family, details } = constructionData("土星", " 4 ");
  assert.equal(family, "knight-queen-and-diamond");
  // Asking for step 4 still returns all nine moves.
  assert.deepEqual(details.knightQueenSteps.map(({ move }) => move[0]).join(""), "skkqkkqkk");
  // Surrounding spaces are accepted in " 4 ", but a blank step is refused, not read as a missing
  // one.
  for (const [planet, step, last] of [
    ["saturn", "10", "土星构造步骤需为 1–9"],
    ["saturn", "2.5", "土星构造步骤需为 1–9"],
    ["jupiter", " ", "木星构造步骤需为 1–3"],
    ["sun", 6, "太阳构造步骤需为 1–5"],
  ] as const) {
    assert.throws(() => constructionData(planet, step), { message: last });
  }
});

test("numbers are written in Hebrew letters without spelling a name of God", () => {
  const { square, displaySquare } = squareData("moon", "identity", "hebrew");
  const letters = new Map(square.flatMap((row, r) => row.map((value, c) => [value, displaySquare[r]![c]])));
  // 15 and 16 are written 9 + 6 and 9 + 7, because 10 + 5 and 10 + 6 would spell parts of the
  // divine name.
  assert.deepEqual(
    [4, 10, 11, 15, 16, 40, 81].map((value) => letters.get(value)),
    ["ד", "י", "יא", "טו", "טז", "מ", "פא"],
  );
});

test("a name runs over the square from letter to letter", () => {
  const { trace } = nameSigilData("saturn", "אגיאל");
  // The letters count 1, 3, 10, 1 and 30; zeros are cut from the end until a value fits the
  // square. Index 3 is a repeat because the path stays on the cell of 1.
  assert.deepEqual(trace.reducedValues, [1, 3, 1, 1, 3]);
  assert.equal(trace.coordinatesZeroBasedTopLeft.join(" "), "2,1 1,0 2,1 2,1 1,0");
  assert.deepEqual(trace.consecutiveRepeatIndices, [3]);
  // Cutting stops as soon as the value fits: 100 becomes 10 on a square of 16 cells, not 1.
  assert.deepEqual(nameSigilData("jupiter", null, " 100 ,007").trace.reducedValues, [10, 7]);
  assert.deepEqual(nameSigilData("saturn", null, `3${"0".repeat(30)}`).trace.reducedValues, [3]);

  // The long number must come back digit for digit, which a conversion to a floating-point number
  // would not manage.
  const refused: [hebrew: string | null, values: string | null, message: string][] = [
    [null, "12", "数值 12 经过删尾零后仍超出 1–9；不会静默使用数字根或取模"],
    [null, "10000000000000000000001", "数值 10000000000000000000001 经过删尾零后仍超出 1–9；不会静默使用数字根或取模"],
    [null, "1,0", "希伯来路径数值必须是正整数"],
    [null, "1，3", "数值路径请使用逗号分隔的正整数"],
    ["אָx", null, "存在未支持的希伯来字符：ָ、x"],
    ["א", "1", "希伯来路径请二选一：字母拼写或数值序列"],
  ];
  for (const [hebrew, values, message] of refused) {
    assert.throws(() => nameSigilData("saturn", hebrew, values), { message });
  }
});

test("two words of five letters share their middle and become a talisman", () => {
  const { wordOneX, wordTwoCross, final } = letterTalismanData("samal", "to mim").stages;
  assert.deepEqual([wordOneX, wordTwoCross, final].map(lines), [
    "L · · · S / · A · A · / · · M · · / · A · A · / L · · · S",
    "L · I · S / · A M A · / I M M T O / · A T A · / L · O · S",
    "L O I O S / A A M A A / I M M T O / A A T A A / L O O O S",
  ]);
  assert.throws(() => letterTalismanData("SAMAL", "TOXIM"), { message: /^两个词的中心字符必须相同/ });
  assert.throws(() => letterTalismanData("SAMA", "TOMIM", "A"), { message: /^第一个词 必须正好包含 5 个/ });
});

test("a wish finds its planet and its figure, and binds nobody", () => {
  const drawn = (wish: string, planet?: string) => {
    const { input, planet: found, displaySigil } = generate(wish, planet);
    const points = displaySigil.controlPoints.map(({ cellValue, coordinate }) => `${cellValue}@${coordinate}`);
    return `${input.effectiveText} ${found.id} ${points.join(" ")}`;
  };
  assert.equal(drawn("让他爱上我"), "愿我与他自愿相爱 venus 23@1,1 25@3,3 40@6,2 12@2,6 27@5,5 14@4,1");
  // The point without a cell value lies at 3.5,3.5, the middle of the eight-by-eight square, where
  // no cell has its centre.
  assert.equal(drawn("考试顺利"), "考试顺利 mercury 14@1,2 null@3.5,3.5 49@1,0 34@3,1 64@7,0 40@4,0");
  assert.match(drawn("钱", "sun"), /^钱 sun 34@0,3 /);
  // The margin drops below zero when the chosen planet is not the one the words favour. An unknown
  // planet such as pluto is passed over, and the keywords decide.
  assert.equal(classify("财富与事业", "moon").confidenceMargin, -5);
  assert.equal(classify("财富与事业", "pluto").selectionMode, "keyword_score");
  // Without a chosen planet, a wish that fits several planets and one that fits none end in
  // different error codes.
  assert.throws(() => generate("勇气与自信"), { code: "ambiguous_planet" });
  assert.throws(() => generate("今天天气很好"), { code: "needs_planet_selection" });
  assert.throws(() => generate("！？", "sun"), { message: "意图中没有可编码的文字或数字" });
});
