/*
 * Serves the quiz data and its calculation from the module registered as VesperOccultist, which is
 * asked for at each call.
 */
import type { OccultistQuizData, OccultistResult } from "../../../contract/quiz.ts";
import { moduleOf } from "../frame/interface/module.ts";

type Quiz = OccultistQuizData & { calculate(answers: readonly string[]): OccultistResult };

const quiz = () => moduleOf<Quiz>("VesperOccultist", "灵性测试");

export function occultistQuiz(): OccultistQuizData {
  // Picks the two data fields, so the module's calculate function isn't handed out with them.
  const { questions, results } = quiz();
  return { questions, results };
}

export const occultistResult = (answers: readonly string[]): OccultistResult => quiz().calculate(answers);
