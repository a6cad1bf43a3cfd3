import { type OccultistQuizData, type OccultistResult, QUESTION_COUNT } from "../../../contract/quiz.ts";
import { arrive } from "../../../ui/arrive.ts";
import { fill } from "../../../ui/html.ts";
import { figura } from "../../../ui/quiz/figura.ts";
import { $, $$ } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import type { Room } from "../frame/room.ts";
import { motionAllowed } from "../frame/state.ts";
import { toast } from "../frame/toast.ts";
import { resultHTML, sheetHTML } from "./view.ts";

/** The letters chosen so far. They outlast a look at another page, which builds the sheet anew. */
const answers: (string | undefined)[] = Array.from({ length: QUESTION_COUNT }, () => undefined);

/** All thirty questions on one leaf, and whom the answers come closest to. */
export const quiz: Room = {
  open(host) {
    arrive(host, {
      waiting: "正在载入 30 题灵性测试…",
      load: () => engine().occultistQuiz(),
      show: showSheet,
      failed: "测试载入失败",
    });
  },
};

function engine() {
  const bridge = engineBridge();
  if (!bridge) throw new Error("计算引擎未载入");
  return bridge;
}

function showSheet(data: OccultistQuizData, host: HTMLElement): void {
  fill(host, sheetHTML(data, answers));
  const sheet = $(".leaf", host)!;
  sheet.addEventListener("change", ({ target }) => {
    const { name, value } = target as HTMLInputElement;
    answers[Number(name.slice("occ-".length))] = value;
    fill($(".quiz-figura", sheet)!, figura(answers));
  });
  $("#occSubmit", sheet)!.addEventListener("click", () => {
    const open = answers.findIndex((letter) => !letter);
    if (open < 0) showResult(data, $("#occResult", sheet)!);
    else askFor(open, sheet);
  });
}

/** Questions without an answer are marked from now on, and the first of them comes into view. */
function askFor(index: number, sheet: HTMLElement): void {
  toast("还有题目没有选择");
  sheet.classList.add("is-asked");
  const question = $$("fieldset", sheet)[index]!;
  $("input", question)!.focus({ preventScroll: true });
  question.scrollIntoView({ block: "start", behavior: motionAllowed() ? "smooth" : "instant" });
}

function showResult({ results }: OccultistQuizData, place: HTMLElement): void {
  arrive(place, {
    load: () => engine().occultistResult(answers as string[]),
    show(result: OccultistResult) {
      fill(place, resultHTML(result, results));
      place.scrollIntoView({ block: "nearest", behavior: motionAllowed() ? "smooth" : "instant" });
    },
    failed: "结果计算失败",
    fail: toast,
  });
}
