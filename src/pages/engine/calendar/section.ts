/*
 * Ties the calendar to the page frame: its shell, its entry door, the changes it follows, its
 * drawing and its range buttons, along with functions offered under fixed names. A redraw by the
 * frame and a click on a button both end in renderAngelCalendar. A click first stores the new
 * length in the shared range object, because the drawing reads the length from there and takes no
 * argument for it.
 */
import { calculateDayEnergy, transitDignity } from "../../../core/calendar/day-energy.ts";
import {
  addZonedDays,
  calendarDayData,
  findSolarAngelBoundary,
  formatZodiacFiveDegrees,
  zonedInstant,
} from "../../../core/calendar/days.ts";
import { transitAspects } from "../../../core/calendar/transits.ts";
import { formatZoned } from "../../../core/sky/civil-day.ts";
import { on } from "../frame/elements.ts";
import type { Section } from "../frame/section.ts";
import { state } from "../frame/state.ts";
import { angelCycleSection } from "./markup.ts";
import { range } from "./rows.ts";
import { renderAngelCalendar, renderCalendarRows } from "./view.ts";

const calendarOperations = {
  addZonedDays,
  calculateDayEnergy,
  calendarDayData,
  findSolarAngelBoundary,
  formatZodiacFiveDegrees,
  // Fixes the third argument at false, so callers pass just the date and the offset.
  formatZonedClock: (date: Date, offsetMinutes: number) => formatZoned(date, offsetMinutes, false),
  renderAngelCalendar,
  renderCalendarRows,
  // The default is worked out at each call, so a call with the chart alone means the present
  // moment.
  transitAspects: (chart: Parameters<typeof transitAspects>[0], date = new Date()) => transitAspects(chart, date),
  transitDignity,
  zonedInstant,
};

export const angelCalendar: Section = {
  id: "angelCycleSection",
  panel: "instrumentsPanel",
  markup: angelCycleSection,
  door: {
    id: "angelCyclePortal",
    label: "LXXII ANGELI",
    title: "七日天使日历",
    note: "看看此刻由七十二天使中的哪一位当值，接下来几天又轮到谁。",
    enter: "进入七日天使日历",
  },
  follows: ["person", "place", "day", "shown", "return"],
  draw: ({ record, now }) => renderAngelCalendar(record, now),
  // Finds the buttons once, so the section's markup must already be in the page when this runs.
  listen() {
    for (const button of document.querySelectorAll<HTMLElement>("[data-calendar-days]")) {
      on(button, "click", () => {
        // Whatever isn't 30 becomes 7, which keeps the value within the two lengths that range
        // allows. The record is then read at the click, not when the listener was set, so a newly
        // chosen person is drawn.
        range.days = Number(button.dataset.calendarDays) === 30 ? 30 : 7;
        renderAngelCalendar(state.currentRecord, new Date());
      });
    }
  },
  operations: calendarOperations,
};
