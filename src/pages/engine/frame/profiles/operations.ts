/*
 * Gathers the profile functions under one object for callers outside the modules. Most are passed
 * on unchanged; the wrapped ones fill in what such callers don't have, namely the clock, the place
 * lookup and the naming of the guardian. The property names are what those callers use, so
 * renaming one breaks them.
 */
import type { SavedProfile } from "../../../../contract/profiles.ts";
import { recordFromSavedProfile } from "../../../../core/profiles/record.ts";
import { normalizeSavedProfile, profileIdentity, savedProfileFromRecord } from "../../../../core/profiles/saved.ts";
import { resolveLocation } from "../places/locations.ts";
import { redraw } from "../redraw.ts";
import { restorePeopleAbroad } from "./abroad.ts";
import { createProfileId, localDateValue, nameGuardian, readingContext } from "./context.ts";
import { renderRecord } from "./display.ts";
import { handleSubmit } from "./form.ts";
import { updateObservationLocation } from "./observation.ts";
import { activateSavedProfile, clearSavedArchive, fillFormFromRecord, restoreSavedRecords } from "./restore.ts";
import { persistRecords, readSavedProfiles } from "./store.ts";

/** People, stored and shown: the functions that other scripts and frames may call on the window. */
export const profileOperations = {
  activateSavedProfile,
  clearSavedArchive,
  createProfileId,
  fillFormFromRecord,
  handleSubmit,
  localDateValue,
  // The context is made anew for each call, so a page left open past midnight doesn't judge by
  // yesterday's date.
  normalizeSavedProfile: (value: unknown) => normalizeSavedProfile(value, readingContext()),
  persistRecords,
  profileIdentity,
  readSavedProfiles,
  // Goes through the general redraw for people instead of drawing one list directly.
  renderArchive: () => redraw("people"),
  recordFromSavedProfile: (saved: SavedProfile) => recordFromSavedProfile(saved, resolveLocation, nameGuardian),
  renderRecord,
  restorePeopleAbroad,
  restoreSavedRecords,
  savedProfileFromRecord,
  updateObservationLocation,
};
