/** The lines in words: which are whose, and the three nearest to a place. */
import { ANGLE_MEANINGS } from "../../../../content/astro-map/lines.ts";
import { MAP_THEMES } from "../../../../content/astro-map/themes.ts";
import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import type { AstroMapLine, RankingPlace } from "../../../contract/astro-map.ts";
import type { ProfileRecord } from "../../../contract/chart.ts";
import { distanceToLineKm } from "../lines.ts";
import { placeLabel } from "../places.ts";
import { themeLineMatches, themeOf, themePlainResult } from "../themes.ts";

/**
 * Words the lines for the reader. nearestLineCards measures the theme's lines against one place
 * and explains the closest ones, while lineLegend names the planets and their colours from
 * whatever lines it is given. themeSummary and auditNote add the text around them. A theme that
 * themeOf doesn't know, is treated as showing all themes.
 */
export interface LineCard {
  area: string;
  title: string;
  result: string;
  why: string;
}

const MOST_CARDS = 3;

export function nearestLineCards(lines: readonly AstroMapLine[], theme: string, place: RankingPlace): LineCard[] {
  // Infinite distances must go before the sort, because subtracting one from another gives NaN and
  // would spoil the order. Fewer than three lines simply give fewer cards.
  return lines
    .filter((line) => themeLineMatches(theme, line))
    .map((line) => ({ line, distanceKm: distanceToLineKm(line, place) }))
    .filter(({ distanceKm }) => Number.isFinite(distanceKm))
    .sort((a, b) => a.distanceKm - b.distanceKm)
    .slice(0, MOST_CARDS)
    .map(({ line, distanceKm }) => {
      // Taken from the line's own theme, so under `all` the cards can speak of different areas.
      const { label, reality } = MAP_THEMES[line.theme];
      return {
        area: `${label} · ${ANGLE_MEANINGS[line.angle]}`,
        title: line.title,
        result: `${themePlainResult(line.theme)}。`,
        why: `为什么这样说：${placeLabel(place)}距对应线路约 ${Math.round(distanceKm)} km。现实仍要核对${reality}。`,
      };
    });
}

export interface LineLegend {
  planets: { name: string; color: string }[];
  note: string;
}

export function lineLegend(lines: readonly AstroMapLine[], theme: string): LineLegend {
  // Keyed by planet, so the four lines of one planet make a single entry, placed where the planet
  // first appeared.
  const colors = new Map(lines.map(({ key, color }) => [key, color]));
  const known = themeOf(theme);
  return {
    planets: [...colors].map(([key, color]) => ({ name: PLANET_LABELS[key], color })),
    note: `共 28 条角线 · ${known ? `当前突出：${known.label}` : "当前显示全部主题"}`,
  };
}

export function themeSummary(theme: string): string {
  const known = themeOf(theme);
  if (!known) return "先选你最关心的主题。每个主题都会按你的出生时刻重新画线，并给出前五个推荐城市。";
  return `${known.label}：${known.shortResult}。下面的地点只比较你选的这个主题，不是替你决定去哪。真要出发或搬家，还要看看${known.reality}。`;
}

export function auditNote({ user, chart }: ProfileRecord): string {
  return `本次按 ${user.birthDate} ${user.birthTime}、${chart.location.label} 的出生时刻计算。迁移线路对时间很敏感，差十几分钟就可能换一批城市；若其他软件显示不同城市，请先核对出生时间、时区和地点是否完全一致。`;
}
