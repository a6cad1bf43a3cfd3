/*
 * Checks what surrounds the engine's panels: the entry, the tabs, the visit reports, the feedback
 * form, the sound, the late-scene notice and the dust. Tests that change panels pass the cover
 * with `enter` before they use `openTab`. Requests are caught by routes that record them or supply
 * an answer, and long waits run on Playwright's clock instead of real time.
 */
import type { Page, Route } from "@playwright/test";
import { expect, person, saved, test } from "./kit.ts";

const LAST_PANEL = "vesperlantium-last-panel-v1";
const AUDIO = "vesperlantium-audio-enabled-v1";

const enter = (page: Page) => page.getByRole("button", { name: "进入Tessaron" }).click();
const openTab = (page: Page, title: string) => page.locator(".category-tab", { hasText: title }).click();
/**
 * Two visible panels would make this locator ambiguous and fail the read, so it also checks that
 * just one is shown.
 */
const shownPanel = (page: Page) => page.locator(".category-panel:not([hidden])").getAttribute("id");

/** Collects what the page reports of its use. */
function countVisits() {
  // The bodies are kept in order of arrival, and the returned array is this same one, so later
  // reports appear in it.
  const events: Record<string, string | number>[] = [];
  const route = (request: Route) => {
    events.push(request.request().postDataJSON());
    return request.fulfill({ json: { ok: true } });
  };
  // `names` is a function so that `expect.poll` can read the list afresh on each try.
  return { events, routes: { "**/api/telemetry": route }, names: () => events.map((one) => one.eventName) };
}

// A remembered panel is not always the one that opens: cyclePanel leads to guidancePanel,
// altarPanel and profileForm lead to fortunePanel, and instrumentsPanel leads to itself.
for (const [stored, opened] of [
  ["cyclePanel", "guidancePanel"],
  ["altarPanel", "fortunePanel"],
  ["profileForm", "fortunePanel"],
  ["instrumentsPanel", "instrumentsPanel"],
]) {
  test(`whoever left at ${stored} enters at ${opened}`, async ({ visit }) => {
    const page = await visit("/engine/", { storage: { [LAST_PANEL]: stored } });
    await enter(page);
    await expect(page.locator("#entryCover")).toBeHidden();
    expect(await shownPanel(page)).toBe(opened);
    await expect(page.locator('.category-tab[aria-current="page"]')).toHaveAttribute("data-panel", opened);
  });
}

test("a visit is counted without a word about the person, until the page is first left", async ({ visit }) => {
  const { events, routes, names } = countVisits();
  // The stored id starts with `vps1_`, while the visitor id expected below starts with `vpc1_`, so
  // the stored value must not be sent as it stands.
  const storage = {
    ...saved(person("00000001")),
    "vesperlantium-telemetry-client-v1": `vps1_${"x".repeat(43)}`,
  };
  const page = await visit("/engine/", { at: "2026-12-25T20:00:00+08:00", storage, routes });
  await enter(page);
  await openTab(page, "星图");
  // Fifteen minutes on the clock bring exactly one heartbeat.
  await page.clock.runFor(900_000);
  await expect.poll(names).toEqual(["session_start", "panel_open", "session_heartbeat"]);
  // The event is sent by hand, so the page lives on after it was "left". The tab change and the
  // next fifteen minutes must then add nothing after `session_end`.
  await page.evaluate(() => dispatchEvent(new Event("pagehide")));
  await openTab(page, "占卜区");
  await page.clock.runFor(900_000);
  await expect.poll(names).toEqual(["session_start", "panel_open", "session_heartbeat", "session_end"]);

  // 20:00 at +08:00 is 12:00 in UTC, the form in which `startedAt` is sent.
  expect(events[1]).toEqual({
    eventName: "panel_open",
    detail: "guidancePanel",
    outcome: "success",
    sessionId: expect.stringMatching(/^vps1_[\w-]{43}$/),
    visitorId: expect.stringMatching(/^vpc1_[\w-]{43}$/),
    startedAt: expect.stringMatching(/^2026-12-25T12:00:/),
    durationMs: expect.any(Number),
    appVersion: "20261009.127",
  });
  expect(new Set(events.map(({ visitorId }) => visitorId)).size).toBe(1);
  // The reports are searched as one string, so a personal detail would be found in whichever field
  // it stood.
  expect(JSON.stringify(events)).not.toMatch(/林听澜|2000-01-24|3301|杭州/);
});

