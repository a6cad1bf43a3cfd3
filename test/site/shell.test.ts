/*
 * Tests what surrounds the rooms: the gate, history, dialogs, the directory, notes, preferences,
 * the stored profile and the bridge to the calculation engine. Tests begin with visit, which sets
 * up session, storage, clock and routes and gives back the page. Some then use render to add
 * controls to the view, so that an action can be tried without its usual room. State kept in
 * localStorage is checked either by reading it or by reloading.
 */
import type { Page } from "@playwright/test";
import { expect, INSIDE, NO_MODELS, openModule, PHONE, saved, test } from "./kit.ts";

const heading = (page: Page, name: string) => page.getByRole("heading", { level: 1, name });

/** Puts controls into the page as a view would, and returns the page. */
async function render(page: Page, markup: string) {
  // Waits until the view has its heading, because markup added earlier could be lost when the view
  // is drawn.
  await expect(page.locator("#page h1")).toBeVisible();
  await page.evaluate((html) => document.querySelector("#page")!.insertAdjacentHTML("beforeend", html), markup);
  return page;
}

test("with the keyboard alone: consent, enter, reload, leave", async ({ visit }) => {
  const page = await visit("/", { size: PHONE });
  const consent = page.getByRole("checkbox", { name: "我已阅读并同意以上免责声明" });
  const enter = page.getByRole("button", { name: "进入Tessaron" });
  await expect(page.locator("#boot")).toBeHidden();

  await enter.focus();
  // Pressing without the tick must explain the refusal, and ticking the box must take that message
  // away again.
  await page.keyboard.press("Enter");
  await expect(page.getByText("请先阅读并勾选免责声明。")).toBeVisible();
  await page.keyboard.press("Shift+Tab");
  await expect(consent).toBeFocused();
  await page.keyboard.press("Space");
  await expect(page.getByText("请先阅读并勾选免责声明。")).toHaveCount(0);
  await expect(page.getByText("它不预测命运")).toBeAttached();
  await page.keyboard.press("Tab");
  // On a phone's small screen the button may lie below the long text, so moving the focus to it
  // must also scroll it into view.
  await expect(enter).toBeInViewport();
  await page.keyboard.press("Enter");
  await expect(heading(page, "每日运势")).toBeVisible();
  await expect(page.getByRole("main")).toBeFocused();
  await expect(enter).toBeHidden();
  await expect(page.locator("#unlock")).toBeHidden();
  // dispatchEvent does not wait for a visible button as click does, so the event arrives although
  // the button is already hidden.
  await page.locator("#gateEnterBtn").dispatchEvent("click"); // pressed again while the gate still fades
  await expect(page.locator("#unlock"), "nobody enters twice").toBeHidden();

  await page.reload();
  await expect(heading(page, "每日运势")).toBeVisible();

  await page.getByRole("button", { name: "退出登录" }).press("Enter");
  await expect(enter).toBeVisible();
  // Leaving also withdraws the consent, so the next entry has to ask for it again.
  await expect(consent).not.toBeChecked();
  await page.reload();
  await expect(enter).toBeVisible();
  // A real second of waiting, so that an app opening late after the reload would be noticed.
  // Without it the check could pass too early.
  await page.waitForTimeout(1000);
  await expect(page.locator("#app")).toBeHidden();
});

test("the gate can be read while the rooms are on their way, and a tick is kept", async ({ visit, page }) => {
  let letIn = () => {};
  // The promise runs its function at once, so letIn is already the real resolver when the route
  // below begins to wait for it.
  const rooms = new Promise<void>((here) => {
    letIn = here;
  });
  // Not awaited, since the visit may not finish while app.js is held back and letIn is called only
  // further down. The page fixture is used meanwhile, because visit has not returned its page yet.
  const opening = visit("/", { routes: { "**/assets/app.js*": (route) => rooms.then(() => route.continue()) } });
  const enter = page.getByRole("button", { name: "进入Tessaron" });
  await expect(page.locator("#boot")).toBeHidden();
  await page.locator("#consent").check();
  await expect(page.getByText("它不预测命运")).toBeVisible();
  // The box works before the app's script arrives, but the button must wait for it. The early tick
  // has to survive the script's start.
  await expect(enter).toBeDisabled();
  letIn();
  await opening;
  await expect(enter).toBeEnabled();
  await expect(page.locator("#consent")).toBeChecked();
});

