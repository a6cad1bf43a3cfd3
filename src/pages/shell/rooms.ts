import { openBreath, stopBreath } from "./breath/exercise.ts";
import { breathState } from "./breath/state.ts";
import { closedRooms } from "./closed-rooms.ts";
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
import { renderPalmTest } from "./palm/frame.ts";
import { loadEngineProfileCard } from "./profiles/card.ts";
import { openChartData } from "./profiles/chart-data.ts";
import { editProfileModal } from "./profiles/editor.ts";
import { openProfileSwitch } from "./profiles/switch.ts";
import { profileView } from "./profiles/view.ts";
import { styleRitualFrames } from "./rituals/frames.ts";
import { openLegacy } from "./runner/runner.ts";
import { aboutModal } from "./updates/about.ts";
import { applyUpdateBadges, ensureUpdateEntry } from "./updates/badges.ts";
import { updateModal } from "./updates/modal.ts";
import { bindStage, openVolumeModal, setVolume } from "./volumes/stage.ts";

/**
 * The one table through which the shell's frame reaches its tabs, panels and dialogs; the comments name their folders.
 * They import the frame's helpers, and the frame imports them: so they are `function` declarations, which exist before
 * the table does, and state their return types.
 */
export const rooms = {
  ...closedRooms,

  // home/: the day's reading and the light behind it
  homeView,
  loadHomeDaily,
  updateHomeDaily,
  dailyModal,
  initHomeFx,
  homeFxCleanup,

  // journal/
  recordsView,
  loadRecordsData,
  practiceFormModal,
  practiceDetailModal,

  // hub/: the functions tab, its module pages and their sub-tabs
  hubView,
  bindModuleTabs,
  /** releases the 3D stages of the sub-tabs; called before every page is built and on leaving */
  cleanupModuleStages,

  // instruments/ and palm/: sub-tabs that draw into the place they are given
  renderInstruments,
  instrumentIndex,
  instrumentJump,
  renderPalmTest,

  // guardian/ and guardian-intro/
  guardianPanelView,
  bindGuardianPanel,
  loadGuardianModule,
  guardianActivateProfile,
  guardianIntroDisabled,
  guardianIntroMarkup,
  startGuardianIntro,
  guardianIntro,

  // profiles/
  profileView,
  loadEngineProfileCard,
  editProfileModal,
  openProfileSwitch,
  openChartData,

  // breath/
  openBreath,
  stopBreath,
  breathState,

  // volumes/
  setVolume,
  openVolumeModal,
  bindStage,

  // runner/ and rituals/: pages in frames
  openLegacy,
  styleRitualFrames,

  // updates/
  updateModal,
  aboutModal,
  ensureUpdateEntry,
  applyUpdateBadges,
};
