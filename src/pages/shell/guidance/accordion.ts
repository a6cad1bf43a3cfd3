/*
 * Draws the guide's sub-pages as an accordion with a row of tabs above it, and opens and closes
 * its panels. `state.guideOpen` remembers by label what is open, so a fresh drawing shows the same
 * panels again. On the standing page `setPanel` makes the changes, and both toggling and opening
 * by tab go through it. The bodies start with a waiting line that other code can replace through
 * `panelBody`.
 */
import { GUIDE_META } from "../../../../content/guidance/panels.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { pad2 } from "../../../ui/parts.ts";
import { showInRow } from "../../../ui/tab-row.ts";
import { $, $$ } from "../frame/dom.ts";
import { prefersReduced, state } from "../frame/state.ts";

/**
 * The keys of `GUIDE_META` give both the order and the numbering of the panels, and they serve as
 * identifiers in the data attributes and in the state.
 */
const GUIDE_TABS = Object.keys(GUIDE_META);
export const DAY_PANEL = "今日仪表盘";

const BELOW_BAR_PX = 78;

export function guidePanelsHTML(): Markup {
  const tab = (label: string) =>
    html`<button class="tabs__tab div-tab" type="button" data-action="module-tab" data-tab="${label}" aria-pressed="${String(label === lastOpen())}">${label}</button>`;
  return html`<div class="guide"><div class="tabs div-tabs guide-tabs" role="group" aria-label="星图子页">${GUIDE_TABS.map(tab)}</div>
<div id="guideAcc">${GUIDE_TABS.map(panelHTML)}</div></div>`;
}

function panelHTML(label: string, index: number): Markup {
  const isOpen = guideIsOpen(label);
  // Ids are built from the index, not the label, and tie each head to the body it controls.
  const body = `guideBody${index}`;
  return html`<section class="guide-panel${isOpen && " is-open"}" data-guide-panel="${label}"><h2><button class="guide-panel__head" type="button" data-action="guide-toggle" data-tab="${label}" aria-expanded="${String(isOpen)}" aria-controls="${body}"><i>${pad2(index + 1)}</i><span>${label}</span><i>${GUIDE_META[label]}</i></button></h2>
<div class="guide-panel__body" id="${body}"${!isOpen && html` hidden`}><div data-guide-body="${label}"><p role="status">正在读取星图…</p></div></div></section>`;
}

/**
 * A label that was never touched has no entry and counts as closed.
 */
const guideIsOpen = (label: string) => state.guideOpen[label] === true;

/** The tab that is marked: of several open panels the last. */
const lastOpen = () => GUIDE_TABS.findLast(guideIsOpen) ?? DAY_PANEL;

export const panelBody = (label: string) => $(`[data-guide-body="${label}"]`);

/** Any number of panels may stand open; a panel that opens comes into view. */
export function toggleGuidePanel(head: HTMLElement): void {
  const panel = head.closest<HTMLElement>(".guide-panel");
  if (!panel) return;
  // The class on the page decides, not the stored state; `setPanel` then brings both into line.
  const willOpen = !panel.classList.contains("is-open");
  setPanel(panel, willOpen);
  if (willOpen) scrollToPanel(panel);
}

/** Opens one panel and closes all others. */
export function openGuideTab(label: string): void {
  const panels = $$(".guide-panel");
  // A label that matches no panel closes them all, and nothing scrolls.
  for (const panel of panels) setPanel(panel, panel.dataset.guidePanel === label);
  const opened = panels.find(({ dataset }) => dataset.guidePanel === label);
  if (opened) scrollToPanel(opened);
}

/**
 * Class, `aria-expanded`, `hidden` and the stored state must agree, so they are changed here
 * together.
 */
function setPanel(panel: HTMLElement, isOpen: boolean): void {
  const label = panel.dataset.guidePanel!;
  panel.classList.toggle("is-open", isOpen);
  $(".guide-panel__head", panel)!.setAttribute("aria-expanded", String(isOpen));
  $(".guide-panel__body", panel)!.hidden = !isOpen;
  state.guideOpen[label] = isOpen;
  // Closing leaves the marked tab as it is; only a panel that opens moves the mark to its own tab.
  if (!isOpen) return;
  for (const tab of $$(".guide-tabs .div-tab")) {
    tab.setAttribute("aria-pressed", String(tab.dataset.tab === label));
    if (tab.dataset.tab === label) showInRow(tab);
  }
}

/** Only when its head is out of comfortable sight. */
function scrollToPanel(panel: HTMLElement): void {
  const { top } = panel.getBoundingClientRect();
  // In a window 800 high, a head between 70 and 620 stays where it is.
  if (top >= 70 && top <= innerHeight - 180) return;
  // Puts the head 78 pixels below the top edge: scrolled to 500 with the head at 900, the page
  // goes to 1322. The lower bound avoids a negative target.
  scrollTo({ top: Math.max(0, scrollY + top - BELOW_BAR_PX), behavior: prefersReduced ? "instant" : "smooth" });
}
