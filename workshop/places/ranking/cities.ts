/*
 * Turns the city names of each ranked country into finished entries with a point, a time zone and
 * a number of inhabitants. Names are first matched to gazetteer towns, then the counts are fitted
 * to the order and classes of the country, and only then are the entries built. Names, towns,
 * counts and populations are parallel arrays joined by rank, so none of them may be filtered or
 * sorted alone.
 */
import type { RankingCityEntry } from "../../../src/contract/places.ts";
import { plainKey } from "../abroad/country.ts";
import { type Town, townsOf } from "../gazetteer.ts";
import { type Point, round5 } from "../sources.ts";
import { RANKED_COUNTRIES } from "./countries.ts";
import { fitPopulations } from "./populations.ts";

/** Names under which the gazetteer lists a city today. */
const ALIASES: Record<string, string> = { Nuremberg: "Nürnberg", "Tottori-shi": "Tottori", "Sri Aman": "Simanggang" };

/** Cities without an entry of their own: the point is known, the gazetteer's number is not. */
const UNLISTED: Record<string, Point & { timeZone: string }> = {
  Shinagawa: { latitude: 35.61, longitude: 139.73, timeZone: "Asia/Tokyo" },
  Ambalantota: { latitude: 6.1196, longitude: 81.0214, timeZone: "Asia/Colombo" },
  Mannar: { latitude: 8.98945, longitude: 79.87842, timeZone: "Asia/Colombo" },
  Mullaittivu: { latitude: 9.268, longitude: 80.815, timeZone: "Asia/Colombo" },
  "Kota Kuala Muda": { latitude: 5.58822, longitude: 100.37085, timeZone: "Asia/Kuala_Lumpur" },
  Chari̇̄koṭ: { latitude: 27.66824, longitude: 86.0519, timeZone: "Asia/Kathmandu" },
};

/** Rows that are kept to the digit. */
const EXACT: Record<string, Pick<RankingCityEntry, "latitude" | "longitude" | "population">> = {
  "2147714": { latitude: -33.86785, longitude: 151.20732, population: 5638830 },
  "6354908": { latitude: 46.1351, longitude: -60.1831, population: 105968 },
  "2649169": { latitude: 56.81648, longitude: -5.11208, population: 15757 },
  "1283467": { latitude: 28.70159, longitude: 80.58991, population: 204788 },
  "4174715": { latitude: 30.43826, longitude: -84.28073, population: 201731 },
};

/** The ranking cities; `log` hears of every number of inhabitants that had to give way. */
export function makeRankingCities(log: (line: string) => void): RankingCityEntry[] {
  return RANKED_COUNTRIES.flatMap((country) => {
    // Splits at a comma followed by white space, then folds a line break inside a name into one
    // space, so that New and Orleans on two lines become one name.
    const names = country.cities
      .trim()
      .split(/,\s+/)
      .map((name) => name.replace(/\s+/g, " ").normalize("NFC"));
    const towns = matchTowns(names, townsOf(country.code));
    // Null means no count and later gets the middle of the room between its neighbours. A count of
    // 0 stays a number and is raised to the lowest that fits.
    const counted = towns.map((town) => (town ? (EXACT[town.id]?.population ?? town.population) : null));
    // Holds ranks, not ids, because the fitting sees only positions. An exact number must lie
    // within the class of its rank, since the series has to run through it.
    const exact = new Set(towns.flatMap((town, rank) => (town && EXACT[town.id] ? [rank] : [])));
    const populations = fitPopulations(counted, country, exact);

    return names.map((name, rank): RankingCityEntry => {
      const town = towns[rank];
      const source = town ?? UNLISTED_BY_NAME.get(name);
      if (!source) throw new Error(`${country.code} ${name} is in no source`);
      const population = populations[rank]!;
      // Also reports the first and last city when the bounds of the country replace their count,
      // and every city without a count.
      if (counted[rank] !== population) log(`${country.code} ${name}: ${counted[rank] ?? "no count"} → ${population}`);
      // A kept row replaces the coordinates too, while the time zone still comes from the source.
      const { latitude, longitude } = EXACT[town?.id ?? ""] ?? source;
      // An unlisted city has its id made from its name, so a new spelling may change the id.
      return {
        id: `geonames-city:${town?.id ?? plainKey(name)}`,
        label: `${country.name} · ${name}`,
        name,
        latitude: round5(latitude),
        longitude: round5(longitude),
        timeZone: source.timeZone,
        countryCode: country.code,
        level: "recommendation-city",
        population,
      };
    });
  });
}

/**
 * Keys are normalized like the names they are compared with. Both functions read the map only when
 * called, after the module has loaded.
 */
const UNLISTED_BY_NAME = new Map(Object.entries(UNLISTED).map(([name, point]) => [name.normalize("NFC"), point]));

/** The largest town of each name that an earlier city has not taken. */
function matchTowns(names: string[], towns: Town[]): (Town | undefined)[] {
  // A set keeps the order of insertion, so the first hit below is the largest town left.
  const free = new Set([...towns].sort((one, other) => other.population - one.population));
  return names.map((name) => {
    if (UNLISTED_BY_NAME.has(name)) return undefined;
    for (const town of free) {
      if (town.name !== (ALIASES[name] ?? name)) continue;
      // Columbus stands twice in the list of the United States: the second one finds the first
      // town gone and takes the next largest.
      free.delete(town);
      return town;
    }
    return undefined;
  });
}
