/*
 * Runs the magic square tools in both places where they appear: the engine's workbench on a wide
 * screen and the shell's module on a phone. The first test goes through three methods in one page,
 * so each step also checks what the previous one left behind, and ends by comparing the downloaded
 * JSON with the audit text on the page. The second turns a square and measures the numbers of the
 * 9×9 one. The expected cells can be worked out by hand from Saturn's square, 4 9 2 / 3 5 7 / 8 1
 * 6.
 */
import { readFileSync } from "node:fs";
import { expect, INSIDE, NO_MODELS, openModule, PHONE, test } from "./kit.ts";

test("the workbench builds, writes and draws squares, and gives away what it has calculated", async ({ visit }) => {
  const page = await visit("/engine/", { size: { width: 1280, height: 700 } });
  await page.getByRole("button", { name: "进入Tessaron" }).click();
  await page.locator(".category-tab", { hasText: "灵性探究" }).click();
  await page.locator("summary", { hasText: "幻方工具" }).click();
  const method = page.getByLabel("文献方法");
  const status = page.locator("#planetaryCourseStatus");
  const matrix = page.locator("#planetaryCourseMatrix");
  const run = () => page.getByRole("button", { name: "运行文献方法" }).click();

  // Hebrew runs from right to left; the square must not.
  await page.getByLabel("数字显示").selectOption("hebrew");
  // Scrolls down past the form first, so that the result is inserted while something below it is
  // in view.
  await page.getByText("只显示有资料可复核的方法").scrollIntoViewIfNeeded();
  await run();
  await expect(page.locator("#planetaryCourseResultTitle")).toHaveText("七行星数字幻方 · 土星");
  await expect(page.locator(".kamea tr").last()).toBeInViewport(); // what stood below the form is no anchor
  await expect(page.locator("#planetaryCourseResultSummary")).toContainText("校验通过（幻和值 15，总和 45）");
  // The text matrix and the drawn table must agree. The letters stand for 4 9 2, 3 5 7 and 8 1 6,
  // and the first three must lie ever further to the right.
  for (const cells of [matrix.locator("bdi"), page.locator(".kamea td")]) {
    await expect(cells).toHaveText(["ד", "ט", "ב", "ג", "ה", "ז", "ח", "א", "ו"]);
    const places = await cells.evaluateAll((all) => all.map((cell) => cell.getBoundingClientRect().left));
    expect(places[0]).toBeLessThan(places[1]!);
    expect(places[1]).toBeLessThan(places[2]!);
  }

  // Another method hides the earlier result and the options that belong to the earlier method.
  await method.selectOption("幻方构造步骤");
  await expect(page.locator("#planetaryCourseResult")).toBeHidden();
  await expect(page.getByLabel("数字显示")).toBeHidden();
  await page.getByLabel("显示步骤").fill("4");
  await page.getByLabel("显示步骤").press("Enter");
  // Each number goes one down and one right, wrapping at the edges: 1 at row 3, column 2, then 2
  // at row 1, column 3, then 3 at row 2, column 1. The next cell is taken by 1, so 4 goes directly
  // above 3.
  expect(await matrix.textContent()).toBe("第 4/9 步 · 王后步\n\n4  ·  2\n3  ·  ·\n·  1  ·");

  await method.selectOption("希伯来名称路径");
  await page.getByLabel("希伯来拼写").fill("אגיאל");
  // The comma and the 3 are full-width signs, as a Chinese keyboard types them, and must be read
  // like the plain ones.
  await page.getByLabel("或直接输入数值").fill("1，３");
  await run();
  await expect(status).toHaveText("希伯来拼写与数值序列只能填写一种");
  await expect(page.locator("#planetaryCourseResult")).toBeHidden();
  await page.getByLabel("希伯来拼写").fill("");
  await run();
  // A place is row and column: in Saturn's square 1 stands in row 3, column 2.
  await expect(matrix).toContainText("路径：1→(3,2)  3→(2,1)");
  await page.getByLabel("或直接输入数值").fill("");
  await page.getByLabel("希伯来拼写").fill("אגיאל");
  await run();
  // The letters count 1, 3, 10, 1 and 30, which reduce to 1, 3, 1, 1, 3. The fourth point falls on
  // the same cell as the third and is reported as a repeated stop.
  await expect(matrix).toContainText("路径：1→(3,2)  3→(2,1)  1→(3,2)  1→(3,2)  3→(2,1)");
  await expect(matrix).toContainText("重复停驻：第4点");

  // Waiting starts before the click, or a quick download could be missed.
  const saving = page.waitForEvent("download");
  await page.getByRole("button", { name: "下载 JSON" }).click();
  const file = await saving;
  expect(file.suggestedFilename()).toMatch(/^planetary-course-hebrew-name-sigil-\d{13}\.json$/);
  const saved = readFileSync(await file.path(), "utf8");
  expect(saved).toBe(await page.locator("#planetaryCourseAudit").textContent());
  expect(JSON.parse(saved).trace.reducedValues).toEqual([1, 3, 1, 1, 3]);
});

test("on a phone every planet's square turns at a touch, and all numbers of the largest are within it", async ({
  visit,
}) => {
  const page = await visit("/", { size: PHONE, session: INSIDE, routes: NO_MODELS });
  const panel = await openModule(page, "灵性探究", "幻方工具");
  // The sum 175 and the centre 25 belong to the 7×7 square: 7 × (49 + 1) / 2 = 175.
  await expect(panel.locator("dl")).toContainText("幻和 175");
  await expect(panel.locator(".is-centre")).toHaveText("25");
  await panel.getByLabel("行星幻方").selectOption("土星");
  await panel.getByLabel("方向变换").selectOption("顺时针 90°");
  // Turned clockwise, the first column read from the bottom, 8 3 4, becomes the first row.
  await expect(panel.locator("td")).toHaveText(["8", "3", "4", "1", "5", "9", "6", "7", "2"]);
  await expect(panel.locator("dl")).toContainText("校验 行 / 列 / 对角线一致 ✓");
  await expect(panel.locator("#sqBadge")).toHaveText("3×3");

  await panel.getByLabel("行星幻方").selectOption("月亮");
  await expect(panel.locator("td")).toHaveCount(81);
  // Counts the numbers that don't fit. A range measures the text itself and not its cell; the
  // width must leave eight pixels of the cell free, and the height must reach 16 pixels, so
  // shrinking the text is no way out.
  const tooWide = await panel.locator("td").evaluateAll(
    (cells) =>
      cells.filter((cell) => {
        const text = document.createRange();
        text.selectNodeContents(cell);
        const { width, height } = text.getBoundingClientRect();
        return height < 16 || width > cell.clientWidth - 8;
      }).length,
  );
  expect(tooWide).toBe(0);
});
