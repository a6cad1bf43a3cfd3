/*
 * Opens the star chart module on the home page and checks its core text, its panels and its
 * events. The first test works from a stored person, the second from a digest without results and
 * then from an engine without a person.
 */
import { expect, INSIDE, NO_MODELS, openModule, PHONE, person, saved, test } from "./kit.ts";

test("at a phone's width every star is touched and speaks; the engine's own lines are understood", async ({
  visit,
}) => {
  const page = await visit("/", {
    size: PHONE,
    session: INSIDE,
    routes: NO_MODELS,
    storage: saved(person("1")),
    at: "2026-12-25T12:00:00+08:00",
  });
  await openModule(page, "星图");
  const stars = page.locator(".vpl-star");
  await expect(stars).toHaveCount(7);
  const core = page.locator("#guideCore");
  // The day's text is kept because each star replaces it, and a press on the core has to bring it
  // back unchanged.
  const day = await core.innerText();
  for (const star of await stars.all()) {
    await star.click();
    await expect(core).toContainText((await star.getAttribute("data-planet"))!);
  }
  await core.click();
  expect(await core.innerText()).toBe(day);

  // A tab opens its panel alone, a head opens one beside the others; coming back finds them so.
  await page.getByRole("button", { name: "个人触发", exact: true }).click();
  await page.getByRole("button", { name: "公共天象 MUNDUS" }).click();
  // The tab leaves one panel open and the head adds another, which makes two.
  await expect(page.locator(".guide-panel.is-open")).toHaveCount(2);
  await openModule(page, "星图");
  await expect(page.locator(".guide-panel.is-open")).toHaveCount(2);
  const events = page.locator(".event");
  await expect(events).toHaveCount(7);
  // Each event must name its aspect and, below, carry an exact date and time, so a line that was
  // not understood would show up here.
  for (const event of await events.allInnerTexts()) expect(event).toMatch(/相|对冲/);
  for (const event of await events.allInnerTexts()) expect(event).toMatch(/精确 \d+月\d+日 \d\d:\d\d/);
});

test("a day that could not be computed says why, and nobody's day leads to a profile", async ({ visit }) => {
  const status = "观测地点坐标或时区不完整，请返回星盘核对出生资料后重新计算。";
  // The dashboard is complete in form but empty, so the page has only `status` to explain itself
  // with.
  const dashboard = { time: "—", facts: [], reminder: "", best: { name: "—", rituals: [] }, lunar: {}, planets: [] };
  const daily = { overall: 0, status, dashboard: { ...dashboard, publicEvents: [], personalEvents: [] } };
  const page = await visit("/", { session: INSIDE, routes: NO_MODELS, engine: { daily } });
  await openModule(page, "星图");
  await expect(page.locator("#guideCoreScore")).toHaveText("--");
  await expect(page.locator(".guide-brief")).toContainText(status);

  const nobody = await visit("/", { session: INSIDE, routes: NO_MODELS, engine: {} });
  await openModule(nobody, "星图");
  await expect(nobody.getByRole("button", { name: "录入出生档案" })).toBeVisible();
});
