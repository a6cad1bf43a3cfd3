/*
 * Walks through the functions tab with a counting viewer in place of the real one. Opening a
 * module or sub-tab should mount a stage and leaving it should unmount that stage, while the
 * choice of sub-tab outlives the visit to another module.
 */
import { expect, INSIDE, NO_MODELS, openModule, test } from "./kit.ts";

test("eight modules say what they hold; a chosen sub-tab waits, its model does not", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, routes: NO_MODELS, engine: {} });
  await page.evaluate(() => {
    // A stage is in this set from its mount to its unmount, so the size tells how many models the
    // page still holds.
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
  // Zero here shows that leaving a module lets go of its model, although its sub-tab is still
  // remembered further down.
  expect(await live()).toBe(0);
  await expect(chosen).toHaveCount(0);
  await expect(content).toHaveText("选择上方横条查看对应内容。");
  await openModule(page, "实践功能区");
  await expect(chosen).toHaveText("神名检索");
  await page.getByRole("button", { name: "每日运势", exact: true }).click();
  expect(await live()).toBe(0);
});
