/*
 * Checks in a real page how the sky dashboard and the hour angels turn a person, a place and a
 * fixed moment into text. prepare waits for both modules, then leaves made-up people, a place and
 * a list of announcements on window, where later page.evaluate calls pick them up; so it has to
 * run after visit and before anything is rendered. The expected positions and times depend on the
 * moment given to visit, and the planetary hours also on the coordinates.
 */
import type { Page } from "@playwright/test";
import type { ProfileRecord } from "../../src/contract/chart.ts";
import type { HourAngelsModule } from "../../src/contract/hours.ts";
import type { LocationRecord } from "../../src/contract/places.ts";
import type { SkyDashboard } from "../../src/contract/sky.ts";
import { expect, test } from "./kit.ts";

interface Prepared {
  VesperDashboard: SkyDashboard;
  HourAngels: HourAngelsModule;
  lin: ProfileRecord;
  mo: ProfileRecord;
  beijing: LocationRecord;
  announced: string[];
}

const EVENING = "2026-12-25T20:00:00+08:00";

/** Gives the page two people, a place and a list of the skies it announces. */
async function prepare(page: Page) {
  await page.waitForFunction(() => "VesperDashboard" in window && "HourAngels" in window);
  await page.evaluate(() => {
    // Longitudes are spaced 47 degrees apart from 3: the sun stands at 3 (sign 0), the moon at 50
    // (sign 1) and saturn at 6 × 47 + 3 = 285 (sign 9).
    const point = (longitude: number) => ({ longitude, signIndex: Math.floor(longitude / 30), degree: 0, minute: 0 });
    const keys = ["sun", "moon", "mercury", "venus", "mars", "jupiter", "saturn"];
    const planets = Object.fromEntries(keys.map((key, index) => [key, point(index * 47 + 3)]));
    const chart = { planets, sun: planets.sun, moon: planets.moon, ascendant: point(77), midheaven: point(350) };
    // The second name carries tags on purpose. Inserted as markup they would vanish from
    // textContent, and the expected texts would no longer match.
    const person = (name: string) => ({ id: name, user: { name }, chart });
    const beijing = { id: "1101", label: "北京市中心", latitude: 39.9, longitude: 116.4, timezoneOffsetMinutes: 480 };
    const announced: string[] = [];
    addEventListener("vesper-dashboard-updated", (event) => {
      announced.push((event as CustomEvent).detail.snapshot.profileName);
    });
    // The listener keeps pushing to this same array, so a later read sees what has been announced
    // since.
    Object.assign(window, { lin: person("林"), mo: person("<i>墨</i>"), beijing, announced });
  });
}

test("of two skies asked for at once the page shows, keeps and announces the newer", async ({ visit }) => {
  const page = await visit("/engine/", { at: EVENING });
  await prepare(page);
  const shown = await page.evaluate(async () => {
    const { VesperDashboard: sky, lin, mo, beijing, announced } = window as never as Prepared;
    // Both calls start before either is awaited. The first is overtaken and yields no profile
    // name; the second yields its own.
    const both = await Promise.all([sky.render(lin, beijing), sky.render(mo, beijing)]);
    const copy = sky.getSnapshot()!;
    // Alters the snapshot that was handed out. The next getSnapshot must still say 满月, so a caller
    // can't change what the dashboard keeps.
    copy.moon.phase = "改动";
    // An empty chart yields null and an error status. The snapshot, the facts and the
    // announcements are read after this, so a refusal has to leave them standing.
    const refused = await sky.render({ ...lin, chart: {} as never }, beijing);
    const text = (id: string) => document.getElementById(id)!.textContent;
    return {
      names: both.map((snapshot) => snapshot?.profileName),
      kept: sky.getSnapshot()!.moon.phase,
      announced,
      refused,
      status: text("todayDashboardStatus"),
      facts: [...document.getElementById("todayDashboardFacts")!.children].map((item) => item.textContent),
      sun: document.getElementById("planetaryStateList")!.firstElementChild!.textContent,
      event: document.getElementById("publicAspectEvents")!.firstElementChild!.textContent,
    };
  });
  expect(shown.names).toEqual([undefined, "<i>墨</i>"]);
  expect(shown.announced).toEqual(["<i>墨</i>"]);
  expect([shown.kept, shown.refused]).toEqual(["满月", null]);
  expect(shown.status).toBe("本命太阳、月亮、上升或七曜数据不完整，请返回星盘核对出生资料后重新计算。");
  // The shell takes these texts apart again: label, value and reason run together.
  expect(shown.facts).toHaveLength(4);
  // The lit share follows from the phase angle as (1 − cos θ) / 2: about 200.6° gives 96.8%.
  expect(shown.facts[0]).toMatch(/^月相与月亮满月 · 亮面 96\.8%为什么：月相角为 200\.\d\d°，/);
  // The 15th hour is the third of the night, after the twelve of the day.
  expect(shown.facts[3]).toMatch(/^当地行星时金星时 · 第15时为什么：夜间.*本段 19:21–20:34，下一时段为水星。$/);
  expect(shown.sun).toMatch(/^太阳摩羯座 03°41′ · 顺行为什么：/);
  // From 24 December 02:03 to 25 December 20:00 it is 1 day, 17 hours and 57 minutes; the minutes
  // are dropped, not rounded up to an hour.
  expect(shown.event).toMatch(
    /^水星 × 木星 · 三分相出相 · 影响窗口内精确后 1天17小时精确时刻：12月24日 02:03；影响窗口：/,
  );
});

