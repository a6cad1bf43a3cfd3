/*
 * Lets the first request for the names fail, then checks the retry and the search over the loaded
 * list.
 */
import { expect, INSIDE, NO_MODELS, openModule, test } from "./kit.ts";

test("divine names are fetched again after a failure, once, and found by name, place and meaning", async ({
  visit,
}) => {
  let requests = 0;
  const page = await visit("/", {
    session: INSIDE,
    engine: {},
    routes: {
      ...NO_MODELS,
      "**/divine-names.json": (route) => (requests++ ? route.continue() : route.fulfill({ status: 503 })),
    },
  });
  const content = await openModule(page, "实践功能区", "神名检索");
  await expect(content).toContainText("资料载入失败");
  await page.getByRole("tab", { name: "神名检索" }).click();
  await page.getByRole("tab", { name: "神名检索" }).click();
  const rows = content.locator(".names-row");
  await expect(rows).toHaveCount(36);
  // One failure and one retry: the second click on the tab must not add a third request.
  expect(requests).toBe(2);
  // Outer blanks and case don't matter, but a space inside does: "elohaykedem" is found, "ELOHAY
  // KEDEM" is not. Blanks alone bring back all 36.
  for (const [query, found] of [
    [" Kedem ", 1],
    ["elohaykedem", 1],
    ["诗篇", 7],
    ["ELOHAY KEDEM", 0],
    ["  ", 36],
  ] as const) {
    await page.getByRole("searchbox").fill(query);
    await expect(rows, query).toHaveCount(found);
    if (found) await expect(rows.first()).toContainText("01");
    else await expect(content).toContainText("未找到匹配条目");
  }
});
