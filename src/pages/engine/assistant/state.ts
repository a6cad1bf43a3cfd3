/** What the assistant knows at this moment: the day without name or place, what is under way, and what was asked about. */
import type { AiReadingContext } from "../../../contract/fortune.ts";
import { published } from "../../../platform/publish.ts";
import type { DayReading } from "../fortune/fields.ts";
import { clearAnswers, holdButtons, RESTING, say } from "./dialog-texts.ts";
import { privacy } from "./people.ts";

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
  /** Everything that is under way, to be broken off. */
  aiControllers: new Set<AbortController>(),
  /** The one request for a reading, and the one question: they hold the buttons. */
  activePolish: null as AbortController | null,
  activeQuestion: null as AbortController | null,
  /** Rises with each probe and each request: an older probe has nothing more to say. */
  availabilitySequence: 0,
  /** The result or the book's page that the next question is about. */
  zevavedTarget: null as HTMLElement | null,
};

/** Drops what was asked and answered. What somebody has typed goes only with the person whom it was about. */
export function invalidateZevaved(profileChanged = false): void {
  assistant.aiRevision += 1;
  if (assistant.activePolish) say("fortuneAiStatus", RESTING.fortuneAiStatus);
  for (const handle of assistant.aiControllers) handle.abort();
  assistant.aiControllers.clear();
  assistant.aiInputKey = "";
  assistant.aiContext = assistant.anonymousReading = assistant.aiPolishedReading = null;
  assistant.activePolish = assistant.activeQuestion = null;
  published<{ reset(profileChanged?: boolean): void }>("ZevavedContent")?.reset(profileChanged);
  clearAnswers(profileChanged);
  holdButtons(false);
}

/** Takes over a rendered day. True when rewritten paragraphs still belong to it. */
export function handOver(reading: DayReading, context: AiReadingContext): boolean {
  const hide = privacy();
  const anonymous = Object.fromEntries(
    Object.entries(reading).map(([field, text]) => [field, hide(text)]),
  ) as DayReading;
  const inputKey = JSON.stringify([anonymous, context]);
  const changed = inputKey !== assistant.aiInputKey;
  if (changed && assistant.aiInputKey) invalidateZevaved();
  Object.assign(assistant, { anonymousReading: anonymous, aiContext: context, aiInputKey: inputKey });
  if (changed) say("fortuneAiStatus", RESTING.fortuneAiStatus);
  return !changed && assistant.aiPolishedReading !== null;
}
