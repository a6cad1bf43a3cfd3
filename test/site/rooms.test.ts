/*
 * Works through rooms of the site in a real browser: the guardian's intro, the instruments, update
 * news, breathing, the volumes, the legacy runner, the palm test's frame and a ritual document.
 * Apart from the ritual document, each test starts with visit and the INSIDE session, then acts by
 * click, key or mouse and reads what the page shows. Where timing matters, page.clock is moved by
 * hand, so a minute passes without a real wait. Fake viewer and desktop objects are put on window
 * before visit, and network answers are replaced through routes.
 */
import type { Page } from "@playwright/test";
import { RITUAL_FRAME_CSS, RITUAL_FRAME_JS } from "../../src/pages/shell/rituals/frame-style.ts";
import { expect, INSIDE, PHONE, test } from "./kit.ts";

/**
 * Goes through the hub tab first, because the module's entry is looked for there. The id is the
 * data-module value, not the title on screen.
 */
async function openModule(page: Page, id: string) {
  await page.locator('.nav__item[data-tab="hub"]').click();
  await page.locator(`[data-module="${id}"]`).click();
}

test.describe("the guardian's intro", () => {
  // The browser reports no wish for reduced motion in either test, so in the second one only the
  // stored preference can keep the intro away.
  test.use({ contextOptions: { reducedMotion: "no-preference" } });
  const overlay = "#guardianIntro";

  test("plays its four phases, ends by itself, and plays again on the next press", async ({ visit }) => {
    const page = await visit("/", {
      session: INSIDE,
      engine: {},
      at: "2026-12-25T20:00:00+08:00",
      still: true,
      size: PHONE,
    });
    await page.clock.fastForward(2000);
    await openModule(page, "guardianPanel");
    // Each wait counts from the row before, so the looks fall at about 100, 2400, 3900 and 5400 ms
    // after the press. A changed phase length shifts all later rows.
    for (const [wait, phase, title] of [
      [100, "converge", "你的守护者，正在靠近"],
      [2300, "reveal", "光，正在为你聚拢"],
      [1500, "embrace", "让这束光，先替你挡一会儿风"],
      [1500, "exit", "愿温柔与勇气，与你同在。"],
    ] as const) {
      await pass(page, wait);
      await expect(page.locator(overlay)).toHaveAttribute("data-phase", phase);
      await expect(page.locator("#guardianIntroTitle")).toHaveText(title);
      // The canvas is read in this phase alone. The count shows that something was really drawn,
      // which the attribute and the title cannot tell.
      if (phase === "embrace") expect(await litPixels(page)).toBeGreaterThan(1000);
    }
    await page.clock.runFor(500);
    await expect(page.getByRole("main")).toBeFocused();

    // The next one begins while the last still fades, and writes into its own overlay.
    await page.evaluate(() => document.querySelector<HTMLElement>('[data-action="module-back"]')!.click());
    // A click made inside the page skips Playwright's check that nothing covers the element, so
    // the fading overlay can neither block nor delay it.
    await page.evaluate(() => document.querySelector<HTMLElement>('[data-module="guardianPanel"]')!.click());
    await expect(page.locator(overlay)).toHaveCount(2);
    await pass(page, 2400);
    // A locator that matches two elements fails here, so this line also shows that the first
    // overlay is gone by now and that the phase belongs to the second.
    await expect(page.locator(overlay)).toHaveAttribute("data-phase", "reveal");
    await expect(page.locator("#guardianIntroTitle")).toHaveText("光，正在为你聚拢");
    // Enter cuts the intro short in its reveal phase. After the fade, both the overlay and the
    // scroll lock class on body must be gone, or the page would stay blocked.
    await page.keyboard.press("Enter");
    await page.clock.runFor(500);
    await expect(page.locator(overlay)).toHaveCount(0);
    await expect(page.locator("body")).not.toHaveClass(/is-intro-lock/);
    await expect(page.getByRole("heading", { level: 1, name: "守护天使计算" })).toBeVisible();
  });

  test("stays away when the person asked for stillness", async ({ visit }) => {
    const page = await visit("/", { session: INSIDE, engine: {}, storage: { "kesh.prefs.v1": { motion: false } } });
    await openModule(page, "guardianPanel");
    await expect(page.getByRole("heading", { level: 1, name: "守护天使计算" })).toBeVisible();
    // Read only after the module's heading is visible. Before that, a count of zero would merely
    // mean that nothing had opened yet.
    await expect(page.locator(overlay)).toHaveCount(0);
  });

  /** Jumps ahead, and lets a few frames be drawn there. */
  async function pass(page: Page, ms: number) {
    // fastForward fires each due timer at most once, so the frames in between are not drawn one by
    // one, while runFor fires them all. A wait of 2300 becomes a jump of 2250 and 50 ms of real
    // frames. A wait below 50 would give a negative jump.
    await page.clock.fastForward(ms - 50);
    await page.clock.runFor(50);
  }

  const litPixels = (page: Page) =>
    page.locator("#guardianIntroAngelCanvas").evaluate((canvas: HTMLCanvasElement) => {
      // Reads the whole canvas as a flat run of bytes, four to a pixel in the order red, green,
      // blue, alpha.
      const { data } = canvas.getContext("2d")!.getImageData(0, 0, canvas.width, canvas.height);
      // Index 3, 7, 11 and so on hold alpha, so each pixel is counted once, and only when its
      // alpha is above 60 of 255. Faint haze therefore does not count as light.
      return data.filter((value, index) => index % 4 === 3 && value > 60).length;
    });
});