test("Back closes what lies on top, then the module, then returns to the former tab, and only then leaves", async ({
  visit,
}) => {
  // Opens another page of the site first, so that history holds a place outside the app for the
  // last Back to land on.
  const page = await visit("/404.html", { session: INSIDE, engine: {}, routes: NO_MODELS });
  await page.goto("/");
  const dialogs = page.getByRole("dialog");
  const directory = page.getByRole("button", { name: "目录", exact: true });
  await page.getByRole("button", { name: "魔法日记", exact: true }).click();
  await openModule(page, "圣坛");
  await directory.click();
  await page.keyboard.press("Escape"); // what was closed by hand is no step any more
  await directory.click();
  await expect(dialogs).toHaveCount(1);
  await page.goBack();
  await expect(dialogs).toHaveCount(0);
  // The first Back closes the module and shows the hub it was opened from, the second returns to
  // the diary, the third to the day's page. A step left over from the dialog closed by Escape
  // would shift all of these by one.
  for (const title of ["全部功能", "魔法日记", "每日运势"]) {
    await page.goBack();
    await expect(heading(page, title)).toBeVisible();
  }
  // After the reload the app starts on the day's page again, and a single Back must leave it. The
  // tab chosen before the reload may not cost another step.
  await page.getByRole("button", { name: "我的", exact: true }).click();
  await page.reload();
  await expect(heading(page, "每日运势")).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL("/404.html");
});

test("a double click on the button plays the film once and waits for its end", async ({ visit, page }) => {
  await page.addInitScript(() => {
    const films: (() => void)[] = [];
    const film = {
      // Says yes only until the first play. A second click therefore finds no film due, and must
      // still not enter past the one that is running.
      shouldPlay: () => films.length === 0,
      // push returns the new length, so play answers true, and the callback is kept for the test
      // to end the film when it likes.
      play: (o: { onDone: () => void }) => films.push(o.onDone) > 0,
    };
    Object.assign(window, { films, VPL_STARTUP: film });
  });
  await visit("/");
  await page.locator("#consent").check();
  await page.locator("#gateEnterBtn").dblclick();
  await page.waitForTimeout(1200);
  await expect(page.locator("#app")).toBeHidden();
  // Calls each stored callback as the film would at its end. Only now may the app appear.
  await page.evaluate(() => (window as unknown as { films: (() => void)[] }).films.forEach((done) => void done()));
  await expect(heading(page, "每日运势")).toBeVisible();
});

test("every dialog has a name, keeps the focus, closes on Escape and gives the focus back", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: {} });
  await render(page, `<button data-action="add-record">新增</button><button data-action="install">安装</button>`);
  for (const [opener, name] of [
    ["目录", "目录"],
    ["使用声明", "使用声明"],
    ["新增", "新增错题"],
    ["安装", "手机本机存储"],
  ] as const) {
    const button = page.getByRole("button", { name: opener, exact: true });
    const dialog = page.getByRole("dialog", { name });
    await button.press("Enter");
    await expect(dialog.locator(":focus")).toBeVisible();
    // With 5 stops the loop presses Tab 6 times, enough to run past the last one. The focus must
    // then have come round inside the dialog and not slipped out to the page.
    const stops = await dialog.locator("button, input, textarea").count();
    for (let step = 0; step <= stops; step++) await page.keyboard.press("Tab");
    await expect(dialog.locator(":focus")).toBeVisible();
    await page.keyboard.press("Escape");
    await expect(dialog).toHaveCount(0);
    // The focus must be back on the opener. Each row also needs the former dialog fully closed, as
    // the next button lies on the page beneath.
    await expect(button).toBeFocused();
  }
});

test("the altar's window gives back the keyboard and the place on the page", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: {}, size: { width: 360, height: 400 } });
  await openModule(page, "圣坛");
  const enter = page.getByRole("button", { name: "进入圣坛 3D" });
  await enter.scrollIntoViewIfNeeded();
  // An instant scroll is finished when scrollY is read on the next line, even if the page's style
  // asks for smooth scrolling.
  await page.evaluate(() => scrollBy({ top: 30, behavior: "instant" }));
  const place = await page.evaluate(() => scrollY);
  // At a place of zero, the comparison at the end would hold even if nothing had been restored.
  expect(place).toBeGreaterThan(0);
  await enter.press("Enter");
  await expect(page.getByRole("button", { name: "返回", exact: true })).toBeFocused();
  await page.keyboard.press("Tab");
  await expect(page.locator(".altar-frame")).toBeFocused();
  await page.goBack();
  await expect(enter).toBeFocused();
  expect(await page.evaluate(() => scrollY)).toBe(place);
});

test("the directory leads to tabs, volumes and documents", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: {}, size: PHONE });
  // Opens the directory anew for each entry, so following one must have closed it, or the button
  // outside could not be pressed.
  const follow = async (entry: string) => {
    await page.getByRole("button", { name: "目录", exact: true }).click();
    await page.getByRole("dialog").getByRole("button", { name: entry }).click();
  };
  await follow("Ⅲ · 认知复盘");
  await expect(heading(page, "全部功能")).toBeVisible();
  await expect(page.getByRole("button", { name: "功能", exact: true })).toHaveAttribute("aria-current", "page");
  await follow("使用声明");
  await expect(page.getByRole("dialog", { name: "使用声明" }).getByRole("heading", { level: 3 })).toHaveCount(14);
});

