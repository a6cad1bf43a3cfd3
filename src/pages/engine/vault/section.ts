/** The vault's part in the page's own script. Everything else is a script of its own, which may arrive later. */
import { DATA_CHANGED } from "../../../contract/profiles.ts";
import { PEOPLE_RETURNED } from "../../../contract/vault.ts";
import { refreshDateSensitiveContent } from "../frame/day/refresh.ts";
import { on } from "../frame/elements.ts";
import { isHiddenEngine } from "../frame/page.ts";
import { ensureForeignLocations } from "../frame/places/locations.ts";
import { populateLocations, populateObservationLocations } from "../frame/places/pickers.ts";
import { restoreSavedRecords } from "../frame/profiles/restore.ts";
import { unsavedPeople } from "../frame/profiles/store.ts";
import { redraw } from "../frame/redraw.ts";
import type { Section } from "../frame/section.ts";
import { storedProfilesNeedForeignLocations } from "../frame/start/initialize.ts";
import { noteCleared, noteLostList } from "./refill-note.ts";

export const vault: Section = {
  id: "dataVault",
  listen() {
    noteLostList();
    on(document, DATA_CHANGED, (event) => {
      if ((event as CustomEvent<{ reason: string }>).detail.reason === "profiles-cleared") noteCleared(new Date());
    });
  },
  operations: { showReturnedPeople, unsavedPeople },
};

/** Shows the people whose list was lost, here and in the shell around this page, without loading anything anew. */
async function showReturnedPeople(): Promise<void> {
  if (storedProfilesNeedForeignLocations()) {
    await ensureForeignLocations().catch(console.error); // those born abroad then wait for the next visit
    populateLocations();
    populateObservationLocations();
  }
  restoreSavedRecords();
  redraw("people");
  refreshDateSensitiveContent(new Date(), true);
  if (isHiddenEngine() && parent !== window) parent.dispatchEvent(new CustomEvent(PEOPLE_RETURNED));
}
