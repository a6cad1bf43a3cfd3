/** The annual profection: with each year of life the rising sign moves on by one, and its ruler rules the year. */
import { TRADITIONAL_SIGN_RULERS } from "../../../content/chart/dignities.ts";
import { PLANET_LABELS } from "../../../content/chart/planets.ts";
import { ZODIAC } from "../../../content/chart/zodiac.ts";
import { HOUSE_GUIDANCE } from "../../../content/cycles/houses.ts";
import type { PlanetKey, ProfileRecord } from "../../contract/chart.ts";
import type { Instant } from "../astronomy.ts";
import { ageAt, birthdaysAround, isLeapDay, isLeapYear, utcYear } from "./birthdays.ts";
import { houseOf, signAt } from "./houses.ts";

export interface ProfectionYear {
  /**
   * Completed years, so it stays the same from start to end.
   */
  age: number;
  /**
   * From 1 to 12, and back to 1 at ages 12, 24 and so on.
   */
  house: number;
  /**
   * Index into ZODIAC and the table of rulers, counted from 0.
   */
  signIndex: number;
  sign: string;
  /** The lord of the year by its Chinese name. */
  ruler: string;
  rulerKey: PlanetKey;
  /**
   * The birthday that opened this year of life; the instant itself may equal it, but lies before
   * end.
   */
  start: Date;
  end: Date;
  /** Empty where the year has the person's own birthday. */
  leapDayNote: string;
}

/** A stretch of life in plain words. */
export interface CycleNarrative {
  title: string;
  summary: string;
  impact: string;
  action: string;
}

/**
 * Sign and house both advance with the age. With a rising sign of index 4 and age 30, the sign is
 * (4 + 30) % 12 = 10 and the house is 30 % 12 + 1 = 7.
 */
export function annualProfection({ user, chart }: ProfileRecord, instant: Instant): ProfectionYear {
  const { birthDate } = user;
  const age = ageAt(birthDate, instant);
  const signIndex = (risingSign(chart) + age) % 12;
  const rulerKey = TRADITIONAL_SIGN_RULERS[signIndex];
  // Only a birth on 29 February can need the note; the leap year is judged by the UTC year of the
  // instant.
  const moved = isLeapDay(birthDate) && !isLeapYear(utcYear(instant));
  return {
    age,
    house: (age % 12) + 1,
    signIndex,
    sign: ZODIAC[signIndex],
    ruler: PLANET_LABELS[rulerKey],
    rulerKey,
    ...birthdaysAround(birthDate, instant),
    leapDayNote: moved ? "本周期在非闰年按 2 月 28 日作为周年边界。" : "",
  };
}

/**
 * Prefers the stored index, then works it out from the longitude. With neither, counting starts
 * from sign 0, so the profection still yields a result.
 */
function risingSign({ ascendant }: ProfileRecord["chart"]): number {
  if (Number.isInteger(ascendant?.signIndex)) return ascendant.signIndex;
  return Number.isFinite(ascendant?.longitude) ? signAt(ascendant.longitude) : 0;
}

/**
 * Words the year by its profected house, then adds to the evidence where the year's ruler stands
 * in the birth chart.
 */
export function profectionNarrative(
  { chart }: ProfileRecord,
  { house, ruler, rulerKey }: ProfectionYear,
): CycleNarrative & { evidence: string } {
  // Houses count from 1 and the guidance from 0, hence the subtraction here and below.
  const { title, summary, observe, action } = HOUSE_GUIDANCE[house - 1];
  // Null where the ruler or the ascendant has no longitude; the sentence about it is then left
  // out. A house is at least 1, so testing for truth is enough.
  const rulerHouse = houseOf(chart.planets?.[rulerKey], chart.ascendant);
  const further = rulerHouse
    ? `，它在本命盘第 ${rulerHouse} 宫，进一步牵动“${HOUSE_GUIDANCE[rulerHouse - 1].title}”`
    : "";
  return {
    title: `${title}的一年`,
    summary: `简单说：今年更像“${title}”的一年。${summary}这会把你的注意力拉到${observe}上，影响会先出现在这些日常选择里。`,
    impact: `对日常的影响：${summary}可以先看三件事：${observe}；负责推动它的人、钱或规则是否变得更明显；以及你是否比平时更愿意为这件事持续投入。`,
    action: `建议${action}。`,
    evidence: `年度主题落第 ${house} 宫，年度主星是${ruler}${further}。`,
  };
}
