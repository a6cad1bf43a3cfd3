/*
 * Builds the list of places outside China that the program offers, as a tree of countries,
 * divisions and places with short keys. Each country has its own maker, either a special one or
 * the shared gazetteer one, and all return the same divisions. Every place then receives its zone,
 * rounded coordinates and full id, and the ids are checked for duplicates before the list is
 * returned.
 */
import type { CountryNode, ForeignLevel } from "../../../src/contract/places.ts";
import { round5 } from "../sources.ts";
import { canada } from "./canada.ts";
import type { Division, Place } from "./country.ts";
import { GAZETTEER_COUNTRIES, gazetteerDivisions } from "./gazetteer-units.ts";
import { germany } from "./germany.ts";
import { japan } from "./japan.ts";
import { korea } from "./korea.ts";
import { singapore } from "./singapore.ts";
import { unitedStates } from "./united-states.ts";
import { zoneOf } from "./zones.ts";

/**
 * Returns a function, so no gazetteer is read until the list is made. The code must be a key of
 * GAZETTEER_COUNTRIES.
 */
const units = (country: string) => () => gazetteerDivisions(GAZETTEER_COUNTRIES[country]!);

const COUNTRIES: [code: string, name: string, level: ForeignLevel, make: () => Division[]][] = [
  ["US", "美国", "county", unitedStates],
  ["CA", "加拿大", "census-subdivision", canada],
  ["GB", "英国", "local-authority", units("GB")],
  ["JP", "日本", "municipality", japan],
  ["KR", "韩国", "si-gun-gu", korea],
  ["SG", "新加坡", "planning-area", singapore],
  ["MY", "马来西亚", "district", units("MY")],
  ["AU", "澳大利亚", "lga", units("AU")],
  ["NZ", "新西兰", "territorial-authority", units("NZ")],
  ["DE", "德国", "kreis", germany],
  ["NP", "尼泊尔", "district", units("NP")],
  ["BT", "不丹", "dzongkhag", units("BT")],
  ["LK", "斯里兰卡", "district", units("LK")],
  ["MV", "马尔代夫", "atoll-or-city", units("MV")],
  ["MU", "毛里求斯", "district-or-dependency", units("MU")],
];

export interface ForeignList {
  countries: CountryNode[];
  /** Places whose zone is the country's only one, because the gazetteer has no town there. */
  filledZones: { country: string; place: Place; zone: string }[];
}

export function makeForeignList(): ForeignList {
  // Filled as a side effect of the mapping below, so it is complete only once countries is built.
  const filledZones: ForeignList["filledZones"] = [];
  const countries = COUNTRIES.map(([country, name, level, make]) => ({
    c: country,
    n: name,
    l: level,
    k: make().map((division) => ({
      c: `intl:${country}:a1:${division.key}`,
      n: division.name,
      k: division.places.map((place) => {
        const zone = zoneOf(country, place);
        if (!place.timeZone) filledZones.push({ country, place, zone });
        // The place's key is carried over whole: "fips:01003" in US becomes
        // "intl:US:a2:fips:01003".
        const id = `intl:${country}:a2:${place.key}`;
        return { c: id, n: place.name, a: round5(place.latitude), o: round5(place.longitude), z: zone };
      }),
    })),
  }));
  // Divisions carry a1 and places a2, so a clash means one key used twice within a country, even
  // under different divisions.
  assertUnique(
    countries.flatMap((country) =>
      country.k.flatMap((division) => [division.c, ...division.k.map((place) => place.c)]),
    ),
  );
  return { countries, filledZones };
}

function assertUnique(ids: string[]): void {
  const seen = new Set<string>();
  for (const id of ids) {
    if (seen.has(id)) throw new Error(`${id} occurs twice`);
    seen.add(id);
  }
}
