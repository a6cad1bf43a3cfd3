// filled by the places helper: the two cascades of place lists, under these names
import type { LocationRecord } from "../../../contract/places.ts";

export function populateLocations(): void {}
export function populateCities(_preferredCode?: string): void {}
export function populateDistricts(_preferredCode?: string): void {}
export function setLocationSelection(_code: string): boolean {
  return false;
}
export function updateCoordinates(): void {}
export function selectedCity(): LocationRecord | null {
  return null;
}
export function populateObservationLocations(): void {}
export function populateObservationCities(_preferredCode?: string): void {}
export function populateObservationDistricts(_preferredCode?: string): void {}
export function setObservationLocationSelection(_code: string): boolean {
  return false;
}
/** The change handlers of the two country lists. */
export async function changeBirthCountry(): Promise<void> {}
export async function changeObservationCountry(): Promise<void> {}
