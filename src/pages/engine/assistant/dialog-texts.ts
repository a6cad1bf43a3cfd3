/** What the dialog's lines and buttons say. A page may do without any of them. */
import { find } from "../frame/elements.ts";
import { EXPLANATION } from "./explanation.ts";

/**
 * The keys are element ids: say() looks them up, and the type Line is drawn from them, so a
 * renamed id has to change here and in the markup.
 */
export const RESTING = {
  fortuneAiStatus: "目前显示程序原来的解读。点击“我要详细解读”后，才会润色并替换对应段落。",
  zevavedQuestionStatus: "一次问一件事，等我答完再继续。",
  zevavedExplainStatus: "保存过的内容可以直接再看。",
} as const;

const EXPLAIN = "我要详细解读";

export type Line = keyof typeof RESTING | "zevavedScope";

/**
 * Without isError the error mark is taken away, so an ordinary sentence also clears the look of an
 * earlier fault.
 */
export function say(line: Line, sentence: string, isError = false): void {
  const element = find(line);
  if (!element) return;
  element.textContent = sentence;
  element.classList.toggle("is-error", isError);
}

/** The three wishes and the question wait for each other. */
export function holdButtons(held: boolean): void {
  const buttons = "#zevavedExplain, #zevavedAsk, [data-michael-tool]";
  for (const button of document.querySelectorAll<HTMLButtonElement>(buttons)) button.disabled = held;
}

export function nameExplain(label = EXPLAIN): void {
  // The label is the button's first child element; writing to the button itself would wipe out the
  // drawing beside it.
  const words = find("zevavedExplain")?.firstElementChild;
  if (words) words.textContent = label;
}

/**
 * The typed question goes only if withQuestion is set; answers, labels and status lines go back to
 * rest in either case.
 */
export function clearAnswers(withQuestion: boolean): void {
  for (const id of ["zevavedToolsResult", "zevavedAnswers", EXPLANATION]) find(id)?.replaceChildren();
  const explanation = find(EXPLANATION);
  if (explanation) explanation.hidden = true;
  const question = find<HTMLTextAreaElement>("zevavedQuestion");
  if (question && withQuestion) question.value = "";
  nameExplain();
  say("zevavedQuestionStatus", RESTING.zevavedQuestionStatus);
  say("zevavedExplainStatus", RESTING.zevavedExplainStatus);
}
