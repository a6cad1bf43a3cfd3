/*
 * Opens the home page in a browser and checks what it shows of a person's day. The first tests let
 * the page work from stored people, or from none, under a set clock. The later ones hand `visit`
 * an engine whose `daily` is `LATER`, so a request stays open until `answer` settles it by its
 * number. Request 0 is the one made on opening, and each `ask` adds the next, so the numbers in a
 * test depend on how often it has asked before.
 */
import type { Page } from "@playwright/test";
import type { DailyDigest } from "../../src/contract/fortune.ts";
import { answer, expect, INSIDE, LATER, person, saved, test } from "./kit.ts";

/**
 * The two differ in birth date and time, so a switch between them has to change the text of the
 * day.
 */
const PEOPLE = saved(
  person("00000001", { savedAt: 2 }),
  person("00000002", { name: "周慕言", birthDate: "1996-08-05", birthTime: "11:20" }),
);

test("the day is the person's own, and the same until midnight", async ({ visit }) => {
  const page = await visit("/", { at: "2025-08-01T08:00:00+08:00", session: INSIDE, storage: PEOPLE });
  const day = page.locator("#homeDailyDetail");
  await expect(day).toContainText("乙巳年 · 农历闰六月初八");
  await expect(page.locator("#homeIndicators > *")).toHaveCount(5);
  // The whole text is kept, because the year and the lunar date alone are the same for both people
  // and would not show a mix-up.
  const morning = await day.innerText();

  // Twelve hours later it is still 1 August in the +08:00 zone. The reload makes the page build
  // the day again instead of just leaving the old text in place.
  await page.clock.setSystemTime("2025-08-01T20:00:00+08:00");
  await page.reload();
  // This waits until the day is filled in again, since the `innerText` below is read once and
  // without a retry.
  await expect(day).toContainText("乙巳年");
  expect(await day.innerText()).toBe(morning);

  await page.getByRole("button", { name: "档案切换" }).click();
  await page.getByRole("dialog").getByRole("button", { name: "周慕言" }).click();
  await expect(page.getByText("已切换到 周慕言")).toBeVisible();
  // `morning` came from `innerText`, so the comparison must use it too. Plain text content lacks
  // the line breaks of the layout and could differ for that reason alone.
  await expect(day).not.toHaveText(morning, { useInnerText: true });
  await expect(day).toContainText("乙巳年 · 农历闰六月初八");

  // Midnight passes, and the page lies open.
  await page.clock.fastForward("05:00:00");
  // Five hours after 20:00 it is past 01:00 on 2 August, so the lunar day goes from 初八 to 初九.
  // There is no reload here: the open page has to notice the new date by itself.
  await expect(day).toContainText("乙巳年 · 农历闰六月初九");
  await expect(page.getByText("2025.08.02")).toBeVisible();
});

test("without a profile the page leads to the birth editor", async ({ visit }) => {
  // No storage is given, so there is nobody to show. The small window gives the viewport check
  // below its meaning.
  const page = await visit("/", { session: INSIDE, size: { width: 360, height: 640 } });
  await expect(page.locator("#homeLede")).toContainText("尚未建立档案");
  await expect(page.locator("#homeLede")).toBeInViewport();
  await page.getByRole("button", { name: "新建档案" }).click();
  await expect(page.getByRole("dialog", { name: "出生档案" })).toBeVisible();
});

/** Asks for the day once more. */
const ask = (page: Page) => page.getByRole("button", { name: "每日运势", exact: true }).click();

test("a late answer is dropped, and a day without a fortune says why", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: { daily: LATER } });
  const lede = page.locator("#homeLede");
  await ask(page);
  // Request 1 is settled before request 0, so the older answer arrives last and must not replace
  // the newer one.
  await answer(page, 1, { summary: "后一个" });
  await answer(page, 0, { summary: "先一个" });
  await expect(lede).toHaveText("后一个");
  await ask(page);
  // This answer carries a status and no summary, so the lede has to fall back to the status.
  await answer(page, 2, { status: "所在地今天没有日出" });
  await expect(lede).toHaveText("所在地今天没有日出");
  await expect(page.locator(".daily-hero")).toHaveCount(0);
});

