import { drawDust, startDust, stopDust } from "./ambience/dust.ts";
import { kesh } from "./content.ts";
import { nearest } from "./dom.ts";
import { exitApp } from "./entry/session.ts";
import { startup } from "./entry/startup.ts";
import { closeModal } from "./modal.ts";
import { isTab } from "./navigation.ts";
import { applyPrefs, savePrefs, switchShows } from "./prefs.ts";
import { initReveal } from "./reveal.ts";
import type { Feature } from "./room.ts";
import { act, moveRooms } from "./rooms.ts";
import { type ShellPrefs, state } from "./state.ts";
import { render, setTab } from "./tabs.ts";
import { toast } from "./toast.ts";

/** The frame's own actions. */
export const frameActions: Feature = {
  actions: {
    exit: exitApp,
    /** A tab and, where it names one, a module of the functions tab. */
    "module-open": (element) => {
      const way = nearest(element, "[data-target]");
      setTab(way?.dataset.target ?? "");
      if (way?.dataset.module) act("module", way);
    },
    "replay-intro": () => {
      const film = startup();
      if (!film) toast("开场动画暂时不能播放");
      film?.reset?.();
      film?.replay?.();
    },
  },
};

/** Serves everything that a tab or a dialog renders. The first check that finds something acts. */
export function pageClick({ target }: Event): void {
  const legacy = nearest(target, "[data-legacy], [data-legacy-url]");
  const segment = nearest(target, "[data-seg]");
  const acting = nearest(target, "[data-action]");
  const toggle = nearest(target, "[data-toggle]");
  if (legacy) act("legacy", legacy);
  else if (segment) chooseSegment(segment.dataset.seg!);
  else if (acting && act(acting.dataset.action!, acting)) return;
  else if (toggle) switchPreference(toggle);
}

/** Serves the frame around the page: top bar, navigation, gate and dialogs, and tabs wherever they are offered. */
export function frameClick(event: Event): void {
  const { target } = event;
  const inTopbar = nearest(target, ".topbar [data-action]");
  const tab = nearest(target, "[data-tab]");
  const opener = nearest(target, "[data-open]");
  const entry = nearest(target, "[data-nav]");
  if (inTopbar?.dataset.action === "toggle-3d") toggle3d();
  else if (inTopbar) act(inTopbar.dataset.action!, inTopbar);
  else if (tab) {
    event.preventDefault(); // the brand is a link
    setTab(tab.dataset.tab!);
  } else if (opener) openDocument(opener.dataset.open!);
  else if (entry) followDirectory(entry.dataset.nav!);
}

/** The legal statement, the directory and the like are actions too: `open-legal`, `open-directory` … */
function openDocument(kind: string) {
  act(`open-${kind}`);
}

function followDirectory(place: string) {
  closeModal();
  if (place.startsWith("hub:")) {
    const volume = kesh().volumes.findIndex(({ id }) => id === place.slice(4));
    if (volume >= 0) {
      state.volume = volume;
      state.seg.hub = String(volume);
    }
    state.hubModule = undefined; // who chooses a volume doesn't look for the module that was left open
    setTab("hub");
  } else if (isTab(place)) setTab(place);
  else openDocument(place);
}

function chooseSegment(key: string) {
  state.seg[state.tab] = key;
  render();
}

const threeDNotice = () => toast(state.prefs.threeD ? "已开启 3D 展位" : "已暂停 3D 动画");

function toggle3d() {
  state.prefs.threeD = !state.prefs.threeD;
  savePrefs();
  applyPrefs();
  threeDNotice();
}

function switchPreference(element: HTMLElement) {
  const name = element.dataset.toggle as keyof ShellPrefs;
  if (!["threeD", "cursor", "remind", "motion"].includes(name)) return;
  const { prefs } = state;
  // Motion is absent until somebody chooses, and absent means full motion.
  prefs[name] = name === "motion" ? prefs.motion === false : !prefs[name];
  element.setAttribute("aria-checked", String(switchShows(name)));
  savePrefs();
  applyPrefs();
  if (name === "threeD") threeDNotice();
  else if (name === "cursor") toast(prefs.cursor ? "已开启自定义光标" : "已关闭自定义光标");
  else if (name === "remind") toast("提醒设置为占位");
  else {
    if (prefs.motion === false) {
      stopDust();
      drawDust(true);
    } else startDust();
    moveRooms();
    initReveal();
    toast(prefs.motion === false ? "已降低动态" : "已恢复动效");
  }
}
