/*
 * Ties seven life areas to the planets and supplies the words shown for them. A theme leads to its
 * planet through MAP_THEMES, and MAP_THEME_BY_PLANET leads back, so the two have to change
 * together. In each theme the leading planet also stands first in relatedPlanets. The button list
 * sets its own order and repeats the theme labels by hand, so a new label has to be entered in
 * both places.
 */
import type { MapTheme, MapThemeKey } from "../../src/contract/astro-map.ts";
import type { PlanetKey } from "../../src/contract/chart.ts";

/** The life areas that somebody can put in front on the map. */
export const MAP_THEMES: Readonly<Record<MapThemeKey, MapTheme>> = {
  glory: {
    planet: "sun",
    relatedPlanets: ["sun", "jupiter"],
    label: "事业",
    description: "在这里更容易受到认可",
    shortResult: "更容易被看见和认可",
    reality: "工作机会、公开评价与长期发展",
  },
  home: {
    planet: "moon",
    relatedPlanets: ["moon", "venus"],
    label: "安居",
    description: "在这里更容易安心生活",
    shortResult: "更容易住得安心舒服",
    reality: "住房、家庭支持与日常安全感",
  },
  intellect: {
    planet: "mercury",
    relatedPlanets: ["mercury", "jupiter"],
    label: "学习",
    description: "在这里更容易学会表达",
    shortResult: "更容易学会表达想法",
    reality: "课程、语言、写作与信息环境",
  },
  romance: {
    planet: "venus",
    relatedPlanets: ["venus", "moon"],
    label: "感情",
    description: "在这里更容易遇到桃花",
    shortResult: "更容易碰到喜欢的人",
    reality: "回应是否对等、关系边界与承诺",
  },
  courage: {
    planet: "mars",
    relatedPlanets: ["mars", "sun"],
    label: "行动",
    description: "在这里更容易主动突破",
    shortResult: "更容易鼓起勇气行动",
    reality: "行动空间、竞争强度与安全边界",
  },
  mentors: {
    planet: "jupiter",
    relatedPlanets: ["jupiter", "sun"],
    label: "机会",
    description: "在这里更容易遇到贵人",
    shortResult: "更容易遇到支持你的贵人",
    reality: "资源质量、规则门槛与人脉兑现",
  },
  trials: {
    planet: "saturn",
    relatedPlanets: ["saturn", "mars"],
    label: "压力",
    description: "在这里更容易磨出韧劲",
    shortResult: "更容易在压力中长出韧性",
    reality: "责任边界、体力负担与退出条件",
  },
};

/**
 * The inverse of the planet field in MAP_THEMES, which works because no planet leads two themes.
 * Related planets play no part: jupiter is related to glory, intellect and mentors, but leads only
 * mentors.
 */
export const MAP_THEME_BY_PLANET: Readonly<Record<PlanetKey, MapThemeKey>> = {
  sun: "glory",
  moon: "home",
  mercury: "intellect",
  venus: "romance",
  mars: "courage",
  jupiter: "mentors",
  saturn: "trials",
};

/** The buttons above the map in their order; `all` is no theme but every line. */
export const MAP_THEME_BUTTONS: readonly { id: MapThemeKey | "all"; sign: string; label: string }[] = [
  { id: "all", sign: "✦", label: "全部线路" },
  { id: "glory", sign: "☉", label: "事业" },
  { id: "home", sign: "☾", label: "安居" },
  { id: "trials", sign: "♄", label: "压力" },
  { id: "romance", sign: "♀", label: "感情" },
  { id: "intellect", sign: "☿", label: "学习" },
  { id: "courage", sign: "♂", label: "行动" },
  { id: "mentors", sign: "♃", label: "机会" },
];
