/*
 * Follows the tree of life module through its two sources, a Hebrew name and a birth chart, and
 * through the ways to reach a badge: click, Tab and the list of rows. Badge, heading and list
 * share one focus, so a choice in one must show in the others. The second test holds the engine's
 * answer back to see which source wins when a name is typed first, and the last one moves a paused
 * clock to follow the lighting of the badges step by step.
 */
import { answer, expect, INSIDE, LATER, NO_MODELS, openModule, PHONE, person, saved, test } from "./kit.ts";

const TAB = "生命之树源质共振";

test("finger and keyboard reach all ten badges, and each tells of itself", async ({ visit }) => {
  const page = await visit("/", { size: PHONE, session: INSIDE, routes: NO_MODELS });
  const panel = await openModule(page, "灵性探究", TAB);
  await expect(panel.locator("#treeSummary")).toContainText("Yesod 78% · Hod 67%");
  await expect(panel.locator("#treeSummary")).toContainText("Malkuth 37% · Binah 38%");
  const heading = panel.locator("#treeFocus h3");
  await expect(heading).toContainText("Yesod · 基础");
  await expect(panel.locator("#treeFourWorlds")).toContainText("原型界 101 · 创造界");

  const badges = panel.locator("#treeNodes button");
  // The first word of the label is the badge's name; the rest of the label is cut off.
  const names = await badges.evaluateAll((all) => all.map((badge) => badge.getAttribute("aria-label")!.split(" ")[0]!));
  expect(names).toHaveLength(10);
  for (const [index, name] of names.entries()) {
    await badges.nth(index).click();
    await expect(heading).toContainText(name);
    // The locator must match a single element, so this also fails if the previous badge stays
    // pressed.
    await expect(panel.locator("#treeNodes [aria-pressed=true]")).toHaveAccessibleName(new RegExp(`^${name} `));
  }
  // From here on nothing is clicked: receiving the focus is enough to change the heading, and each
  // Tab goes to the next badge in the same order.
  await badges.first().focus();
  for (const name of names) {
    await expect(heading).toContainText(name);
    await page.keyboard.press("Tab");
  }

  await panel.locator("[data-sephirah-row=malkuth]").click();
  await expect(heading).toContainText("Malkuth");
  expect((await panel.locator("#treeFocus").boundingBox())!.y).toBeGreaterThan(56); // its first line, below the bar

  const field = panel.getByLabel("希伯来名字（辅音）");
  // Latin letters have no value here, so the four worlds must be emptied and not keep the figures
  // of the earlier name.
  await field.fill("Anna");
  await field.press("Enter");
  await expect(panel.locator("#treeFourWorlds")).toBeEmpty();
  // A blank name isn't calculated at all and gets a message.
  await field.fill(" ");
  await field.press("Enter");
  await expect(page.locator(".toast")).toHaveText("请输入希伯来名字");
});

test("the latest profile's chart is shown, unless somebody has entered a name meanwhile", async ({ visit }) => {
  const people = saved(person("b", { name: "周亦航", birthDate: "1999-10-05", savedAt: 2 }), person("a"));
  const page = await visit("/", { session: INSIDE, routes: NO_MODELS, storage: people });
  const panel = await openModule(page, "灵性探究", TAB);
  await expect(panel.locator("#treeModeBadge")).toHaveText("本命盘实算 · 周亦航");
  await expect(panel.locator("#treeFourWorlds")).toBeEmpty();
  await panel.locator("[data-sephirah-row=malkuth]").scrollIntoViewIfNeeded();
  // Both boxes are measured after the last row has been scrolled into view, since their distance
  // depends on the scroll position.
  const [figure, list] = [
    await panel.locator("#treeCanvas").boundingBox(),
    await panel.locator("#treeList").boundingBox(),
  ];
  expect(figure!.y + figure!.height).toBeLessThan(list!.y); // the figure goes along, but not into the list
  // Takes a real answer from the engine, to be handed to the second visit when the test chooses.
  const chart = await page.evaluate(async () => {
    const bridge = (window as unknown as { VPL_ENGINE_BRIDGE: { restoreProfiles(): Promise<unknown> } })
      .VPL_ENGINE_BRIDGE;
    return bridge.restoreProfiles();
  });

  const slow = await visit("/", { session: INSIDE, routes: NO_MODELS, engine: { restoreProfiles: LATER } });
  const late = await openModule(slow, "灵性探究", TAB);
  // The name is entered while restoreProfiles is still open, so the chart arrives second.
  await late.getByLabel("希伯来名字（辅音）").fill("דוד");
  await answer(slow, 0, chart);
  const byChart = late.getByRole("button", { name: "本命盘实算" });
  // The enabled button shows that the chart has arrived. The checks below are worth something only
  // after that: before it, the name would be on display anyway.
  await expect(byChart).toBeEnabled();
  // The letters count 4 + 6 + 4 = 14.
  await expect(late.locator("#treeFocus")).toContainText("希伯来辅音总数 14 ");
  await expect(late.locator("#treeModeBadge")).toHaveText("姓名数值代理");
  await byChart.click();
  await expect(late.locator("#treeModeBadge")).toHaveText("本命盘实算 · 周亦航");
  await late.getByRole("button", { name: "姓名代理" }).click();
  // Going to the chart and back must not lose the name.
  await expect(late.getByLabel("希伯来名字（辅音）")).toHaveValue("דוד");
  // The picture's edge lies over the row of tabs.
  await slow.getByRole("tab", { name: "幻方工具" }).click();
  await expect(late.locator(".tree")).toHaveCount(0);
});

test.describe("with motion", () => {
  test.use({ contextOptions: { reducedMotion: "no-preference" } });

  test("the badges light up in turn, and begin anew when the page is built anew", async ({ visit }) => {
    const page = await visit("/", { session: INSIDE, routes: NO_MODELS, engine: {}, at: "2026-12-25T20:00:00+08:00" });
    const panel = await openModule(page, "灵性探究", TAB);
    await expect(panel.locator(".is-inview")).toBeVisible();
    // From now on time passes only through runFor, so the steps can't run ahead of the checks.
    await page.clock.pauseAt("2026-12-25T20:01:00+08:00");
    // Choosing the open tab again builds the page anew, and the sequence must restart with it.
    await page.getByRole("tab", { name: TAB }).evaluate((tab: HTMLElement) => tab.click());
    await expect(panel.locator(".is-inview")).toBeVisible();
    // The pauses add up: keter is lit after 900 milliseconds, chokmah after 1750 and binah after
    // 3500. One badge is lit at a time, or the locator would match several.
    for (const [pause, badge] of [
      [900, "keter"],
      [850, "chokmah"],
      [1750, "binah"],
    ] as const) {
      await page.clock.runFor(pause);
      await expect(panel.locator(".is-lit")).toHaveAttribute("data-sephirah", badge);
    }
  });
});
