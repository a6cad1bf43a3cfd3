import { pageHead } from "./markup.ts";
import { moduleBack } from "./module-page.ts";
import { toast } from "./toast.ts";

/** Each kind of room says calmly, in its own place, that it is not open. */
const closedPage = (kicker: string, title: string) => (): string =>
  `${pageHead({ kicker, title })}<p class="plate">这一页还在整理，写好后会在这里打开。</p>`;

const closedModule =
  (title: string) =>
  (..._given: unknown[]): string =>
    `${moduleBack}${closedPage("ARS · 功能", title)()}`;

const closedPanel =
  (label: string) =>
  (host: HTMLElement): void => {
    host.innerHTML = `<div class="plate"><h2>${label}</h2><p>该子功能按原站模块接入中。</p></div>`;
  };

const closedDialog =
  (name: string) =>
  (..._given: unknown[]): void =>
    toast(`「${name}」还在整理，写好后会在这里打开`);

/** A closed room has nothing to bind, to draw or to release. */
const nothing = (..._given: unknown[]): void => {};

/** The rooms that people can find and not yet enter. */
export const closedRooms = {
  // The library
  readingView: closedPage("LECTIO", "魔法<em>图书馆</em>"),
  mountReading3D: nothing,
  mountBookCovers: nothing,
  cleanupReading3D: nothing,
  openBookReader: closedDialog("阅读器"),
  readerModal: closedDialog("阅读器"),
  readerHelpModal: closedDialog("阅读说明"),
  stepLibPortal: nothing as (step: number) => void,
  openLibraryOverview: closedDialog("馆藏总览"),
  openSpiritEncyclopedia: closedDialog("天使恶魔与圣徒百科"),
  ritualPanelView: closedModule("仪式<em>存放</em>"),

  // Sub-tabs of the hub
  renderPsalmsTab: closedPanel("诗篇检索"),
  renderOccultistQuiz: closedPanel("神秘学家测试"),
  renderTreePanel: closedPanel("生命之树源质共振"),
  renderPsalmPanel: closedPanel("个人护符诗篇"),
  renderRelationshipPanel: closedPanel("双人星盘适配"),
  renderMagicSquarePanel: closedPanel("幻方工具"),

  // Cycles and places
  cyclePanelView: closedModule("周期与<em>地点</em>"),
  bindCyclePanel: nothing,
  cycleCleanupFx: nothing,
  cycleFxRefreshMotion: nothing,

  // Divination
  divinationPanelView: closedModule("占卜<em>区</em>"),
  bindDivinationPanel: nothing,
  openAstrologyDivination: closedDialog("星盘占卜"),
  openTarotDraw: closedDialog("塔罗抽牌"),
  openTarotLearning: closedDialog("塔罗学习"),
  openGeomancy: closedDialog("地占盾盘"),

  // The star chart of the day
  guidanceView: closedModule("星<em>图</em>"),
  bindGuidance: nothing,
  openGuideTab: nothing as (label: string) => void,
  toggleGuidePanel: nothing as (head: HTMLElement) => void,
  guideShowPlanet: nothing as (name: string) => void,
  guideResetCore: nothing,
  /** `el`: the chart on the page, if it stands there */
  guideChart: { el: null as Element | null },
  startGuideChart: nothing,
  stopGuideChart: nothing as (keepElement?: boolean) => void,
  drawGuideDust: nothing as (still?: boolean) => void,
  initGuideSystem: nothing,

  // The vault
  openVault: closedDialog("数据保险箱"),
  vaultSetupModal: closedDialog("数据保险箱"),
};
