/** The rows of fields that a person names. */
import type { CustomField } from "../../../contract/journal.ts";
import { html } from "../../../ui/html.ts";
import { byId, on } from "../frame/elements.ts";

/**
 * A limit without a message: at eight rows another click adds nothing and just puts the keyboard
 * in the last row, and a longer draft is cut to its first eight.
 */
const MOST_FIELDS = 8;

/**
 * Name first, content second: `customFields` tells the two inputs apart by their order alone.
 */
const row = ({ name, value }: CustomField) =>
  html`<div class="custom"><input maxlength="30" placeholder="字段名" aria-label="自定义字段名" value="${name}"><input maxlength="160" placeholder="内容" aria-label="自定义字段内容" value="${value}"><button type="button" title="删除字段" aria-label="删除自定义字段">×</button></div>`;

export function bindCustomFields(): void {
  on("addJournalField", "click", () => {
    addCustomField();
    byId("journalCustomFields").lastElementChild?.querySelector("input")?.focus();
  });
  // One listener on the container also serves rows that are added later.
  on("journalCustomFields", "click", ({ target }) => {
    const button = (target as Element).closest("button");
    if (!button) return;
    button.parentElement!.remove();
    // The focused button has just gone with its row, so the keyboard is given a place that
    // remains.
    byId("addJournalField").focus();
  });
}

export function addCustomField(content: CustomField = { name: "", value: "" }): void {
  const rows = byId("journalCustomFields");
  if (rows.childElementCount < MOST_FIELDS) rows.insertAdjacentHTML("beforeend", row(content).text);
}

/** The rows as they stand, also empty ones. */
export function customFields(): CustomField[] {
  return [...byId("journalCustomFields").children].map((row) => {
    const [name, value] = [...row.querySelectorAll("input")].map((input) => input.value.trim());
    return { name: name!, value: value! };
  });
}
