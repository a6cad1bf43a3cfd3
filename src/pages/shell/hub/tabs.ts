import type { HubModuleEntry } from "../../../contract/shell.ts";
import { esc } from "../../../ui/esc.ts";
import { siteContent } from "../content.ts";
import { $ } from "../dom.ts";
import { pageHead } from "../markup.ts";
import { moduleBack } from "../module-page.ts";
import { state } from "../state.ts";
import { MODULE_TABS, moduleTab } from "./modules.ts";
import { TAB_PANELS } from "./panels.ts";
import { cleanupModuleStages } from "./stages.ts";

/** A module whose page is a row of sub-tabs over one place for their content. */
export function moduleTabsView(module: HubModuleEntry): string {
  const active = moduleTab(module);
  const tabs = (MODULE_TABS[module.id] ?? []).map(
    (label) =>
      `<button class="tabs__tab" type="button" role="tab" aria-selected="${label === active}" data-action="module-tab" data-tab="${esc(label)}">${esc(label)}</button>`,
  );
  return `${moduleBack}${pageHead({ kicker: "ARS · 原站模块", title: esc(module.label), sub: module.desc })}
<div class="tabs" role="tablist" aria-label="${esc(module.label)}">${tabs.join("")}</div>
<div class="module-tab" id="moduleTabContent"><p class="plate">选择上方横条查看对应内容。</p></div>`;
}

/** Fills the open sub-tab; runs after every render of the functions tab. */
export function bindModuleTabs(): void {
  turnToModule();
  const module = siteContent()?.modules.find(({ id }) => id === state.hubModule);
  const host = $("#moduleTabContent");
  if (state.tab !== "hub" || !module || !host) return;
  cleanupModuleStages();
  TAB_PANELS[moduleTab(module)]?.(host);
}

let shownModule: string | undefined;
let shownTab: string | undefined;

/** A page that was turned begins at its top; the way back leads to the card that was opened. */
function turnToModule(): void {
  const { hubModule, moduleTab: tab } = state;
  const lostFocus = document.activeElement === document.body;
  if (hubModule !== shownModule) {
    if (hubModule) scrollTo({ top: 0, behavior: "instant" });
    const target = hubModule ? $("#view") : $(`.module[data-module="${shownModule}"]`);
    if (lostFocus) target?.focus({ preventScroll: Boolean(hubModule) });
  } else if (tab !== shownTab && lostFocus) {
    $('.tabs__tab[aria-selected="true"]')?.focus({ preventScroll: true });
  }
  shownModule = hubModule;
  shownTab = tab;
}
