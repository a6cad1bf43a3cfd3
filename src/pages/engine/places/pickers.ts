// To be replaced by the places helper, under these names: so far only China, without notes and counts.
import type { LocationRecord } from "../../../contract/places.ts";
import { byId } from "../elements.ts";
import { LOCATION_INDEX, resolveLocation } from "./locations.ts";

const select = (id: string) => byId<HTMLSelectElement>(id);

/**
 * Rebuilds one list, with the empty choice in front. The value is set after the options, since a
 * select can't take a value that it doesn't hold yet. A list without places is disabled.
 */
function fill(id: string, belongs: (place: LocationRecord) => boolean, chosen = ""): void {
  const places = [...LOCATION_INDEX.values()].filter(belongs);
  select(id).replaceChildren(new Option("请选择", ""), ...places.map((place) => new Option(place.label, place.id)));
  select(id).value = chosen;
  select(id).disabled = !places.length;
}

/**
 * Three dependent lists, found by joining the names: "birth" and "City" give birthCity. Filling a
 * list refills those below it, so a stale city can't remain under a new province.
 */
function cascade(who: "birth" | "observation") {
  const [province, city, place] = ["Province", "City", "Place"].map((part) => who + part);
  const self = {
    provinces: (code?: string) => {
      fill(province, ({ level }) => level === "province", code);
      self.cities();
    },
    // Reads the province from the page, so that list must be filled and set beforehand.
    cities: (code?: string) => {
      const of = select(province).value;
      fill(city, (one) => Boolean(of) && one.level === "city" && one.provinceCode === of, code);
      self.districts();
    },
    // Without a code the city itself is chosen. It is among its own places because its cityCode is
    // its own id: "3301" offers "3301" and "330106", with the first selected.
    districts: (code?: string) => {
      const of = select(city).value;
      fill(place, ({ cityCode }) => Boolean(of) && cityCode === of, code || of);
    },
    // The order runs from the top down, as each step resets the lists beneath it. An unknown code
    // returns false and leaves the lists as they were.
    show: (code: string) => {
      const found = resolveLocation(code);
      if (!found) return false;
      self.provinces(found.provinceCode);
      self.cities(found.cityCode);
      self.districts(found.id);
      return true;
    },
  };
  return self;
}

/**
 * The methods refer to self rather than this, so they can be exported on their own below.
 */
const birth = cascade("birth");
const observation = cascade("observation");

/**
 * Takes no argument and so starts without a province. The next two pass theirs on as a code;
 * attached directly as listeners, they would take the event for one.
 */
export const populateLocations = () => birth.provinces();
export const populateCities = birth.cities;
export const populateDistricts = birth.districts;
export const setLocationSelection = birth.show;
/**
 * The third list decides alone; with the city chosen in it, the result is the city's own record.
 */
export const selectedCity = () => resolveLocation(select("birthPlace").value);
export const populateObservationLocations = () => observation.provinces();
export const populateObservationCities = observation.cities;
export const populateObservationDistricts = observation.districts;
export const setObservationLocationSelection = observation.show;
export function updateCoordinates(): void {}
/** The change handlers of the two country lists. */
export async function changeBirthCountry(): Promise<void> {}
export async function changeObservationCountry(): Promise<void> {}
