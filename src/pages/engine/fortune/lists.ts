/** The panel's drawn parts: the figure's points, the five sides of the day, and its colours. */
import { ELEMENT_DATA } from "../../../../content/fortune/elements.ts";
import { ROW_ELEMENTS } from "../../../../content/fortune/figures.ts";
import type { MetricScore } from "../../../contract/fortune.ts";
import { html, type Markup } from "../../../ui/html.ts";

const HEX = Object.fromEntries(Object.values(ELEMENT_DATA).flatMap(({ colors }) => colors));

/** Four rows of points. Other pages count them, so nothing else stands among them. */
export function figureMarkup(pattern: string): Markup {
  return html`${[...pattern].map(
    (points, row) =>
      html`<p data-element="${ROW_ELEMENTS[row]}">${Array.from({ length: Number(points) }, () => html`<i></i>`)}</p>`,
  )}`;
}

export function metricsMarkup(scores: readonly MetricScore[]): Markup {
  return html`${scores.map(
    ({ key, label, score }) =>
      html`<article><span>${label}</span><b>${score}</b><progress max="100" value="${score}" aria-label="${label} ${score} 分"></progress><small>${key.toUpperCase()}</small></article>`,
  )}`;
}

export function colorsMarkup(names: readonly string[]): Markup {
  return html`${names.map(
    (name) =>
      html`<span><i data-fortune-color="${name}" style="background-color: ${colorOf(name)};"></i>${name}</span>`,
  )}`;
}

/** As style sheets write it: rgb(65, 85, 103). */
export function colorOf(name: string): string {
  const parts = HEX[name]?.match(/[\da-f]{2}/gi)?.map((part) => Number.parseInt(part, 16));
  return parts ? `rgb(${parts.join(", ")})` : "";
}
