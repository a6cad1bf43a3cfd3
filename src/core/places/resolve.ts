import { LEGACY_CITY_CODES } from "../../../content/places/legacy-cities.ts";
import { PLACE_WARNINGS } from "../../../content/places/notes.ts";
import type { LocationAudit, LocationRecord } from "../../contract/places.ts";

export type LocationIndex = ReadonlyMap<string, LocationRecord>;

/** The place of an id, or of a city's word in older profiles. */
export function resolveIn(index: LocationIndex, code: string): LocationRecord | null {
  return index.get(LEGACY_CITY_CODES.get(code) ?? code) ?? null;
}

/** The place under whose sky a person now lives: the one chosen for it, else the birth place. */
export function observationPlaceIn(
  index: LocationIndex,
  user: { cityId: string; observationCityId?: string | null },
): LocationRecord | null {
  return resolveIn(index, user.observationCityId || user.cityId);
}

export function auditIn(index: LocationIndex, code: string | null | undefined): LocationAudit {
  const place = code ? resolveIn(index, code) : null;
  if (!place) return { ok: false, code: code || null, message: "地点不在本地行政区索引中" };
  const { id, label, countryCode, provinceCode, cityCode, timeZone } = place;
  return { ok: true, id, label, countryCode, provinceCode, cityCode, timeZone, warning: PLACE_WARNINGS.get(id) ?? "" };
}
