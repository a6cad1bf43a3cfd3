/*
 * Ranks the planets for one moment on a scale from 0 to 100. The ruler of the day is settled and
 * the aspects in force are picked out first, then each planet is scored by itself and the results
 * are sorted. A score starts from a base and gathers points term by term, each with its reason in
 * words.
 */
import { DIGNITIES } from "../../../content/chart/dignities.ts";
import { PLANET_KEYS, PLANET_LABELS } from "../../../content/chart/planets.ts";
import { PLANET_USES } from "../../../content/sky/planet-uses.ts";
import { WEEKDAY_RULERS } from "../../../content/sky/rulers.ts";
import type { PlanetKey } from "../../contract/chart.ts";
import type {
  AspectEvent,
  BestPlanetResult,
  MotionLabel,
  PlanetaryHour,
  PlanetScore,
  PlanetState,
} from "../../contract/sky.ts";
import { clamp } from "../clamp.ts";
import { localWeekday } from "./civil-day.ts";

const BASE = 50;
const MOTION_POINTS: Record<MotionLabel, number> = { 顺行: 4, 逆行: -6, 接近留: -4 };
/**
 * Keyed by the aspect's angle in degrees. An angle without an entry would turn the planet's whole
 * sum into NaN.
 */
const ASPECT_POINTS: Record<number, number> = { 0: 2, 60: 4, 90: -4, 120: 4, 180: -4 };

const signed = (points: number) => (points > 0 ? `+${points}` : String(points));

/** Which planet the day favours, by dignity, motion, rulership and the aspects in force. */
export function bestPlanetForDay(
  states: readonly PlanetState[],
  publicEvents: readonly AspectEvent[],
  hours: PlanetaryHour | null,
  now: Date | number,
  offsetMinutes: number,
): BestPlanetResult {
  // The day of the planetary hours begins at sunrise: at 03:00 on a Monday, before the Sun is up,
  // Sunday's ruler still holds. Without hours the civil weekday decides.
  const dayRuler = hours?.dayRuler ?? WEEKDAY_RULERS[localWeekday(now, offsetMinutes)];
  const active = publicEvents.filter((event) => event.active);
  // Equal scores fall back on the order of PLANET_KEYS, so the winner does not depend on the order
  // of the states. The list must not be empty, or best is undefined.
  const ranked = states
    .map((state) => score(state, dayRuler, hours?.ruler ?? null, active))
    .sort((a, b) => b.score - a.score || PLANET_KEYS.indexOf(a.key) - PLANET_KEYS.indexOf(b.key));
  return { best: ranked[0], ranked, dayRuler, hourRuler: hours?.ruler ?? null };
}

function score(
  { key, point, motion }: PlanetState,
  dayRuler: PlanetKey,
  hourRuler: PlanetKey | null,
  active: readonly AspectEvent[],
): PlanetScore {
  const components = { base: BASE, dignity: 0, motion: 0, day: 0, hour: 0, aspects: 0 };
  const reasons: string[] = [];
  const add = (term: keyof typeof components, reason: string, points: number) => {
    components[term] += points;
    reasons.push(`${reason} ${signed(points)}`);
  };

  add("dignity", ...dignity(key, point.signIndex));
  // motionState calls Sun and Moon 顺行 at all times, so points for it would tell nothing; their
  // motion stays 0.
  if (key !== "sun" && key !== "moon") add("motion", motion.label, MOTION_POINTS[motion.label]);
  if (key === dayRuler) add("day", "行星日主星", 8);
  if (key === hourRuler) add("hour", "当前行星时主星", 10);
  for (const { first, second, aspect } of active) {
    if (key !== first && key !== second) continue;
    const other = (key === first ? second : first) as PlanetKey;
    add("aspects", `${aspect.name}${PLANET_LABELS[other]}`, ASPECT_POINTS[aspect.angle]);
  }

  // A planet in domicile, direct, and ruler of both day and hour has 50 + 16 + 4 + 8 + 10 = 88
  // before its aspects are counted.
  const sum = Object.values(components).reduce((total, points) => total + points);
  return {
    key,
    name: PLANET_LABELS[key],
    score: clamp(Math.round(sum), 0, 100),
    components,
    reasons,
    uses: PLANET_USES[key],
    point,
    motion: motion.label,
  };
}

/** A sign can be two things to Mercury; the stronger one counts. */
function dignity(key: PlanetKey, signIndex: number): [reason: string, points: number] {
  // The order of the tests matters: a sign that is both domicile and exaltation gives 16, not 28.
  const { domicile, exalted, detriment, fall } = DIGNITIES[key];
  if (domicile.includes(signIndex)) return ["入庙", 16];
  if (exalted.includes(signIndex)) return ["擢升", 12];
  if (detriment.includes(signIndex)) return ["失势", -12];
  if (fall.includes(signIndex)) return ["落陷", -10];
  return ["本位", 0];
}
