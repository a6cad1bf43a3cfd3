/** Birth date and clock time as people write them, and the moment they stand for. */
import type { BirthInstant } from "../../contract/chart.ts";
import type { LocationRecord } from "../../contract/places.ts";
import { parseLocal } from "./zones.ts";

const DATE_FORMS = [/^(\d{4})\s*[-/.年]\s*(\d{1,2})\s*[-/.月]\s*(\d{1,2})\s*日?$/u, /^(\d{4})(\d{2})(\d{2})$/u];
const TIME_FORM = /^(上午|下午)?\s*(\d{1,2})\s*[:时]\s*(\d{1,2})(?:\s*[:分]\s*\d{1,2})?\s*分?$/u;

/** Trims, and turns full-width digits and colons into the ones that numbers are read from. */
export function normalizeInputCharacters(value: unknown): string {
  return String(value ?? "")
    .trim()
    .replace(/[０-９]/gu, (digit) => String.fromCharCode(digit.charCodeAt(0) - 65248))
    .replaceAll("：", ":");
}

/** YYYY-MM-DD of a date typed in any accepted way. */
export function normalizeBirthDate(value: unknown): string {
  const text = normalizeInputCharacters(value);
  if (!text) throw new Error("请选择出生日期");
  const match = DATE_FORMS.map((form) => form.exec(text)).find(Boolean);
  if (!match) throw new Error("出生日期格式无效，请重新选择");
  const [year, month, day] = match.slice(1).map(Number);
  const built = new Date(Date.UTC(year, month - 1, day));
  const exists = built.getUTCMonth() === month - 1 && built.getUTCDate() === day;
  if (year < 1000 || month < 1 || !exists) throw new Error("出生日期无效，请重新选择");
  return `${year}-${twoDigits(month)}-${twoDigits(day)}`;
}

/** HH:MM of a clock time typed in any accepted way; seconds are dropped. */
export function normalizeBirthTime(value: unknown): string {
  const text = normalizeInputCharacters(value);
  if (!text) throw new Error("请选择出生时间");
  const match = TIME_FORM.exec(text);
  if (!match) throw new Error("出生时间格式无效，请重新选择");
  const half = match[1];
  const typedHour = Number(match[2]);
  const minute = Number(match[3]);
  const hour = half ? (typedHour % 12) + (half === "下午" ? 12 : 0) : typedHour;
  if ((half && (typedHour < 1 || typedHour > 12)) || hour > 23 || minute > 59) {
    throw new Error("出生时间无效，请重新选择");
  }
  return `${twoDigits(hour)}:${twoDigits(minute)}`;
}

/**
 * The instant of a local birth date and time, at a place or at a plain offset in minutes.
 *
 * Chinese places stay at +8 in every year, Hong Kong, Macau and Taiwan among them: births there are
 * read in standard time, also where the zone database knows summer time.
 */
export function parseBirthInstant(
  dateText: unknown,
  timeText: unknown,
  placeOrOffset: Partial<Pick<LocationRecord, "countryCode" | "timeZone" | "timezoneOffsetMinutes">> | number,
): BirthInstant {
  const date = normalizeBirthDate(dateText);
  const time = normalizeBirthTime(timeText);
  const place = typeof placeOrOffset === "object" ? placeOrOffset : null;
  if (place?.timeZone && place.countryCode !== "CN") {
    const { instant, offsetMinutes, ambiguous } = parseLocal(date, time, place.timeZone);
    return Object.assign(new Date(instant), { timezoneOffsetMinutes: offsetMinutes, dstAmbiguous: ambiguous });
  }
  const offsetMinutes = place ? place.timezoneOffsetMinutes : placeOrOffset;
  const instant = new Date(Date.parse(`${date}T${time}:00Z`) - Number(offsetMinutes ?? Number.NaN) * 60_000);
  if (Number.isNaN(instant.getTime())) throw new Error("出生时间无效");
  return instant;
}

function twoDigits(value: number): string {
  return String(value).padStart(2, "0");
}
