/*
 * Enters the palm test as a section of the archive panel.
 */
import type { Section } from "../frame/section.ts";
import { palmSection } from "./markup.ts";

export const palm: Section = { id: "mysticTalentTest", panel: "archivePanel", markup: palmSection };
