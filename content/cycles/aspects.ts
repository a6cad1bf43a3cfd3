/** The aspects that two planets of one chart may form, each with its widest orb. */
export const CHART_ASPECTS = [
  { name: "合相", angle: 0, orb: 7, tone: "focus" },
  { name: "六分相", angle: 60, orb: 5, tone: "harmony" },
  { name: "四分相", angle: 90, orb: 6, tone: "growth" },
  { name: "三分相", angle: 120, orb: 6, tone: "harmony" },
  { name: "对冲", angle: 180, orb: 7, tone: "growth" },
] as const;
