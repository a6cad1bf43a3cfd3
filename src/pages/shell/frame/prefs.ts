import { cursorWanted, setCursorEnabled } from "./ambience/cursor.ts";
import { startDust, stopDust } from "./ambience/dust.ts";
import { $, $$ } from "./dom.ts";
import { type ShellPrefs, state } from "./state.ts";
import { STORE, writeJSON } from "./storage.ts";

export function savePrefs(): void {
  const { threeD, cursor, remind, motion } = state.prefs;
  writeJSON(STORE.prefs, { threeD, cursor, remind: Boolean(remind), motion });
}

/** Brings the page, its switches and the layers behind it in line with the preferences. */
export function applyPrefs(): void {
  const { threeD, motion } = state.prefs;
  document.documentElement.dataset.motion = motion === false ? "off" : "on";
  document.documentElement.dataset["3d"] = threeD ? "on" : "off";
  setCursorEnabled(cursorWanted());
  if (motion === false) stopDust();
  else startDust();
  for (const element of $$("[data-toggle]")) {
    element.setAttribute("aria-checked", String(switchShows(element.dataset.toggle as keyof ShellPrefs)));
  }
  $('.topbar [data-action="toggle-3d"]')?.setAttribute("aria-pressed", String(threeD));
}

/** What a preference's switch shows. The one for motion is labelled 降低动态: it is on when motion is reduced. */
export function switchShows(name: keyof ShellPrefs): boolean {
  return name === "motion" ? state.prefs.motion === false : Boolean(state.prefs[name]);
}
