/**
 * The map of places. It keeps what it was last prepared for; showing it under a theme writes the page from one reading
 * and hands the same reading over, in one go: nobody gets one theme's cities under another's name.
 */
import type { AstroMapAnswer, CycleAnalysis } from "../../../contract/cycles.ts";
import type { AppContext } from "../../../contract/engine.ts";
import type { RankingCityEntry, RankingCitySource, RankingRegionEntry } from "../../../contract/places.ts";
import { astroMapLines } from "../../../core/astro-map/lines.ts";
import { rankingCandidates } from "../../../core/astro-map/places.ts";
import { themeSummary } from "../../../core/astro-map/reading/lines.ts";
import { type MapAsked, type MapReading, readMap } from "../../../core/astro-map/reading.ts";
import type { TarotSource } from "../../../core/astro-map/tarot.ts";
import { themeOf } from "../../../core/astro-map/themes.ts";
import type { AstronomyLibrary } from "../../../core/astronomy.ts";
import { published } from "../../../platform/publish.ts";
import { watchCardPictures } from "../../../ui/cards.ts";
import { fill, html } from "../../../ui/html.ts";
import { followCycles } from "../cycles/follow.ts";
import { byId, find, on, setText } from "../frame/elements.ts";
import { EMPTY_MAP, mapFrame } from "./drawing.ts";
import { FUSION_PLACEHOLDER, fusionFrame } from "./fusion.ts";
import { askedLayers, onLayers } from "./layers.ts";
import { fusionPart, mapAnswer, mapParts, mapTexts } from "./leaf.ts";
import { themeToolbar } from "./views.ts";

let prepared: Omit<MapAsked, "theme"> | null = null;
let theme = "all";
let drawn: { reading: MapReading; asked: MapAsked } | null = null;

const panel = () => published<CycleAnalysis>("VesperCycleAnalysis");

export async function prepare(): Promise<void> {
  const app = published<AppContext>("VesperAppContext");
  await Promise.allSettled([app?.ensureForeignLocations(), app?.ensureAstroRankingCities()]);
  const record = app?.getCurrentRecord();
  prepared = null;
  if (!app || !record) return;
  const observation = app.getObservationLocation();
  // The panel looks at a place for one person: the next one's is not known before its next reading.
  const looking = panel()?.shown();
  prepared = {
    record,
    observation,
    target: looking?.record === record ? looking.target : (observation ?? record.chart.location),
    lines: astroMapLines(published<AstronomyLibrary>("Astronomy"), new Date(record.chart.utc)),
    candidates: rankingCandidates(
      app.getLocationCatalog(),
      published<RankingCityEntry[]>("VESPER_ASTRO_RANKING_CITIES") ?? [],
      published<RankingRegionEntry[]>("VESPER_ASTRO_RANKING_REGIONS") ?? [],
    ),
    source: published<RankingCitySource>("VESPER_ASTRO_RANKING_CITY_SOURCE"),
    tarot: published<TarotSource>("VesperTarotCore"),
  };
}

export function show(wanted?: string): AstroMapAnswer {
  if (wanted === "all" || (wanted && themeOf(wanted))) theme = wanted;
  for (const button of document.querySelectorAll<HTMLElement>("[data-map-theme]")) {
    const active = button.dataset.mapTheme === theme;
    button.classList.toggle("is-active", active);
    button.setAttribute("aria-pressed", String(active));
  }
  if (!prepared) return showNobody();
  const asked = { ...prepared, theme };
  const reading = readMap(asked);
  drawn = { reading, asked };
  const parts = mapParts(reading);
  for (const [id, markup] of Object.entries(parts)) fill(byId(id), markup);
  for (const [id, text] of Object.entries(mapTexts(reading))) setText(id, text);
  return mapAnswer(reading, asked, parts, showFusion());
}

/** The layers are read in the card's fold: it stays as it was, and opens for whoever changes them. */
function showFusion(open = false) {
  const fusion = drawn
    ? fusionPart(drawn.reading, drawn.asked, askedLayers())
    : { markup: FUSION_PLACEHOLDER, text: "" };
  const card = byId("cycleFusionCityCard");
  const layers = () => card.querySelector("details");
  const opened = open || layers()?.open;
  fill(card, fusion.markup);
  if (opened) layers()?.setAttribute("open", "");
  return fusion;
}

/** Without a profile there is an empty map, and nothing of the person before. */
function showNobody(): AstroMapAnswer {
  drawn = null;
  fill(byId("cycleAstroMap"), EMPTY_MAP);
  for (const id of ["cycleMapCards", "cycleCityRanking", "cycleCityComparison", "cycleMapLegend"])
    fill(byId(id), html``);
  showFusion();
  return {
    theme,
    themesHTML: themeToolbar(theme).text,
    mapSVG: mapFrame(EMPTY_MAP).text,
    mapCardsHTML: "",
    fusionHTML: fusionFrame(FUSION_PLACEHOLDER).text,
    fusion: "",
    legend: "",
    summary: themeSummary(theme),
    audit: "",
    basis: "",
    cities: [],
    profile: null,
  };
}

/** The map follows the panel, whose place it marks; a reading that failed there leaves the map its own. */
async function redraw(): Promise<void> {
  await panel()
    ?.render()
    .catch(() => undefined);
  const before = prepared?.record;
  await prepare();
  show();
  if (prepared && prepared.record !== before) centreOnBirth();
}

/** Where the map is wider than its leaf, it opens at the birth place. */
function centreOnBirth(): void {
  const leaf = byId("cycleAstroMap").closest(".atlas");
  const x = drawn?.reading.marks.find(({ kind }) => kind === "birth")?.x ?? 500;
  if (leaf) leaf.scrollLeft = (x / 1000) * leaf.scrollWidth - leaf.clientWidth / 2;
}

/** Whether the page has a map; only then is there something to publish. */
export function startMap(): boolean {
  if (!globalThis.document || !find("cycleAstroMap")) return false;
  followCycles(() => void redraw());
  onLayers(() => showFusion(true));
  watchCardPictures(byId("cycleFusionCityCard"));
  on("cycleMapThemes", "click", ({ target }) => {
    const button = (target as Element).closest<HTMLElement>("[data-map-theme]");
    if (button) show(button.dataset.mapTheme);
  });
  return true;
}
