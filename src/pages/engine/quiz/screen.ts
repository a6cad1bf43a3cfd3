/** The quiz on the page, one question at a time: an intro, the questions, and whom the answers come closest to. */
import type { FigureKey } from "../../../contract/quiz.ts";
import {
  calculateOccultistResult,
  OCCULTIST_QUESTIONS,
  OCCULTIST_RESULTS,
  OPTION_KEYS,
} from "../../../core/quiz/result.ts";
import { fill, html } from "../../../ui/html.ts";
import { figura } from "../../../ui/quiz/figura.ts";
import { find } from "../frame/elements.ts";

const LAST = OCCULTIST_QUESTIONS.length - 1;

/** Wires the quiz, where the page has one. */
export function initOccultistQuiz(): void {
  const section = find("occultistQuiz");
  if (!section) return;
  // Searches inside the section and returns the first match. The assertion hides a missing element
  // from the type checker, so a misspelt name fails only when the result is used.
  const part = <E extends HTMLElement>(name: string) => section.querySelector<E>(`[data-quiz-${name}]`)!;
  const next = part<HTMLButtonElement>("next");
  let current = 0;
  // One slot per question once the quiz is started; undefined marks a question not yet answered.
  let answers: (string | undefined)[] = [];

  function show(shown: "intro" | "flow" | "result") {
    for (const name of ["intro", "flow", "result"]) part(name).hidden = name !== shown;
  }

  /** The keyboard follows what is read next; the page stays where it is, unless that would be out of sight. */
  function focus(name: string) {
    part(name).focus({ preventScroll: true });
    part(name).scrollIntoView({ block: "nearest" });
  }

  function drawQuestion() {
    const { question, options } = OCCULTIST_QUESTIONS[current]!;
    part("number").textContent = `题 ${current + 1} / ${LAST + 1}`;
    part<HTMLProgressElement>("progress").value = current + 1;
    part("question").textContent = question;
    // The buttons are made anew for each question, so their pressed state has to be set afterwards
    // by drawAnswer.
    fill(
      part("options"),
      html`${options.map((option, index) => html`<button class="choice" type="button" data-answer="${OPTION_KEYS[index]}"><b>${OPTION_KEYS[index]}</b><span>${option}</span></button>`)}`,
    );
    part<HTMLButtonElement>("previous").disabled = current === 0;
    next.textContent = current === LAST ? "查看结果" : "下一题";
    next.classList.toggle("btn--seal", current === LAST);
    next.classList.toggle("btn--gold", current !== LAST);
    drawAnswer();
  }

  // Derives the pressed button, the next button and the drawings from the answers, so going back
  // to a question shows the earlier choice again.
  function drawAnswer() {
    const chosen = answers[current];
    for (const choice of part("options").querySelectorAll<HTMLElement>("[data-answer]")) {
      choice.setAttribute("aria-pressed", String(choice.dataset.answer === chosen));
    }
    next.disabled = !chosen;
    for (const place of section!.querySelectorAll("[data-quiz-drawing]")) fill(place, figura(answers));
  }

  // Reached only from the last question. Each step forward needs an answer and going back erases
  // none, so every slot is filled by then.
  function showResult() {
    const { primary, secondary } = calculateOccultistResult(answers);
    write("primary", "primary-text", primary);
    if (secondary) write("secondary-name", "secondary-text", secondary);
    part("secondary").hidden = !secondary;
    // The block is shown before the focus moves, because a hidden element can't take it.
    show("result");
    focus("primary");
  }

  function write(name: string, text: string, key: FigureKey) {
    part(name).textContent = OCCULTIST_RESULTS[key].name;
    part(text).textContent = OCCULTIST_RESULTS[key].text;
  }

  part("start").addEventListener("click", () => {
    current = 0;
    // Clears the answers of an earlier round; the restart button only leads back to the intro.
    answers = OCCULTIST_QUESTIONS.map(() => undefined);
    show("flow");
    drawQuestion();
    focus("question");
  });
  // One listener on the container outlives the buttons that drawQuestion replaces. A click may
  // land on the letter or the text inside a button, so closest climbs to the button itself.
  part("options").addEventListener("click", ({ target }) => {
    const choice = (target as Element).closest<HTMLElement>("[data-answer]");
    if (!choice) return;
    answers[current] = choice.dataset.answer;
    drawAnswer();
  });
  part("previous").addEventListener("click", () => {
    if (current === 0) return;
    current -= 1;
    drawQuestion();
  });
  next.addEventListener("click", () => {
    // Repeats the rule of the disabled button, so the quiz can't move past an unanswered question.
    if (!answers[current]) return;
    if (current === LAST) return showResult();
    current += 1;
    drawQuestion();
    focus("question");
  });
  part("restart").addEventListener("click", () => {
    show("intro");
    focus("start");
  });
}
