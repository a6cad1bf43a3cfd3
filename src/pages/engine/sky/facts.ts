/*
 * Turns a computed sky reading into dashboard items, each with a label, a value and the reason
 * behind it. Nothing is calculated here beyond rounding and formatting, and clock times use the
 * offset of the observed place, not of the browser.
 */
import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import type { PlanetaryHour, PlanetState, SkyReading } from "../../../contract/sky.ts";
import { formatZoned } from "../../../core/sky/civil-day.ts";
import { createTextElement } from "../frame/page.ts";
import { factItem } from "./items.ts";

/** The Moon, the day's risings and settings, and the hour in force. */
export function skyFacts({ phase, planetStates, sunEvents, moonEvents, hours, location }: SkyReading): HTMLElement[] {
  // A rising or setting may be null on some days, so the formatter is handed null as well as
  // dates.
  const clock = (date: Date | null) => formatZoned(date, location.timezoneOffsetMinutes, false);
  // The reading has to contain the Moon; without it this line throws and none of the facts are
  // built.
  const moon = planetStates.find(({ key }) => key === "moon")!.point.label;
  const place = `${location.latitude.toFixed(4)}°, ${location.longitude.toFixed(4)}°`;
  return [
    factItem(
      "月相与月亮",
      `${phase.name} · 亮面 ${(phase.fraction * 100).toFixed(1)}%`,
      `为什么：月相角为 ${phase.angle.toFixed(2)}°，0°为朔、180°为望；月亮当前位于${moon}。`,
    ),
    factItem(
      "日出 / 日落",
      `升 ${clock(sunEvents.rise)} · 落 ${clock(sunEvents.set)}`,
      `为什么：按 ${place} 的地平坐标计算今日太阳升起与落下时刻。`,
    ),
    factItem(
      "月出 / 月落",
      `升 ${clock(moonEvents.rise)} · 落 ${clock(moonEvents.set)}`,
      "为什么：月亮升落按同一观测坐标计算；某些民用日可能只有月出或月落，这是正常天文现象。",
    ),
    hourFact(hours, clock),
  ];
}

/**
 * Gives an item in either case, so the list keeps its four entries even where no planetary hour
 * could be set.
 */
function hourFact(hours: PlanetaryHour | null, clock: (date: Date) => string): HTMLElement {
  if (!hours) {
    const reason = "为什么：行星时需要连续的日出与日落数据；当前地点或日期未找到完整边界。";
    return factItem("当地行星时", "当地升落条件不足", reason);
  }
  const { ruler, nextRuler, number, isDay, start, end } = hours;
  return factItem(
    "当地行星时",
    `${PLANET_LABELS[ruler]}时 · 第${number}时`,
    `为什么：${isDay ? "白昼" : "夜间"}从日出到日落或日落到次日日出均分十二段；本段 ${clock(start)}–${clock(end)}，下一时段为${PLANET_LABELS[nextRuler]}。`,
  );
}

/**
 * Rounds for display only: a speed of -0.0126 reads -0.013, while the label comes ready-made from
 * the motion.
 */
export function planetFacts(states: readonly PlanetState[]): HTMLElement[] {
  return states.map(({ key, point, motion }) =>
    factItem(
      PLANET_LABELS[key],
      `${point.label} · ${motion.label}`,
      `为什么：地心黄经 ${point.longitude.toFixed(3)}°；前后各 6 小时差分速度 ${motion.speed.toFixed(3)}°/日，速度为负判作逆行，接近零标记为“接近留”。`,
    ),
  );
}

/** The line that says when the next planetary hour begins. */
export function hourReminder(hours: PlanetaryHour | null, offsetMinutes: number): (string | HTMLElement)[] {
  // Returns pieces instead of one string, so that the countdown stays an element of its own.
  if (!hours) return ["当前无法建立行星时边界。"];
  const countdown = createTextElement("span", "", "");
  // The span starts empty. It gets its text from updateCountdowns, which can find it only once it
  // stands in the document.
  countdown.dataset.nextPlanetaryHour = String(hours.end.getTime());
  return [`下一时段 ${PLANET_LABELS[hours.nextRuler]} · ${formatZoned(hours.end, offsetMinutes, false)} · `, countdown];
}
