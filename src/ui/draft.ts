/**
 * What is being written and not yet kept, by the fields' ids. Each tab has its own words and finds them again when a
 * phone has cleared the page away meanwhile. A copy outlives the tab: messengers close theirs at a slip of the finger,
 * and the next one begins where the last one ended.
 */
import { readText, removeText, writeText } from "../platform/storage.ts";

type Texts = Record<string, string>;

const keyOf = (name: string) => `vesperlantium-draft:${name}`;

/** What this page has shown: the words may be another tab's, and are this one's only once somebody writes here. */
const read = new Map<string, string>();

export function readDraft(name: string): Texts {
  const key = keyOf(name);
  try {
    const text = sessionStorage.getItem(key) ?? readText(key) ?? "{}";
    read.set(key, text);
    return JSON.parse(text) as Texts;
  } catch {
    return {};
  }
}

/** Without texts nothing stays behind, except what another tab has written since. */
export function keepDraft(name: string, texts?: Texts): void {
  const key = keyOf(name);
  try {
    const earlier = sessionStorage.getItem(key) ?? read.get(key);
    if (texts) {
      sessionStorage.setItem(key, JSON.stringify(texts));
      writeText(key, JSON.stringify(texts));
    } else {
      sessionStorage.removeItem(key);
      if (readText(key) === earlier) removeText(key);
    }
  } catch {
    // then it lasts as long as the page
  }
}
