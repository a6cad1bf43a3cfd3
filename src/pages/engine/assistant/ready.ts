/** Whether the assistant may be asked now, and whom an answer is for. */
import type { AppContext } from "../../../contract/engine.ts";
import { locationFingerprint, profileFingerprint } from "../../../core/fortune/natal.ts";
import { published } from "../../../platform/publish.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { type Line, say } from "./dialog-texts.ts";
import type { PageCapture } from "./page.ts";
import { assistant } from "./state.ts";

/** `ZevavedContent` */
export interface PageReader {
  capture(kind: "polish" | "question", question?: string, target?: HTMLElement | null): PageCapture;
  makeDraggable(element: HTMLElement): void;
  reset(profileChanged?: boolean): void;
}

export const pageReader = () => published<PageReader>("ZevavedContent");

/** Reads what a request would take along, and says what that is. A refusal goes to the line that waits for the answer. */
export function readPage(
  line: Line,
  ...wanted: Parameters<PageReader["capture"]>
): { capture: PageCapture | undefined } | null {
  try {
    const capture = pageReader()?.capture(...wanted);
    if (capture) say("zevavedScope", capture.description);
    return { capture };
  } catch (refusal) {
    say(line, sentenceOf(refusal, "这一页暂时读不了，请刷新后再试。"), line !== "zevavedScope");
    return null;
  }
}

export function canReadWithZevaved(requireVisible = true): boolean {
  const { profilePending, aiContext, anonymousReading } = assistant;
  const hasWords = Boolean(pageReader() || (aiContext && anonymousReading));
  const isVisible = !requireVisible || !document.hidden;
  return !profilePending && hasWords && isVisible && !document.body.classList.contains("cover-open");
}

/** Person and place for whom something was asked; their answer suits nobody else. */
export function currentAiRecordKey(): string {
  const context = published<AppContext>("VesperAppContext");
  const record = context?.getCurrentRecord();
  if (!record) return "";
  try {
    const place = locationFingerprint(context?.getObservationLocation() ?? {});
    return [record.id ?? "", profileFingerprint(record), place].join("|");
  } catch {
    return "invalid-profile";
  }
}
