/*
 * Fills the guardian sections already in the page and unhides them. The name brings its sigil
 * along, while the resonance is rendered apart and may find nothing.
 */
import type { ChartRecord, GuardianAngelRecord } from "../../../contract/chart.ts";
import { byId, find, writeContents } from "../frame/elements.ts";
import { nameContents } from "./name.ts";
import { resonanceOf } from "./resonance.ts";
import { animateSigil } from "./sigil.ts";

/** Shows the name and sets its sigil drawing. */
export function renderGuardian(guardian: GuardianAngelRecord): void {
  writeContents(nameContents(guardian));
  byId("guardianSection").hidden = false;
  byId("sigilSection").hidden = false;
  // Started once the sigil's section is unhidden.
  animateSigil(guardian.sigil);
}

export function renderGuardianResonance(chart: ChartRecord): void {
  const section = find("guardianResonanceSection");
  // Nothing is calculated when the section is absent, and without a result the section stays as it
  // was.
  const found = section && resonanceOf(chart);
  if (!found) return;
  section.dataset.strength = String(found.strength);
  section.dataset.coverage = found.coverage;
  writeContents(found.contents);
  byId<HTMLProgressElement>("guardianResonanceMeter").value = found.strength;
  section.hidden = false;
}
