import type { MapAngle } from "../../src/contract/astro-map.ts";
import type { PlanetKey } from "../../src/contract/chart.ts";

/** The colour of each planet's four lines. */
export const MAP_LINE_COLORS: Readonly<Record<PlanetKey, string>> = {
  sun: "#d86f76",
  moon: "#617fe0",
  mercury: "#4ca77f",
  venus: "#c48bb3",
  mars: "#c96f4d",
  jupiter: "#e0a84c",
  saturn: "#9e8d71",
};

export const MAP_LINE_TITLES: Readonly<Record<PlanetKey, Readonly<Record<MapAngle, string>>>> = {
  sun: { ASC: "自我发光", DSC: "携手共荣", MC: "事业", IC: "内心归属" },
  moon: { ASC: "情绪自洽", DSC: "情感共鸣", MC: "温柔声望", IC: "安居" },
  mercury: { ASC: "灵思涌现", DSC: "畅谈知己", MC: "学习", IC: "静心研习" },
  venus: { ASC: "魅力绽放", DSC: "感情", MC: "人缘加持", IC: "美好栖居" },
  mars: { ASC: "勇气上场", DSC: "边界磨合", MC: "行动", IC: "压力" },
  jupiter: { ASC: "自信扩展", DSC: "良师益友", MC: "机会", IC: "福泽家园" },
  saturn: { ASC: "坚韧成形", DSC: "承诺考验", MC: "责任加冕", IC: "根基重塑" },
};

/** What a planet's lines bring, without the full stop. */
export const PLANET_RESULTS: Readonly<Record<PlanetKey, string>> = {
  sun: "更敢表现自己，也更容易被别人看见",
  moon: "更在意安全感、住得舒服和情绪稳定",
  mercury: "学习、表达、写作与信息机会更密集",
  venus: "人缘、感情、审美和合作更容易发生",
  mars: "行动力更强，但也要管好冲突和冲动",
  jupiter: "更容易接触贵人、教育和扩展机会",
  saturn: "责任会变重，也适合打牢长期基础",
};

/** The part of life that each angle of a chart stands for. */
export const ANGLE_MEANINGS: Readonly<Record<MapAngle, string>> = {
  ASC: "个人状态、形象和主动选择",
  DSC: "伴侣、合作和一对一关系",
  MC: "事业、名声和公开发展",
  IC: "居住、家庭和内在安稳",
};
