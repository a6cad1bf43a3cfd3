/** The 72 angels for a person: who is on duty now, who rules the day, and who comes in the days ahead. */
import type { ProfileRecord } from "../../../contract/chart.ts";
import { angelForMinuteOfDay, type ShemAngel } from "../../../core/angels/shem.ts";
import { calculateDayEnergy } from "../../../core/calendar/day-energy.ts";
import { formatZodiacFiveDegrees } from "../../../core/calendar/days.ts";
import { planetPoint } from "../../../core/chart/points.ts";
import { formatLocalDate, zonedParts } from "../../../core/time/calendar.ts";
import { published } from "../../../platform/publish.ts";
import { recordTimezoneOffset } from "../frame/day/key.ts";
import { byId, setText } from "../frame/elements.ts";
import { observationLocationForRecord } from "../frame/places/locations.ts";
import { state } from "../frame/state.ts";
import { angelNumber, renderCalendarRows } from "./rows.ts";

export function renderAngelCalendar(record: ProfileRecord | null, now = new Date()): void {
  const missing = !record
    ? "请先在“档案录入与nga”中完成一次计算。"
    : published("MysticCore")
      ? ""
      : "天使历计算组件未能载入，请刷新页面。";
  if (!record || missing) {
    byId("angelCycleContent").hidden = true;
    setText("angelCycleStatus", missing);
    return;
  }
  const offsetMinutes = recordTimezoneOffset(record);
  showAngelOnDuty(now, offsetMinutes);
  showToday(record, now);
  renderCalendarRows(record, now, offsetMinutes);
  for (const button of document.querySelectorAll<HTMLElement>("[data-calendar-days]")) {
    const chosen = Number(button.dataset.calendarDays) === state.calendarRangeDays;
    button.classList.toggle("is-active", chosen);
    button.setAttribute("aria-pressed", String(chosen));
  }
  const place = observationLocationForRecord(record)?.label ?? "档案所在地";
  setText(
    "angelCycleStatus",
    `${record.user.name} · ${place} · ${state.calendarRangeDays} 天黄道日历更新于 ${formatLocalDate(now)}`,
  );
  byId("angelCycleContent").hidden = false;
}

function showAngelOnDuty(now: Date, offsetMinutes: number): void {
  const { hour, minute } = zonedParts(now, offsetMinutes);
  const angel = angelForMinuteOfDay(hour * 60 + minute);
  setText("currentClockAngel", fullName(angel));
  setText("currentClockRange", `${angel.label} · 每 20 分钟顺序轮值`);
  setText("currentActiveAngel", `${angel.name} · NO. ${angelNumber(angel)}`);
  setText("currentActiveHebrew", angel.hebrew);
  setText("currentActiveWatch", `当前轮值 ${angel.label}；此时段适合呼请这位当值天使。`);
  setText("currentActiveSector", `希伯来三字神名 · 轮值序号对应 ${formatZodiacFiveDegrees(angel)}`);
}

/** The summary follows the moment; the list below it judges each day, today too, by its noon. */
function showToday(record: ProfileRecord, now: Date): void {
  const sun = planetPoint("sun", now);
  const { angel, ruler, dignity, phase, strength, themes, aspectNote } = calculateDayEnergy(
    record,
    now,
    sun,
    planetPoint("moon", now),
  );
  setText("todaySolarAngel", fullName(angel));
  setText("todaySolarRange", `${formatZodiacFiveDegrees(angel)} · 太阳黄经 ${sun.longitude.toFixed(2)}°`);
  setText("todayMoonPhase", `${phase.label} · ${phase.angle.toFixed(1)}°`);
  setText("todayMoonMode", phase.mode);
  setText("todayEnergyStrength", `${strength}% · ${themes.join(" / ")}`);
  setText("todayEnergyBasis", `${ruler.label}${dignity.label} · ${aspectNote}`);
}

const fullName = (angel: ShemAngel) => `${angel.name} · ${angel.hebrew} · NO. ${angelNumber(angel)}`;
