/*
 * Registers the archangel section with the page frame: its markup, its door and the drawing that
 * follows the person.
 */
import { closestAspect } from "../../../core/archangels/aspects.ts";
import { scoreArchangels } from "../../../core/archangels/score.ts";
import type { Section } from "../frame/section.ts";
import { guardianDoor } from "../guardian/door.ts";
import { archangelSection } from "./markup.ts";
import { renderArchangel } from "./view.ts";

export const archangelOperations = { closestAspect, renderArchangel, scoreArchangels };

export const archangels: Section = {
  id: "archangelSection",
  panel: "celestialPanel",
  markup: archangelSection,
  door: guardianDoor,
  follows: ["person"],
  // Without a record nothing is drawn, and the falsy record itself is returned.
  draw: ({ record }) => record && renderArchangel(record.chart),
  operations: archangelOperations,
};
