/*
 * Draws the calendar into the page and reports what it says as a status line and markup. A drawing
 * first checks that there is a record and that the component is published, then builds texts and
 * rows for one and the same moment, fills the content, matches the range buttons to the chosen
 * length and shows the result. The last markup is kept in a module variable, so a call that can't
 * draw still has markup to return.
 */
import type { ProfileRecord } from "../../../contract/chart.ts";
import type { AngelCalendarView } from "../../../contract/engine.ts";
import { formatLocalDate } from "../../../core/time/calendar.ts";
import { published } from "../../../platform/publish.ts";
import { fill } from "../../../ui/html.ts";
import { recordTimezoneOffset } from "../frame/day/key.ts";
import { byId, setText } from "../frame/elements.ts";
import { observationLocationForRecord } from "../frame/places/locations.ts";
import { calendarContent } from "./markup.ts";
import { calendarRows, range } from "./rows.ts";
import { calendarTexts, UNREAD_CALENDAR } from "./texts.ts";

/** What the section last said. */
let written = calendarContent(UNREAD_CALENDAR);

/** Draws the section for a person at a moment, and returns what it says. */
export function drawCalendar(record: ProfileRecord | null, now: Date): AngelCalendarView {
  // The record is checked first, so a visitor without a profile is asked for one before hearing of
  // a component that didn't load. An empty text means that nothing is missing.
  const missing = !record
    ? "请先在“档案录入与nga”中完成一次计算。"
    : published("MysticCore")
      ? ""
      : "天使历计算组件未能载入，请刷新页面。";
  // Testing the record again tells the type checker that it isn't null further down.
  if (!record || missing) {
    byId("angelCycleContent").hidden = true;
    // Nothing was redrawn, so the html returned is that of the last full drawing, or the
    // placeholders if there was none.
    return say(missing);
  }
  const offsetMinutes = recordTimezoneOffset(record);
  written = calendarContent(calendarTexts(record, now, offsetMinutes), calendarRows(record, now, offsetMinutes));
  fill(byId("angelCycleContent"), written);
  // The buttons stand outside the filled content, so their state has to be set by hand after each
  // drawing.
  for (const button of document.querySelectorAll<HTMLElement>("[data-calendar-days]")) {
    const chosen = Number(button.dataset.calendarDays) === range.days;
    button.classList.toggle("is-active", chosen);
    button.setAttribute("aria-pressed", String(chosen));
  }
  // Shown last, once the new content is in place; this also undoes the hiding from an earlier call
  // without a record.
  byId("angelCycleContent").hidden = false;
  const place = observationLocationForRecord(record)?.label ?? "档案所在地";
  return say(`${record.user.name} · ${place} · ${range.days} 天黄道日历更新于 ${formatLocalDate(now)}`);
}

function say(status: string): AngelCalendarView {
  setText("angelCycleStatus", status);
  return { status, html: written.text };
}

/**
 * For callers that want the drawing and not the returned view.
 */
export function renderAngelCalendar(record: ProfileRecord | null, now = new Date()): void {
  drawCalendar(record, now);
}

/**
 * Replaces the day items alone, leaving the status line and the texts above as they are.
 */
export function renderCalendarRows(record: ProfileRecord, now: Date, offsetMinutes: number): void {
  fill(byId("angelCalendarList"), calendarRows(record, now, offsetMinutes));
}
