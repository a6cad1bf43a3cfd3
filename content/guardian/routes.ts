/*
 * Maps a sign's place in the zodiac to the way its guardian planets are found. The mode decides: a
 * direct route carries its anchors, while the other three name a rule whose planets must be worked
 * out from the chart, so anchors can be read only after mode is checked.
 */
import type { BodyKey } from "../../src/contract/chart.ts";

/** How the sign of the ascendant leads to the planets that hold the guardian thread. */
export type ThreadRoute =
  | { readonly label: string; readonly mode: "direct"; readonly anchors: readonly BodyKey[] }
  | { readonly label: string; readonly mode: "chiron-north-node" | "earth-ruler" | "south-node-ruler" };

/**
 * Position alone ties an entry to its sign, so the twelve must keep their order. Index 7, for
 * example, gives two anchors, Uranus and Pluto.
 */
export const GUARDIAN_THREAD_ROUTES: readonly ThreadRoute[] = [
  { label: "太阳", mode: "direct", anchors: ["sun"] },
  { label: "月亮", mode: "direct", anchors: ["moon"] },
  { label: "凯龙星守护星 + 北交点守护星", mode: "chiron-north-node" },
  { label: "木星", mode: "direct", anchors: ["jupiter"] },
  { label: "地球点守护星", mode: "earth-ruler" },
  { label: "水星", mode: "direct", anchors: ["mercury"] },
  { label: "土星", mode: "direct", anchors: ["saturn"] },
  { label: "天王星 + 冥王星", mode: "direct", anchors: ["uranus", "pluto"] },
  { label: "南交点守护星", mode: "south-node-ruler" },
  { label: "火星", mode: "direct", anchors: ["mars"] },
  { label: "海王星", mode: "direct", anchors: ["neptune"] },
  { label: "金星", mode: "direct", anchors: ["venus"] },
];
