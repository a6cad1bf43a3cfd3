/** One request to the reading service, from the press of a button to its end. */
import { AI_READING, type AiReadingRequest, type AiReadingResponse } from "../../../contract/assistant.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { holdFocus } from "../../../ui/focus.ts";
import { holdButtons, RESTING, say } from "./dialog-texts.ts";
import { canReadWithZevaved, currentAiRecordKey } from "./ready.ts";
import { assistant } from "./state.ts";

const PATIENCE_MS = 55_000;
const SLOW_MS = 12_000;
const UNREACHED =
  "连接文字服务失败，原文和问题仍然保留。请确认页面服务与网络正常后手动重试；若已有成功结果，会直接取回，不重复生成。";

/** Where each of them tells how far it is. */
const LINES = { activePolish: "fortuneAiStatus", activeQuestion: "zevavedQuestionStatus" } as const;

export interface Errand {
  /** whether anybody still waits for the answer */
  isCurrent(): boolean;
  /** whether it was given up for its length */
  isLate(): boolean;
  ask(request: AiReadingRequest, failed: string): Promise<AiReadingResponse>;
  end(): void;
}

/** Holds the buttons until it ends, or until something newer holds them. */
export function beginErrand(role: keyof typeof LINES, slow: () => void): Errand {
  const handle = new AbortController();
  const { aiRevision } = assistant;
  const recordKey = currentAiRecordKey();
  assistant.availabilitySequence += 1;
  assistant[role] = handle;
  assistant.aiControllers.add(handle);
  const giveBack = holdFocus();
  holdButtons(true);

  const isCurrent = () =>
    assistant[role] === handle &&
    assistant.aiRevision === aiRevision &&
    recordKey === currentAiRecordKey() &&
    canReadWithZevaved(false);
  const timers = [
    setTimeout(() => handle.abort(), PATIENCE_MS),
    setTimeout(() => {
      if (isCurrent()) slow();
    }, SLOW_MS),
  ];
  return {
    isCurrent,
    isLate: () => handle.signal.aborted,
    ask: (request, failed) => ask(request, handle.signal, failed),
    end() {
      for (const timer of timers) clearTimeout(timer);
      assistant.aiControllers.delete(handle);
      if (assistant[role] !== handle) return;
      if (!isCurrent()) say(LINES[role], RESTING[LINES[role]]);
      assistant[role] = null;
      holdButtons(false);
      // The pressed button was disabled, and took the keyboard with it.
      if (document.activeElement === document.body) giveBack();
    },
  };
}

async function ask(request: AiReadingRequest, signal: AbortSignal, failed: string): Promise<AiReadingResponse> {
  const response = await fetch(AI_READING, {
    method: "POST",
    headers: { "Content-Type": "application/json", ...(request.kind !== "question" && { Accept: "application/json" }) },
    body: JSON.stringify(request),
    credentials: "same-origin",
    cache: "no-store",
    signal,
  });
  const answer: AiReadingResponse | null = await response.json().catch(() => null);
  if (!response.ok || answer?.ok !== true) throw new Error(answer?.message || failed);
  return answer;
}

/** The sentence for a failure. Browsers have their own words for a request that never arrived. */
export function zevavedErrorMessage(error: unknown, fallback: string): string {
  const { message } = (error ?? {}) as Partial<Error>;
  const isUnreached = /failed to fetch|networkerror|load failed|fetch failed/i.test(message ?? "");
  return isUnreached ? UNREACHED : sentenceOf(error, fallback);
}
