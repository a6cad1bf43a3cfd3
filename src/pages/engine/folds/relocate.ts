/*
 * Rearranges panels that already exist in the page instead of rendering them again. One function
 * places instrument sections after their anchors, the other wraps the cycle panel in a fold inside
 * the guidance panel. Both skip whatever is missing, and moving keeps each element's listeners.
 */
import { published } from "../../../platform/publish.ts";
import { find, setText } from "../elements.ts";
import { createFold } from "./folds.ts";

/** Moves sections next to the portals that lead to them. */
export function relocateFeaturePanels(): void {
  const instruments = find("instrumentsPanel");
  if (!instruments) return;
  const within = (id: string) => instruments.querySelector<HTMLElement>(`#${id}`);
  const moves: [moved: HTMLElement | null, before: HTMLElement | null][] = [
    [within("instrumentProfile"), within("instrumentStage")],
    [find("angelCycleSection"), within("angelCyclePortal")],
    [within("hourAngelsSection"), within("hourAngelsPortal")],
  ];
  // The anchor stays in place and the section lands directly behind it.
  for (const [moved, before] of moves) if (moved && before) before.after(moved);
}

/** Makes the cycle panel the last fold of the guidance panel. */
export function mountCycleInGuidance(): void {
  const cycle = find("cyclePanel");
  const guidance = find("guidancePanel");
  if (!cycle || !guidance) return;
  cycle.classList.remove("category-panel");
  cycle.hidden = false;
  const fold = createFold("周期与地点");
  fold.id = "cycleFeatureFold";
  fold.classList.add("cycle-feature-fold");
  fold.append(cycle);
  guidance.append(fold);
  fold.addEventListener("toggle", () => {
    if (!published("VesperCycleAnalysis")) setText("cycleStatus", "周期与地点的计算还在准备，完成以后会写在这里。");
    // Announced only on opening and while guidance is visible, since toggle fires on closing as
    // well.
    if (fold.open && !guidance.hidden) dispatchEvent(new CustomEvent("vesperlantium:cycle-open"));
  });
}
