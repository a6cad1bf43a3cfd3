/*
 * Checks the scoring of the thirty-question quiz and the lengths of its texts. Answers become
 * points for eight figures, and the leading figures are listed by rank, so the first is the
 * primary result and the second, if there is a tie, the secondary.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { calculateOccultistResult, OCCULTIST_QUESTIONS, OCCULTIST_RESULTS } from "../../src/core/quiz/result.ts";

/**
 * The number of runs must divide 30; three letters give ten answers each.
 */
const letters = (...runs: string[]) => runs.flatMap((letter) => Array<string>(30 / runs.length).fill(letter));

test("thirty answers lead to a figure, and the rank settles a tie", () => {
  const cases: [answers: string[], tied: string[], highest: number][] = [
    [letters("A"), ["restorer"], 20],
    [letters("C"), ["freewalker"], 30],
    [letters("D"), ["soulmender", "contemplative", "dreamseer"], 10],
    [letters("A", "B", "D"), ["restorer", "cataloguer", "dreamseer"], 10],
  ];
  for (const [answers, tied, highest] of cases) {
    const result = calculateOccultistResult(answers);
    assert.deepEqual(result.tied, tied);
    assert.deepEqual([result.primary, result.secondary], [tied[0], tied[1] ?? null]);
    assert.equal(result.scores[result.primary], highest);
    assert.equal(Object.keys(result.scores).length, 8);
    // Each answer is worth one point in total, so the scores add up to 30.
    assert.equal(
      Object.values(result.scores).reduce((sum, score) => sum + score, 0),
      30,
    );
  }
});

test("incomplete answers get no figure", () => {
  // Deleting leaves a hole while the length stays 30, so a length check or an every() call, which
  // skips holes, would not notice it.
  const unanswered = letters("A");
  delete unanswered[4];
  for (const answers of [[], letters("A").slice(1), [...letters("A"), "A"], letters("a"), unanswered, "A".repeat(30)]) {
    assert.throws(() => calculateOccultistResult(answers as string[]), { message: "请完成全部 30 道题后查看结果" });
  }
});

test("questions and results fit the lines they are set on", () => {
  // Spreading counts code points, so a character outside the basic plane counts once.
  const length = (text: string) => [...text].length;
  assert.equal(OCCULTIST_QUESTIONS.length, 30);
  for (const { question, options } of OCCULTIST_QUESTIONS) {
    assert.ok(length(question) >= 6 && length(question) <= 22, question);
    assert.equal(options.length, 4);
    for (const option of options) assert.ok(length(option) >= 8 && length(option) <= 21, option);
  }
  for (const { name, text } of Object.values(OCCULTIST_RESULTS)) {
    assert.ok(length(text) >= 89 && length(text) <= 116, name);
  }
});