test("a report stays on the screen until the server has it", async ({ visit }) => {
  // A broken connection, a body that is not JSON, a refusal with its own message, and a 500 whose
  // body claims success: all four count as failures, and only the refusal's own words are passed
  // on.
  const answers: [answer: (route: Route) => unknown, reason: string][] = [
    [(route) => route.abort(), "连接不上服务器，你写的内容还在，请稍后再试"],
    [(route) => route.fulfill({ status: 502, body: "<html>" }), "反馈提交失败"],
    [(route) => route.fulfill({ json: { ok: false, message: "今天收到的反馈太多了" } }), "今天收到的反馈太多了"],
    [(route) => route.fulfill({ status: 500, json: { ok: true, id: 7 } }), "反馈提交失败"],
  ];
  // The route reads this variable at each request, so one registered handler can give a different
  // answer every time.
  let answer = answers[0][0];
  const page = await visit("/engine/", { routes: { "**/api/feedback": (route: Route) => answer(route) } });
  await page.getByRole("button", { name: "异常反馈" }).click();
  const issue = page.getByLabel("问题说明");
  const status = page.locator("#feedbackStatus");
  const send = page.getByRole("button", { name: "提交反馈" });
  // With its spaces this text has 12 characters, without them 9. It is refused only if the spaces
  // are trimmed before counting.
  await issue.fill("  一二三四五六七八九 ");
  await send.click();
  await expect(status).toHaveText("请至少填写 10 个字符的问题说明。");
  await issue.fill("打开星图之后，行星的名字叠在了一起");
  // Neighbouring reasons differ, so the text left by the previous try cannot pass for the new one.
  for (const [next, reason] of answers) {
    answer = next;
    await send.click();
    await expect(status).toHaveText(reason);
    await expect(issue).toHaveValue("打开星图之后，行星的名字叠在了一起");
  }
  // Now the request goes through to the server, and the form may be emptied because the report has
  // arrived.
  answer = (route) => route.continue();
  await send.click();
  await expect(status).toHaveText(/^反馈已提交 · 编号 \d+$/);
  await expect(issue).toHaveValue("");
  await expect(page.locator("#feedbackDialog")).toBeHidden();
});

test("the chant plays as it was left, and the button tells what is heard", async ({ page, visit }) => {
  await page.addInitScript(() => {
    HTMLMediaElement.prototype.play = async function () {
      // `paused` is redefined on the element at every change, and without `configurable` the
      // second change would throw.
      Object.defineProperty(this, "paused", { value: false, configurable: true });
      this.dispatchEvent(new Event("play"));
    };
    HTMLMediaElement.prototype.pause = function () {
      Object.defineProperty(this, "paused", { value: true, configurable: true });
      this.dispatchEvent(new Event("pause"));
    };
  });
  await visit("/engine/", { storage: { [AUDIO]: "false" } });
  await enter(page);
  const stored = () => page.evaluate((key) => localStorage.getItem(key), AUDIO);
  await page.getByRole("button", { name: "播放圣咏", pressed: false }).click();
  await expect(page.getByRole("button", { name: "暂停圣咏", pressed: true })).toBeVisible();
  // The stored choice and the volume are read right after the button has changed, so both must be
  // settled by then.
  expect([await stored(), await page.locator("audio").evaluate((audio: HTMLAudioElement) => audio.volume)]).toEqual([
    "true",
    0.12,
  ]);
  await page.getByRole("button", { name: "暂停圣咏" }).click();
  await expect(page.getByRole("button", { name: "播放圣咏", pressed: false })).toBeVisible();
  expect(await stored()).toBe("false");
});

