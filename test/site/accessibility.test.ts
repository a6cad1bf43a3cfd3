/*
 * Opens each listed page, each tab and two dialogs in a wide and a narrow window, and lets axe
 * look for accessibility violations. The tests are made in a loop over both widths, and all of
 * them end in `expectSound`, which also measures whether the page is wider than its window.
 */
import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import type { Page } from "@playwright/test";
import { expect, INSIDE, test } from "./kit.ts";

const PAGES = [
  "/",
  "/engine/index.html",
  "/tarot-original.html",
  "/geomancy-original.html",
  "/palm-talent.html",
  "/no-such-page",
];
/**
 * Read once as text, because it has to be run inside the browser's page and not here.
 */
const axe = readFileSync(createRequire(import.meta.url).resolve("axe-core/axe.min.js"), "utf8");

for (const width of [1280, 360]) {
  const size = { width, height: 800 };

  for (const address of PAGES) {
    test(`${address} at ${width} px: accessible, nothing overflows`, async ({ visit }) => {
      const page = await visit(address, { size });
      await expectSound(page);
    });
  }

  test(`every tab and the dialogs of its frame at ${width} px: accessible, nothing overflows`, async ({ visit }) => {
    const page = await visit("/", { size, session: INSIDE });
    await expect(page.locator("#unlock")).not.toHaveClass(/is-active/);
    // `all` does not wait: it takes the tabs present at that moment, so the page must be ready
    // before.
    for (const tab of await page.locator(".nav__item").all()) {
      await tab.click();
      await expectSound(page, await tab.innerText());
    }
    for (const name of ["目录", "使用声明"]) {
      await page.getByRole("button", { name, exact: true }).click();
      await expectSound(page, name);
      await page.keyboard.press("Escape");
      // The next button is pressed only when the dialog is gone, as an open one could cover it.
      await expect(page.getByRole("dialog")).toHaveCount(0);
    }
  });
}

async function expectSound(page: Page, place = "the page") {
  await page.evaluate(axe);
  const violations = await page.evaluate(async () => {
    const { run } = (window as unknown as { axe: { run: () => Promise<{ violations: AxeViolation[] }> } }).axe;
    // Each violation is reduced to a line of text with its rule and elements, so a failure shows
    // where to look.
    return (await run()).violations.map(({ id, nodes }) => `${id}: ${nodes.map((node) => node.target).join(" | ")}`);
  });
  expect(violations, place).toEqual([]);
  // Positive when the content reaches beyond the window: 370 px in a window of 360 gives 10.
  const overflow = await page.evaluate(() => document.documentElement.scrollWidth - innerWidth);
  expect(overflow, `pixels by which ${place} is wider than the window`).toBeLessThanOrEqual(0);
}

type AxeViolation = { id: string; nodes: { target: string[] }[] };