test("a note is refused without a title and then kept on this device", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: {}, at: "2026-03-05T20:00:00+08:00" });
  await render(page, `<button data-action="add-record" data-type="log">新增</button>`);
  await page.getByRole("button", { name: "新增" }).click();
  // A title of spaces alone counts as empty. The next one is trimmed at both ends but keeps its
  // tags as written.
  await page.getByLabel("标题").fill("  ");
  await page.getByRole("button", { name: "保存到本机" }).click();
  await expect(page.getByText("请先写一个标题")).toBeVisible();
  await page.getByLabel("标题").fill(" <b>夜里</b> ");
  // Both kinds of comma and runs of spaces divide the tags. Seven are given here and the first
  // five are kept, so c and d fall away.
  await page.getByLabel("标签").fill("睡眠, 工作，复盘  a b c d");
  await page.getByRole("button", { name: "保存到本机" }).click();
  await expect(heading(page, "魔法日记")).toBeVisible();
  // Takes the first record of the stored list, so the new note must stand at its head. The date
  // must match the day set for the visit.
  const [note] = await page.evaluate(() => JSON.parse(localStorage.getItem("kesh.records.v1")!));
  expect(note).toMatchObject({
    type: "log",
    title: "<b>夜里</b>",
    tags: ["睡眠", "工作", "复盘", "a", "b"],
    date: "2026.03.05",
  });
});

test.describe("with motion", () => {
  test.use({ contextOptions: { reducedMotion: "no-preference" } });

  test("preferences are read field by field, switch at once and last", async ({ visit }) => {
    // threeD holds a text where a boolean belongs, so it falls back to on, while the valid cursor
    // value beside it is kept. One bad field must not discard the rest.
    const page = await visit("/", {
      session: INSIDE,
      engine: {},
      storage: { "kesh.prefs.v1": { threeD: "no", cursor: false } },
    });
    await render(page, `<button role="switch" data-toggle="motion">降低动态</button>`);
    const html = page.locator("html");
    await expect(html).toHaveAttribute("data-3d", "on");
    await page.getByRole("button", { name: "三维建模" }).click();
    await expect(html).toHaveAttribute("data-3d", "off");
    // The switch is worded the other way round from the stored field: checked means less motion,
    // so motion becomes false.
    const motion = page.getByRole("switch", { name: "降低动态" });
    await motion.click();
    await expect(motion).toBeChecked();
    await expect(html).toHaveAttribute("data-motion", "off");
    await expect(page.getByText("已降低动态")).toBeVisible();
    await page.reload();
    await expect(html).toHaveAttribute("data-motion", "off");
    // toEqual allows no further fields. remind was never set here, so its false comes from the
    // defaults.
    expect(await page.evaluate(() => JSON.parse(localStorage.getItem("kesh.prefs.v1")!))).toEqual({
      threeD: false,
      cursor: false,
      remind: false,
      motion: false,
    });
  });

  test("what an answer brings long after the page was built comes into the light as well", async ({ visit }) => {
    const page = await visit("/", { session: INSIDE, engine: {} });
    // Once the head is lit, the first round of revealing has run. The paragraph added next can
    // only appear if later additions are watched too.
    await expect(page.locator("#page .page-head")).toHaveClass(/is-in/);
    await page.evaluate(() =>
      document.querySelector("#page")!.insertAdjacentHTML("afterbegin", "<p data-reveal>晚到</p>"),
    );
    await expect(page.getByText("晚到")).toHaveCSS("opacity", "1");
  });
});

test("the day's message and the current profile lie over the shell's structure", async ({ visit }) => {
  const profiles = [
    { id: "profile-aaaaaaaaaaaa00000001", name: "甲", birthDate: "1990-01-02", birthTime: "03:04" },
    { id: "profile-aaaaaaaaaaaa00000002", name: "乙", birthDate: "1991-01-02", birthTime: "" },
  ];
  // The stored current id points at the second profile, so a page that simply took the first would
  // show the wrong name.
  const page = await visit("/", {
    at: "2026-01-01T08:01:00+08:00",
    storage: {
      ...saved(...profiles),
      "vesperlantium-current-profile-v1": profiles[1]!.id,
    },
  });
  const shown = await page.evaluate(() => {
    const { KESH, ANGEL_MESSAGES } = window as unknown as {
      KESH: { home: { quote: { text: string } }; profile: { identity: object } };
      ANGEL_MESSAGES: string[];
    };
    return { message: ANGEL_MESSAGES.indexOf(KESH.home.quote.text), identity: KESH.profile.identity };
  });
  // A quote that is not in the list would give an index of -1. The shown id is the last eight
  // characters of the profile's id, 00000002.
  expect(shown).toEqual({ message: 454, identity: { name: "乙", id: "档案 · 00000002", since: "数据仅存本机" } });
});

