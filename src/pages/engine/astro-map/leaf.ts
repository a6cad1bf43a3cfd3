/** Everything the map section shows, made from one reading: as markup for the page and, for other pages, as text too. */
import type { AstroMapAnswer } from "../../../contract/cycles.ts";
import { type FusionLayers, fusionCard, fusionText } from "../../../core/astro-map/reading/fusion.ts";
import type { MapAsked, MapReading } from "../../../core/astro-map/reading.ts";
import type { Markup } from "../../../ui/html.ts";
import { mapDrawing, mapFrame } from "./drawing.ts";
import { FUSION_PLACEHOLDER, fusionFrame, fusionView } from "./fusion.ts";
import { cardsView, ledgerView, legendView, rankingView, themeToolbar } from "./views.ts";

/** What goes into each element of the page, by its id. */
export function mapParts(reading: MapReading): Record<string, Markup> {
  // map.ts fills the element with each id, and mapAnswer takes the map and the cards from the same
  // record, so a renamed key must change there too. Ranking and comparison show the same cities.
  return {
    cycleAstroMap: mapDrawing(reading),
    cycleMapLegend: legendView(reading.legend),
    cycleMapCards: cardsView(reading.cards),
    cycleCityRanking: rankingView(reading.cities),
    cycleCityComparison: ledgerView(reading.cities),
  };
}

export function mapTexts(reading: MapReading): Record<string, string> {
  // Plain sentences, kept apart from the markup because map.ts writes them with setText.
  return {
    cycleRankingDiagnostic: reading.basis,
    cycleRankingUpdated: reading.updated,
    cycleCitySource: reading.source,
    cycleMapThemeSummary: reading.summary,
    cycleMapAuditNote: reading.audit,
  };
}

/** Nothing to read where no place could be ranked. */
export function fusionPart({ ranking }: MapReading, asked: MapAsked, layers: FusionLayers) {
  // The check also guards the next step, which reads the first ranked place.
  if (!ranking.length) return { markup: FUSION_PLACEHOLDER, text: "" };
  const card = fusionCard(ranking[0], asked, layers);
  return { markup: fusionView(card), text: fusionText(card) };
}

/**
 * Reuses the parts and the fusion already made for the page, so both show the same reading. The
 * map's part is only the inside of the drawing and gets its frame here.
 */
export function mapAnswer(
  reading: MapReading,
  { record }: MapAsked,
  parts: Record<string, Markup>,
  fusion: ReturnType<typeof fusionPart>,
): AstroMapAnswer {
  const { theme, legend, summary, audit, basis, cities } = reading;
  // Lists become lines of text: two planets give a legend of three lines, the note last, and a
  // city has four. The profile is a shallow copy, so replacing one of its fields leaves the
  // record's user as it was.
  return {
    theme,
    themesHTML: themeToolbar(theme).text,
    mapSVG: mapFrame(parts.cycleAstroMap).text,
    mapCardsHTML: parts.cycleMapCards.text,
    fusionHTML: fusionFrame(fusion.markup).text,
    fusion: fusion.text,
    legend: [...legend.planets.map(({ name }) => name), legend.note].join("\n"),
    summary,
    audit,
    basis,
    cities: cities.map(({ rank, place, meaning, distance }) => [rank, place, meaning, distance].join("\n")),
    profile: { ...record.user },
  };
}
