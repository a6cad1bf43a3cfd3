/** The ten spheres as the shell weighs them: from a chart as other pages get it, or from a Hebrew name. */
import { SEPHIROTH } from "../../../content/tree/sephiroth.ts";
import type { PublicRecord } from "../../contract/engine.ts";
import type { SephirahResonance } from "../../contract/tree.ts";
import { scorePlace } from "../archangels/score.ts";
import { clamp } from "../clamp.ts";
import { hebrewWords, STANDARD_VALUES, sumWords } from "../gematria/name.ts";
import { ofPlanets, planetScorePercent, ranked, resonate } from "./sephiroth.ts";

/** The percentage of a planet that the chart does not have. */
const UNKNOWN = 50;

/**
 * Such a chart says neither how a planet moves nor where the last new or full moon before the birth was. The midheaven
 * takes that place, so one person has somewhat different numbers here and on the engine page.
 */
export function treeValuesFromChart(chart: PublicRecord["chart"]): SephirahResonance[] {
  const { sun, moon, midheaven, ascendant, fortune } = chart;
  const signs = { sun, moon, prenatal: midheaven, ascendant, fortune };
  return resonate(
    ofPlanets((key) => (chart.planets?.[key] ? planetScorePercent(scorePlace(chart, key).score) : UNKNOWN)),
    Object.fromEntries(Object.entries(signs).map(([name, point]) => [name, point?.signIndex])),
    "的本命尊贵、与日月及四轴相位代理",
  );
}

/** Names in other letters count by their characters' numbers. */
export function treeValuesFromName(name: string): SephirahResonance[] {
  const total =
    sumWords(hebrewWords(name), STANDARD_VALUES) ||
    [...name].reduce((sum, character) => sum + character.codePointAt(0)!, 0) ||
    1;
  return ranked(
    SEPHIROTH.map((entry, index) => {
      const letters = sumWords([entry.hebrew], STANDARD_VALUES);
      return {
        ...entry,
        percent: clamp(28 + ((total + 3 * letters + 11 * (index + 1)) % 65), 18, 95),
        basis: `姓名数值代理：希伯来辅音总数 ${total} 与源质名字母数值 ${letters} 的组合`,
      };
    }),
  );
}
