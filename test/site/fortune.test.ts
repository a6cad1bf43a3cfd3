/*
 * Calls the engine's globals inside the browser and compares the returned records in the test.
 * With a fixed evening and two stored people, exact dates and places can be expected. A chart that
 * is refused still gives a record, emptied and with the reason in `status`, whereas a missing
 * profile rejects with a code.
 */
import type { Page } from "@playwright/test";
import type { AppContext, EngineInterface } from "../../src/contract/engine.ts";
import type { DailyDigest } from "../../src/contract/fortune.ts";
import { expect, person, saved, test } from "./kit.ts";

/**
 * These declarations serve the type checker only; the names are resolved in the browser, inside
 * `evaluate`.
 */
declare const VPL_ENGINE: EngineInterface;
declare const VesperAppContext: AppContext;

const storage = saved(person("00000001"), person("00000002", { name: "<i>周</i>", birthDate: "1996-08-05" }));
const EVENING = "2026-12-25T20:00:00+08:00";
const daily = (page: Page) => page.evaluate(() => VPL_ENGINE.daily());

test("the shell gets the day of the current person as one record", async ({ visit }) => {
  const page = await visit("/engine/?engine=1", { at: EVENING, storage });
  // Two calls at once: the overtaken one is served by the other's calculation.
  const [day, same] = await page.evaluate(() => Promise.all([VPL_ENGINE.daily(), VPL_ENGINE.daily()]));
  expect(same).toEqual(day);
  expect(day).toMatchObject({
    date: "2026年12月25日",
    lunar: "丙午年 · 农历十一月十七",
    weekdayMoon: "星期五 · 满月 · 月亮巨蟹座",
    status: "林听澜 · 浙江省 · 杭州市中心 · 2026-12-25 当地日结果已固定（参考 12:00）",
    directionMark: expect.stringMatching(/^\d+\.\d°$/),
    figureName: expect.stringMatching(/^[A-Z ]+ · [12]{4}$/),
  });
  expect(day.metrics.map(({ label, key }) => `${label} ${key}`)).toEqual([
    "专注 FOCUS",
    "执行 ACTION",
    "沟通 DIALOGUE",
    "关系 RELATION",
    "恢复 RECOVERY",
  ]);
  // The overall score is the rounded mean of the five: 60, 70, 80, 70 and 71 add up to 351, and
  // 70.2 becomes 70.
  const mean = day.metrics.reduce((sum, { score }) => sum + score, 0) / 5;
  expect(day.overall).toBe(Math.round(mean));
  // The shell counts the dots of this markup and compares them with the pattern.
  const rows = day.calendar.figureHTML.split("data-element=").slice(1);
  // Each piece starts with the quote of the attribute, so `row[1]` is the element. Splitting at
  // "<i" gives one piece more than there are dots, hence the 1 added to the digit: two dots of
  // fire give "火3" on both sides.
  expect(rows.map((row) => row[1] + row.split("<i").length)).toEqual(
    [..."火风水土"].map((element, row) => element + (Number(day.figureName.slice(-4)[row]) + 1)),
  );
  expect(day.calendar.colorSwatches.map(({ label }) => label)).toEqual(day.colors);
  expect(day.calendar.colorSwatches[0].color).toBe("rgb(65, 85, 103)");
  expect(day.calendar.originalReading).toContain(`风险规避：${day.risk}`);
  expect(day.dashboard.facts[0]).toMatch(/^月相与月亮满月.*为什么：月相角为/);
  expect(day.dashboard.lunar.number).toMatch(/^第 \d+ 宿$/);
});

test("a refused chart gets no day, least of all another person's", async ({ visit }) => {
  const page = await visit("/engine/?engine=1", { at: EVENING, storage });
  // A good day is computed first, so that there is something a refused chart could wrongly fall
  // back on.
  await daily(page);
  const nothing = (day: DailyDigest) => {
    expect([day.overall, day.metrics, day.colors, day.summary, day.date, day.calendar.figureHTML]).toEqual([
      0,
      [],
      [],
      "",
      "",
      "",
    ]);
  };

  // The dashboard refuses the other person's chart.
  const refused = await page.evaluate(() => {
    // The switch must come first, because the next line spoils the chart of whichever record is
    // current.
    VPL_ENGINE.activateProfile("profile-00000002");
    VesperAppContext.getCurrentRecord()!.chart.ascendant.longitude = Number.NaN;
    return VPL_ENGINE.daily();
  });
  nothing(refused);
  expect(refused.status).toMatch(/^本命太阳、月亮、上升或七曜数据不完整/);
  expect([refused.dashboard.lunar.number, refused.dashboard.lunar.name, refused.dashboard.facts]).toEqual([
    "第 — 宿",
    "—",
    [],
  ]);

  // The fortune refuses a chart that is good enough for the dashboard.
  const half = await page.evaluate(() => {
    VPL_ENGINE.activateProfile("profile-00000001");
    // The index lies outside the twelve signs. This person already had a good day above, and it
    // must not come back.
    VesperAppContext.getCurrentRecord()!.chart.planets.saturn.signIndex = 99;
    return VPL_ENGINE.daily();
  });
  nothing(half);
  expect(half.status).toBe("土星星座缺失，请返回星盘重新计算");
  expect(half.dashboard.facts).toHaveLength(4);
});

test("without a profile the shell learns that there is none", async ({ visit }) => {
  const page = await visit("/engine/?engine=1");
  // The async wrapper turns a direct throw of `hourAngels` into a rejection that `catch` can see.
  // Message and code are picked out in the browser, as an error's extra fields would not survive
  // the way back.
  const failures = await page.evaluate(async () => [
    await VPL_ENGINE.daily().catch(({ message, code }) => [message, code]),
    await (async () => VPL_ENGINE.hourAngels())().catch(({ message, code }) => [message, code]),
  ]);
  expect(failures).toEqual([
    ["尚未建立出生档案", "NO_PROFILE"],
    ["请先建立档案", "NO_PROFILE"],
  ]);
});
