/**
 * The traditional reading of the first city: its line, the guardian planet, the compass and the tree of life. Each layer
 * keeps its own score and says where it comes from; none of them moves the ranking.
 */
import { ENOCH_QUARTERS, type EnochQuarter, KABBALAH } from "../../../content/astro-map/correspondences.ts";
import { ANGLE_MEANINGS } from "../../../content/astro-map/lines.ts";
import { MAP_THEMES } from "../../../content/astro-map/themes.ts";
import { PLANET_LABELS } from "../../../content/chart/planets.ts";
import type { MapAngle, MapTheme, RankedCity } from "../../contract/astro-map.ts";
import type { GuardianAngelRecord, PlanetKey, ProfileRecord } from "../../contract/chart.ts";
import type { GroundPosition } from "../astronomy.ts";
import type { GuardianResonance } from "../guardian/resonance.ts";
import { bearingBetween, directionFromBearing } from "../places/between.ts";
import { type Alignment, alignmentOf } from "./alignment.ts";
import {
  type GuardianDirection,
  guardianDirectionOf,
  guardianPlanetKey,
  guardianResonanceOf,
  type KabbalahDetail,
  kabbalahDetailOf,
  mainDirection,
} from "./guardian.ts";
import { type CityTarotProfile, clampPercent, type TarotSource, tarotProfile } from "./tarot.ts";
import { themeOf, themePlainResult } from "./themes.ts";

/** Whether the four quarters are read and scored, or the true direction alone is kept. */
export type EnochView = "golden-dawn" | "enochiana";

/**
 * Null in a score or a detail means that the layer has nothing to say, while 0 means that it was
 * weighed and gave nothing.
 */
export interface FusionProfile {
  guardian: GuardianAngelRecord | null;
  guardianKey: PlanetKey | null;
  guardianResonance: GuardianResonance | null;
  guardianStrength: number | null;
  guardianFrequency: string | null;
  guardianFrequencyNote: string | null;
  guardianScore: number;
  coreScore: number;
  enochScore: number | null;
  /** The quarter that counts. */
  enoch: EnochQuarter | null;
  kabbalah: readonly [title: string, keywords: string];
  kabbalahScore: number;
  /**
   * At most 100: 70 for the line, 12 for the guardian, 8 for the quarter and 10 for the sphere.
   * With the quarters unscored, at most 92.
   */
  total: number;
  /**
   * One of the quarters' own directions, coarser than `enochDirection`; it is kept in both views.
   */
  direction: string | null;
  tarot: CityTarotProfile;
  theme: MapTheme;
  /**
   * Null without a line, even though the sphere is then read from the theme's planet.
   */
  lineKey: PlanetKey | null;
  lineAngle: MapAngle | null;
  lineLabel: string | null;
  lineTitle: string;
  lineMeaning: string;
  fusionChain: string;
  bearing: number | null;
  guardianDirection: GuardianDirection | null;
  /** One of eight directions from the birth place to the city. */
  enochDirection: string | null;
  /** The quarter of that direction, whether it counts or not. */
  enochQuarter: EnochQuarter | null;
  /**
   * Follows the quarter that counts, so it is null in the "enochiana" view even where
   * `enochQuarter` is set.
   */
  enochElement: string | null;
  kabbalahDetail: KabbalahDetail | null;
  plainDirection: string;
  resultSummary: string;
  alignment: Alignment;
  traditionBoundary: string;
  breakdown: { core: number; guardian: number; enoch: number | null; kabbalah: number };
}

/** The farthest that a line still counts. */
const REACH_KM = 2000;

/**
 * Gathers the layers in order: the guardian, the compass, the sphere, then the scores and the
 * texts drawn from them. It only reads the city and returns a new object, so the ranking stays as
 * it was.
 */
