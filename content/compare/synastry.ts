import type { ComparedPoint } from "../../src/contract/compare.ts";

/** What two people share, in the order in which it is shown. */
export const CATEGORY_LABELS = {
  core: "核心认同",
  emotion: "情绪默契",
  communication: "沟通协作",
  intimacy: "亲密吸引",
  stability: "长期稳定",
  growth: "共同成长",
  daily: "日常相处",
} as const;

export type CategoryKey = keyof typeof CATEGORY_LABELS;

export interface WeightedPair {
  /** The first person's point. */
  readonly a: ComparedPoint;
  /** The second person's. */
  readonly b: ComparedPoint;
  readonly label: string;
  readonly weight: number;
  readonly category: CategoryKey;
  /** Where the two points take an opposition in another way than others do. */
  readonly oppositionScore?: number;
}

export const SYNASTRY_PAIRS: readonly WeightedPair[] = [
  { a: "sun", b: "sun", label: "核心认同", weight: 10, category: "core" },
  { a: "moon", b: "moon", label: "情绪节奏", weight: 12, category: "emotion" },
  { a: "sun", b: "moon", label: "表达与感受", weight: 8, category: "emotion" },
  { a: "moon", b: "sun", label: "感受与表达", weight: 8, category: "emotion" },
  { a: "ascendant", b: "ascendant", label: "相处方式", weight: 7, category: "daily" },
  { a: "mercury", b: "mercury", label: "沟通思路", weight: 10, category: "communication" },
  { a: "mercury", b: "moon", label: "语言与情绪", weight: 6, category: "communication" },
  { a: "moon", b: "mercury", label: "情绪与语言", weight: 6, category: "communication" },
  { a: "venus", b: "venus", label: "价值与亲密", weight: 8, category: "intimacy" },
  { a: "venus", b: "mars", label: "吸引与行动", weight: 8, category: "intimacy", oppositionScore: 0.42 },
  { a: "mars", b: "venus", label: "行动与吸引", weight: 8, category: "intimacy" },
  { a: "jupiter", b: "sun", label: "鼓励与成长", weight: 5, category: "growth" },
  { a: "sun", b: "jupiter", label: "成长与鼓励", weight: 5, category: "growth" },
  { a: "saturn", b: "sun", label: "责任与核心", weight: 6, category: "stability" },
  { a: "sun", b: "saturn", label: "核心与责任", weight: 6, category: "stability" },
  { a: "saturn", b: "saturn", label: "长期节奏", weight: 5, category: "stability" },
];

/** How two signs get on by their elements: fire, earth, air and water against the same four. */
export const ELEMENT_SCORES = [
  [0.78, 0.05, 0.58, -0.45],
  [0.05, 0.78, -0.45, 0.58],
  [0.58, -0.45, 0.78, 0.05],
  [-0.45, 0.58, 0.05, 0.78],
] as const;
