/** Everything that pages and modules pass to each other about places. */

export type DivisionLevel = "province" | "city" | "county";

/** The word that names what the places of a foreign country are. */
export type ForeignLevel =
  | "county"
  | "census-subdivision"
  | "local-authority"
  | "municipality"
  | "si-gun-gu"
  | "planning-area"
  | "district"
  | "lga"
  | "territorial-authority"
  | "kreis"
  | "dzongkhag"
  | "atoll-or-city"
  | "district-or-dependency";

/** One place that can be resolved by its id: a birth place or an observation place. */
export interface LocationRecord {
  /** A Chinese division code of 2, 4 or 6 digits, or `intl:…:a2:…` abroad. */
  readonly id: string;
  readonly label: string;
  readonly latitude: number;
  readonly longitude: number;
  /** Minutes east of UTC: 480 in China; abroad worked out at each read, for the current moment. */
  readonly timezoneOffsetMinutes: number;
  readonly timeZone: string;
  readonly countryCode: string;
  readonly level: DivisionLevel | ForeignLevel;
  readonly provinceCode: string;
  /** Absent on a provincial record. */
  readonly cityCode?: string;
  /** Absent on provincial and city records. */
  readonly countyCode?: string;
}

/** A node of the place trees. The short names keep the data files small. */
export interface DivisionNode {
  /** Code or id. */
  readonly c: string;
  /** Display name. */
  readonly n: string;
  /** Latitude and longitude; foreign countries and divisions have none. */
  readonly a?: number;
  readonly o?: number;
  /** IANA zone of a foreign place. */
  readonly z?: string;
  /** Children. */
  readonly k?: readonly DivisionNode[];
}

/** An entry of the country lists that the place pickers offer. */
export interface CountryNode {
  readonly c: string;
  readonly n: string;
  /** What the country's places are. */
  readonly l: ForeignLevel;
  readonly k: readonly DivisionNode[];
  /** Number of places, known before they are loaded. */
  readonly count?: number;
}

export interface ChinaLocationTotals {
  readonly provinces: number;
  readonly cities: number;
  readonly counties: number;
}

export type LocationAudit =
  | { readonly ok: false; readonly code: string | null; readonly message: string }
  | ({ readonly ok: true; readonly warning: string } & Pick<
      LocationRecord,
      "id" | "label" | "countryCode" | "provinceCode" | "cityCode" | "timeZone"
    >);

/** A city that the astro map may recommend; it stays apart from the location index. */
export interface RankingCityEntry {
  /** `geonames-city:…` */
  readonly id: string;
  readonly label: string;
  readonly name: string;
  readonly latitude: number;
  readonly longitude: number;
  readonly timeZone: string;
  readonly countryCode: string;
  readonly level: "recommendation-city";
  readonly population: number;
}

/** A whole country as a candidate of the astro map. */
export interface RankingRegionEntry extends Omit<RankingCityEntry, "level"> {
  readonly level: "country";
  readonly source: string;
}

export interface RankingCitySource {
  readonly version: string;
  readonly source: string;
  readonly sourceUrl: string;
  /** Digest of `sourceFile`, the gazetteer's larger list, which holds every row of `source`. */
  readonly sourceSha256: string;
  readonly sourceFile: string;
  readonly license: string;
  readonly generatedAt: string;
  readonly count: number;
  readonly countries: readonly string[];
}
