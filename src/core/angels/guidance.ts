/** What the Moon's phase and the ruler of a decan suggest for a day. */
import {
  CHALDEAN_DECAN_RULERS,
  DEFAULT_TABOO,
  DEFAULT_THEMES,
  RULER_TABOOS,
  RULER_THEMES,
} from "../../../content/angels/decans.ts";
import { MOON_PHASES, type MoonPhaseEntry } from "../../../content/angels/moon-phases.ts";
import { PLANET_LABELS } from "../../../content/chart/planets.ts";
import type { PlanetKey } from "../../contract/chart.ts";
import { normalizeLongitude } from "./circle.ts";

/**
 * `angle` is the Moon's distance from the Sun, already brought to 0 ≤ value < 360.
 */
export type MoonPhaseGuidance = MoonPhaseEntry & { angle: number };

export interface DecanRuler {
  key: PlanetKey;
  label: string;
  decanIndex: number;
}

/** The phase whose middle is nearest to the Moon's distance from the Sun. */
export function moonPhase(phaseAngle: number): MoonPhaseGuidance {
  const angle = normalizeLongitude(phaseAngle);
  // Half a phase is added so that each 45° span is centred on its phase: 350° becomes 12.5 and
  // gives 0, and 22.5° already gives 1. An angle that is no number falls to phase 0, though
  // `angle` itself stays NaN.
  const index = Math.floor(((angle + 22.5) % 360) / 45) || 0;
  return { ...MOON_PHASES[index], angle };
}

export function decanRulerForLongitude(longitude: number): DecanRuler {
  // Ten degrees to a decan, 0–35: 125° gives 12.
  const decanIndex = Math.floor(normalizeLongitude(longitude) / 10) || 0;
  const key = CHALDEAN_DECAN_RULERS[decanIndex % CHALDEAN_DECAN_RULERS.length];
  return { key, label: PLANET_LABELS[key], decanIndex };
}

/**
 * Only the table's own keys count, so a word like "toString" gets the default, not an inherited
 * member.
 */
export function themesForRuler(key: string): readonly string[] {
  return Object.hasOwn(RULER_THEMES, key) ? RULER_THEMES[key as PlanetKey] : DEFAULT_THEMES;
}

export function tabooForRuler(key: string): string {
  return Object.hasOwn(RULER_TABOOS, key) ? RULER_TABOOS[key as PlanetKey] : DEFAULT_TABOO;
}
