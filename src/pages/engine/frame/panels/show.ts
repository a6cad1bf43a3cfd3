/** The page shows one panel at a time; every switch is announced, and the 3D scenes come and go with it. */

import { published } from "../../../../platform/publish.ts";
import { readText, writeText } from "../../../../platform/storage.ts";
import { stepTaken, type Way } from "../../../../ui/back.ts";
import { showInRow } from "../../../../ui/tab-row.ts";
import { enteredDoors, leaveDoor } from "../doors/enter.ts";
import { byId, find } from "../elements.ts";
import { scrollToPageTop } from "../page.ts";
import { redraw } from "../redraw.ts";
import { sendTelemetry } from "../telemetry/session.ts";
import { armSceneWatchdog } from "./watchdog.ts";

const LAST_PANEL_KEY = "vesperlantium-last-panel-v1";
const ALTAR_MARGIN_PX = 12;

/** The panels that Back returns to, the last one first of all. */
let former: string[] = [];

/** Back leaves the doors of a panel before the panel itself. */
const wayBack: Way = {
  depth: () => former.length + enteredDoors([...former, openPanel() ?? ""]),
  back() {
    if (!leaveDoor(openPanel() ?? "")) showPanel(former.at(-1)!, true);
  },
};

/** To be called when a door was entered. */
export const stepInside = (): void => stepTaken(wayBack);

const openPanel = () => document.querySelector(".category-panel:not([hidden])")?.id;

export function showPanel(panelId: string, returning = false): void {
  const panel = categoryPanel(panelId);
  if (!panel || isKeptAtAltar(panel.id)) return;
  const open = openPanel();
  const entered = !document.body.classList.contains("cover-open");
  if (entered && open && open !== panel.id) {
    former = [...former.filter((id) => id !== panel.id), ...(returning ? [] : [open])];
  }
  for (const other of document.querySelectorAll<HTMLElement>(".category-panel")) {
    other.hidden = other !== panel;
    other.classList.toggle("is-active", other === panel);
  }
  markControls(panel.id);
  writeText(LAST_PANEL_KEY, panel.id);
  redraw("shown", new Date(), panel.id);
  dispatchEvent(new CustomEvent("vesperlantium:panel", { detail: { panelId: panel.id } }));
  sendTelemetry("panel_open", panel.id);
  armSceneWatchdog(panel.id);
  if (panel.id === "altarPanel") scrollToAltar();
  else scrollToPageTop();
  stepTaken(wayBack);
}

/** The panel that was open last time. The altar is never opened unasked. */
export function preferredPanel(): string {
  const last = categoryPanel(readText(LAST_PANEL_KEY) ?? "")?.id;
  return last && last !== "altarPanel" ? last : "fortunePanel";
}

/** The cycles once had a panel of their own; now they are part of the guidance. */
function categoryPanel(id: string): HTMLElement | null {
  const panel = find(id === "cyclePanel" ? "guidancePanel" : id);
  return panel?.classList.contains("category-panel") ? panel : null;
}

/** The altar asks before a wish that was not sent is lost. */
function isKeptAtAltar(target: string): boolean {
  if (target === "altarPanel" || find("altarPanel")?.hidden !== false) return false;
  return published<{ canLeave(): boolean }>("VesperAltar")?.canLeave() === false;
}

function markControls(panelId: string): void {
  for (const control of document.querySelectorAll<HTMLElement>(".category-tab, [data-panel-target]")) {
    const current = (control.dataset.panel ?? control.dataset.panelTarget) === panelId;
    control.classList.toggle("is-current", current);
    control.setAttribute("aria-current", current ? "page" : "false");
    if (current && control.matches(".category-tab")) showInRow(control);
  }
}

function scrollToAltar(): void {
  const bar = document.querySelector<HTMLElement>(".topbar")?.offsetHeight ?? 0;
  const top = scrollY + byId("altarFrameHost").getBoundingClientRect().top - bar - ALTAR_MARGIN_PX;
  scrollTo({ top: Math.max(0, top), behavior: "instant" });
}
