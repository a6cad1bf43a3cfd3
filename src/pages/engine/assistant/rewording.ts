/** Paragraphs in other words, and the way back to the page's own. */
import { reword } from "../frame/record.ts";
import { isDaily, personalizedNode, TEXTS } from "./paragraphs.ts";

const originals = new Map<Element, { original: string; polished: string }>();
/** What personal texts said of the person before: nobody reads them until they say something else. */
const stale = new Map<Element, string>();

export const shownText = (node: Element) => node.textContent!.trim();

/** The page's own words, also where others stand in their place. */
export function ownText(node: Element): string {
  const shown = shownText(node);
  const known = originals.get(node);
  return known?.polished.trim() === shown ? known.original : shown;
}

export function polish(node: Element, text: string): void {
  originals.set(node, { original: ownText(node), polished: text });
  reword(node, text);
}

export function isStale(node: Element): boolean {
  if (stale.get(node) === shownText(node)) return true;
  stale.delete(node);
  return false;
}

/** Gives every paragraph its own words back, unless it says something new meanwhile. */
export function reset(profileChanged = false): void {
  for (const [node, { original, polished }] of originals) {
    if (node.isConnected && shownText(node) === polished.trim()) reword(node, original);
  }
  originals.clear();
  for (const read of document.querySelectorAll("[data-michael-read]")) read.removeAttribute("data-michael-read");
  if (!profileChanged) return;
  stale.clear();
  for (const node of document.querySelectorAll(`.category-panel :is(${TEXTS})`)) {
    if (personalizedNode(node) && !isDaily(node)) stale.set(node, shownText(node));
  }
}
