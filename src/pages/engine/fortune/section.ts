import { byId, on } from "../frame/elements.ts";
import { revealElement } from "../frame/page.ts";
import { showPanel } from "../frame/panels/show.ts";
import { setFormStatus } from "../frame/profiles/form-status.ts";
import type { Section } from "../frame/section.ts";
import { computeSky } from "../sky/section.ts";
import { fortuneSection } from "./markup.ts";

/** The fortune is a script of its own; it is written whenever the dashboard has computed a sky. */
export const fortune: Section = {
  id: "fortuneSection",
  panel: "fortunePanel",
  markup: fortuneSection,
  follows: ["shown"],
  draw: computeSky,
  listen: () => on("dailyFortuneRepair", "click", leadToForm),
};

/** The way back from a fortune that refuses a chart to the form that can mend it. */
function leadToForm(): void {
  showPanel("celestialPanel");
  revealElement(byId("profileForm"));
  setFormStatus("请核对出生地点、日期与时间后重新计算星盘。");
}
