/** The few places that lie closest to the lines of a theme. */
import { MAP_RANKING_PROFILES, type RankingProfile } from "../../../content/astro-map/ranking.ts";
import type { AstroMapLine, MapThemeKey, RankedCity, RankingPlace } from "../../contract/astro-map.ts";
import { countryOf, isRankingCandidate, rankingTier } from "./candidates.ts";
import { distanceToLineKm } from "./lines.ts";
import { selectDistinct, selectDiverse } from "./selection.ts";
import { themeLineMatches } from "./themes.ts";

/**
 * Turns a theme's lines and a list of places into a short ranking. Each line gets a weight,
 * inOrder pairs every place with the one line that scores lowest for it and sorts the pairs, and
 * rankedCity gives them the shape that callers see. Selection comes last because it needs the best
 * entries first: it drops those that nearly repeat one already kept. Without a profile for the
 * theme, rankCitiesWithProfile hands over to rankCities.
 */
interface WeightedLine {
  line: AstroMapLine;
  weight: number;
}

interface Nearest extends WeightedLine {
  location: RankingPlace;
  distanceKm: number;
  /** Kilometres divided by the line's weight: the lowest wins. */
  score: number;
}

/**
 * Upper bounds are inclusive and must rise, since the first fit is taken: 250 km gives 线路很近, 250.1
 * km gives 线路较近, and anything beyond 1200 km gets the fallback.
 */
const BANDS: readonly [upToKm: number, label: string][] = [
  [250, "线路很近"],
  [600, "线路较近"],
  [1200, "有一定联系"],
];
const MOST = 5;
const SPACING_KM = 80;
const byChineseOrder = new Intl.Collator("zh-CN").compare;

export function rankingBand(distanceKm: number): string {
  return BANDS.find(([upToKm]) => distanceKm <= upToKm)?.[1] ?? "联系较弱";
}

/** The rules of a theme that has its own. */
export function rankingProfile(theme: string): RankingProfile | null {
  // The own-key check keeps inherited names such as toString from passing for a theme.
  return Object.hasOwn(MAP_RANKING_PROFILES, theme) ? MAP_RANKING_PROFILES[theme as MapThemeKey]! : null;
}

/** Every line of the theme counts the same. */
export function rankCities(
  lines: readonly AstroMapLine[],
  places: readonly RankingPlace[],
  theme = "all",
  limit = MOST,
  minimumSpacingKm = SPACING_KM,
): RankedCity[] {
  // With weight 1 the score is the plain distance in kilometres.
  const eligible = lines.filter((line) => themeLineMatches(theme, line)).map((line) => ({ line, weight: 1 }));
  const ranked = inOrder(eligible, places).map((nearest) => rankedCity(nearest, theme));
  return selectDistinct(ranked, limit, minimumSpacingKm);
}

/** The same by the theme's own rules, where it has some. The preferred country decides between equals only. */
export function rankCitiesWithProfile(
  lines: readonly AstroMapLine[],
  places: readonly RankingPlace[],
  theme = "all",
  limit = MOST,
  minimumSpacingKm = SPACING_KM,
  preferredCountry = "CN",
): RankedCity[] {
  const profile = rankingProfile(theme);
  if (!profile) return rankCities(lines, places, theme, limit, minimumSpacingKm);
  const eligible = lines.flatMap((line) => {
    // A planet and angle without a weight count as 0 and the line is dropped, so the later
    // division by weight never meets zero.
    const weight = profile.weights[line.key]?.[line.angle] ?? 0;
    return weight > 0 ? [{ line, weight }] : [];
  });
  const candidates = places.filter((place) => isRankingCandidate(place, profile));
  const ordered = profile.preferredCountryFirst ? homeFirst(candidates, preferredCountry) : candidates;
  const ranked = inOrder(eligible, ordered).map((nearest) => ({
    ...rankedCity(nearest, theme),
    rankingScore: nearest.score,
    rankingWeight: nearest.weight,
    rankingTier: rankingTier(nearest.location),
    rankingProfile: profile.label,
    candidateScope: profile.candidateScope,
  }));
  return profile.tierOrder
    ? selectDiverse(ranked, profile.tierOrder, limit, minimumSpacingKm)
    : selectDistinct(ranked, limit, minimumSpacingKm);
}

/** Each place with the line that speaks for it, the best first; places that no line reaches are left out. */
function inOrder(lines: readonly WeightedLine[], places: readonly RankingPlace[]): Nearest[] {
  return places
    .flatMap((location) => {
      let best: Nearest | undefined;
      // A place without an id gets no lines to try and so drops out.
      for (const { line, weight } of location.id ? lines : []) {
        const distanceKm = distanceToLineKm(line, location);
        const found = { location, line, weight, distanceKm, score: distanceKm / weight };
        // An infinite distance means the line never crosses the place's parallel; on a full tie
        // the line met first stays.
        if (Number.isFinite(distanceKm) && (!best || closer(found, best) < 0)) best = found;
      }
      return best ?? [];
    })
    .sort((a, b) => closer(a, b) || byChineseOrder(a.location.label ?? "", b.location.label ?? ""));
}

function closer(a: Nearest, b: Nearest): number {
  return a.score - b.score || a.distanceKm - b.distanceKm;
}

function rankedCity({ location, line, distanceKm }: Nearest, theme: string): RankedCity {
  const lineTheme = line.theme;
  const band = rankingBand(distanceKm);
  return { location, line, distanceKm, band, theme: theme === "all" ? lineTheme : theme, lineTheme };
}

function homeFirst(places: readonly RankingPlace[], country: string): RankingPlace[] {
  const turn = (place: RankingPlace) =>
    countryOf(place) === country ? 0 : ["country", "region"].includes(rankingTier(place)) ? 1 : 2;
  // Copied first because sort works in place and the list belongs to the caller.
  return [...places].sort((a, b) => turn(a) - turn(b));
}
