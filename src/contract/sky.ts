/** The day's sky as the dashboard computes it, and the two objects through which other modules ask for it. */
import type { PlanetKey, ProfileRecord } from "./chart.ts";
import type { LunarMansionField, LunarMansionReading } from "./mansions.ts";
import type { LocationRecord } from "./places.ts";

/** Sent on the window after each completed calculation; its detail is a `DashboardUpdateDetail`. */
export const DASHBOARD_UPDATED = "vesper-dashboard-updated";

/** As much of a place as the sky above it needs; the offset is in minutes east of UTC. */
export type SkyPlace = Pick<LocationRecord, "latitude" | "longitude" | "timezoneOffsetMinutes">;

/** A longitude as the dashboard writes it: degrees and minutes are cut, never rounded into the next sign. */
export interface SkyPoint {
  longitude: number;
  signIndex: number;
  /** Degrees within the sign, with their fraction. */
  degree: number;
  label: string;
}

export interface MoonPhaseReading {
  /** 0 new, 90 first quarter, 180 full, 270 last quarter. */
  angle: number;
  /** The illuminated part of the disc, 0 to 1. */
  fraction: number;
  name: string;
  waxing: boolean;
}

/** What of a body's rising and setting falls on one civil day. */
export interface RiseSetDay {
  rise: Date | null;
  set: Date | null;
  observer: { latitude: number; longitude: number; height: number };
  /** Local midnight. */
  start: Date;
}

/** One of the 24 unequal hours: twelve from sunrise to sunset, twelve from sunset to sunrise. */
export interface PlanetaryHour {
  ruler: PlanetKey;
  nextRuler: PlanetKey;
  dayRuler: PlanetKey;
  isDay: boolean;
  /** 1–12 by day, 13–24 by night. */
  number: number;
  start: Date;
  end: Date;
  /** Those of the civil day that holds the moment asked for. */
  sunrise: Date;
  sunset: Date;
}

export type MotionLabel = "顺行" | "逆行" | "接近留";

export interface MotionState {
  label: MotionLabel;
  /** Degrees per day, negative when retrograde. */
  speed: number;
}

export interface PlanetState {
  key: PlanetKey;
  point: SkyPoint;
  motion: MotionState;
}

export interface PlanetScore {
  key: PlanetKey;
  name: string;
  /** 0–100 */
  score: number;
  components: { base: number; dignity: number; motion: number; day: number; hour: number; aspects: number };
  reasons: string[];
  uses: readonly string[];
  point: SkyPoint;
  motion: MotionLabel;
}

export interface BestPlanetResult {
  best: PlanetScore;
  ranked: PlanetScore[];
  dayRuler: PlanetKey;
  hourRuler: PlanetKey | null;
}

export interface Aspect {
  readonly angle: number;
  readonly name: string;
}

export type NatalTargetKey = PlanetKey | "ascendant" | "midheaven";

/** One exact aspect of two moving planets, or of a moving planet and a point of a birth chart. */
export interface AspectEvent {
  first: PlanetKey;
  second: NatalTargetKey;
  secondName: string;
  /** Only on a personal event. */
  natalLongitude?: number;
  aspect: Aspect;
  exact: Date;
  exactOrb: number;
  /** The orb at any moment, in milliseconds since 1970. */
  orbAt: (instant: number) => number;
  personal: boolean;
  /** The orb that bounds the window of influence. */
  threshold: number;
  windowStart: Date;
  windowEnd: Date;
  currentOrb: number;
  phase: "入相" | "出相";
  active: boolean;
}

/** The record of one sky that the journal keeps with an entry. Instants are ISO texts in UTC. */
export interface SkySnapshot {
  schemaVersion: 1;
  capturedAt: string;
  profileId: string;
  profileName: string;
  location: {
    id: string;
    label: string;
    latitude: number;
    longitude: number;
    timeZone: string | null;
    timezoneOffsetMinutes: number;
  };
  moon: { phase: string; illuminationPercent: number; sign: string; rise: string | null; set: string | null };
  sun: { rise: string | null; set: string | null };
  /** Rulers by their Chinese names. */
  planetaryHour: { ruler: string; nextRuler: string; start: string; end: string } | null;
  planetStates: {
    planet: PlanetKey;
    longitude: number;
    sign: string;
    motion: MotionLabel;
    speedDegreesPerDay: number;
  }[];
  bestPlanet: { planet: PlanetKey; name: string; score: number; reasons: string[]; ritualUses: string[] };
  lunarMansion: {
    number: number;
    name: string;
    longitude: number;
    score: number;
    grade: string;
    effect: string;
    ritual: string;
    reasons: string[];
  } | null;
  publicAspects: {
    first: PlanetKey;
    second: NatalTargetKey;
    aspect: string;
    exact: string;
    windowStart: string;
    windowEnd: string;
  }[];
  personalAspects: {
    transit: PlanetKey;
    natal: NatalTargetKey;
    aspect: string;
    exact: string;
    windowStart: string;
    windowEnd: string;
  }[];
  calculation: string;
}

/** Everything one calculation found; the snapshot is written from it. */
export interface SkyReading {
  record: ProfileRecord;
  location: LocationRecord;
  now: Date;
  publicEvents: AspectEvent[];
  personalEvents: AspectEvent[];
  phase: MoonPhaseReading;
  hours: PlanetaryHour | null;
  sunEvents: RiseSetDay;
  moonEvents: RiseSetDay;
  planetStates: PlanetState[];
  bestPlanet: BestPlanetResult;
  lunarMansion: LunarMansionReading | null;
}

export interface DashboardUpdateDetail extends SkyReading {
  snapshot: SkySnapshot;
}

/** The dashboard in words. Lists hold each item's label, value and reason in one line. */
export interface DashboardDigest {
  time: string;
  facts: string[];
  reminder: string;
  best: { name: string; score: string; state: string; rulers: string; rituals: string[]; reasons: string };
  lunar: Record<LunarMansionField, string>;
  planets: string[];
  publicEvents: string[];
  personalEvents: string[];
}

/** `VesperDashboard` */
export interface SkyDashboard {
  render(
    record: ProfileRecord | null | undefined,
    location: LocationRecord | null | undefined,
    now?: Date,
  ): Promise<SkySnapshot | null>;
  /** A copy of the last completed calculation's snapshot. */
  getSnapshot(): SkySnapshot | null;
  moonPhase(date: Date | number): MoonPhaseReading;
  /** Null where the Sun does not rise or set. */
  planetaryHours(date: Date | number, location: SkyPlace): PlanetaryHour | null;
  scanAspectEvents(record: ProfileRecord | null, now: Date | number, personal: boolean): AspectEvent[];
  bestPlanetForDay(
    planetStates: readonly PlanetState[],
    publicEvents: readonly AspectEvent[],
    hours: PlanetaryHour | null,
    now: Date | number,
    offsetMinutes: number,
  ): BestPlanetResult;
  zodiacPoint(value: number): SkyPoint;
  /** 6月21日 12:00, or 12:00 alone; a dash for what is no moment. */
  formatZoned(date: Date | null | undefined, offsetMinutes: number, includeDate?: boolean): string;
}
