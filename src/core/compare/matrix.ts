/** Twenty-four fixed pairs of points between two people's charts. */
import { type ComparedPoint, type MatrixPair, RELATIONSHIP_MATRIX_PAIRS } from "../../../content/compare/matrix.ts";
import type { ChartPoint, ChartRecord, ProfileRecord } from "../../contract/chart.ts";
import { closestAspect } from "../archangels/aspects.ts";
import { formatPoint } from "../chart/points.ts";

const ORB = 8;

export interface RelationshipPair extends MatrixPair {
  /** 无主相位 where none lies within the orb. */
  aspect: string;
  orb: number | null;
  score: number;
  tone: "harmony" | "growth" | "neutral";
  firstPoint: string;
  secondPoint: string;
}

type Charted = { chart?: ProfileRecord["chart"] | null };

export function chartPoint(chart: ChartRecord, key: ComparedPoint): ChartPoint | undefined {
  return key === "ascendant" || key === "midheaven" ? chart[key] : chart.planets?.[key];
}

/** The first person's points stand first in every pair; without both charts there are none. */
export function buildRelationshipMatrix(first?: Charted | null, second?: Charted | null): RelationshipPair[] {
  if (!first?.chart || !second?.chart) return [];
  const [one, other] = [first.chart, second.chart];
  return RELATIONSHIP_MATRIX_PAIRS.map((pair) => {
    const firstPoint = chartPoint(one, pair.a);
    const secondPoint = chartPoint(other, pair.b);
    const match = firstPoint && secondPoint ? closestAspect(firstPoint, secondPoint, ORB) : null;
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

export function toneOf(score: number): "harmony" | "growth" {
  return score >= 0 ? "harmony" : "growth";
}
