import { openBreath, stopBreath } from "./frames/breath.ts";
import { breathState } from "./frames/breath-state.ts";
import { renderPalmTest } from "./frames/palm.ts";
import { styleRitualFrames } from "./frames/ritual.ts";
import { openLegacy } from "./frames/runner.ts";
import { bindStage, openVolumeModal, setVolume } from "./frames/volume.ts";
import { bindGuardianPanel, guardianActivateProfile, loadGuardianModule } from "./guardian/panel.ts";
import { guardianPanelView } from "./guardian/view.ts";
import { guardianIntroDisabled, startGuardianIntro } from "./guardian-intro/intro.ts";
import { guardianIntroMarkup } from "./guardian-intro/markup.ts";
import { guardianIntro } from "./guardian-intro/state.ts";
import { loadHomeDaily, updateHomeDaily } from "./home/daily.ts";
import { dailyModal } from "./home/modal.ts";
import { homeFxCleanup, initHomeFx } from "./home/parallax.ts";
import { homeView } from "./home/view.ts";
import { cleanupModuleStages } from "./hub/stages.ts";
import { bindModuleTabs } from "./hub/tabs.ts";
import { hubView } from "./hub/view.ts";
import { instrumentIndex, instrumentJump, renderInstruments } from "./instruments/carousel.ts";
import { practiceDetailModal } from "./journal/detail.ts";
import { practiceFormModal } from "./journal/form.ts";
import { loadRecordsData } from "./journal/list.ts";
import { recordsView } from "./journal/view.ts";
import { pageHead } from "./markup.ts";
import { moduleBack } from "./module-page.ts";
import { loadEngineProfileCard } from "./profiles/card.ts";
import { openChartData } from "./profiles/chart-data.ts";
import { editProfileModal } from "./profiles/editor.ts";
import { openProfileSwitch } from "./profiles/switch.ts";
import { profileView } from "./profiles/view.ts";
import { toast } from "./toast.ts";
import { aboutModal } from "./updates/about.ts";
import { applyUpdateBadges, ensureUpdateEntry } from "./updates/badges.ts";
import { updateModal } from "./updates/modal.ts";

/*
 * The one table through which the shell reaches everything behind its doors: tab views, module panels, dialogs and
 * what binds them. A feature lives in a folder of its own beside this file and takes its place here with one line,
 * `homeView,` instead of `homeView: emptyPage(…)`. Give such functions their return types, and write them as
 * `function` declarations: they import the shell's helpers, and the shell imports them.
 */

/** A leaf that is not written yet says so, calmly, in one sentence. */
const emptyPage = (kicker: string, title: string) => (): string =>
  `${pageHead({ kicker, title })}<p class="plate">这一页还在整理，写好后会在这里打开。</p>`;

const emptyModule =
  (title: string) =>
  (..._given: unknown[]): string =>
    `${moduleBack}${emptyPage("ARS · 功能", title)()}`;

const emptyPanel =
  (label: string) =>
  (host: HTMLElement): void => {
    host.innerHTML = `<div class="plate"><h2>${label}</h2><p>该子功能按原站模块接入中。</p></div>`;
  };

const soon =
  (name: string) =>
  (..._given: unknown[]): void =>
    toast(`「${name}」还在整理，写好后会在这里打开`);

const nothing = (..._given: unknown[]): void => {};

export const rooms = {
  // Tabs: each returns the whole markup of its page
  homeView,
  readingView: emptyPage("LECTIO", "魔法<em>图书馆</em>"),
  recordsView,
  hubView,
  profileView,

  // home/: the day's reading and the light behind it
  loadHomeDaily,
  updateHomeDaily,
  dailyModal,
  initHomeFx,
  homeFxCleanup,

  // reading/: the library
  mountReading3D: nothing,
  mountBookCovers: nothing,
  cleanupReading3D: nothing,
  openBookReader: soon("阅读器"),
  readerModal: soon("阅读器"),
  readerHelpModal: soon("阅读说明"),
  stepLibPortal: nothing as (step: number) => void,
  openLibraryOverview: soon("馆藏总览"),
  openSpiritEncyclopedia: soon("天使恶魔与圣徒百科"),
  ritualPanelView: emptyModule("仪式<em>存放</em>"),

  // journal/
  loadRecordsData,
  practiceFormModal,
  practiceDetailModal,

  // hub/: the module pages and their sub-tabs
  bindModuleTabs,
  /** releases the 3D stages of the sub-tabs; called before every page is built and on leaving */
  cleanupModuleStages,
  instrumentIndex,
  instrumentJump,

  // What other folders show in a sub-tab of the hub: each draws into the place it is given (hub/panels.ts)
  renderInstruments,
  renderPsalmsTab: emptyPanel("诗篇检索"),
  renderPalmTest,
  renderOccultistQuiz: emptyPanel("神秘学家测试"),
  renderTreePanel: emptyPanel("生命之树源质共振"),
  renderPsalmPanel: emptyPanel("个人护符诗篇"),
  renderRelationshipPanel: emptyPanel("双人星盘适配"),
  renderMagicSquarePanel: emptyPanel("幻方工具"),

  // guardian/
  guardianPanelView,
  bindGuardianPanel,
  loadGuardianModule,
  guardianActivateProfile,
  guardianIntroDisabled,
  guardianIntroMarkup,
  startGuardianIntro,
  guardianIntro,

  // cycle/
  cyclePanelView: emptyModule("周期与<em>地点</em>"),
  bindCyclePanel: nothing,
  cycleCleanupFx: nothing,
  cycleFxRefreshMotion: nothing,

  // divination/ and guidance/
  divinationPanelView: emptyModule("占卜<em>区</em>"),
  bindDivinationPanel: nothing,
  openAstrologyDivination: soon("星盘占卜"),
  openTarotDraw: soon("塔罗抽牌"),
  openTarotLearning: soon("塔罗学习"),
  openGeomancy: soon("地占盾盘"),
  guidanceView: emptyModule("星<em>图</em>"),
  bindGuidance: nothing,
  openGuideTab: nothing as (label: string) => void,
  toggleGuidePanel: nothing as (head: HTMLElement) => void,
  guideShowPlanet: nothing as (name: string) => void,
  guideResetCore: nothing,
  guideChart: { el: null as Element | null },
  startGuideChart: nothing,
  stopGuideChart: nothing as (keepElement?: boolean) => void,
  drawGuideDust: nothing as (still?: boolean) => void,
  initGuideSystem: nothing,

  // profile/
  loadEngineProfileCard,
  editProfileModal,
  openProfileSwitch,
  openChartData,
  openVault: soon("数据保险箱"),
  vaultSetupModal: soon("数据保险箱"),

  // frames/: breathing overlay, module runner, volume stage, ritual frames
  openBreath,
  stopBreath,
  breathState,
  openLegacy,
  setVolume,
  openVolumeModal,
  bindStage,
  styleRitualFrames,

  // updates/
  updateModal,
  aboutModal,
  ensureUpdateEntry,
  applyUpdateBadges,
};

/** What a click on `data-action` does beyond the shell's own table (actions.ts); a folder adds its table here. */
export const roomActions: Record<string, (element: HTMLElement) => unknown> = {};
