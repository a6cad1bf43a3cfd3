/*
 * Opens the hours module at 03:00 in June, before sunrise, when the 24 rows must still start from
 * the sunrise of June 2.
 */
import { expect, INSIDE, NO_MODELS, openModule, person, saved, test } from "./kit.ts";

test("before sunrise the hours still belong to the night before", async ({ visit }) => {
  const page = await visit("/", {
    session: INSIDE,
    routes: NO_MODELS,
    storage: saved(person("00000001")),
    at: "2026-06-03T03:00:00+08:00",
  });
  const content = await openModule(page, "实践功能区", "时辰天使");
  await expect(content.locator(".sched-row")).toHaveCount(24);
  await expect(content.locator(".sched-head")).toContainText("6月2日 日出起");
  // With sunset near 19:00 and sunrise near 05:00, a twelfth of the night lasts about 50 minutes,
  // so 03:00 falls in the tenth.
  await expect(content.locator(".is-current")).toContainText(/夜 (9|10)/);
  await expect(content.locator(".sched-now")).toContainText("浙江省 · 杭州市中心");
  await expect(content.locator(".sched-now")).toContainText(/本日日出 0[45]:\d\d · 日落 1[89]:\d\d/);
});
