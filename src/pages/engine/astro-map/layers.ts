/** Which layers of the traditional reading somebody wants to see. */
import type { EnochView } from "../../../core/astro-map/fusion.ts";
import type { FusionLayers } from "../../../core/astro-map/reading/fusion.ts";
import { byId, on } from "../frame/elements.ts";

/**
 * Layer names lead to the ids of their checkboxes.
 */
const SWITCHES = { guardian: "cycleFusionGuardian", enoch: "cycleFusionEnoch", kabbalah: "cycleFusionKabbalah" };

/**
 * Reads the controls afresh at each call, so the answer is what is set at that moment. The
 * elements must be on the page.
 */
export function askedLayers(): FusionLayers {
  const checked = (id: string) => byId<HTMLInputElement>(id).checked;
  return {
    view: byId<HTMLSelectElement>("cycleEnochView").value as EnochView,
    guardian: checked(SWITCHES.guardian),
    enoch: checked(SWITCHES.enoch),
    kabbalah: checked(SWITCHES.kabbalah),
  };
}

/**
 * A switch added above is heard here by itself, but askedLayers must also read it.
 */
export function onLayers(redraw: () => void): void {
  for (const id of ["cycleEnochView", ...Object.values(SWITCHES)]) on(id, "change", redraw);
}
