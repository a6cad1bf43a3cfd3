import { html, type Markup } from "../html.ts";

const SMALL_PRINT = 5;

/** A reading in its paragraphs: the question on a slip, the answer large, the grounds small. */
export function readingMarkup([question, answer, ...paragraphs]: readonly string[]): Markup {
  return html`<p class="slip" style="--length:${[...question].length}">${question}</p><p class="reading__answer">${answer}</p>${paragraphs.map(
    (text, index) => (index + 2 < SMALL_PRINT ? html`<p>${text}</p>` : html`<small>${text}</small>`),
  )}`;
}

/** What somebody in danger reads: the numbers call when they are touched. */
export function helpMarkup(help: string): Markup {
  const [first, ...rest] = help.split(/(?<=。”?)(?!”)/);
  return html`<p class="reading__answer">${callable(first)}</p>${rest.map((sentence) => html`<p>${callable(sentence)}</p>`)}`;
}

/** A text whose numbers for emergencies can be touched. */
export function callable(text: string): Markup {
  const parts = text.split(/(?<!\d)(110|120|12356)(?!\d)/);
  return html`${parts.map((part, index) => (index % 2 ? html`<a class="link" href="tel:${part}">${part}</a>` : part))}`;
}
