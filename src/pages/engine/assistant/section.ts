import { PROFILES_KEY } from "../../../contract/profiles.ts";
import { openDocument } from "../../../core/profiles/document.ts";
import { readText } from "../../../platform/storage.ts";
import { observationLocationForRecord } from "../frame/places/locations.ts";
import { readingContext } from "../frame/profiles/context.ts";
import type { Section } from "../frame/section.ts";
import { state } from "../frame/state.ts";
import { assistantMarkup } from "./markup.ts";
import { known } from "./people.ts";

/** It lies over all panels. Its script must know whose names to leave out of what it sends. */
export const assistant: Section = {
  id: "zevavedLauncher",
  markup: assistantMarkup,
  follows: ["people", "place"],
  draw: rememberPeople,
};

/** Those who can't be shown now are remembered too: somebody may ask about them by name. */
function rememberPeople(): void {
  const stored = openDocument(readText(PROFILES_KEY), readingContext()).people;
  const shown = state.sessionRecords.map((record) => ({
    ...record.user,
    places: [record.user.cityLabel, observationLocationForRecord(record)?.label ?? ""],
  }));
  for (const { name, birthDate, places } of [...stored.map((one) => ({ ...one, places: [] })), ...shown]) {
    known.people.set([name, birthDate, ...places].join("|"), { name, birthDate, places });
  }
}
