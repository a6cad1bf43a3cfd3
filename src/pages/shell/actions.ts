/*
 * Looks up what to do by the name in an element's `data-action`. A handler gets the element and
 * reads its arguments from data attributes, there or further out. Many entries hand over to
 * `rooms`; those that change the view write to the shared `state` first and render afterwards.
 */
import { openAltar3D } from "./dialogs/altar.ts";
import { installModal } from "./dialogs/install.ts";
import { recordModal } from "./dialogs/record.ts";
import { $ } from "./dom.ts";
import { engineBridge } from "./engine-bridge.ts";
import { exitApp } from "./entry/session.ts";
import { startup } from "./entry/startup.ts";
import { isModalOpen } from "./modal.ts";
import { rooms } from "./rooms.ts";
import { state } from "./state.ts";
import { STORE, writeJSON } from "./storage.ts";
import { render, setTab } from "./tabs.ts";
import { toast } from "./toast.ts";
import { slotModal } from "./volumes/slot.ts";

/** The value of a data attribute on the element or on the nearest one around it that carries it. */
function around(element: HTMLElement, name: string): string {
  // The nearest attribute wins even when it is empty. A missing one gives an empty string too, so
  // callers can't tell the two apart.
  return element.closest(`[data-${name}]`)?.getAttribute(`data-${name}`) ?? "";
}

const inLibrary = () => toast("该资料在原站课程/图书馆中，后续批次接入阅读器");

/** What a click on `data-action` inside a page does. */
export const ACTIONS: Record<string, (element: HTMLElement) => unknown> = {
  breathe: () => rooms.openBreath(),
  "add-record": (element) => recordModal(element.dataset.type),
  "open-book": (element) => rooms.openBookReader(around(element, "book")),
  "check-update": () => rooms.updateModal(),
  "open-course": inLibrary,
  "open-ref": inLibrary,
  reader: () => rooms.readerModal(),
  "reader-help": () => rooms.readerHelpModal(),
  "volume-prev": () => rooms.setVolume(state.volume - 1),
  "volume-next": () => rooms.setVolume(state.volume + 1),
  "volume-enter": () => rooms.openVolumeModal(),
  // Without `data-volume` the slot belongs to the volume in `state`. `??` keeps a "0" as volume 0,
  // where `||` would replace it.
  slot: ({ dataset }) => slotModal(Number(dataset.volume ?? state.volume), dataset.slot ?? ""),
  "lib-prev": () => rooms.stepLibPortal(-1),
  "lib-next": () => rooms.stepLibPortal(1),
  "open-library": () => rooms.openLibraryOverview(),
  "altar-3d": openAltar3D,
  vault: () => rooms.openVault(),
  "spirit-encyclopedia": () => rooms.openSpiritEncyclopedia("angels"),
  "astrology-divination": () => rooms.openAstrologyDivination(),
  "tarot-draw": () => rooms.openTarotDraw(),
  "tarot-learn": () => rooms.openTarotLearning(),
  geomancy: () => rooms.openGeomancy(),
  "instrument-prev": () => show({ instrumentIndex: rooms.instrumentIndex() - 1 }),
  "instrument-next": () => show({ instrumentIndex: rooms.instrumentIndex() + 1 }),
  "instrument-jump": (element) => rooms.instrumentJump(Number(element.dataset.index)),
  "module-tab": (element) => {
    const label = around(element, "tab");
    // The label goes to `openGuideTab` only while the guidance module is current and `#guideAcc`
    // is in the page. That path leaves `moduleTab` as it was.
    if (state.hubModule === "guidancePanel" && $("#guideAcc")) rooms.openGuideTab(label);
    else show({ moduleTab: label });
  },
  "cycle-tab": (element) => show({ cycleTab: around(element, "tab") }),
  "div-tab": (element) => show({ divTab: around(element, "tab"), divEntered: false }),
  "div-enter": () => show({ divEntered: true }),
  module: (element) => {
    const id = around(element, "module");
    // Decided before `show`, which renders at once, so a render that reads the flag finds it
    // settled. Entering another module sets it to false.
    rooms.guardianIntro.pending = id === "guardianPanel" && !rooms.guardianIntroDisabled();
    show({ hubModule: id });
  },
  "module-back": () => show({ hubModule: undefined }),
  "guide-toggle": (element) => rooms.toggleGuidePanel(element),
  "guide-star": (element) => rooms.guideShowPlanet(element.dataset.planet ?? ""),
  "guide-core-reset": () => rooms.guideResetCore(),
  "module-open": (element) => setTab(around(element, "target")),
  "add-practice": () => rooms.practiceFormModal(),
  "refresh-records": () => rooms.loadRecordsData(),
  "practice-detail": (element) => rooms.practiceDetailModal(around(element, "id")),
  "daily-detail": openDailyDetail,
  "chart-data": () => rooms.openChartData(),
  "guardian-refresh": () => rooms.loadGuardianModule(),
  "guardian-profile": (element) => rooms.guardianActivateProfile(element.dataset.id ?? ""),
  "open-profile-switch": () => rooms.openProfileSwitch(),
  "replay-intro": () => {
    // The reset has to come before the replay. Each is skipped where `startup()` or its method is
    // absent.
    startup()?.reset?.();
    startup()?.replay?.();
  },
  "edit-profile": () => rooms.editProfileModal(),
  "vault-setup": () => rooms.vaultSetupModal(),
  "vault-backup": () => toast("导出为界面占位，未实现加密"),
  install: installModal,
  exit: exitApp,
  "delete-record": (element) => {
    // Drops each record with this id, duplicates included. The state changes first because the
    // write below takes its list from there.
    state.records = state.records.filter((record) => record.id !== element.dataset.id);
    writeJSON(STORE.records, state.records);
    render();
    toast("已删除本机记录");
  },
};

/**
 * Keys left out of `change` keep their value, but a key given as undefined is copied too: that is
 * how `module-back` clears `hubModule`. Several keys in one call cost one render.
 */
function show(change: Partial<typeof state>) {
  Object.assign(state, change);
  render();
}

async function openDailyDetail() {
  // A digest already in `state` opens without asking the engine. With neither digest nor bridge
  // the click does nothing.
  if (state.daily) return rooms.dailyModal(state.daily);
  const bridge = engineBridge();
  if (!bridge) return;
  try {
    const digest = await bridge.daily();
    rooms.updateHomeDaily(digest);
    // The home page gets the digest either way, but a dialog opened during the wait is not
    // replaced.
    if (!isModalOpen()) rooms.dailyModal(digest);
  } catch (error) {
    // `||` lets an empty message fall back to the sentence as well.
    toast((error as Error)?.message || "今日讯息尚未就绪");
  }
}
