import { byId } from "../elements.ts";
import { showPanel } from "../panels/show.ts";
import { state } from "../state.ts";

// filled by cover's own issue
export function syncDisclaimerActions(): void {
  byId<HTMLButtonElement>("enterApp").disabled = !state.disclaimerAccepted;
}

// filled by cover's own issue: until then the cover simply opens
export function openApplication(): void {
  showPanel("celestialPanel");
  document.body.classList.remove("cover-open");
  byId("entryCover").hidden = true;
}
