/** One drawing of the page's symbol sheet. The name is the program's own and is not escaped. */
export function icon(name: string, cls = ""): string {
  return `<svg class="ico${cls && ` ${cls}`}" aria-hidden="true" focusable="false"><use href="#${name}"/></svg>`;
}
