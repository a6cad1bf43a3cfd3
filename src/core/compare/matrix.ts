/** Twenty-four fixed pairs of points between two people's charts. */
import { RELATIONSHIP_MATRIX_PAIRS } from "../../../content/compare/matrix.ts";
import type { ChartPoint } from "../../contract/chart.ts";
import type { ComparedChart, ComparedPoint, RelationshipPair } from "../../contract/compare.ts";
import { closestAspect } from "../archangels/aspects.ts";
import { formatPoint } from "../chart/points.ts";

const ORB = 8;

type Charted = { chart?: ComparedChart | null };

/**
 * The two angles sit on the chart itself and the other points under `planets`; where that is
 * missing the result is undefined.
 */
export function chartPoint(chart: ComparedChart, key: ComparedPoint): ChartPoint | null | undefined {
  return key === "ascendant" || key === "midheaven" ? chart[key] : chart.planets?.[key];
}

/** The first person's points stand first in every pair; without both charts there are none. */
export function buildRelationshipMatrix(first?: Charted | null, second?: Charted | null): RelationshipPair[] {
  if (!first?.chart || !second?.chart) return [];
  const [one, other] = [first.chart, second.chart];
  // Every pair gives a row, with or without an aspect, so the rows keep the order and number of
  // the fixed list.
  return RELATIONSHIP_MATRIX_PAIRS.map((pair) => {
    const [firstPoint, secondPoint] = [chartPoint(one, pair.a), chartPoint(other, pair.b)];
    const match = closestAspect(firstPoint, secondPoint, ORB);
    // Without a match `orb` stays empty and is not 0, since 0 means an exact aspect. A match is
    // rounded to two decimals: 3.14159 becomes 3.14.
    return {
      ...pair,
      aspect: match?.name ?? "无主相位",
      orb: match && Math.round(match.orb * 100) / 100,
      score: match?.score ?? 0,
      tone: match ? toneOf(match.score) : "neutral",
      firstPoint: formatPoint(firstPoint),
      secondPoint: formatPoint(secondPoint),
    };
  });
}

/**
 * A score of 0 counts as harmony, so callers must deal with a missing aspect before they ask.
 */
export function toneOf(score: number): "harmony" | "growth" {
  return score >= 0 ? "harmony" : "growth";
}
