import type { FortuneMetric, MetricKey } from "../../src/contract/fortune.ts";

/** The five sides of a day. Their order decides every tie. */
export const METRICS: readonly FortuneMetric[] = [
  {
    key: "focus",
    label: "专注",
    planets: { mercury: 1, saturn: 0.75, moon: 0.4, jupiter: 0.3 },
    targets: { mercury: 1, saturn: 0.7, midheaven: 0.45, ascendant: 0.25 },
  },
  {
    key: "action",
    label: "执行",
    planets: { mars: 1, sun: 0.75, saturn: 0.55, jupiter: 0.4 },
    targets: { mars: 1, sun: 0.7, midheaven: 0.6, ascendant: 0.35 },
  },
  {
    key: "dialogue",
    label: "沟通",
    planets: { mercury: 1, venus: 0.45, mars: 0.5, moon: 0.25 },
    targets: { mercury: 1, venus: 0.5, moon: 0.35, ascendant: 0.35 },
  },
  {
    key: "relation",
    label: "关系",
    planets: { venus: 1, moon: 0.7, mars: 0.45, jupiter: 0.35 },
    targets: { venus: 1, moon: 0.75, jupiter: 0.45, ascendant: 0.25 },
  },
  {
    key: "recovery",
    label: "恢复",
    planets: { moon: 1, sun: 0.55, saturn: 0.7, jupiter: 0.35 },
    targets: { moon: 1, sun: 0.55, saturn: 0.65, ascendant: 0.3 },
  },
];

/** What to carry for the side of the day that needs care. */
export const CARRY_BY_METRIC: Readonly<Record<MetricKey, readonly string[]>> = {
  focus: ["只写一项重点的便笺", "关闭无关提醒的专注清单", "标出待核对资料的纸卡"],
  action: ["可计时的简洁腕表", "写有停止条件的行动卡", "只装必要物品的小收纳袋"],
  dialogue: ["列出三个事实的沟通卡", "用于记录原话的小本", "写有确认问题的便笺"],
  relation: ["写下双方边界的便笺", "提醒先听完再回应的小卡", "记录约定时间的日程卡"],
  recovery: ["水杯与短时休息提醒", "不遮挡环境声的耳塞盒", "写有睡眠与饮水记录的纸卡"],
};
