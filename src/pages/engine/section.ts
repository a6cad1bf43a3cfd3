/** The page's sections as markup. Fixed texts only: whatever a person typed goes in later, as text. */

interface Section {
  id?: string;
  title: string;
  /** Latin capitals in the margin */
  label?: string;
  /** what stands at the right end of the heading, as markup */
  badge?: string;
  className?: string;
  /** further attributes, such as `hidden` or `data-fold-open` */
  attributes?: string;
  tag?: "section" | "form";
}

/** A section of a panel; start-up puts a fold around it that carries its heading. */
export function section(head: Section, body: string): string {
  const { id, title, label, badge = "", className = "", attributes = "", tag = "section" } = head;
  return `<${tag} class="panel${className && ` ${className}`}"${id ? ` id="${id}"` : ""}${attributes && ` ${attributes}`}>
<header class="section-head"><h3 class="section-title">${title}</h3>${label ? `<p class="section-note">${label}</p>` : ""}${badge}</header>
<div class="panel__body">
${body}
</div>
</${tag}>`;
}

export function fold(summary: string, body: string, attributes = ""): string {
  return `<details class="fold"${attributes && ` ${attributes}`}><summary>${summary}</summary>
${body}
</details>`;
}

/** A table of labelled values: label, element id, first text. */
export function facts(rows: readonly (readonly [label: string, id: string, text?: string])[]): string {
  return `<dl class="kv">${rows
    .map(
      ([label, id, text = "—"]) =>
        `<div class="kv__row"><dt class="kv__k">${label}</dt><dd class="kv__v" id="${id}">${text}</dd></div>`,
    )
    .join("")}</dl>`;
}

export function status(id: string, text = ""): string {
  return `<p class="status" id="${id}" role="status">${text}</p>`;
}
