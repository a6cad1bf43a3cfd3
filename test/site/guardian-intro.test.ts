/*
 * Plays the intro that covers the page when the guardian module opens, and checks its phases, its
 * early end by key and its absence when motion is off. The first test steps through the animation
 * on Playwright's clock with `pass`. The phases follow each other in time, so each wait counts
 * from the one before.
 */
import type { Page } from "@playwright/test";
import { expect, INSIDE, openModule, PHONE, person, saved, test } from "./kit.ts";

test.describe("the guardian's intro", () => {
  test.use({ contextOptions: { reducedMotion: "no-preference" } });
  const overlay = "#guardianIntro";

  test("plays its four phases, ends by itself, and plays again on the next press", async ({ visit }) => {
    const page = await visit("/", {
      session: INSIDE,
      engine: {},
      at: "2026-12-25T20:00:00+08:00",
      still: true,
      size: PHONE,
    });
    await page.clock.fastForward(2000);
    await openModule(page, "守护天使计算");
    // Added up, the checks fall 100, 2400, 3900 and 5400 ms after the opening, each inside its
    // phase.
    for (const [wait, phase, title] of [
      [100, "converge", "你的守护者，正在靠近"],
      [2300, "reveal", "光，正在为你聚拢"],
      [1500, "embrace", "让这束光，先替你挡一会儿风"],
      [1500, "exit", "愿温柔与勇气，与你同在。"],
    ] as const) {
      await pass(page, wait);
      await expect(page.locator(overlay)).toHaveAttribute("data-phase", phase);
      await expect(page.locator("#guardianIntroTitle")).toHaveText(title);
      if (phase === "embrace") expect(await litPixels(page)).toBeGreaterThan(1000);
    }
    await page.clock.runFor(500);
    await expect(page.getByRole("main")).toBeFocused();

    // The next one begins while the last still fades, and writes into its own overlay.
    await page.evaluate(() => document.querySelector<HTMLElement>('[data-action="module-back"]')!.click());
    // The click is made by script, since the fading overlay could keep a mouse click from reaching
    // the button.
    await page.evaluate(() => document.querySelector<HTMLElement>('[data-module="guardianPanel"]')!.click());
    await expect(page.locator(overlay)).toHaveCount(2);
    await pass(page, 2400);
    // This check accepts just one overlay, so the older one must be gone by now.
    await expect(page.locator(overlay)).toHaveAttribute("data-phase", "reveal");
    await expect(page.locator("#guardianIntroTitle")).toHaveText("光，正在为你聚拢");
    // Enter ends the intro in its second phase, and the lock on the page has to go with it.
    await page.keyboard.press("Enter");
    await page.clock.runFor(500);
    await expect(page.locator(overlay)).toHaveCount(0);
    await expect(page.locator("body")).not.toHaveClass(/is-intro-lock/);
    await expect(page.getByRole("heading", { level: 1, name: "守护天使计算" })).toBeVisible();
  });

  test("ends with the name that people came for", async ({ visit }) => {
    const page = await visit("/", { session: INSIDE, storage: saved(person("a")), size: PHONE });
    await openModule(page, "守护天使计算");
    await page.keyboard.press("Escape");
    await expect(page.locator("#guardianVocalized")).toBeInViewport();
  });

  test("stays away when the person asked for stillness", async ({ visit }) => {
    const page = await visit("/", { session: INSIDE, engine: {}, storage: { "kesh.prefs.v1": { motion: false } } });
    await openModule(page, "守护天使计算");
    await expect(page.getByRole("heading", { level: 1, name: "守护天使计算" })).toBeVisible();
    await expect(page.locator(overlay)).toHaveCount(0);
  });

  /** Jumps ahead, and lets a few frames be drawn there. */
  async function pass(page: Page, ms: number) {
    // The jump fires due timers at most once, while the last 50 ms run normally and draw frames.
    // `ms` must therefore not be below 50.
    await page.clock.fastForward(ms - 50);
    await page.clock.runFor(50);
  }

  const litPixels = (page: Page) =>
    page.locator("#guardianIntroAngelCanvas").evaluate((canvas: HTMLCanvasElement) => {
      // Every pixel takes four bytes, the fourth being its opacity, so this counts the pixels with
      // an opacity above 60.
      const { data } = canvas.getContext("2d")!.getImageData(0, 0, canvas.width, canvas.height);
      return data.filter((value, index) => index % 4 === 3 && value > 60).length;
    });
});
