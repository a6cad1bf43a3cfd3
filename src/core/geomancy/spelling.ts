/** One spelling for full-width letters, one blank for any white space. */
export const plainQuestion = (question: unknown): string => oneLine(String(question ?? "").normalize("NFKC"));

export const oneLine = (question: unknown): string =>
  String(question ?? "")
    .replace(/\s+/g, " ")
    .trim();
