/*
 * Checks the cycle panel and its map from three sides: what a person sees in the engine page, what
 * VPL_ENGINE answers when asked directly, and how the map behaves under a finger. The tests of the
 * panel switch people and wait for the status line to name the new one before they read map and
 * facts. The phone test scrolls to the top before it touches the map, because the helpers at the
 * end work in coordinates of the visible screen.
 */
import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import { themeOf } from "../../src/core/astro-map/themes.ts";
import type { profileOperations } from "../../src/pages/engine/frame/profiles/operations.ts";
import type { engine } from "../../src/pages/engine/interface.ts";
import { expect, INSIDE, PHONE, person, saved, test } from "./kit.ts";

/**
 * The object lives in the browser, so the name can be used inside page.evaluate callbacks and
 * nowhere else here.
 */
declare const VPL_ENGINE: typeof engine;

const lin = person("1", { savedAt: 2 });
const zhou = person("2", {
  name: "周",
  birthDate: "1990-06-15",
  birthTime: "08:30",
  cityId: "1101",
  observationCityId: "1101",
});
const AT = "2026-03-10T20:00:00+08:00";
/**
 * The order counts: answers to parallel requests are compared with this list position by position.
 */
const THEMES = ["all", "glory", "home", "trials", "romance", "intellect", "courage", "mentors"];

/**
 * Each click uncovers the target of the next: the cover, the tab, then the fold.
 */
async function openCycles(page: Page) {
  await page.getByRole("button", { name: "进入Tessaron" }).click();
  await page.locator('.category-tab[data-panel="guidancePanel"]').click();
  await page.locator("#cycleFeatureFold > summary").click();
}

/** As the list of saved people does it. */
const activate = (page: Page, id: string) =>
  page.evaluate((id) => (window as never as typeof profileOperations).activateSavedProfile(id), id);

/**
 * The d attributes serve as the map's fingerprint. evaluateAll doesn't wait for elements to
 * appear, so callers first wait for the status line to report that the person is done.
 */
const paths = (page: Page) =>
  page.locator(".cycle-map-line").evaluateAll((all) => all.map((path) => path.getAttribute("d")));

test("the panel and its map are one person's, and go over to the next as a whole", async ({ visit }) => {
  const page = await visit("/engine/", { at: AT, storage: saved(lin, zhou) });
  await openCycles(page);
  const status = page.locator("#cycleStatus");
  await expect(status).toContainText("林听澜 · 已完成");
  // Born on 2000-01-24, this person is 26 at the fixed date. The houses go round every twelve
  // years: 26 = 2 × 12 + 2, and as age 0 is house 1, the remainder 2 means house 3.
  await expect(page.locator("#cycleProfectionAge")).toHaveText("26 岁 · 第 3 宫");
  await expect(page.locator("#cycleCurrentFacts dt")).toHaveCount(7);
  const before = await paths(page);
  expect(before).toHaveLength(28);
  await page.locator('[data-map-theme="romance"]').click();
  await expect(page.locator("path.is-focus")).toHaveCount(8);
  // 8 in focus and 20 muted make up the 28 lines: a theme dims the others but takes none away.
  await expect(page.locator("path.is-muted")).toHaveCount(20);
  await expect(page.locator("#cycleCityRanking strong").nth(1)).toHaveText(/(地区|自治州)$/);
  await expect(page.locator("#cycleCityRanking strong").nth(3)).toHaveText("蒙古国");
  // No lowercase Latin letter may stand in the sentence, so an untranslated key such as "romance"
  // would fail, and the character before the last full stop may not be another full stop.
  await expect(page.locator("#cycleRankingDiagnostic")).toHaveText(/^排序依据：按“[^a-z]+[^。]。$/);
  // The switches change what stands in a closed fold: it opens.
  await expect(page.locator(".cycle-fusion-layers")).toBeHidden();
  await page.getByLabel("守护天使方向").uncheck();
  await expect(page.locator(".cycle-fusion-layers")).toBeVisible();
  await expect(page.locator(".cycle-fusion-layers")).not.toContainText("守护对应");

  await activate(page, zhou.id);
  await expect(status).toContainText("周 · 已完成");
  // Nobody has picked a place by hand yet, so the place follows the person's own
  // observationCityId.
  await expect(page.locator("#cycleLocation option:checked")).toHaveText("北京市中心");
  await expect(page.locator("#cycleMapAuditNote")).toContainText("1990-06-15 08:30");
  const after = await paths(page);
  // Lines are compared with their predecessors at the same index. One that kept its shape would
  // still be the former person's and would turn up in this list.
  expect(after.filter((path, index) => path === before[index])).toEqual([]);

  // A place that somebody picked stays, whoever comes next.
  await page.locator("#cycleSettings").click();
  await page.locator("#cycleLocation").selectOption({ label: "日本 · Tokyo" });
  await expect(page.locator("#cyclePlaceName")).toHaveText("日本 · Tokyo");
  await activate(page, lin.id);
  await expect(status).toContainText("林听澜 · 已完成");
  await expect(page.locator("#cyclePlaceName")).toHaveText("日本 · Tokyo");

  // The wait has to begin before the click, or a quick download could be over before anybody
  // listens for it.
  const saving = page.waitForEvent("download");
  await page.getByRole("button", { name: "导出摘要" }).click();
  const file = await saving;
  // The date in the name is the day of the page's clock, which AT sets.
  expect(file.suggestedFilename()).toBe("VESPERLANTIUM-周期地点-2026-03-10.txt");
  const text = readFileSync(await file.path(), "utf8");
  // 32 parts mean 31 CRLF breaks; a bare \n wouldn't split the text here.
  expect(text.split("\r\n")).toHaveLength(32);
  expect(text).toMatch(/^VESPERLANTIUM 周期与地点摘要\r\n档案：林听澜\r\n/);
});

