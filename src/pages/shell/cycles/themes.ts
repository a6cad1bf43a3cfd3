/** The map's themes on this page. There is one chosen theme: the one that the engine's map shows. */
import { MAP_THEME_BUTTONS } from "../../../../content/astro-map/themes.ts";
import { $, $$, nearest } from "../frame/dom.ts";
import { state } from "../frame/state.ts";

const THEME = "[data-map-theme]";

export function themeLabel(id: string): string {
  return MAP_THEME_BUTTONS.find((button) => button.id === id)?.label ?? id;
}

export function chooseTheme(theme: string, host: HTMLElement): void {
  state.cycleTheme = theme;
  for (const button of $$(THEME, host)) {
    const active = button.dataset.mapTheme === theme;
    button.classList.toggle("is-active", active);
    button.setAttribute("aria-pressed", String(active));
  }
}

/** The theme that the engine marked in its own buttons. */
export function markedTheme(host: HTMLElement): string {
  return $(`${THEME}.is-active`, host)?.dataset.mapTheme ?? state.cycleTheme;
}

export function onTheme(host: HTMLElement, wanted: (theme: string) => void): void {
  host.addEventListener("click", ({ target }) => {
    const theme = nearest(target, THEME)?.dataset.mapTheme;
    if (theme) wanted(theme);
  });
}
