/*
 * Turns the quiz data into markup: first the whole sheet, later the block that names a result. The
 * answers come in from the caller and are only read, so a sheet built anew shows earlier choices
 * checked. Nothing is bound here; the caller finds its elements by the ids, classes and input
 * names written in this markup.
 */
import type { OccultistQuizData, OccultistResult } from "../../../contract/quiz.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { pageHead } from "../../../ui/parts.ts";
import { figura } from "../../../ui/quiz/figura.ts";

const LETTERS = ["A", "B", "C", "D"];

type Answers = readonly (string | undefined)[];

export function sheetHTML({ questions }: OccultistQuizData, answers: Answers): Markup {
  return html`<div class="leaf quiz-leaf">
${pageHead({ level: 2, kicker: "LUDUS HISTORIAE", title: html`神秘学家<em>测试</em>`, index: `${questions.length} 题` })}
<div class="quiz-figura">${figura(answers)}</div>
${questions.map((question, index) => questionHTML(question, index, answers[index]))}
<p><button class="btn btn--seal" id="occSubmit" type="button">查看结果</button></p>
<div class="quiz-result" id="occResult" aria-live="polite"></div>
</div>`;
}

function questionHTML(
  { question, options }: OccultistQuizData["questions"][number],
  index: number,
  chosen?: string,
): Markup {
  const choices = options.map((option, place) => {
    const letter = LETTERS[place];
    // The number in `name` joins one question's radios and leads back to its answer: `occ-4` is
    // slot 4 of the answers, shown as question 5.
    return html`<label class="choice"><input type="radio" name="occ-${index}" value="${letter}"${letter === chosen && html` checked`}><b>${letter}<i> · </i></b><span>${option}</span></label>`;
  });
  return html`<section class="quiz-sheet"><p class="leaf__margin">第 <b class="numeral">${index + 1}</b> 题</p>
<fieldset><legend>${question}</legend><div class="choices">${choices}</div></fieldset></section>`;
}

export function resultHTML({ primary, secondary }: OccultistResult, results: OccultistQuizData["results"]): Markup {
  // A key without an entry in `results` is shown itself, with no text below.
  const { name = primary, text = "" } = results[primary] ?? {};
  return html`<small>你的主要倾向</small><h3 class="quiz__name">${name}</h3><p class="lede">${text}</p>
${secondary && html`<p>次要倾向：${results[secondary]?.name ?? secondary}</p>`}
<small>本测试仅供娱乐文化游玩，无学术实证效力。</small>`;
}
