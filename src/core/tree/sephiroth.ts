/** How the ten spheres of the tree of life resonate with a chart. */
import { PLANET_KEYS, PLANET_LABELS } from "../../../content/chart/planets.ts";
import { SEPHIROTH } from "../../../content/tree/sephiroth.ts";
import type { PlanetKey } from "../../contract/chart.ts";
import type { SephirahResonance } from "../../contract/tree.ts";
import { clamp } from "../clamp.ts";

/** The signs in which a chart's main points stand. */
type KeySigns = Partial<Record<"sun" | "moon" | "prenatal" | "ascendant" | "fortune", number>>;

export interface SephirothInput {
  planetScores?: Partial<Record<PlanetKey, number>>;
  keySignIndices?: KeySigns;
}

const COMBINED_BASIS: Readonly<Record<string, string>> = {
  keter: "太阳、土星与七曜整体平衡的综合代理",
  chokmah: "木星、太阳与火元素比重的综合代理",
  malkuth: "上升、福点及土元素比重的落地性代理",
};

export function calculateSephirothResonance(input?: SephirothInput): SephirahResonance[] {
  const planets = ofPlanets((key) => planetScorePercent(input?.planetScores?.[key]));
  return resonate(planets, input?.keySignIndices ?? {}, "的本命尊贵、顺逆行、日月及四轴相位代理");
}

export function ofPlanets(percent: (planet: PlanetKey) => number): Record<PlanetKey, number> {
  return Object.fromEntries(PLANET_KEYS.map((key) => [key, percent(key)])) as Record<PlanetKey, number>;
}

/** The ten from the seven planets and the signs of a chart's main points; `basis` says what a planet was weighed by. */
export function resonate(planets: Readonly<Record<PlanetKey, number>>, points: KeySigns, basis: string) {
  const { sun, moon, prenatal, ascendant, fortune } = points;
  // The ascendant and the Part of Fortune speak for the body and the ground, and count twice.
  const signs = [sun, moon, prenatal, ascendant, ascendant, fortune, fortune].filter(Number.isInteger) as number[];
  const average = PLANET_KEYS.reduce((sum, key) => sum + planets[key], 0) / PLANET_KEYS.length;
  const combined: Readonly<Record<string, number>> = {
    keter: planets.sun * 0.5 + planets.saturn * 0.3 + average * 0.2,
    chokmah: planets.jupiter * 0.55 + planets.sun * 0.25 + (40 + elementShare(signs, 0) * 48) * 0.2,
    malkuth: 42 + elementShare(signs, 1) * 44 + (planets.saturn - 50) * 0.12,
  };
  return ranked(
    SEPHIROTH.map((entry) => ({
      ...entry,
      percent: clamp(entry.planetKey ? planets[entry.planetKey] : Math.round(combined[entry.id]), 18, 95),
      basis: entry.planetKey ? `${PLANET_LABELS[entry.planetKey]}${basis}` : COMBINED_BASIS[entry.id],
    })),
  );
}

/** The two highest are strong, the two lowest weak; of equals the one further up the tree counts as higher. */
export function ranked(measured: readonly Omit<SephirahResonance, "role">[]): SephirahResonance[] {
  const order = [...measured].sort((a, b) => b.percent - a.percent || a.number - b.number);
  return measured.map((entry) => {
    const rank = order.indexOf(entry);
    return { ...entry, role: rank < 2 ? "strong" : rank >= order.length - 2 ? "weak" : "balanced" };
  });
}

export function planetScorePercent(score: number | undefined): number {
  return clamp(Math.round(58 + 5 * (Number(score) || 0)), 18, 95);
}

/** Share of an element among the signs: 0 fire, 1 earth; a quarter while none is known. */
function elementShare(signs: readonly number[], element: number): number {
  return signs.length ? signs.filter((sign) => sign % 4 === element).length / signs.length : 0.25;
}
