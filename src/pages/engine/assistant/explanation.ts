/** The block with an explanation, and the way to what it speaks of. */
import { fill, html } from "../../../ui/html.ts";
import { find } from "../frame/elements.ts";

export const EXPLANATION = "zevavedExplanation";

/** Puts an explanation before the section that it explains. */
export function explainBeside(node: Element, text: string): void {
  const block = find(EXPLANATION) ?? document.createElement("section");
  block.id = EXPLANATION;
  block.className = "explanation";
  block.dataset.michaelUi = "true";
  fill(block, html`<h3>zevaved · 详细解读</h3><p>${text}</p>`);
  block.hidden = false;
  const section = node.closest("section");
  (section && !section.matches(".category-panel") ? section : node).before(block);
}

/** Opens everything around a passage or the explanation, and brings it into the middle of the view. */
export function leadTo(source: string, passage: HTMLElement | undefined, mark: boolean): void {
  const node = source === "zevaved" ? find(EXPLANATION) : passage;
  if (!node?.isConnected) return;
  const panel = node.closest<HTMLElement>(".category-panel");
  if (panel?.hidden) document.querySelector<HTMLElement>(`.category-tab[data-panel="${panel.id}"]`)?.click();
  for (let around = node.parentElement; around && around !== panel; around = around.parentElement) {
    if (around.hidden) doorOf(around)?.click();
    if (around instanceof HTMLDetailsElement) around.open = true;
  }
  if (mark) node.dataset.michaelRead = "true";
  requestAnimationFrame(() => {
    node.tabIndex = -1;
    node.focus({ preventScroll: true });
    node.scrollIntoView({ block: "center", behavior: "instant" });
  });
}

/** The button that leads into a room which was closed again. */
function doorOf(room: Element): HTMLElement | null | undefined {
  return room.previousElementSibling?.querySelector<HTMLElement>(".practice-portal-enter");
}
