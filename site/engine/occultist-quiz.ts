import "../original/occultist-quiz.ts";
import { calculateOccultistResult, OCCULTIST_QUESTIONS, OCCULTIST_RESULTS } from "../../src/core/quiz/result.ts";
import { expose } from "../../src/platform/publish.ts";

/** For the shell, which asks through the engine's interface. */
if (typeof document !== "undefined") {
  expose({
    VesperOccultist: Object.freeze({
      questions: OCCULTIST_QUESTIONS,
      results: OCCULTIST_RESULTS,
      calculate: calculateOccultistResult,
    }),
  });
}
