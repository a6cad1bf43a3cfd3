/*
 * Shows which of the 72 angels holds the present twenty minutes, and beneath it the table of the
 * whole day. Opening starts the table's load through the engine frame and puts the model on the
 * stage without waiting for it. When the table is in place, the search and the birth calendar are
 * bound to elements that came with it, so neither can be set up earlier.
 */
import type { AngelTimeRange, ShemAngel } from "../../../core/angels/shem.ts";
import { arrive } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { pad2 } from "../../../ui/parts.ts";
import { clockText } from "../frame/dates.ts";
import { $, $$ } from "../frame/dom.ts";
import { withEngineFrame } from "../frame/engine-frame.ts";
import type { Room } from "../frame/room.ts";
import { angelHTML } from "./angel.ts";
import { showBirthCalendar, solarCalendarHTML } from "./calendar.ts";
import type { AngelEngine } from "./engine.ts";
import { angelStage, fillAngelStage } from "./stage.ts";

const ANGELS = 72;
const DEGREES = 5;

/** The angels of the day, twenty minutes each by this device's clock. */
export const seventyTwoAngels: Room = {
  view: () => angelStage("LXXII", "原站 72 天使建模；下方为 72 天使值班表（每 20 分钟轮值一位，对应太阳黄经每 5°）。"),
  open(host) {
    arrive($("#hourSchedule", host), {
      waiting: "正在读取 72 天使值班表…",
      load: () => withEngineFrame((engine) => dutyHTML(engine as AngelEngine | null, new Date())),
      show(table, schedule) {
        fill(schedule, table);
        bindSearch(schedule);
        showBirthCalendar($("#angelCalendarBlock", schedule)!);
      },
      failed: "72 天使值班表载入失败",
    });
    return fillAngelStage(host, "72-angels");
  },
};

/**
 * Throws when the engine or its minute lookup is absent; the error leaves through load, so no
 * half-filled table is shown.
 */
function dutyHTML(engine: AngelEngine | null, now: Date): Markup {
  const core = engine?.MysticCore;
  if (!core?.angelForMinuteOfDay) throw new Error("天使历计算组件未载入");
  // Local minutes since midnight: 13:47 is passed as 827.
  const current = core.angelForMinuteOfDay(now.getHours() * 60 + now.getMinutes());
  // Row 0 starts at longitude 0° and row 71 at 355°. The time range is spread last, so its fields
  // win where both objects share a name. The current row is found by position, which needs
  // current.index to count from 0 as this loop does.
  const rows = Array.from({ length: ANGELS }, (_, index) =>
    rowHTML({ ...core.angelForLongitude(index * DEGREES), ...core.angelTimeRange(index) }, index === current.index),
  );
  return html`<div class="plate sched-now"><p class="kv__k">当前值班 · 本机时间 ${clockText(now)}</p>
<p class="sched-now__v">${angelHTML(current)} · ${current.label}</p>
<small>每 20 分钟顺序轮值一位天使；本表 72 条 = 24 小时 × 3 段。条目与希伯来三字神名取自原站 engine/mystic-core。</small></div>
<div class="sched-head"><h2 class="sched-head__title">72 天使值班表 · 72 条</h2><label class="field"><span class="field__label">检索</span><input class="sched-search" id="angelSearch" type="search" placeholder="检索天使名 / 编号 / 时段" autocomplete="off"></label></div>
<ol class="sched-list" id="angelList">${rows}</ol>
<p class="sched-note">说明：表格按本机钟点每 20 分钟轮值一位（原站「当天时刻天使」表，72 条 = 24 小时 × 3 段）；下方另附按太阳黄经每 5° 计算的黄道值班日历（本机算法，无需档案）。</p>
<div class="sched-extra" id="angelCalendarBlock">${solarCalendarHTML(engine!, now)}</div>`;
}

function rowHTML(angel: ShemAngel & AngelTimeRange, isCurrent: boolean): Markup {
  const { number, name, hebrew, label, startLongitude, endLongitude } = angel;
  return html`<li class="sched-row${isCurrent && " is-current"}"${isCurrent && html` aria-current="time"`}><span class="sched-row__no">${pad2(number)}</span> <bdi class="sched-row__hebrew hebrew-text" dir="rtl" lang="he">${hebrew}</bdi> <b class="sched-row__name">${name}</b> <span class="sched-row__range">${label}</span> <span class="sched-row__note">黄经 ${startLongitude}°–${endLongitude}°</span></li>`;
}

function bindSearch(schedule: HTMLElement): void {
  const search = $<HTMLInputElement>("#angelSearch", schedule)!;
  search.addEventListener("input", () => {
    const query = search.value.trim().toLowerCase();
    // The whole text of a row is searched, Hebrew name and degrees included. An empty query is
    // contained in every text, so clearing the field brings all rows back.
    for (const row of $$(".sched-row", schedule)) row.hidden = !row.textContent!.toLowerCase().includes(query);
  });
}
