/** The dashboard's items unfold to their reason. */
import type { SkyFact } from "../../../core/sky/texts.ts";
import { createTextElement } from "../frame/page.ts";

/**
 * Uses the browser's own details element, so folding needs no listener. The head stays visible in
 * the summary.
 */
export function unfolding(className: string, head: readonly Element[], body: readonly Element[]): HTMLDetailsElement {
  const item = document.createElement("details");
  item.className = `fold ${className}`;
  const summary = document.createElement("summary");
  summary.append(...head);
  item.append(summary, ...body);
  return item;
}

export function factItem([label, value, reason]: SkyFact): HTMLDetailsElement {
  return unfolding(
    "dashboard-fact",
    [createTextElement("span", "dashboard-fact__label", label), createTextElement("b", "", value)],
    [createTextElement("p", "", reason)],
  );
}

/** Replaces a list; what the reader had unfolded stays so when it is still there. */
export function replaceItems(list: Element | null, items: readonly HTMLElement[]): void {
  if (!list) return;
  // An item is known by the text of the first element in its summary, such as a fact's label or an
  // event's title. Items that share this text also share their open state.
  const name = (item: Element) => item.querySelector("summary > :first-child")?.textContent;
  // Has to be read before the old items are replaced. The selector takes direct children only, so
  // folds nested inside an item don't count.
  const unfolded = new Set([...list.querySelectorAll(":scope > details[open]")].map(name));
  for (const item of items) {
    if (item instanceof HTMLDetailsElement) item.open = unfolded.has(name(item));
  }
  list.replaceChildren(...items);
}
