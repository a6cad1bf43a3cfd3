/*
 * Draws the hour section from the published sky dashboard. A run needs a profile, a place and a
 * dashboard that can work out planetary hours; without them it only asks for them in the status
 * line. Otherwise it fills the cells of the hour in force, then the schedule and the two fixed
 * tables, and shows the cells last. A fault on the way ends up in the status line.
 */
import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import {
  DAY_ANGELS,
  DAY_SPIRITS,
  NIGHT_ANGELS,
  NIGHT_SPIRITS,
  PLANETARY_SPIRITS,
} from "../../../../content/hours/names.ts";
import { HOUR_METHOD, HOUR_SOURCES, HOUR_VARIANTS } from "../../../../content/hours/sources.ts";
import type { ProfileRecord } from "../../../contract/chart.ts";
import type { HourAngelRow } from "../../../contract/hours.ts";
import type { LocationRecord } from "../../../contract/places.ts";
import type { PlanetaryHour, SkyDashboard } from "../../../contract/sky.ts";
import { scheduleAround } from "../../../core/hours/schedule.ts";
import { published } from "../../../platform/publish.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { find } from "../frame/elements.ts";

type Clock = (date: Date) => string;

/**
 * `||` rather than `??`: an empty list joins to an empty text, and that has to become the dash as
 * well.
 */
const forms = (names: readonly string[] | undefined) => names?.join(" / ") || "—";

/** The panel of the hour in force, its angel and spirit, and the 24 hours around it. */
export function renderHourAngels(
  record: ProfileRecord | null | undefined,
  location: LocationRecord | null | undefined,
  now = new Date(),
): void {
  const status = find("hourAngelsStatus");
  const current = find("hourAngelsCurrent");
  if (!status || !current) return;
  // Hidden before anything can return or throw, and shown again only after all parts are drawn, so
  // a failed run doesn't present an earlier hour as the present one.
  current.hidden = true;
  const sky = published<SkyDashboard>("VesperDashboard");
  if (!record || !location || !sky?.planetaryHours) {
    status.textContent = "请先建立或选择档案，并设置观测地点。";
    return;
  }
  try {
    const hours = sky.planetaryHours(now, location);
    if (!hours) throw new Error("当前地点缺少可用的日出或日落数据");
    // The cells and the schedule share this one formatter, so the same moment reads alike in both.
    const clock: Clock = (date) =>
      sky.formatZoned?.(date, location.timezoneOffsetMinutes, false) ??
      date.toLocaleTimeString("zh-CN", { hour: "2-digit", minute: "2-digit", hourCycle: "h23" });
    fillCurrent(hours, clock);
    // The schedule gets a function instead of finished hours, so that it can ask about other
    // moments than `now` at the same place.
    const rows = scheduleAround(now, location, (instant) => sky.planetaryHours(instant, location));
    put("hourAngelsSchedule", scheduleMarkup(rows, now, clock));
    put("planetarySpiritGrid", SPIRITS_MARKUP);
    put("hourAngelsSources", SOURCES_MARKUP);
    current.hidden = false;
    status.textContent = `${record.user.name} · ${location.label} · 当前时辰已按当地日出日落更新`;
  } catch (fault) {
    const reason = sentenceOf(fault, "");
    status.textContent = reason ? `时辰计算失败：${reason}` : "时辰计算失败，请稍后重试。";
  }
}

function fillCurrent({ isDay, number, start, end, ruler, nextRuler }: PlanetaryHour, clock: Clock): void {
  // Night numbers run on from the day's twelve, while each name table starts at 0. Day hour 7
  // gives index 6 and reads 第 7 时; number 13 gives index 0 and reads 第 1 时 of the night.
  const index = isDay ? number - 1 : number - 13;
  const angel = (isDay ? DAY_ANGELS : NIGHT_ANGELS)[index];
  // The keys are the ends of element ids: `Ruler` is written to `hourAngelsCurrentRuler`. A new
  // key needs a cell of that name in the markup, or its text is dropped without a word.
  const texts: Record<string, string> = {
    Period: `${isDay ? "白昼" : "夜晚"}第 ${index + 1} 时`,
    Range: `${clock(start)}–${clock(end)}`,
    Ruler: PLANET_LABELS[ruler] ?? "—",
    PlanetaryWindow: `下一时段：${PLANET_LABELS[nextRuler] ?? "—"} · ${clock(end)}`,
    Angel: forms(angel),
    AngelVariant: angel?.length === 2 ? "表内异文：保留两种拼写" : "表内异文：未列异文",
    Spirit: forms((isDay ? DAY_SPIRITS : NIGHT_SPIRITS)[index]),
  };
  for (const [part, text] of Object.entries(texts)) find(`hourAngelsCurrent${part}`)?.replaceChildren(text);
}

function scheduleMarkup(rows: readonly HourAngelRow[], now: Date, clock: Clock): Markup {
  if (!rows.length) return html`<p>日出日落数据不足，无法生成不等长时辰。</p>`;
  // A row includes its start but not its end. Where one ends at 13:05 and the next begins then,
  // only the later is marked at 13:05.
  return html`${rows.map(({ period, number, start, end, angel, ruler, spirit }) => {
    const isCurrent = start <= now && now < end;
    return html`<article class="hour-row${isCurrent && " is-current"}"${isCurrent && html` aria-current="time"`}>
<span class="hour-row__number">${period} ${number}</span>
<time>${clock(start)}–${clock(end)}</time>
<b lang="la">${forms(angel)}</b>
<small>${PLANET_LABELS[ruler]} · 时之灵 ${forms(spirit)}</small></article>`;
  })}`;
}

/**
 * Made once, when the module loads, since the table depends on neither place nor time.
 */
const SPIRITS_MARKUP = html`${PLANETARY_SPIRITS.map(
  ([planet, intelligence, spirit]) =>
    html`<article class="spirit"><small>${planet}</small><b lang="la">${intelligence}</b><p>灵体 / 恶魔：${spirit}</p></article>`,
)}`;

const SOURCES_MARKUP = html`<p>${HOUR_METHOD}</p><ul>${HOUR_SOURCES.map((line) => html`<li>${line}</li>`)}</ul><p>${HOUR_VARIANTS}</p>`;

function put(id: string, markup: Markup): void {
  const element = find(id);
  if (element) fill(element, markup);
}
