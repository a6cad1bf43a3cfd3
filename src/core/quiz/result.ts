/** Which of eight historical figures thirty answers come closest to. */
import { ANSWERS_COUNT_FOR, OCCULTIST_RANK, OCCULTIST_RESULTS } from "../../../content/quiz/figures.ts";
import { RAW_QUESTIONS } from "../../../content/quiz/questions.ts";
import type { FigureKey, OccultistResult } from "../../contract/quiz.ts";
import { freezeDeep } from "../freeze.ts";

export const OPTION_KEYS = ["A", "B", "C", "D"] as const;
export type OptionKey = (typeof OPTION_KEYS)[number];

export const OCCULTIST_QUESTIONS = freezeDeep(RAW_QUESTIONS.map(([question, ...options]) => ({ question, options })));

/** Whom each answer of each question counts for. */
export const OCCULTIST_MAPPING = freezeDeep(
  OCCULTIST_QUESTIONS.map((_, index) => {
    const [A, B, C, D] = ANSWERS_COUNT_FOR[Math.floor(index / 10)]!;
    return { A, B, C, D };
  }),
);

export { OCCULTIST_RESULTS };

/** The answers' letters, the first question's first. Of figures that tie, the rank decides. */
export function calculateOccultistResult(answers: readonly unknown[]): OccultistResult {
  if (!Array.isArray(answers) || answers.length !== OCCULTIST_MAPPING.length || ![...answers].every(isOption)) {
    throw new Error("请完成全部 30 道题后查看结果");
  }
  const scores = Object.fromEntries(OCCULTIST_RANK.map((key) => [key, 0])) as Record<FigureKey, number>;
  for (const [index, letter] of (answers as OptionKey[]).entries()) scores[OCCULTIST_MAPPING[index]![letter]] += 1;
  const highest = Math.max(...Object.values(scores));
  const tied = OCCULTIST_RANK.filter((key) => scores[key] === highest);
  return freezeDeep({ scores, primary: tied[0]!, secondary: tied[1] ?? null, tied });
}

const isOption = (letter: unknown) => OPTION_KEYS.some((key) => key === letter);
