/** The 28 lunar mansions: the texts kept of each, and what the Moon's mansion says about a moment. */

/** Growth is scored best under a waxing Moon, release under a waning one. */
export type MansionMode = "growth" | "release" | "neutral";

export interface MansionBase {
  name: string;
  variant: string;
  mode: MansionMode;
  /** Today's safe use. */
  practice: string;
}

export interface MansionPassages {
  i4Latin: string;
  i4Zh: string;
  iv9Latin: string;
  iv9Zh: string;
}

export interface MansionRite {
  uses: readonly string[];
  /** Materials, figure, inscription, in the later mansions an election, then incense, prayer, placement. */
  ritual: readonly string[] | null;
  risk: readonly [level: string, categories: readonly string[]];
  missingText?: true;
}

export interface MansionRitual {
  materials: string;
  figure: string;
  inscription: string;
  election: string;
  incense: string;
  prayer: string;
  placement: string;
  disposal: string;
}

export interface SourcePassage {
  type: string;
  chapter: string;
  citation: string;
  original: string;
  translation: string;
  /** Digest of the file that holds the text. */
  verifiedAgainst: string;
  missingText: boolean;
  missingFigure?: boolean;
}

export interface CourseAddendum {
  source: string;
  kind: string;
  title: string;
  risk: string;
  text: string;
}

export interface CourseFigure {
  title: string;
  note: string;
  original: string;
  gold: string;
  width: number;
  height: number;
  originalSha256: string;
  goldSha256: string;
}

export interface LunarMansion extends MansionBase {
  effect: string;
  uses: readonly string[];
  ritual: Readonly<MansionRitual> | null;
  primarySources: readonly [SourcePassage, SourcePassage];
  courseAddenda: readonly CourseAddendum[];
  figures: readonly CourseFigure[];
  risk: { level: string; categories: readonly string[] };
  missingText: boolean;
  missingFigure: boolean;
  historical: string;
  latin: string;
}

/** Ecliptic longitudes in degrees; the phase angle is 0 at new moon and 180 at full moon. */
export interface MansionSky {
  moonLongitude: number;
  sunLongitude: number;
  marsLongitude: number;
  saturnLongitude: number;
  venusLongitude: number;
  jupiterLongitude: number;
  phaseAngle: number;
}

export interface LunarMansionReading extends LunarMansion {
  index: number;
  number: number;
  longitude: number;
  start: number;
  end: number;
  score: number;
  grade: "很强" | "适合" | "一般" | "不建议";
  reasons: string[];
  conditions: {
    solarDistance: number;
    marsOrb: number;
    saturnOrb: number;
    venusOrb: number;
    jupiterOrb: number;
    combust: boolean;
    waxing: boolean;
    phaseAligned: boolean;
  };
}

/** What the card says of a mansion, as texts. */
export type LunarMansionField =
  | "number"
  | "name"
  | "score"
  | "grade"
  | "ritual"
  | "effect"
  | "reasons"
  | "risk"
  | "materials"
  | "figure"
  | "inscription"
  | "election"
  | "incense"
  | "prayer"
  | "placement"
  | "disposal"
  | "uses"
  | "variant";
