/** What tradition lays over the map: four quarters, seven spheres and a card for each theme. */
import type { MapThemeKey } from "../../src/contract/astro-map.ts";
import type { PlanetKey } from "../../src/contract/chart.ts";

/**
 * East, south, west and north. The characters are data as well as text: they are the keys of
 * ENOCH_QUARTERS, so translating them would break the lookup.
 */
export type MainDirection = "东" | "南" | "西" | "北";

/**
 * The direction repeats the record's key, so an entry still says where it belongs once it has been
 * taken out of the table.
 */
export interface EnochQuarter {
  readonly direction: MainDirection;
  readonly element: string;
  /**
   * Direction and element joined by a dot, written out by hand; a change to either field has to be
   * repeated here.
   */
  readonly name: string;
  readonly note: string;
}

export const ENOCH_QUARTERS: Readonly<Record<MainDirection, EnochQuarter>> = {
  东: { direction: "东", element: "Air", name: "东 · Air", note: "Golden Dawn 解释层：拉斐尔 / 风" },
  南: { direction: "南", element: "Fire", name: "南 · Fire", note: "Golden Dawn 解释层：米迦勒 / 火" },
  西: { direction: "西", element: "Water", name: "西 · Water", note: "Golden Dawn 解释层：加百列 / 水" },
  北: { direction: "北", element: "Earth", name: "北 · Earth", note: "Golden Dawn 解释层：乌列尔 / 土" },
};

export interface PlanetDirection {
  readonly direction: MainDirection;
  /**
   * Equals the element of the ENOCH_QUARTERS entry for the same direction, as with 南 and Fire for
   * mars. It is a plain string, so the compiler would not notice the two tables drifting apart.
   */
  readonly quarter: string;
  /**
   * Chosen per planet, not per quarter: moon and venus both point west, yet have Gabriel and
   * Haniel. It is also independent of ARCHANGELS, where venus has Anael.
   */
  readonly angel: string;
  readonly note: string;
}

/** The symbolic direction of each guardian planet; it never moves a city in the ranking. */
export const GUARDIAN_DIRECTION_BY_PLANET: Readonly<Record<PlanetKey, PlanetDirection>> = {
  sun: { direction: "东", quarter: "Air", angel: "Raphael", note: "守护行星的太阳主题借用东 / 风作象征入口" },
  moon: { direction: "西", quarter: "Water", angel: "Gabriel", note: "守护行星的月亮主题借用西 / 水作象征入口" },
  mercury: { direction: "东", quarter: "Air", angel: "Zevaved", note: "守护行星的水星主题借用东 / 风作象征入口" },
  venus: { direction: "西", quarter: "Water", angel: "Haniel", note: "守护行星的金星主题借用西 / 水作象征入口" },
  mars: { direction: "南", quarter: "Fire", angel: "Khamael", note: "守护行星的火星主题借用南 / 火作象征入口" },
  jupiter: { direction: "东", quarter: "Air", angel: "Tzadkiel", note: "守护行星的木星主题借用东 / 风作象征入口" },
  saturn: { direction: "北", quarter: "Earth", angel: "Tzaphkiel", note: "守护行星的土星主题借用北 / 土作象征入口" },
};

/** Sphere and keywords of each planet. */
export const KABBALAH: Readonly<Record<PlanetKey, readonly [title: string, keywords: string]>> = {
  saturn: ["Binah · 理解", "结构、责任、边界、长期建设"],
  jupiter: ["Chesed · 慈悲", "扩张、教育、资源、保护"],
  mars: ["Geburah · 严厉", "行动、冲突、切断、纪律"],
  sun: ["Tiphereth · 美", "核心、自我整合、公开表达"],
  venus: ["Netzach · 胜利", "关系、美感、价值、吸引"],
  mercury: ["Hod · 荣耀", "学习、语言、分析、技术"],
  moon: ["Yesod · 基础", "记忆、习惯、梦、情绪基础"],
};

/** What each sphere asks of somebody, in plain words. */
export const KABBALAH_PLAIN: Readonly<Record<PlanetKey, string>> = {
  saturn: "把压力、边界和长期责任整理成可执行的结构",
  jupiter: "把资源、学习和支持扩大，但要记得边界与成本",
  mars: "把冲劲用在决断和边界上，不把摩擦扩大成伤害",
  sun: "把自我表达、责任和真实感重新放到同一条主线上",
  venus: "看清喜欢、价值和关系投入是否真的彼此对等",
  mercury: "把信息、语言和分析能力变成清楚的实际行动",
  moon: "先照顾情绪、习惯和生活底盘，再谈更大的改变",
};

/**
 * Keyed by theme, so a planet reaches its card through MAP_THEME_BY_PLANET: saturn gives trials,
 * which gives "major-11". Numbers are padded to two digits, and since the values are plain
 * strings, a mistyped id such as "major-3" would still compile.
 */
export const TAROT_THEME_CARDS: Readonly<Record<MapThemeKey, string>> = {
  glory: "major-19",
  home: "major-03",
  intellect: "major-01",
  romance: "major-06",
  courage: "major-07",
  mentors: "major-05",
  trials: "major-11",
};
