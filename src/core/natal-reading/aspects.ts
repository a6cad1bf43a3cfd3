/** The aspects inside a birth chart, and those that the sky makes to it. */
import { PLANET_KEYS } from "../../../content/chart/planets.ts";
import { ASPECTS, type NatalAspectRule } from "../../../content/natal-reading/aspects.ts";
import { PLANETS, TARGETS } from "../../../content/natal-reading/meanings.ts";
import type { ChartRecord } from "../../contract/chart.ts";
import type { NatalAspect, TransitEvent } from "../../contract/natal-reading.ts";
import { circularDistance } from "../angles.ts";

/** The closest first. */
export function natalAspects({ planets }: Pick<ChartRecord, "planets">): NatalAspect[] {
  // Each planet is paired only with those after it in the list, so no pair comes twice and none
  // joins a planet to itself.
  const pairs = PLANET_KEYS.flatMap((first, place) =>
    PLANET_KEYS.slice(place + 1).map((second) => {
      const distance = circularDistance(planets[first].longitude, planets[second].longitude);
      // Only the aspect nearest to the distance is kept for a pair. At 117°, an angle of 120 has a
      // delta of 3 and beats 90 with 27.
      const [closest] = ASPECTS.map((aspect) => ({
        first,
        second,
        ...aspect,
        delta: Math.abs(distance - aspect.angle),
      })).sort((a, b) => a.delta - b.delta);
      return closest;
    }),
  );
  // Each aspect brings its own orb, and a delta equal to it still counts.
  return pairs.filter(({ delta, orb }) => delta <= orb).sort((a, b) => a.delta - b.delta);
}

const aspectNamed = (name: string): NatalAspectRule | undefined => ASPECTS.find((aspect) => aspect.name === name);

/** A transit as it enters the evidence, with its exact moment by the clock of the birth place. */
export interface Transit {
  exact: string;
  text: string;
  outcome?: string;
}

/**
 * Planets without an entry in the tables keep their raw key or given name and a general role. An
 * aspect name that ASPECTS lacks leaves outcome undefined, and the paragraphs then use a general
 * sentence.
 */
export function readTransit(event: TransitEvent | undefined, timeZone: string): Transit | null {
  if (!event) return null;
  const [moving, role] = PLANETS[event.first] ?? [event.first, "当前动力"];
  const [touched, touchedRole] = TARGETS[event.second] ?? [event.secondName || event.second, "本命结构"];
  const rule = aspectNamed(event.aspect.name);
  const { name, verb } = rule ?? ASPECTS[0];
  // The h23 cycle writes midnight as 00, not 24. The year is left out of the text.
  const exact = new Intl.DateTimeFormat("zh-CN", {
    timeZone,
    month: "numeric",
    day: "numeric",
    hour: "2-digit",
    minute: "2-digit",
    hourCycle: "h23",
  }).format(event.exact);
  const phase = event.active ? `${event.phase}、仍在影响窗口内` : "尚未进入影响窗口";
  return {
    exact,
    outcome: rule?.outcome,
    text: `行运${moving}${name}本命${touched}（当前偏差 ${event.currentOrb.toFixed(2)}°，${phase}；计算精确点 ${exact}）。它只表示${role}正在${verb}${touchedRole}，不能单独证明某件现实事件。`,
  };
}