test("the sky is computed anew every five minutes and counts down in between", async ({ visit }) => {
  const page = await visit("/engine/", { at: EVENING });
  await prepare(page);
  await page.evaluate(() => {
    const { VesperDashboard: sky, lin, beijing } = window as never as Prepared;
    return sky.render(lin, beijing);
  });
  const reminder = page.locator("#planetaryHourReminder");
  const announced = () => page.evaluate(() => (window as never as Prepared).announced.length);
  // At 20:00 the hour that ends at 20:34 has 34 minutes left; the pattern leaves one minute for
  // rounding.
  await expect(reminder).toHaveText(/^下一时段 水星 · 20:34 · 还有 3[45]分钟$/);
  await page.clock.runFor(3 * 60_000);
  await expect(reminder).toHaveText(/还有 3[12]分钟$/);
  // Three minutes move the countdown without a new announcement. Six minutes pass the five-minute
  // mark, and the second one follows.
  expect(await announced()).toBe(1);
  await page.clock.runFor(3 * 60_000);
  await expect.poll(announced).toBe(2);
});

test("before sunrise the hour angels show the night that is still running", async ({ visit }) => {
  const page = await visit("/engine/", { at: "2026-12-25T03:00:00+08:00" });
  await prepare(page);
  const shown = await page.evaluate(() => {
    const { HourAngels: hours, mo, beijing } = window as never as Prepared;
    hours.render(mo, beijing);
    const text = (selector: string) => document.querySelector(selector)!.textContent!.replace(/\s+/g, " ").trim();
    // These texts are collected before the second render, which writes to the same elements.
    const found = {
      status: text("#hourAngelsStatus"),
      period: text("#hourAngelsCurrentPeriod"),
      current: text("#hourAngelsSchedule [aria-current]"),
      rows: document.getElementById("hourAngelsSchedule")!.childElementCount,
    };
    // At 80° north the sun doesn't rise in late December, so there is no day to divide: an error
    // takes the status line and the current hour is hidden.
    hours.render(mo, { ...beijing, latitude: 80 });
    return { ...found, polar: text("#hourAngelsStatus"), hidden: document.getElementById("hourAngelsCurrent")!.hidden };
  });
  // The 24 rows are twelve hours of day and twelve of night. At 03:00 the ninth night hour still
  // counts from the sunset of the day before.
  expect(shown).toEqual({
    status: "<i>墨</i> · 北京市中心 · 当前时辰已按当地日出日落更新",
    period: "夜晚第 9 时",
    current: expect.stringMatching(/^夜 9 02:4\d–03:5\d Sassur 土星 · 时之灵 Sassur$/),
    rows: 24,
    polar: "时辰计算失败：当前地点缺少可用的日出或日落数据",
    hidden: true,
  });
});
