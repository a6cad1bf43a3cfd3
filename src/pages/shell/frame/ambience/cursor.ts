/*
 * Moves the #cursor element after the pointer. Pointer events only record a target and start the
 * frame loop, which closes the distance step by step and ends itself on arrival. Both share one
 * record, whose enabled flag also decides whether the diamond may be seen.
 */
import { $, nearest } from "../dom.ts";
import { prefersReduced, state } from "../state.ts";

const TOUCHABLE =
  'a, button, input, textarea, select, label, [role="button"], .slot, .practice, .hub-index__item, .book-slot, .stage';

const cursor = { el: null as HTMLElement | null, x: 0, y: 0, tx: 0, ty: 0, raf: 0, enabled: false };

export function cursorWanted(): boolean {
  return state.prefs.cursor && !prefersReduced && matchMedia("(pointer: fine)").matches;
}

/** A small diamond that glides after a mouse or pen. */
export function initCursor(): void {
  cursor.el = $("#cursor");
  if (!cursor.el) return;
  setCursorEnabled(cursorWanted());
  document.addEventListener("pointermove", followPointer, { passive: true });
  // Leaving the page hides the diamond without changing the setting, so coming back can restore
  // what was chosen.
  document.documentElement.addEventListener("pointerleave", () => show(false));
  document.documentElement.addEventListener("pointerenter", () => show(cursor.enabled));
}

export function setCursorEnabled(on: boolean): void {
  cursor.enabled = on;
  document.documentElement.classList.toggle("has-cursor", on);
  show(on);
}

function show(on: boolean) {
  if (cursor.el) cursor.el.style.opacity = on ? "1" : "0";
}

function followPointer(event: PointerEvent) {
  cursor.tx = event.clientX;
  cursor.ty = event.clientY;
  if (!cursor.enabled) return;
  // A nonzero raf means the loop is running, so many moves within one frame start no second loop.
  if (!cursor.raf) cursor.raf = requestAnimationFrame(stepCursor);
  cursor.el?.classList.toggle("is-hover", nearest(event.target, TOUCHABLE) !== null);
}

function stepCursor() {
  const [dx, dy] = [cursor.tx - cursor.x, cursor.ty - cursor.y];
  cursor.x += dx * 0.22;
  cursor.y += dy * 0.22;
  if (cursor.el) cursor.el.style.transform = `translate(${cursor.x}px, ${cursor.y}px)`;
  // Each frame covers 22% of the way: from 100 px away, 78 remain, then about 61. Within 0.2 px on
  // both axes raf returns to 0, which lets the next move start the loop again.
  const moving = Math.abs(cursor.tx - cursor.x) > 0.2 || Math.abs(cursor.ty - cursor.y) > 0.2;
  cursor.raf = moving ? requestAnimationFrame(stepCursor) : 0;
}
