/** The hours of a day from sunrise to sunrise, and whose they are. */
import type { PlanetKey, ProfileRecord } from "./chart.ts";
import type { LocationRecord } from "./places.ts";
import type { PlanetaryHour, SkyPlace } from "./sky.ts";

/** One of the 24 hours of a day from sunrise to sunrise, with the names the tables give it. */
export interface HourAngelRow {
  period: "昼" | "夜";
  number: number;
  start: Date;
  end: Date;
  ruler: PlanetKey;
  angel: readonly string[];
  spirit: readonly string[];
}

/** `HourAngels` */
export interface HourAngelsModule {
  render(record: ProfileRecord | null | undefined, location: LocationRecord | null | undefined, now?: Date): void;
  /** Empty where a sunrise or sunset is missing. */
  buildSchedule(
    hours: PlanetaryHour | null | undefined,
    nextHours: PlanetaryHour | null | undefined,
    location: Partial<SkyPlace>,
  ): HourAngelRow[];
  DAY_ANGELS: readonly (readonly string[])[];
  NIGHT_ANGELS: readonly (readonly string[])[];
  DAY_SPIRITS: readonly (readonly string[])[];
  NIGHT_SPIRITS: readonly (readonly string[])[];
  /** Planet, intelligence, spirit. */
  PLANETARY_SPIRITS: readonly (readonly [planet: string, intelligence: string, spirit: string])[];
}

/** The same as the engine hands it to other pages. */
export interface HourAngelsView {
  current: PlanetaryHour | null;
  /** Instants as ISO texts in UTC. */
  rows: (Omit<HourAngelRow, "start" | "end"> & { start: string; end: string })[];
}
