/*
 * Fixes which points of two people's charts are set against each other, and what each meeting is
 * about. A pair has a direction: the first point comes from the first person, the second from the
 * other. Some pairs have no mirror image, such as mercury with saturn, so swapping the two people
 * can change which points are compared.
 */
import type { PlanetKey } from "../../src/contract/chart.ts";

/** A point of a chart that two people's charts are compared by. */
export type ComparedPoint = PlanetKey | "ascendant" | "midheaven";

export interface MatrixPair {
  /** The first person's point. */
  readonly a: ComparedPoint;
  /** The second person's. */
  readonly b: ComparedPoint;
  /**
   * Names a before b, in Chinese and by hand, so it has to be edited along with the two keys.
   */
  readonly label: string;
  /**
   * Follows the same direction: sun with moon reads 表达与感受, and moon with sun reads 感受与表达.
   */
  readonly topic: string;
}

/**
 * Grouped by the first person's point. The ascendant and midheaven occur only on the second
 * person's side.
 */
export const RELATIONSHIP_MATRIX_PAIRS: readonly MatrixPair[] = [
  { a: "sun", b: "sun", label: "太阳 × 太阳", topic: "核心认同" },
  { a: "sun", b: "moon", label: "太阳 × 月亮", topic: "表达与感受" },
  { a: "sun", b: "ascendant", label: "太阳 × 上升", topic: "表达与相处" },
  { a: "sun", b: "midheaven", label: "太阳 × 中天", topic: "核心与方向" },
  { a: "moon", b: "sun", label: "月亮 × 太阳", topic: "感受与表达" },
  { a: "moon", b: "moon", label: "月亮 × 月亮", topic: "情绪节奏" },
  { a: "moon", b: "ascendant", label: "月亮 × 上升", topic: "情绪与相处" },
  { a: "moon", b: "midheaven", label: "月亮 × 中天", topic: "安全感与方向" },
  { a: "mercury", b: "sun", label: "水星 × 太阳", topic: "语言与核心" },
  { a: "mercury", b: "moon", label: "水星 × 月亮", topic: "语言与情绪" },
  { a: "mercury", b: "mercury", label: "水星 × 水星", topic: "沟通思路" },
  { a: "mercury", b: "saturn", label: "水星 × 土星", topic: "表达与责任" },
  { a: "venus", b: "venus", label: "金星 × 金星", topic: "价值与亲密" },
  { a: "venus", b: "mars", label: "金星 × 火星", topic: "吸引与行动" },
  { a: "venus", b: "ascendant", label: "金星 × 上升", topic: "亲近与外在" },
  { a: "venus", b: "saturn", label: "金星 × 土星", topic: "关系与边界" },
  { a: "mars", b: "venus", label: "火星 × 金星", topic: "行动与吸引" },
  { a: "mars", b: "mars", label: "火星 × 火星", topic: "行动节奏" },
  { a: "mars", b: "saturn", label: "火星 × 土星", topic: "行动与压力" },
  { a: "jupiter", b: "sun", label: "木星 × 太阳", topic: "鼓励与成长" },
  { a: "jupiter", b: "moon", label: "木星 × 月亮", topic: "支持与情绪" },
  { a: "saturn", b: "sun", label: "土星 × 太阳", topic: "责任与核心" },
  { a: "saturn", b: "moon", label: "土星 × 月亮", topic: "责任与安全感" },
  { a: "saturn", b: "saturn", label: "土星 × 土星", topic: "长期节奏" },
];
