/*
 * Turns a profile and a moment into the list of coming days. The date at the place is worked out
 * first, one set of day data is calculated for each step ahead, and each set becomes one list
 * item. The length comes from the shared range object, which the range buttons change in place, so
 * the next call picks up the new choice without being told.
 */
import type { ProfileRecord } from "../../../contract/chart.ts";
import { angelTimeRange } from "../../../core/angels/shem.ts";
import {
  addZonedDays,
  type CalendarDay,
  calendarDayData,
  formatZodiacFiveDegrees,
} from "../../../core/calendar/days.ts";
import { localWeekday } from "../../../core/sky/civil-day.ts";
import { zonedDateKey, zonedParts } from "../../../core/time/calendar.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { angelNumber } from "./texts.ts";

/**
 * Sunday comes first because the array is read with the number from localWeekday; the order must
 * match that count.
 */
const WEEKDAYS = ["周日", "周一", "周二", "周三", "周四", "周五", "周六"];

/** How far the list looks ahead. */
export const range = { days: 7 as 7 | 30 };

/** One row for each day of the chosen range, from today at the place on. */
export function calendarRows(record: ProfileRecord, now: Date, offsetMinutes: number): Markup {
  // The calendar date is that of the place, not of the browser: at 20:00 UTC an offset of 480
  // minutes already gives the next day, 04:00.
  const today = zonedParts(now, offsetMinutes);
  // Counts ahead from 0, so 7 days means today and the six after it.
  const days = Array.from({ length: range.days }, (_, ahead) =>
    calendarDayData(record, addZonedDays(today, ahead), offsetMinutes),
  );
  // Only index 0 is today, and !0 is true.
  return html`${days.map((day, ahead) => calendarRow(day, offsetMinutes, !ahead))}`;
}

function calendarRow({ parts, date, energy, switchText }: CalendarDay, offsetMinutes: number, isToday: boolean) {
  const { angel, ruler, phase, strength, themes, taboo } = energy;
  const sector = formatZodiacFiveDegrees(angel);
  // The switch text joins the sector only on days that have one; an empty text leaves no trailing
  // dot.
  return html`<li class="angel-day${isToday && " is-today"}"><time class="angel-day__date" datetime="${zonedDateKey(date, offsetMinutes)}"><b>${parts.month}月${parts.day}日</b><small>${isToday ? "今天" : WEEKDAYS[localWeekday(date, offsetMinutes)]}</small></time><div class="angel-day__identity"><i>NO. ${angelNumber(angel)}</i><b>${angel.name}</b><bdi dir="rtl" lang="he">${angel.hebrew}</bdi><small>${switchText ? `${sector} · ${switchText}` : sector}</small></div><div class="angel-day__timing"><p>${themes.join(" · ")} · ${ruler.label}主星</p><p>许愿时段 ${angelTimeRange(angel.index).label}</p><p>${phase.label} · ${phase.mode} · 强度 ${strength}%</p></div><p class="angel-day__caution">注意：${taboo}</p></li>`;
}
