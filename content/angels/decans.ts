import type { PlanetKey } from "../../src/contract/chart.ts";

/** The planets that rule the decans, in an order that runs on through the whole zodiac. */
export const CHALDEAN_DECAN_RULERS: readonly PlanetKey[] = [
  "mars",
  "sun",
  "venus",
  "mercury",
  "moon",
  "saturn",
  "jupiter",
];

export const RULER_THEMES: Readonly<Record<PlanetKey, readonly [string, string]>> = {
  sun: ["保护", "破除阻碍"],
  moon: ["保护", "爱情"],
  mercury: ["财运", "破除阻碍"],
  venus: ["爱情", "财运"],
  mars: ["破除阻碍", "保护"],
  jupiter: ["财运", "保护"],
  saturn: ["保护", "破除阻碍"],
};

export const RULER_TABOOS: Readonly<Record<PlanetKey, string>> = {
  sun: "避免为了面子争强，先确认真正目标。",
  moon: "避免把一时情绪当成事实，也不要替别人猜答案。",
  mercury: "避免轻信转述；合同、数字与发送对象要再核对一次。",
  venus: "避免为取悦别人过度消费或答应不想做的事。",
  mars: "避免冲动对抗、危险操作和带着怒气作决定。",
  jupiter: "避免夸大承诺、过度乐观或未经评估的投机。",
  saturn: "避免因害怕失败而拖延，也不要用控制代替边界。",
};

/** For a planet that rules no decan. */
export const DEFAULT_THEMES: readonly string[] = ["保护"];
export const DEFAULT_TABOO = "避免仓促决定，先核对事实与现实条件。";
