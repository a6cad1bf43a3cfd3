/*
 * Shows one practice at a time, first as a door with a drawing and a model, then as the table
 * behind it. state.divTab and state.divEntered decide which; the actions change them first and
 * then call showPlace, which hands a freshly made room to showRoom. The row of tabs lies outside
 * #divPlace and is not drawn again, so its pressed marks are set by hand.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { pageHead } from "../../../ui/parts.ts";
import { $, $$ } from "../frame/dom.ts";
import { mountModuleModel } from "../frame/models.ts";
import { moduleBack } from "../frame/modules.ts";
import type { Room } from "../frame/room.ts";
import { showRoom } from "../frame/rooms.ts";
import { motionAllowed, state } from "../frame/state.ts";
import { renderAstrologyInline } from "./natal-reading.ts";
import { DIV_TABS, type Practice } from "./practices.ts";

/**
 * Object.hasOwn keeps out inherited names such as "toString", which a plain lookup would find. An
 * unknown or missing tab falls back to astrology.
 */
const divTab = () => (state.divTab && Object.hasOwn(DIV_TABS, state.divTab) ? state.divTab : "astrology");

/** Three ways of divination, each behind a door. What lies behind is opened anew only when somebody chose it. */
export const divination: Room = {
  view: () => html`${moduleBack}<div class="room-head">${pageHead({
    kicker: "DIVINATIO · 原站占卜区",
    title: "占卜区",
    sub: "选择上方横条进入对应功能；先显示三维入口，确认后才展开操作与结果。",
  })}</div>
<div class="tabs div-tabs" role="group" aria-label="占卜区子页">${Object.entries(DIV_TABS).map(
    ([id, { label }]) =>
      html`<button class="tabs__tab div-tab" type="button" data-action="div-tab" data-tab="${id}" aria-pressed="${String(id === divTab())}">${label}</button>`,
  )}</div>
<div class="div-place" id="divPlace"></div>`,
  open: showPlace,
  actions: {
    "div-tab": ({ dataset }) => {
      state.divTab = dataset.tab;
      // Choosing a tab leads back to its door, even when it is the tab already open. This must be
      // set before showPlace reads it.
      state.divEntered = false;
      for (const tab of $$(".div-tabs .div-tab"))
        tab.setAttribute("aria-pressed", String(tab.dataset.tab === divTab()));
      showPlace();
    },
    "div-enter": () => {
      state.divEntered = true;
      showPlace();
      // Door and table both have an element with this id, so it is looked up after showPlace has
      // changed them over. The table's one has tabindex -1, without which a div could not take the
      // focus.
      const table = $("#divContent")!;
      table.focus({ preventScroll: true });
      // A table has a window of its own: its first act would stand below the page's edge.
      if ($(".ritual-frame", table)) table.scrollIntoView({ behavior: motionAllowed() ? "smooth" : "instant" });
    },
  },
};

function showPlace(): void {
  const practice = DIV_TABS[divTab()];
  showRoom(state.divEntered ? table(practice) : door(practice), $("#divPlace")!);
}

function door({ label, engraving, model, gold }: Practice): Room {
  return {
    view: () => html`<div class="door" id="div3D">${engraving()}<div class="door__model"></div><span class="door__hint">拖动旋转</span></div>
<button class="btn btn--seal door__enter" type="button" data-action="div-enter">进入${label}</button>
<div id="divContent"></div>`,
    // What mountModuleModel returns is passed on to whoever opened the room.
    open: (host) =>
      mountModuleModel($(".door__model", host), model, {
        fit: true,
        fitScale: 0.72,
        rotateSpeed: 0.1,
        goldMode: true,
        goldColor: gold,
      }),
  };
}

function table({ frame }: Practice): Room {
  const content = (inside?: Markup) => html`<div id="divContent" tabindex="-1">${inside}</div>`;
  // A practice without a frame gets an empty place that is filled after it stands in the page. One
  // with a frame needs no open, since the iframe loads its address by itself.
  if (!frame) return { view: content, open: (host) => renderAstrologyInline($("#divContent", host)!) };
  return {
    view: () => content(html`<iframe class="ritual-frame" src="${frame.address}" title="${frame.title}"></iframe>`),
  };
}
