import { PARAGRAPH_STARTS } from "../../../content/geomancy/phrases.ts";

/**
 * A reading's text, unchanged and in order, cut for the eye: the question, the answer, the first steps, what the
 * figures say, what is left to the reader, and the small print in two parts.
 */
export function readingParagraphs(text: string): string[] {
  // The question comes first and may repeat any phrase, so the last place of each counts.
  const cuts = PARAGRAPH_STARTS.map((phrases) =>
    phrases.map((phrase) => text.lastIndexOf(phrase)).find((at) => at > 0),
  );
  return [0, ...cuts].map((start, index) => text.slice(start, cuts[index]));
}
