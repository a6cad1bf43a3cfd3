/** The two place pickers of the page: where somebody was born, and where today's sky is watched from. */
import { CHECKED_PLACE_NOTE, FIRST_PLACE_NOTE } from "../../../../../content/places/notes.ts";
import type { ChinaLocationTotals, CountryNode } from "../../../../contract/places.ts";
import { coordinatesText, placeDetailText } from "../../../../core/places/coordinates.ts";
import { countText } from "../../../../core/places/countries.ts";
import { clockRanAhead } from "../../../../core/time/summer-clock.ts";
import { published } from "../../../../platform/publish.ts";
import { byId, find, setText } from "../elements.ts";
import { state } from "../state.ts";
import { createCascade } from "./cascade.ts";
import { changeCountry } from "./change-country.ts";
import { getLocationAudit } from "./locations.ts";

/**
 * Two separate cascades, so a choice in one picker leaves the other alone. Only the birth picker
 * gets a callback, which writes the count line for the country it is handed.
 */
const birth = createCascade("birth", (country) => setText("locationCount", locationCountText(country)));
const observation = createCascade("observation");

/**
 * The functions are taken off their cascade and called bare, so a cascade must not rely on `this`.
 */
export const populateLocations = birth.reset;
export const populateBirthProvinces = birth.showProvinces;
export const populateCities = birth.showCities;
export const populateDistricts = birth.showPlaces;
export const setLocationSelection = birth.show;
export const selectedCountry = birth.country;
export const selectedProvince = birth.province;
export const selectedDivisionCity = birth.city;
export const selectedCity = birth.place;

export const populateObservationProvinces = observation.showProvinces;
export const populateObservationCities = observation.showCities;
export const populateObservationDistricts = observation.showPlaces;
export const setObservationLocationSelection = observation.show;
export const observationCountry = observation.country;
export const observationProvince = observation.province;
export const observationDivisionCity = observation.city;

/**
 * Resets the lists first and then shows the place that was chosen before there was a profile; the
 * other way round the reset would come last and could undo the choice.
 */
export function populateObservationLocations(): void {
  observation.reset();
  if (state.pendingObservationId) setObservationLocationSelection(state.pendingObservationId);
}

/**
 * `updateCoordinates` runs right after the lists are suspended and again once the provinces are
 * shown, so the preview doesn't keep describing a place of the former country. The observation
 * picker has no such preview and passes an empty function.
 */
export const changeBirthCountry = () => changeCountry("birthCountry", "formStatus", birth, updateCoordinates);
export const changeObservationCountry = () =>
  changeCountry("observationCountry", "currentContextStatus", observation, () => {});

export function locationCountText(country: CountryNode): string {
  const totals = published<ChinaLocationTotals>("CHINA_LOCATION_TOTALS");
  return countText(country, totals ?? { provinces: 0, cities: 0, counties: 0 });
}

/** The coordinates and the clock of the chosen birth place, and what to mind about it. */
export function updateCoordinates(): void {
  const place = selectedCity();
  // Relies on the order of the two elements in `profileForm`: the value first, the explanation
  // second.
  const [value, detail] = byId("coordinatesPreview").children;
  value!.textContent = place ? coordinatesText(place) : "—";
  detail!.textContent = place ? placeDetailText(place) : "选择出生地点后自动填入";
  // Stands before the early return below, so the clock note is brought up to date even on a page
  // without the accuracy note.
  noteSummerClock();
  const note = find("locationAccuracyNote");
  if (!note) return;
  // Without a place there is no audit, and the general note appears, as it does for an audit that
  // isn't ok. An ok audit shows its warning, or the checked note when the warning is empty.
  const audit = place && getLocationAudit(place.id);
  note.textContent = audit?.ok ? audit.warning || CHECKED_PLACE_NOTE : FIRST_PLACE_NOTE;
}

/** Says when the clocks of the birth date ran an hour ahead. */
export function noteSummerClock(): void {
  const text = (id: string) => byId<HTMLInputElement>(id).value;
  const onMainland = selectedCountry().c === "CN";
  // The note stays hidden for every country but "CN", whatever the date, because the clock rule is
  // asked only after that test.
  byId("summerClockNote").hidden = !(
    onMainland && clockRanAhead(text("birthDate"), text("birthTime"), text("birthProvince"))
  );
}
