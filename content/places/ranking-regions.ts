import type { RankingRegionEntry } from "../../src/contract/places.ts";

/** Countries that the astro map may recommend as a whole. */
export const RANKING_REGIONS: readonly RankingRegionEntry[] = [
  {
    id: "geonames-country:MN",
    label: "蒙古国",
    name: "蒙古国",
    latitude: 47.9184,
    longitude: 106.9177,
    timeZone: "Asia/Ulaanbaatar",
    countryCode: "MN",
    level: "country",
    population: 1499000,
    source: "GeoNames country/capital reference",
  },
];
