/*
 * Turns a cast chart into markup, whole or as witnesses and judge alone, and draws each figure
 * through `figureMarkup`. The whole chart numbers its figures in one run across the stages, and
 * that number decides which is marked.
 */
import type { CastFigure, ShieldChart } from "../../contract/geomancy.ts";
import { html, type Markup } from "../html.ts";
import { figureMarkup } from "./figure.ts";

type Shield = Pick<ShieldChart, "mothers" | "daughters" | "nieces" | "witnesses" | "judge" | "reconciler">;

/**
 * Counted from 0: fourteen figures must come before the judge, so a change to the stages moves it.
 */
const JUDGE = 14;

/** The whole chart in its five stages. The house that answers the question, 1 to 12, is lit. */
export function shieldMarkup(chart: Shield, subjectHouse = 0): Markup {
  const stages: [title: string, figures: CastFigure[]][] = [
    ["母形", chart.mothers],
    ["子形", chart.daughters],
    ["侄形", chart.nieces],
    ["证人", chart.witnesses],
    ["裁判与调停者", [chart.judge, chart.reconciler]],
  ];
  // Runs on from stage to stage, while `place` starts again at 0 in each.
  let order = 0;
  const figureIn = (figure: CastFigure, place: number) => {
    // Must be read before `order++` below. House 5 lights order 4, the first daughter after four
    // mothers; house 0 gives -1 and lights none.
    const className = order === JUDGE ? "is-judge" : order === subjectHouse - 1 ? "is-subject" : "";
    return figureMarkup(figure, { label: String(place + 1), order: order++, className });
  };
  return html`${stages.map(
    ([title, figures]) =>
      html`<section class="shield__stage"><h4 class="shield__head">${title}</h4><div class="shield__row">${figures.map(figureIn)}</div></section>`,
  )}`;
}

/** The tip of the shield alone. */
export function triadMarkup({ witnesses: [left, right], judge }: Pick<Shield, "witnesses" | "judge">): Markup {
  const label = (place: string, part: string) => html`${place}<span> · </span><b>${part}</b>`;
  // The judge stands in the middle but is laid down last, after both witnesses.
  return html`${[
    figureMarkup(left, { label: label("左证人", "前置条件"), order: 0 }),
    figureMarkup(judge, { label: label("裁判", "整体倾向"), order: 2, className: "is-judge" }),
    figureMarkup(right, { label: label("右证人", "后续环境"), order: 1 }),
  ]}`;
}
