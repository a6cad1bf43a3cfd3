/** The panels of the page in the order of their tabs, with what the directory says of each. */
export const PANELS = [
  { id: "fortunePanel", title: "每日运势", numeral: "0", latin: "HODIE", about: "今日讯息、状态、颜色与行动节奏。" },
  {
    id: "celestialPanel",
    title: "档案录入与nga",
    numeral: "Ⅰ",
    latin: "CAELESTIA",
    about: "录入出生资料，得到星盘与守护天使的名字。",
  },
  {
    id: "guidancePanel",
    title: "星图",
    numeral: "Ⅱ",
    latin: "COTIDIANA",
    about: "今天的天空、天使讯息，还有周期与地点。",
  },
  {
    id: "archivePanel",
    title: "灵性探究",
    numeral: "Ⅲ",
    latin: "STUDIUM",
    about: "本机档案、生命之树与个人护符诗篇。",
  },
  {
    id: "ritualPanel",
    title: "仪式存放",
    numeral: "Ⅳ",
    latin: "RITUS",
    about: "收好的仪式文本与步骤。",
    vacant: "仪式文本还在逐份校订，定稿以后会收在这里。",
  },
  {
    id: "instrumentsPanel",
    title: "实践功能区",
    numeral: "Ⅴ",
    latin: "INSTRUMENTA",
    about: "七十二天使日历、时辰天使，还有自己的日记。",
  },
  {
    id: "divinationPanel",
    title: "占卜区",
    numeral: "Ⅵ",
    latin: "DIVINATIO",
    about: "星盘、塔罗与地占。",
  },
  {
    id: "majestyPanel",
    title: "魔法图书馆",
    numeral: "Ⅶ",
    latin: "BIBLIOTHECA",
    about: "可以慢慢读的书。",
    vacant: "书架还在整理，上架以后可以在这里慢慢读。",
  },
  { id: "altarPanel", title: "圣坛", numeral: "", latin: "ALTARE", about: "安放一份愿望的地方。" },
] as const satisfies readonly PanelEntry[];

export interface PanelEntry {
  id: string;
  title: string;
  numeral: string;
  latin: string;
  about: string;
  /** what the panel says until a section stands in it */
  vacant?: string;
}

export type PanelId = (typeof PANELS)[number]["id"];
