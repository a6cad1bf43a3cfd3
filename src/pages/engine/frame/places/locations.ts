/** Every place the page knows, by id. Chinese places are there from the start, the others once somebody needs them. */
import { ASSET_VERSION } from "../../../../contract/builds.ts";
import type { ProfileRecord } from "../../../../contract/chart.ts";
import type {
  CountryNode,
  DivisionNode,
  LocationAudit,
  LocationRecord,
  RankingCityEntry,
} from "../../../../contract/places.ts";
import { listCountries } from "../../../../core/places/countries.ts";
import { chinaRecords, foreignRecords } from "../../../../core/places/records.ts";
import { auditIn, observationPlaceIn, resolveIn } from "../../../../core/places/resolve.ts";
import { offsetAt } from "../../../../core/time/zones.ts";
import { published } from "../../../../platform/publish.ts";
import { onDemand } from "./data-script.ts";

/**
 * Without published divisions the list is empty, and so is the index at first; lookups then have
 * nothing to find, but the module still loads.
 */
const china = published<DivisionNode[]>("CHINA_DIVISIONS") ?? [];
/**
 * One map serves every lookup here. Foreign places are added to this same map later, so whoever
 * holds `LOCATION_INDEX` sees them too; replacing the map would leave those holders with the old
 * one.
 */
const index = new Map(chinaRecords(china).map((place) => [place.id, place]));
/**
 * The foreign array that was copied last, or undefined before the first copy.
 */
let indexed: readonly CountryNode[] | undefined;

export const LOCATION_INDEX: ReadonlyMap<string, LocationRecord> = index;

/** The countries that the pickers offer, China first. */
export let LOCATION_COUNTRIES: readonly CountryNode[] = listCountries(china);

export function resolveLocation(code: string): LocationRecord | null {
  return resolveIn(index, code);
}

export function observationLocationForRecord(record: ProfileRecord | null): LocationRecord | null {
  return record ? observationPlaceIn(index, record.user) : null;
}

export function getLocationAudit(code: string): LocationAudit {
  return auditIn(index, code);
}

/**
 * Copies the published foreign places into the index. It can be called again at no cost: an absent
 * or empty list, or the very array that was copied before, ends it at once. The test is by
 * identity, so another array is copied again, and a place with a known id replaces the earlier
 * one.
 */
export function indexForeignLocations(): void {
  const loaded = loadedCountries();
  if (!loaded?.length || loaded === indexed) return;
  for (const place of foreignRecords(loaded, offsetNow)) index.set(place.id, place);
  // The binding itself is replaced. Importers see the new list through it, but a list that they
  // stored beforehand stays as it was.
  LOCATION_COUNTRIES = listCountries(china, loaded);
  indexed = loaded;
}

/** Whoever copies the catalogue asks for thousands of places in a few hundred zones: each is worked out once a minute. */
function offsetNow(timeZone: string): number {
  // Time is cut to whole minutes: at 90,500 ms the minute is 1, and the offset is worked out for
  // 60,000 ms. Another call for that zone before 120,000 ms gets the stored answer.
  const minute = Math.floor(Date.now() / 60_000);
  let known = offsets.get(timeZone);
  if (known?.minute !== minute) {
    known = { minute, offset: offsetAt(minute * 60_000, timeZone) };
    offsets.set(timeZone, known);
  }
  return known.offset;
}
/**
 * Holds one entry per zone, overwritten when the minute changes. It may stand below `offsetNow`
 * because nothing here calls that function while the module is being evaluated.
 */
const offsets = new Map<string, { minute: number; offset: number }>();

export const FOREIGN_PLACES_MISSING = "外国地点库载入失败，请检查网络后重试";

const loadForeignCountries = onDemand({
  address: () => `./foreign-locations.js?v=${ASSET_VERSION}`,
  read: loadedCountries,
  invalid: "外国地点库格式无效",
  missing: FOREIGN_PLACES_MISSING,
});

/**
 * Rejects when the load fails, and then nothing is indexed. With the data already on the page the
 * load resolves without a new script.
 */
export async function ensureForeignLocations(): Promise<void> {
  await loadForeignCountries();
  indexForeignLocations();
}

/**
 * Tells whether places were indexed, not whether the script arrived: an empty list leaves this
 * false.
 */
export function foreignLocationsLoaded(): boolean {
  return indexed !== undefined;
}

/** The cities that the astro map may recommend; they stay apart from the index. */
export const ensureAstroRankingCities = onDemand<readonly RankingCityEntry[]>({
  address: () => `./astro-ranking-cities.js?v=${encodeURIComponent(pageVersion())}`,
  read: () => {
    const cities = published<readonly RankingCityEntry[]>("VESPER_ASTRO_RANKING_CITIES");
    return Array.isArray(cities) ? cities : undefined;
  },
  invalid: "城市排行库格式无效",
  missing: "城市排行库载入失败，请检查网络后重试",
});

function loadedCountries(): readonly CountryNode[] | undefined {
  return published("FOREIGN_DIVISIONS");
}

/**
 * The part of the page's version before "-pages": "abc-pages3" gives "abc". A missing tag, or
 * nothing in front of the mark, falls back to `ASSET_VERSION`.
 */
function pageVersion(): string {
  const content = document.querySelector<HTMLMetaElement>('meta[name="app-version"]')?.content;
  return content?.split("-pages")[0] || ASSET_VERSION;
}