test("without a profile the panel leads to one; what can't be reckoned is said and not passed off", async ({
  visit,
}) => {
  const page = await visit("/engine/", { storage: {}, routes: { "**/foreign-locations.js*": null } });
  await openCycles(page);
  await expect(page.locator("#cycleStatus")).toHaveText("请先在“档案录入与nga”完成一次计算，再打开本页。");
  await expect(page.locator("#cyclePanel").getByRole("button", { name: "档案录入与nga" })).toBeVisible();
  // Asked directly, the engine rejects with a message that tells what to do, and doesn't answer
  // with an empty list.
  await expect(page.evaluate(() => VPL_ENGINE.cycleInsight("life"))).rejects.toThrow("请先在“我的”完成出生档案。");

  // The people are written behind the open page's back, so the next question shows that the engine
  // looks into storage again.
  await page.evaluate(
    (people) => localStorage.setItem("vesperlantium-profiles-v1", people),
    JSON.stringify({ version: 1, profiles: [lin, zhou] }),
  );
  // The order matters: the first person's place is read while the search still works, then the
  // second person is chosen, and only then does the search break. A leftover answer would thus
  // show up as 杭州 under the wrong name. The page must show the error and count as not ready.
  const broken = await page.evaluate(async (id) => {
    const whose = async () => (await VPL_ENGINE.cycleInsight("place")).items[0]?.text;
    const place = await whose();
    const { Astronomy } = window as unknown as { Astronomy: { SearchSunLongitude: unknown } };
    VPL_ENGINE.activateProfile(id);
    const search = Astronomy.SearchSunLongitude;
    Astronomy.SearchSunLongitude = () => {
      throw new Error("星历读不到这一天");
    };
    const failure = await whose().catch((error: Error) => error.message);
    // The library object is shared by the whole page, so the real search is put back once the
    // failure has been caught.
    Astronomy.SearchSunLongitude = search;
    return [
      place,
      failure,
      document.querySelector("#cycleStatus")!.textContent,
      document.querySelector<HTMLElement>("#cyclePanel")!.dataset.ready,
    ];
  }, zhou.id);
  expect(broken).toEqual(["浙江省 · 杭州市中心", "星历读不到这一天", "星历读不到这一天", "false"]);
});

test("eight themes asked for at once get eight answers of their own", async ({ visit }) => {
  const page = await visit("/engine/?engine=1", { storage: saved(lin) });
  // The requests overlap on purpose. If they shared one current theme, several answers would carry
  // the theme that was set last.
  const answers = await page.evaluate(
    (themes) => Promise.all(themes.map((theme) => VPL_ENGINE.cycleCities(theme))),
    THEMES,
  );
  expect(answers.map(({ theme }) => theme)).toEqual(THEMES);
  for (const { theme, items, summary, profile } of answers) {
    // Where themeOf yields no short result, the summary has to invite the reader to pick a theme.
    expect(summary).toContain(themeOf(theme)?.shortResult ?? "先选你最关心的主题");
    // Spreading the string gives the ranks 1 to 5; with the closing line on the order, that makes
    // six items.
    expect(items.map(({ label }) => label)).toEqual([..."12345"].map((rank) => `第 ${rank} 名`).concat("排序依据"));
    expect(items[0]!.text).toMatch(/^01\n.+\n.+。\n距这条线约 /);
    expect(profile?.name).toBe("林听澜");
  }
  // Each answer's texts are joined into one string. Two themes with the same texts would leave
  // fewer than eight members in the set.
  expect(new Set(answers.map(({ items }) => items.map(({ text }) => text).join())).size).toBe(THEMES.length);
  const sections = await page.evaluate(async () => {
    const asked = ["advice", "life", "place", "map", "cities", "reading", "season"];
    const found = await Promise.all(asked.map((section) => VPL_ENGINE.cycleInsight(section)));
    return found.map(({ section, items }) => `${section} ${items.length}`);
  });
  // "season" is answered as "advice", with the same 11 items: a section that isn't known falls
  // back and doesn't fail.
  expect(sections).toEqual(["advice 11", "life 6", "place 9", "map 2", "cities 6", "reading 3", "advice 11"]);
});

