/** The map of places: a person's lines on Earth, their themes, and the records that pages pass on. */
import type { PlanetKey } from "./chart.ts";

export type MapAngle = "MC" | "IC" | "ASC" | "DSC";
export type MapThemeKey = "glory" | "home" | "intellect" | "romance" | "courage" | "mentors" | "trials";
export type RankingTier = "capital" | "regional" | "city" | "country" | "region" | "province" | "other";

export interface MapTheme {
  readonly planet: PlanetKey;
  /** The planets whose lines count for the theme, its own first. */
  readonly relatedPlanets: readonly PlanetKey[];
  readonly label: string;
  readonly description: string;
  readonly shortResult: string;
  /** What to check in real life before acting on the theme. */
  readonly reality: string;
}

/** A point of a line on the Earth and on the 1000 × 500 map. */
export interface MapPoint {
  latitude: number;
  /** East longitude, 0 ≤ value < 360. */
  longitude: number;
  x: number;
  y: number;
}

/** As much of a line as its course needs; all angles in degrees. */
export interface LineCourse {
  angle: MapAngle;
  /** East longitude of the meridian on which the planet culminated. */
  baseLongitude: number;
  declination: number;
}

/** Where on Earth a planet stood on one angle at the moment of a birth. */
export interface AstroMapLine extends LineCourse {
  id: string;
  key: PlanetKey;
  /** 太阳 MC: unique among the lines, so it finds a line again in a drawing. */
  label: string;
  title: string;
  result: string;
  theme: MapThemeKey;
  color: string;
  /** From south to north. */
  points: MapPoint[];
  path: string;
  rightAscension: number;
  siderealDegrees: number;
}

/** A place that the map may recommend: of the page's index, a city abroad, or a whole country. */
export interface RankingPlace {
  readonly id: string;
  readonly label?: string;
  readonly name?: string;
  readonly latitude: number;
  readonly longitude: number;
  readonly countryCode?: string;
  readonly level?: string;
  readonly rankingLevel?: string;
  readonly provinceCode?: string;
  readonly population?: number;
}

export interface RankedCity {
  location: RankingPlace;
  /** The line that decided the place's rank. */
  line: AstroMapLine;
  distanceKm: number;
  band: string;
  /** The theme asked for; under `all` the line's own. */
  theme: string;
  lineTheme: MapThemeKey;
  /** The rest only where the theme has rules of its own. */
  rankingScore?: number;
  rankingWeight?: number;
  rankingTier?: RankingTier;
  rankingProfile?: string;
  candidateScope?: string;
}
