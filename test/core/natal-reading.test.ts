/*
 * Checks the text reading built from a birth chart, a topic and a list of transits. `person` makes
 * a chart from bare longitudes and `read` runs the reading at a fixed moment, so that each test
 * changes just the planets, the events or the zone. The texts are matched in part, mostly at their
 * start, where the choice of planet or event shows.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { ProfileRecord } from "../../src/contract/chart.ts";
import type { TransitEvent } from "../../src/contract/natal-reading.ts";
import { pointFromLongitude as at } from "../../src/core/chart/points.ts";
import { natalAspects } from "../../src/core/natal-reading/aspects.ts";
import { buildReading } from "../../src/core/natal-reading/reading.ts";

/**
 * The reading looks 45 days ahead from here, so the events below, dated 15 March, fall inside that
 * span.
 */
const now = Date.parse("2026-03-01T00:00:00Z");
const spread = { sun: 84, moon: 350, mercury: 70, venus: 50, mars: 10, jupiter: 105, saturn: 293 };
/**
 * Holds just the planets, the ascendant and the time zone, so a reading that needs more of the
 * record would fail here. The ascendant of 125° is in Leo, which makes Leo the first house.
 */
function person(longitudes = spread, ascendant = 125, timeZone = "Asia/Shanghai"): ProfileRecord {
  const planets = Object.fromEntries(Object.entries(longitudes).map(([key, value]) => [key, at(value)]));
  return { chart: { planets, ascendant: at(ascendant), location: { timeZone } } } as unknown as ProfileRecord;
}
const read = (topic: string, events: TransitEvent[] = [], record = person()) =>
  buildReading(record, topic, events, now);

const active: TransitEvent = {
  first: "mars",
  second: "midheaven",
  aspect: { name: "四分相" },
  exact: new Date("2026-03-15T06:05:00Z"),
  currentOrb: 1.234,
  phase: "入相",
  active: true,
};
/**
 * Differs from the active event in its planets, its aspect and in not having begun, but shares the
 * exact moment, so both show the same date.
 */
const coming: TransitEvent = { ...active, first: "venus", second: "moon", aspect: { name: "三分相" }, active: false };

test("love without transits: the planets of the topic answer, by their houses", () => {
  const { placements, natal, current, future, plan, quality } = read("love");
  // 350° is Pisces 20°, and Pisces is the eighth sign counted from Leo.
  assert.equal(placements[1], "月亮：双鱼座 20.0° · 第8宫（第八宫）");
  assert.equal(plan.evidence_trace.length, 5);
  assert.equal(quality.total, 12);
  // The Moon's place in the list and its house outweigh Venus, which only leads the list.
  assert.match(plan.dominant_mechanism, /^月亮位于双鱼座 20\.0°、第8宫/);
  assert.equal(plan.why_this_symbol, "月亮同时符合本题行星职责和重点宫位。");
  assert.match(natal, /^先说你关心的部分：你可以留意自己在共享资源/);
  assert.match(current, /^眼下这份计算没有给出特别突出的新提醒。先留意共同金钱/);
  assert.match(future, /^在本次查看的未来 45 天里/);
});

test("transits are dated by the clock of the birth place", () => {
  // 06:05Z is 02:05 in New York, which is on summer time by 15 March, and 14:05 in Shanghai. The
  // date must follow the chart's zone, not that of the machine.
  const both = read("career", [active, coming], person(spread, 125, "America/New_York"));
  assert.match(both.current, /卡点会直接冒出来，不调整做法就容易停住。3\/15 02:05前后/);
  assert.match(both.future, /^接下来可以在3\/15 02:05前后留意一下交付/);
  assert.equal(
    both.plan.trigger_event,
    "行运火星四分相本命天顶（当前偏差 1.23°，入相、仍在影响窗口内；计算精确点 3/15 02:05）。它只表示行动、竞争与边界正在制造必须处理的摩擦公开目标与责任，不能单独证明某件现实事件。",
  );
  // An event that hasn't begun leaves the text about the present unchanged but still serves as the
  // trigger of the plan.
  const later = read("career", [coming]);
  assert.match(later.current, /^眼下这份计算没有/);
  assert.match(later.plan.trigger_event, /尚未进入影响窗口；计算精确点 3\/15 14:05/);
  // One millisecond in the past is enough for an event to drop out of the outlook.
  assert.match(read("career", [{ ...coming, exact: new Date(now - 1) }]).future, /^在本次查看/);
});

test("two planets in one house point to the same matter; an unknown topic is the general one", () => {
  // Venus at 340° joins the Moon at 350° in Pisces, so both fall in the eighth house.
  const crowded = person({ ...spread, venus: 340 });
  assert.match(read("love", [], crowded).natal, /；另一条提醒也指向同一件事：安全感与习惯反应；你可能更习惯/);
  assert.equal(read("constructor").topic.label, "综合状态");
});

test("an aspect counts up to its orb and not beyond", () => {
  // The other planets are parked together at 45°, and the search asks for the Sun and Venus alone,
  // so their aspects can't disturb the result.
  const pairOf = (distance: number) => {
    const far = { moon: 45, mercury: 45, mars: 45, jupiter: 45, saturn: 45 };
    const { planets } = person({ ...far, sun: 0, venus: distance }).chart;
    return natalAspects({ planets }).find(({ first, second }) => first === "sun" && second === "venus")?.name;
  };
  // Distances are taken the short way round: 353° counts as 7° and 187° as 173°, which is 7° from
  // an opposition. A hundredth of a degree beyond 7° ends the conjunction.
  const cases: [distance: number, aspect: string | undefined][] = [
    [7, "合相"],
    [353, "合相"],
    [7.01, undefined],
    [30, undefined],
    [65, "六分相"],
    [84, "四分相"],
    [187, "对冲"],
  ];
  for (const [distance, aspect] of cases) assert.equal(pairOf(distance), aspect, `${distance}°`);
});

test("a chart with a gap is refused by name", () => {
  const broken = person();
  // Mars is still there as an object, and just its longitude isn't a number. A check for a missing
  // planet alone would let it through.
  Object.assign(broken.chart.planets, { mars: { ...at(10), longitude: Number.NaN } });
  assert.throws(() => read("love", [], broken), { message: "火星位置缺失，请重新计算星盘。" });
  assert.throws(() => read("love", [], person(spread, 125, "")), { message: /^出生星盘数据不完整/ });
});
