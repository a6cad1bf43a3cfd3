/** A question about the page, or about the one result that was chosen. Each is answered on its own. */
import type { AiReadingRequest } from "../../../contract/assistant.ts";
import { byId } from "../frame/elements.ts";
import { addAnswer, helpFor, namesHelp } from "./answers.ts";
import { say } from "./dialog-texts.ts";
import type { PageCapture } from "./page.ts";
import { privacy } from "./people.ts";
import { canReadWithZevaved, readPage } from "./ready.ts";
import { beginErrand, zevavedErrorMessage } from "./request.ts";
import { assistant } from "./state.ts";

const tell = (sentence: string, isError = false) => say("zevavedQuestionStatus", sentence, isError);

export async function askZevaved(event: Event): Promise<void> {
  event.preventDefault();
  const box = byId<HTMLTextAreaElement>("zevavedQuestion");
  const question = box.value.trim();
  const giveHelp = helpFor(question);
  const withHelp = (sentence: string, isError = false) => {
    tell(sentence, isError);
    giveHelp();
  };
  if (assistant.activePolish) return withHelp("正在整理你的解读，完成后再提问，避免重复排队。");
  if (!canReadWithZevaved()) return withHelp("请先完成当前档案计算，再来问这份解读。");
  if (!question || assistant.activeQuestion) return;

  const target = assistant.zevavedTarget;
  const read = readPage("zevavedQuestionStatus", "question", question, target);
  if (!read) return giveHelp();
  const { capture } = read;
  const errand = beginErrand("activeQuestion", () =>
    withHelp("中转服务还没返回回答，请稍等，不用重复发送。若超时会保留问题，不会自动重试。"),
  );
  tell("zevaved 正在根据已有资料回答…");
  try {
    const response = await errand.ask(
      { kind: "question", ...wordsOf(capture), question: privacy()(question) },
      "暂时无法回答",
    );
    if (!errand.isCurrent()) return;
    // The page's own clocks run on; only what was chosen must still be there.
    if (target && !capture?.isCurrent()) throw new Error("选中的书页或占卜结果已经变化，请重新打开后询问。");
    const { answer, cached, message } = response;
    if (typeof answer !== "string") throw new Error(message || "暂时无法回答");
    addAnswer(question, answer);
    if (box.value.trim() === question) box.value = ""; // the next one may have been begun
    // Beside a number to call in danger, the usual sentence would be cruel.
    const scope = namesHelp(answer) ? "先打电话，别的都可以等。" : "仅供文化娱乐参考。";
    tell(`${cached ? "已取回保存的回答，没有重复生成。" : ""}${scope}`);
  } catch (fault) {
    if (!errand.isCurrent()) return;
    const late = "这次等待超时，问题仍然保留。稍后可手动重试；如果已有成功结果，会直接取回，不重复生成。";
    withHelp(errand.isLate() ? late : zevavedErrorMessage(fault, "问答暂时不可用，问题仍然保留。"), true);
  } finally {
    errand.end();
  }
}

/** The page's words, or the day's where nothing reads the page. */
export function wordsOf(capture: PageCapture | undefined): Omit<AiReadingRequest, "kind"> {
  if (capture) return { siteReading: capture.siteReading };
  return { context: assistant.aiContext!, originalReading: assistant.anonymousReading! };
}
