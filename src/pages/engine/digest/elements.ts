/** Reading texts back from a part of the page; a part that is not there reads as empty. */
export type Part = ParentNode | null;

export const inPart = (part: Part, id: string) => part?.querySelector<HTMLElement>(`#${id}`) ?? null;

export const textIn = (part: Part, id: string) => inPart(part, id)?.textContent?.trim() ?? "";

/** Each item of a list as one line. */
export function linesIn(part: Part, id: string): string[] {
  const lines = [...(inPart(part, id)?.children ?? [])].map((item) => item.textContent!.replace(/\s+/g, " ").trim());
  return lines.filter(Boolean);
}

/** A record of texts from a table of element ids. */
export function textsIn<K extends string>(part: Part, ids: Readonly<Record<K, string>>): Record<K, string> {
  const texts = Object.entries<string>(ids).map(([key, id]) => [key, textIn(part, id)]);
  return Object.fromEntries(texts) as Record<K, string>;
}
