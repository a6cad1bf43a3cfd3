/** The twelve paragraphs of a day that may be put in other words, in their order, with their labels. */
export const DAY_PARAGRAPHS = {
  summary: "今日解析",
  actionLine: "行动节奏",
  colorText: "颜色说明",
  risk: "风险规避",
  work: "工作与学业",
  relations: "关系沟通",
  action: "行动安排",
  accessory: "配饰",
  food: "食物",
  carry: "随身物",
  scent: "花与香气",
  doAvoid: "适合 / 避免",
} as const;
