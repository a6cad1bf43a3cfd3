/*
 * Checks the tracing of Hebrew names on the rose cross: the order of letters, their coordinates
 * and the refusal of unknown characters.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { createDrawingTrace, createTrace } from "../../src/core/sigil/trace.ts";
import { verify } from "../../src/core/sigil/verify.ts";

test("the core vouches for its own tables", () => {
  assert.equal(verify(), true);
});

test("a name is traced backwards and drawn as it is written", () => {
  const trace = createTrace("אל");
  // The numbers are places in the alphabet, not letter values: ל is the twelfth letter, though it
  // counts 30.
  assert.deepEqual([trace.traceText, trace.numbers], ["לא", [12, 1]]);
  const drawing = createDrawingTrace("אל");
  assert.deepEqual(
    [drawing.sourceText, drawing.traceText, drawing.traversalSource, drawing.coordinates],
    [
      "אל",
      "אל",
      "לא",
      [
        [502, 325],
        [496, 905],
      ],
    ],
  );
  assert.deepEqual(createDrawingTrace("ך").coordinates, createDrawingTrace("כ").coordinates);
  assert.deepEqual(createDrawingTrace("").ids, []);
});

test("a character without a place stops the trace and is logged first", () => {
  const lines: string[] = [];
  // Walking backwards meets A first, so the log holds one line and nothing about א. Its number is
  // blank, and it pads the code to four digits where the error message does not.
  assert.throws(() => createTrace("א A", (...parts) => lines.push(parts.join(" "))), {
    message: "玫瑰十字无法识别字符 A（U+41）",
  });
  assert.deepEqual(lines, ["[RoseCross] 字符：A Unicode编码：U+0041 玫瑰十字编号："]);
});
