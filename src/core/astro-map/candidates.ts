/** What kind of place a candidate is, and which kinds a theme's own rules let take part. */
import { RANKING_SCOPES, type RankingProfile } from "../../../content/astro-map/ranking.ts";
import type { RankedCity, RankingPlace, RankingTier } from "../../contract/astro-map.ts";
import { haversineKm } from "../places/between.ts";

const levelOf = ({ rankingLevel, level }: RankingPlace) => String(rankingLevel || level || "").toLowerCase();

/** Without a country, a short id is a Chinese division code. */
export function countryOf({ id, countryCode }: RankingPlace): string {
  return countryCode ? String(countryCode) : String(id).length <= 6 ? "CN" : "";
}

export function rankingTier(place: RankingPlace): RankingTier {
  const level = levelOf(place);
  if (level === "country" || level === "region" || level === "province") return level;
  if (level !== "city") return "other";
  if (String(place.id).endsWith("01")) return "capital";
  return /(地区|自治州)$/.test(place.label ?? "") ? "regional" : "city";
}

/** Places of one province, or of one country abroad, share it. */
export function rankingRegionKey(place: RankingPlace): string {
  const country = countryOf(place);
  if (country === "CN" && place.provinceCode) return `CN:${place.provinceCode}`;
  return country ? `country:${country}` : "";
}

export function isRankingCandidate(place: RankingPlace, { candidateScope }: RankingProfile): boolean {
  const level = levelOf(place);
  if (countryOf(place) === "CN") {
    if (candidateScope === "capital") return level === "city" && String(place.id).endsWith("01");
    return level === "province" || level === "city";
  }
  if (level === "country" || level === "region") return true;
  return Number(place.population ?? Number.NaN) >= RANKING_SCOPES[candidateScope].fewestInhabitants;
}

/** Two neighbours of one kind are one recommendation; a province and its own city are two. */
export function areNearDuplicates(
  { location: first }: RankedCity,
  { location: second }: RankedCity,
  spacingKm: number,
) {
  if (first.id === second.id) return true;
  if (isProvinceOf(first, second) || isProvinceOf(second, first)) return false;
  if (haversineKm(first, second) >= spacingKm) return false;
  const kind = (place: RankingPlace) => levelOf(place).replace("recommendation-city", "city");
  return kind(first) === kind(second);
}

function isProvinceOf(province: RankingPlace, place: RankingPlace): boolean {
  return levelOf(province) === "province" && place.provinceCode === province.id;
}
