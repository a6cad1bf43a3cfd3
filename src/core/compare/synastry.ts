/** How well two people's charts go together, as one number, seven numbers and a few plain sentences. */
import { PLANET_LABELS } from "../../../content/chart/planets.ts";
import {
  CATEGORY_LABELS,
  type CategoryKey,
  ELEMENT_SCORES,
  SYNASTRY_PAIRS,
} from "../../../content/compare/synastry.ts";
import {
  GROWTH,
  GUARDIAN_RELATIONS,
  type GuardianRelation,
  HARMONY,
  PLAIN_TALK,
  PRACTICAL,
} from "../../../content/compare/texts.ts";
import type { ChartPoint, ProfileRecord } from "../../contract/chart.ts";
import type { ComparedChart, ComparedPoint } from "../../contract/compare.ts";
import { closestAspect } from "../archangels/aspects.ts";
import { clamp } from "../clamp.ts";
import { chartPoint, toneOf } from "./matrix.ts";

export interface SynastryDetail {
  label: string;
  /** The two points by name, such as 金星 × 火星. */
  pair: string;
  aspect: string;
  orb: number;
  score: number;
  tone: "harmony" | "growth";
}

export interface SynastryCategory {
  key: CategoryKey;
  label: string;
  percent: number;
}

export interface SynastryResult {
  percent: number;
  harmonyText: string;
  growthText: string;
  plainTalk: string;
  practical: string;
  details: SynastryDetail[];
  categories: SynastryCategory[];
  guardianType: GuardianRelation;
  relation: string;
}

/** A person as a comparison sees them. */
export interface Compared {
  chart: ComparedChart;
  /** the letters of the guardian angel's name */
  letters: string;
}

const ORB = 7;
const MOST_DETAILS = 9;
const SUN_WEIGHT = 8;
const MOON_WEIGHT = 10;
/**
 * Stands in when either sign is unknown: nearly neutral, yet its weight still counts.
 */
const UNKNOWN_ELEMENTS = 0.05;
const POINT_NAMES: Record<ComparedPoint, string> = { ...PLANET_LABELS, ascendant: "上升", midheaven: "中天" };

type Recorded = Pick<ProfileRecord, "chart"> & { guardianAngel: Pick<ProfileRecord["guardianAngel"], "k11"> };

/** Two people as the engine keeps them. */
export function compareRecords(first: Recorded, second: Recorded): SynastryResult {
  // Of the guardian angel only the letters in `k11` are passed on. Two records go in and two come
  // out, which is what the assertions below rely on.
  const [one, other] = [first, second].map(({ chart, guardianAngel }) => ({ chart, letters: guardianAngel.k11 }));
  return comparePeople(one!, other!);
}

