/** What the page's other scripts read of the application's state, at the moment of each call. */
import type { AppContext } from "../../../../contract/engine.ts";
import type { LocationRecord, RankingCityEntry } from "../../../../contract/places.ts";
import { calculateChart } from "../../../../core/chart/cast.ts";
import { buildRelationshipMatrix } from "../../../../core/compare/matrix.ts";
import { published } from "../../../../platform/publish.ts";
import {
  ensureAstroRankingCities,
  ensureForeignLocations,
  getLocationAudit,
  LOCATION_INDEX,
  observationLocationForRecord,
} from "../places/locations.ts";
import { state } from "../state.ts";

/**
 * A place whose level is not listed here is left out of getLocationCatalog, so a new kind of place
 * needs its level added.
 */
const CATALOGUE_LEVELS = new Set([
  "province",
  "city",
  "county",
  "municipality",
  "local-authority",
  "census-subdivision",
  "si-gun-gu",
  "planning-area",
  "district",
  "lga",
  "territorial-authority",
  "kreis",
  "dzongkhag",
  "atoll-or-city",
  "district-or-dependency",
  "recommendation-city",
]);

export const appContext: AppContext = {
  getCurrentRecord: () => state.currentRecord,
  getObservationLocation: () => observationLocationForRecord(state.currentRecord),
  // The array is a copy, so a caller can sort or shorten it without touching the session's list;
  // the records inside are still the shared objects.
  getSavedRecords: () => [...state.sessionRecords],
  getLocationAudit,
  getLocationCatalog() {
    // The ranking cities may not have been published yet; the catalogue then holds the indexed
    // places alone.
    const ranking = published<RankingCityEntry[]>("VESPER_ASTRO_RANKING_CITIES");
    const places: (LocationRecord | RankingCityEntry)[] = [
      ...LOCATION_INDEX.values(),
      ...(Array.isArray(ranking) ? ranking : []),
    ];
    // Each place is copied one level deep, and one found in both sources appears twice.
    return places.filter(({ level }) => CATALOGUE_LEVELS.has(level)).map((place) => ({ ...place }));
  },
  ensureForeignLocations,
  ensureAstroRankingCities,
  calculateChartAt: (date, location) => calculateChart(date, location),
  // Without a chart on both sides the answer is an empty list, so callers need no check of their
  // own.
  getRelationshipMatrix: (first, second) =>
    first?.chart && second?.chart ? buildRelationshipMatrix(first, second) : [],
};
