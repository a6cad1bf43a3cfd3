/*
 * Exposes the ranking cities, their source and their regions as three separate names. Each value
 * is frozen on its own, as no object wraps them.
 */
import ranking from "../../content/places/ranking-cities.json";
import { RANKING_REGIONS } from "../../content/places/ranking-regions.ts";
import { freezeDeep } from "../../src/core/freeze.ts";
import { expose } from "../../src/platform/publish.ts";

expose({
  VESPER_ASTRO_RANKING_CITY_SOURCE: freezeDeep(ranking.source),
  VESPER_ASTRO_RANKING_CITIES: freezeDeep(ranking.cities),
  VESPER_ASTRO_RANKING_REGIONS: freezeDeep(RANKING_REGIONS),
});
