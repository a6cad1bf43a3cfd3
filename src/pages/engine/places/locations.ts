// To be replaced by the places helper, under these names: so far only the Chinese places that the page has loaded.
import type { ProfileRecord } from "../../../contract/chart.ts";
import type { DivisionNode, LocationAudit, LocationRecord, RankingCityEntry } from "../../../contract/places.ts";
import { published } from "../../../platform/publish.ts";

/**
 * Built once at loading; if the divisions aren't published by then, the index stays empty and
 * lookups give null. Three levels, nested through k, are flattened in order: a province, then each
 * city followed by its districts. The code's length gives the level: "330106" is a county with
 * cityCode "3301", and the city "3301" carries its own code as cityCode, on which the pickers
 * rely. Missing coordinates become 0.
 */
export const LOCATION_INDEX: ReadonlyMap<string, LocationRecord> = new Map(
  (published<DivisionNode[]>("CHINA_DIVISIONS") ?? []).flatMap((province) =>
    [province, ...(province.k ?? []).flatMap((city) => [city, ...(city.k ?? [])])].map(
      (node): [string, LocationRecord] => [
        node.c,
        {
          id: node.c,
          label: node.n,
          latitude: node.a ?? 0,
          longitude: node.o ?? 0,
          timezoneOffsetMinutes: 480,
          timeZone: "Asia/Shanghai",
          countryCode: "CN",
          level: node.c.length === 2 ? "province" : node.c.length === 4 ? "city" : "county",
          provinceCode: province.c,
          cityCode: node.c.length > 2 ? node.c.slice(0, 4) : undefined,
        },
      ],
    ),
  ),
);

/**
 * Gives null, not undefined, for an unknown code.
 */
export function resolveLocation(code: string): LocationRecord | null {
  return LOCATION_INDEX.get(code) ?? null;
}

/**
 * An empty observation place falls back to the birth place, which is why || stands here.
 */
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
