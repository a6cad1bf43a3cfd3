/*
 * Maps a sub-tab's label to the function that fills it. The keys must match, letter for letter,
 * the labels that MODULE_TABS lists for archivePanel and instrumentsPanel, since the label is the
 * lookup key. The arrow functions read their method from rooms when the tab is drawn, not when
 * this table is built.
 */
import { renderHourAngelsPanel } from "../angels/hours.ts";
import { renderSeventyTwoPanel } from "../angels/seventy-two.ts";
import { renderAngelMessage } from "../prayers/message.ts";
import { rooms } from "../rooms.ts";
import { renderNamesTab } from "./divine-names.ts";
import { renderSavedProfiles } from "./saved-profiles.ts";

/** What fills each sub-tab. A panel draws into the place it is given and binds what it drew. */
export const TAB_PANELS: Readonly<Record<string, (host: HTMLElement) => unknown>> = {
  已保存档案: renderSavedProfiles,
  学习天赋测试: (host) => rooms.renderPalmTest(host),
  神秘学家测试: (host) => rooms.renderOccultistQuiz(host),
  生命之树源质共振: (host) => rooms.renderTreePanel(host),
  个人护符诗篇: (host) => rooms.renderPsalmPanel(host),
  双人星盘适配: (host) => rooms.renderRelationshipPanel(host),
  天使讯息: renderAngelMessage,
  幻方工具: (host) => rooms.renderMagicSquarePanel(host),
  Vesper道具: (host) => rooms.renderInstruments(host),
  诗篇检索: (host) => rooms.renderPsalmsTab(host),
  "72天使值班表": renderSeventyTwoPanel,
  时辰天使: renderHourAngelsPanel,
  神名检索: renderNamesTab,
};
