/** What stands under a question: the answer or, where none comes and somebody may be in danger, whom to call. */
import { urgentHelp } from "../../../core/geomancy/question.ts";
import { callable } from "../../../ui/geomancy/reading.ts";
import { html } from "../../../ui/html.ts";
import { byId } from "../frame/elements.ts";

export const namesHelp = (answer: string) => /12356|打 ?1[12]0/.test(answer);

export function addAnswer(question: string, answer: string): void {
  const text = namesHelp(answer) ? callable(answer) : answer;
  const entry = html`<article class="letter__answer"><b>${question}</b><p>${text}</p></article>`;
  const answers = byId("zevavedAnswers");
  answers.insertAdjacentHTML("beforeend", entry.text);
  answers.lastElementChild?.scrollIntoView({ block: "nearest" });
}

/** Tells once, and only where a life may hang on it, whom to call. */
export function helpFor(question: string): () => void {
  let help = urgentHelp(question);
  return () => {
    if (help) addAnswer(question, help.slice(help.indexOf("。") + 1)); // its first sentence speaks of a chart
    help = "";
  };
}
