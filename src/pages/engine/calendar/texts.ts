/** The 72 angels for a person in words: who is on duty at this moment, and who rules the day. */
import type { ProfileRecord } from "../../../contract/chart.ts";
import { angelForMinuteOfDay, type ShemAngel } from "../../../core/angels/shem.ts";
import { calculateDayEnergy } from "../../../core/calendar/day-energy.ts";
import { formatZodiacFiveDegrees } from "../../../core/calendar/days.ts";
import { planetPoint } from "../../../core/chart/points.ts";
import { zonedParts } from "../../../core/time/calendar.ts";

/**
 * A pair and not an object, because calendarContent takes the two apart by position.
 */
type TextAndNote = readonly [text: string, note: string];

export interface CalendarTexts {
  /**
   * The Hebrew name is kept apart from the Latin one so that the markup can give it its own
   * direction and language.
   */
  onDuty: { hebrew: string; name: string; watch: string; sector: string };
  today: { solar: TextAndNote; clock: TextAndNote; moon: TextAndNote; energy: TextAndNote };
}

/**
 * One shared pair serves all four entries of the unread calendar; readonly keeps one entry from
 * changing the others.
 */
const UNREAD: TextAndNote = ["—", ""];

export const UNREAD_CALENDAR: CalendarTexts = {
  onDuty: { hebrew: "", name: "—", watch: "", sector: "" },
  today: { solar: UNREAD, clock: UNREAD, moon: UNREAD, energy: UNREAD },
};

/** These follow the moment; the list of days judges each one, today too, by its noon. */
export function calendarTexts(record: ProfileRecord, now: Date, offsetMinutes: number): CalendarTexts {
  // Hour and minute are read at the given offset, so the watch follows the clock of the place and
  // not that of the browser.
  const { hour, minute } = zonedParts(now, offsetMinutes);
  // Minutes since local midnight, from 0 to 1439: 10:45 gives 645, which lies in the watch from
  // 10:40 to 11:00. Seventy-two watches of 20 minutes fill the 1440 minutes of a day.
  const duty = angelForMinuteOfDay(hour * 60 + minute);
  // The same position is passed to the day's calculation and printed below, so the longitude shown
  // is the one the day was judged by.
  const sun = planetPoint("sun", now);
  const day = calculateDayEnergy(record, now, sun, planetPoint("moon", now));
  // Two angels are in play from here on: this one comes from the day's calculation, while duty
  // comes from the clock. They can differ, and the sector shown under onDuty belongs to duty.
  const { angel, ruler, dignity, phase, strength, themes, aspectNote } = day;
  return {
    onDuty: {
      hebrew: duty.hebrew,
      name: `${duty.name} · NO. ${angelNumber(duty)}`,
      watch: `当前轮值 ${duty.label}；此时段适合呼请这位当值天使。`,
      sector: `希伯来三字神名 · 轮值序号对应 ${formatZodiacFiveDegrees(duty)}`,
    },
    today: {
      solar: [fullName(angel), `${formatZodiacFiveDegrees(angel)} · 太阳黄经 ${sun.longitude.toFixed(2)}°`],
      clock: [fullName(duty), `${duty.label} · 每 20 分钟顺序轮值`],
      moon: [`${phase.label} · ${phase.angle.toFixed(1)}°`, phase.mode],
      energy: [`${strength}% · ${themes.join(" / ")}`, `${ruler.label}${dignity.label} · ${aspectNote}`],
    },
  };
}

/**
 * Two digits throughout: 5 becomes "05" and 72 stays "72". The day rows use it too, so both places
 * number alike.
 */
export const angelNumber = ({ number }: ShemAngel) => String(number).padStart(2, "0");
const fullName = (angel: ShemAngel) => `${angel.name} · ${angel.hebrew} · NO. ${angelNumber(angel)}`;
