/*
 * Covers the practice panels of the engine page: the tree of life, the angel calendar, the
 * messages and the psalm of a name. Most tests start from one saved profile, and `open` leads to
 * the section they need. Expected values that depend on the chart are read from the page first and
 * compared later. Time and the psalm file are controlled from outside, so that midnight, failures
 * and late answers come at a chosen moment.
 */
import type { Page } from "@playwright/test";
import type { EngineInterface } from "../../src/contract/engine.ts";
import { expect, person, saved, test } from "./kit.ts";

declare const VPL_ENGINE: EngineInterface;

const storage = saved(person("a"));
const PSALMS = "**/engine/assets/psalms-zh-cuv.json*";

/** Enters the page, turns to a panel and unfolds the section that holds an element. */
async function open(page: Page, panel: string, inside: string) {
  await page.getByRole("button", { name: "进入Tessaron" }).click();
  await page.locator(".category-tab", { hasText: panel }).click();
  // The section is found by what it contains. `evaluate` below accepts a single match only, so the
  // element must not sit in two such sections, one within the other.
  const fold = page.locator("details.feature-fold", { has: page.locator(inside) });
  // A click on the summary toggles the section and would close one that is already open.
  if (!(await fold.evaluate((element: HTMLDetailsElement) => element.open)))
    await fold.locator("summary").first().click();
}

test("the tree of life opens on the strongest sephirah and follows the finger", async ({ visit }) => {
  const page = await visit("/engine/", { storage });
  await open(page, "灵性探究", "#treeContent");
  const hotspots = page.locator("#sephirothHotspots button");
  await expect(hotspots).toHaveCount(10);
  await expect(page.locator("#sephirothHotspots line")).toHaveCount(44);
  const pressed = page.locator("#sephirothHotspots [aria-pressed=true]");
  // The text begins with the name, so its first word is enough. The pattern below ends in a space,
  // which keeps a name from matching a longer one that starts alike.
  const [strongest] = (await page.locator("#treeStrong").textContent())!.split(" ");
  await expect(pressed).toHaveAccessibleName(new RegExp(`^${strongest} `));
  await expect(page.locator("#treeFocusName")).toContainText(strongest);

  const [weakest] = (await page.locator("#treeWeak").textContent())!.split(" ");
  await page.getByRole("button", { name: new RegExp(`^${weakest} .*共振`) }).click();
  await expect(page.locator("#treeFocusRole")).toHaveText("这是当前相对薄弱的源质，适合用规律、温和的练习逐步补足。");
  await expect(pressed).toHaveAccessibleName(new RegExp(`^${weakest} `));
});

test("the calendar runs over the new year, and midnight turns every date on the page", async ({ visit }) => {
  const page = await visit("/engine/", { storage, at: "2026-12-21T23:59:50+08:00", still: true });
  const days = page.locator("#angelCalendarList time");
  const firstDay = () => days.first().getAttribute("datetime");
  await expect.poll(firstDay).toBe("2026-12-21");
  const message = await page.locator("#coverDailyMessage").textContent();
  await expect(page.locator("#currentActiveWatch")).toContainText("23:40–24:00");

  // Twelve seconds after 23:59:50 it is 00:00:02 of the next day, and the page has to notice this
  // without a reload.
  await page.clock.runFor(12_000);
  expect(await firstDay()).toBe("2026-12-22");
  await expect(page.locator("#angelCalendarList li").first()).toContainText("换值约 04:50：Nithael → Mebahiah");
  await expect(page.locator("#currentActiveAngel")).toHaveText("Vehuiah · NO. 01");
  await expect(page.locator("#coverDailyExpiry")).toHaveText("2026年12月22日 · 每日零时更新");
  await expect(page.locator("#coverDailyMessage")).not.toHaveText(message!);

  // Clicks from inside the page, which skips Playwright's wait for the button to be visible.
  await page.evaluate(() => document.querySelector<HTMLElement>('[data-calendar-days="30"]')!.click());
  await expect(days).toHaveCount(30);
  // Counting starts at 0 on 22 December: index 9 is the 31st, and index 10 falls in the new year.
  await expect(days.nth(10)).toHaveAttribute("datetime", "2027-01-01");
  const { status, html } = await page.evaluate(() => VPL_ENGINE.angelCalendar());
  expect(status).toMatch(/^林听澜 · .*杭州市.* · 30 天黄道日历更新于 2026年12月22日 00:00$/);
  expect(html).toContain('id="angelCalendarList"');
});

