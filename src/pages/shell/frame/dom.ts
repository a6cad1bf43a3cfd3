/** The first element that matches. */
export function $<E extends Element = HTMLElement>(selector: string, root: ParentNode = document): E | null {
  return root.querySelector<E>(selector);
}

/** All elements that match, as a plain list. */
export function $$<E extends Element = HTMLElement>(selector: string, root: ParentNode = document): E[] {
  return [...root.querySelectorAll<E>(selector)];
}

/** The nearest element around the place of a click, itself included, that matches. */
export function nearest(target: EventTarget | null, selector: string): HTMLElement | null {
  return target instanceof Element ? target.closest<HTMLElement>(selector) : null;
}

/** Offers a button again after its work has failed. Disabled it lost the keyboard, which may be elsewhere by now. */
export function offerAgain(button: HTMLButtonElement): void {
  button.disabled = false;
  if (document.activeElement === document.body) button.focus({ preventScroll: true });
}
