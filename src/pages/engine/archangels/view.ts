/*
 * Copies each attribute of the seal matched to a chart onto the sigil element, writes the matching
 * contents, then shows the section.
 */
import type { ChartRecord } from "../../../contract/chart.ts";
import { byId, writeContents } from "../frame/elements.ts";
import { archangelMatch } from "./match.ts";

export function renderArchangel(chart: ChartRecord): void {
  const { seal, contents } = archangelMatch(chart);
  for (const [name, value] of Object.entries(seal)) byId("archangelSigil").setAttribute(name, value);
  writeContents(contents);
  byId("archangelSection").hidden = false;
}
