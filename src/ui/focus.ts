/**
 * Remembers the control that has the keyboard. The result gives the keyboard back to it, or to its like when the page
 * was built anew meanwhile: told by its id, or by its data, name and label. If it has gone for good, the page's main
 * part gets the keyboard.
 */
export function holdFocus(): () => void {
  const held = document.activeElement as HTMLElement | null;
  if (!held || held === document.body) return () => {};
  const marks = [...held.attributes].filter(({ name }) => name === "name" || name.startsWith("data-"));
  const selector = held.id
    ? `#${CSS.escape(held.id)}`
    : held.localName + marks.map(({ name, value }) => `[${name}="${CSS.escape(value)}"]`).join("");
  const label = labelOf(held);
  const found = () => {
    const alike = [...document.querySelectorAll<HTMLElement>(selector)];
    return alike.find((control) => labelOf(control) === label) ?? (held.id || marks.length ? alike[0] : undefined);
  };
  return () => {
    const control = held.isConnected ? held : found();
    (control ?? document.querySelector("main"))?.focus({ preventScroll: true });
  };
}

function labelOf(control: HTMLElement): string | null {
  return control.getAttribute("aria-label") ?? control.textContent;
}
