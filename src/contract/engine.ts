/** The engine page's two doors: `VPL_ENGINE` for the shell, `VesperAppContext` for the page's own modules. */

import type { ChartPlace, ChartRecord, GuardianAngelRecord, PlanetKey, ProfileRecord, PublicUser } from "./chart.ts";
import type { RelationshipPair, RelationshipView } from "./compare.ts";
import type { CycleCityList, CycleInsight, CycleMapView } from "./cycles.ts";
import type { DailyDigest } from "./fortune.ts";
import type { FourWorldsResult } from "./gematria.ts";
import type { GeomancyReadingView } from "./geomancy.ts";
import type { GuardianModuleView } from "./guardian.ts";
import type { HourAngelsView } from "./hours.ts";
import type { EngineJournal } from "./journal.ts";
import type { AstrologyReadingView, AstrologyTopic } from "./natal-reading.ts";
import type { LocationAudit, LocationRecord, RankingCityEntry } from "./places.ts";
import type { PsalmTalismanResult } from "./psalms.ts";
import type { OccultistQuizData, OccultistResult } from "./quiz.ts";
import type { PlanetarySquareView } from "./squares.ts";
import type { EngineTarot } from "./tarot.ts";
import type { EngineVault } from "./vault.ts";

/** The code of an error that a profile would mend. */
export const NO_PROFILE = "NO_PROFILE";

export interface PublicPoint {
  sign: string;
  signIndex: number;
  degree: number;
  minute: number;
  longitude: number;
  label: string;
}

interface PublicGuardian {
  english: string;
  hebrew: string;
  vocalizedName: string;
  chord: string;
  sphere: string;
}

export interface PublicRecord {
  id: string;
  savedAt: number;
  user: PublicUser;
  chart: {
    sun: PublicPoint | null;
    moon: PublicPoint | null;
    ascendant: PublicPoint | null;
    midheaven: PublicPoint | null;
    fortune: PublicPoint | null;
    planets: Record<PlanetKey, PublicPoint>;
    dayNight: "day" | "night";
    location: { id: string; label: string } | null;
  };
  guardianAngel: PublicGuardian | null;
  /** Only on a profile that was calculated but could not be stored. */
  saved?: false;
}

type LocationMatch = Pick<LocationRecord, "id" | "label" | "countryCode">;

export interface LocationCatalogEntry {
  id: string;
  label: string;
  countryCode: string;
  level: string;
}

export interface SavedProfileSummary {
  id: string;
  name: string;
  birthDate: string;
  birthTime: string;
  cityId: string;
  savedAt: number;
}

export interface ProfileInput {
  name: string;
  birthDate: string;
  birthTime: string;
  cityId: string;
}

/** The members that deal with profiles and places; the readings add their own. */
export interface EngineProfiles {
  locations(query?: string, limit?: number): LocationMatch[];
  locationCatalog(): Promise<LocationCatalogEntry[]>;
  savedProfiles(): SavedProfileSummary[];
  restoreProfiles(): PublicRecord[];
  currentProfile(): PublicRecord | null;
  activateProfile(id: string): PublicRecord;
  calculateProfile(input: ProfileInput): Promise<PublicRecord>;
  guardianFull(): GuardianAngelRecord | Record<string, never>;
}

/**
 * `VPL_ENGINE`: everything that other pages may ask of the engine page, in the order in which it is published. Both
 * sides are checked against it.
 */
export interface EngineInterface extends EngineProfiles, EngineJournal, EngineTarot, EngineVault {
  version: 1;
  daily(): Promise<DailyDigest>;
  angelCalendar(): AngelCalendarView;
  hourAngels(): HourAngelsView;
  cycleMapTheme(theme?: string): Promise<CycleMapView>;
  guardianModule(): GuardianModuleView;
  planetarySquares(planet?: string, operation?: string): PlanetarySquareView;
  relationship(firstId: string, secondId: string): RelationshipView;
  psalmTalisman(name: string): PsalmTalismanResult;
  fourWorlds(name: string): Readonly<FourWorldsResult>;
  occultistQuiz(): OccultistQuizData;
  occultistResult(answers: readonly string[]): OccultistResult;
  cycleCities(theme?: string): Promise<CycleCityList>;
  cycleInsight(section?: string): Promise<CycleInsight>;
  astrologyTopics(): Readonly<Record<string, AstrologyTopic>>;
  astrologyReading(input?: { topicId?: string }): AstrologyReadingView;
  geomancy(input?: { seed?: string; question?: string }): GeomancyReadingView;
  practiceCount(): number;
}

/** The status line and the finished markup of the angel calendar. */
export interface AngelCalendarView {
  status: string;
  html: string;
}

/** What the engine page's other modules read; each member looks at the moment of the call. */
export interface AppContext {
  getCurrentRecord(): ProfileRecord | null;
  getObservationLocation(): LocationRecord | null;
  getSavedRecords(): ProfileRecord[];
  getLocationAudit(code: string): LocationAudit;
  getLocationCatalog(): (LocationRecord | RankingCityEntry)[];
  ensureForeignLocations(): Promise<void>;
  ensureAstroRankingCities(): Promise<readonly RankingCityEntry[]>;
  calculateChartAt(date: Date, location: ChartPlace): ChartRecord;
  getRelationshipMatrix(first: ProfileRecord, second: ProfileRecord): RelationshipPair[];
}

export interface AstrologyContext {
  record: ProfileRecord | null;
  /** YYYY-MM-DD at the observation place. */
  dateKey: string;
  /** What is wrong with the current chart; empty for a sound one. */
  issue: string;
}
