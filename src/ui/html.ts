/** A text that is markup already: `html` writes it as it stands, and so does any plain template. */
export class Markup {
  readonly text: string;
  constructor(text: string) {
    this.text = text;
  }
  toString(): string {
    return this.text;
  }
}

/**
 * Markup with holes. What goes into a hole is text and is escaped, in attributes too, unless it is markup already. A
 * list is written item after item; `null`, `undefined` and booleans write nothing, so `flag && html`…`` works.
 */
export function html(parts: TemplateStringsArray, ...holes: unknown[]): Markup {
  return new Markup(parts.reduce((text, part, index) => `${text}${written(holes[index - 1])}${part}`));
}

/** Declares a text as markup. Only for markup of our own that arrives as text, such as another page's. */
export function declareMarkup(text: string): Markup {
  return new Markup(text);
}

/** Replaces what an element shows. */
export function fill(host: Element, content: Markup): void {
  host.innerHTML = content.text;
}

function written(hole: unknown): string {
  if (hole instanceof Markup) return hole.text;
  if (Array.isArray(hole)) return hole.map(written).join("");
  return typeof hole === "boolean" ? "" : esc(hole);
}

const ENTITIES: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;", "'": "&#39;" };

/** Any outside value as text, safe in markup and in its attributes; null and undefined are empty. */
function esc(value: unknown): string {
  return value === null || value === undefined ? "" : String(value).replace(/[&<>"']/g, (sign) => ENTITIES[sign]!);
}
