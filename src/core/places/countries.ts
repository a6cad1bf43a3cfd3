import builtIn from "../../../content/places/foreign-countries.json";
import { LEVEL_WORDS, NATIONWIDE } from "../../../content/places/level-words.ts";
import type { ChinaLocationTotals, CountryNode, DivisionNode } from "../../contract/places.ts";

/** What is known of the foreign countries before their places are loaded. */
export const FOREIGN_COUNTRY_META = builtIn as readonly Required<Omit<CountryNode, "k">>[];

/** China first, then the loaded countries, or so long the built-in ones without places. */
export function listCountries(china: readonly DivisionNode[], loaded: readonly CountryNode[] = []): CountryNode[] {
  const foreign = loaded.length ? loaded : FOREIGN_COUNTRY_META.map((country) => ({ ...country, k: [] }));
  return [{ c: "CN", n: "中国", l: "county", k: china }, ...foreign];
}

/** How many places a country offers, as the line below the place lists says it. */
export function countText(country: CountryNode, china: ChinaLocationTotals): string {
  if (country.c === "CN") return `${china.provinces} 个省级地区 · ${china.cities} 个城市 · ${china.counties} 个区县`;
  const loaded = country.k.length > 0;
  const places = loaded ? country.k.reduce((sum, division) => sum + (division.k?.length ?? 0), 0) : country.count;
  const count = `${places ?? 0} 个${LEVEL_WORDS[country.l] ?? "县级等价地区"}`;
  if (NATIONWIDE.has(country.l)) return `${count} · 全国分组`;
  return loaded ? `${country.k.length} 个州 / 省级地区 · ${count}` : `${count} · 选择后载入`;
}
