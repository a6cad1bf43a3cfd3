/*
 * Finds which of 28 equal mansions the Moon stands in and rates the moment from 0 to 100. The
 * measured distances and the phase go into one conditions object, and small rule functions turn it
 * into pairs of points and a reason. The points are added to a base of 55, the reasons keep the
 * order of the rules, and both join a copy of the mansion's record in the reading.
 */
import type { LunarMansion, LunarMansionReading, MansionSky } from "../../contract/mansions.ts";
import { circularDistance, normalize360 } from "../angles.ts";
import { clamp } from "../clamp.ts";
import { MANSIONS } from "./records.ts";

/** The width of one mansion in degrees. */
export const SPAN = 360 / 28;

const COMBUST_WITHIN = 8.5;
const ORB = 6;
const HARD = [0, 90, 180];
const SOFT = [60, 120];

/**
 * Rounding is for the text only. The rules compare the full value, so 8.54° is printed as 8.5° and
 * does not count as combust.
 */
const one = (degrees: number) => degrees.toFixed(1);

/**
 * The distance to the nearest of the given angles. At a separation of 97° HARD yields 97, 7 and
 * 83, so the result is 7, which lies outside ORB.
 */
function orb(moon: number, planet: number, aspects: readonly number[]): number {
  const separation = circularDistance(moon, planet);
  return Math.min(...aspects.map((angle) => Math.abs(separation - angle)));
}

/** A longitude that lies a rounding error below a border belongs to the mansion that begins there. */
const mansionIndex = (longitude: number) => Math.min(27, Math.floor((longitude + 1e-10) / SPAN));

const gradeOf = (score: number) => (score >= 80 ? "很强" : score >= 65 ? "适合" : score >= 50 ? "一般" : "不建议");

type Conditions = LunarMansionReading["conditions"];
type Rule = [points: number, reason: string];

const sunRule = ({ solarDistance, combust }: Conditions): Rule =>
  combust
    ? [-30, `距太阳 ${one(solarDistance)}°，按 8.5° 阈值记为燃烧 -30`]
    : [15, `距太阳 ${one(solarDistance)}°，未落入燃烧阈值 +15`];

const maleficRule = (name: string, distance: number): Rule =>
  distance <= ORB ? [-12, `月亮与${name}硬相位容许度 ${one(distance)}° -12`] : [0, `月亮未落入${name} 6° 硬相位 0`];

function beneficRule({ venusOrb, jupiterOrb }: Conditions): Rule {
  // The closer planet decides, so two planets within orb still earn the 10 points once; on a tie
  // Venus is named.
  if (Math.min(venusOrb, jupiterOrb) > ORB) return [0, "月亮未获金星或木星 6° 内六分/三分相 0"];
  return [10, `月亮与${venusOrb <= jupiterOrb ? "金星" : "木星"}成 6° 内六分/三分相 +10`];
}

function phaseRule(mode: LunarMansion["mode"], { waxing, phaseAligned }: Conditions): Rule {
  if (mode === "neutral") return [3, "本宿安全用途不限定盈亏月 +3"];
  const moon = waxing ? "盈月" : "亏月";
  const use = mode === "growth" ? "增长" : "清理";
  return phaseAligned ? [8, `${moon}与${use}用途同向 +8`] : [-5, `${moon}与${use}用途反向 -5`];
}

/** The Moon's mansion, and how well the moment suits its work by the traditional rules of election. */
export function calculateMansion(sky: MansionSky): LunarMansionReading {
  const longitude = normalize360(Number(sky.moonLongitude));
  const index = mansionIndex(longitude);
  const mansion = MANSIONS[index]!;

  const solarDistance = circularDistance(longitude, Number(sky.sunLongitude));
  const phase = normalize360(Number(sky.phaseAngle));
  // Exactly new (0°) and exactly full (180°) both count as not waxing.
  const waxing = phase > 0 && phase < 180;
  const conditions: Conditions = {
    solarDistance,
    marsOrb: orb(longitude, Number(sky.marsLongitude), HARD),
    saturnOrb: orb(longitude, Number(sky.saturnLongitude), HARD),
    venusOrb: orb(longitude, Number(sky.venusLongitude), SOFT),
    jupiterOrb: orb(longitude, Number(sky.jupiterLongitude), SOFT),
    combust: solarDistance <= COMBUST_WITHIN,
    waxing,
    phaseAligned: mansion.mode === "neutral" || waxing === (mansion.mode === "growth"),
  };

  const rules = [
    sunRule(conditions),
    maleficRule("火星", conditions.marsOrb),
    maleficRule("土星", conditions.saturnOrb),
    beneficRule(conditions),
    phaseRule(mansion.mode, conditions),
  ];
  const sum = rules.reduce((total, [points]) => total + points, 55);
  // The rules can reach 55 - 30 - 12 - 12 - 5 = -4, which the lower bound lifts to 0; the best
  // case is 55 + 15 + 10 + 8 = 88.
  const score = clamp(Math.round(sum), 0, 100);
  return {
    ...mansion,
    index,
    number: index + 1,
    longitude,
    start: index * SPAN,
    end: (index + 1) * SPAN,
    score,
    grade: gradeOf(score),
    reasons: rules.map(([, reason]) => reason),
    conditions,
  };
}
