/** What the engine page hands on about somebody's cycles and their map, and the two modules that it asks. */
import type { AstroMapLine, LineCourse, MapAngle, MapTheme, MapThemeKey, RankingPlace } from "./astro-map.ts";
import type { ProfileRecord, ProfileUser } from "./chart.ts";

/** Sent on the window when the cycles are opened. */
export const CYCLE_OPEN = "vesperlantium:cycle-open";

export interface InsightItem {
  label: string;
  text: string;
}

interface MapMarkup {
  mapSVG: string;
  mapCardsHTML: string;
  fusionHTML: string;
  legend: string;
}

export interface CycleMapView extends MapMarkup {
  theme?: string;
}

export interface CycleCityList {
  theme: string;
  /** The cities, labelled by their rank, then what the order rests on. */
  items: InsightItem[];
  themesHTML: string;
  summary: string;
  profile: ProfileUser | null;
}

/** The markup comes with the section `map` only. */
export interface CycleInsight extends Partial<MapMarkup> {
  section: string;
  items: InsightItem[];
  themesHTML?: string;
}

/** `VesperCycleAnalysis` */
export interface CycleAnalysis {
  /** Reads the cycles of the current profile anew; a failure is told on the page and passed on. */
  render(): Promise<void>;
  core: CycleCore;
  /** What the page shows: the texts by their places, whose they are, and the place they look at. */
  shown(): { record: ProfileRecord; target: RankingPlace; texts: Readonly<Record<string, string>> } | null;
}

/** As much of `VesperCycleCore` as other pages call. */
export interface CycleCore {
  astroMapLines(library: unknown, instant: Date): AstroMapLine[];
  distanceToLineKm(line: LineCourse, place: RankingPlace): number;
  ANGLE_MEANINGS: Readonly<Record<MapAngle, string>>;
  MAP_THEMES: Readonly<Record<MapThemeKey, MapTheme>>;
}

/** `VesperAstroMap` */
export interface AstroMap {
  /** Takes up the current profile, its place and its lines; an empty map without one. */
  prepare(): Promise<void>;
  /** Draws the map, under another theme if one is given, and hands over what it now shows. */
  show(theme?: string): AstroMapAnswer;
}

/** Everything the map shows as markup and as text, made in one go. */
export interface AstroMapAnswer extends MapMarkup {
  theme: string;
  themesHTML: string;
  summary: string;
  audit: string;
  fusion: string;
  cities: string[];
  basis: string;
  profile: ProfileUser | null;
}
