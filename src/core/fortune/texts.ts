/** A day in words. The panel is written from them and other pages take some of them apart, so their form is fixed. */
import { ROMAN, WEEKDAYS } from "../../../content/fortune/names.ts";
import type { FortuneTextField } from "../../contract/fortune.ts";
import { formatZoned } from "../sky/civil-day.ts";
import { dayAdvice } from "./advice.ts";
import { eventLabel } from "./ai-context.ts";
import type { FortuneDay } from "./day.ts";
import { lunarLabel } from "./lunar-date.ts";
import { chartSign } from "./natal.ts";

/**
 * Turns a finished day into the panel's strings. Four helpers each fill their own group of fields
 * and the groups are merged here; if two of them shared a field name, the later one would win. The
 * words mostly come from values already in the day, while the moon phase is passed in and the
 * lunar label, advice and event labels come from other modules.
 */
export function fortuneTexts(day: FortuneDay, moonPhase: string): Record<FortuneTextField, string> {
  return { ...calendarTexts(day, moonPhase), ...luckTexts(day), ...figureTexts(day), ...guidanceTexts(day) };
}

function calendarTexts({ parts, sky }: FortuneDay, moonPhase: string) {
  const { year, month, day, weekday } = parts;
  const two = (value: number) => String(value).padStart(2, "0");
  // Date.UTC counts months from 0, so March goes in as 2; the lunar label receives the civil date
  // as midnight UTC.
  return {
    date: `${year}年${two(month)}月${two(day)}日`,
    lunar: lunarLabel(new Date(Date.UTC(year, month - 1, day))),
    weekdayMoon: `${WEEKDAYS[weekday]} · ${moonPhase} · 月亮${sky.moonSign}`,
  };
}

function luckTexts({ location, bearing, timeWindow, luckyNumber }: FortuneDay) {
  const { azimuth, altitude, direction } = bearing;
  // The altitude is tested before rounding, so -0.004 still adds the note about the horizon though
  // it prints as -0.00. An empty timeWindow switches both the window and its explanation to the
  // fallback. Lucky number 1 reads ROMAN[0].
  return {
    directionMark: `${azimuth.toFixed(1)}°`,
    direction: direction,
    directionWhy: `按${location.label}地理坐标，在当地民用日正午固定时刻计算木星地平方位：方位角 ${azimuth.toFixed(2)}°、高度 ${altitude.toFixed(2)}°${altitude < 0 ? "，位于地平线下" : ""}。方位角从正北起顺时针计量，同一地点和当地日期不会因打开页面的分钟不同而改变。`,
    timeWindow: timeWindow || "当前纬度无法建立",
    timeWhy: timeWindow
      ? `这里完整列出${location.label}与当前民用日有交集的全部木星行星时，不再按打开页面的时刻或档案随机抽取其中一段。程序以真实日出、日落和次日日出把白昼、夜晚各分十二个不等长时辰，再按迦勒底顺序确定主星；跨越午夜的原始时辰会标出“前日”或“次日”，相同地点与日期的结果固定。`
      : "极昼、极夜或升落数据不完整时，程序不会伪造幸运时段。",
    numberRoman: ROMAN[luckyNumber - 1]!,
    number: String(luckyNumber),
    numberWhy: `数字 ${luckyNumber} 是本站的现代个人索引：由出生日期、出生时间、出生地、本命太阳/月亮/上升与七曜黄经、观测地坐标共同确定个人偏移，再叠加当地日期序号。相同输入当天固定，相邻当地日期按 1–9 顺序轮换；它不是天文学结论，也不是现实事件的保证。`,
  };
}

function figureTexts({ record, sky, location, figure, strongest, weakest }: FortuneDay) {
  const { name, zh, pattern, meaning } = figure.figure;
  const clock = formatZoned(sky.reference, location.timezoneOffsetMinutes, false);
  const signs = ["sun", "moon", "ascendant"].map((key) => chartSign(record, key)).join("、");
  // Rounded for display only: the pattern comes ready-made with the figure and is not derived from
  // these strings.
  const values = figure.values.map((value) => value.toFixed(2)).join(" / ");
  return {
    figureZh: zh,
    figureName: `${name.toUpperCase()} · ${pattern}`,
    keywords: meaning,
    summary: `${meaning}。今天不妨从${strongest.label}相关的事情开始，${weakest.label}这部分给自己多留点余地。不必把每条建议都做到；挑一件眼前用得上的，做完看看它有没有真的帮到你。`,
    actionLine: `先想清楚今天最想办成哪件事，再看看还缺什么、需不需要找人帮忙。${strongest.label}相关的事情可以先做，${weakest.label}这部分不要赶。先试一个能调整的小步骤，做完再决定下一步。下方的传统参考时段可按需查看，不用为了等它耽误现实安排。`,
    figureWhy: `这不是传统地占起局，而是透明的每日天象编码：固定取${clock}的太阳、月亮、木星黄经，再把${signs}的本命黄经合成个人项，依次除以 5° 取扇区奇偶，得到 ${values} → ${pattern}，再查 16 图形名称表。输入、地点和日期不变时，结果不会因刷新或切换模块改变。`,
  };
}

function guidanceTexts(day: FortuneDay) {
  const { events, scores, suggestions } = day;
  const advice = dayAdvice(events, scores);
  return {
    colorText:
      "今天想换个搭配，可以从上面的颜色里挑自己喜欢的。主色随观测日变化，点缀色按你的出生星盘保留；只是配色灵感，不会替你改变现实。",
    risk: advice.risk,
    work: advice.work,
    relations: advice.relations,
    action: advice.action,
    accessory: suggestions.accessory,
    food: suggestions.food,
    carry: suggestions.carry,
    scent: suggestions.scent,
    doAvoid: suggestions.rhythm,
    evidence: evidence(day),
  };
}

function evidence({ events, dateKey }: FortuneDay): string {
  // Without events calculateScores leaves each metric at its start of 64, the neutral baseline
  // this sentence speaks of.
  if (!events.length) {
    return "未来 45 天扫描范围内没有进入显示阈值的个人主相位，五项指标维持中性基线。分数是本站公开的现代整理指标，不是古典占星原有量表。";
  }
  const named = events
    .slice(0, 5)
    .map((event) => `${eventLabel(event)}，偏差 ${Number(event.currentOrb).toFixed(2)}°，${event.phase}`);
  // These words describe the rules in scores.ts and must change with them: 60° and 120° add 7 and
  // 10, 90° and 180° take away 9 and 10, and a conjunction goes by its first planet.
  return `个人指标采用${dateKey}当地正午固定参考时刻扫描的行运七曜与本命太阳、月亮、七曜、上升和天顶主相位；主要依据：${named.join("；")}。三分、六分增加对应指标，四分、对冲降低指标，合相按行星性质处理；影响按是否在窗口及距精确时刻衰减。同一档案、地点和日期复用同一组事件，避免切换页面时漂移。`;
}
