/** What moves slowly: the stage of life, and the chart that ages by a day for each year. */
import { HOUSE_GUIDANCE } from "../../../../content/cycles/houses.ts";
import { FIRDARIA_LABELS, PERIOD_GUIDANCE } from "../../../../content/cycles/periods.ts";
import { firdariaAt, firdariaNarrative } from "../firdaria.ts";
import { firstDo, formatDateTime } from "../format.ts";
import { secondaryProgression } from "../progression.ts";
import { utcDate } from "../window.ts";
import { type CyclesAsked, type Entry, pointText, type Texts } from "./asked.ts";

/** One volume on the shelf of a life. */
export interface LifeStage {
  /**
   * Comes from the guidance for the period, while the hint names its ruler.
   */
  title: string;
  ages: string;
  hint: string;
  /**
   * Length of the whole stage, not the years left in it.
   */
  years: number;
  active: boolean;
}

/**
 * Describes the stage in force at the window's start and lists the whole round it belongs to. A
 * stage from age 10 to 18 becomes “10–18岁” with 8 years.
 */
export function readStage({ record, window }: CyclesAsked): { texts: Texts; stages: LifeStage[] } {
  const firdaria = firdariaAt(record, window.start);
  const told = firdariaNarrative(firdaria);
  // Two ways to fail: no usable birth time, or a period without guidance. Both give the same texts
  // and an empty shelf, so every element still gets its text.
  if (!firdaria || !told) {
    return {
      stages: [],
      texts: {
        cycleFirdariaResult: "人生阶段待核对",
        cycleFirdariaSummary: "暂时无法生成容易理解的阶段结论。",
        cycleFirdariaImpact: "",
        cycleFirdariaEvidence: "缺少有效的出生时刻，排不出阶段。",
      },
    };
  }
  const { major, minor, dayNight, cycleNumber, majorStart, majorEnd, minorEnd, segments } = firdaria;
  // Stage boundaries are written on the clocks of the birth place, not of where the person is now.
  const at = (date: Date) => formatDateTime(date, record.chart.location.timeZone);
  // The narrative's action gets its full stop here, since firdariaNarrative adds none.
  return {
    texts: {
      cycleFirdariaResult: told.title,
      cycleFirdariaSummary: `${told.summary} ${told.action}。`,
      cycleFirdariaImpact: told.impact,
      cycleFirdariaEvidence: `${FIRDARIA_LABELS[major]}主限、${FIRDARIA_LABELS[minor]}次限；采用${dayNight === "night" ? "夜生" : "日生"}顺序，第 ${cycleNumber} 轮。主限 ${at(majorStart)} 至 ${at(majorEnd)}；当前次限至 ${at(minorEnd)}。本站采用常见九阶段版本，异文保留。`,
    },
    stages: segments.map(({ key, startAge, endAge, duration, active }) => ({
      title: PERIOD_GUIDANCE[key].title,
      ages: `${startAge}–${endAge}岁`,
      hint: `${FIRDARIA_LABELS[key]}阶段 · ${startAge} 至 ${endAge} 岁`,
      years: duration,
      active,
    })),
  };
}

/**
 * Reads the progressed chart for the window's start. Title and advice follow the house of the
 * progressed Moon; the Sun appears only in the evidence. The contacts that the progression also
 * finds aren't used here.
 */
export function readProgression({ record, window, castChart }: CyclesAsked): { texts: Texts; entry: Entry } {
  const label = "慢慢形成";
  const progression = secondaryProgression(record, window.start, castChart);
  // Null comes from an unreadable birth time or from a missing castChart, which is optional in
  // what was asked. The entry keeps its label, so the timeline keeps its place for it.
  if (!progression) {
    return {
      entry: { label, title: "待核对", body: "暂无可靠结果" },
      texts: {
        cycleProgressionResult: "长期变化待核对",
        cycleProgressionSummary: "暂时无法把出生星盘推进到这一天。",
        cycleProgressionImpact: "",
        cycleProgressionEvidence: "没有可用证据。",
      },
    };
  }
  const { progressedDate, chart, moonHouse } = progression;
  // Without a known house the guidance of the first is used, while the evidence shows a dash in
  // place of the number.
  const { title, summary, observe, action } = HOUSE_GUIDANCE[(moonHouse ?? 1) - 1];
  return {
    entry: { label, title, body: "这是更慢的内在变化，不是某一天突然发生的事件。" },
    texts: {
      cycleProgressionResult: `长期变化：${title}`,
      cycleProgressionSummary: `${summary}你可以从${observe}这些日常细节里，看看自己有没有慢慢改变；这不是某天会发生大事的预告。`,
      cycleProgressionImpact: `怎么知道适不适合你？接下来几周，留意${observe}有没有真的变化。可以${firstDo(action)}；没变化也如实记下，不用硬往结果上套。`,
      cycleProgressionEvidence: `现代一日对应一年模型：推进日期 ${utcDate(progressedDate)}；推进太阳 ${pointText(chart.sun)}，推进月亮 ${pointText(chart.moon)}，月亮落推进盘第 ${moonHouse ?? "—"} 宫。这里是计算依据，不要求用户理解术语。`,
    },
  };
}
