/*
 * Runs after new markup is in place and uses the current tab, plus the hub module when the hub is
 * open, to pick which rooms to bind, load or release. Two branches do the releasing: home effects
 * on every tab but home, cycle effects wherever the cycle panel is not showing.
 */
import { reading } from "./modal.ts";
import { rooms } from "./rooms.ts";
import { state } from "./state.ts";
import { bindTextModules } from "./text-modules.ts";

/** Wires what the new markup needs and releases what belonged to the page before. */
export function bindPage(): void {
  const { tab } = state;
  // Undefined outside the hub, so a module name left in state can't bind a panel from another tab.
  const hub = tab === "hub" ? state.hubModule : undefined;
  if (tab === "hub") rooms.bindStage();
  if (tab === "reading" && !reading.suspended) {
    rooms.mountReading3D();
    rooms.mountBookCovers();
  }
  if (tab === "home") {
    rooms.loadHomeDaily();
    rooms.initHomeFx();
  } else rooms.homeFxCleanup();
  if (tab === "records") rooms.loadRecordsData();
  if (hub === "guidancePanel") rooms.bindGuidance();
  if (hub === "divinationPanel") rooms.bindDivinationPanel();
  if (hub === "cyclePanel") rooms.bindCyclePanel();
  else rooms.cycleCleanupFx();
  if (hub === "guardianPanel") rooms.bindGuardianPanel();
  if (tab === "hub") rooms.bindModuleTabs();
  if (hub === "ritualPanel") rooms.styleRitualFrames();
  bindTextModules();
  if (tab === "profile") rooms.loadEngineProfileCard();
}
