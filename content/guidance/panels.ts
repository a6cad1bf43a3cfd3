/** The Latin word at the end of each panel's head. */
export const GUIDE_META: Readonly<Record<string, string>> = {
  今日仪表盘: "ASTRA",
  双人星盘适配: "SYNASTRIA",
  神秘学家测试: "QUIZ",
  今日月宿: "LUNAR",
  行星状态: "SEPTEM",
  公共天象: "MUNDUS",
  个人触发: "PERSONA",
};

/** How the engine's facts begin, and the label that each gets here. The longer beginning stands first. */
export const GUIDE_FACT_HEADS: readonly (readonly [start: string, label: string])[] = [
  ["月相与月亮", "月相"],
  ["月相", "月相"],
  ["日出 / 日落", "日出 · 日落"],
  ["月出 / 月落", "月出 · 月落"],
  ["当地行星时", "当地行星时"],
];
