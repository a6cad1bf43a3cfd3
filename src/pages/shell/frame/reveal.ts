import { $$ } from "./dom.ts";
import { motionAllowed } from "./state.ts";

let observer: IntersectionObserver | undefined;

/** Lets every `data-reveal` block come into the light when it scrolls into view. */
export function initReveal(): void {
  observer?.disconnect();
  observer = undefined;
  const blocks = $$("[data-reveal]");
  if (blocks.length === 0) return;
  const showAll = () => {
    for (const block of blocks) block.classList.add("is-in");
  };
  if (!motionAllowed() || !("IntersectionObserver" in window)) {
    showAll();
    return;
  }
  try {
    observer = new IntersectionObserver(
      (entries, self) => {
        for (const { isIntersecting, target } of entries) {
          if (!isIntersecting) continue;
          target.classList.add("is-in");
          self.unobserve(target);
        }
      },
      { rootMargin: "0px 0px -8% 0px", threshold: 0.08 },
    );
    for (const block of blocks) observer.observe(block);
  } catch {
    showAll();
  }
}
