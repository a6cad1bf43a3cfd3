/*
 * Compares what the engine page shows with what it hands to other scripts: the drawn wheel, the
 * sigil, the guardian sections, the comparison of two people and the global functions. Three
 * sample people are stored in different combinations, depending on whether a test needs one chart,
 * a switch or a pair. Many checks run inside the page through `VPL_ENGINE` and bring back plain
 * data for the assertions.
 */
import type { Page } from "@playwright/test";
import type { EngineInterface } from "../../src/contract/engine.ts";
import type { archangelOperations } from "../../src/pages/engine/archangels/section.ts";
import type { compareOperations } from "../../src/pages/engine/compare/section.ts";
import type { frameOperations } from "../../src/pages/engine/frame/start/operations.ts";
import { expect, person, saved, test } from "./kit.ts";

declare const VPL_ENGINE: EngineInterface;

const gu = person("00000003", { name: "顾南音", birthDate: "1989-11-12", birthTime: "21:05", savedAt: 3 });
/**
 * The name contains markup. It has to come back unchanged as data and appear on the page as
 * literal text.
 */
const zhou = person("00000002", { name: "<i>周</i>", birthDate: "1996-08-05", birthTime: "11:20", savedAt: 2 });
const lin = person("00000001");

async function openFold(page: Page, title: string) {
  await page.locator(".feature-fold > summary", { hasText: title }).click();
}

test("the wheel runs clockwise from the top and marks the Sun", async ({ visit }) => {
  const page = await visit("/engine/", { storage: saved(lin) });
  const [ring, within] = await page.evaluate(() => {
    const canvas = document.querySelector<HTMLCanvasElement>("#chartCanvas")!;
    // Longitude 0 is turned to -90°, the top of the circle. As y grows downwards on a canvas,
    // larger angles run clockwise: longitude 90 lies on the right, and this Sun at about 303° ends
    // up on the upper left.
    const angle = ((VPL_ENGINE.currentProfile()!.chart.sun!.longitude - 90) * Math.PI) / 180;
    const pixel = (aside: number) => {
      // Gives a point about 128 pixels from the centre at (310, 310). `aside` moves it at a right
      // angle to the radius, so 0 hits the middle of the mark and 7 its ring.
      const distance = 204.6 * 0.625;
      const x = 310 + distance * Math.cos(angle) - aside * Math.sin(angle);
      const y = 310 + distance * Math.sin(angle) + aside * Math.cos(angle);
      // Drops the fourth value, the opacity, and keeps red, green and blue.
      return [...canvas.getContext("2d")!.getImageData(Math.floor(x), Math.floor(y), 1, 1).data.slice(0, 3)];
    };
    return [pixel(7), pixel(0)];
  });
  expect([ring, within]).toEqual([
    [0xd6, 0xad, 0x55],
    [5, 5, 5],
  ]);
  await expect(page.locator("#pointGrid")).toContainText(
    /太阳水瓶座 3°09′核心意志.*福点.*夜盘公式出生前朔望点.*出生前满月/,
  );
  await expect(page.locator("#chartAuditGrid > *")).toHaveCount(12);
  await expect(page.locator("#chartAuditGrid")).toContainText("Asia/Shanghai · UTC+08:00");
});

test.describe("with motion", () => {
  // Sets the motion preference for this group, since the test measures how the drawing proceeds
  // over time.
  test.use({ contextOptions: { reducedMotion: "no-preference" } });

  test("the sigil draws itself once, and counts letters and places", async ({ visit }) => {
    const page = await visit("/engine/", { storage: saved(gu), at: "2026-12-25T20:00:00+08:00", still: true });
    const status = page.locator("#sigilStatus");
    await page.clock.runFor(2000);
    // A new start begins from nothing and ends the drawing that was under way.
    await page.locator("#replaySigil").dispatchEvent("click");
    // Counted from the first start, 4400 ms have now passed, but only 2400 since the restart. The
    // drawing ends between 2400 and 2600 ms, so the status tells which start counts.
    await page.clock.runFor(2400);
    await expect(status).toHaveText("正在按字母次序绘制…");
    await page.clock.runFor(200);
    // QNAKQ and EL: two letters come twice
    await expect(status).toHaveText("轨迹完成 · 7 个编号节点 · 5 个落点");
    await expect(page.locator("#sigilStage")).toHaveClass("sigil-stage is-complete");
    await expect(page.locator(".sigil-marker")).toHaveCount(5);
    // Seven nodes on five places: the two places used twice carry the larger circles.
    await expect(page.locator('.sigil-marker[r="24"]')).toHaveCount(2);
  });
});

