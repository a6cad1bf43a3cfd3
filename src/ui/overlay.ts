import { stepTaken, type Way } from "./back.ts";
import { holdFocus } from "./focus.ts";

type Overlay = {
  element: HTMLElement;
  /** what Escape and the browser's Back mean here */
  leave: () => void;
  /** the control to begin with; the first one without it */
  first?: (() => HTMLElement | null) | undefined;
};

const FOCUS_AFTER_MS = 80;

/** What lies over the page now, the topmost last. */
const overlays: Overlay[] = [];
let silenced: HTMLElement[] = [];

const wayOut: Way = { above: true, depth: () => overlays.length, back: () => overlays.at(-1)?.leave() };

/**
 * Lays an element over the page. While it is on top, Escape and Tab are its own and everything beneath is inert. The
 * result takes it away again and gives the keyboard back to where it was.
 */
export function layOver(overlay: Overlay): () => void {
  document.addEventListener("keydown", onKey); // adding it again changes nothing
  const giveBack = holdFocus();
  overlays.push(overlay);
  stepTaken(wayOut);
  silence();
  focusFirst(overlay.element);
  return () => {
    const place = overlays.indexOf(overlay);
    if (place < 0) return;
    overlays.splice(place, 1);
    silence();
    giveBack();
  };
}

/** Begins with the first control of an overlay, now or when its content was replaced, once it can be seen. */
export function focusFirst(element: HTMLElement): void {
  const content = element.firstElementChild;
  setTimeout(() => {
    const top = overlays.at(-1);
    if (top?.element !== element || element.firstElementChild !== content) return;
    (top.first?.() ?? stopsIn(element)[0])?.focus({ preventScroll: true });
  }, FOCUS_AFTER_MS);
}

/** What lies over everything else, if anything does. */
export function topmost(): HTMLElement | undefined {
  return overlays.at(-1)?.element;
}

function onKey(event: KeyboardEvent): void {
  const top = overlays.at(-1);
  // A press that ends the choice of a Chinese word means the word, and another script may have covered this one.
  if (!top || event.isComposing || top.element.closest("[inert]")) return;
  if (event.key === "Escape") {
    event.preventDefault();
    top.leave();
  } else if (event.key === "Tab") keepInside(top.element, event);
}

/** Everything beside the topmost overlay rests, except for notices, which are to be heard; the page stands still. */
function silence(): void {
  for (const element of silenced) element.inert = false;
  silenced = [];
  document.body.style.overflow = overlays.length ? "hidden" : "";
  for (let inside = overlays.at(-1)?.element; inside?.parentElement; inside = inside.parentElement) {
    for (const beside of inside.parentElement.children) {
      if (beside === inside || !(beside instanceof HTMLElement) || beside.inert || beside.hasAttribute("aria-live"))
        continue;
      beside.inert = true;
      silenced.push(beside);
    }
    if (inside.parentElement === document.body) break;
  }
}

/** Lets the Tab key go round inside an element. */
export function keepInside(element: HTMLElement, event: KeyboardEvent): void {
  const stops = stopsIn(element);
  const [first, last] = [stops[0], stops.at(-1)];
  if (!first || !last) return;
  const focused = document.activeElement as HTMLElement;
  const outside = !stops.includes(focused);
  if (!outside && focused !== (event.shiftKey ? first : last)) return;
  event.preventDefault();
  (event.shiftKey ? last : first).focus();
}

function stopsIn(element: HTMLElement): HTMLElement[] {
  const controls = 'button, [href], input, textarea, select, summary, iframe, [tabindex]:not([tabindex="-1"])';
  return [...element.querySelectorAll<HTMLElement>(controls)].filter(
    (control) => !control.matches(":disabled") && control.getClientRects().length > 0,
  );
}
