/*
 * Opens the pages on a phone-sized window with a default letter size of 32 pixels, where browsers
 * usually have 16, and looks for content that is wider than the window. `tryEach` does the
 * measuring after each press; the tests only bring the page to the place where a group of controls
 * can be reached.
 */
import type { Page } from "@playwright/test";
import { provideChromium } from "../../tools/chromium.ts";
import { expect, INSIDE, NO_MODELS, PHONE, person, saved, test } from "./kit.ts";

// Somebody has set the browser's letters to twice their size.
test.use({
  launchOptions: { executablePath: provideChromium(), args: ["--blink-settings=defaultFontSize=32"] },
});

const storage = saved(person("a"), person("b", { name: "周予安", birthDate: "1988-03-02" }));

/** Presses each of the controls, and again whenever the page was built anew; nothing may be wider than the window. */
async function tryEach(page: Page, controls: string, back?: string) {
  const count = await page.locator(controls).count();
  // A selector that matches nothing would let the loop pass without testing anything.
  expect(count).toBeGreaterThan(3);
  for (let index = 0; index < count; index++) {
    // Looked up by position each time, because a press may have replaced the elements.
    const control = page.locator(controls).nth(index);
    const name = await control.innerText();
    await control.click();
    await page.waitForTimeout(300);
    // Positive when the document can be scrolled sideways; 375 pixels of content in a window of
    // 360 would give 15.
    const overflow = await page.evaluate(() => document.documentElement.scrollWidth - innerWidth);
    expect(overflow, `pixels by which ${name} is wider than the window`).toBeLessThanOrEqual(0);
    // The modules' list gives way to the opened module, so the next one can only be pressed after
    // going back.
    if (back) await page.locator(back).click();
  }
}

test("with letters twice as large everything stays on the phone", async ({ visit }) => {
  const page = await visit("/", { size: PHONE, session: INSIDE, storage, routes: NO_MODELS });
  await expect(page.locator("#homeIndicators > *")).toHaveCount(5);
  await tryEach(page, ".nav__item");
  await page.getByRole("button", { name: "功能", exact: true }).click();
  await tryEach(page, ".module[data-module]", ".module-back");
  await page.locator("[data-module=archivePanel]").click();
  await tryEach(page, "[role=tab]");

  await page.getByRole("button", { name: "目录", exact: true }).click();
  await page.getByRole("dialog").getByRole("button", { name: "使用声明" }).click();
  const close = page.getByRole("dialog").locator(".modal__foot button");
  await close.scrollIntoViewIfNeeded(); // also past a head that fills the dialog
  await close.click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("the engine page, too", async ({ visit }) => {
  const page = await visit("/engine/", { size: PHONE, storage });
  // The categories lie behind the entry cover, which has to be gone before they can be pressed.
  await page.getByRole("button", { name: "进入Tessaron" }).click();
  await expect(page.locator("#entryCover")).toBeHidden();
  await tryEach(page, ".category-tab");
});