test("the shell gets the guardian sections as finished markup", async ({ visit }) => {
  const page = await visit("/engine/?engine=1", { storage: saved(zhou, lin) });
  const view = await page.evaluate(() => VPL_ENGINE.guardianModule());
  expect(view.profile).toMatchObject({
    name: "<i>周</i>",
    cityId: "3301",
    observationCityId: "3301",
    dayNight: "日盘",
  });
  expect(view.profiles.map(({ name, active }) => [name, active])).toEqual([
    ["<i>周</i>", true],
    ["林听澜", false],
  ]);
  const { guardian, resonance, sigil, archangel } = view.sections;
  expect(guardian).toMatch(/^<section class="panel" id="guardianSection">/);
  expect(guardian).toContain(`${view.guardian!.k11.toUpperCase()}EL`);
  expect(resonance).toMatch(/data-strength="\d+" data-coverage="(complete|limited)"/);
  expect(sigil).toContain("is-drawing");
  expect(sigil).toContain('src="./assets/rose-cross-numbered-gold.png?v=');
  expect(archangel).toMatch(/src="\.\/assets\/archangel-[a-z]+\.png\?v=/);
  expect([view.resonanceError, view.archangelError]).toEqual(["", ""]);

  const crippled = await page.evaluate(() => {
    const { chart } = (
      window as unknown as { VesperAppContext: { getCurrentRecord(): { chart: object } } }
    ).VesperAppContext.getCurrentRecord();
    // Changes the page's own record, not a copy, so the next call works with a chart that has no
    // ascendant and no planets.
    Object.assign(chart, { ascendant: undefined, planets: {} });
    return VPL_ENGINE.guardianModule();
  });
  expect(crippled.resonanceError).toBe("缺少有效上升点");
  expect([crippled.sections.resonance, crippled.sections.archangel]).toEqual(["", ""]);
  // The sigil still appears without chart data, while the two sections that depend on it come back
  // empty.
  expect(crippled.sections.sigil).toContain("sigil-sequence-step");
});

test("without a profile the guardian view is empty", async ({ visit }) => {
  const page = await visit("/engine/?engine=1");
  expect(await page.evaluate(() => VPL_ENGINE.guardianModule())).toEqual({ profile: null, profiles: [], sections: {} });
});

test("two saved people are compared, in the page and through the interface", async ({ visit }) => {
  const page = await visit("/engine/", { storage: saved(gu, zhou, lin) });
  await page.getByRole("button", { name: "进入Tessaron" }).click();
  await page.locator('.category-tab[data-panel="guidancePanel"]').click();
  await openFold(page, "双人星盘适配");
  const [first, second] = [page.getByLabel("第一份档案"), page.getByLabel("第二份档案")];
  await expect(first).toHaveValue(gu.id);
  await expect(second).toHaveValue(zhou.id);
  const compare = page.getByRole("button", { name: "开始比对" });
  const status = page.locator("#compatibilityStatus");
  // The page refuses the same person twice; the interface, further down, accepts one id for both
  // sides.
  await second.selectOption(gu.id);
  await compare.click();
  await expect(status).toHaveText("请选择两份不同的本机档案。");
  await second.selectOption(zhou.id);
  await compare.click();
  await expect(status).toHaveText("比对完成。");
  await expect(page.locator("#compatibilityPair")).toHaveText("顾南音 × <i>周</i>");
  await expect(page.locator("#compatibilityPercent")).toHaveText(/^\d\d%$/);
  await expect(page.locator("#compatibilityBreakdown meter")).toHaveCount(7);

  const exact = await page.evaluate((id) => {
    const { pairs } = VPL_ENGINE.relationship(id, id);
    // Keeps the exact conjunctions and turns their index into a row number counted from 1; an
    // empty array drops the row.
    return pairs.flatMap(({ aspect, orb }, row) => (aspect === "合相" && orb === 0 ? [row + 1] : []));
  }, lin.id);
  // Compared with themselves, a person's equal points coincide with no distance at all, which
  // fixes the rows where such pairs stand.
  expect(exact).toEqual([1, 6, 11, 13, 18, 24]);
  // An error thrown in the page rejects the `evaluate` call, so the message can be checked here.
  await expect(page.evaluate((id) => VPL_ENGINE.relationship(id, "profile-nobody"), lin.id)).rejects.toThrow(
    "请选择两份已保存档案",
  );
});

test("other scripts read a person's chart and turn the pages by name", async ({ visit }) => {
  const page = await visit("/engine/", { storage: saved(lin) });
  const found = await page.evaluate(() => {
    // The cast is for the type checker only; the functions must really exist as globals of the
    // page.
    const engine = window as never as typeof frameOperations & typeof archangelOperations & typeof compareOperations;
    const record = engine.recordFromSavedProfile(engine.readSavedProfiles()[0]);
    engine.showPanel("cyclePanel");
    const { guardianType } = engine.compareRecords(record, record);
    // Asked after `showPanel`, so the answer reflects the turn: `cyclePanel` is expected to be
    // reported as `guidancePanel`.
    return [guardianType, engine.scoreArchangels(record.chart).length, engine.preferredPanel()];
  });
  expect(found).toEqual(["同频守望型", 7, "guidancePanel"]);
});
