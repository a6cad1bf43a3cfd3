/**
 * A sky in words. The dashboard is written from this record, and the engine hands it to other pages, which take the
 * lines apart again: their wording and order are fixed.
 */
import { PLANET_LABELS } from "../../../content/chart/planets.ts";
import type { AspectEvent, DashboardDigest, PlanetaryHour, PlanetState, SkyReading } from "../../contract/sky.ts";
import { mansionTexts, UNREAD_MANSION } from "../mansions/texts.ts";
import { formatZoned, offsetLabel } from "./civil-day.ts";
import { durationText, formatCountdown } from "./countdown.ts";

/** What is so, and by which reckoning. */
export type SkyFact = readonly [label: string, value: string, reason: string];

/**
 * The texts of one aspect event, finished except for the countdown, which dashboardDigest puts in
 * from exact when it knows the time.
 */
export interface SkyEventTexts {
  title: string;
  /** how the aspect stands to the day */
  phase: string;
  exact: Date;
  /**
   * Holds the sentence with the exact moment as well as the one with the window's two ends.
   */
  window: string;
  reason: string;
  active: boolean;
}

/** A moment that is counted down to, after what is said of it. */
export interface SkyReminder {
  text: string;
  /**
   * Null when there is no planetary hour; the text is then complete by itself.
   */
  until: Date | null;
}

/**
 * The three fields taken from DashboardDigest already have their final form and pass through
 * unchanged; those declared here are still joined or counted down.
 */
export interface SkyTexts extends Pick<DashboardDigest, "time" | "best" | "lunar"> {
  facts: SkyFact[];
  reminder: SkyReminder;
  planets: SkyFact[];
  publicEvents: SkyEventTexts[];
  personalEvents: SkyEventTexts[];
}

/**
 * The 45 days in both sentences repeat the forward reach of the samples in aspect-scan.ts, so the
 * two must change together.
 */
export const NO_PUBLIC_EVENT = "未来 45 天内未检出符合阈值的七曜主相位。";
export const NO_PERSONAL_EVENT = "未来 45 天内未检出行运七曜与本命关键点的精确主相位。";

/**
 * Does the wording that holds for the whole reading, so that dashboardDigest can be called again
 * with a later now without a new calculation.
 */
export function skyTexts(reading: SkyReading): SkyTexts {
  const { location, now, hours, bestPlanet, lunarMansion } = reading;
  const offset = location.timezoneOffsetMinutes;
  const { best, dayRuler, hourRuler } = bestPlanet;
  // With no hour ruler this part vanishes along with its separator, while the day's ruler is still
  // named.
  const hour = hourRuler ? ` · 当前行星时 ${PLANET_LABELS[hourRuler]}` : "";
  return {
    time: `${formatZoned(now, offset)} · ${offsetLabel(offset)}`,
    facts: dayFacts(reading),
    reminder: hourReminder(hours, offset),
    best: {
      name: best.name,
      score: String(best.score),
      state: `${best.point.label} · ${best.motion}`,
      rulers: `今日主星 ${PLANET_LABELS[dayRuler]}${hour}`,
      rituals: [...best.uses],
      reasons: best.reasons.join("；"),
    },
    lunar: lunarMansion ? mansionTexts(lunarMansion) : UNREAD_MANSION,
    planets: reading.planetStates.map(planetFact),
    publicEvents: reading.publicEvents.map((event) => eventTexts(event, offset)),
    personalEvents: reading.personalEvents.map((event) => eventTexts(event, offset)),
  };
}

/** Each item in one line, its countdowns as they stand now. */
export function dashboardDigest(texts: SkyTexts, now: number): DashboardDigest {
  // Whatever stays in rest goes out as it is, so a new field of SkyTexts that needs joining has to
  // be taken out here.
  const { reminder, facts, planets, publicEvents, personalEvents, ...rest } = texts;
  // The parts follow one another with no separator, the countdown between phase and window.
  const line = ({ title, phase, exact, window, reason }: SkyEventTexts) =>
    `${title}${phase}${formatCountdown(exact, now)}${window}${reason}`;
  return {
    ...rest,
    facts: facts.map((fact) => fact.join("")),
    reminder: reminder.until ? `${reminder.text}${timeLeft(reminder.until, now)}` : reminder.text,
    planets: planets.map((fact) => fact.join("")),
    publicEvents: publicEvents.length ? publicEvents.map(line) : [NO_PUBLIC_EVENT],
    personalEvents: personalEvents.length ? personalEvents.map(line) : [NO_PERSONAL_EVENT],
  };
}

/** The dashboard as it reads before its first calculation. */
export const UNREAD_SKY: DashboardDigest = {
  time: "—",
  facts: [],
  reminder: "",
  best: { name: "—", score: "—", state: "—", rulers: "—", rituals: [], reasons: "—" },
  lunar: UNREAD_MANSION,
  planets: [],
  publicEvents: [],
  personalEvents: [],
};

