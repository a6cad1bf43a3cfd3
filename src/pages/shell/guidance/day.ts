import { GUIDE_PLANET_META, type PlanetLook } from "../../../../content/guidance/planets.ts";
import type { DailyDigest } from "../../../contract/fortune.ts";
import { type GuidePlanet, guidePlanetStatus } from "../../../core/guidance/lines.ts";

/** What the chart's centre says of the day, until a star is chosen. */
export interface DaySummary {
  eyebrow: string;
  score: string;
  note: string;
}

export const lookOf = (planet: string): PlanetLook => GUIDE_PLANET_META[planet] ?? GUIDE_PLANET_META.太阳;

/** The planets that the engine's lines tell, in their order. */
export function planetsOf({ dashboard }: DailyDigest): GuidePlanet[] {
  return (dashboard?.planets ?? []).flatMap((line) => guidePlanetStatus(line) ?? []);
}

/** The day's score; no day has 0, so this stands for a day that could not be computed. */
export const scoreOf = ({ overall }: DailyDigest): string => (overall ? String(overall) : "--");

/** The day's best planet, or nothing before the engine has found one. */
export function bestOf({ dashboard }: DailyDigest): { name: string; score: string } | null {
  const { name, score } = dashboard?.best ?? {};
  if (!name || name === "—") return null;
  return { name, score: score && score !== "—" ? score : "" };
}

export function summaryOf(day: DailyDigest): DaySummary {
  const best = bestOf(day);
  const note = best ? `最佳 ${best.name}${best.score && ` · ${best.score}/100`}` : "七曜实算";
  return { eyebrow: "TODAY · 今日状态", score: scoreOf(day), note };
}
