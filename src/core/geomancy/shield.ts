/** The shield chart: four mothers are drawn, the other twelve figures follow from them. */
import { ROW_ELEMENTS } from "../../../content/fortune/figures.ts";
import type { CastFigure, ShieldChart } from "../../contract/geomancy.ts";
import { stableHash } from "../stable.ts";
import { addFigures, figureFromLines } from "./figures.ts";

const ROWS = [0, 1, 2, 3];

/** Takes sixteen bits, a row each; any bit but 0 is a single point. */
export function createShieldChart(randomBit: () => number): ShieldChart {
  const mothers = ROWS.map(() => figureFromLines(ROWS.map(() => (randomBit() ? 1 : 2))));
  const daughters = daughtersOf(mothers);
  const nieces = niecesOf(mothers, daughters);
  const witnesses = witnessesOf(nieces);
  const judge = addFigures(witnesses[0], witnesses[1]);
  const chart: ShieldChart = {
    schemaVersion: 1,
    method: "traditional-shield-chart",
    rows: ROW_ELEMENTS,
    mothers,
    daughters,
    nieces,
    witnesses,
    judge,
    reconciler: addFigures(judge, mothers[0]),
  };
  validateShieldChart(chart);
  return chart;
}

export function createSeededShieldChart(seed?: unknown): ShieldChart {
  return createShieldChart(seededBitSource(seed));
}

/** The same text always gives the same bits. */
export function seededBitSource(seed?: unknown): () => number {
  let state = stableHash(String(seed ?? "") || "geomancy") || 1;
  return () => {
    state = Math.imul(state ^ (state >>> 13), 2_246_822_519);
    state = Math.imul(state ^ (state >>> 16), 3_266_489_917);
    return state & 1;
  };
}

/** Whether everything below the mothers follows from them; a chart may come from elsewhere. */
export function validateShieldChart(chart: ShieldChart): true {
  const daughters = daughtersOf(chart.mothers);
  const steps: [name: string, stored: readonly CastFigure[], derived: readonly CastFigure[]][] = [
    ["子形推导", chart.daughters, daughters],
    ["侄形推导", chart.nieces, niecesOf(chart.mothers, daughters)],
    ["证人推导", chart.witnesses, witnessesOf(chart.nieces)],
    ["裁判推导", [chart.judge], [addFigures(chart.witnesses[0], chart.witnesses[1])]],
  ];
  for (const [name, stored, derived] of steps) {
    if (derived.some(({ pattern }, place) => stored[place]?.pattern !== pattern)) throw new Error(`${name}校验失败`);
  }
  const points = chart.judge.lines.reduce<number>((sum, line) => sum + line, 0);
  if (points % 2) throw new Error("裁判点数奇偶校验失败");
  return true;
}

/** A row read across the four mothers is a daughter. */
function daughtersOf(mothers: readonly CastFigure[]): CastFigure[] {
  return ROWS.map((row) => figureFromLines(mothers.map(({ lines }) => lines[row])));
}

function niecesOf(mothers: readonly CastFigure[], daughters: readonly CastFigure[]): CastFigure[] {
  return [...pairs(mothers), ...pairs(daughters)];
}

const witnessesOf = pairs;

function pairs([first, second, third, fourth]: readonly CastFigure[]): CastFigure[] {
  return [addFigures(first, second), addFigures(third, fourth)];
}