/** Until the next planetary hour. The next calculation, at most a few minutes away, names the one after. */
export function timeLeft(until: Date | number, now: number): string {
  // Durations are rounded to minutes, so with 20 seconds left this reads 还有 0分钟; the other wording
  // begins once the moment has passed.
  const leftMs = Number(until) - now;
  return leftMs < 0 ? "已经开始" : `还有 ${durationText(leftMs)}`;
}

/** The Moon, the day's risings and settings, and the hour in force. */
function dayFacts({ phase, planetStates, sunEvents, moonEvents, hours, location }: SkyReading): SkyFact[] {
  // A rising or setting that does not fall on this day is null, and formatZoned writes it as a
  // dash.
  const clock = (date: Date | null) => formatZoned(date, location.timezoneOffsetMinutes, false);
  // planetStates covers all of PLANET_KEYS, so the Moon is found.
  const moon = planetStates.find(({ key }) => key === "moon")!.point.label;
  const place = `${location.latitude.toFixed(4)}°, ${location.longitude.toFixed(4)}°`;
  return [
    [
      "月相与月亮",
      `${phase.name} · 亮面 ${(phase.fraction * 100).toFixed(1)}%`,
      `为什么：月相角为 ${phase.angle.toFixed(2)}°，0°为朔、180°为望；月亮当前位于${moon}。`,
    ],
    [
      "日出 / 日落",
      `升 ${clock(sunEvents.rise)} · 落 ${clock(sunEvents.set)}`,
      `为什么：按 ${place} 的地平坐标计算今日太阳升起与落下时刻。`,
    ],
    [
      "月出 / 月落",
      `升 ${clock(moonEvents.rise)} · 落 ${clock(moonEvents.set)}`,
      "为什么：月亮升落按同一观测坐标计算；某些民用日可能只有月出或月落，这是正常天文现象。",
    ],
    hourFact(hours, clock),
  ];
}

function hourFact(hours: PlanetaryHour | null, clock: (date: Date) => string): SkyFact {
  // The fact keeps its label and its place as the fourth of the day, so the list has the same
  // length with or without hours.
  if (!hours) {
    return ["当地行星时", "当地升落条件不足", "为什么：行星时需要连续的日出与日落数据；当前地点或日期未找到完整边界。"];
  }
  const { ruler, nextRuler, number, isDay, start, end } = hours;
  // Numbers run from 1 to 24 through day and night: the first hour after sunset is 第13时.
  return [
    "当地行星时",
    `${PLANET_LABELS[ruler]}时 · 第${number}时`,
    `为什么：${isDay ? "白昼" : "夜间"}从日出到日落或日落到次日日出均分十二段；本段 ${clock(start)}–${clock(end)}，下一时段为${PLANET_LABELS[nextRuler]}。`,
  ];
}

function planetFact({ key, point, motion }: PlanetState): SkyFact {
  // The label cuts while toFixed rounds, so just before a sign's end they can seem to differ:
  // 29.9999° shows 29°59′ beside 30.000°. The six hours in the sentence repeat the span used by
  // motionState.
  return [
    PLANET_LABELS[key],
    `${point.label} · ${motion.label}`,
    `为什么：地心黄经 ${point.longitude.toFixed(3)}°；前后各 6 小时差分速度 ${motion.speed.toFixed(3)}°/日，速度为负判作逆行，接近零标记为“接近留”。`,
  ];
}

function hourReminder(hours: PlanetaryHour | null, offsetMinutes: number): SkyReminder {
  if (!hours) return { text: "当前无法建立行星时边界。", until: null };
  const { nextRuler, end } = hours;
  // The text ends in a separator because timeLeft is appended to it, as in 14:05 · 还有 25分钟.
  return { text: `下一时段 ${PLANET_LABELS[nextRuler]} · ${formatZoned(end, offsetMinutes, false)} · `, until: end };
}

function eventTexts(event: AspectEvent, offsetMinutes: number): SkyEventTexts {
  const { aspect, exact, phase, active, threshold } = event;
  const first = PLANET_LABELS[event.first];
  // The second name comes from the event, since a natal point can be the ascendant or midheaven,
  // for which PLANET_LABELS is not the source.
  const pair = event.personal ? `行运${first} × 本命${event.secondName}` : `${first} × ${event.secondName}`;
  // Written with their dates, because a window can stretch over several days.
  const [at, from, to] = [exact, event.windowStart, event.windowEnd].map((date) => formatZoned(date, offsetMinutes));
  // An event that is not active is still to come, since the scan drops past ones outside their
  // window; that is why it can be announced as the next exact aspect. The threshold is printed
  // without decimals, which fits the whole degrees 3 and 2 set there.
  return {
    title: `${pair} · ${aspect.name}`,
    phase: active ? `${phase} · 影响窗口内` : "下一次精确相位",
    exact,
    window: `精确时刻：${at}；影响窗口：${from} 至 ${to}。`,
    reason: `为什么：程序逐时计算两点黄经差，并在${aspect.angle}°附近数值求精；当前偏差 ${event.currentOrb.toFixed(2)}°，以 ${threshold.toFixed(0)}° 容许度界定窗口，当前为${phase}。`,
    active,
  };
}
