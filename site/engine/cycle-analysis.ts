/*
 * Joins the calculations and texts for cycles, places and the map into one frozen object,
 * VesperCycleCore, and then starts the cycles panel. The core is published whether or not the
 * panel starts, so other scripts can calculate without it. Two of its functions also need the
 * tarot core, which another script publishes; they look it up when they are called. Once the panel
 * runs, VesperCycleAnalysis offers its rendering together with the same core.
 */
import { ENOCH_QUARTERS, KABBALAH, TAROT_THEME_CARDS } from "../../content/astro-map/correspondences.ts";
import { ANGLE_MEANINGS, MAP_LINE_TITLES, PLANET_RESULTS } from "../../content/astro-map/lines.ts";
import { MAP_RANKING_PROFILES } from "../../content/astro-map/ranking.ts";
import { MAP_THEMES } from "../../content/astro-map/themes.ts";
import { HOUSE_GUIDANCE } from "../../content/cycles/houses.ts";
import { PERIOD_GUIDANCE } from "../../content/cycles/periods.ts";
import type { CycleAnalysis } from "../../src/contract/cycles.ts";
import { circularDistance, normalize360, signedDifference } from "../../src/core/angles.ts";
import { rankingRegionKey, rankingTier } from "../../src/core/astro-map/candidates.ts";
import { fusionProfile } from "../../src/core/astro-map/fusion.ts";
import { guardianPlanetKey } from "../../src/core/astro-map/guardian.ts";
import { astroMapLines, distanceToLineKm, lineLongitudeAtLatitude } from "../../src/core/astro-map/lines.ts";
import { mapLatitude, mapLongitude } from "../../src/core/astro-map/projection.ts";
import { rankCities, rankCitiesWithProfile, rankingBand, rankingProfile } from "../../src/core/astro-map/ranking.ts";
import { type TarotSource, tarotProfile } from "../../src/core/astro-map/tarot.ts";
import {
  mapLineResult,
  mapLineTitle,
  mapThemeFor,
  themeLineMatches,
  themePlainResult,
} from "../../src/core/astro-map/themes.ts";
import { chartAspects, closestMajorAspect } from "../../src/core/cycles/aspects.ts";
import { ageAt, birthdayBoundary } from "../../src/core/cycles/birthdays.ts";
import { firdariaAt, firdariaNarrative } from "../../src/core/cycles/firdaria.ts";
import { formatDateTime, formatDegrees } from "../../src/core/cycles/format.ts";
import { houseOf } from "../../src/core/cycles/houses.ts";
import { annualProfection, profectionNarrative } from "../../src/core/cycles/profection.ts";
import { secondaryProgression } from "../../src/core/cycles/progression.ts";
import { coreRelocation } from "../../src/core/cycles/relocation.ts";
import { bodyLongitude, lunarReturn, searchLongitudeReturn, solarReturn } from "../../src/core/cycles/returns.ts";
import { freezeDeep } from "../../src/core/freeze.ts";
import { bearingBetween, directionFromBearing, haversineKm } from "../../src/core/places/between.ts";
import { render, shown, startCycles } from "../../src/pages/engine/cycles/panel.ts";
import { publish, published } from "../../src/platform/publish.ts";

/**
 * Looked up at each call and not kept, so the tarot script may load after this one. A value read
 * once at load would stay empty if that script came later.
 */
const tarot = () => published<TarotSource>("VesperTarotCore");

/**
 * Most keys are shorthand, so renaming an import also renames what other scripts find here. No
 * contract type is given to this call to catch that.
 */
const core = publish(
  "VesperCycleCore",
  freezeDeep({
    normalize360,
    circularDistance,
    signedDifference,
    ageAt,
    birthdayBoundary,
    annualProfection,
    directionFromBearing,
    bearingBetween,
    solarReturn,
    lunarReturn,
    searchLongitudeReturn,
    bodyLongitude,
    formatDegrees,
    formatDateTime,
    coreRelocation,
    astroMapLines,
    mapThemeFor,
    mapLineTitle,
    mapLineResult,
    themePlainResult,
    mapLongitude,
    mapLatitude,
    lineLongitudeAtLatitude,
    haversineKm,
    distanceToLineKm,
    rankCities,
    rankCitiesWithProfile,
    rankingProfile,
    rankingBand,
    rankingTier,
    rankingRegionKey,
    houseOf,
    themeLineMatches,
    closestMajorAspect,
    chartAspects,
    firdariaAt,
    firdariaNarrative,
    secondaryProgression,
    profectionNarrative,
    MAP_THEMES,
    MAP_RANKING_PROFILES,
    MAP_LINE_TITLES,
    PLANET_RESULTS,
    PERIOD_GUIDANCE,
    ANGLE_MEANINGS,
    HOUSE_GUIDANCE,
    KABBALAH,
    TAROT_THEME_CARDS,
    // Callers pass the item and the theme; the tarot source is added here. The tuple type keeps
    // the parameters in step with the core function, but a third argument from a caller is
    // dropped.
    tarotProfile: (...[item, theme]: Parameters<typeof tarotProfile>) => tarotProfile(item, theme, tarot()),
    guardianPlanetKey,
    // Works like tarotProfile above: the first five arguments go through unchanged, and the sixth
    // is the tarot core as it stands at this call.
    fusionProfile: (...[item, theme, record, birthplace, view]: Parameters<typeof fusionProfile>) =>
      fusionProfile(item, theme, record, birthplace, view, tarot()),
    ENOCH_QUARTERS,
  }),
);

// Depends on the start having run first: if startCycles returns a false value, the name stays
// unpublished, while VesperCycleCore remains available.
if (startCycles()) publish<CycleAnalysis>("VesperCycleAnalysis", { render, core, shown });
