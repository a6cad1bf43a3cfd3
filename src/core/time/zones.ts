/** Wall clocks of named time zones, by the platform's zone database. */

export interface LocalParts {
  year: number;
  month: number;
  day: number;
  hour: number;
  minute: number;
  second: number;
}

export interface ZoneResolution {
  readonly instant: Date;
  readonly offsetMinutes: number;
  /** The clocks were set back, and this wall time was shown twice. */
  readonly ambiguous: boolean;
}

const MINUTE_MS = 60_000;
const HOUR_MS = 3_600_000;

// Building a formatter costs about as much as a hundred uses of it.
const formatters = new Map<string, Intl.DateTimeFormat>();

function formatterFor(timeZone: string): Intl.DateTimeFormat {
  let formatter = formatters.get(timeZone);
  if (!formatter) {
    formatter = new Intl.DateTimeFormat("en-US", {
      timeZone,
      calendar: "gregory",
      numberingSystem: "latn",
      hourCycle: "h23",
      year: "numeric",
      month: "2-digit",
      day: "2-digit",
      hour: "2-digit",
      minute: "2-digit",
      second: "2-digit",
    });
    formatters.set(timeZone, formatter);
  }
  return formatter;
}

/** What calendar and clock show in a zone at an instant. */
export function partsAt(instant: Date | number, timeZone: string): LocalParts {
  const parts: LocalParts = { year: 0, month: 0, day: 0, hour: 0, minute: 0, second: 0 };
  // A date of another frame is read as the moment it stands for.
  for (const { type, value } of formatterFor(timeZone).formatToParts(Number(instant))) {
    if (type in parts) parts[type as keyof LocalParts] = Number(value);
  }
  return parts;
}

/** Minutes east of UTC, whole also where old local mean times had seconds. */
export function offsetAt(instant: Date | number, timeZone: string): number {
  const minuteMs = Math.floor(Number(instant) / MINUTE_MS) * MINUTE_MS;
  return Math.round((wallMs(partsAt(minuteMs, timeZone)) - minuteMs) / MINUTE_MS);
}

/** The offset of a zone's clocks when they aren't set forward for the summer, north or south of the equator. */
export function winterOffset(timeZone: string, year: number): number {
  return Math.min(offsetAt(Date.UTC(year, 0, 1), timeZone), offsetAt(Date.UTC(year, 6, 1), timeZone));
}

/** The instant at which a zone's clocks showed a date (YYYY-MM-DD) and time (HH:MM). */
export function parseLocal(date: string, time: string, timeZone: string): ZoneResolution {
  const [year, month, day] = date.split("-").map(Number);
  const [hour, minute] = time.split(":").map(Number);
  const wall = wallMs({ year, month, day, hour, minute });
  // Two days each way reach past every change of offset, also where a zone skipped a whole day.
  const offsets = new Set([-48, -24, -12, 0, 12, 24, 48].map((hours) => offsetAt(wall + hours * HOUR_MS, timeZone)));
  const candidates = [...offsets]
    .map((offset) => wall - offset * MINUTE_MS)
    .filter((instantMs) => wallMs(partsAt(instantMs, timeZone)) === wall)
    .sort((a, b) => a - b);
  if (!candidates.length) throw new Error("该当地时间处于夏令时跳时区间并不存在，请改选有效时间");
  const [earliest] = candidates;
  return Object.freeze({
    instant: new Date(earliest),
    offsetMinutes: offsetAt(earliest, timeZone),
    ambiguous: candidates.length > 1,
  });
}

/** The wall time to the minute, read as if it were UTC. */
function wallMs({ year, month, day, hour, minute }: Omit<LocalParts, "second">): number {
  return Date.UTC(year, month - 1, day, hour, minute);
}
