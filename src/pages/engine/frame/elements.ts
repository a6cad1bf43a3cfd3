/** The page's elements by id. They move between folds and panels, but each stays the one of its id. */
import { fill, html, type Markup } from "../../../ui/html.ts";

export function byId<T extends Element = HTMLElement>(id: string): T {
  const element = find<T>(id);
  if (!element) throw new Error(`引擎页面缺少元素 ${id}`);
  return element;
}

/** The same for an element that a page may do without. */
export function find<T extends Element = HTMLElement>(id: string): T | null {
  return document.getElementById(id) as unknown as T | null;
}

export function setText(id: string, text: unknown): void {
  byId(id).textContent = String(text);
}

/** Writes a record of contents into the elements that it names: texts as texts, markup as markup. */
export function writeContents(contents: Readonly<Record<string, string | number | Markup>>): void {
  for (const [id, content] of Object.entries(contents)) fill(byId(id), html`${content}`);
}

/** Wires a control that the page may do without. */
export function on(target: EventTarget | string | null, type: string, action: (event: Event) => void): void {
  (typeof target === "string" ? find(target) : target)?.addEventListener(type, action);
}
