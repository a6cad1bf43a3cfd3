/** Which of the seven planets stands best in a chart, and with it which archangel. */
import { DIGNITIES, type Dignities } from "../../../content/chart/dignities.ts";
import { PLANET_KEYS, PLANET_LABELS } from "../../../content/chart/planets.ts";
import type { ChartRecord, PlanetKey } from "../../contract/chart.ts";
import type { ComparedChart } from "../../contract/compare.ts";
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
  const { score, reasons } = scorePlace(chart, key);
  if (key === "sun" || key === "moon") return summed(key, score, reasons);
  const direct = chart.planets[key].speed >= 0;
  return summed(key, score + (direct ? 0.45 : -0.45), [...reasons, direct ? "顺行" : "逆行"]);
}

function summed(key: PlanetKey, score: number, reasons: string[]): ArchangelScore {
  return { key, score: Math.round(score * 100) / 100, reasons: reasons.length ? reasons : ["本位平稳"] };
}

/** What a planet's sign, the angles and the two lights say of it, however it moves. */
export function scorePlace({ planets = {}, ascendant, midheaven }: ComparedChart, key: PlanetKey) {
  const planet = planets[key];
  const reasons: string[] = [];
  let score = 0;

  for (const [dignity, points, reason] of DIGNITY_POINTS) {
    if (!planet || !DIGNITIES[key][dignity].includes(planet.signIndex)) continue;
    score += points;
    reasons.push(reason);
  }

  for (const [angle, reason] of [[ascendant, "合上升"] as const, [midheaven, "合天顶"] as const]) {
    if (closestAspect(planet, angle, ORB)?.angle !== 0) continue;
    score += 2.2;
    reasons.push(reason);
  }

  for (const luminary of ["sun", "moon"] as const) {
    const aspect = luminary === key ? null : closestAspect(planet, planets[luminary], ORB);
    if (!aspect || aspect.angle === 0) continue;
    if (aspect.score > 0) {
      score += 1.25;
      reasons.push(`${aspect.name}${PLANET_LABELS[luminary]}`);
    } else score -= 0.6;
  }
  return { score, reasons };
}
