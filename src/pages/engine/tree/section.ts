/*
 * Describes the tree section to the frame: its markup, its panel, what it follows and how it is
 * drawn. The combined operation draws the tree first and the angel calendar second, each under its
 * own section id, with the present time unless the caller passes another.
 */
import type { ProfileRecord } from "../../../contract/chart.ts";
import { renderAngelCalendar } from "../calendar/view.ts";
import { isolated } from "../frame/page.ts";
import type { Section } from "../frame/section.ts";
import { showSephirahFocus } from "./focus.ts";
import { treeSection } from "./markup.ts";
import { renderTreeResonance } from "./view.ts";

export const tree: Section = {
  id: "treeSection",
  panel: "archivePanel",
  markup: treeSection,
  follows: ["person", "shown"],
  // A null record is fine here: renderTreeResonance then shows a hint instead of the figure.
  draw: ({ record }) => renderTreeResonance(record),
  operations: { renderMysticTools, renderTreeResonance, showSephirahFocus },
};

/** Other scripts ask for the tree of life and the angel calendar in one. */
function renderMysticTools(record: ProfileRecord | null, now = new Date()): void {
  isolated("treeSection", () => renderTreeResonance(record));
  isolated("angelCycleSection", () => renderAngelCalendar(record, now));
}
