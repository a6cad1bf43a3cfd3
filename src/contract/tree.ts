/** The ten spheres of the tree of life. */
import type { PlanetKey } from "./chart.ts";

export interface SephirahEntry {
  readonly number: number;
  readonly id: string;
  readonly name: string;
  readonly chinese: string;
  readonly hebrew: string;
  readonly symbol: string;
  readonly sphere: string;
  /** The planet whose score gives the percentage; null where several are weighed together. */
  readonly planetKey: PlanetKey | null;
  /** What is mainly weighed where no single planet stands for the sphere. */
  readonly proxy?: readonly string[];
  readonly archangel: string;
  readonly divineName: string;
  readonly divineHebrew: string;
  readonly intention: string;
  readonly meditation: string;
}

/** A sphere with what somebody's chart or name gives it. */
export interface SephirahResonance extends SephirahEntry {
  percent: number;
  /** what the number rests on */
  basis: string;
  role: "strong" | "weak" | "balanced";
}
