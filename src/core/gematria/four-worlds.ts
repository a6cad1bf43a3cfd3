/** A Hebrew name weighed in the four worlds: one number for each, and how evenly they stand. */
import { RISK_LEVELS, SCORE_LEVELS } from "../../../content/gematria/levels.ts";
import type { FourWorldsResult, RiskLevel, ScoreLevel, WorldKey } from "../../contract/gematria.ts";
import { clamp } from "../clamp.ts";
import { freezeDeep } from "../freeze.ts";
import { atbashWords, digitalRoot, hebrewWords, SIDURI_VALUES, STANDARD_VALUES, sumGadol, sumWords } from "./name.ts";

/**
 * Weighs one name four ways and scores how evenly the four results stand. Arrays run in the order
 * of this list, and entry n of DESCENTS compares world n with world n + 1, so positions must stay
 * in step. Raw values become percentages of the largest value possible for the same word lengths,
 * gaps between neighbours lower the score of the worlds they touch, and the mean of those scores
 * decides the overall rating and risk.
 */
const WORLDS: readonly WorldKey[] = ["atziluth", "beriah", "yetzirah", "assiah"];
/** The steps from each world down to the next. */
const DESCENTS = [
  { key: "delta12", label: "Δ₁₂", meaning: "原型界 → 创造界", reverse: "S1＜S2" },
  { key: "delta23", label: "Δ₂₃", meaning: "创造界 → 形成界", reverse: "S2＜S3" },
  { key: "delta34", label: "Δ₃₄", meaning: "形成界 → 物质界", reverse: "S3＜S4" },
];

export function calculateFourWorlds(input: unknown): Readonly<FourWorldsResult> {
  const words = hebrewWords(input);
  if (!words.length) throw new Error("请输入至少一个有效的希伯来字母");
  const atbash = atbashWords(words);
  const atbashStandardTotal = sumWords(atbash, STANDARD_VALUES);
  // The last value is reduced to one digit: an Atbash total of 400 gives (399 % 9) + 1 = 4.
  const values = [
    sumWords(words, STANDARD_VALUES),
    sumGadol(words),
    sumWords(words, SIDURI_VALUES),
    digitalRoot(atbashStandardTotal),
  ];
  const maximums = maximumsFor(words);
  const normalizedValues = values.map((value, world) => clampPercent((value / maximums[world]) * 100));
  const differences = DESCENTS.map(({ key, label, meaning }, step) => ({
    key,
    label,
    value: Math.abs(values[step] - values[step + 1]),
    meaning,
  }));
  const normalizedDifferences = DESCENTS.map((_, step) =>
    Math.abs(normalizedValues[step] - normalizedValues[step + 1]),
  );
  // A reverse flow is judged on the raw values, not the percentages, and equal values do not count
  // as one.
  const reversed = DESCENTS.map((_, step) => values[step] < values[step + 1]);
  const worldScores = WORLDS.map((key, world) => {
    // A world borders on the steps above and below it; the first and the last have one only.
    const bordering = normalizedDifferences.slice(Math.max(0, world - 1), world + 1);
    const penalty = reversed[world - 1] || reversed[world] ? 5 : 0;
    // With gaps of 10, 30 and 20, the second world scores 100 - (10 + 30) / 2 = 80, or 75 with a
    // reversed step; the penalty is still 5 when both its steps are reversed.
    const score = clampPercent(Math.round(100 - mean(bordering) - penalty));
    return { key, score, rating: scoreLevelFor(score) };
  });
  const overallScore = clampPercent(Math.round(mean(worldScores.map(({ score }) => score))));
  const [s1, s2, s3, s4] = values;
  // On a tie the earlier world is taken. Ratings and risk are the tables' own entries, not copies,
  // so they end up frozen with the result.
  return freezeDeep({
    name: words.join(" "),
    atbash: atbash.join(" "),
    atbashStandardTotal,
    s1,
    s2,
    s3,
    s4,
    values,
    maximums,
    normalizedValues,
    differences,
    normalizedDifferences,
    reverseFlows: DESCENTS.filter((_, step) => reversed[step]).map(({ reverse }) => reverse),
    hasReverseFlow: reversed.includes(true),
    worldScores,
    overallScore,
    overallRating: scoreLevelFor(overallScore),
    bestWorld: worldScores.reduce((best, world) => (world.score > best.score ? world : best)),
    weakestWorld: worldScores.reduce((weakest, world) => (world.score < weakest.score ? world : weakest)),
    maxDifference: Math.max(...differences.map(({ value }) => value)),
    standardDeviation: deviation(values),
    normalizedStandardDeviation: deviation(normalizedValues),
    risk: riskForScore(overallScore),
  });
}

export function scoreLevelFor(score: number): ScoreLevel {
  // The last level whose minimum is reached wins, so SCORE_LEVELS must rise by min; a score below
  // them all gets the first.
  return SCORE_LEVELS.findLast(({ min }) => score >= min) ?? SCORE_LEVELS[0];
}

function riskForScore(score: number): RiskLevel {
  const key = score >= 78 ? "low" : score >= 55 ? "medium" : "high";
  return RISK_LEVELS.find((level) => level.key === key)!;
}

/** The largest values that a name with words of these lengths could reach. */
function maximumsFor(words: readonly string[]): number[] {
  const letters = words.join("").length;
  // A lone letter can reach 900; a longer word has two edges at 900 and inner letters at 400.
  // Lengths 3 and 1 give 2200 + 900 = 3100, beside 4 * 400 = 1600 and 4 * 22 = 88.
  const gadol = words.map(({ length }) => (length === 1 ? 900 : 1800 + 400 * (length - 2)));
  return [letters * 400, gadol.reduce((sum, value) => sum + value, 0), letters * 22, 9];
}

function clampPercent(value: number): number {
  return clamp(value, 0, 100);
}

function mean(values: readonly number[]): number {
  return values.reduce((sum, value) => sum + value, 0) / values.length;
}

function deviation(values: readonly number[]): number {
  const middle = mean(values);
  return Math.sqrt(mean(values.map((value) => (value - middle) ** 2)));
}
