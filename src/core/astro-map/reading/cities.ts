/** The recommended cities in words, and how they came to be chosen. */
import { ANGLE_MEANINGS } from "../../../../content/astro-map/lines.ts";
import { RANKING_SCOPES, RANKING_TIER_LABELS, type RankingProfile } from "../../../../content/astro-map/ranking.ts";
import { MAP_THEMES } from "../../../../content/astro-map/themes.ts";
import type { MapThemeKey, RankedCity } from "../../../contract/astro-map.ts";
import type { RankingCitySource } from "../../../contract/places.ts";
import { placeLabel } from "../places.ts";
import { themePlainResult } from "../themes.ts";

/**
 * Puts ranked cities into sentences and explains the order they stand in. cityEntry words one
 * city, once as prose and once as a ledger row, and both use the same distance text. rankingBasis
 * and citySource describe the ranking as a whole: the rule that was applied and where the
 * candidates came from.
 */
export interface CityEntry {
  /** 01 to 05 */
  rank: string;
  place: string;
  meaning: string;
  distance: string;
  /** The same in five columns for those who check. */
  ledger: string[];
}

export function cityEntry(city: RankedCity, index: number): CityEntry {
  const { line, location } = city;
  // The ranking has already replaced `all` with the line's own theme, so the lookup gets the key
  // of a real theme.
  const { label, reality } = MAP_THEMES[city.theme as MapThemeKey];
  const plain = themePlainResult(city.theme);
  const place = placeLabel(location);
  // Only rankings made with a profile carry a tier; otherwise the place's level is looked up, and
  // an unknown one reads 地点候选.
  const tier = RANKING_TIER_LABELS[city.rankingTier ?? location.level ?? ""] ?? "地点候选";
  // The band comes from the unrounded distance: 250.4 km is shown as 250 km but is already 线路较近.
  const distance = `${Math.round(city.distanceKm)} km · ${city.band} · ${tier}`;
  return {
    rank: String(index + 1).padStart(2, "0"),
    place,
    meaning: `${line.title}：${plain}，重点落在${ANGLE_MEANINGS[line.angle]}。`,
    distance: `距这条线约 ${distance}。决定之前也看看：${reality}。`,
    ledger: [`${index + 1} · ${place}`, `${label} · ${plain}`, `${line.title}（${line.label}）`, distance, reality],
  };
}

export function rankingBasis(theme: string, profile: RankingProfile | null, found: boolean): string {
  if (!found) return "暂时没有可复核的城市坐标或行星线路。";
  // Used only when the theme has no profile.
  const lines = theme === "all" ? "当前全部角线中最近的一条" : "当前主题相关行星角线";
  const rule = profile
    ? `按“${profile.label}”计算，候选范围为“${RANKING_SCOPES[profile.candidateScope].label}”；地图与排行共用原始出生 UTC，不做主题或个人时刻偏移`
    : `${lines}；按城市到线路的球面距离由近到远排列`;
  return `排序依据：${rule}；同层近邻按空间距离去重，省级父节点与其城市子节点可并列。`;
}

export function citySource(source: RankingCitySource | undefined): string {
  if (!source) return "外国城市库未载入，当前暂用中国城市中心坐标排行。";
  return `外国城市来自 GeoNames cities15000，当前收录 ${source.count} 个候选城市；中国同时保留省级与地级地点，另含经核验的国家级候选。事业与感情主题先按层级和人口筛选，得分相同时才先列出生国家的地点；近邻按空间距离去重。`;
}