test("the instruments go round, and a model that fails leaves the ways on", async ({ visit, page }) => {
  // The viewer as it is when no model can be read: its notice takes the place of all that the stage held.
  await page.addInitScript(() => {
    const mount = (stage: Element) => {
      // Setting textContent removes all children of the stage, so any control kept inside it would
      // vanish here. The buttons for going on must live outside.
      stage.textContent = "3D 模型载入失败";
    };
    // Init scripts run before the page's own scripts, so this must be registered before visit for
    // the page to find the viewer in place.
    Object.assign(window, { VPL_BOOK3D: { mount, unmount() {} } });
  });
  await visit("/", { session: INSIDE, engine: {}, routes: { "**/book3d.mjs*": null } });
  await openModule(page, "instrumentsPanel");
  const name = page.locator(".inst-head h2");
  await expect(name).toHaveText("所罗门权杖");
  await expect(page.getByText("3D 模型载入失败")).toBeVisible();
  // Going back from the first instrument wraps to the last, 14 of 14, and going on from there
  // returns to the first. One way is tried by key, the other by click.
  await page.getByRole("button", { name: "上一件" }).press("Enter");
  await expect(name).toHaveText("仪式台");
  await expect(page.getByText("14 / 14 · 3D 建模")).toBeVisible();
  await page.getByRole("button", { name: "下一件" }).click();
  await expect(name).toHaveText("所罗门权杖");
  await page.getByRole("tab", { name: "古典魔法腰带" }).click();
  // An instrument without a model of its own is still shown by a picture, with a text saying so.
  await expect(page.getByRole("img", { name: "古典魔法腰带 正确写法" })).toBeVisible();
  await expect(page.getByText("原站未提供独立建模")).toBeVisible();
});

test("news of a version is quiet until it is opened, and promises no download that does not exist", async ({
  visit,
}) => {
  // There is no downloadUrl here, on which the missing download button below depends. The note
  // carries tags that must appear as plain letters, and mandatory adds the words in brackets to
  // the status.
  const manifest = { latestVersion: "3.1.0", notes: ["<b>新</b>"], mandatory: true };
  const page = await visit("/", { session: INSIDE, engine: {}, routes: { "**/assets/update.json*": manifest } });
  await expect(page.locator("#toastRoot")).not.toContainText("3.1.0");
  await page.getByRole("button", { name: "软件更新 · 发现新版本 v3.1.0" }).click();
  const dialog = page.getByRole("dialog");
  await expect(dialog.getByRole("status")).toHaveText("发现新版本 v3.1.0（重要更新）");
  await expect(dialog.getByText("<b>新</b>")).toBeVisible();
  await expect(dialog.getByText("清单未提供 downloadUrl：不会伪造下载地址或安装包。")).toBeVisible();
  await expect(dialog.getByRole("button", { name: "打开下载页" })).toHaveCount(0);

  // From here the same address answers with 500. The failed check must report itself and still
  // leave the version found earlier in the status.
  await page.unroute("**/assets/update.json*");
  await page.route("**/assets/update.json*", (route) => route.fulfill({ status: 500 }));
  await dialog.getByRole("button", { name: "检查更新" }).click();
  await expect(page.getByText("检查更新失败，请稍后再试")).toBeVisible();
  await expect(dialog.getByRole("status")).toHaveText("发现新版本 v3.1.0（重要更新）");
});

