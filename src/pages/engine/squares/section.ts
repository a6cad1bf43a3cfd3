import type { Section } from "../frame/section.ts";
import { courseSection } from "./markup.ts";

/** The workbench of the squares. Its code belongs to the page's practice tools. */
export const squares: Section = {
  id: "planetaryCourseSection",
  panel: "archivePanel",
  markup: courseSection,
};
