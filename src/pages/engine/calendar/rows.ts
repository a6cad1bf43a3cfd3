import type { ProfileRecord } from "../../../contract/chart.ts";
import { angelTimeRange, type ShemAngel } from "../../../core/angels/shem.ts";
import {
  addZonedDays,
  type CalendarDay,
  calendarDayData,
  formatZodiacFiveDegrees,
} from "../../../core/calendar/days.ts";
import { localWeekday } from "../../../core/sky/civil-day.ts";
import { zonedDateKey, zonedParts } from "../../../core/time/calendar.ts";
import { byId } from "../frame/elements.ts";
import { createTextElement } from "../frame/page.ts";
import { state } from "../frame/state.ts";

const WEEKDAYS = ["周日", "周一", "周二", "周三", "周四", "周五", "周六"];

/** One row for each day of the chosen range, from today at the place on. */
export function renderCalendarRows(record: ProfileRecord, now: Date, offsetMinutes: number): void {
  const today = zonedParts(now, offsetMinutes);
  const rows = Array.from({ length: state.calendarRangeDays }, (_, ahead) =>
    calendarRow(calendarDayData(record, addZonedDays(today, ahead), offsetMinutes), offsetMinutes, ahead === 0),
  );
  byId("angelCalendarList").replaceChildren(...rows);
}

function calendarRow({ parts, date, energy, switchText }: CalendarDay, offsetMinutes: number, isToday: boolean) {
  const { angel, ruler, phase, strength, themes, taboo } = energy;
  const row = createTextElement("li", `angel-day${isToday ? " is-today" : ""}`, "");

  const when = createTextElement("time", "angel-day__date", "");
  when.dateTime = zonedDateKey(date, offsetMinutes);
  when.append(
    createTextElement("b", "", `${parts.month}月${parts.day}日`),
    createTextElement("small", "", isToday ? "今天" : WEEKDAYS[localWeekday(date, offsetMinutes)]),
  );

  const letters = createTextElement("bdi", "", angel.hebrew);
  letters.dir = "rtl";
  letters.lang = "he";
  const range = formatZodiacFiveDegrees(angel);
  const identity = block(
    "identity",
    createTextElement("i", "", `NO. ${angelNumber(angel)}`),
    createTextElement("b", "", angel.name),
    letters,
    createTextElement("small", "", switchText ? `${range} · ${switchText}` : range),
  );

  const timing = block(
    "timing",
    createTextElement("p", "", `${themes.join(" · ")} · ${ruler.label}主星`),
    createTextElement("p", "", `许愿时段 ${angelTimeRange(angel.index).label}`),
    createTextElement("p", "", `${phase.label} · ${phase.mode} · 强度 ${strength}%`),
  );
  row.append(when, identity, timing, createTextElement("p", "angel-day__caution", `注意：${taboo}`));
  return row;
}

function block(name: string, ...parts: HTMLElement[]): HTMLElement {
  const element = createTextElement("div", `angel-day__${name}`, "");
  element.append(...parts);
  return element;
}

export const angelNumber = ({ number }: ShemAngel) => String(number).padStart(2, "0");