/** The first person's points stand first in every pair, so the order of the two matters. */
export function comparePeople(first: Compared, second: Compared): SynastryResult {
  // Each score is entered twice, in the overall balance and in that of its category, so both rest
  // on the same evidence.
  const whole = new Balance();
  const parts = new Map((Object.keys(CATEGORY_LABELS) as CategoryKey[]).map((key) => [key, new Balance()]));
  const weigh = (category: CategoryKey, score: number, weight: number) => {
    whole.add(score, weight);
    parts.get(category)!.add(score, weight);
  };

  const details: SynastryDetail[] = [];
  for (const { a, b, label, weight, category, oppositionScore } of SYNASTRY_PAIRS) {
    const match = closestAspect(chartPoint(first.chart, a), chartPoint(second.chart, b), ORB);
    // An opposition may have a score of its own for this pair; without one the general score
    // holds. No aspect scores 0.
    const score = match?.angle === 180 ? (oppositionScore ?? match.score) : (match?.score ?? 0);
    // This must come before the `continue`: a pair without an aspect still adds its weight and
    // draws the result toward 52. A score of 1 and an empty pair, both of weight 10, give 52 + 52
    // × 10 / 20 = 78.
    weigh(category, score, weight);
    if (!match) continue;
    const pair = `${POINT_NAMES[a]} × ${POINT_NAMES[b]}`;
    details.push({ label, pair, aspect: match.name, orb: match.orb, score, tone: toneOf(score) });
  }
  // The elements of the two Suns and the two Moons affect the percentages but never appear among
  // the details.
  weigh("core", elementScore(first.chart.planets?.sun, second.chart.planets?.sun), SUN_WEIGHT);
  weigh("emotion", elementScore(first.chart.planets?.moon, second.chart.planets?.moon), MOON_WEIGHT);

  const percent = whole.percent(52);
  const harmonious = details
    .filter(({ tone }) => tone === "harmony")
    .sort((a, b) => b.score - a.score || a.orb - b.orb);
  // Tense scores are negative, so ascending order puts the hardest first; equal scores are settled
  // by the smaller orb.
  const tense = details.filter(({ tone }) => tone === "growth").sort((a, b) => a.score - b.score || a.orb - b.orb);
  const categories = [...parts].map(([key, part]) => ({ key, label: CATEGORY_LABELS[key], percent: part.percent(48) }));
  // Sorted as a copy, because `sort` works in place and `categories` is returned in the order of
  // the labels. Among equals the earlier label counts as stronger and the later as weaker.
  const ranked = [...categories].sort((a, b) => b.percent - a.percent);
  const guardianType = guardianRelation(first.letters, second.letters, percent);

  // `PLAIN_TALK` is searched from the top and the first threshold reached wins, so its entries
  // must run from high to low and the last must be no higher than 18, the lowest possible
  // percentage. Harmonious details stand before tense ones, so the cut to nine falls on the tense
  // ones first.
  return {
    percent,
    harmonyText: harmonious.length ? HARMONY.some.replace("{list}", listed(harmonious, 3)) : HARMONY.none,
    growthText: tense.length ? GROWTH.some.replace("{list}", listed(tense, 2)) : GROWTH.none,
    plainTalk: PLAIN_TALK.find(({ from }) => percent >= from)!.text.replace("{strongest}", ranked[0]!.label),
    practical: PRACTICAL.replace("{weakest}", ranked.at(-1)!.label),
    details: [...harmonious, ...tense].slice(0, MOST_DETAILS),
    categories,
    guardianType,
    relation: GUARDIAN_RELATIONS[guardianType],
  };
}

/** A weighted mean around 52 per cent, which says neither yes nor no. */
class Balance {
  #sum = 0;
  #weight = 0;

  add(score: number, weight: number): void {
    this.#sum += score * weight;
    this.#weight += weight;
  }

  percent(reach: number): number {
    // `reach` is how far a mean score of 1 moves the result: a mean of 0.5 gives 78 with a reach
    // of 52 and 76 with 48. A balance with no entries divides by 1 and stays at 52.
    return clamp(Math.round(52 + (reach * this.#sum) / Math.max(1, this.#weight)), 18, 95);
  }
}

function elementScore(first?: ChartPoint, second?: ChartPoint): number {
  if (!first || !second) return UNKNOWN_ELEMENTS;
  // Signs of one element are four apart, so the remainder names the element: indexes 0, 4 and 8
  // all give 0. The first person picks the row, the second the column.
  return ELEMENT_SCORES[first.signIndex % 4]![second.signIndex % 4]!;
}

function listed(details: readonly SynastryDetail[], most: number): string {
  return details
    .slice(0, most)
    .map(({ label, aspect }) => `${label}呈${aspect}`)
    .join("、");
}

/** The letters that two guardian names share come first; where they are few, the charts decide. */
function guardianRelation(first: string, second: string, percent: number): GuardianRelation {
  // Sets count a repeated letter once. For `abc` and `bcd` two letters of four are shared, 0.5,
  // which is enough for the first type. Two empty names give 0 and leave the choice to the
  // percentage.
  const [one, other] = [new Set(first), new Set(second)];
  const shared = [...one].filter((letter) => other.has(letter)).length;
  const all = new Set([...one, ...other]).size;
  if (shared / Math.max(1, all) >= 0.35) return "同频守望型";
  return percent >= 65 ? "互补协作型" : "磨合成长型";
}
