/** What stands behind the guardian's door: the name, its resonance with the chart, and the line that writes it. */
import { byId, on } from "../frame/elements.ts";
import type { Section } from "../frame/section.ts";
import { state } from "../frame/state.ts";
import { guardianDoor } from "./door.ts";
import { nameSection, resonanceSection, sigilSection } from "./markup.ts";
import { animateSigil } from "./sigil.ts";
import { renderGuardian, renderGuardianResonance } from "./view.ts";

const behindDoor = { panel: "celestialPanel", door: guardianDoor } as const;

export const guardianName: Section = {
  ...behindDoor,
  id: "guardianSection",
  markup: nameSection,
  follows: ["person"],
  draw({ record }) {
    if (!record) return;
    showEntrance();
    renderGuardian(record.guardianAngel);
  },
  operations: { renderGuardian },
};

export const guardianResonance: Section = {
  ...behindDoor,
  id: "guardianResonanceSection",
  markup: resonanceSection,
  follows: ["person"],
  draw: ({ record }) => record && renderGuardianResonance(record.chart),
  operations: { renderGuardianResonance },
};

/** The name draws its sigil, which starts anew when somebody enters or asks for it. */
export const sigil: Section = {
  ...behindDoor,
  id: "sigilSection",
  markup: sigilSection,
  listen() {
    on("replaySigil", "click", replay);
    on(window, guardianDoor.announces!, replay);
  },
  operations: { animateSigil },
};

function replay(): void {
  if (state.currentRecord) animateSigil(state.currentRecord.guardianAngel.sigil);
}

function showEntrance(): void {
  const portal = byId("guardianPortal");
  const entered = portal.dataset.entered === "true";
  portal.hidden = entered;
  byId("guardianPortalContent").hidden = !entered;
}
