import { esc } from "../../../ui/esc.ts";
import { kvRow } from "../markup.ts";

/** Named values; the texts may come from anywhere. */
export function factsHTML(rows: readonly (readonly [name: string, value: unknown])[]): string {
  return `<dl class="kv">${rows.map(([name, value]) => kvRow(esc(name), esc(value))).join("")}</dl>`;
}

/** The birth line under a person's name; the place may be unknown. */
export function birthLine(person: { birthDate: string; birthTime: string; cityLabel?: string }): string {
  return `${person.birthDate} ${person.birthTime} · ${person.cityLabel || ""}`;
}
