/** One whole reading of somebody's map under one theme. The page is written from it, and so is what other pages get. */
import type { AstroMapLine, RankedCity, RankingPlace } from "../../contract/astro-map.ts";
import type { ProfileRecord } from "../../contract/chart.ts";
import type { RankingCitySource } from "../../contract/places.ts";
import { rankCitiesWithProfile, rankingProfile } from "./ranking.ts";
import { type CityEntry, cityEntry, citySource, rankingBasis } from "./reading/cities.ts";
import {
  auditNote,
  type LineCard,
  type LineLegend,
  lineLegend,
  nearestLineCards,
  themeSummary,
} from "./reading/lines.ts";
import { type MapMark, mapMarks } from "./reading/marks.ts";
import type { TarotSource } from "./tarot.ts";
import { themeLineMatches } from "./themes.ts";

/**
 * Gathers everything the map page shows for one person, theme and target. The ranking is worked
 * out once, and the marks, the city entries, the basis and the update note are all derived from
 * it, so rank numbers on the map and in the list agree. The cards and the legend are built from
 * the lines directly and don't depend on the ranking.
 */
export interface MapAsked {
  record: ProfileRecord;
  lines: readonly AstroMapLine[];
  /** The places that may be recommended. */
  candidates: readonly RankingPlace[];
  source?: RankingCitySource;
  /**
   * Null leaves the mark for the current place off the map.
   */
  observation: RankingPlace | null;
  target: RankingPlace;
  /** `all` or a theme. */
  theme: string;
  /**
   * Not read by readMap; fusionCard takes it from the same request.
   */
  tarot?: TarotSource;
}

export interface MapReading {
  theme: string;
  /**
   * Empty for every line under `all`, so that nothing is highlighted or dimmed.
   */
  lines: { line: AstroMapLine; emphasis: "" | "is-focus" | "is-muted" }[];
  marks: MapMark[];
  ranking: RankedCity[];
  cities: CityEntry[];
  basis: string;
  updated: string;
  source: string;
  cards: LineCard[];
  legend: LineLegend;
  summary: string;
  audit: string;
}

export function readMap({ record, lines, candidates, theme, target, ...asked }: MapAsked): MapReading {
  const birth = record.chart.location;
  // At most five places, with 80 km as the spacing for near duplicates; a birth place without a
  // country code counts as CN.
  const ranking = rankCitiesWithProfile(lines, candidates, theme, 5, 80, birth.countryCode || "CN");
  const emphasis = (line: AstroMapLine) => (themeLineMatches(theme, line) ? "is-focus" : "is-muted");
  return {
    theme,
    lines: lines.map((line) => ({ line, emphasis: theme === "all" ? "" : emphasis(line) })),
    marks: mapMarks(birth, asked.observation, target, ranking),
    ranking,
    cities: ranking.map(cityEntry),
    basis: rankingBasis(theme, rankingProfile(theme), ranking.length > 0),
    updated: ranking.length ? "根据当前出生时刻与城市坐标重新排行" : "没有足够城市数据",
    source: citySource(asked.source),
    cards: nearestLineCards(lines, theme, target),
    legend: lineLegend(lines, theme),
    summary: themeSummary(theme),
    audit: auditNote(record),
  };
}