export function fusionProfile(
  item: RankedCity,
  themeKey: string,
  record: ProfileRecord,
  birthplace: GroundPosition | null | undefined,
  view: EnochView = "golden-dawn",
  tarot?: TarotSource | null,
): FusionProfile {
  // An unknown key is read as the "glory" theme here, but `tarotProfile` and `themePlainResult`
  // still receive the key as it was given.
  const theme = themeOf(themeKey) ?? MAP_THEMES.glory;
  const { line, location } = item;
  const place = location?.label || location?.name || "这座城市";
  // Falls evenly from 1 on the line to 0 at the limit: 500 km gives 0.75, and anything beyond 2000
  // km stays at 0 instead of turning negative.
  const nearness = Math.max(0, 1 - (item.distanceKm ?? 0) / REACH_KM);

  const guardian = record.guardianAngel ?? null;
  const resonance = guardianResonanceOf(record);
  // Takes the resonance worked out just before, so the order of these two calls matters.
  const guardianKey = guardianPlanetKey(record, resonance);
  const guardianDirection = guardianDirectionOf(guardianKey);
  // Without a guardian planet there is no match, whatever the line is.
  const lineMatch = Boolean(guardianKey && guardianKey === line?.key);

  // NaN stands for a missing place, so that the one finite check below covers it; the returned
  // profile turns it into null.
  const bearing = birthplace && location ? bearingBetween(birthplace, location) : Number.NaN;
  const compass = Number.isFinite(bearing) ? directionFromBearing(bearing) : null;
  // The eight-way direction is first brought to a main one, because the quarters are keyed by
  // that.
  const quarter = compass ? ENOCH_QUARTERS[mainDirection(compass)] : null;
  // Only the scored quarter depends on the view. `quarter` itself goes on to the chain, the plain
  // sentence and the alignment in both.
  const enoch = view === "golden-dawn" ? quarter : null;

  // The line's planet goes first; the theme's planet steps in so that a city without a line still
  // has a sphere.
  const sphereOf = line?.key ?? theme.planet;
  const kabbalah = KABBALAH[sphereOf];
  const kabbalahDetail = kabbalahDetailOf(sphereOf);
  const lineMeaning = ANGLE_MEANINGS[line?.angle] ?? "相关生活领域";

  // At 1000 km nearness is 0.5: the line gives 35 and a matching guardian 6. With 8 for the
  // quarter and 10 for the sphere, the total is 59. The last two don't shrink with distance.
  const breakdown = {
    core: clampPercent(70 * nearness),
    guardian: lineMatch ? clampPercent(12 * nearness) : 0,
    enoch: enoch ? 8 : null,
    kabbalah: kabbalah ? 10 : 0,
  };
  const guardianName = guardian?.english || guardian?.vocalizedName || (guardianKey && PLANET_LABELS[guardianKey]);
  // Layers without a value leave gaps here, which are filtered out before joining so that no arrow
  // points at nothing.
  const chain = [
    guardianName && (guardianKey ? `${guardianName} · ${PLANET_LABELS[guardianKey]}` : guardianName),
    guardianDirection?.label,
    quarter?.name,
    kabbalahDetail && `${kabbalahDetail.sephirah} · ${kabbalahDetail.chinese}`,
  ];
  const boundaries = [
    guardianDirection?.sourceBoundary,
    kabbalahDetail?.sourceBoundary,
    view === "enochiana"
      ? "Enochiana 视图只保留可核对的方向事实，不把后世整理当成统一城市评分。"
      : "以诺四方采用 Golden Dawn 解释层，不等同于早期《以诺书》的原文地理系统。",
  ];

  // For the alignment, the directions are compared only together with a check that a quarter
  // exists: with neither a guardian direction nor a quarter, both sides would be undefined and
  // would pass as equal.
  return {
    guardian,
    guardianKey,
    guardianResonance: resonance,
    guardianStrength: resonance && clampPercent(resonance.strength),
    guardianFrequency: resonance?.frequency ?? null,
    guardianFrequencyNote: resonance?.frequencyNote ?? null,
    guardianScore: breakdown.guardian,
    coreScore: breakdown.core,
    enochScore: breakdown.enoch,
    enoch,
    kabbalah,
    kabbalahScore: breakdown.kabbalah,
    total: breakdown.core + breakdown.guardian + (breakdown.enoch ?? 0) + breakdown.kabbalah,
    direction: quarter?.direction ?? null,
    tarot: tarotProfile(item, themeKey, tarot),
    theme,
    lineKey: line?.key ?? null,
    lineAngle: line?.angle ?? null,
    lineLabel: line?.label ?? null,
    lineTitle: line?.title ?? theme.label,
    lineMeaning,
    fusionChain: chain.filter(Boolean).join(" → "),
    bearing: Number.isFinite(bearing) ? bearing : null,
    guardianDirection,
    enochDirection: compass,
    enochQuarter: quarter,
    enochElement: enoch?.element ?? null,
    kabbalahDetail,
    plainDirection: plainDirection(place, compass, quarter, guardianDirection),
    resultSummary: `${place}放在${theme.label}主题里，重点落在${lineMeaning}：${themePlainResult(themeKey)}。`,
    alignment: alignmentOf(lineMatch, guardianDirection?.direction === quarter?.direction && Boolean(quarter), compass),
    traditionBoundary: boundaries.filter(Boolean).join(" "),
    breakdown,
  };
}

function plainDirection(
  place: string,
  compass: string | null,
  quarter: EnochQuarter | null,
  guardian: GuardianDirection | null,
): string {
  // Without a direction it stops here, so the sentence below never names a missing one.
  if (!compass || !quarter) return "当前没有足够的出生地与目标地点坐标，方位层暂不下结论。";
  // The guardian's part is left out when there is no direction for it; the city's own direction is
  // still told.
  const symbol = guardian ? `你的守护象征偏${guardian.direction}；` : "";
  return `${place}在你出生地的${compass}方向（${quarter.name}）。${symbol}先把方向当作现实考察线索，不当成吉凶保证。`;
}
