/**
 * Stages of life: nine in 75 years, then from the beginning. A planet's stage has seven equal parts, ruled in the
 * Chaldean order from the planet itself on; a node's stage is whole.
 */
import {
  FIRDARIA_DAY,
  FIRDARIA_NIGHT,
  FIRDARIA_YEARS,
  PERIOD_GUIDANCE,
  type PeriodKey,
} from "../../../content/cycles/periods.ts";
import { CHALDEAN_ORDER } from "../../../content/sky/rulers.ts";
import type { PlanetKey, ProfileRecord } from "../../contract/chart.ts";
import type { Instant } from "../astronomy.ts";
import type { CycleNarrative } from "./profection.ts";
import { YEAR_MS, yearsBetween } from "./years.ts";

/**
 * One stage of the round on display. Its ages count from the birth and not from the start of the
 * round, so the first stage of a second round starts at 75.
 */
export interface FirdariaSegment {
  key: PeriodKey;
  /** Ages in years since the birth. */
  startAge: number;
  endAge: number;
  duration: number;
  active: boolean;
}

export interface FirdariaState {
  dayNight: "day" | "night";
  /** Which 75 years of life these are, from 1. */
  cycleNumber: number;
  major: PeriodKey;
  minor: PeriodKey;
  majorStart: Date;
  majorEnd: Date;
  minorStart: Date;
  minorEnd: Date;
  segments: FirdariaSegment[];
  age: number;
}

/**
 * Must equal the sum of FIRDARIA_YEARS over either order: with a smaller sum, late ages in a round
 * would match no stage and the lookup of the active one would find nothing.
 */
const CYCLE_YEARS = 75;

/** Null where the birth or the instant is no moment. */
export function firdariaAt({ chart }: ProfileRecord, instant: Instant): FirdariaState | null {
  // A missing or unreadable birth time parses to NaN, which the check on the age below turns into
  // null.
  const birthMs = Date.parse(chart?.utc);
  const age = yearsBetween(birthMs, instant);
  if (Number.isNaN(age)) return null;

  // The years in whole rounds already lived. Age 80.5 gives 75, so the stages are laid out from 75
  // and the cycle number is 2.
  const before = Math.floor(age / CYCLE_YEARS) * CYCLE_YEARS;
  // A running total that the callback below moves on, so the stages must be mapped in their listed
  // order.
  let startAge = before;
  const segments = (chart.dayNight === "night" ? FIRDARIA_NIGHT : FIRDARIA_DAY).map((key): FirdariaSegment => {
    const segment = { key, startAge, endAge: startAge + FIRDARIA_YEARS[key], duration: FIRDARIA_YEARS[key] };
    startAge = segment.endAge;
    // The end is exclusive, so an age on a boundary belongs to the later stage alone.
    return { ...segment, active: segment.startAge <= age && age < segment.endAge };
  });
  const major = segments.find(({ active }) => active)!;

  // A node isn't in the Chaldean order; its place is -1, which makes it one part that it rules
  // itself.
  const place = CHALDEAN_ORDER.indexOf(major.key as PlanetKey);
  const parts = place < 0 ? 1 : 7;
  const partYears = major.duration / parts;
  // In a seven-year stage from age 10, age 13.5 gives part 3, ruled by the planet three places on.
  // The cap keeps a rounded quotient from reaching an eighth part.
  const part = Math.min(parts - 1, Math.floor((age - major.startAge) / partYears));
  // Turns an age back into a date with one fixed length of year, so the boundaries needn't fall on
  // calendar birthdays.
  const at = (years: number) => new Date(birthMs + years * YEAR_MS);
  return {
    dayNight: chart.dayNight,
    cycleNumber: before / CYCLE_YEARS + 1,
    major: major.key,
    minor: place < 0 ? major.key : CHALDEAN_ORDER[(place + part) % 7],
    majorStart: at(major.startAge),
    majorEnd: at(major.endAge),
    minorStart: at(major.startAge + part * partYears),
    minorEnd: at(Math.min(major.endAge, major.startAge + (part + 1) * partYears)),
    segments,
    age,
  };
}

/**
 * Title and theme come from the major stage, while impact and action come from the minor one. Null
 * where there is no state or either key has no guidance.
 */
export function firdariaNarrative(firdaria: FirdariaState | null): CycleNarrative | null {
  const major = firdaria && PERIOD_GUIDANCE[firdaria.major];
  const minor = firdaria && PERIOD_GUIDANCE[firdaria.minor];
  if (!major || !minor) return null;
  return {
    title: major.title,
    summary: `简单说：你现在的大阶段更像“${major.title}”。${major.focus}，所以这段时间的很多选择都会绕回这个主题；眼前先处理“${minor.title}”，也就是${minor.focus}。`,
    impact: `对日常的影响：你会更容易留意到，${minor.focus}。可以直接观察三件事：时间主要花在哪里、哪类责任反复出现、哪些关系或安排需要重新谈清楚。不用把它当成命运通知，先看现实里有没有连续发生的对应变化。`,
    action: `建议${minor.action}`,
  };
}
