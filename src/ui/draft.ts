/**
 * What is being written and not yet kept, by the fields' ids. It lies in the tab's own storage and goes with the tab:
 * phones clear away pages that nobody looks at for a while, and bring them back empty.
 */

type Texts = Record<string, string>;

const keyOf = (name: string) => `vesperlantium-draft:${name}`;

export function readDraft(name: string): Texts {
  try {
    return JSON.parse(sessionStorage.getItem(keyOf(name)) ?? "{}") as Texts;
  } catch {
    return {};
  }
}

/** Without texts nothing stays behind. */
export function keepDraft(name: string, texts?: Texts): void {
  try {
    if (texts) sessionStorage.setItem(keyOf(name), JSON.stringify(texts));
    else sessionStorage.removeItem(keyOf(name));
  } catch {
    // then it lasts as long as the page
  }
}
