/**
 * The words of an entry until the engine has kept them: those in the form, and those on their way. The dialog may close
 * by a slip, the saving may fail after it has closed, and the tab may not outlive either.
 */
import { keepDraft, readDraft } from "../../../ui/draft.ts";

const WRITING = "practice";
const SENT = "practice-sent";

let underway = false;

/** What a new form begins with. */
export function unsavedTexts(): Record<string, string> {
  const writing = readDraft(WRITING);
  if (underway || Object.keys(writing).length) return writing;
  const failed = readDraft(SENT);
  keepDraft(WRITING, failed);
  keepDraft(SENT);
  return failed;
}

export function keepWriting(texts?: Record<string, string>): void {
  keepDraft(WRITING, texts);
}

export async function send<T>(
  texts: Record<string, string>,
  saving: () => Promise<T>,
  isOpen: () => boolean,
): Promise<T> {
  underway = true;
  keepDraft(SENT, texts);
  keepDraft(WRITING);
  try {
    const answer = await saving();
    keepDraft(SENT);
    return answer;
  } catch (fault) {
    if (isOpen()) {
      keepDraft(WRITING, texts);
      keepDraft(SENT);
    }
    throw fault;
  } finally {
    underway = false;
  }
}