test.describe("on a phone", () => {
  test.use({ hasTouch: true, isMobile: true, viewport: PHONE });

  test("a finger picks a line and moves the map, and the page scrolls under it", async ({ visit }) => {
    const page = await visit("/", { storage: saved(lin), session: INSIDE });
    await page.getByRole("button", { name: "功能", exact: true }).tap();
    await page.locator('[data-module="cyclePanel"]').tap();
    await page.getByRole("tab", { name: "迁移占星地图" }).tap();
    const card = page.locator("#mapLineDetail");
    await expect(card).toContainText("选择一条线路");
    await page.locator("#mapFxLegend").getByRole("button", { name: "ASC" }).nth(3).click();
    await expect(card.locator("h2")).toHaveText("金星 ASC");
    await page.getByRole("button", { name: "全部线路" }).first().tap();
    // spotOn gives viewport coordinates, which hold for the tap only as long as nothing scrolls in
    // between.
    await page.evaluate(() => scrollTo(0, 0));
    await page.touchscreen.tap(...(await spotOn(page, "金星 ASC")));
    await expect(card.locator("h2")).toHaveText("金星 ASC");
    await expect(card.locator("li")).toHaveCount(5);

    await page.locator("#cycleContent").getByRole("button", { name: "感情" }).tap();
    await expect(page.locator("#mapTexts")).toContainText("感情：更容易碰到喜欢的人");
    await expect(page.locator("#mapCardsHost article").first()).toContainText(/^(感情|安居) · /);
    await expect(page.locator("[data-map-theme].is-active")).toHaveText(/感情/);
    // A change of theme redraws the texts but must leave the picked line alone.
    await expect(card.locator("h2")).toHaveText("金星 ASC");

    await page.evaluate(() => scrollTo(0, 0));
    // The first number is the map's own sideways scroll, the second the page's scroll downwards.
    const scrolled = () => page.evaluate(() => [document.querySelector("#mapSvgHost")!.scrollLeft, scrollY] as const);
    const [left] = await scrolled();
    await drag(page, [100, 300], [260, 300]);
    // The finger goes 160 pixels to the right and the content follows, so scrollLeft falls. The
    // browser may use up the first pixels in recognising the gesture, hence 100 and not 160.
    expect((await scrolled())[0]).toBeLessThan(left - 100);
    await drag(page, [200, 330], [200, 180]);
    expect((await scrolled())[1]).toBeGreaterThan(100);
  });
});

/** A point of the screen where the line can be touched. */
function spotOn(page: Page, label: string) {
  // Walks along the path in steps of 5 SVG units and turns each point into screen pixels with the
  // path's own matrix. The first point well inside the map wins.
  return page.locator(`[data-label="${label}"].cycle-map-line`).evaluate((line: SVGPathElement): [number, number] => {
    const view = document.querySelector("#mapSvgHost")!.getBoundingClientRect();
    for (let length = 0; length < line.getTotalLength(); length += 5) {
      const { x, y } = line.getPointAtLength(length).matrixTransform(line.getScreenCTM()!);
      // The margins keep the finger off the rim of the map, where something else might take the
      // tap; a line with no such point ends in the error below.
      if (x > 40 && x < view.right - 40 && y > view.top + 60 && y < view.bottom - 60) return [x, y];
    }
    throw new Error("the line is out of sight");
  });
}

async function drag(page: Page, [x, y]: [number, number], [toX, toY]: [number, number]) {
  // Playwright's touchscreen can tap but not drag, so the touches go through the DevTools
  // protocol, which ties this helper to Chromium.
  const touch = await page.context().newCDPSession(page);
  // Gives the point after a share of the way: from x 100 to 260, a share of 0.5 is 180.
  const at = (share: number) => [{ x: x + (toX - x) * share, y: y + (toY - y) * share }];
  await touch.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: at(0) });
  // Ten small moves let the browser see a scroll gesture and not a single jump.
  for (let step = 1; step <= 10; step += 1) {
    await touch.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints: at(step / 10) });
  }
  await touch.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
}
