/*
 * Publishes the quiz data and calculation as the frozen OccultistQuiz, then starts its screen
 * where there is a document.
 */
import { freezeDeep } from "../../src/core/freeze.ts";
import {
  calculateOccultistResult,
  OCCULTIST_MAPPING,
  OCCULTIST_QUESTIONS,
  OCCULTIST_RESULTS,
} from "../../src/core/quiz/result.ts";
import { initOccultistQuiz } from "../../src/pages/engine/quiz/screen.ts";
import { publish } from "../../src/platform/publish.ts";

publish(
  "OccultistQuiz",
  freezeDeep({
    questions: OCCULTIST_QUESTIONS,
    mapping: OCCULTIST_MAPPING,
    calculateResult: calculateOccultistResult,
    results: OCCULTIST_RESULTS,
  }),
);

if (typeof document !== "undefined") {
  // While the page is still being parsed, the start waits for its elements; later it runs at once.
  if (document.readyState === "loading")
    document.addEventListener("DOMContentLoaded", initOccultistQuiz, { once: true });
  else initOccultistQuiz();
}
