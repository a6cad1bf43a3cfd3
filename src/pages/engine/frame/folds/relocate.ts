import { placeBehindDoors } from "../doors/enter.ts";
import { find } from "../elements.ts";

/** Brings sections next to what leads to them. */
export function relocateFeaturePanels(): void {
  const instruments = find("instrumentsPanel");
  if (!instruments) return;
  const profile = instruments.querySelector("#instrumentProfile");
  if (profile) instruments.querySelector("#instrumentStage")?.after(profile);
  placeBehindDoors();
}
