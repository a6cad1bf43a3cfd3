/*
 * Checks the table of 72 angels in the night when New York leaves summer time, a day of 25 hours.
 */
import { expect, INSIDE, NO_MODELS, openModule, test } from "./kit.ts";

test.describe("where summer time ends", () => {
  test.use({ timezoneId: "America/New_York" });

  test("the 72 angels keep this device's clock, and every day of the calendar comes once", async ({ visit }) => {
    // 72 watches of 20 minutes fill 24 hours, and 00:20 opens the second. Adding 24 hours to this
    // moment gives 23:20 on the same date, so "tomorrow" must be counted by calendar day to be 2
    // November.
    const page = await visit("/", { session: INSIDE, routes: NO_MODELS, at: "2026-11-01T00:20:00-04:00" });
    const content = await openModule(page, "实践功能区", "72天使值班表");
    const rows = content.locator(".sched-row");
    await expect(rows).toHaveCount(72);
    await expect(content.locator(".sched-row.is-current")).toContainText("00:20–00:40");
    await expect(content.locator(".sched-details .kv__k").first()).toHaveText("今天 · 11月1日");
    await expect(content.locator(".sched-details .kv__k").nth(1)).toHaveText("明天 · 11月2日");
    await expect(content).toContainText("如需按出生档案看完整黄道日历");
    // Spaces and capitals in the search must not matter. Rows that do not match stay in the page,
    // so only visible ones are counted.
    await page.getByRole("searchbox").fill(" VEHU ");
    await expect(rows.filter({ visible: true })).toHaveCount(2);
  });
});
