/** When the cycles are read anew: as they are opened, and while they are open whenever somebody else may be current. */
import { CYCLE_OPEN } from "../../../contract/cycles.ts";
import { CYCLE_REFRESH, DATA_CHANGED } from "../../../contract/profiles.ts";
import { find, on } from "../frame/elements.ts";

export function followCycles(read: () => void): void {
  const whileOpen = () => {
    if (find<HTMLDetailsElement>("cycleFeatureFold")?.open) read();
  };
  on(window, CYCLE_OPEN, read);
  on(window, CYCLE_REFRESH, whileOpen);
  on(document, DATA_CHANGED, whileOpen);
  on("cycleRefresh", "click", read);
  on("cycleDate", "change", read);
  on("cycleLocation", "change", read);
}
