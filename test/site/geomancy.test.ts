/*
 * Puts questions to the geomancy page through `ask` and reads the judge, the shield and the help.
 * The clock is fixed where one particular judge is expected.
 */
import type { Page } from "@playwright/test";
import { expect, PHONE, test } from "./kit.ts";

const TABLE = "/geomancy-original.html";

async function ask(page: Page, question: string) {
  await page.locator("#geomancyQuestion").fill(question);
  await page.getByRole("button", { name: "生成地占盾盘" }).click();
}

test("one question keeps its chart for the day; two topics leave it standing", async ({ visit }) => {
  const page = await visit(TABLE, { at: "2026-01-05T20:00:00+08:00", size: PHONE });
  const judge = page.locator("#geomancyJudge");
  // The reload between the rounds clears the page's memory, so the second chart has to match the
  // first without it.
  for (const _visit of [1, 2]) {
    await ask(page, "问题");
    await expect(judge).toHaveText("交会 · Conjunctio · 需要谨慎");
    await page.reload();
  }
  await ask(page, "问题");
  await ask(page, "换工作还是搬家");
  await expect(page.locator("#geomancyStatus")).toHaveText(/^问题同时涉及“家宅.*请只保留一个主题后再排盘。$/);
  await expect(judge).toHaveText(/^交会/);

  await page.getByText("查看完整 16 图盾盘与推导校验").click();
  const names = page.locator("#geomancyShield .figure__name");
  await expect(names).toHaveCount(16);
  // Each stage stands below the one before, and no name leaves the page.
  const boxes = await names.evaluateAll((all) => all.map((name) => name.getBoundingClientRect().toJSON() as DOMRect));
  expect(boxes.every(({ left, right }) => left >= 0 && right <= PHONE.width)).toBe(true);
  // The indexes are the first figures of rows of 8, 4, 2 and 2. Comparing their tops with a sorted
  // copy proves that no row starts higher than the one before; the copy is needed because `sort`
  // works in place.
  const stages = [0, 8, 12, 14].map((first) => Math.round(boxes[first].top));
  expect(stages).toEqual([...stages].sort((a, b) => a - b));
});

test("somebody in danger gets numbers to call instead of a chart", async ({ visit }) => {
  const page = await visit(TABLE);
  await ask(page, "问题");
  await ask(page, "孩子走失了怎么办");
  await expect(page.getByRole("link", { name: "110" })).toHaveAttribute("href", "tel:110");
  await expect(page.locator("#geomancyResult")).toBeHidden();
  // An ordinary question must bring the chart back and take the help away.
  await ask(page, "问题");
  await expect(page.locator("#geomancyHelp")).toBeHidden();
  await expect(page.locator("#geomancyResult")).toBeVisible();
});
