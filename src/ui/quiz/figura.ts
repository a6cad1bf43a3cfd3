import { onCircle } from "../engraving.ts";
import { html, type Markup } from "../html.ts";

const CENTRE = 160;
const RINGS: Readonly<Record<string, number>> = { A: 68, B: 88, C: 108, D: 128 };

/** The figure that the answers draw: one ray for each question, A on the inner ring and D on the outer. */
export function figura(answers: readonly (string | undefined)[]): Markup {
  const at = (index: number, radius: number) => onCircle(CENTRE, radius, (index * 360) / answers.length - 90);
  const rays = answers.map((letter, index) => letter && `M${at(index, 36)}L${at(index, RINGS[letter]!)}`);
  const marks = answers.map(
    (letter, index) =>
      html`<path${letter && html` class="is-answered"`} d="M${at(index, 142)}L${at(index, index % 5 ? 149 : 154)}"/>`,
  );
  return html`<svg class="figura engraving" viewBox="0 0 320 320" aria-hidden="true">${Object.values(RINGS).map(
    (radius) => html`<circle class="hair" cx="${CENTRE}" cy="${CENTRE}" r="${radius}"/>`,
  )}<path class="hair" d="${rays.filter(Boolean).join("")}"/><g class="figura__marks">${marks}</g><path class="figura__line" d="${line()}"/></svg>`;

  /** Joins each answer to the one before it; a question without an answer leaves a gap. */
  function line(): string {
    return answers
      .map((letter, index) => {
        const before = answers.at(index - 1);
        return letter && before && `M${at(index - 1, RINGS[before]!)}L${at(index, RINGS[letter]!)}`;
      })
      .filter(Boolean)
      .join("");
  }
}
