/** The places that the map names and recommends. */
import type { RankingPlace } from "../../contract/astro-map.ts";

/** Without the 中心 that the index adds to every city. */
export function placeLabel({ label, name, level }: Pick<RankingPlace, "label" | "name" | "level">): string {
  const text = label || name || "未命名地点";
  return level === "city" || level === "recommendation-city" ? text.replace(/中心$/, "") : text;
}

export function hasCoordinates(place: RankingPlace | null | undefined): place is RankingPlace {
  return [place?.latitude, place?.longitude].every((value) => value !== null && Number.isFinite(Number(value)));
}

/** Chinese provinces and cities first, then the cities and countries abroad; each place once. */
export function rankingCandidates(
  index: readonly RankingPlace[],
  abroad: readonly RankingPlace[],
  countries: readonly RankingPlace[],
): RankingPlace[] {
  const atHome = index
    .filter(({ countryCode, level }) => countryCode === "CN" && (level === "province" || level === "city"))
    .map((place) => ({ ...place, label: placeLabel(place), rankingLevel: place.level }));
  const once = new Map<string, RankingPlace>();
  for (const place of [...atHome, ...abroad, ...countries]) {
    const key = `${place.countryCode}|${place.id}`;
    if (hasCoordinates(place) && !once.has(key)) once.set(key, place);
  }
  return [...once.values()];
}
