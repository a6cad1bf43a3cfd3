/*
 * Opens the comparison with prepared profiles and checks that swapping the two people changes both
 * the wording and the class of their contact. A second test starts from the star chart with one
 * profile, where comparing must stay disabled and a button leads on to the profiles.
 */
import type { Page } from "@playwright/test";
import type { PlanetKey } from "../../src/contract/chart.ts";
import { pointFromLongitude } from "../../src/core/chart/points.ts";
import { expect, INSIDE, NO_MODELS, openModule, PHONE, test } from "./kit.ts";

/**
 * One planet per chart keeps the result to a single contact that can be worked out by hand.
 */
const person = (name: string, planet: PlanetKey, longitude: number) => ({
  id: name,
  user: { name, birthDate: "2000-01-24" },
  chart: { planets: { [planet]: pointFromLongitude(longitude) } },
  guardianAngel: null,
});

const contacts = (page: Page) => page.locator(".contacts li");

test("two people are compared in the order in which they stand", async ({ visit }) => {
  // 290.4 − 110 = 180.4, which is 0.4° from an exact opposition.
  const people = [person("林听澜", "venus", 110), person("周亦航", "mars", 290.4)];
  const page = await visit("/", {
    session: INSIDE,
    size: PHONE,
    routes: NO_MODELS,
    engine: { restoreProfiles: people },
  });
  const room = await openModule(page, "灵性探究", "双人星盘适配");
  await expect(room.getByRole("heading", { name: "林听澜 × 周亦航" })).toBeVisible();
  await expect(contacts(page)).toHaveText("吸引与行动 · 对冲 0.4°");
  await expect(contacts(page)).toHaveClass("is-harmony");

  await room.getByLabel("第一份档案").selectOption("周亦航");
  await expect(room.getByText("两份档案不能是同一个人，请重新选择。")).toBeVisible();
  // The former result has to go, or it would seem to belong to the refused pair.
  await expect(contacts(page)).toHaveCount(0);
  // The first choice still holds 周亦航, so this completes the swapped pair.
  await room.getByLabel("第二份档案").selectOption("林听澜");
  await expect(contacts(page)).toHaveText("行动与吸引 · 对冲 0.4°");
  await expect(contacts(page)).toHaveClass("is-growth");
});

test("the star chart's own place for the comparison leads on while only one person is saved", async ({ visit }) => {
  const page = await visit("/", {
    session: INSIDE,
    routes: NO_MODELS,
    engine: { restoreProfiles: [person("林听澜", "sun", 0)] },
  });
  await openModule(page, "星图");
  await page.getByRole("button", { name: "双人星盘适配", exact: true }).click();
  await expect(page.getByText("当前已保存 1 份档案")).toBeVisible();
  await expect(page.getByRole("button", { name: "开始比对" })).toBeDisabled();
  await page.getByRole("button", { name: "打开我的档案" }).click();
  await expect(page.locator('.nav__item[aria-current="page"]')).toContainText("我的");
});
