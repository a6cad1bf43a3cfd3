/**
 * Supplies the guidance text for the twelve houses of a chart. The house number is not stored but
 * follows from the position, so house 7, on relationships, sits at index 6, and inserting or
 * moving an entry would shift the meaning of those after it. Each entry goes from a theme to what
 * it brings, what to watch and what to do.
 */
export interface HouseGuidance {
  readonly title: string;
  /** One sentence with its full stop. */
  readonly summary: string;
  /**
   * Has no closing full stop, unlike the summary, so text built around it must supply its own
   * punctuation.
   */
  readonly observe: string;
  /**
   * One concrete step, also without a full stop; adding one here would double it wherever the
   * surrounding text already ends the sentence.
   */
  readonly action: string;
}

/** What each of the twelve houses puts in front, first house first. */
export const HOUSE_GUIDANCE: readonly HouseGuidance[] = [
  {
    title: "重新出发",
    summary: "个人选择、形象、身体节奏和独立决定会变得更重要。",
    observe: "哪些事开始需要你亲自拿主意",
    action: "先定一件真正属于自己的优先事项",
  },
  {
    title: "稳住收入",
    summary: "收入、储蓄、物品和自我价值会成为现实重点。",
    observe: "钱花在哪里、什么投入能留下长期价值",
    action: "先理清预算和不能退让的价值底线",
  },
  {
    title: "学习沟通",
    summary: "学习、表达、消息往来和短途安排会明显增多。",
    observe: "信息是否说清、计划是否能拆成小步骤",
    action: "把重要决定写下来并逐项确认",
  },
  {
    title: "安顿根基",
    summary: "家庭、居住环境和内在安全感需要重新整理。",
    observe: "家中分工、住处安排和休息是否稳定",
    action: "先处理最影响安全感的一项生活问题",
  },
  {
    title: "恋爱创作",
    summary: "恋爱表达、兴趣、作品和自我展示更容易走到台前。",
    observe: "你是否愿意主动表达喜欢与创造欲",
    action: "把想法做成一个能被看见的小作品",
  },
  {
    title: "调整日常",
    summary: "工作流程、健康习惯和每天的责任分配需要优化。",
    observe: "哪些小事一直消耗时间和体力",
    action: "先修一个最常重复的低效环节",
  },
  {
    title: "经营关系",
    summary: "伴侣、合作、合同和一对一协商会成为主轴。",
    observe: "双方责任是否对等、约定是否说清",
    action: "把期待、边界和分工直接谈明白",
  },
  {
    title: "共享资源",
    summary: "共同金钱、信任、隐私和深层依赖需要认真处理。",
    observe: "谁承担成本、退出条件是否清楚",
    action: "给重要的共享事项留下明确记录",
  },
  {
    title: "打开眼界",
    summary: "远行、进修、考试和价值观更新更容易出现。",
    observe: "旧认知是否已经限制新的选择",
    action: "选一个能扩大视野的学习或出行计划",
  },
  {
    title: "承担事业",
    summary: "事业目标、公开责任和社会评价会明显变重。",
    observe: "你想被怎样看见、愿意承担什么结果",
    action: "先确定一个能公开交付的阶段目标",
  },
  {
    title: "结识同路",
    summary: "朋友、团队、社群和长期愿景会带来更多连接。",
    observe: "哪些关系真的能一起做事",
    action: "把时间留给能互相兑现承诺的人",
  },
  {
    title: "休息清理",
    summary: "独处、收尾、情绪消化和幕后准备比冒进更重要。",
    observe: "哪些旧压力一直没有被好好处理",
    action: "先减少消耗，再决定下一步",
  },
];
