/** How two planets of a birth chart work on each other. */
export interface NatalAspectRule {
  readonly name: string;
  /** Degrees; so is the orb, the farthest from exact that still counts. */
  readonly angle: number;
  readonly orb: number;
  readonly verb: string;
  readonly sequence: string;
  readonly outcome: string;
}

export const ASPECTS: readonly NatalAspectRule[] = [
  {
    name: "合相",
    angle: 0,
    orb: 7,
    verb: "合并并放大",
    sequence: "两种功能同时抢占注意力",
    outcome: "主题会被放大，事情更集中，也更难忽略",
  },
  {
    name: "六分相",
    angle: 60,
    orb: 5,
    verb: "提供可主动调用的协作通道",
    sequence: "先发现机会，再决定是否使用",
    outcome: "机会已经有了，但要主动接住才会变成结果",
  },
  {
    name: "四分相",
    angle: 90,
    orb: 6,
    verb: "制造必须处理的摩擦",
    sequence: "压力暴露矛盾，随后迫使调整做法",
    outcome: "卡点会直接冒出来，不调整做法就容易停住",
  },
  {
    name: "三分相",
    angle: 120,
    orb: 6,
    verb: "形成较自然的配合",
    sequence: "能力容易直接流动，但仍需明确用途",
    outcome: "推进会比较顺，关键是把顺手变成实际成果",
  },
  {
    name: "对冲",
    angle: 180,
    orb: 7,
    verb: "把两端拉成需要协商的对立",
    sequence: "外部关系或事件先显出另一端，再寻找平衡",
    outcome: "两边要求会同时拉扯，最后必须协调或取舍",
  },
];
