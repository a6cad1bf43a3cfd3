/*
 * Draws the tree's paths and one numbered button per entry into the host, then ties each button to
 * the entry it stands for. A press only calls the given callback; the drawing knows nothing of
 * what follows.
 */
import { SEPHIRAH_HOTSPOTS, SEPHIRAH_POSITIONS, type SephirahId, TREE_PATHS } from "../../../../content/tree/figure.ts";
import type { SephirahResonance } from "../../../contract/tree.ts";
import { fill, html } from "../../../ui/html.ts";
import { badgeStyle, treePaths } from "../../../ui/tree/figure.ts";

const FIGURE = { positions: SEPHIRAH_POSITIONS, widths: SEPHIRAH_HOTSPOTS, paths: TREE_PATHS };

/** Over the picture of the tree lie 22 paths of light and ten numbers to press. */
export function showHotspots(
  host: HTMLElement,
  entries: readonly SephirahResonance[],
  choose: (entry: SephirahResonance) => void,
): void {
  fill(host, html`${treePaths(FIGURE, ["glow", "line"])}${entries.map(hotspot)}`);
  host.querySelectorAll("button").forEach((button, index) => {
    // Buttons and entries are paired by position, which holds as long as the paths drawn before
    // them contain no button.
    button.addEventListener("click", () => choose(entries[index]!));
  });
}

/**
 * Drawn unpressed: showSephirahFocus later finds the button by data-sephirah-id and sets its
 * pressed state.
 */
function hotspot({ id, role, number, name, chinese, percent }: SephirahResonance) {
  return html`<button class="sephirah is-${role}" type="button" data-sephirah-id="${id}" aria-label="${name} ${chinese}，共振 ${percent}%" aria-pressed="false" style="${badgeStyle(FIGURE, id as SephirahId)}">${number}</button>`;
}
