import { $ } from "../frame/dom.ts";
import { render } from "../frame/tabs.ts";

/** Builds the page anew after a dialog; the keyboard goes on from the page when the button it came from is gone. */
export function renderInPlace(): void {
  render();
  if (document.activeElement === document.body) $("#view")?.focus({ preventScroll: true });
}
