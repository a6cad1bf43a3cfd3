/*
 * Ties the psalm markup, its two listeners and its operations together as one section of the
 * archive panel. Listening for submit on the form makes Enter in the field and the gold button
 * take the same path.
 */
import {
  calculatePsalmTalisman,
  digitalRootWithinPsalm,
  latinNameToHebrewConsonants,
  PSALM_HEBREW_VALUES,
  psalmHebrewName,
} from "../../../core/psalms/talisman.ts";
import { on } from "../frame/elements.ts";
import type { Section } from "../frame/section.ts";
import { loadPsalmLibrary } from "./library.ts";
import { psalmSection } from "./markup.ts";
import { renderPsalmTalisman, submitPsalmName, useGuardianPsalmName } from "./view.ts";

export const psalms: Section = {
  id: "psalmTalismanSection",
  panel: "archivePanel",
  markup: psalmSection,
  listen() {
    on("psalmTalismanForm", "submit", submitPsalmName);
    on("useGuardianPsalmName", "click", useGuardianPsalmName);
  },
  operations: {
    // Passes on the name alone, so a stray second argument can't become the refusal text.
    calculatePsalmTalisman: (name: unknown) => calculatePsalmTalisman(name),
    digitalRootWithinPsalm,
    latinNameToHebrewConsonants,
    loadPsalmLibrary,
    PSALM_HEBREW_VALUES,
    psalmHebrewName: (name: unknown) => psalmHebrewName(name),
    renderPsalmTalisman,
  },
};
