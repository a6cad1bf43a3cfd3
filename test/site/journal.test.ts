import type { PracticeEntrySummary } from "../../src/contract/journal.ts";
import { answer, expect, INSIDE, LATER, test, type Visitor } from "./kit.ts";

/**
 * In New York this is still March 5, but in UTC it is already 01:00 on March 6, so a comparison of
 * UTC days would be one day ahead.
 */
const NOW = "2026-03-05T20:00:00-05:00";
const entry: PracticeEntrySummary = {
  id: "1",
  template: "dream",
  title: "<b>塔</b>",
  interpretation: "楼梯的声音",
  outcome: "",
  tags: ["塔", "夜"],
  reviewAt: null,
  reviewedAt: null,
  createdAt: "2026-02-27T02:00:00.000Z",
  profileName: "",
};

/** Opens a journal that keeps these entries, and saves when the test says so. */
async function openJournal(visit: Visitor, entries: PracticeEntrySummary[], at?: string) {
  const engine = { practiceList: entries, practiceTemplates: { dream: "梦" }, practiceSave: LATER };
  const page = await visit("/", { session: INSIDE, engine, ...(at && { at }) });
  await page.getByRole("button", { name: "魔法日记", exact: true }).click();
  return page;
}

test.describe("west of Greenwich", () => {
  test.use({ timezoneId: "America/New_York" });

  test("a review is due on the day that was picked", async ({ visit }) => {
    // The first review is due today, the second tomorrow, and the third has been done. Seven days
    // before `NOW` is 01:00 UTC on February 27, so the second entry is one second older than that
    // and the other two are younger.
    const entries = [
      { ...entry, reviewAt: "2026-03-05T00:00:00.000Z" },
      { ...entry, id: "2", createdAt: "2026-02-27T00:59:59.000Z", reviewAt: "2026-03-06T00:00:00.000Z" },
      { ...entry, id: "3", reviewAt: "2026-03-01T00:00:00.000Z", reviewedAt: "2026-03-02T00:00:00.000Z" },
    ];
    const page = await openJournal(visit, entries, NOW);
    await expect(page.locator("#recordsStats b")).toHaveText(["3", "1", "2"]);
    const rows = page.locator(".record-row");
    // The time of writing is shown in local time: 02:00 UTC on the 27th is 21:00 on the 26th. The
    // review date below is a picked day stored as midnight UTC, and converting it would wrongly
    // give March 4.
    await expect(rows.first()).toContainText("2026.02.26 · 未关联档案 · 待复盘");
    await rows.first().click();
    await expect(page.getByRole("dialog", { name: "<b>塔</b>" })).toContainText("复盘日期：2026.03.05");
  });
});

test("an entry that is saved late leaves the dialog that was opened since", async ({ visit }) => {
  const page = await openJournal(visit, []);
  await expect(page.locator("#recordsList")).toContainText("尚无实践日志");
  const add = page.getByRole("button", { name: "新增日志" });
  await add.click();
  await page.getByRole("button", { name: "保存日志" }).click();
  await expect(page.getByText("正在写入原站日志库…")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await add.click();
  await page.getByLabel("标题").fill("第二篇");
  // Completes the save that the closed dialog had started, while the second one is already being
  // filled in.
  await answer(page, 0);
  await expect(page.getByText("实践日志已保存")).toBeVisible();
  await page.waitForTimeout(500); // a dialog that closes fades first
  await expect(page.getByLabel("标题")).toHaveValue("第二篇");
});

test("what was written survives a dialog that closes by a slip, until it is cancelled", async ({ visit }) => {
  const page = await openJournal(visit, []);
  const add = page.getByRole("button", { name: "新增日志" });
  const text = page.getByLabel("观察 / 解释 / 过程");
  await add.click();
  await text.fill("写了很久的一段");
  // A point beside the dialog: this closes it without a decision, so the draft stays, whereas the
  // cancel button below discards it.
  await page.mouse.click(5, 300);
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await add.click();
  await expect(text).toHaveValue("写了很久的一段");
  await page.getByRole("button", { name: "取消" }).click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await add.click();
  await expect(text).toHaveValue("");
});

test("a form that comes late stays away from somebody who has gone on, or has left", async ({ visit }) => {
  // The form needs the templates before it can open, so each press on the add button leaves one
  // waiting call, numbered 0, 1 and 2 in the order of the presses.
  const page = await visit("/", { session: INSIDE, engine: { practiceList: [], practiceTemplates: LATER } });
  await page.getByRole("button", { name: "魔法日记", exact: true }).click();
  const add = page.getByRole("button", { name: "新增日志" });
  const dialogs = page.getByRole("dialog");
  await add.click();
  await page.getByRole("button", { name: "目录", exact: true }).click();
  await answer(page, 0);
  await expect(dialogs).toHaveAccessibleName("目录");
  await page.keyboard.press("Escape");
  await add.click();
  await page.getByRole("button", { name: "退出登录" }).click();
  await answer(page, 1);
  await expect(dialogs).toHaveCount(0);
  await page.getByRole("checkbox").check();
  await page.getByRole("button", { name: "进入Tessaron" }).click();
  // The counterpart to the two cases above: somebody who stays does get the form.
  await add.click();
  await answer(page, 2);
  await expect(dialogs).toHaveAccessibleName("新增实践日志");
});
