/** The year from one birthday to the next: its profection, and the chart of the Sun's return. */

import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import { HOUSE_GUIDANCE } from "../../../../content/cycles/houses.ts";
import { chartAspects } from "../aspects.ts";
import { firstDo, formatDateTime, formatDegrees } from "../format.ts";
import { houseOf } from "../houses.ts";
import { annualProfection, type ProfectionYear, profectionNarrative } from "../profection.ts";
import { solarReturn } from "../returns.ts";
import { type CyclesAsked, type Entry, placeName, type Texts } from "./asked.ts";

/**
 * The profection is worked out once, for the window's start, and that one `year` feeds the
 * narrative, the age and house line and the returned value, so they agree. The window's end has no
 * influence here.
 */
export function readYear({ record, window }: CyclesAsked): { texts: Texts; year: ProfectionYear; entry: Entry } {
  const year = annualProfection(record, window.start);
  const { title, summary, impact, action, evidence } = profectionNarrative(record, year);
  // These bounds are shown in the birth place's time zone, whereas the solar return is shown in
  // the target's.
  const { timeZone } = record.chart.location;
  return {
    year,
    entry: { label: "今年", title, body: action },
    texts: {
      cycleProfectionResult: title,
      cycleProfectionSummary: summary,
      cycleProfectionAction: action,
      cycleProfectionImpact: impact,
      cycleProfectionAge: `${year.age} 岁 · 第 ${year.house} 宫`,
      cycleProfectionSign: `${year.sign} · 年度主星 ${year.ruler}`,
      cycleProfectionWindow: [year.start, year.end].map((date) => formatDateTime(date, timeZone)).join(" 至 "),
      cycleProfectionNote: `${evidence} ${year.leapDayNote || "按出生周年与周岁切换。"}`,
    },
  };
}

/**
 * There are three outcomes: no return found, a return without a chart for the place, and the full
 * reading. Each fills the same seven keys, so a text added to one branch belongs in the other two
 * as well.
 */
export function readSolarReturn({ record, window, target, library, castChart }: CyclesAsked): Texts {
  // The search looks back from the window's start. With a birthday in June and a window that opens
  // in March 2025, the return used is that of June 2024, since the one of 2025 has not yet
  // happened.
  const solar = solarReturn(library, record.chart.sun.longitude, record.user.birthDate, window.start);
  if (!solar) {
    return {
      cycleSolarReturnResult: "这次没有找到可靠的返照时刻",
      cycleSolarReturnSummary: "程序没有拿生日当天的近似值冒充精确太阳返照。",
      cycleSolarReturnAction: "请先检查出生太阳位置，再重新计算。",
      cycleSolarReturnTime: "无法在当前时间窗定位",
      cycleSolarReturnAngles: "请检查出生太阳黄经或稍后重试",
      cycleSolarReturnAspects: "没有可用的年度盘相位",
      cycleSolarReturnNote: "程序没有用近似日期填充结果，避免把不完整数据当成太阳返照。",
    };
  }
  const cycleSolarReturnTime = formatDateTime(solar.date, target.timeZone);
  const noAspects = "七曜之间没有进入主相位容许度";
  if (!castChart) {
    return {
      cycleSolarReturnResult: "返照时刻已找到，地点盘未能重算",
      cycleSolarReturnSummary: "请检查目标地点数据。",
      cycleSolarReturnAction: "重新选择地点后再试。",
      cycleSolarReturnTime,
      cycleSolarReturnAngles: "地点盘未能重算",
      cycleSolarReturnAspects: noAspects,
      cycleSolarReturnNote: "返照时刻已找到，但地点盘重算失败。",
    };
  }
  const chart = castChart(solar.date, target);
  // Where no house can be told, the first one stands in, so the lookup that follows still finds an
  // entry. Houses count from 1 and the guidance list from 0, hence the subtraction.
  const house = houseOf(chart.sun, chart.ascendant) ?? 1;
  const { title, summary, observe, action } = HOUSE_GUIDANCE[house - 1];
  // At most three aspects are shown, in the order in which they arrive; an empty list falls back
  // to `noAspects`.
  const aspects = chartAspects(chart)
    .slice(0, 3)
    .map(
      ({ left, name, right, orb }) => `${PLANET_LABELS[left]}${name}${PLANET_LABELS[right]}（偏差 ${orb.toFixed(2)}°）`,
    );
  return {
    cycleSolarReturnResult: `这一年的主线更偏向“${title}”`,
    cycleSolarReturnSummary: `${summary}到下次生日之前，不妨多留意${observe}，看看这条建议是否真的与你的生活有关。`,
    cycleSolarReturnAction: `${firstDo(action)}，不要同时铺开太多目标。`,
    cycleSolarReturnTime,
    cycleSolarReturnAngles: `上升 ${formatDegrees(chart.ascendant.longitude)} · 中天 ${formatDegrees(chart.midheaven.longitude)}`,
    cycleSolarReturnAspects: aspects.join("；") || noAspects,
    cycleSolarReturnNote: `返照太阳落第 ${house} 宫；地点使用${placeName(target)}。太阳返照与年度推运分开计算，不合成命运分数。`,
  };
}
