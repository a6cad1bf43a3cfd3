import type { NatalTargetKey } from "../../src/contract/sky.ts";

/** What each point of a birth chart stands for in somebody's life. */
export const POINT_TOPICS: Readonly<Record<NatalTargetKey, string>> = {
  sun: "自我定位和公开选择",
  moon: "情绪安全和生活习惯",
  mercury: "学习、思路和沟通",
  venus: "关系、审美和价值交换",
  mars: "行动、竞争和边界",
  jupiter: "扩展、支持和机会",
  saturn: "责任、限制和长期建设",
  ascendant: "相处方式和个人状态",
  midheaven: "事业方向和公开责任",
};
