import { stepTaken, type Way } from "../../../ui/back.ts";
import { holdFocus } from "../../../ui/focus.ts";
import { fill, html } from "../../../ui/html.ts";
import { $, $$ } from "./dom.ts";
import { playLoadbar } from "./loadbar.ts";
import { closeModal } from "./modal.ts";
import { isTab, NAV, type TabId } from "./navigation.ts";
import { applyPrefs } from "./prefs.ts";
import { initReveal } from "./reveal.ts";
import { act, closeRooms, openRoom, tabRoom } from "./rooms.ts";
import { prefersReduced, type ShellState, state } from "./state.ts";
import { bindTextModules } from "./text-modules.ts";

/** The tabs that Back returns to, the last one first of all. */
let former: TabId[] = [];

const wayBack: Way = {
  depth() {
    if (!state.unlocked) return 0;
    const inModule = state.hubModule && [...former, state.tab].includes("hub");
    return former.length + (inModule ? 1 : 0);
  },
  back() {
    if (state.tab === "hub" && state.hubModule) act("module-back");
    else {
      const [last] = former.splice(-1);
      setTab(last!, { returning: true });
    }
  },
};

/** Turns to a tab. Sub-tab buttons carry `data-tab` too, so any other value is none of ours. */
export function setTab(tab: string, { keepScroll = false, returning = false } = {}): void {
  if (!isTab(tab)) return;
  playLoadbar();
  if (!returning && tab !== state.tab) former = [...former.filter((one) => one !== tab), state.tab];
  state.tab = tab;
  closeModal(true);
  render();
  updateNavIndicator();
  if (!keepScroll) scrollTo({ top: 0, behavior: prefersReduced ? "instant" : "smooth" });
  $("#view")?.focus({ preventScroll: true });
}

/** Builds the current tab anew from the state; every change that shows calls it. The keyboard stays where it was. */
export function render(): void {
  const page = $("#page");
  if (!page || !state.unlocked) return; // whoever has left finds it built when they come back
  const giveBack = page.contains(document.activeElement) ? holdFocus() : undefined;
  closeRooms();
  const room = tabRoom(state.tab);
  fill(page, room.view?.() ?? html``);
  const name = $("#brandPage");
  if (name) name.textContent = NAV.find((tab) => tab.id === state.tab)!.label;
  for (const button of $$(".nav__item")) {
    if (button.dataset.tab === state.tab) button.setAttribute("aria-current", "page");
    else button.removeAttribute("aria-current");
  }
  applyPrefs();
  initReveal();
  openRoom(room, page);
  bindTextModules();
  for (const listener of listeners) listener();
  if (document.activeElement === document.body) giveBack?.();
  stepTaken(wayBack);
}

/** Remembers what has changed and shows it. */
export function show(change: Partial<ShellState>): void {
  Object.assign(state, change);
  render();
}

const listeners: (() => void)[] = [];

/** For what marks things on every page: called whenever a page has been built. */
export function afterRender(listener: () => void): void {
  listeners.push(listener);
}

/** Moves the mark under the active navigation button. */
export function updateNavIndicator(): void {
  const indicator = $(".nav__indicator");
  const active = $('.nav__item[aria-current="page"]');
  if (!indicator || !active || !$("#nav")) return;
  indicator.style.width = `${active.offsetWidth}px`;
  indicator.style.left = `${active.offsetLeft}px`;
  indicator.style.transform = "none";
}
