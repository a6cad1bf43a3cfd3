/*
 * Follows one invented person through single days and checks the scores, texts, colours, number,
 * hours and figure of each. dayOf replaces the scan of the sky with aspects the test chooses,
 * while Jupiter's hours are still worked out for the place; textsOf turns such a day into words.
 * This ties one aspect to one effect. Functions beneath the day are called directly where a border
 * matters.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { ProfileRecord } from "../../src/contract/chart.ts";
import type { DayEvent } from "../../src/contract/fortune.ts";
import { fortuneDay } from "../../src/core/fortune/day.ts";
import { astronomicalFigure } from "../../src/core/fortune/figure.ts";
import { compassPoint, jupiterHours } from "../../src/core/fortune/jupiter.ts";
import { lunarLabel } from "../../src/core/fortune/lunar-date.ts";
import { chartLongitude } from "../../src/core/fortune/natal.ts";
import { calculateScores, extremes, overallScore } from "../../src/core/fortune/scores.ts";
import { dayColors, elementForSign, stableLuckyNumber } from "../../src/core/fortune/suggestions.ts";
import { fortuneTexts } from "../../src/core/fortune/texts.ts";
import { planetaryHours } from "../../src/core/sky/planetary-hours.ts";
import { stableHash } from "../../src/core/stable.ts";
import { beijing } from "./kit.ts";

const point = (longitude: number) => ({ longitude, signIndex: Math.floor(longitude / 30), degree: 0, minute: 0 });
const lin = {
  id: "lin",
  user: { name: "林", birthDate: "2000-01-24", birthTime: "04:40", cityId: "3301" },
  chart: {
    sun: point(350),
    moon: point(10),
    ascendant: point(20),
    planets: Object.fromEntries(["mercury", "venus", "mars", "jupiter", "saturn"].map((key) => [key, point(100)])),
  },
} as unknown as ProfileRecord;

const trine: DayEvent = {
  first: "mercury",
  second: "mercury",
  aspect: { angle: 120, name: "三分相" },
  phase: "入相",
  active: true,
  currentOrb: 1,
  threshold: 2,
};
const square: DayEvent = { ...trine, first: "mars", second: "sun", aspect: { angle: 90, name: "四分相" } };

const dayOf = (at: string, { place = beijing, events = [] as DayEvent[], record = lin } = {}) =>
  fortuneDay(record, place, new Date(at), () => ({ hours: jupiterHours(new Date(at), place, planetaryHours), events }));
const textsOf = (...day: Parameters<typeof dayOf>) => fortuneTexts(dayOf(...day), "满月");

test("the Chinese date of a local day", () => {
  // The Chinese year turns at its own new year: 28 January 2025 is still the last day of 甲辰. A
  // leap month carries 闰, or it would read like the month before it.
  const dates: [string, string][] = [
    ["2025-08-01", "乙巳年 · 农历闰六月初八"],
    ["2026-02-17", "丙午年 · 农历正月初一"],
    ["2025-01-28", "甲辰年 · 农历腊月廿九"],
  ];
  for (const [date, label] of dates) assert.equal(lunarLabel(new Date(date)), label);
});

test("an aspect raises or lowers the sides of the day that its planets stand for", () => {
  const noon = new Date("2026-12-25T04:00:00Z");
  const scoresOf = (...events: DayEvent[]) => calculateScores(events, noon);
  const numbers = (...events: DayEvent[]) => scoresOf(...events).map(({ score }) => score);
  // The sides start at 64 and the trine lifts two of them by 9; (73 + 64 + 73 + 64 + 64) ÷ 5 =
  // 67.6, shown as 68. Two sides tie at the top and three at the bottom, so the pick also pins how
  // ties are settled.
  assert.deepEqual(numbers(trine), [73, 64, 73, 64, 64]);
  assert.equal(overallScore(scoresOf(trine)), 68);
  const { strongest, weakest } = extremes(scoresOf(trine));
  assert.deepEqual([strongest.key, weakest.key], ["focus", "action"]);

  assert.deepEqual(numbers(), [64, 64, 64, 64, 64]);
  // An exact one has already begun to part; the others are one day, five days and twenty days away.
  const away = (days: number): DayEvent => ({
    ...trine,
    active: false,
    exact: new Date(Number(noon) + days * 86_400_000),
  });
  // The nearer an aspect is to being exact, the more it counts: 74 at the moment itself, then 72,
  // 69 and 66, falling towards the plain 64.
  const focus = [{ ...trine, phase: "出相" as const, currentOrb: 0 }, away(1), away(5), away(20)];
  assert.deepEqual(
    focus.map((event) => numbers(event)[0]),
    [74, 72, 69, 66],
  );
  assert.equal(numbers(...Array(9).fill(square))[1], 32);
});

test("nothing changes between morning and evening, and the next day counts on", () => {
  const morning = textsOf("2026-12-25T08:00:00+08:00", { events: [trine] });
  assert.deepEqual(textsOf("2026-12-25T20:00:00+08:00", { events: [trine] }), morning);
  const numbers = Array.from({ length: 10 }, (_, day) => Number(textsOf(`2026-12-${11 + day}T23:59:00+08:00`).number));
  // entries() of the sliced list counts from 0, so day points at the number of the day before. The
  // numbers run from 1 to 9, and after 9 comes (9 % 9) + 1 = 1.
  for (const [day, number] of numbers.slice(1).entries()) assert.equal(number, (numbers[day] % 9) + 1);
});

test("the number counts on when the clocks are set forward", () => {
  const munich = { id: "intl:DE:1", latitude: 48.1, longitude: 11.6, timeZone: "Europe/Berlin" };
  // The offset goes from 60 to 120 overnight, which makes the local day an hour shorter. The
  // number must still move by exactly one step.
  const numberOn = (dateKey: string, timezoneOffsetMinutes: number) =>
    stableLuckyNumber(lin, { ...munich, timezoneOffsetMinutes }, dateKey);
  assert.equal(numberOn("2026-03-29", 120), (numberOn("2026-03-28", 60) % 9) + 1);
});

test("the figure is read from five-degree sectors, the person's own from a plain mean", () => {
  const sky = { reference: new Date(), sun: 4.9, moon: 5, jupiter: 359, moonSign: "白羊座" };
  const figureAt = (number?: number) => astronomicalFigure(null, number ? { number } : null, { record: lin, sky });
  // A line is 1 for an odd five-degree sector and 2 for an even one: 4.9 lies in sector 0, 5 in
  // sector 1, 359 in sector 71. The person's value is the plain mean (350 + 10 + 20) ÷ 3 = 126.67
  // plus 5 for each unit of the number, so 2 gives 136.67 in sector 27, and 3 gives sector 28.
  // Without a number, 1 is used.
  const { figure, values } = figureAt(2);
  assert.deepEqual([figure.name, figure.pattern, values[3].toFixed(2)], ["Caput Draconis", "2111", "136.67"]);
  assert.equal(figureAt(3).figure.pattern, "2112");
  assert.deepEqual(figureAt(), figureAt(1));
});

test("Jupiter's hours cover the whole civil day and name the neighbouring ones", () => {
  // Planetary hours go round in sevens, so the 24 of a day hold three or four of Jupiter's, and
  // seven days in a row try every weekday. The first may have begun the day before, and the last
  // may end the day after.
  const windows = Array.from({ length: 7 }, (_, day) => dayOf(`2026-12-${20 + day}T12:00:00+08:00`).timeWindow);
  assert.ok(
    windows.every((text) => /^(前日 )?\d\d:\d\d–\d\d:\d\d(、\d\d:\d\d–(次日 )?\d\d:\d\d){2,3}$/.test(text)),
    windows.join("\n"),
  );
  assert.ok(windows.some((text) => text.startsWith("前日 ")) && windows.some((text) => text.includes("次日 ")));

  // At 80 degrees north the Sun does not set in June, so there is no day and night to divide into
  // hours.
  const polar = textsOf("2026-06-21T12:00:00+08:00", { place: { ...beijing, latitude: 80 } });
  assert.equal(polar.timeWindow, "当前纬度无法建立");
  assert.equal(polar.timeWhy, "极昼、极夜或升落数据不完整时，程序不会伪造幸运时段。");
  // Sixteen points take 22.5 degrees each, centred on their direction, so north reaches from
  // 348.75 to 11.25.
  const points: [number, string][] = [
    [349, "北"],
    [11.2, "北"],
    [11.3, "北东北"],
    [290.1, "西西北"],
  ];
  for (const [azimuth, name] of points) assert.equal(compassPoint(azimuth), name);
});

test("advice and colours follow the day's aspects and signs", () => {
  const hard = textsOf("2026-12-25T08:00:00+08:00", { events: [square, { ...trine, first: "venus" }] });
  assert.match(hard.risk, /^话说得快/);
  assert.match(hard.relations, /^今天在关系里/);
  assert.match(hard.work, /^今天可以把任务拆小一点/);
  assert.match(hard.evidence, /主要依据：行运火星与本命太阳四分相，偏差 1\.00°，入相；行运金星与本命水星三分相，/);

  assert.equal(stableHash("abc"), 440920331);
  const accents = "白羊座 古铜金 狮子座 赤红 金牛座 苔绿 处女座 烟灰 双子座 浅金 天秤座 雾蓝 巨蟹座 银灰 双鱼座 深蓝";
  // With the element's own colours taken out, what remains is the accent of the sign alone.
  const plain = { ...elementForSign("不是星座"), colors: [] };
  for (const [, sign, accent] of accents.matchAll(/(\S+座) (\S+)/g)) {
    assert.deepEqual(dayColors(plain, elementForSign(sign), sign), [accent]);
  }
});

test("a chart or place with a gap is refused by name", () => {
  const gap = { ...lin, chart: { ...lin.chart, ascendant: undefined } } as unknown as ProfileRecord;
  assert.throws(() => dayOf("2026-12-25T08:00:00+08:00", { record: gap }), {
    message: "上升点位置缺失，请返回星盘重新计算",
  });
  assert.throws(() => chartLongitude(lin, "midheaven"), { message: "midheaven位置缺失，请返回星盘重新计算" });
  // NaN passes as a number by type, so the value itself has to be checked.
  const place = { ...beijing, latitude: Number.NaN };
  assert.throws(() => dayOf("2026-12-25T08:00:00+08:00", { place }), /^Error: 观测地点坐标或时区缺失/);
});