test("a restart that the desktop refuses says why", async ({ visit, page }) => {
  await page.addInitScript(() => {
    Object.assign(window, {
      VPL_DESKTOP_UPDATE: {
        // check and install return plain objects while relaunch returns a rejected promise, so the
        // page has to handle both kinds of answer. After needsRestart it offers the restart
        // button, and the rejection's message must reach the notice.
        check: () => ({ latestVersion: "9.0.0" }),
        install: () => ({ ok: true, needsRestart: true }),
        relaunch: () => Promise.reject(new Error("还有窗口没有保存")),
      },
    });
  });
  await visit("/", { session: INSIDE, engine: {} });
  await page.getByRole("button", { name: "软件更新 · 发现新版本 v9.0.0" }).click();
  await page.getByRole("button", { name: "安装并重启" }).click();
  await page.getByRole("button", { name: "重新启动" }).click();
  await expect(page.getByText("重启入口不可用：还有窗口没有保存")).toBeVisible();
});

test("a breathing exercise starts anew, runs out, and gives the page back", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: {}, at: "2026-12-25T20:00:00+08:00", still: true });
  await page.clock.runFor(3000);
  await page.evaluate(() => {
    // The button is added after the page was built, so its data-action alone must be enough to
    // open the exercise.
    document.querySelector("#page")!.insertAdjacentHTML("afterbegin", `<button data-action="breathe">呼吸</button>`);
  });
  await page.getByRole("button", { name: "呼吸" }).click();
  await page.getByRole("button", { name: "3 分钟" }).click();
  // In the 4-2-6 rhythm the third phase begins at 4 + 2 = 6 seconds, so 7 seconds lies one second
  // into breathing out.
  await page.clock.runFor(7000);
  await expect(page.locator("#breathPhase")).toHaveText("呼气");
  // Choosing another length in mid-breath must reset both the remaining time and the phase.
  // Carrying on from second 7 would still show breathing out.
  await page.getByRole("button", { name: "1 分钟" }).click();
  await expect(page.locator("#breathTimer")).toHaveText("剩余 01:00 · 4-2-6 呼吸");
  await expect(page.locator("#breathPhase")).toHaveText("吸气");
  await page.clock.runFor(60_000);
  await expect(page.getByText("练习完成 · 可以写下此刻的感受")).toBeVisible();
  await page.clock.runFor(500);
  await expect(page.getByRole("dialog", { name: "练习完成" })).toBeVisible();
});

test("the volumes go round by button, key and finger", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: {} });
  await page.locator('.nav__item[data-tab="hub"]').click();
  await page.evaluate(() => {
    // Replaces the whole hub view with two empty hosts and one button. The ticks looked for below
    // are not in this markup, so the page's code must draw them into the hosts.
    const hosts = `<div id="stageHost"></div><div id="slotsHost"></div><button data-action="volume-prev">起</button>`;
    document.querySelector("#page")!.innerHTML = hosts;
  });
  const pressed = page.locator('.stage__tick[aria-pressed="true"]');
  await page.getByRole("button", { name: "起" }).click();
  // Stepping back from the first volume wraps to the seventh, and the arrow key then wraps forward
  // to the first.
  await expect(pressed).toHaveText("Ⅶ");
  await page.locator("#stage").press("ArrowRight");
  await expect(pressed).toHaveText("Ⅰ");
  // Each row starts from the volume the row before left. 40 px across is too short and 60 across
  // with 50 down is too steep, so both stay at Ⅰ. With 60 across and 20 down the swipe counts:
  // left goes on to Ⅱ, right goes back to Ⅰ.
  for (const [across, down, volume] of [
    [-40, 0, "Ⅰ"],
    [-60, 50, "Ⅰ"],
    [-60, 20, "Ⅱ"],
    [60, 20, "Ⅰ"],
  ] as const) {
    await page.mouse.move(640, 200);
    await page.mouse.down();
    await page.mouse.move(640 + across, 200 + down);
    await page.mouse.up();
    await expect(pressed).toHaveText(volume);
  }
  await page.getByRole("button", { name: "进入本卷" }).click();
  await expect(page.getByRole("dialog").getByText("SLOT 04")).toBeVisible();
});

