/** What a birth chart, a guardian angel name and a profile look like, for every page that reads them. */
import type { LocationRecord } from "./places.ts";

export type PlanetKey = "sun" | "moon" | "mercury" | "venus" | "mars" | "jupiter" | "saturn";
export type BodyKey = PlanetKey | "uranus" | "neptune" | "pluto";

export interface ChartPoint {
  /** Ecliptic longitude of date in degrees, 0 ≤ value < 360, never rounded. */
  longitude: number;
  /** Sign, degree and minute describe the longitude rounded to the nearest arc minute. */
  signIndex: number;
  degree: number;
  minute: number;
}

export interface MovingPoint extends ChartPoint {
  /** Degrees per day, negative when retrograde. */
  speed: number;
}

export interface DerivedPoint extends ChartPoint {
  model: string;
}

/** As much of a place as a chart needs. */
export type ChartPlace = Pick<LocationRecord, "id" | "label" | "latitude" | "longitude"> &
  Partial<Pick<LocationRecord, "countryCode" | "timeZone" | "timezoneOffsetMinutes">>;

/** The place as the chart keeps it, with the offset in force at the birth. */
export interface ChartLocation {
  id: string;
  label: string;
  latitude: number;
  longitude: number;
  countryCode: string;
  timeZone: string;
  timezoneOffsetMinutes: number;
}

/** A UTC instant; one resolved through a time zone also carries what the zone said. */
export type BirthInstant = Date & { timezoneOffsetMinutes?: number; dstAmbiguous?: boolean };

export interface PrenatalLunation {
  type: "new" | "full";
  date: Date;
  position: ChartPoint;
}

export interface ChartRecord {
  utc: string;
  location: ChartLocation;
  julianDay: number;
  localSiderealDegrees: number;
  obliquity: number;
  dayNight: "day" | "night";
  sunAltitude: number;
  ascendant: ChartPoint;
  midheaven: ChartPoint;
  sun: MovingPoint;
  moon: MovingPoint;
  fortune: ChartPoint;
  prenatalLunation: PrenatalLunation;
  planets: Record<PlanetKey, MovingPoint>;
  guardianPoints: {
    uranus: MovingPoint;
    neptune: MovingPoint;
    pluto: MovingPoint;
    earth: DerivedPoint;
    northNode: DerivedPoint;
    southNode: DerivedPoint;
  };
}

export interface GuardianLetter {
  code: string;
  name: string;
  glyph: string;
  value: number;
}

export interface GuardianDegreeLookup {
  key: string;
  longitude: number;
  circleDegrees: number;
  signIndex: number;
  sign: string;
  degree: number;
  genius: GuardianLetter;
  demon: GuardianLetter;
}

export type GuardianPointKey = "prenatal" | "fortune" | "ascendant" | "moon" | "sun";

/** A point of the rose cross, on a drawing space of 1000 × 1000. */
export type RosePoint = readonly [x: number, y: number];

export interface GuardianAngelRecord {
  source: string;
  sheet: "DayTime" | "NightTime";
  points: { key: GuardianPointKey; lookup: GuardianDegreeLookup }[];
  k11: string;
  k12: number;
  english: string;
  vocalizedName: string;
  tableHebrewLetters: string;
  traditionalHebrewLetters: string;
  sigil: {
    sourceText: string;
    traceText: string;
    traceGlyphs: string[];
    roseNumbers: number[];
    traceIds: number[];
    coordinates: RosePoint[];
  };
}

export interface ProfileUser {
  name: string;
  birthDate: string;
  birthTime: string;
  cityId: string;
  cityLabel: string;
  observationCityId: string;
}

/** What other pages learn of a person. */
export type PublicUser = Omit<ProfileUser, "observationCityId">;

export interface ProfileRecord {
  id: string;
  savedAt: number;
  user: ProfileUser;
  chart: ChartRecord;
  guardianAngel: GuardianAngelRecord;
}
