/** Texts of a reading are measured in code points and cut at their own punctuation. */

export const charLength = (value: unknown): number => [...String(value ?? "")].length;

/** The whole text, or its beginning with a full stop. */
export function clipChars(text: string, maximum: number): string {
  if (charLength(text) <= maximum) return text;
  const cut = [...text].slice(0, maximum - 1).join("");
  return `${cut.replace(/[，、；：]$/u, "")}。`;
}

/** As many whole sentences from the start as fit. */
export function takeSentences(text: string, maximum: number): string {
  let taken = "";
  for (const sentence of text.match(/[^。！？；]+[。！？；]?/gu) ?? []) {
    if (charLength(taken + sentence) > maximum) break;
    taken += sentence;
  }
  return taken || clipChars(text, maximum);
}
