/** The three wishes: the page's readings explained, their main points, or a list of things to do. */
import type { AiReadingResponse, ReadingItem, ReadingKind } from "../../../contract/assistant.ts";
import { aiFieldsOf, applyAiFields } from "../fortune/fields.ts";
import { fortuneRecord } from "../fortune/record.ts";
import { closeZevaved } from "./dialog.ts";
import { nameExplain, say } from "./dialog-texts.ts";
import { showItems } from "./items.ts";
import type { PageCapture } from "./page.ts";
import { wordsOf } from "./question.ts";
import { canReadWithZevaved, readPage } from "./ready.ts";
import { beginErrand, zevavedErrorMessage } from "./request.ts";
import { assistant } from "./state.ts";

const tell = (sentence: string, isError = false) => say("fortuneAiStatus", sentence, isError);

/**
 * The refusals come in order: nothing to read yet, an explanation under way, a question under way,
 * a page that can't be read. Once beginErrand has run, end() must follow on each way out, or the
 * buttons stay held.
 */
export async function requestDetailedReading(kind: Exclude<ReadingKind, "question"> = "polish"): Promise<void> {
  if (!canReadWithZevaved()) return tell("先在星盘里填好资料并完成计算，再来解读。");
  // A second press says nothing, so the running request keeps its own status line.
  if (assistant.activePolish) return;
  if (assistant.activeQuestion) return tell("正在回答你的问题，等这次结束再整理全文，避免重复排队。");
  const read = readPage("fortuneAiStatus", "polish");
  if (!read) return;
  const { capture } = read;
  const errand = beginErrand("activePolish", () =>
    tell("还在等中转服务完成这次整理，请不要重复点击。原文仍然保留，不会自动追加请求。"),
  );
  tell(
    kind === "polish" ? "我来把这些话讲清楚，弄好后带你过去看。原文会保留。" : "我来从已有解读里挑出来，不另编结论…",
  );
  try {
    const response = await errand.ask({ kind, ...wordsOf(capture) }, "AI 解读生成失败");
    // Person, day or request may have changed during the wait. The answer is then dropped without
    // a word.
    if (!errand.isCurrent()) return;
    say("zevavedExplainStatus", "保存过的内容会直接取回，不重复生成。");
    // An error thrown while showing the answer is caught below and told like a failed request.
    tell(kind === "polish" ? showExplanation(response, capture) : showPoints(kind, response, capture));
  } catch (fault) {
    if (!errand.isCurrent()) return;
    const late = "AI 响应超时，已保留本地计算结果。";
    // A handle aborted by invalidateZevaved was dropped by the check above, so a late errand here
    // has used up its 55 seconds.
    tell(errand.isLate() ? late : zevavedErrorMessage(fault, "AI 解读暂时不可用，已保留本地计算结果。"), true);
  } finally {
    errand.end();
  }
}

/** The result is the sentence that says what became of the answer. */
function showPoints(kind: "digest" | "actions", response: AiReadingResponse, capture: PageCapture | undefined): string {
  // Without a capture the comparison yields undefined, which isn't false, so the points are shown.
  if (capture?.isCurrent() === false) return "生成期间页面内容已改变，未显示旧结果；已生成内容保留在缓存中。";
  const { text, items = [], cached } = response;
  // A plain text becomes one single point; with neither text nor items the list is empty.
  const points: ReadingItem[] = typeof text === "string" ? [{ text }] : items;
  showItems(kind, points, capture);
  return cached ? "已取回保存的内容，没有重复生成。" : "整理好了，以上直接显示 michael 的回答。";
}

/**
 * A text is shown as it came, while a structured reading replaces paragraphs. If the page refuses
 * either, the function returns before leave(), so the dialog stays open with the refusal in it.
 */
function showExplanation({ text, reading, cached }: AiReadingResponse, capture: PageCapture | undefined): string {
  if (capture && typeof text === "string") {
    if (!capture.show?.(text)) return "页面结果已改变，未显示旧解读；这份回答已保存。";
    leave(() => capture.reveal?.("zevaved", true));
    return cached ? "已载入保存的回答，没有重新生成。" : "解读好了，直接显示 michael 的原文；程序原文仍保留。";
  }
  if (!reading) throw new Error("模型没有返回回答");
  if (capture?.apply?.(reading) === false) return "生成期间页面结果已改变，未覆盖新内容；这份结果已保存。";
  if (!capture) applyAiFields(reading);
  // While this is set and the day's input stays the same, handOver reports that the rewritten
  // paragraphs still belong to the day.
  assistant.aiPolishedReading = fortuneRecord.day && aiFieldsOf(fortuneRecord.day.texts);
  leave(() => capture?.reveal?.(undefined, true));
  return cached ? "已载入保存的详细解读，没有重新生成。" : "详细解读已替换到对应段落并保存。";
}

/** The answer stands on the page: the dialog makes way for it. Who has gone on and writes elsewhere is left there. */
function leave(forWhat: () => void): void {
  // Read before the dialog closes, because closing can move the focus. A field inside the dialog
  // doesn't count as writing elsewhere.
  const { activeElement } = document;
  const isWriting = activeElement?.matches("input, textarea, select") && !activeElement.closest("#zevavedDialog");
  nameExplain("已解读");
  closeZevaved();
  if (!isWriting) forWhat();
}
