/*
 * Asks the server whether the assistant is switched on and configured, and writes the result into
 * two status lines of the dialog. Every check takes a new number and puts its abort controller
 * into the shared assistant state. Before anything is written, the check compares that state with
 * what it noted at the start, so that a late reply changes nothing.
 */
import { AI_READING, type AiServiceStatus } from "../../../contract/assistant.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { find } from "../frame/elements.ts";
import { say } from "./dialog-texts.ts";
import { assistant } from "./state.ts";

const PATIENCE_MS = 10_000;
const UNREACHED = "暂时连不上 michael，过会儿再试。";

/** Tells whether somebody can answer. It only informs: kept answers are there in any case. */
export async function readZevavedAvailability(): Promise<void> {
  assistant.availabilitySequence += 1;
  const { availabilitySequence, aiRevision } = assistant;
  const handle = new AbortController();
  assistant.aiControllers.add(handle);
  const timer = setTimeout(() => handle.abort(), PATIENCE_MS);
  // A reply counts while the dialog is open, no newer check or AI revision has come, and no polish
  // or question is running, since those write to the same lines.
  const isWanted = () =>
    find<HTMLDialogElement>("zevavedDialog")?.open &&
    availabilitySequence === assistant.availabilitySequence &&
    aiRevision === assistant.aiRevision &&
    !assistant.activePolish &&
    !assistant.activeQuestion;
  try {
    const { enabled, configured } = await askStatus(handle.signal);
    if (!isWanted()) return;
    const state = enabled ? (configured ? "" : "模型暂未连接，已保存内容仍可读取。") : "管理员暂时关闭了 michael。";
    say("zevavedExplainStatus", `${state}保存过的内容可直接再看。`);
    say("zevavedQuestionStatus", "等这次回答完成，再问下一件事。");
  } catch (fault) {
    if (!isWanted()) return;
    const late = "暂时连不上 michael；原有功能照常使用。";
    // After an abort the fault is the browser's own, so a fixed sentence stands in for it.
    say("zevavedExplainStatus", handle.signal.aborted ? late : sentenceOf(fault, UNREACHED));
  } finally {
    clearTimeout(timer);
    assistant.aiControllers.delete(handle);
  }
}

async function askStatus(signal: AbortSignal): Promise<AiServiceStatus> {
  const response = await fetch(AI_READING, { credentials: "same-origin", cache: "no-store", signal });
  const status: AiServiceStatus = await response.json();
  // fetch doesn't reject on an HTTP error status, so a refusal is turned into a fault here and
  // takes the same path as a lost connection.
  if (!response.ok || !status?.ok) throw new Error(status?.message || UNREACHED);
  return status;
}
