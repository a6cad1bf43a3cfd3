/** Magic squares, what is built and drawn on them, and the object that calculates it: `PlanetaryIntentionCore`. */
import type { PlanetKey } from "./chart.ts";

export type SquareOperation =
  | "identity"
  | "rotate90"
  | "rotate180"
  | "rotate270"
  | "reflect-horizontal"
  | "reflect-vertical"
  | "reflect-main-diagonal"
  | "reflect-anti-diagonal";

/** Rows of numbers, from the top. */
export type Square = readonly (readonly number[])[];

/** Row and column, both counted from 0 at the top left. */
export type Cell = [row: number, column: number];

/** A planet's magic square as the engine hands it to other pages. */
export interface PlanetarySquareView {
  planet: PlanetKey;
  nameZh: string;
  /** Rows of numbers, turned or mirrored as was asked. */
  square: number[][];
  operations: readonly SquareOperation[];
}

export interface SquareValidation {
  valid: boolean;
  /** every number from 1 to n² stands there once */
  permutation: boolean;
  rows: number[];
  columns: number[];
  /** from the top left first, then from the top right */
  diagonals: number[];
  total: number;
  magicConstant: number;
  grandTotal: number;
}

export interface UserNotes {
  readonly purpose: string;
  readonly principle: string;
  readonly boundary: string;
}

/** How firmly a method stands on its sources. */
type SourceMode = "traditional" | "insufficient_specification" | "author_hypothesis" | "modern_generalization";

export type CourseMethod = CourseMethodResult["method"];

export interface CourseCatalogEntry {
  readonly id: CourseMethod;
  readonly status: "available" | "fixed_reconstruction_only" | "modern_generalization";
  readonly label: string;
  readonly sourceMode: SourceMode;
}

/** Members keep the order in which a record is shown and saved. */
interface MethodResult<Method extends string> {
  schemaVersion: 1;
  algorithmVersion: string;
  method: Method;
  sourceMode: SourceMode;
  userNotes: UserNotes;
}

export type SquareNotation = "arabic" | "hebrew";

interface SquareResult<Method extends string> extends MethodResult<Method> {
  planet: PlanetKey;
  planetZh: string;
  operation: SquareOperation;
  square: number[][];
  notation: SquareNotation;
  /** the same square as it is read in the notation */
  displaySquare: (number | string)[][];
  validation: SquareValidation;
}

export type NumericSquareResult = SquareResult<"numeric-square">;

export interface KnightQueenStep {
  value: number;
  coordinate: Cell;
  move: "start" | "knight" | "queen";
}

export interface DiamondPlacement {
  value: number;
  diamondCoordinate: Cell;
  targetCoordinate: Cell;
}

export interface DiamondReflection {
  diamondOrder: number;
  placements: DiamondPlacement[];
  /** those that stood outside the square and were moved in */
  reflections: DiamondPlacement[];
}

export interface WritingPass {
  readonly name: string;
  /** each the values it runs through */
  readonly strokes: readonly (readonly number[])[];
}

interface ConstructionDetails {
  "knight-queen-and-diamond": { knightQueenSteps: KnightQueenStep[]; diamondReflection: DiamondReflection };
  "doubly-even-complement-mask": {
    directionalForwardGrid: number[][];
    diagonalMaskCoordinates: Cell[];
    complementRule: string;
  };
  "solar-five-pass": { passes: readonly WritingPass[] };
}

export type ConstructionFamily = keyof ConstructionDetails;

/** How a square is built; `displayStep` is null when all of it is wanted. */
export type Construction = {
  [Family in ConstructionFamily]: {
    family: Family;
    displayStep: number | null;
    details: ConstructionDetails[Family];
  };
}[ConstructionFamily];

export type ConstructionResult = SquareResult<"square-construction"> & Construction;

export interface NamePathResult extends SquareResult<"hebrew-name-sigil"> {
  /** one of the two, as it was given */
  input: { hebrew: string | null; numericValues: number[] | null };
  trace: {
    fullValues: number[];
    reducedValues: number[];
    coordinatesZeroBasedTopLeft: Cell[];
    consecutiveRepeatIndices: number[];
    drawingNote: string;
  };
}

export interface SealResult extends SquareResult<"planetary-seal-construction"> {
  constructionAvailable: boolean;
  facsimileAvailable: false;
  fidelity: string;
  details: Readonly<Record<string, unknown>>;
}

export type SatorMode = "original" | "inverse" | "both";
export type LetterSquare = string[][];

