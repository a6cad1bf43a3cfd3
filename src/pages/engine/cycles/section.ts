/*
 * Turns the cycle panel from a category panel into a fold at the end of the guidance panel. One
 * function does the mounting, and the exported section offers it both as its listen step and as a
 * named operation. Afterwards, opening the fold announces itself through a window event, so this
 * code never calls the calculation directly.
 */
import { CYCLE_OPEN } from "../../../contract/cycles.ts";
import { published } from "../../../platform/publish.ts";
import { find, setText } from "../frame/elements.ts";
import { createFold } from "../frame/folds/folds.ts";
import type { Section } from "../frame/section.ts";
import { cyclePanel } from "./markup.ts";

export const cycles: Section = {
  id: "cyclePanel",
  markup: cyclePanel,
  listen: mountCycleInGuidance,
  operations: { mountCycleInGuidance },
};

/** Makes the cycle panel the last fold of the guidance panel. */
function mountCycleInGuidance(): void {
  const cycle = find("cyclePanel");
  const guidance = find("guidancePanel");
  // Both panels must be in the page; otherwise nothing is changed, not even the class.
  if (!cycle || !guidance) return;
  cycle.classList.remove("category-panel");
  cycle.hidden = false;
  const fold = createFold("周期与地点");
  fold.id = "cycleFeatureFold";
  fold.classList.add("cycle-feature-fold");
  // Appending moves the existing element, so its ids and listeners stay valid.
  fold.append(cycle);
  guidance.append(fold);
  fold.addEventListener("toggle", () => {
    if (!published("VesperCycleAnalysis")) setText("cycleStatus", "周期与地点没有载入，请刷新页面后再打开。");
    // Toggle also fires on closing, hence the check of the open state; a hidden guidance panel
    // asks for nothing.
    if (fold.open && !guidance.hidden) dispatchEvent(new CustomEvent(CYCLE_OPEN));
  });
}
