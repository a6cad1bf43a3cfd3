// filled by the places helper: the location index and its loaders, under these names
import type { ProfileRecord } from "../../../contract/chart.ts";
import type { LocationAudit, LocationRecord, RankingCityEntry } from "../../../contract/places.ts";

export const LOCATION_INDEX: ReadonlyMap<string, LocationRecord> = new Map();

export function resolveLocation(code: string): LocationRecord | null {
  return LOCATION_INDEX.get(code) ?? null;
}

export function observationLocationForRecord(record: ProfileRecord | null): LocationRecord | null {
  return record ? resolveLocation(record.user.observationCityId || record.user.cityId) : null;
}

export async function ensureForeignLocations(): Promise<void> {}

export async function ensureAstroRankingCities(): Promise<readonly RankingCityEntry[]> {
  return [];
}

export function getLocationAudit(code: string): LocationAudit {
  return { ok: false, code: code || null, message: "地点不在本地行政区索引中" };
}