export interface SatorResult extends MethodResult<"sator-fixed-comparison"> {
  mode: SatorMode;
  matrices: { original?: LetterSquare; inverse?: LetterSquare };
  observations: { reproducible: string[]; authorHypothesis: string };
}

/** A cell that is not written yet is null. */
export type LetterStage = (string | null)[][];

export interface TalismanResult extends MethodResult<"five-letter-talisman"> {
  input: { wordOne: string; wordTwo: string; fillers: string[] };
  stages: { wordOneX: LetterStage; wordTwoCross: LetterStage; final: LetterStage };
}

export type CourseMethodResult =
  NumericSquareResult | ConstructionResult | NamePathResult | SealResult | SatorResult | TalismanResult;

/** A planet as a wish is given to it. */
export interface PlanetProfile {
  readonly zh: string;
  readonly angel: string;
  readonly angelZh: string;
  readonly purpose: string;
  /** words of a wish, with their weights */
  readonly keywords: Readonly<Record<string, number>>;
}

export interface IntentionInput {
  originalText: string;
  /** the wish that is used from here on: one that would bind somebody else is made mutual */
  effectiveText: string;
  rewriteApplied: boolean;
  rewriteReason: string;
}

export interface PlanetScore {
  planet: PlanetKey;
  planetZh: string;
  score: number;
  matches: { keyword: string; weight: number }[];
}

export interface IntentionClassification {
  selectedPlanet: PlanetKey | null;
  selectionMode: "explicit_override" | "keyword_score" | "needs_planet_selection";
  ambiguous: boolean;
  /** by how much the selected planet leads; below 0 when people chose another than the words suggest */
  confidenceMargin: number;
  ranking: PlanetScore[];
}

export interface IntentionToken {
  /** from 1 */
  index: number;
  character: string;
  codepoint: string;
  state: number;
  cellValue: number;
}

export type PlacedToken = IntentionToken & { coordinate: Cell };

export interface ControlPoint {
  role: string;
  /** null for the middle of an even square, where no number stands */
  cellValue: number | null;
  coordinate: Cell;
  /** the first and the last of the wish's tokens that were folded into it */
  sourceTokenRange?: [first: number, last: number];
}

export interface IntentionSigil {
  schemaVersion: 1;
  algorithmVersion: string;
  sourceMode: "modern_application";
  input: IntentionInput;
  classification: IntentionClassification;
  planet: {
    id: PlanetKey;
    nameZh: string;
    order: number;
    square: number[][];
    validation: SquareValidation;
    magicConstant: number;
    grandTotal: number;
  };
  angel: { label: string; labelZh: string; source: string };
  encoding: { method: string; note: string; angelSeed: number; wishSeed: number };
  displaySigil: { projectionVersion: string; controlPoints: ControlPoint[] };
  layers: { angelAnchor: { tokens: PlacedToken[] }; wish: { tokens: PlacedToken[] } };
  notes: { purpose: string; principle: string; disclaimer: string };
}

/** `PlanetaryIntentionCore` */
export interface SquaresModule {
  SCHEMA_VERSION: 1;
  ALGORITHM_VERSION: string;
  PROJECTION_VERSION: string;
  COURSE_ALGORITHM_VERSION: string;
  PLANET_ORDER: readonly PlanetKey[];
  PLANET_ZH: Readonly<Record<PlanetKey, string>>;
  PROFILES: Readonly<Record<PlanetKey, PlanetProfile>>;
  SQUARES: Readonly<Record<PlanetKey, Square>>;
  OPERATIONS: readonly SquareOperation[];
  COURSE_SOURCES: readonly string[];
  COURSE_CATALOG: readonly CourseCatalogEntry[];
  HEBREW_VALUES: Readonly<Record<string, number>>;
  verifySquare(square: Square): SquareValidation;
  transformSquare(square: Square, operation?: string): number[][];
  squareData(planet: string, operation?: string, notation?: string): NumericSquareResult;
  constructionData(planet: string, displayStep?: string | number | null): ConstructionResult;
  nameSigilData(planet: string, hebrew?: string | null, values?: string | null, operation?: string): NamePathResult;
  sealData(planet: string): SealResult;
  satorData(mode?: string): SatorResult;
  letterTalismanData(wordOne: string, wordTwo: string, fillers?: string): TalismanResult;
  consentNormalize(text: string): IntentionInput;
  classify(text: string, override?: string): IntentionClassification;
  encodeText(text: string, maximum: number, seed: number): { tokens: IntentionToken[]; terminalState: number };
  generate(text: string, override?: string): IntentionSigil;
}
