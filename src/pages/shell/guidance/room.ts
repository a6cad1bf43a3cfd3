/*
 * Assembles the guidance room: it draws the frame of panels, asks the engine for the day, fills
 * the panels and keeps the star chart alive. Opening the room starts the first reading, and each
 * new day repeats it. A successful reading goes to showDay, a failed one to showFailure. The
 * current chart is the only state, and the room's actions and motion switch act on it.
 */
import { NO_PROFILE } from "../../../contract/engine.ts";
import type { DailyDigest } from "../../../contract/fortune.ts";
import { arrive } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { pageHead } from "../../../ui/parts.ts";
import { $ } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { moduleBack, openModule } from "../frame/modules.ts";
import { onNewDay } from "../frame/new-day.ts";
import type { Room } from "../frame/room.ts";
import { showRoom } from "../frame/rooms.ts";
import { DAY_PANEL, guidePanelsHTML, openGuideTab, panelBody, toggleGuidePanel } from "./accordion.ts";
import { type GuideChart, mountGuideChart } from "./chart.ts";
import { guideDashHTML } from "./dashboard.ts";
import { guideEventsHTML, guideLunarHTML, guidePlanetsHTML } from "./lists.ts";

/** The panels that one day fills. */
const OF_THE_DAY: Readonly<Record<string, (day: DailyDigest) => Markup>> = {
  [DAY_PANEL]: guideDashHTML,
  今日月宿: guideLunarHTML,
  行星状态: guidePlanetsHTML,
  公共天象: ({ dashboard }) => guideEventsHTML(dashboard.publicEvents, "今日没有进入显示阈值的公共天象。"),
  个人触发: ({ dashboard }) => guideEventsHTML(dashboard.personalEvents, "今日没有进入显示阈值的个人触发。"),
};

/** The sky of the day in seven panels; `rooms` are those that other features fill, by their labels. */
export function guidance(rooms: Readonly<Record<string, Room>>): Room {
  // Undefined until the first day has arrived and again after closing, which is why callers use
  // `?.`.
  let chart: GuideChart | undefined;

  function showDay(day: DailyDigest) {
    // Filling comes before mounting, because the day panel's new markup brings the #guideChart
    // element that the chart is mounted on.
    for (const [label, view] of Object.entries(OF_THE_DAY)) fill(panelBody(label)!, view(day));
    // The earlier chart still holds listeners and observers on elements that were just replaced,
    // so it is let go before its handle is overwritten.
    chart?.release();
    chart = mountGuideChart($("#guideChart")!, day);
  }

  return {
    rooms,
    view() {
      const { label = "", desc = "" } = openModule() ?? {};
      return html`${moduleBack}<div class="room-head">${pageHead({ kicker: "ARS · 星图", title: label, index: desc })}</div>${guidePanelsHTML()}`;
    },
    open(host) {
      // These rooms are shown once for each opening; a new day refills only the panels listed in
      // OF_THE_DAY.
      for (const [label, room] of Object.entries(rooms)) showRoom(room, panelBody(label)!);
      const readDay = () =>
        arrive($("#guideAcc", host), {
          load() {
            const engine = engineBridge();
            // A missing engine is raised as an error of the load, so it has a message of its own.
            if (!engine) throw new Error("计算引擎未载入，请通过本地服务器打开。");
            return engine.daily();
          },
          show: showDay,
          failed: "星图载入失败，请稍后重试。",
          // Anything can be thrown, null included, so the code is read with care; an error without
          // one simply offers no button.
          fail: (sentence, _, error) => showFailure(sentence, (error as { code?: string } | null)?.code === NO_PROFILE),
        });
      readDay();
      const endWatch = onNewDay(readDay);
      // The watch ends first, so no new day can begin a reading while the room is being closed.
      return () => {
        endWatch();
        chart?.release();
        chart = undefined;
      };
    },
    motion: () => chart?.move(),
    actions: {
      "module-tab": ({ dataset }) => openGuideTab(dataset.tab ?? ""),
      "guide-toggle": toggleGuidePanel,
      "guide-star": ({ dataset }) => chart?.showPlanet(dataset.planet ?? ""),
      "guide-core-reset": () => chart?.resetCore(),
    },
  };
}

/**
 * The reason goes into each panel that depends on the day. The button to enter a profile joins it
 * only when the lack of one is the cause.
 */
function showFailure(sentence: string, needsProfile: boolean): void {
  const way = html`<button class="btn" type="button" data-action="edit-profile">录入出生档案</button>`;
  for (const label of Object.keys(OF_THE_DAY)) fill(panelBody(label)!, html`<p>${sentence}</p>${needsProfile && way}`);
}
