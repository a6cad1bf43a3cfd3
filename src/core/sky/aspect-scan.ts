/**
 * The exact major aspects in force or to come: the sky is sampled over 52 days, each smallest orb among the
 * samples is refined to its exact moment, and the few that matter now are given their window of influence.
 */
import { PLANET_KEYS, PLANET_LABELS } from "../../../content/chart/planets.ts";
import { MAJOR_ASPECTS } from "../../../content/sky/aspects.ts";
import type { PlanetKey, ProfileRecord } from "../../contract/chart.ts";
import type { Aspect, AspectEvent, NatalTargetKey } from "../../contract/sky.ts";
import { circularDistance } from "../angles.ts";
import { eclipticLongitude } from "../astronomy.ts";
import { DAY_MS } from "./civil-day.ts";
import { natalTargets } from "./natal-targets.ts";
import { findBoundary, goldenMinimum } from "./refine.ts";

const STEP_MS = 6 * 3_600_000;
const FIRST_STEP = (-7 * DAY_MS) / STEP_MS;
const LAST_STEP = (45 * DAY_MS) / STEP_MS;

/** No aspect that becomes exact passes between two samples with a wider orb than this. */
const SAMPLED_ORB = 3.6;
const EXACT_ORB = 0.025;
const SAME_EVENT_MS = 12 * 3_600_000;
const PHASE_TEST_MS = 30 * 60_000;

const THRESHOLD = { public: 3, personal: 2 };
const SHOWN = { public: 3, personal: 4 };
const EXAMINED_RECENT = 6;
const EXAMINED_COMING = 8;
const RECENT_MARGIN = 0.2;

/** The longitudes of the seven planets at every sample. */
export type SkySamples = Record<PlanetKey, number[]>;

/** Two moving bodies, or one and a point of a birth chart. */
interface Pair {
  first: PlanetKey;
  second: NatalTargetKey;
  secondName: string;
  natalLongitude?: number;
}

type Candidate = Pick<AspectEvent, "exact" | "exactOrb" | "orbAt" | "aspect" | "personal"> & Pair;

export function scanAspectEvents(record: ProfileRecord | null, now: Date | number, personal: boolean): AspectEvent[] {
  return finish(scanAspects(record, now, personal, finish(sampleSky(now))));
}

/** Sampling in small steps: between two of them a page may breathe. */
export function* sampleSky(now: Date | number): Generator<void, SkySamples> {
  const samples = Object.fromEntries(PLANET_KEYS.map((key) => [key, [] as number[]])) as SkySamples;
  for (const key of PLANET_KEYS) {
    for (let step = FIRST_STEP; step <= LAST_STEP; step += 1) {
      samples[key].push(eclipticLongitude(key, Number(now) + step * STEP_MS));
    }
    yield;
  }
  return samples;
}

