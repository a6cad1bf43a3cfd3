/** The test of thirty questions and what it finds. */
export const QUESTION_COUNT = 30;

export type FigureKey =
  | "restorer"
  | "synthesist"
  | "freewalker"
  | "soulmender"
  | "comparatist"
  | "cataloguer"
  | "contemplative"
  | "dreamseer";

export interface OccultistQuizData {
  questions: readonly { readonly question: string; readonly options: readonly string[] }[];
  results: Readonly<Record<FigureKey, { readonly name: string; readonly text: string }>>;
}

export interface OccultistResult {
  readonly scores: Readonly<Record<FigureKey, number>>;
  readonly primary: FigureKey;
  readonly secondary: FigureKey | null;
  /** Keys that share the highest score. */
  readonly tied: readonly FigureKey[];
}
