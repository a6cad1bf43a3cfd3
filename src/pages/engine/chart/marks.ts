import type { ChartPoint, ChartRecord, GuardianPointKey } from "../../../contract/chart.ts";

/** The five points of the wheel and its cards, in their order, each in its own gold. */
export const POINT_COLORS: Readonly<Record<GuardianPointKey, string>> = {
  ascendant: "#f0ca75",
  sun: "#d6ad55",
  moon: "#b78a39",
  fortune: "#f4e6bd",
  prenatal: "#fff4d3",
};

export function markedPoints(chart: ChartRecord): [GuardianPointKey, ChartPoint][] {
  const { ascendant, sun, moon, fortune, prenatalLunation } = chart;
  return [
    ["ascendant", ascendant],
    ["sun", sun],
    ["moon", moon],
    ["fortune", fortune],
    ["prenatal", prenatalLunation.position],
  ];
}
