/** Small habits of the page: making text, moving the view, keeping one view's fault from the others. */

/** Text goes in as text, never as markup. */
export function createTextElement<K extends keyof HTMLElementTagNameMap>(
  tagName: K,
  className: string,
  text: unknown,
): HTMLElementTagNameMap[K] {
  const element = document.createElement(tagName);
  if (className) element.className = className;
  element.textContent = String(text);
  return element;
}

/** A later pair overwrites an earlier one with the same key. */
export function entriesToObject<T>(entries: Iterable<readonly [string, T]>): Record<string, T> {
  return Object.fromEntries(entries);
}

export function prefersReducedMotion(): boolean {
  return globalThis.matchMedia?.("(prefers-reduced-motion: reduce)")?.matches ?? false;
}

export function scrollToPageTop(): void {
  try {
    scrollTo({ top: 0, behavior: scrollBehavior() });
  } catch {
    scrollTo(0, 0);
  }
}

/** Opens the fold around an element and brings it to the top of the view. */
export function revealElement(element: Element): void {
  const fold = element.closest<HTMLDetailsElement>("details.feature-fold");
  if (fold) {
    // A section that was shown a moment ago would still close its fold: see the watching of folds.
    fold.hidden = false;
    fold.open = true;
  }
  // The heading of a section is the line that folds it.
  const start = fold ?? element;
  try {
    start.scrollIntoView({ block: "start", behavior: scrollBehavior() });
  } catch {
    start.scrollIntoView();
  }
}

function scrollBehavior(): ScrollBehavior {
  return prefersReducedMotion() ? "auto" : "smooth";
}

/** Whether the shell runs this page unseen, only for its calculations. */
export function isHiddenEngine(): boolean {
  return new URLSearchParams(location.search).get("engine") === "1";
}

/** Runs one view or step; its fault is logged and the others go on. */
export function isolated(what: string, run: () => unknown): void {
  try {
    const result = run();
    if (result instanceof Promise) result.catch((fault) => console.error(what, fault));
  } catch (fault) {
    console.error(what, fault);
  }
}
