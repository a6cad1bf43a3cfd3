import type { BodyKey, GuardianPointKey, PlanetKey } from "../../src/contract/chart.ts";

export const PLANET_LABELS: Readonly<Record<PlanetKey, string>> = {
  sun: "太阳",
  moon: "月亮",
  mercury: "水星",
  venus: "金星",
  mars: "火星",
  jupiter: "木星",
  saturn: "土星",
};

/** The order in which every list of the seven planets runs. */
export const PLANET_KEYS = Object.keys(PLANET_LABELS) as readonly PlanetKey[];

export const GUARDIAN_PLANET_LABELS: Readonly<Record<BodyKey, string>> = {
  ...PLANET_LABELS,
  uranus: "天王星",
  neptune: "海王星",
  pluto: "冥王星",
};

/** The five points a guardian angel name is read from. */
export const POINT_LABELS: Readonly<Record<GuardianPointKey, string>> = {
  ascendant: "上升",
  sun: "太阳",
  moon: "月亮",
  fortune: "福点",
  prenatal: "出生前朔望点",
};
