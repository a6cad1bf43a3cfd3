/** What the page keeps ready for a reading service: the day without name or place, and whether it still holds. */
import type { AiReadingContext } from "../../../contract/fortune.ts";
import { published } from "../../../platform/publish.ts";
import { find } from "../frame/elements.ts";
import type { DayReading } from "./fields.ts";

const RESTING_NOTE = "目前显示程序原来的解读。点击“我要详细解读”后，才会润色并替换对应段落。";

export const assistant = {
  /** Rises with each invalidation: an answer that was asked for under another number is dropped. */
  aiRevision: 0,
  /** Person, place and date of the last render. */
  aiKey: "",
  /** The last anonymous reading and context as one text. */
  aiInputKey: "",
  aiContext: null as AiReadingContext | null,
  anonymousReading: null as DayReading | null,
  /** The paragraphs as the service rewrote them. */
  aiPolishedReading: null as DayReading | null,
  /** Another person is about to be shown, and their day is not here yet. */
  profilePending: false,
};

/** Drops what was asked and answered. The page reader must know when the texts it has seen are another person's. */
export function invalidateZevaved(profileChanged = false): void {
  assistant.aiRevision += 1;
  assistant.aiInputKey = "";
  assistant.aiContext = assistant.anonymousReading = assistant.aiPolishedReading = null;
  published<{ reset(profileChanged?: boolean): void }>("ZevavedContent")?.reset(profileChanged);
}

/** Takes over a rendered day. True when rewritten paragraphs still belong to it. */
export function handOver(reading: DayReading, names: readonly string[], context: AiReadingContext): boolean {
  const anonymous = withoutNames(reading, names);
  const inputKey = JSON.stringify([anonymous, context]);
  const changed = inputKey !== assistant.aiInputKey;
  if (changed && assistant.aiInputKey) invalidateZevaved();
  Object.assign(assistant, { anonymousReading: anonymous, aiContext: context, aiInputKey: inputKey });
  if (changed) {
    const note = find("fortuneAiStatus");
    note?.replaceChildren(RESTING_NOTE);
    note?.classList.remove("is-error");
  }
  return !changed && assistant.aiPolishedReading !== null;
}

/** The longer name goes first: the shorter may be a part of it. */
function withoutNames(reading: DayReading, names: readonly string[]): DayReading {
  const hidden = names.filter(Boolean).sort((a, b) => b.length - a.length);
  const anonymous = (text: string) => hidden.reduce((rest, name) => rest.replaceAll(name, "当前档案"), text);
  return Object.fromEntries(Object.entries(reading).map(([key, text]) => [key, anonymous(text)])) as DayReading;
}
