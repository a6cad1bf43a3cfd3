/** The month from one return of the Moon to the next. */
import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import { HOUSE_GUIDANCE } from "../../../../content/cycles/houses.ts";
import { chartAspects } from "../aspects.ts";
import { firstDo, formatDateTime, formatDegrees } from "../format.ts";
import { houseOf } from "../houses.ts";
import { lunarReturn } from "../returns.ts";
import type { CyclesAsked, Entry, Texts } from "./asked.ts";

/**
 * Finds the moment when the Moon is back at its birth longitude, casts a chart for it and reads
 * the month from the Moon's house there.
 */
export function readMonth({ record, window, target, library, castChart }: CyclesAsked): { texts: Texts; entry: Entry } {
  const label = "这个月";
  const found = lunarReturn(library, record.chart.moon.longitude, window.start);
  // The return alone isn't enough: without castChart there is no ascendant, and so no house to
  // read.
  if (!found || !castChart) {
    return {
      entry: { label, title: "待核对", body: "暂无可靠结果" },
      texts: {
        cycleLunarReturnResult: "未能找到可靠月返",
        cycleLunarReturnSummary: "月亮回归计算没有达到显示条件。",
        cycleLunarReturnAction: "请检查本命月亮位置。",
        cycleLunarReturnImpact: "没有可靠月返时刻，就不把缺失数据硬写成结论。",
        cycleLunarReturnEvidence: "没有可用证据。",
      },
    };
  }
  // Cast for the target place, not for where the person is now. The place sets the ascendant and
  // with it the house, so another target can change the month's theme.
  const chart = castChart(found.date, target);
  // Falls back to the first house where the Moon or the ascendant has no longitude, which keeps
  // the index below in range.
  const house = houseOf(chart.moon, chart.ascendant) ?? 1;
  const { title, summary, observe, action } = HOUSE_GUIDANCE[house - 1];
  // Aspects within the return chart itself, not to the birth chart. They come closest first, so
  // the cut keeps the three tightest.
  const signals = chartAspects(chart)
    .slice(0, 3)
    .map(({ left, name, right }) => PLANET_LABELS[left] + name + PLANET_LABELS[right]);
  const hint = signals.length ? `相位提示：${signals.join("、")}。` : "本月没有特别集中的相位提示。";
  // Uses the target's time zone, to match the place the chart was cast for.
  const time = formatDateTime(found.date, target.timeZone);
  return {
    entry: { label, title, body: action },
    texts: {
      cycleLunarReturnResult: `这个月的重点：${title}`,
      cycleLunarReturnSummary: `${summary}这个月可以多留意${observe}。比如同类的烦恼又来了，记下当时发生了什么，别急着认定它是命中注定。`,
      cycleLunarReturnAction: `${firstDo(action)}，月底再用实际发生的事回看这条线索。`,
      cycleLunarReturnImpact: `${hint}把它当作观察线索，不是必然事件。`,
      cycleLunarReturnEvidence: `${time}，月返月亮落第 ${house} 宫，上升 ${formatDegrees(chart.ascendant.longitude)}，计算残差 ${found.orb.toFixed(4)}°。`,
    },
  };
}
