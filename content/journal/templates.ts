/** The kinds of entries with their names, in the order in which they are offered. */
export const TEMPLATE_LABELS: Readonly<Record<string, string>> = {
  astrology: "占星观察",
  ritual: "仪式",
  dream: "梦",
  tarot: "塔罗",
  research: "研究笔记",
};
