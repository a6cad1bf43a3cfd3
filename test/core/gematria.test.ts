/*
 * Checks how a Hebrew name becomes four values and their scores, how text is cleaned first, and
 * how romanised Chinese turns into Hebrew letters. The expected numbers are fixed, so a change to
 * a letter's value or a score's weight shows up here.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { calculateFourWorlds, scoreLevelFor } from "../../src/core/gematria/four-worlds.ts";
import { digitalRoot, normalizeHebrew } from "../../src/core/gematria/name.ts";
import { transliterateWadeGiles } from "../../src/core/gematria/wade-giles.ts";

test("a name is weighed in four worlds", () => {
  // שלום gives 300 + 30 + 6 + 40 = 376; with the final ם as 600 it is 936; by place in the
  // alphabet 21 + 12 + 6 + 13 = 52. Its atbash letters add up to 112, whose digits reduce to 4.
  // The overall score is the mean of the four, 81.5 rounded to 82. A flow is listed where a value
  // is smaller than the next.
  const rows = [
    {
      name: "אל",
      values: [31, 31, 13, 6],
      atbash: "תכ",
      scores: [98, 85, 68, 63],
      overall: 79,
      risk: "low",
      flows: [],
    },
    {
      name: "שלום",
      values: [376, 936, 52, 4],
      atbash: "בכפי",
      scores: [83, 77, 81, 85],
      overall: 82,
      risk: "low",
      flows: ["S1＜S2"],
    },
    {
      name: "א",
      values: [1, 1, 1, 4],
      atbash: "ת",
      scores: [100, 98, 73, 55],
      overall: 82,
      risk: "low",
      flows: ["S3＜S4"],
    },
  ];
  for (const { name, values, atbash, scores, overall, risk, flows } of rows) {
    const result = calculateFourWorlds(name);
    assert.deepEqual(
      [result.values, result.atbash, result.worldScores.map(({ score }) => score), result.overallScore],
      [values, atbash, scores, overall],
    );
    assert.deepEqual([result.risk.key, result.reverseFlows], [risk, flows]);
  }
  const lone = calculateFourWorlds("ם");
  assert.deepEqual([lone.s2, lone.overallScore, lone.risk.key], [600, 56, "medium"]);
  assert.equal(calculateFourWorlds("שלום").weakestWorld.key, "beriah");
  assert.throws(() => calculateFourWorlds("Li 李"), { message: "请输入至少一个有效的希伯来字母" });
});

test("points fall away and other signs part words", () => {
  assert.equal(normalizeHebrew("שָׁלוֹם, אל1אל"), "שלום אל אל");
  // The minus sign is ignored: 420 gives 4 + 2 + 0 = 6.
  assert.deepEqual([0, 9, 999, -420].map(digitalRoot), [0, 9, 9, 6]);
  assert.deepEqual(
    [-1, 77, 78, 90].map((score) => scoreLevelFor(score).key),
    ["low", "upper-middle", "high", "excellent"],
  );
});

test("a romanised name becomes Hebrew words", () => {
  // Within a syllable the letters come out last first. C is read as ס before i but as ך before a.
  const rows: [string, string][] = [
    ["Mao Tse-tung", "עאם הסט גנוט"],
    ["Ch’ang", "גנאח"],
    ["Ci", "יס"],
    ["Ca", "אך"],
    ["Kan", "ןאך"],
  ];
  for (const [roman, hebrew] of rows) assert.equal(transliterateWadeGiles(roman), hebrew, roman);
  const refused: [string, string][] = [
    [" ", "请输入韦氏拼音"],
    ["-'-", "请输入有效的韦氏拼音"],
    ["Hsü", "韦氏拼音中包含无法识别的字符：Ü"],
  ];
  for (const [roman, message] of refused) assert.throws(() => transliterateWadeGiles(roman), { message });
});
