/** Everything one day holds for one person at one place, from local noon: no minute of the day changes it. */
import type { ProfileRecord } from "../../contract/chart.ts";
import type {
  DailySuggestions,
  DayEvent,
  FigureChoice,
  JupiterBearing,
  JupiterHour,
  LocalDay,
  MetricScore,
  NoonSky,
} from "../../contract/fortune.ts";
import type { LocationRecord } from "../../contract/places.ts";
import { DAY_MS, localMidnight } from "../sky/civil-day.ts";
import { zonedDateKey } from "../time/calendar.ts";
import { astronomicalFigure, localDay, stableSky } from "./figure.ts";
import { formatJupiterHourRange, jupiterHorizontal } from "./jupiter.ts";
import { chartLongitude, chartSign, locationFingerprint, NATAL_KEYS, profileFingerprint } from "./natal.ts";
import { calculateScores, extremes, overallScore } from "./scores.ts";
import { dayColors, elementForSign, stableLuckyNumber, stableSuggestions } from "./suggestions.ts";

export interface FortuneDay {
  record: ProfileRecord;
  location: LocationRecord;
  parts: LocalDay;
  dateKey: string;
  /** Person, place and date in one text. */
  dailyKey: string;
  sky: NoonSky;
  bearing: JupiterBearing;
  /** The day's Jupiter hours; empty where there are none. */
  timeWindow: string;
  figure: FigureChoice;
  events: readonly DayEvent[];
  scores: MetricScore[];
  overall: number;
  strongest: MetricScore;
  weakest: MetricScore;
  colors: string[];
  suggestions: DailySuggestions;
  luckyNumber: number;
}

/** What takes long to find, and is the same all day. */
export interface DayObservations {
  /**
   * Order matters: the first hour decides the figure.
   */
  hours: readonly JupiterHour[];
  /** The personal aspects around the moment of reference. */
  events: readonly DayEvent[];
}

/**
 * Checks the place and the chart, fixes the date, key and noon sky, and only then calls `observe`,
 * once. Receiving the key lets the caller reuse earlier observations for the same person, place
 * and date. Scores, suggestions and figure all follow from what it returns and from that noon sky.
 */
export function fortuneDay(
  record: ProfileRecord,
  location: LocationRecord,
  now: Date,
  observe: (dailyKey: string, reference: Date) => DayObservations,
): FortuneDay {
  const { latitude, longitude, timezoneOffsetMinutes: offset } = location;
  // `Number.isFinite` converts nothing, so null, undefined and numeric strings are refused, while
  // 0 passes as a real coordinate or offset.
  if (![latitude, longitude, offset].every(Number.isFinite)) {
    throw new Error("观测地点坐标或时区缺失，请返回星盘重新选择地点");
  }
  // The results are dropped on purpose: both calls throw when a point lacks its longitude or sign,
  // so an incomplete chart stops here, before the slow observations start.
  for (const key of NATAL_KEYS) {
    chartLongitude(record, key);
    chartSign(record, key);
  }
  const parts = localDay(now, offset);
  const dateKey = zonedDateKey(now, offset);
  // A recalculated chart changes the key too, because the natal longitudes are part of the
  // fingerprint, to six decimals.
  const dailyKey = [profileFingerprint(record), locationFingerprint(location), dateKey].join("|");
  const sky = stableSky(parts, offset);
  const dayStart = localMidnight(now, offset);
  const { hours, events } = observe(dailyKey, sky.reference);
  // The day's bounds let an hour that crosses midnight be marked as beginning the day before or
  // ending the day after.
  const ranges = hours.map((hour) => formatJupiterHourRange(hour, dayStart, dayStart + DAY_MS, offset));
  const scores = calculateScores(events, sky.reference);
  const { strongest, weakest } = extremes(scores);
  const ascendantSign = chartSign(record, "ascendant");
  // The Moon's sign at noon gives the element of the day, the natal ascendant that of the person.
  const [element, personalElement] = [sky.moonSign, ascendantSign].map(elementForSign);
  return {
    record,
    location,
    parts,
    dateKey,
    dailyKey,
    sky,
    bearing: jupiterHorizontal(sky.reference, location),
    timeWindow: ranges.join("、"),
    figure: astronomicalFigure(null, hours[0], { record, sky }),
    events,
    scores,
    overall: overallScore(scores),
    strongest,
    weakest,
    colors: dayColors(element, personalElement, ascendantSign),
    suggestions: stableSuggestions(element, personalElement, dailyKey, { strongest, weakest }),
    luckyNumber: stableLuckyNumber(record, location, dateKey),
  };
}
