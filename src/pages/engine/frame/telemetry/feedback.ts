/** The problem report: what was typed stays until the server has it. */
import { ASSET_VERSION } from "../../../../contract/builds.ts";
import { sentenceOf } from "../../../../ui/arrive.ts";
import { layOver } from "../../../../ui/overlay.ts";
import { byId } from "../elements.ts";
import { post } from "./post.ts";

const LEAST_CHARACTERS = 10;
const CLOSE_AFTER_MS = 900;

interface Answer {
  ok?: unknown;
  id?: unknown;
  message?: unknown;
}

const dialog = () => byId<HTMLDialogElement>("feedbackDialog");
/**
 * Holds the function that lifts the overlay while the dialog is open; undefined means that nothing
 * is laid over.
 */
let uncover: (() => void) | undefined;

export function openFeedback(): void {
  say("");
  dialog().open = true;
  // The assignment happens only when no overlay is held, so opening twice does not stack a second
  // one that nobody could lift.
  uncover ??= layOver({ element: dialog(), leave: closeFeedback, first: () => byId("feedbackIssue") });
}

export function closeFeedback(): void {
  dialog().open = false;
  // Closing twice is harmless: the second call finds nothing to lift.
  uncover?.();
  uncover = undefined;
}

export async function submitFeedback(event: Event): Promise<void> {
  event.preventDefault();
  const issueField = byId<HTMLTextAreaElement>("feedbackIssue");
  const issue = issueField.value.trim();
  const contact = byId<HTMLInputElement>("feedbackContact").value.trim();
  // Counted after trimming: five characters with six spaces around them count as 5, fall short of
  // 10 and are not sent.
  const tooShort = issue.length < LEAST_CHARACTERS;
  issueField.setAttribute("aria-invalid", String(tooShort));
  if (tooShort) {
    say("请至少填写 10 个字符的问题说明。", true);
    issueField.focus();
    return;
  }
  const submit = byId<HTMLButtonElement>("feedbackSubmit");
  // The button stays off while the request runs, so the same report cannot be sent twice by
  // clicking; the `finally` below turns it on again after success and failure alike.
  submit.disabled = true;
  say("正在提交…");
  try {
    const id = await send({ issue, contact, appVersion: ASSET_VERSION });
    // Reached only when `send` returned. A failure jumps past it, and the typed text stays in the
    // fields.
    byId<HTMLFormElement>("feedbackForm").reset();
    say(`反馈已提交 · 编号 ${id}`);
    setTimeout(() => {
      // The dialog may have been closed by hand during the 900 milliseconds.
      if (dialog().open) closeFeedback();
    }, CLOSE_AFTER_MS);
  } catch (fault) {
    say(sentenceOf(fault, "反馈提交失败，请稍后重试"), true);
  } finally {
    submit.disabled = false;
  }
}

/** Returns the report's number. */
async function send(report: object): Promise<unknown> {
  // Only a request that failed altogether lands here; an error status from the server passes on to
  // the check below.
  const response = await post("/api/feedback", report).catch(() => {
    throw new Error("连接不上服务器，你写的内容还在，请稍后再试");
  });
  // A body that is not JSON becomes null and so counts as a refusal.
  const answer: Answer | null = await response.json().catch(() => null);
  // Success needs both a good status and `ok` being exactly true. With `{ok: false, message: "x"}`
  // the error says "x"; without a message it takes the general sentence.
  if (!response.ok || answer?.ok !== true) throw new Error(String(answer?.message || "反馈提交失败"));
  return answer.id;
}

function say(text: string, isError = false): void {
  const status = byId("feedbackStatus");
  status.textContent = text;
  // A call without the second argument also takes the error look away, as when "正在提交…" follows a
  // complaint about length.
  status.classList.toggle("is-error", isError);
}
