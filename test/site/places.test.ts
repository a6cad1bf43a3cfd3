/*
 * Drives the birth-place fields of the engine page in a browser: choosing by keyboard on a narrow
 * screen, loading the places abroad, and changing country while a load is still under way. The
 * tests reach the form through `enter` and read it through the small locator helpers. Where places
 * abroad matter, the route on their file is set before the page is visited, so the test decides
 * when the file arrives or whether it fails.
 */
import type { Page } from "@playwright/test";
import type { LocationRecord } from "../../src/contract/places.ts";
import { expect, test } from "./kit.ts";

/**
 * Gives the type checker a name that is used inside `page.evaluate`; at run time the page itself
 * has to provide it as a global.
 */
declare const resolveLocation: (code: string) => LocationRecord | null;

const FOREIGN = "**/engine/foreign-locations.js*";
const country = (page: Page) => page.locator("#birthCountry");
const province = (page: Page) => page.locator("#birthProvince");
const preview = (page: Page) => page.locator("#coordinatesPreview");

async function enter(page: Page) {
  await page.getByRole("button", { name: "进入Tessaron" }).press("Enter");
  await page.getByRole("button", { name: "录入出生资料" }).first().click();
  // Also serves as the wait for a filled list, because the tests press arrow keys or select a
  // province right afterwards.
  await expect(province(page).locator("option")).toHaveCount(35);
}

test("a birth place is found with the keyboard alone, and on a phone", async ({ visit }) => {
  const page = await visit("/engine/", { size: { width: 360, height: 740 } });
  await enter(page);
  await province(page).focus();
  await page.keyboard.press("ArrowDown");
  await expect(province(page).locator("option:checked")).toHaveText("北京市");
  await page.keyboard.press("Tab");
  await expect(page.locator("#birthCity")).toBeFocused();
  await page.keyboard.press("ArrowDown");
  await expect(page.locator("#birthPlace option:checked"), "a chosen city has a chosen place").toHaveText("北京市中心");
  await expect(preview(page)).toContainText(/39\.9\d+°, 116\.4\d+°北京市中心 · Asia\/Shanghai · UTC\+08:00/);
  await page.keyboard.press("Tab");
  await page.keyboard.press("ArrowDown");
  await expect(preview(page)).toContainText("北京市 · 东城区");
  for (const id of ["birthCountry", "birthProvince", "birthCity", "birthPlace"]) {
    // A hidden element has no box, and the next line would then throw on null.
    const box = (await page.locator(`#${id}`).boundingBox())!;
    expect(box.x + box.width, `${id} stays on the screen`).toBeLessThanOrEqual(360);
    expect(box.height, `${id} is large enough for a finger`).toBeGreaterThanOrEqual(44);
  }
  await page.getByRole("button", { name: "清空" }).click();
  await expect(preview(page)).toContainText("选择出生地点后自动填入");
});

test("places abroad load once, for whoever asks, and a failed load can be repeated", async ({ page, visit }) => {
  const requests: string[] = [];
  // Read anew at each request, so turning it to false is enough to let later loads through.
  let offline = true;
  await page.route(FOREIGN, (route) => {
    requests.push(route.request().url());
    return offline ? route.abort() : route.continue();
  });
  await visit("/engine/");
  await enter(page);
  await country(page).selectOption("US");
  await expect(page.locator("#formStatus")).toHaveText("外国地点库载入失败，请检查网络后重试");
  await expect(province(page)).toBeDisabled();
  await expect(province(page)).toHaveText("正在切换国家…");
  await page.getByRole("button", { name: "清空" }).click();
  await expect(province(page), "the emptied form can be filled again").toBeEnabled();

  await country(page).selectOption("US");
  await expect(page.locator("#formStatus")).toContainText("载入失败");
  offline = false;
  await country(page).selectOption("BT");
  await expect(page.locator("#formStatus"), "the failure is over").toBeEmpty();
  await page.locator("#observationCountry").selectOption("NP");
  await expect(page.locator("#locationCount")).toHaveText("20 个宗级地区 · 全国分组");
  await expect(page.locator("#observationProvince option")).toHaveCount(8);
  // Two failed loads for US and one good one for BT make three. NP, chosen in the other form,
  // added none, so both forms share what was loaded.
  expect(requests).toHaveLength(3);
  expect(requests[2]).toContain("?v=20261009.127");

  await country(page).selectOption("US");
  await province(page).selectOption({ label: "Alabama" });
  await page.locator("#birthCity").selectOption({ label: "Autauga" });
  await expect(page.locator("#birthPlace option")).toHaveText(["中心地点", "Autauga中心"]);
  await expect(preview(page)).toContainText(/32\.5353°, -86\.6429°美国 · Alabama · Autauga中心 · America\/Chicago/);
  // An unknown code gives null here, which `?.` turns into undefined, so the comparison below
  // fails plainly.
  const place = await page.evaluate(() => resolveLocation("intl:US:a2:gb:52423323B1786789370049")?.cityCode);
  expect(place).toBe("intl:US:a2:gb:52423323B1786789370049");
});

test("only the country that was asked for last is shown", async ({ page, visit }) => {
  let arrive = () => {};
  const held = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await page.route(FOREIGN, async (route) => {
    await held;
    await route.continue();
  });
  await visit("/engine/");
  await enter(page);
  await country(page).selectOption("US");
  await expect(page.locator("#formStatus")).toHaveText("正在载入外国县级地点库…");
  await country(page).selectOption("CN");
  await province(page).selectOption("44");
  // The file is let go only after China and province 44 were chosen; an answer that still acted
  // for US would replace them.
  arrive();
  await expect(page.locator("#formStatus")).not.toHaveText("正在载入外国县级地点库…");
  await expect(province(page)).toHaveValue("44");
  await expect(page.locator("#locationCount")).toHaveText("34 个省级地区 · 366 个城市 · 3000 个区县");
});