test("a text that fills late is dressed for reading once it rests", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: {} });
  // A figure must open the text with plain digits. The first is taken whole, the next two lose
  // what follows the first unit, and 12 stands alone because abc is no unit. A leading word or a
  // full-width digit gives no figure.
  const values = ["1,234 分钟", "2026 年 5 月", "3 条记录", "12 abc", "约 3 条", "３ 条"];
  await render(page, `<div id="moduleTabContent">${values.map((v) => `<p class="kv__v">${v}</p>`).join("")}</div>`);
  // A list given to toHaveText also fixes the count, so the last two values must yield nothing.
  // The check after it makes sure that dressing a part leaves the full text intact.
  await expect(page.locator(".key-figure")).toHaveText(["1,234 分钟", "2026 年", "3 条", "12"]);
  await expect(page.locator(".kv__v").nth(2)).toHaveText("3 条记录");
});

test.describe("the bridge", () => {
  // currentProfile reads this.answer, so it only works when called as a method of the engine.
  // locations returns how many arguments reached it, and daily throws an error whose code must
  // come through along with its message.
  const engine = `<script>VPL_ENGINE = {
    answer: 42,
    currentProfile() { return this.answer; },
    locations(...given) { return given.length; },
    daily() { throw Object.assign(new Error("请先建立档案"), { code: "NO_PROFILE" }); },
  }</script>`;

  test("loads the engine once and hands over what it says", async ({ visit }) => {
    const requests: string[] = [];
    const page = await visit("/", {
      routes: {
        "**/engine/index.html*": (route) => {
          requests.push(route.request().url());
          return route.fulfill({ contentType: "text/html", body: engine });
        },
      },
    });
    const answers = await page.evaluate(async () => {
      const bridge = (window as unknown as { VPL_ENGINE_BRIDGE: Record<string, (...a: unknown[]) => Promise<unknown>> })
        .VPL_ENGINE_BRIDGE;
      const outcome = (name: string, ...given: unknown[]) =>
        bridge[name]!(...given).catch((error: Error & { code?: string }) => [error.message, error.code]);
      // All calls start together, before the engine is there, and must share one load. Of three
      // arguments to locations two are passed on, and the missing geomancy becomes a readable
      // error.
      return Promise.all([
        outcome("currentProfile"),
        outcome("locations", "杭州", 3, "more"),
        outcome("geomancy", {}),
        outcome("daily"),
      ]);
    });
    expect(answers).toEqual([42, 2, ["引擎缺少方法：geomancy", undefined], ["请先建立档案", "NO_PROFILE"]]);
    expect(requests).toHaveLength(1);
    expect(requests[0]).toContain("?engine=1&v=");
  });

  test("gives up after twenty seconds, and still takes an engine that comes later", async ({ visit }) => {
    const page = await visit("/", {
      at: "2026-01-01T20:00:00+08:00",
      routes: { "**/engine/index.html*": (route) => route.fulfill({ contentType: "text/html", body: "" }) },
    });
    const call = () =>
      page.evaluate(() =>
        (window as unknown as { VPL_ENGINE_BRIDGE: { daily(): Promise<never> } }).VPL_ENGINE_BRIDGE.daily().catch(
          (error: Error) => error.message,
        ),
      );
    // Kept as a promise, since it can only settle after the clock has been moved. Awaiting it here
    // would hold up the step that makes it time out.
    const first = call();
    await page.locator("#vplEngineFrame").waitFor({ state: "attached" });
    // Goes a little past twenty seconds so that the limit is surely crossed. The frame is awaited
    // first, so the call has begun by then.
    await page.clock.runFor(20_300);
    expect(await first).toContain("计算引擎载入超时");
    // The clock is not pushed on for this second call, which must fail all the same.
    expect(await call()).toContain("计算引擎载入超时");
    await page.evaluate(() => {
      const { contentWindow } = document.querySelector<HTMLIFrameElement>("#vplEngineFrame")!;
      // The engine is put into the frame that is already there. The next call must look again and
      // not repeat the old failure, and no second frame may be added.
      Object.assign(contentWindow!, { VPL_ENGINE: { daily: () => "the day" } });
    });
    expect(await call()).toBe("the day");
    await expect(page.locator("#vplEngineFrame")).toHaveCount(1);
  });
});
