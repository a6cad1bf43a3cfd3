import { EVIDENCE_LEAD, REMINDER_LEAD } from "../../../content/geomancy/phrases.ts";
import type { GeomancyInterpretation } from "../../contract/geomancy.ts";

/**
 * A reading's text, unchanged and in order, cut for the eye: the question, the answer, the first steps, what the
 * figures say, what is left to the reader, and the small print in two parts.
 */
export function readingParagraphs({
  text,
  readingPlan,
}: Pick<GeomancyInterpretation, "text" | "readingPlan">): string[] {
  const { direct_answer: answer, specific_manifestations: details } = readingPlan;
  // The question comes first and may repeat any phrase, so the last place of each counts.
  const startOf = (phrase: string) => text.lastIndexOf(phrase);
  const endOf = (phrase: string) => startOf(phrase) + phrase.length;
  const check = details.at(-1) ?? "";
  const cuts = [
    startOf(answer),
    endOf(answer),
    startOf(REMINDER_LEAD),
    startOf(check),
    endOf(check),
    startOf(EVIDENCE_LEAD),
  ];
  return [0, ...cuts].map((start, index) => text.slice(start, cuts[index]));
}
