/** Two people's charts side by side. */
import type { ChartPoint, PlanetKey, PublicUser } from "./chart.ts";

/** A point of a chart that two people's charts are compared by. */
export type ComparedPoint = PlanetKey | "ascendant" | "midheaven";

/** As much of a chart as a comparison reads; where a point is missing, nothing is compared. */
export interface ComparedChart {
  readonly ascendant?: ChartPoint | null;
  readonly midheaven?: ChartPoint | null;
  readonly planets?: Readonly<Partial<Record<PlanetKey, ChartPoint>>>;
}

export interface MatrixPair {
  /** The first person's point. */
  readonly a: ComparedPoint;
  /** The second person's. */
  readonly b: ComparedPoint;
  readonly label: string;
  readonly topic: string;
}

export interface RelationshipPair extends MatrixPair {
  /** 无主相位 where none lies within the orb. */
  aspect: string;
  orb: number | null;
  score: number;
  tone: "harmony" | "growth" | "neutral";
  firstPoint: string;
  secondPoint: string;
}

/** The comparison as the engine hands it to other pages. */
export interface RelationshipView {
  first: PublicUser;
  second: PublicUser;
  pairs: RelationshipPair[];
}
