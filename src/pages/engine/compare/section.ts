/*
 * Gathers the comparison's markup, drawing and click handling into one section object, and exports
 * its operations as an object of their own that the section carries too.
 */
import { buildRelationshipMatrix } from "../../../core/compare/matrix.ts";
import { compareRecords } from "../../../core/compare/synastry.ts";
import { on } from "../frame/elements.ts";
import type { Section } from "../frame/section.ts";
import { compatibilitySection } from "./markup.ts";
import { compareChosenRecords, renderCompatibility } from "./pair.ts";
import { offerPeople } from "./pickers.ts";

export const compareOperations = { buildRelationshipMatrix, compareRecords, renderCompatibility };

export const compatibility: Section = {
  id: "compatibilitySection",
  panel: "guidancePanel",
  markup: compatibilitySection,
  follows: ["people"],
  draw: offerPeople,
  // The button is looked up by id when this is called, so the markup must be on the page by then.
  listen: () => on("compareRecords", "click", compareChosenRecords),
  operations: compareOperations,
};
