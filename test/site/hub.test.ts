import type { Page } from "@playwright/test";
import { expect, INSIDE, person, saved, test } from "./kit.ts";

const PEOPLE = saved(
  person("00000001", { savedAt: 2 }),
  person("00000002", { name: "<i>周</i>", cityId: "1101", observationCityId: "1101" }),
);

// The golden models have tests of their own; without a graphics card they take the time of everything else.
test.beforeEach(({ page }) => page.route("**/book3d.mjs*", (route) => route.abort()));

async function openModule(page: Page, name: string, tab?: string) {
  const back = page.getByRole("button", { name: "← 全部功能" });
  if (await back.isVisible()) await back.click();
  else await page.getByRole("button", { name: "功能", exact: true }).click();
  await page.locator(".module", { has: page.locator("b", { hasText: name }) }).click();
  if (tab) await page.getByRole("tab", { name: tab }).click();
  return page.locator("#moduleTabContent");
}

test("eight modules say what they hold; a chosen sub-tab waits, its model does not", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: {} });
  await page.evaluate(() => {
    const live = new Set<Element>();
    const viewer = { mount: (stage: Element) => live.add(stage), unmount: (stage: Element) => live.delete(stage) };
    Object.assign(window, { live, VPL_BOOK3D: viewer });
  });
  const live = () => page.evaluate(() => (window as unknown as { live: Set<Element> }).live.size);
  await page.getByRole("button", { name: "功能", exact: true }).click();
  await expect(page.locator(".module__name")).toHaveText([
    "周期与地点",
    "圣坛",
    "星图",
    "灵性探究",
    "仪式存放",
    "实践功能区",
    "占卜区",
    "守护天使计算",
  ]);
  await expect(page.locator('[data-module="ritualPanel"]')).toContainText(
    "仪式存放 · 仪式开端的四种意图祷文 · 准备仪式过程 · 结束仪式",
  );
  const chosen = page.locator('.tabs__tab[aria-selected="true"]');
  await openModule(page, "实践功能区");
  await expect(chosen).toHaveText("Vesper道具");
  await page.getByRole("tab", { name: "神名检索" }).click();
  await expect(chosen).toBeFocused();
  expect(await live()).toBe(1);
  const content = await openModule(page, "灵性探究");
  expect(await live()).toBe(0);
  await expect(chosen).toHaveCount(0);
  await expect(content).toHaveText("选择上方横条查看对应内容。");
  await openModule(page, "实践功能区");
  await expect(chosen).toHaveText("神名检索");
  await page.getByRole("button", { name: "每日运势", exact: true }).click();
  expect(await live()).toBe(0);
});

test("divine names are fetched again after a failure, once, and found by name, place and meaning", async ({
  visit,
}) => {
  let requests = 0;
  const page = await visit("/", {
    session: INSIDE,
    engine: {},
    routes: { "**/divine-names.json": (route) => (requests++ ? route.continue() : route.fulfill({ status: 503 })) },
  });
  const content = await openModule(page, "实践功能区", "神名检索");
  await expect(content).toContainText("资料载入失败");
  await page.getByRole("tab", { name: "神名检索" }).click();
  await page.getByRole("tab", { name: "神名检索" }).click();
  const rows = content.locator(".names-row");
  await expect(rows).toHaveCount(36);
  expect(requests).toBe(2);
  for (const [query, found] of [
    [" Kedem ", 1],
    ["elohaykedem", 1],
    ["诗篇", 7],
    ["ELOHAY KEDEM", 0],
    ["  ", 36],
  ] as const) {
    await page.getByRole("searchbox").fill(query);
    await expect(rows, query).toHaveCount(found);
    if (found) await expect(rows.first()).toContainText("01");
    else await expect(content).toContainText("未找到匹配条目");
  }
});

test.describe("where summer time ends", () => {
  test.use({ timezoneId: "America/New_York" });

  test("the 72 angels keep this device's clock, and every day of the calendar comes once", async ({ visit }) => {
    const page = await visit("/", { session: INSIDE, at: "2026-11-01T00:20:00-04:00" });
    const content = await openModule(page, "实践功能区", "72天使值班表");
    const rows = content.locator(".sched-row");
    await expect(rows).toHaveCount(72);
    await expect(content.locator(".sched-row.is-current")).toContainText("00:20–00:40");
    await expect(content.locator(".sched-details .kv__k").first()).toHaveText("今天 · 11月1日");
    await expect(content.locator(".sched-details .kv__k").nth(1)).toHaveText("明天 · 11月2日");
    await expect(content).toContainText("如需按出生档案看完整黄道日历");
    await page.getByRole("searchbox").fill(" VEHU ");
    await expect(rows.filter({ visible: true })).toHaveCount(2);
  });
});

test("before sunrise the hours still belong to the night before", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, storage: PEOPLE, at: "2026-06-03T03:00:00+08:00" });
  const content = await openModule(page, "实践功能区", "时辰天使");
  await expect(content.locator(".sched-row")).toHaveCount(24);
  await expect(content.locator(".sched-head")).toContainText("6月2日 日出起");
  await expect(content.locator(".is-current")).toContainText(/夜 (9|10)/);
  await expect(content.locator(".sched-now")).toContainText("浙江省 · 杭州市中心");
  await expect(content.locator(".sched-now")).toContainText(/本日日出 0[45]:\d\d · 日落 1[89]:\d\d/);
});

test("switching the person in the archive takes the birth place along", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, storage: PEOPLE });
  const content = await openModule(page, "灵性探究", "已保存档案");
  await expect(content.locator(".archive-card").first()).toContainText("当前档案");
  const reloaded = page.waitForEvent("load");
  await page.getByRole("button", { name: "切换到 <i>周</i>" }).click();
  await expect(page.getByText("已切换档案")).toBeVisible();
  await reloaded;
  await page.getByRole("button", { name: "我的", exact: true }).click();
  await expect(page.locator("#page")).toContainText("<i>周</i>");
  await expect(page.locator("#page")).toContainText("北京市");
  await expect(page.locator("#page")).not.toContainText("杭州");
});

test("a message comes after the prayers", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: {} });
  const content = await openModule(page, "灵性探究", "天使讯息");
  const listen = page.getByRole("button", { name: "聆听讯息" });
  await listen.click();
  await expect(page.getByText("请先确认已依次念诵祷文")).toBeVisible();
  await page.getByRole("checkbox").check();
  await listen.click();
  await expect(content.locator("blockquote")).toHaveText(/.{4,}/);
});
