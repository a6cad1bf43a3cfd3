/*
 * Ties the dashboard to the page as a section. Drawing and the refresh button both lead to
 * computeSky, which asks the published dashboard script to render and gives undefined as long as
 * that script isn't there.
 */
import type { SkyDashboard } from "../../../contract/sky.ts";
import { published } from "../../../platform/publish.ts";
import { on } from "../frame/elements.ts";
import { momentAt } from "../frame/redraw.ts";
import type { Moment, Section } from "../frame/section.ts";
import { dashboardSection } from "./markup.ts";

/** The dashboard is a script of its own. It finishes later, and tells the fortune. */
export function computeSky({ record, place, now }: Moment): unknown {
  return published<SkyDashboard>("VesperDashboard")?.render(record, place, now);
}

export const sky: Section = {
  id: "todayDashboard",
  panel: "guidancePanel",
  markup: dashboardSection,
  follows: ["person", "place", "day"],
  // Without a record nothing is drawn. The button below has no such condition.
  draw: (moment) => moment.record && computeSky(moment),
  listen: () => on("refreshTodayDashboard", "click", () => computeSky(momentAt())),
};
