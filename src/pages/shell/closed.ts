import { html, type Markup } from "../../ui/html.ts";
import { pageHead } from "../../ui/parts.ts";
import { moduleBack } from "./frame/modules.ts";
import type { Feature, Room } from "./frame/room.ts";
import { toast } from "./frame/toast.ts";

const NOT_YET = "这一页还在整理，写好后会在这里打开。";

/** Rooms that people can find and not yet enter. Each says so calmly, in its own place. */
export const closedTab = (kicker: string, title: Markup): Room => ({ view: () => notYet(kicker, title) });

export const closedModule = (title: Markup): Room => ({
  view: () => html`${moduleBack}${notYet("ARS · 功能", title)}`,
});

export const closedPanel = (label: string): Room => ({
  view: () => html`<div class="plate"><h2>${label}</h2><p>${NOT_YET}</p></div>`,
});

/** Dialogs by the actions that will open them. */
export const closedDialogs = (names: Readonly<Record<string, string>>): Feature => ({
  actions: Object.fromEntries(
    Object.entries(names).map(([action, name]) => [action, () => toast(`「${name}」还在整理，写好后会在这里打开`)]),
  ),
});

function notYet(kicker: string, title: Markup): Markup {
  return html`${pageHead({ kicker, title })}<p class="plate">${NOT_YET}</p>`;
}
