/** Whether the assistant may be asked now, and whom an answer is for. */
import type { AppContext } from "../../../contract/engine.ts";
import { locationFingerprint, profileFingerprint } from "../../../core/fortune/natal.ts";
import { published } from "../../../platform/publish.ts";
import type { PageCapture } from "./page.ts";
import { assistant } from "./state.ts";

/** `ZevavedContent` */
export interface PageReader {
  capture(kind: "polish" | "question", question?: string, target?: HTMLElement | null): PageCapture;
  makeDraggable(element: HTMLElement): void;
  reset(profileChanged?: boolean): void;
}

export const pageReader = () => published<PageReader>("ZevavedContent");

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
