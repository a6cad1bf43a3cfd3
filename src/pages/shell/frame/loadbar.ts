import { $ } from "./dom.ts";

let clearing: ReturnType<typeof setTimeout> | undefined;

/** Draws the thin line along the top edge once, from the beginning. */
export function playLoadbar(): void {
  const bar = $("#loadbar");
  if (!bar) return;
  bar.classList.remove("is-on");
  void bar.offsetWidth; // lets the animation start over
  bar.classList.add("is-on");
  clearTimeout(clearing);
  clearing = setTimeout(() => bar.classList.remove("is-on"), 820);
}
