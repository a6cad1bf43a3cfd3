/*
 * Drives the breathing exercise with a controlled clock, so that a minute of breathing passes at
 * once.
 */
import { expect, INSIDE, test } from "./kit.ts";

test("a breathing exercise starts anew, runs out, and gives the page back", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: {}, at: "2026-12-25T20:00:00+08:00", still: true });
  await page.clock.runFor(3000);
  await page.evaluate(() => {
    document.querySelector("#page")!.insertAdjacentHTML("afterbegin", `<button data-action="breathe">呼吸</button>`);
  });
  await page.getByRole("button", { name: "呼吸" }).click();
  await page.getByRole("button", { name: "3 分钟" }).click();
  await page.clock.runFor(7000);
  // At 4-2-6 the out-breath runs from second 6 to second 12 of a round, so second 7 falls inside
  // it.
  await expect(page.locator("#breathPhase")).toHaveText("呼气");
  // Picking another length midway must drop the running round: back to 吸气, with the full minute
  // ahead.
  await page.getByRole("button", { name: "1 分钟" }).click();
  await expect(page.locator("#breathTimer")).toHaveText("剩余 01:00 · 4-2-6 呼吸");
  await expect(page.locator("#breathPhase")).toHaveText("吸气");
  await page.clock.runFor(60_000);
  await expect(page.getByText("练习完成 · 可以写下此刻的感受")).toBeVisible();
  await page.clock.runFor(500);
  await expect(page.getByRole("dialog", { name: "练习完成" })).toBeVisible();
});
