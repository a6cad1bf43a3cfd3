import type { MapAngle, MapThemeKey, RankingTier } from "../../src/contract/astro-map.ts";
import type { PlanetKey } from "../../src/contract/chart.ts";

/** Which places take part in a ranking at all, and from how many inhabitants on a city abroad does. */
export const RANKING_SCOPES = {
  capital: { label: "中国核心城市与 50 万人口以上的外国城市", fewestInhabitants: 500_000 },
  regional: { label: "中国省级、地级地点与 30 万人口以上的外国城市", fewestInhabitants: 300_000 },
} as const;

/** How the cities of a theme are chosen where nearness to any of its lines would not do. */
export interface RankingProfile {
  readonly label: string;
  readonly candidateScope: keyof typeof RANKING_SCOPES;
  readonly preferredCountryFirst: boolean;
  /** How much a line counts; one that is not named counts nothing. */
  readonly weights: Readonly<Partial<Record<PlanetKey, Readonly<Partial<Record<MapAngle, number>>>>>>;
  /** One place of each kind comes first, in this order. */
  readonly tierOrder?: readonly RankingTier[];
}

export const MAP_RANKING_PROFILES: Readonly<Partial<Record<MapThemeKey, RankingProfile>>> = {
  glory: {
    label: "太阳公开发展优先",
    candidateScope: "capital",
    preferredCountryFirst: true,
    weights: {
      sun: { MC: 1, ASC: 0.2, DSC: 0.2, IC: 0.1 },
      jupiter: { MC: 0.35, ASC: 0.25, DSC: 0.2, IC: 0.15 },
    },
  },
  romance: {
    label: "金星关系线优先",
    candidateScope: "regional",
    preferredCountryFirst: true,
    weights: { venus: { ASC: 1, DSC: 1, MC: 0.2, IC: 0.2 } },
    tierOrder: ["capital", "regional", "city", "country", "province"],
  },
};

export const RANKING_TIER_LABELS: Readonly<Partial<Record<string, string>>> = {
  capital: "核心城市",
  regional: "地区级",
  city: "地级城市",
  country: "国家级",
  province: "省级/自治区",
};
