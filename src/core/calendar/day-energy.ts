/** How strong a day is for a person: the Moon's phase, the ruler of the Sun's decan, and its aspects to the chart. */
import { DIGNITIES, type Dignities } from "../../../content/chart/dignities.ts";
import type { ChartPoint, MovingPoint, PlanetKey, ProfileRecord } from "../../contract/chart.ts";
import {
  type DecanRuler,
  decanRulerForLongitude,
  type MoonPhaseGuidance,
  moonPhase,
  tabooForRuler,
  themesForRuler,
} from "../angels/guidance.ts";
import { angelForLongitude, type ShemAngel } from "../angels/shem.ts";
import { planetPoint } from "../chart/points.ts";
import { clamp } from "../clamp.ts";
import { aspectsOfPlanet } from "./transits.ts";

export interface TransitDignity {
  adjustment: number;
  label: string;
}

export interface DayEnergy {
  angel: ShemAngel;
  ruler: DecanRuler;
  rulerPoint: MovingPoint;
  dignity: TransitDignity;
  phase: MoonPhaseGuidance;
  /** Percent, 35–95. */
  strength: number;
  themes: readonly string[];
  taboo: string;
  aspectNote: string;
}

/** For a planet in passing; a birth chart is judged by other weights. */
const DIGNITY_STEPS: readonly [keyof Dignities, adjustment: number, label: string][] = [
  ["domicile", 7, "入庙"],
  ["exalted", 5, "擢升"],
  ["detriment", -6, "失势"],
  ["fall", -5, "落陷"],
];

/**
 * Adds up the step of each dignity whose sign list holds the point's sign, and keeps the label of
 * the last one that matched. With no match the result is 0 and 常态. A planet in domicile and
 * retrograde gets 7 − 2 = 5 and the label 入庙 · 逆行.
 */
export function transitDignity(key: PlanetKey, point: Pick<MovingPoint, "signIndex" | "speed">): TransitDignity {
  const dignity: TransitDignity = { adjustment: 0, label: "常态" };
  for (const [kind, adjustment, label] of DIGNITY_STEPS) {
    if (!DIGNITIES[key][kind].includes(point.signIndex)) continue;
    dignity.adjustment += adjustment;
    dignity.label = label;
  }
  // The Sun and Moon are never retrograde, so their label says nothing about direction.
  if (key === "sun" || key === "moon") return dignity;
  const retrograde = point.speed < 0;
  return {
    adjustment: dignity.adjustment - (retrograde ? 2 : 0),
    label: `${dignity.label} · ${retrograde ? "逆行" : "顺行"}`,
  };
}

export function calculateDayEnergy(
  record: Pick<ProfileRecord, "chart">,
  date: Date | number,
  sunPoint: Pick<ChartPoint, "longitude">,
  moonPoint: Pick<ChartPoint, "longitude">,
): DayEnergy {
  // The Sun's decan names the ruler, and the dignity, aspects, themes and taboo below all follow
  // from that one planet.
  const ruler = decanRulerForLongitude(sunPoint.longitude);
  const rulerPoint = planetPoint(ruler.key, date);
  const dignity = transitDignity(ruler.key, rulerPoint);
  // The difference goes in as it is, and is negative when the Moon's longitude is the smaller:
  // Moon at 10° and Sun at 350° give −340, the same angle as 20°.
  const phase = moonPhase(moonPoint.longitude - sunPoint.longitude);
  // Only the ruler's own aspects to the four natal points count here, not those of the other
  // planets in transit.
  const names = aspectsOfPlanet(record.chart, ruler.key, rulerPoint).map(({ name }) => name);
  const harmonious = names.filter((name) => name === "六分相" || name === "三分相").length;
  const tense = names.filter((name) => name === "四分相" || name === "对冲").length;
  // Each aspect is worth 3 points, with at most 6 on either side, so a third one changes nothing.
  // With a phase strength of 70, a dignity of 7, three harmonious aspects and one tense, the sum
  // is 70 + 7 + 6 − 3 = 80. The limits of 35 and 95 are applied only in the result.
  const strength = phase.strength + dignity.adjustment + Math.min(6, 3 * harmonious) - Math.min(6, 3 * tense);
  return {
    angel: angelForLongitude(sunPoint.longitude),
    ruler,
    rulerPoint,
    dignity,
    phase,
    strength: clamp(strength, 35, 95),
    themes: themesForRuler(ruler.key),
    taboo: `${tabooForRuler(ruler.key)} ${phase.note}`,
    aspectNote:
      harmonious || tense ? `本命辅助：和谐 ${harmonious} / 紧张 ${tense}` : "本命辅助：未见容许度 4° 内主相位",
  };
}
