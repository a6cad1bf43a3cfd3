/** What each eighth of the Moon's course is good for, from the new moon on. */
export interface MoonPhaseEntry {
  /**
   * Distinct in each of the eight entries and in English, so it can identify a phase without
   * relying on the Chinese label.
   */
  readonly key: string;
  readonly label: string;
  readonly mode: string;
  /** A percentage. */
  readonly strength: number;
  /**
   * Two halves split by a semicolon: what the phase suits, then what to hold back from.
   */
  readonly note: string;
}

/**
 * Order follows the cycle, with the new moon at index 0 and the full moon at 4. Strength climbs
 * from 66 to its peak of 86 there, then drops to 60 in the last entry, below where it began.
 */
export const MOON_PHASES: readonly MoonPhaseEntry[] = [
  {
    key: "new",
    label: "新月期",
    mode: "播种许愿",
    strength: 66,
    note: "适合设定意图、开始小规模行动；不要急着要求立刻见效。",
  },
  {
    key: "waxing-crescent",
    label: "娥眉月",
    mode: "培养与推进",
    strength: 70,
    note: "适合补充资源、稳步推进；避免同时铺开太多目标。",
  },
  {
    key: "first-quarter",
    label: "上弦月",
    mode: "决断与行动",
    strength: 75,
    note: "适合处理阻力并作必要调整；避免把摩擦升级为对抗。",
  },
  {
    key: "waxing-gibbous",
    label: "盈凸月",
    mode: "校准与完善",
    strength: 79,
    note: "适合修订、练习和准备成果；避免完美主义消耗。",
  },
  {
    key: "full",
    label: "满月期",
    mode: "显化与释放",
    strength: 86,
    note: "适合看清结果、表达感谢和释放负担；避免情绪过载。",
  },
  {
    key: "waning-gibbous",
    label: "亏凸月",
    mode: "分享与复盘",
    strength: 74,
    note: "适合总结经验、分享成果；避免继续无止境扩张。",
  },
  {
    key: "last-quarter",
    label: "下弦月",
    mode: "清理与修正",
    strength: 68,
    note: "适合停止低效模式、整理旧事；避免仓促开启重项目。",
  },
  {
    key: "waning-crescent",
    label: "残月期",
    mode: "休整与净化",
    strength: 60,
    note: "适合休息、净化与减少负担；避免勉强维持过量安排。",
  },
];
