/*
 * Builds a module's page as a markup string from its id, label, description and items. Two tables
 * keyed by module id decide which buttons appear: one leads to a tab, the other lists quick
 * actions. A module may be in both, as instrumentsPanel is, or in neither, and then just the head
 * and the items remain.
 */
import type { HubModuleEntry } from "../../contract/shell.ts";
import { esc } from "../../ui/esc.ts";
import { pageHead } from "./markup.ts";

/** The way back to the contents of the functions tab; it stands first on every module page. */
export const moduleBack = `<button class="link module-back" type="button" data-action="module-back">← 全部功能</button>`;

const OPENS_TAB: Record<string, [tab: string, label: string]> = {
  fortunePanel: ["home", "进入每日运势"],
  celestialPanel: ["profile", "进入档案与星盘"],
  instrumentsPanel: ["records", "进入魔法日志"],
  majestyPanel: ["reading", "进入阅读区"],
};

/**
 * The optional third entry is a whole attribute, written into the button tag unescaped, so it must
 * stay fixed text with its own quotes.
 */
const QUICK: Record<string, [label: string, action: string, argument?: string][]> = {
  altarPanel: [["进入圣坛 3D", "altar-3d"]],
  archivePanel: [
    ["天使恶魔与圣徒百科", "spirit-encyclopedia"],
    ["数据保险箱", "vault"],
  ],
  instrumentsPanel: [
    ["诗篇 150 篇检索", "open-book", 'data-book="psalms"'],
    ["神的威名", "open-book", 'data-book="names"'],
    ["魔法日记", "module-open", 'data-target="records"'],
  ],
  divinationPanel: [
    ["星盘占卜", "astrology-divination"],
    ["塔罗抽牌", "tarot-draw"],
    ["78 张牌学习", "tarot-learn"],
    ["地占盾盘", "geomancy"],
  ],
};

/** The page of a module that has no view of its own: what it is, the way into it, and what it holds. */
export function hubModuleView(module: Pick<HubModuleEntry, "id" | "label"> & Partial<HubModuleEntry>): string {
  // Description and items may be absent; the page then has no subtitle and shows the line for an
  // empty module.
  const { id, label, desc = "", items = [] } = module;
  const tab = Object.hasOwn(OPENS_TAB, id) ? OPENS_TAB[id] : undefined;
  const quick = Object.hasOwn(QUICK, id) ? QUICK[id]! : [];
  return `${moduleBack}
${pageHead({ kicker: "MODULE · 原站模块", title: esc(label), sub: desc, index: "ARS" })}
<section class="module-page" data-reveal>${
    tab
      ? `<button class="btn btn--gold" type="button" data-action="module-open" data-target="${tab[0]}">${tab[1]}</button>`
      : ""
  }${id === "guidancePanel" ? `<div id="hubModuleData"><p>正在读取原站星图与月宿…</p></div>` : ""}${
    quick.length ? `<div class="module-page__actions">${quick.map(quickButton).join("")}</div>` : ""
  }<div class="plate">${
    items.map((item) => `<div class="record-row"><b class="record-row__title">${esc(item)}</b></div>`).join("") ||
    "<p>本模块暂无子项。</p>"
  }</div></section>`;
}

/**
 * Used directly as the map callback, so index is the position in the row: the first button is
 * gold, the later ones ghost.
 */
function quickButton([label, action, argument = ""]: [string, string, string?], index: number): string {
  return `<button class="btn btn--${index ? "ghost" : "gold"}" type="button" data-action="${action}" ${argument}>${label}</button>`;
}