test("after the prayers each message is heard once, and never the day's own", async ({ visit }) => {
  // All but two of the thousand, and what is no message at all.
  const heard = [...Array.from({ length: 998 }, (_, index) => index), -1, 1000, 2.5, "3"];
  const page = await visit("/engine/", {
    at: "2026-12-25T20:00:00+08:00",
    storage: { "vesperlantium-heard-messages": heard },
  });
  await open(page, "星图", "#listenMessage");
  const listen = page.getByRole("button", { name: "聆听讯息" });
  await expect(listen).toBeDisabled();
  await page.getByLabel("我已依次念诵以上四段祷文").check();
  await listen.click();
  // Of the stored entries only the 998 valid ones count, so this is hearing 999 and one of the
  // thousand remains.
  await expect(page.locator("#messageStatus")).toHaveText("第 999 次聆听 · 尚余 1 条未出现讯息");
  const kept = () => page.evaluate(() => JSON.parse(localStorage.getItem("vesperlantium-heard-messages")!).length);
  // With the four invalid entries still in the list, the length would be 998 + 4 + 1 = 1003.
  expect(await kept()).toBe(999);
  await listen.click();
  const last = await page.locator("#messageResult").textContent();
  // Nothing is left to hear now, so the last message has to stay and the stored list must not
  // grow.
  await listen.click();
  await expect(page.locator("#messageStatus")).toHaveText("此浏览器已经聆听完全部讯息。");
  await expect(page.locator("#messageResult")).toHaveText(last!);
  expect(await kept()).toBe(1000);
});

test("a name finds its psalm and the psalm's own words, also after a failed load", async ({ visit }) => {
  const page = await visit("/engine/", { storage, routes: { [PSALMS]: (route) => route.fulfill({ status: 503 }) } });
  await open(page, "灵性探究", "#psalmNameInput");
  const name = page.getByLabel("希伯来姓名或已确认的拉丁拼写");
  const status = page.locator("#psalmTalismanStatus");
  await name.fill("Zevaved");
  await name.press("Enter");
  await expect(status).toHaveText("诗篇正文请求失败（503）");
  // The number comes from the name alone and is shown even though the text failed.
  await expect(page.locator("#psalmId")).toHaveText("23");

  // From here the file can be reached, and the next name has to ask for it again.
  await page.unroute(PSALMS);
  await name.fill("Christopher");
  await name.press("Enter");
  await expect(status).toHaveText("计算完成 · 6 个希伯来辅音 · 第 21 篇共 13 个正文段落");
  await expect(page.locator("#psalmTotal")).toHaveText("总数值 S = 948");
  await expect(page.locator("#psalmText p").nth(2)).toHaveText("3你以美福迎接他，把精金的冠冕戴在他头上。");

  await name.fill("林");
  await name.press("Enter");
  await expect(status).toContainText("中文汉字没有原生 Gematria");
  await expect(page.locator("#psalmTalismanResult")).toBeHidden();
  await page.getByRole("button", { name: "使用当前守护天使名" }).click();
  await expect(page.locator("#psalmHebrewName")).toHaveText(/אל$/);
});

test("a refused name keeps its reason when an earlier psalm's text arrives late", async ({ visit }) => {
  let deliver = () => {};
  const held = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  // Every request for the text waits for `deliver`, so the second name can be entered while the
  // first is still loading.
  const page = await visit("/engine/", { routes: { [PSALMS]: (route) => held.then(() => route.continue()) } });
  await open(page, "灵性探究", "#psalmNameInput");
  const name = page.getByLabel("希伯来姓名或已确认的拉丁拼写");
  await name.fill("Zevaved");
  await name.press("Enter");
  await expect(page.locator("#psalmTalismanStatus")).toContainText("正在载入第 23 篇");
  // Only vowels, so no consonant is left to calculate with.
  await name.fill("Aeiou");
  await name.press("Enter");
  // The wait is set up before the answer is released, otherwise the response could pass unseen.
  const arrived = page.waitForResponse(PSALMS);
  deliver();
  // Checking before the body is complete would prove nothing, as the late text could still
  // overwrite the reason.
  await (await arrived).finished();
  await expect(page.locator("#psalmTalismanStatus")).toHaveText("没有识别到可计算的希伯来辅音或拉丁辅音");
});
