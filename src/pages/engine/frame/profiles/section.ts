/** People on the page: who is in use and where today's sky is watched from, the birth form, and who is saved. */
import { byId, on } from "../elements.ts";
import {
  changeBirthCountry,
  changeObservationCountry,
  noteSummerClock,
  populateCities,
  populateDistricts,
  populateLocations,
  populateObservationCities,
  populateObservationDistricts,
  updateCoordinates,
} from "../places/pickers.ts";
import type { Section } from "../section.ts";
import { state } from "../state.ts";
import { listPeople } from "./archive.ts";
import { showCurrentContext } from "./current.ts";
import { handleSubmit } from "./form.ts";
import { forgetErrors, mendForm, setFormStatus } from "./form-status.ts";
import { archiveSection, profileForm } from "./markup.ts";
import { updateObservationLocation } from "./observation.ts";
import { activateSavedProfile, clearSavedArchive } from "./restore.ts";

/** It stands above the panels. */
export const currentContext: Section = {
  id: "currentContext",
  follows: ["people"],
  draw: showCurrentContext,
  listen() {
    const line = byId("currentContextLine");
    // A missing aria-expanded counts as closed: the first click compares null with "true", finds
    // them different and writes "true"; the next click writes "false".
    on(line, "click", () => line.setAttribute("aria-expanded", String(line.getAttribute("aria-expanded") !== "true")));
    const profile = byId<HTMLSelectElement>("currentProfile");
    on(profile, "change", () => {
      // An empty value is the entry for nobody, so it never reaches `activateSavedProfile`. That
      // function returns early on an unknown id, and otherwise fills the form, draws the record
      // and redraws the "people" sections, which include this one.
      if (profile.value) activateSavedProfile(profile.value);
      // Choosing nobody changes nothing: the person in use stays named.
      else profile.value = state.currentRecord?.id ?? "";
    });
    on("observationCountry", "change", changeObservationCountry);
    // The arrow keeps the event out of the call, so `populateObservationCities` runs without
    // arguments.
    on("observationProvince", "change", () => populateObservationCities());
    // The districts are refilled before the location is updated, so the update does not work from
    // the districts of the city that was left.
    on("observationCity", "change", () => {
      populateObservationDistricts();
      updateObservationLocation();
    });
    on("observationPlace", "change", updateObservationLocation);
  },
};

/**
 * This section has neither `follows` nor `draw`, so `redraw` passes it by. Its fields change
 * through these listeners and through `fillFormFromRecord`, which is called when a person is
 * restored or chosen.
 */
export const birthForm: Section = {
  id: "profileForm",
  panel: "celestialPanel",
  markup: profileForm,
  listen() {
    on("birthCountry", "change", changeBirthCountry);
    on("birthProvince", "change", () => {
      populateCities();
      updateCoordinates();
    });
    on("birthCity", "change", () => {
      populateDistricts();
      updateCoordinates();
    });
    on("birthPlace", "change", updateCoordinates);
    // Input events bubble, so this one listener on the form hears every field inside it.
    on("profileForm", "input", () => {
      mendForm();
      noteSummerClock();
    });
    on("profileForm", "submit", handleSubmit);
    on("profileForm", "reset", () =>
      // The browser empties the fields only after this event.
      setTimeout(() => {
        // The place lists are rebuilt first, because the coordinates depend on what they have
        // selected. The empty status then takes away a message that belonged to the old entries.
        populateLocations();
        updateCoordinates();
        forgetErrors();
        setFormStatus("");
      }),
    );
  },
};

export const savedPeople: Section = {
  id: "archiveSection",
  panel: "archivePanel",
  markup: archiveSection,
  follows: ["people", "shown"],
  draw: listPeople,
  // `clearSavedArchive` asks for confirmation and calls `redraw("people")` itself once storage has
  // let go, so nothing has to be drawn from here.
  listen: () => on("clearArchive", "click", clearSavedArchive),
};