test("after a switch nothing of the former person's day stays", async ({ visit }) => {
  const people = ["林听澜", "周慕言"].map((name) => ({ id: name, user: { name, birthDate: "", birthTime: "" } }));
  // The first person is current, and activating a profile yields the second. With `daily` held
  // back, the request after the switch stays open, which makes the moment between two people's
  // days visible.
  const engine = {
    daily: LATER,
    restoreProfiles: people,
    currentProfile: people[0],
    activateProfile: people[1],
  };
  const page = await visit("/", { session: INSIDE, engine });
  await answer(page, 0, { summary: "前一个人的", overall: 64, metrics: [{ label: "专注", score: 70, key: "FOCUS" }] });
  await expect(page.locator("#homeGaugeScore")).toHaveText("64");
  await page.getByRole("button", { name: "档案切换" }).click();
  await page.getByRole("dialog").getByRole("button", { name: "周慕言" }).click();
  // Nobody answers after the switch, so the 64 must give way before any new day has come.
  await expect(page.locator("#homeGaugeScore")).toHaveText("--");
  // The selector matches two elements, and the array demands exactly two, both empty.
  await expect(page.locator("#homeIndicators, #homeDailyDetail")).toHaveText(["", ""]);
});

test("a digest becomes a score, a message and a figure", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: { daily: LATER } });
  // Each count becomes one row with that many dots, so `rows(2, 1, 1, 1)` is read as the pattern
  // 2111.
  const rows = (...counts: number[]) =>
    counts.map((count) => `<p data-element="火">${"<i></i>".repeat(count)}</p>`).join("");
  // Each case pairs a partial digest with the fields it must produce. A lede of 170 characters
  // stays whole, while 171 are cut to 170 and an ellipsis. A score of 0 is shown as "--". The
  // pattern comes from the digits at the end of `figureName` or from the dots of the markup, and a
  // row of three dots yields none. The name `<b>X</b>` must appear as text, not as an element.
  const cases: [given: object, shown: Partial<Record<"lede" | "score" | "tag" | "pattern" | "name", string>>][] = [
    [
      { summary: "字".repeat(170), overall: 0 },
      { lede: "字".repeat(170), score: "--", tag: "原站今日状态" },
    ],
    [
      { actionLine: "字".repeat(171), overall: 64 },
      { lede: `${"字".repeat(170)}…`, score: "64" },
    ],
    [
      { figureZh: "小吉", figureName: "FORTUNA MINOR · 1122" },
      { pattern: "1122", name: "小吉 FORTUNA MINOR", tag: "小吉 · 原站今日状态" },
    ],
    [
      { figureName: "<b>X</b>", calendar: { figureHTML: rows(2, 1, 1, 1) } },
      { pattern: "2111", name: "今日图形 <b>X</b>" },
    ],
    [{ figureZh: "无", calendar: { figureHTML: rows(1, 3, 1, 1) } }, { pattern: "" }],
  ];
  for (const [index, [given, shown]] of cases.entries()) {
    // Case 0 uses the request made on opening, and only later cases ask again. That keeps the case
    // index equal to the request number.
    if (index) await ask(page);
    await answer(page, index, { figureZh: "", ...given } satisfies Partial<DailyDigest> | object);
    const seen = await page.evaluate(() => {
      const text = (selector: string) => document.querySelector(selector)?.textContent?.trim();
      return {
        lede: text("#homeLede"),
        score: text("#homeGaugeScore"),
        tag: text("#homeGaugeTag"),
        pattern: document.querySelector<HTMLElement>(".dots")?.dataset.pattern ?? "",
        name: text(".daily-figure__name"),
      };
    });
    // Only the fields named by the case are compared, so a case may leave the rest open.
    expect(seen).toMatchObject(shown);
  }
});

test.describe("with motion", () => {
  test.use({ contextOptions: { reducedMotion: "no-preference" } });

  test("the light follows the pointer, rests, and goes out with the preference", async ({ visit }) => {
    const page = await visit("/", { session: INSIDE, engine: {} });
    const light = page.locator("#homeFx");
    // A property that is not set reads as an empty string, which `Number` turns into 0, so polling
    // can begin before the light has moved.
    const x = () => light.evaluate((element) => Number(element.style.getPropertyValue("--fx-x")));
    await expect(light).toHaveAttribute("data-fx", "on");
    await page.mouse.move(1279, 400);
    await expect.poll(x).toBeGreaterThan(0.4);
    // The inserted button has no listener of its own. Its `data-toggle` attribute is what the
    // page's click handling has to find.
    await page.evaluate(() => {
      document.querySelector("#page")!.insertAdjacentHTML("beforeend", `<button data-toggle="motion">动态</button>`);
    });
    await page.getByRole("button", { name: "动态" }).click();
    await expect(light).toBeHidden();
  });
});
