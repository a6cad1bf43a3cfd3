/*
 * Shows one of five tabs on cycles and places, chosen by a value in the shared state. The view
 * draws the tab row and an empty content area; open then fills that area by one of three paths:
 * the city ranking, the map room handed in by the caller, or a plain insight from the engine.
 * Choosing a tab only updates the state through show and moves the focus.
 */
import { arrive } from "../../../ui/arrive.ts";
import { fill, html } from "../../../ui/html.ts";
import { plate } from "../../../ui/parts.ts";
import { showInRow } from "../../../ui/tab-row.ts";
import { $ } from "../frame/dom.ts";
import { moduleBack } from "../frame/modules.ts";
import type { Room } from "../frame/room.ts";
import { showRoom } from "../frame/rooms.ts";
import { state } from "../frame/state.ts";
import { show } from "../frame/tabs.ts";
import { answersView } from "./answers.ts";
import { openCities } from "./cities.ts";
import { cycleEngine, showFailure } from "./engine.ts";

/**
 * An id other than "cities" or "map" is passed to the engine as the insight to fetch, so a new
 * entry needs either an answer there or a branch in open.
 */
const CYCLE_TABS = [
  { id: "advice", label: "当下建议" },
  { id: "life", label: "人生变化" },
  { id: "place", label: "地点变化" },
  { id: "map", label: "迁移占星地图" },
  { id: "cities", label: "前五城市推荐" },
] as const;

/**
 * An empty value counts as unset, so a button without a tab id leads to the advice.
 */
const cycleTab = () => state.cycleTab || "advice";

/** Life cycles and places: five tabs, each one answer of the engine; the map of places is a room of its own. */
export const cycles = (map: Room): Room => ({
  rooms: { map },

  view: () => html`${moduleBack}
<header class="page-head page-head--quiet"><p class="eyebrow">CYCLES · PLACES · EVIDENCE</p><h1 class="page-head__title">周期与地点</h1><p class="page-head__sub">先选横条，只看当前这一项；数值与原站同一套周期计算。</p></header>
<div class="tabs tabs--one" role="tablist" aria-label="周期与地点">${CYCLE_TABS.map(
    ({ id, label }) =>
      html`<button class="tabs__tab" type="button" role="tab" aria-selected="${String(id === cycleTab())}" data-action="cycle-tab" data-tab="${id}">${label}</button>`,
  )}</div>
<div id="cycleContent">${plate("正在计算周期与地点…")}</div>`,

  open(host) {
    const content = $("#cycleContent", host)!;
    const tab = cycleTab();
    showInRow($('.tabs__tab[aria-selected="true"]', host));
    if (tab === "cities") return openCities(content);
    if (tab === "map") return showRoom(map, content);
    arrive(content, {
      waiting: "正在读取原站周期与地点计算结果…",
      load: () => cycleEngine().cycleInsight(tab),
      show: ({ items }) => fill(content, answersView(items)),
      failed: "周期计算失败",
      fail: showFailure,
    });
  },

  actions: {
    "cycle-tab": ({ dataset }) => {
      show({ cycleTab: dataset.tab ?? "" });
      // The selected tab is looked up after show, so the focus lands on the button now marked as
      // selected, without scrolling the page.
      $('.tabs__tab[aria-selected="true"]')?.focus({ preventScroll: true });
    },
  },
});
