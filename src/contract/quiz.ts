/** The test of thirty questions and what it finds. */
export interface OccultistQuizData {
  questions: readonly { readonly question: string; readonly options: readonly string[] }[];
  /** By the keys that a result names. */
  results: Readonly<Record<string, { readonly name: string; readonly text: string }>>;
}

export interface OccultistResult {
  scores: Record<string, number>;
  primary: string;
  secondary: string | null;
  /** Keys that share the highest score. */
  tied: string[];
}
