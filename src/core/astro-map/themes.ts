/** What a line says, and which theme it belongs to. */
import { ANGLE_MEANINGS, MAP_LINE_TITLES, PLANET_RESULTS } from "../../../content/astro-map/lines.ts";
import { MAP_THEME_BY_PLANET, MAP_THEMES } from "../../../content/astro-map/themes.ts";
import { PLANET_LABELS } from "../../../content/chart/planets.ts";
import type { AstroMapLine, MapAngle, MapTheme, MapThemeKey } from "../../contract/astro-map.ts";
import type { PlanetKey } from "../../contract/chart.ts";

export function mapThemeFor(key: PlanetKey): MapThemeKey | null {
  // A planet that the table doesn't list gives null, so callers must handle a line without a
  // theme.
  return MAP_THEME_BY_PLANET[key] ?? null;
}

/** `all` is every line; a theme has the four lines of each of its two planets. */
export function themeLineMatches(theme: string, line: Pick<AstroMapLine, "key" | "theme"> | null | undefined): boolean {
  if (theme === "all") return true;
  const known = themeOf(theme);
  // A line belongs by its own `theme` or by its planet being one of the theme's related planets.
  // An unknown theme name or a missing line gives false.
  return Boolean(known && line && (line.theme === theme || known.relatedPlanets.includes(line.key)));
}

export function themeOf(theme: string): MapTheme | undefined {
  // The own-property check keeps inherited names such as `constructor` from passing as themes.
  return Object.hasOwn(MAP_THEMES, theme) ? MAP_THEMES[theme as MapThemeKey] : undefined;
}

export function mapLineTitle(key: PlanetKey, angle: MapAngle): string {
  return MAP_LINE_TITLES[key]?.[angle] ?? `${PLANET_LABELS[key] ?? key}主题`;
}

export function mapLineResult(key: PlanetKey, angle: MapAngle): string {
  // The two halves fall back separately, so an unknown planet still gets a whole sentence with its
  // angle's meaning in it.
  return `${PLANET_RESULTS[key] ?? "这个生活主题会比平时更突出"}，主要体现在${ANGLE_MEANINGS[angle] ?? "日常选择"}。`;
}

export function themePlainResult(theme: string): string {
  return themeOf(theme)?.shortResult ?? "这个生活主题会更突出";
}
