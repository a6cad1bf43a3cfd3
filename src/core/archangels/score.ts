/** Which of the seven planets stands best in a chart, and with it which archangel. */
import { DIGNITIES, type Dignities } from "../../../content/chart/dignities.ts";
import { PLANET_KEYS, PLANET_LABELS } from "../../../content/chart/planets.ts";
import type { ChartRecord, PlanetKey } from "../../contract/chart.ts";
import { closestAspect } from "./aspects.ts";

export interface ArchangelScore {
  key: PlanetKey;
  /** To two decimals. */
  score: number;
  reasons: string[];
}

/** Closer than elsewhere: only what nearly touches speaks here. */
const ORB = 5;

const DIGNITY_POINTS: readonly [keyof Dignities, points: number, reason: string][] = [
  ["domicile", 6, "入庙"],
  ["exalted", 4, "擢升"],
  ["detriment", -5, "失势"],
  ["fall", -4, "落陷"],
];

/** The seven planets, best first. */
export function scoreArchangels(chart: ChartRecord): ArchangelScore[] {
  return PLANET_KEYS.map((key) => scorePlanet(chart, key)).sort((a, b) => b.score - a.score);
}

function scorePlanet(chart: ChartRecord, key: PlanetKey): ArchangelScore {
  const planet = chart.planets[key];
  const reasons: string[] = [];
  let score = 0;

  for (const [dignity, points, reason] of DIGNITY_POINTS) {
    if (!DIGNITIES[key][dignity].includes(planet.signIndex)) continue;
    score += points;
    reasons.push(reason);
  }

  for (const [angle, reason] of [[chart.ascendant, "合上升"] as const, [chart.midheaven, "合天顶"] as const]) {
    if (closestAspect(planet, angle, ORB)?.angle !== 0) continue;
    score += 2.2;
    reasons.push(reason);
  }

  for (const luminary of ["sun", "moon"] as const) {
    const aspect = luminary === key ? null : closestAspect(planet, chart.planets[luminary], ORB);
    if (!aspect || aspect.angle === 0) continue;
    if (aspect.score > 0) {
      score += 1.25;
      reasons.push(`${aspect.name}${PLANET_LABELS[luminary]}`);
    } else score -= 0.6;
  }

  if (key !== "sun" && key !== "moon") {
    const direct = planet.speed >= 0;
    score += direct ? 0.45 : -0.45;
    reasons.push(direct ? "顺行" : "逆行");
  }

  return { key, score: Math.round(score * 100) / 100, reasons: reasons.length ? reasons : ["本位平稳"] };
}
