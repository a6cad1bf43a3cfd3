/*
 * Shows the 24 planetary hours of the current cycle with their angels, and marks the one running
 * now. Opening the room finds the observation place, then lets the engine compute sunrise and
 * sunset there and build the rows. The result is one piece of markup, or a failure message in the
 * same spot. The angel stage above is filled separately and does not wait for the table.
 */
import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import type { PublicRecord } from "../../../contract/engine.ts";
import type { HourAngelRow } from "../../../contract/hours.ts";
import type { PlanetaryHour } from "../../../contract/sky.ts";
import { arrive } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { facts, fold } from "../../../ui/parts.ts";
import {
  type AngelEngine,
  fmtEngineTime,
  isDefaultLocation,
  type ObservationPlace,
  observeLocationForEngine,
} from "../angels/engine.ts";
import { angelStage, fillAngelStage } from "../angels/stage.ts";
import { clockText } from "../frame/dates.ts";
import { $ } from "../frame/dom.ts";
import { withEngineFrame } from "../frame/engine-frame.ts";
import type { Room } from "../frame/room.ts";

/**
 * One day in milliseconds, used to step to the neighbouring days.
 */
const DAY_MS = 86_400_000;

/** The 24 unequal hours from sunrise to sunrise at the observation place. */
export const hourAngels: Room = {
  view: () =>
    angelStage(
      "HORAE",
      "原站时辰天使建模；下方为按当地日出、日落计算的 24 个不等长行星时（昼 12 + 夜 12）与时之灵对照表。",
    ),
  open(host) {
    arrive($("#hourSchedule", host), {
      waiting: "正在按当地日出日落计算时辰天使…",
      async load() {
        // The place must be known first, because every hour's length follows from sunrise and
        // sunset there.
        const { loc, record } = await observeLocationForEngine();
        // The time is taken once the engine is at hand, so a slow start does not mark an hour that
        // has passed.
        return withEngineFrame((engine) => hoursHTML(engine as AngelEngine, loc, record, new Date()));
      },
      show: (table, schedule) => fill(schedule, table),
      failed: "时辰天使载入失败",
      fail: (sentence, schedule) =>
        fill(
          schedule,
          html`<div class="plate"><p>${sentence}</p><small>如持续失败，请通过 HTTP 服务打开应用（不要双击 index.html）。</small></div>`,
        ),
    });
    // Whatever the stage returns is handed on as the result of opening the room.
    return fillAngelStage(host, "hour-angels");
  },
};

function hoursHTML(engine: AngelEngine, place: ObservationPlace, record: PublicRecord | null, now: Date): Markup {
  // A missing engine is read as an empty object, so it ends in the same error as missing modules.
  const { HourAngels: angels, VesperDashboard: dashboard } = engine ?? {};
  if (!angels || !dashboard) throw new Error("时辰天使模块未载入");
  const hoursAt = (instant: number) => dashboard.planetaryHours(instant, place);
  const today = hoursAt(now.getTime());
  // Some places have no sunrise or sunset on a given day; without them there are no hours to
  // divide.
  if (!today) throw new Error("当前观测点缺少可用的日出或日落数据");
  const [from, next] = cycleOf(today, now.getTime(), hoursAt);
  // The night ends at the next sunrise, so the schedule needs the following day as well as the
  // first.
  const rows = angels.buildSchedule(from, next, place);
  // The start belongs to an hour and the end does not: at exactly 10:00 the row from 9:00 to 10:00
  // is over and the next one is current. Without a match the page says so and still lists all
  // rows.
  const current = rows.find(({ start, end }) => start.getTime() <= now.getTime() && now.getTime() < end.getTime());
  // Writes times in the observation place's offset; an unknown offset counts as 0.
  const clock = (date: Date) => fmtEngineTime(engine, date, place.timezoneOffsetMinutes || 0);
  const cycle = `${from.sunrise.getMonth() + 1}月${from.sunrise.getDate()}日 日出起`;
  return html`<div class="plate sched-now"><p class="kv__k">当前时辰 · ${place.label} · 本机时间 ${clockText(now)}</p>
${current ? currentHTML(current, cycle, today, clock) : html`<p>当前时刻未匹配到时辰段，下方仍列出完整 24 个时辰。</p>`}
<small>${sourceOf(place, record)}</small></div>
<div class="sched-head"><h2 class="sched-head__title">十二时辰天使 · 昼 12 + 夜 12（24 条 · ${cycle}）</h2></div>
<ol class="sched-list sched-list--hours">${rows.map((row) => rowHTML(row, row === current, clock))}</ol>
${fold(
  "Ceranus 行星智灵 / 灵体对应（原站表）",
  facts(
    angels.PLANETARY_SPIRITS.map(
      ([planet, intelligence, spirit]) => [planet, `智灵 ${intelligence} · 灵体 / 恶魔 ${spirit}`] as const,
    ),
  ),
  { cls: "sched-details" },
)}
<p class="sched-note">计算顺序：当地日出→日落为白昼、日落→次日日出为夜晚，昼夜各自等分 12 段；行星按迦勒底顺序推进。表格来自原站 engine/angel-hours，抄本异文按原样保留；这是文献对应，不构成现实召唤或效果承诺。</p>`;
}

