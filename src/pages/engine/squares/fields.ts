/*
 * Says which groups of inputs a course method needs, so that the form can hide the others. A
 * method without an entry here shows none of the groups.
 */
import type { CourseMethod } from "../../../contract/squares.ts";

export type FieldGroup =
  "planet" | "operation" | "notation" | "letters" | "values" | "step" | "sator" | "words" | "fillers";

/** What each method asks for. */
export const METHOD_FIELDS: Readonly<Partial<Record<CourseMethod, readonly FieldGroup[]>>> = {
  "numeric-square": ["planet", "operation", "notation"],
  "square-construction": ["planet", "step"],
  "hebrew-name-sigil": ["planet", "operation", "letters", "values"],
  "sator-fixed-comparison": ["sator"],
  "five-letter-talisman": ["words", "fillers"],
};
