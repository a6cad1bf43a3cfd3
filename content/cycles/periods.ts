import type { PlanetKey } from "../../src/contract/chart.ts";

/** Who may rule a stage of life: the seven planets and the two nodes of the Moon. */
export type PeriodKey = PlanetKey | "northNode" | "southNode";

export const FIRDARIA_LABELS: Readonly<Record<PeriodKey, string>> = {
  sun: "太阳",
  venus: "金星",
  mercury: "水星",
  moon: "月亮",
  saturn: "土星",
  jupiter: "木星",
  mars: "火星",
  northNode: "北交点",
  southNode: "南交点",
};

/** Years of each stage; together they make 75. */
export const FIRDARIA_YEARS: Readonly<Record<PeriodKey, number>> = {
  sun: 10,
  venus: 8,
  mercury: 13,
  moon: 9,
  saturn: 11,
  jupiter: 12,
  mars: 7,
  northNode: 3,
  southNode: 2,
};

/** The order of the stages for somebody born by day, and by night. */
export const FIRDARIA_DAY: readonly PeriodKey[] = [
  "sun",
  "venus",
  "mercury",
  "moon",
  "saturn",
  "jupiter",
  "mars",
  "northNode",
  "southNode",
];
export const FIRDARIA_NIGHT: readonly PeriodKey[] = [
  "moon",
  "saturn",
  "jupiter",
  "mars",
  "sun",
  "venus",
  "mercury",
  "northNode",
  "southNode",
];

/** What a stage brings and a first step in it, both without their full stop. */
export const PERIOD_GUIDANCE: Readonly<Record<PeriodKey, { title: string; focus: string; action: string }>> = {
  sun: {
    title: "走到台前",
    focus: "确认自己想成为什么样的人，也更在意作品、名声和个人决定",
    action: "先做好一件真正能代表你的事",
  },
  venus: {
    title: "经营关系",
    focus: "关系、审美、金钱价值和被喜欢的方式会变得更重要",
    action: "先分清真心喜欢与为了迎合别人",
  },
  mercury: {
    title: "学习表达",
    focus: "学习、写作、沟通、考试和信息选择会明显增多",
    action: "把复杂事情说清楚并留下记录",
  },
  moon: {
    title: "安顿生活",
    focus: "情绪、家庭、住处和每天的生活节奏需要被认真照顾",
    action: "先让睡眠、住处和日常安排稳定下来",
  },
  saturn: {
    title: "扛起责任",
    focus: "责任、限制、长期建设和不能再拖的现实问题更突出",
    action: "把大压力拆成能持续完成的小步骤",
  },
  jupiter: {
    title: "打开机会",
    focus: "学习、贵人、资源、远行和眼界扩展更容易出现",
    action: "主动接触更大的平台，但先核对成本",
  },
  mars: {
    title: "主动突破",
    focus: "竞争、行动、冲突和边界问题会推动你尽快作出选择",
    action: "果断处理卡点，同时给自己留退路",
  },
  northNode: {
    title: "尝试新路",
    focus: "熟悉的做法不再够用，需要试着接触新的方向和角色",
    action: "用小规模尝试代替一次性豪赌",
  },
  southNode: {
    title: "清理旧事",
    focus: "旧习惯、旧关系或已经完成使命的安排需要慢慢放下",
    action: "先停止最明显的一项重复消耗",
  },
};
