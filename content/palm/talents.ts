/** Ways to study, in the order that settles a tie, each with a score to begin with and something small to try. */
export const TALENTS = [
  {
    id: "symbols",
    label: "符号与体系学习",
    score: 48,
    trial: "挑一个行星符号，查清它在两本书里的画法",
  },
  {
    id: "divination",
    label: "占卜复盘",
    score: 46,
    trial: "抽一张牌，写下当时的理解，过一周再回来看",
  },
  {
    id: "ritual",
    label: "仪式结构与执行",
    score: 45,
    trial: "每晚用同样的几步收拾书桌，记下最容易漏掉的一步",
  },
  {
    id: "dreams",
    label: "梦境与想象工作",
    score: 43,
    trial: "醒来先写下一个画面，当天不去解释它",
  },
  {
    id: "communication",
    label: "表达、咨询与记录",
    score: 44,
    trial: "听朋友讲完一件事，用几句话复述出来，请他改",
  },
] as const;

export type TalentId = (typeof TALENTS)[number]["id"];

export type PalmFeature =
  | "centerCross"
  | "fateLine"
  | "curvedHead"
  | "moonLines"
  | "mercuryLines"
  | "saturnMarks"
  | "intuitionArc"
  | "fineTexture";

interface FeatureRow {
  readonly id: PalmFeature;
  /** beside the box that confirms it */
  readonly caption: string;
  /** in the report */
  readonly label: string;
  /** what it adds to the talents that it speaks for */
  readonly adds: Readonly<Partial<Record<TalentId, number>>>;
}

/** What may be seen in a palm, in the order of its boxes. */
export const PALM_FEATURES: readonly FeatureRow[] = [
  {
    id: "centerCross",
    caption: "掌心有清楚交叉纹",
    label: "掌心交叉纹",
    adds: { symbols: 15, divination: 9 },
  },
  {
    id: "fateLine",
    caption: "掌心纵向主线较清楚",
    label: "较清楚的纵向主线",
    adds: { symbols: 5, ritual: 14 },
  },
  {
    id: "curvedHead",
    caption: "智慧线走势偏弯",
    label: "弯曲的智慧线趋势",
    adds: { divination: 8, dreams: 13 },
  },
  {
    id: "moonLines",
    caption: "掌缘下方细线明显",
    label: "月丘区域细线",
    adds: { divination: 7, dreams: 16 },
  },
  {
    id: "mercuryLines",
    caption: "小指下方纵纹明显",
    label: "水星丘区域纵纹",
    adds: { ritual: 5, communication: 16 },
  },
  {
    id: "saturnMarks",
    caption: "中指下方纹理明显",
    label: "土星丘区域纹理",
    adds: { symbols: 10, ritual: 11 },
  },
  {
    id: "intuitionArc",
    caption: "掌缘有弧形纹趋势",
    label: "掌缘弧形纹趋势",
    adds: { divination: 16, dreams: 8 },
  },
  {
    id: "fineTexture",
    caption: "整体细纹较密",
    label: "细密纹理较多",
    adds: { dreams: 8, communication: 7 },
  },
];
