import { $$ } from "./dom.ts";
import { motionAllowed } from "./state.ts";

let light: IntersectionObserver | undefined;

/** What an answer or a late room brings waits for the light as well. */
const newcomers = new MutationObserver(watchBlocks);

/** Lets every `data-reveal` block come into the light when it scrolls into view. */
export function initReveal(): void {
  light?.disconnect();
  light = undefined;
  try {
    if (motionAllowed()) light = new IntersectionObserver(reveal, { rootMargin: "0px 0px -8% 0px", threshold: 0.08 });
  } catch {
    // A browser without it shows everything at once.
  }
  watchBlocks();
  newcomers.observe(document.body, { childList: true, subtree: true });
}

function watchBlocks(): void {
  for (const block of $$("[data-reveal]:not(.is-in)")) {
    if (light) light.observe(block);
    else block.classList.add("is-in");
  }
}

function reveal(entries: readonly IntersectionObserverEntry[], self: IntersectionObserver): void {
  for (const { isIntersecting, target } of entries) {
    if (!isIntersecting) continue;
    target.classList.add("is-in");
    self.unobserve(target);
  }
}
