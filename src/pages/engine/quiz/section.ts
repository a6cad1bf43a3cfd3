/*
 * Places the quiz markup in the guidance panel, without listeners or operations.
 */
import type { Section } from "../frame/section.ts";
import { quizSection } from "./markup.ts";

export const quiz: Section = { id: "occultistQuiz", panel: "guidancePanel", markup: quizSection };
