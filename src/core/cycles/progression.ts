/** The secondary progression: each day after the birth stands for one year of life. */
import type { ChartPlace, ChartRecord, PlanetKey, ProfileRecord } from "../../contract/chart.ts";
import type { Instant } from "../astronomy.ts";
import { type AspectMatch, closestMajorAspect } from "./aspects.ts";
import { houseOf } from "./houses.ts";
import { yearsBetween } from "./years.ts";

/** Casts the chart of any moment at any place. */
export type CastChart = (date: Date, place: ChartPlace) => ChartRecord;

/** A planet of the progressed chart in aspect with one of the birth chart. */
export type ProgressionContact = AspectMatch & { movingKey: PlanetKey; natalKey: PlanetKey };

export interface ProgressionResult {
  elapsedYears: number;
  progressedDate: Date;
  chart: ChartRecord;
  /** Where the progressed Moon stands in the progressed chart. */
  moonHouse: number | null;
  /** The closest five within two degrees. */
  contacts: ProgressionContact[];
}

const DAY_MS = 86_400_000;
const ORB = 2;
const MOST_CONTACTS = 5;

export function secondaryProgression(
  { chart: natal }: ProfileRecord,
  target: Instant,
  castChart?: CastChart,
): ProgressionResult | null {
  const birthMs = Date.parse(natal?.utc);
  const elapsedYears = yearsBetween(birthMs, target);
  if (Number.isNaN(elapsedYears) || typeof castChart !== "function") return null;
  const progressedDate = new Date(birthMs + elapsedYears * DAY_MS);
  const chart = castChart(progressedDate, natal.location);
  const contacts = planets(chart).flatMap(([movingKey, moving]) =>
    planets(natal).flatMap(([natalKey, point]) => {
      const match = closestMajorAspect(moving.longitude, point.longitude, ORB);
      return match ? [{ movingKey, natalKey, ...match }] : [];
    }),
  );
  return {
    elapsedYears,
    progressedDate,
    chart,
    moonHouse: houseOf(chart.moon ?? chart.planets.moon, chart.ascendant ?? natal.ascendant),
    contacts: contacts.sort((a, b) => a.orb - b.orb).slice(0, MOST_CONTACTS),
  };
}

function planets({ planets }: ChartRecord) {
  return Object.entries(planets) as [PlanetKey, ChartRecord["planets"][PlanetKey]][];
}