test("the runner shows pages of the web, no scripts, and leaves the dialog beneath as it was", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: {}, routes: { "**/legacy/**": { ok: true } } });
  const open = (options: object) =>
    page.evaluate((given) => (window as unknown as { openLegacy(o: object): void }).openLegacy(given), options);
  // A leading space or mixed case must not get a script address through, and data addresses are
  // refused too. All calls finish before the runner is looked for.
  for (const url of ["javascript:alert(1)", " JaVaScript:alert(1)", "data:text/html,x"]) await open({ url });
  await expect(page.locator("#legacyRunner")).toHaveCount(0);
  await page.getByRole("button", { name: "目录", exact: true }).click();
  const entry = page.getByRole("dialog", { name: "目录" }).getByRole("button").nth(1);
  await expect(entry).toBeFocused();
  await open({ panel: "a b", title: "<i>目录" });
  // The space in the panel name is encoded as %20, while the title below keeps its tag as visible
  // text.
  await expect(page.locator("#runnerFrame")).toHaveAttribute("src", "legacy/index.html?embed=1&panel=a%20b");
  await expect(page.locator("#runnerName")).toHaveText("<i>目录");
  await expect(page.locator("#runnerBack")).toBeFocused();
  await page.keyboard.press("Escape");
  await expect(page.locator("#legacyRunner")).toBeHidden();
  await expect(entry).toBeFocused();
  // Escape may close the runner alone. The directory is still open beneath it, so the app behind
  // must stay inert and the focus returns to the entry.
  await expect(page.locator("#app")).toHaveAttribute("inert");
});

test("the palm test's frame follows its own page only", async ({ visit }) => {
  const page = await visit("/", {
    session: INSIDE,
    engine: {},
    routes: {
      "**/palm-talent.html*": (route) => route.fulfill({ contentType: "text/html", body: "<p>掌纹</p>" }),
    },
  });
  await openModule(page, "archivePanel");
  await page.getByRole("tab", { name: "学习天赋测试" }).click();
  const frame = page.locator("[data-palm-frame]");
  const post = (height: unknown) =>
    frame.evaluate((element: HTMLIFrameElement, value) => {
      // The code runs in the frame's own window, so the message names the frame as its source.
      // Calling postMessage from the outer page would name the page instead.
      const inside = element.contentWindow as Window & { eval(code: string): void };
      inside.eval(`parent.postMessage({ type: "vpl-palm-height", height: ${JSON.stringify(value)} }, "*")`);
    }, height);
  // Waits for the frame's document, since code evaluated earlier could land in a blank page that
  // is then replaced.
  await expect(frame.contentFrame().getByText("掌纹")).toBeVisible();
  // 199 is ignored and leaves the 900px of the row before. 200 is accepted but raised to 560,
  // 1234.6 is rounded to 1235, and 3000 is held at 2600.
  for (const [height, shown] of [
    ["900", "900px"],
    [199, "900px"],
    [200, "560px"],
    [1234.6, "1235px"],
    [3000, "2600px"],
  ] as const) {
    await post(height);
    await expect(frame).toHaveCSS("height", shown);
  }
  // 700 would be a valid height, but it comes from the outer page and not from the frame. The
  // frame must keep the 2600px left by the last row.
  await page.evaluate(() => postMessage({ type: "vpl-palm-height", height: 700 }, "*"));
  await post(199);
  await expect(frame).toHaveCSS("height", "2600px");
});

test("a ritual document shows its blocks as they are reached, even one of many screens", async ({ page }) => {
  // Only a small part of a block 30000px tall fits on the screen, so a rule that waits for a large
  // visible share would never show it.
  await page.setContent(`<div class="panel" style="height: 30000px">长卷</div><article>后文</article>`);
  await page.addStyleTag({ content: RITUAL_FRAME_CSS });
  for (const _ of ["first load", "again"]) await page.evaluate(RITUAL_FRAME_JS);
  await expect(page.locator(".panel")).toHaveCSS("opacity", "1");
  // The article lies below the tall block and must not be marked before it is scrolled to, or the
  // later check would prove nothing.
  await expect(page.locator("article")).not.toHaveClass(/is-in/);
  await page.locator("article").scrollIntoViewIfNeeded();
  await expect(page.locator("article")).toHaveClass(/is-in/);
});
