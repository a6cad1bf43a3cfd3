/*
 * Builds the functions tab as a string: the page of the module named in state.hubModule, or a grid
 * of cards for all modules. PAGES picks the builder for modules with a page of their own, and
 * hubModuleView takes the rest.
 */
import type { HubModuleEntry } from "../../../contract/shell.ts";
import { esc } from "../../../ui/esc.ts";
import { icon } from "../../../ui/icon.ts";
import { pageHead } from "../markup.ts";
import { hubModuleView } from "../module-page.ts";
import { rooms } from "../rooms.ts";
import { state } from "../state.ts";
import { hubModules } from "./modules.ts";
import { moduleTabsView } from "./tabs.ts";

const PAGES: Record<string, (module: HubModuleEntry) => string> = {
  divinationPanel: () => rooms.divinationPanelView(),
  cyclePanel: () => rooms.cyclePanelView(),
  guardianPanel: () => rooms.guardianPanelView(),
  ritualPanel: () => rooms.ritualPanelView(),
  archivePanel: moduleTabsView,
  instrumentsPanel: moduleTabsView,
  guidancePanel: (module) => rooms.guidanceView(module),
};

/** The open module, or the contents of the functions tab. */
export function hubView(): string {
  const modules = hubModules();
  // An id that hubModules does not list finds nothing, and the reader gets the contents instead.
  const open = modules.find(({ id }) => id === state.hubModule);
  if (open) return (PAGES[open.id] ?? hubModuleView)(open);
  return `${pageHead({
    kicker: "ARS · 功能",
    title: "全部<em>功能</em>",
    sub: "按原站模块整块搬运；点击模块直接进入对应功能区，不再经过卷轴或二次入口。",
    index: "ARS",
  })}<div class="modules">${modules.map(cardHTML).join("")}</div>
<p class="hub__note">首页只放每日运势；魔法日记在底栏「魔法日记」；书籍与百科在「魔法图书馆」。</p>`;
}

function cardHTML(module: HubModuleEntry): string {
  const { id, label, items } = module;
  // The fourth to sixth items; with three or fewer the line is left out. describe falls back on
  // the first three, so the two texts do not take the same places.
  const meta = items.slice(3, 6).join(" · ");
  return `<button class="module" type="button" data-action="module" data-module="${esc(id)}" data-reveal><span class="module__kicker">MODULE · 原站模块 ${icon("i-arrow-right")}</span><b class="module__name">${esc(label)}</b><span class="module__desc">${esc(describe(module) || "打开原站模块功能区。")}</span>${
    meta ? `<span class="module__meta">${esc(meta)}</span>` : ""
  }</button>`;
}

/** A heading in Latin, or a few words, say less than what the module holds. */
function describe({ desc, items }: HubModuleEntry): string {
  // The guardian module's text has 30 characters, no spaced slash and is not in Latin letters, so
  // it is shown. A text of Latin letters alone fails at any length.
  const telling = desc.length >= 24 && !desc.includes(" / ") && !/^[A-Za-z\d\s·&/]+$/.test(desc);
  // Without items this is empty, and cardHTML puts its stock sentence there.
  return telling ? desc : items.slice(0, 3).join(" · ");
}