test("a scene that never comes says so, unless the reader has left or wants no models", async ({ visit }) => {
  const page = await visit("/engine/", { at: "2026-12-25T20:00:00+08:00" });
  await enter(page);
  const stage = page.locator("#instrumentStage");
  const notice = page.locator("#instrumentSceneLoading");
  // The flag is passed as an argument because a function run in the page cannot see the test's
  // variables.
  const models = (enabled: boolean) =>
    page.evaluate((on) => Object.assign(window, { __vesperlantiumWebglOwnership: { enabled: () => on } }), enabled);
  // Nothing on this page brings scenes yet, so none is late.
  await openTab(page, "实践功能区");
  await page.clock.runFor(46_000);
  await expect(stage).not.toHaveAttribute("data-scene-ready", "timeout");
  // The same 46 seconds pass again, now with models switched off, which must not count as a delay
  // either.
  await models(false);
  await openTab(page, "实践功能区");
  await page.clock.runFor(46_000);
  await expect(stage).not.toHaveAttribute("data-scene-ready", "timeout");
  await models(true);
  await openTab(page, "实践功能区");
  // Forty seconds on the tab and forty away make eighty, well over the 46 that suffice at the end.
  // Leaving therefore has to stop the wait.
  await page.clock.runFor(40_000);
  await openTab(page, "星图");
  await page.clock.runFor(40_000);
  await expect(stage).not.toHaveAttribute("data-scene-ready", "timeout");
  // This is set beforehand to show that the timeout marks the scene alone and leaves the model's
  // state as it was.
  await stage.evaluate((element) => element.setAttribute("data-model-ready", "false"));
  await openTab(page, "实践功能区");
  await page.clock.runFor(46_000);
  await expect(stage).toHaveAttribute("data-scene-ready", "timeout");
  await expect(stage).toHaveAttribute("data-model-ready", "false");
  await expect(notice).toHaveText("仪式器具三维场景载入超时，请刷新页面后重试。");
});

test("the altar keeps whoever would lose a wish", async ({ visit }) => {
  const { routes, names } = countVisits();
  const page = await visit("/engine/", { routes });
  await enter(page);
  await openTab(page, "圣坛");
  // The guard is put in only now, after the altar is open, and from here on it refuses every
  // attempt to leave.
  await page.evaluate(() => Object.assign(window, { VesperAltar: { canLeave: () => false } }));
  await openTab(page, "星图");
  expect(await shownPanel(page)).toBe("altarPanel");
  // Going back changes the history without a click on a tab, so the guard has to hold on that path
  // as well.
  await page.goBack();
  expect(await shownPanel(page), "Back keeps them, too").toBe("altarPanel");
  expect(await page.evaluate((key) => localStorage.getItem(key), LAST_PANEL)).toBe("altarPanel");
  // The one `panel_open` belongs to the altar; the refused changes are not reported.
  await expect.poll(names).toEqual(["session_start", "panel_open"]);
});

test.describe("with motion", () => {
  test.use({ contextOptions: { reducedMotion: "no-preference" } });

  test("dust moves where it is seen, and costs the hidden engine nothing", async ({ page, visit }) => {
    await page.addInitScript(() => {
      // The browser's own function is kept and still called, so counting does not stop the
      // animation. The script runs anew on each navigation, which starts the second page at 0
      // again.
      const next = requestAnimationFrame;
      Object.assign(window, { frames: 0 });
      window.requestAnimationFrame = (run) => {
        (window as unknown as { frames: number }).frames += 1;
        return next(run);
      };
    });
    const frames = () => page.evaluate(() => (window as unknown as { frames: number }).frames);
    await visit("/engine/?engine=1");
    await page.waitForTimeout(300);
    expect(await frames()).toBe(0);
    await page.goto("/engine/");
    // More than four frames show a running loop, not a single drawing.
    await expect.poll(frames).toBeGreaterThan(4);
  });
});

test("with reduced motion the dust is drawn once and stands still", async ({ visit }) => {
  const page = await visit("/engine/", { size: { width: 1000, height: 500 } });
  const picture = () => page.locator("#particleCanvas").evaluate((canvas: HTMLCanvasElement) => canvas.toDataURL());
  const first = await picture();
  await page.waitForTimeout(200);
  expect(await picture()).toBe(first);
  // Two blank pictures would be equal too, so the length asks for something to have been drawn.
  expect(first.length).toBeGreaterThan(3000);
});