/** The scan itself, in small steps over samples that were taken around the same moment. */
export function* scanAspects(
  record: ProfileRecord | null,
  now: Date | number,
  personal: boolean,
  samples: SkySamples,
): Generator<void, AspectEvent[]> {
  const nowMs = Number(now);
  const kind = personal ? "personal" : "public";
  const threshold = THRESHOLD[kind];

  const candidates: Candidate[] = [];
  for (const { pair, aspect, index } of smallestOrbs(personal ? personalPairs(record!) : publicPairs(), samples)) {
    const sampledMs = nowMs + (FIRST_STEP + index) * STEP_MS;
    const [earliest, latest] = [sampledMs - STEP_MS, sampledMs + STEP_MS];
    const coming = withoutRepeats(candidates).filter(({ exact }) => Number(exact) > nowMs && Number(exact) < earliest);
    if (coming.length >= EXAMINED_COMING) break;
    const orbAt = orbOf(pair, aspect);
    if (latest < nowMs && orbAt(nowMs) > threshold + RECENT_MARGIN) continue;
    const { time, orb } = goldenMinimum(earliest, latest, orbAt);
    yield;
    if (orb <= EXACT_ORB) candidates.push({ ...pair, aspect, exact: time, exactOrb: orb, orbAt, personal });
  }

  const kept = withoutRepeats(candidates);
  const isPast = ({ exact }: Candidate) => Number(exact) <= nowMs;
  const recent = kept.filter((event) => isPast(event) && event.orbAt(nowMs) <= threshold + RECENT_MARGIN);
  const coming = kept.filter((event) => !isPast(event));
  const events: AspectEvent[] = [];
  for (const event of [...recent.slice(-EXAMINED_RECENT), ...coming.slice(0, EXAMINED_COMING)]) {
    const windowStart = findBoundary(event, -1, threshold);
    yield;
    const windowEnd = findBoundary(event, 1, threshold);
    yield;
    const currentOrb = event.orbAt(nowMs);
    events.push({
      ...event,
      threshold,
      windowStart,
      windowEnd,
      currentOrb,
      phase: event.orbAt(nowMs + PHASE_TEST_MS) < currentOrb ? "入相" : "出相",
      active: Number(windowStart) <= nowMs && nowMs <= Number(windowEnd),
    });
  }

  const distance = ({ exact }: AspectEvent) => Math.abs(Number(exact) - nowMs);
  const active = events.filter((event) => event.active).sort((a, b) => distance(a) - distance(b));
  const upcoming = events.filter((event) => !event.active && !isPast(event));
  return [...active, ...upcoming].slice(0, SHOWN[kind]);
}

function publicPairs(): Pair[] {
  return PLANET_KEYS.flatMap((first, index) =>
    PLANET_KEYS.slice(index + 1).map((second) => ({ first, second, secondName: PLANET_LABELS[second] })),
  );
}

function personalPairs(record: ProfileRecord): Pair[] {
  const targets = natalTargets(record);
  return PLANET_KEYS.flatMap((first) =>
    targets.map(({ key, name, longitude }) => ({ first, second: key, secondName: name, natalLongitude: longitude })),
  );
}

function orbOf({ first, second, natalLongitude }: Pair, { angle }: Aspect): (instant: number) => number {
  return (instant) => {
    const other = natalLongitude ?? eclipticLongitude(second as PlanetKey, instant);
    return Math.abs(circularDistance(eclipticLongitude(first, instant), other) - angle);
  };
}

/**
 * The inner samples at which an aspect is closer than, or as close as, just before and after, in order of time:
 * so the scan can stop as soon as it has the few events that come next.
 */
function smallestOrbs(pairs: readonly Pair[], samples: SkySamples) {
  const found: { pair: Pair; aspect: Aspect; index: number }[] = [];
  for (const pair of pairs) {
    const separations = samples[pair.first].map((longitude, index) =>
      circularDistance(longitude, pair.natalLongitude ?? samples[pair.second as PlanetKey][index]),
    );
    for (const aspect of MAJOR_ASPECTS) {
      const orbs = separations.map((separation) => Math.abs(separation - aspect.angle));
      for (let index = 1; index < orbs.length - 1; index += 1) {
        const orb = orbs[index];
        if (orb <= SAMPLED_ORB && orb <= orbs[index - 1] && orb <= orbs[index + 1]) found.push({ pair, aspect, index });
      }
    }
  }
  return found.sort((a, b) => a.index - b.index);
}

/** In order of time. Two equal samples side by side lead to the same perfection twice. */
function withoutRepeats(candidates: Candidate[]): Candidate[] {
  const kept: Candidate[] = [];
  for (const one of [...candidates].sort((a, b) => Number(a.exact) - Number(b.exact))) {
    const repeated = kept.some(
      (other) =>
        other.first === one.first &&
        other.second === one.second &&
        other.aspect === one.aspect &&
        Number(one.exact) - Number(other.exact) < SAME_EVENT_MS,
    );
    if (!repeated) kept.push(one);
  }
  return kept;
}

/** Runs steps to their end in one go. */
function finish<T>(steps: Generator<void, T>): T {
  for (;;) {
    const { done, value } = steps.next();
    if (done) return value as T;
  }
}
