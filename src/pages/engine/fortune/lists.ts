/** The panel's drawn parts. Their elements are counted and read back elsewhere, so nothing else stands among them. */
import { ELEMENT_DATA } from "../../../../content/fortune/elements.ts";
import { ROW_ELEMENTS } from "../../../../content/fortune/figures.ts";
import type { MetricScore } from "../../../contract/fortune.ts";
import { byId } from "../frame/elements.ts";
import { createTextElement } from "../frame/page.ts";

const HEX = Object.fromEntries(Object.values(ELEMENT_DATA).flatMap(({ colors }) => colors));

export function renderFigure(pattern: string): void {
  const rows = [...pattern].map((dots, place) => {
    const row = createTextElement("p", "", "");
    row.dataset.element = ROW_ELEMENTS[place];
    row.replaceChildren(...Array.from({ length: Number(dots) }, () => document.createElement("i")));
    return row;
  });
  byId("fortuneFigure").replaceChildren(...rows);
}

export function renderMetrics(scores: readonly MetricScore[]): void {
  const articles = scores.map(({ key, label, score }) => {
    const article = document.createElement("article");
    const bar = document.createElement("progress");
    Object.assign(bar, { max: 100, value: score, ariaLabel: `${label} ${score} 分` });
    article.append(
      createTextElement("span", "", label),
      createTextElement("b", "", score),
      bar,
      createTextElement("small", "", key.toUpperCase()),
    );
    return article;
  });
  byId("fortuneMetrics").replaceChildren(...articles);
}

export function renderColors(names: readonly string[]): void {
  const swatches = names.map((name) => {
    const entry = document.createElement("span");
    const swatch = document.createElement("i");
    swatch.dataset.fortuneColor = name;
    swatch.style.backgroundColor = HEX[name];
    entry.append(swatch, name);
    return entry;
  });
  byId("fortuneColorSwatches").replaceChildren(...swatches);
}