/** Before sunrise the night still belongs to the day before. */
function cycleOf(today: PlanetaryHour, now: number, hoursAt: (instant: number) => PlanetaryHour | null) {
  // With sunrise at 6:00, a call at 3:00 gives yesterday and today, and one at 10:00 gives today
  // and tomorrow. If yesterday cannot be computed, the pair starts with today.
  const yesterday = now < today.sunrise.getTime() ? hoursAt(now - DAY_MS) : null;
  return yesterday ? ([yesterday, today] as const) : ([today, hoursAt(now + DAY_MS)] as const);
}

type Clock = (date: Date) => string;

const names = (variants: readonly string[]) => variants.join(" / ");
/**
 * A ruler without a label is shown by its raw key.
 */
const spiritAndRuler = ({ spirit, ruler }: HourAngelRow) =>
  `时之灵 ${names(spirit)} · 主星 ${PLANET_LABELS[ruler] ?? ruler}`;

/**
 * Sunrise and sunset are those of the calendar day. Before dawn they lie ahead, while `cycle`
 * still names the day before.
 */
function currentHTML(row: HourAngelRow, cycle: string, { sunrise, sunset }: PlanetaryHour, clock: Clock): Markup {
  return html`<p class="sched-now__v">${row.period}第 ${row.number} 时 · ${names(row.angel)}</p>
<p>${clock(row.start)}–${clock(row.end)} · ${spiritAndRuler(row)} · 本段历日 ${cycle}</p>
<p>本日日出 ${clock(sunrise)} · 日落 ${clock(sunset)}</p>`;
}

/**
 * Tells where the place came from: no profile at all, a profile whose place has no coordinates and
 * so uses the fallback, or the profile's own place.
 */
function sourceOf(place: ObservationPlace, record: PublicRecord | null): string {
  if (!record) return "尚未建立出生档案，暂按本机时区兜底观测点计算；建立档案后会自动改用档案观测地点。";
  const whose = `档案「${record.user.name} · ${record.user.cityLabel}」`;
  return isDefaultLocation(place)
    ? `${whose}的地点暂时查不到坐标，先按本机时区兜底观测点计算。`
    : `观测地点取自${whose}。`;
}

function rowHTML(row: HourAngelRow, isCurrent: boolean, clock: Clock): Markup {
  // The current row is marked twice, by a class for the eye and by aria-current for screen
  // readers.
  return html`<li class="sched-row sched-row--hour${isCurrent && " is-current"}"${isCurrent && html` aria-current="time"`}><span class="sched-row__no">${row.period} ${row.number}</span> <span class="sched-row__range">${clock(row.start)}–${clock(row.end)}</span> <b class="sched-row__name">${names(row.angel)}</b> <span class="sched-row__note">${spiritAndRuler(row)}</span></li>`;
}
