/*
 * Drives the engine page in a browser and checks how its assistant gathers words from the page,
 * hides personal data, sends them and shows the answer. `service` takes the place of the reading
 * service: its `routes` go to `visit`, and its `sent` fills as the page asks. Most tests then call
 * `open` to enter the engine and pick a panel, press `launcher` to bring up the dialog, and use
 * `ask` or one of its buttons. Tests about waiting hold the answer back themselves, so that they
 * can change the page in between.
 */
import type { Page, Route } from "@playwright/test";
import type { AiReadingRequest, AiReadingResponse } from "../../src/contract/assistant.ts";
import type { EngineInterface } from "../../src/contract/engine.ts";
import type { PageReader } from "../../src/pages/engine/assistant/ready.ts";
import { expect, PHONE, person, saved, test } from "./kit.ts";

/**
 * Exists only in the browser's page, so it may be used only inside `page.evaluate`; the
 * declaration merely gives it a type.
 */
declare const VPL_ENGINE: EngineInterface;
declare const ZevavedContent: PageReader;

const AI = "**/api/ai-reading";
/**
 * Two people, so that tests can compare them or change from one to the other. In the page's lists
 * they are options 1 and 2.
 */
const storage = saved(
  person("a", { savedAt: 2 }),
  person("b", {
    name: "周予安",
    birthDate: "1996-08-05",
    birthTime: "20:40",
    cityId: "5101",
    observationCityId: "5101",
  }),
);

/** Stands in for the reading service: it notes what the page sends, and answers as the test wants. */
function service(
  answer: (request: AiReadingRequest) => Partial<AiReadingResponse> | Promise<Partial<AiReadingResponse>>,
) {
  // The same array is handed to the test and goes on filling, so it can be polled while the page
  // works.
  const sent: AiReadingRequest[] = [];
  const route = async (call: Route) => {
    const request = call.request().postDataJSON() as AiReadingRequest | null;
    // A call without a body asks whether the service is there. It is answered at once and left out
    // of `sent`, which therefore counts readings only.
    if (!request) return call.fulfill({ json: { ok: true, enabled: true, configured: true } });
    sent.push(request);
    // The request is noted before the answer is awaited, so a test can see it arrive while the
    // answer is still held back. What `answer` returns overrides the defaults.
    const json = { ok: true, cached: false, ...(await answer(request)) };
    await call.fulfill({ json }).catch(() => {}); // the page may have stopped waiting
  };
  return { sent, routes: { [AI]: route } };
}

async function open(page: Page, panel = "每日运势") {
  await page.getByRole("button", { name: "进入Tessaron" }).click();
  await page.locator(".category-tab", { hasText: panel }).click();
  // More than a dash means that the day has been reckoned; going on earlier would capture an empty
  // page.
  await expect(page.locator("#fortuneSummary")).not.toHaveText("—");
}

const launcher = (page: Page) => page.getByRole("button", { name: "打开 michael" });
const dialog = (page: Page) => page.locator("#zevavedDialog");
/**
 * Returns when the question is sent, not when it is answered.
 */
async function ask(page: Page, question: string) {
  await page.getByLabel("你想问什么？").fill(question);
  await page.getByRole("button", { name: "发送" }).click();
}

test("whatever is asked, the page's words go out without names, birth data and places", async ({ visit }) => {
  const page = await visit("/engine/", { storage });
  await open(page, "星图");
  await page.evaluate(async () => {
    const by = <T extends HTMLElement>(id: string) => document.getElementById(id) as T;
    by("cycleFeatureFold").toggleAttribute("open", true);
    for (const [place, id] of ["firstRecord", "secondRecord"].entries()) {
      // Option 0 is passed over, so the two lists get persons 1 and 2. A value set by script fires
      // no event, hence the `change` sent by hand.
      by<HTMLSelectElement>(id).selectedIndex = place + 1;
      by(id).dispatchEvent(new Event("change", { bubbles: true }));
    }
    by("compareRecords").click();
    by("astrologyDivinationGenerate").click();
    by<HTMLInputElement>("psalmNameInput").value = "Christopher";
    // Unlike `submit`, this fires the form's submit event, which the page's own code can listen
    // for.
    by<HTMLFormElement>("psalmTalismanForm").requestSubmit();
  });
  // The results appear in their own time. Capturing before all three are there would search words
  // that had not been written yet.
  await expect(page.locator("#compatibilityPair")).toContainText("周予安");
  await expect(page.locator("#cycleProfectionWindow")).toContainText("1月24日");
  await expect(page.locator("#psalmHebrewName")).not.toBeEmpty();
  // Another tab deletes everybody, and the comparison still stands here.
  await page.evaluate(() => {
    localStorage.clear();
    // Browsers send this event to other tabs only, so it is made by hand here. A null `key` is
    // what `localStorage.clear()` announces.
    dispatchEvent(new StorageEvent("storage", { key: null }));
  });
  await expect(page.locator("#archiveCount")).toHaveText("0 份");

  const words = await page.evaluate(() => {
    // One question takes only some passages along, so each heading is used as a question in turn,
    // and the whole reading is added, to bring as much of the page as possible into the search.
    const titles = [...document.querySelectorAll("h2, h3, h4, h5, dt, summary")].map((title) => title.textContent!);
    const read = titles.map((title) => ZevavedContent.capture("question", title).siteReading);
    return JSON.stringify([...read, ZevavedContent.capture("polish").siteReading]);
  });
  // These two show that the comparison and the sky were captured, with the names and the place
  // replaced. Without them, finding no traces could simply mean that nothing was read.
  expect(words).toContain("当前档案 × 当前档案");
  expect(words).toContain("按当前档案地理坐标");
  const hebrew = await page.locator("#psalmHebrewName").textContent();
  // The birth date is looked for in two spellings. The Hebrew name is made by the page from the
  // name typed in, so it is read from there.
  const traces = [
    "林听澜",
    "周予安",
    "杭州",
    "成都市中心",
    "2000-01-24",
    "2000年1月24日",
    "04:40",
    "30.2741",
    "2451567",
    hebrew!,
  ];
  // Filtering instead of asking yes or no makes a failure name the very words that got through.
  const left = traces.filter((trace) => words.includes(trace));
  expect(left).toEqual([]);
});

test("a question takes a few passages along, hides who asks, and its answer is text", async ({ visit }) => {
  const answer = '先说事实。<img src="x" onerror="document.title=1">';
  const { sent, routes } = service(() => ({ answer }));
  const page = await visit("/engine/", { storage, routes, size: PHONE });
  await open(page);
  // Puts a name and a telephone number into a line of the page itself, since passages must be
  // cleared of them as well as the question.
  await page.locator("#fortunePanel .page-head__sub").evaluate((line) => {
    line.textContent = "林听澜的电话是13812345678，房租的事先说清楚。";
  });
  await launcher(page).click();
  await ask(page, "房租怎么谈？写信给 lan@example.com，周予安");
  // The whole text must match, tag included, and no `img` may exist: together they show that the
  // answer was set as text and not as markup.
  await expect(page.locator("#zevavedAnswers p")).toHaveText(answer);
  await expect(page.locator("#zevavedAnswers img")).toHaveCount(0);
  await expect(page.getByLabel("你想问什么？")).toBeEmpty();
  await expect(page.getByRole("button", { name: "发送" }), "the keyboard comes back").toBeFocused();
  const [{ siteReading, question }] = sent as [AiReadingRequest];
  // The person named is not the one selected, yet becomes "当前档案" as well: all saved names are
  // hidden, not just the current one.
  expect(question).toBe("房租怎么谈？写信给 [联系方式已隐藏]，当前档案");
  const passages = Object.values(siteReading!.fields);
  expect(passages).toContain("当前档案的电话是[私人信息已隐藏]，房租的事先说清楚。");
  // At most 12 passages and 3600 characters go along. `partial` then tells the service that the
  // page held more than it was given.
  expect(passages.length).toBeLessThanOrEqual(12);
  expect(passages.join("").length).toBeLessThanOrEqual(3600);
  expect(siteReading!.partial).toBe(true);
});

test("another person breaks a question off and takes everything with them; another place leaves what was typed", async ({
  visit,
}) => {
  // Replaced once the second question arrives; the first is answered at once.
  let deliver = () => {};
  const { sent, routes } = service(({ question }) =>
    question === "一"
      ? { answer: "答" }
      : new Promise((resolve) => (deliver = () => resolve({ answer: "迟来的回答" }))),
  );
  const page = await visit("/engine/", { storage, routes });
  await open(page);
  await launcher(page).click();
  await ask(page, "一");
  await expect(page.locator("#zevavedAnswers")).toContainText("答");
  const box = page.getByLabel("你想问什么？");
  const send = page.getByRole("button", { name: "发送" });

  await box.fill("还没写完");
  await page.keyboard.press("Escape");
  // The region comes first and the city after it. Waiting for "北京市" makes sure that the new place
  // has taken effect before the dialog is opened again.
  await page.getByLabel("观测地点省级地区").selectOption("11");
  await page.getByLabel("观测地点城市或县级地区").selectOption("1101");
  await expect(page.locator("#dailyFortuneStatus")).toContainText("北京市");
  await launcher(page).click();
  // A new place makes the old answers untrue, so they go, while the unfinished question stays.
  await expect(page.locator("#zevavedAnswers")).toBeEmpty();
  await expect(box).toHaveValue("还没写完");

  await send.click();
  await expect(send).toBeDisabled();
  // The request must have left the page, or there would be nothing to break off.
  await expect.poll(() => sent.length).toBe(2);
  await page.keyboard.press("Escape");
  // Listening starts before the person is changed, because the event could otherwise pass unheard.
  // It is awaited further down.
  const aborted = page.waitForEvent("requestfailed", (request) => request.url().endsWith("/api/ai-reading"));
  await page.getByLabel("当前档案").focus();
  await page.getByLabel("当前档案").selectOption({ index: 2 });
  await aborted;
  await expect(page.getByLabel("当前档案"), "the keyboard stays where it is").toBeFocused();
  // The answer comes after the page has given up on it, and must not turn up in the next person's
  // dialog.
  deliver();
  await launcher(page).click();
  await expect(send).toBeEnabled();
  await expect(page.getByRole("button", { name: "帮我抓重点" })).toBeEnabled();
  await expect(box).toBeEmpty();
  await expect(page.locator("#zevavedAnswers")).toBeEmpty();
});

// No `storage` is passed, so nobody is saved and no day can be reckoned. The page has to notice
// this itself: `sent` stays empty.
test("before anything was reckoned there is nothing to explain", async ({ visit }) => {
  const { sent, routes } = service(() => ({ text: "说的是空白。" }));
  const page = await visit("/engine/", { routes });
  await page.getByRole("button", { name: "进入Tessaron" }).click();
  await launcher(page).click();
  await page.getByRole("button", { name: "我要详细解读" }).click();
  await expect(page.locator("#fortuneAiStatus")).toHaveText(/^目前还没有可润色的解读。/);
  expect(sent).toEqual([]);
});

test("an explanation stands beside the page's words; points lead back to them", async ({ visit }) => {
  // The second point has no source and must still be accepted. The first names `s3`, which the
  // page has to turn back into the place that the passage came from.
  const { routes } = service(({ kind }) =>
    kind === "polish"
      ? { text: "先把话\n说清楚。" }
      : { items: [{ text: "写下一件事", source: "s3" }, { text: "说清楚" }] },
  );
  const page = await visit("/engine/", { storage, routes });
  await open(page, "占卜区");
  // Taken before anything is asked, to show at the end that an explanation given as `text` leaves
  // the page's own words alone.
  const own = await page.locator("#fortuneRisk").textContent();
  await launcher(page).click();
  await page.getByRole("button", { name: "整理行动清单" }).click();
  await page.getByRole("checkbox", { name: "写下一件事" }).check();
  await page.getByRole("button", { name: "查看来源：每日运势 · 01 / 风险规避" }).click();
  await expect(dialog(page)).toBeHidden();
  // Following a source closes the dialog, moves the keyboard to the passage and brings it into
  // view.
  await expect(page.locator("#fortuneRisk")).toBeFocused();
  await expect(page.locator("#fortuneRisk")).toBeInViewport();

  await launcher(page).click();
  await page.getByRole("button", { name: "我要详细解读" }).click();
  await expect(page.locator("#zevavedExplanation")).toBeFocused();
  await expect(page.locator("#zevavedExplanation")).toContainText("说清楚。");
  await expect(page.locator("#fortuneRisk")).toHaveText(own!);
});

test("paragraphs in other words are handed on as they read, and return with another person", async ({ visit }) => {
  const { routes } = service(({ siteReading }) => {
    // The page hands out the ids, so the right one is found by its title and not written down
    // here.
    const [id] = Object.entries(siteReading!.titles).find(([, title]) => title.includes("风险规避"))!;
    return { reading: { [id]: "换了说法" } };
  });
  const page = await visit("/engine/", { storage, routes });
  await open(page);
  const own = await page.locator("#fortuneRisk").textContent();
  // Asks the engine afresh each time, so it shows what other parts of the page would be told, not
  // just what stands in the panel.
  const told = () => page.evaluate(async () => (await VPL_ENGINE.daily()).risk);
  await launcher(page).click();
  await page.getByRole("button", { name: "我要详细解读" }).click();
  await expect(page.locator("#fortuneRisk")).toHaveText("换了说法");
  expect(await told(), "the sky was computed anew, and the day is the same").toBe("换了说法");
  // A new capture still takes the original words, so a second rewording would not be built on the
  // first.
  expect(await page.evaluate(() => JSON.stringify(ZevavedContent.capture("polish").siteReading))).toContain(own!);

  await page.evaluate(() => ZevavedContent.reset());
  await expect(page.locator("#fortuneRisk")).toHaveText(own!);
  // Changes the person through the engine, without the list on the page; the new words must not
  // follow to someone else's day.
  await page.evaluate(() => VPL_ENGINE.activateProfile("profile-b0000000"));
  expect(await told()).not.toBe("换了说法");
});

test("a result can be asked about alone, and not once it has changed", async ({ visit }) => {
  // Works as a gate: the service waits while this is empty, and a push lets the answer through.
  const asked: string[] = [];
  const { sent, routes } = service(async () => {
    await expect.poll(() => asked.length).toBeGreaterThan(0);
    return { answer: "说的是眼前这件事。" };
  });
  const page = await visit("/engine/", { storage, routes });
  await open(page, "占卜区");
  await page.getByRole("button", { name: "进入星盘占卜" }).click();
  await page.getByRole("button", { name: "开始解读" }).click();
  await page.getByRole("button", { name: "询问本次占卜结果" }).click();
  await expect(page.getByLabel("你想问什么？")).toBeFocused();
  await expect(page.locator("#zevavedScope")).toHaveText(/^仅读取本次占卜 · 当前档案 · .*没有读取私人表单/);
  await ask(page, "最重要的是什么？");
  // Typed while the first question is still under way. The answer may clear the box only of what
  // was sent, so this text has to remain.
  await page.getByLabel("你想问什么？").fill("下一问，写到一半");
  asked.push("now");
  await expect(page.locator("#zevavedAnswers")).toContainText("眼前这件事");
  await expect(page.getByLabel("你想问什么？")).toHaveValue("下一问，写到一半");
  expect(Object.values(sent[0]!.siteReading!.titles)[0]).toMatch(/^本次占卜 · 当前档案 · /);
  // The label of the button inside the result is not part of what it says, so it must not be sent
  // either.
  expect(Object.values(sent[0]!.siteReading!.fields).join()).not.toMatch(/林听澜|询问本次/);

  // Closes the gate again for the second question.
  asked.length = 0;
  await ask(page, "再问一次");
  await expect.poll(() => sent.length).toBe(2);
  // The result changes after it was sent and before the answer comes, so the answer would speak of
  // words no longer there. It is dropped and the question stays in the box.
  await page.locator("#astrologyDivinationNatal").evaluate((text) => text.append("新的一句"));
  asked.push("now");
  await expect(page.locator("#zevavedQuestionStatus")).toHaveText("选中的书页或占卜结果已经变化，请重新打开后询问。");
  await expect(page.getByLabel("你想问什么？")).toHaveValue("再问一次");

  // What the reading said of one person is not told of the next.
  const natal = (await page.locator("#astrologyDivinationFuture").textContent())!;
  const tells = () => page.evaluate(() => JSON.stringify(ZevavedContent.capture("question", "未来").siteReading));
  // Shows that this text is captured at all; only then does its absence after the change of person
  // mean anything.
  expect(await tells()).toContain(natal);
  await page.keyboard.press("Escape");
  await page.getByLabel("当前档案").selectOption({ index: 2 });
  expect(await tells()).not.toContain(natal);
});

test("of a book only the page that lies open is read", async ({ visit }) => {
  const { sent, routes } = service(() => ({ answer: "讲的是守夜。" }));
  const page = await visit("/engine/", { storage, routes });
  await open(page, "魔法图书馆");
  await page.locator("#majestyPanel").evaluate((panel) => {
    // Builds an open record with a closed note inside it. Neither the note nor the second record
    // may be read when the first one's button is pressed.
    const leaf = (name: string, text: string) => `<details class="gateways-record" open>
      <summary class="gateways-record-identity">${name}</summary><div class="gateways-record-body" data-hydrated="true">
      <div class="gateways-record-prose"><p class="gateways-record-chunk">${text}</p></div>
      <details><summary>注</summary><p class="gateways-record-chunk">合上的注释</p></details>
      <button data-michael-book="true">让 michael 解读本篇</button></div></details>`;
    panel.innerHTML =
      leaf("守夜", "林听澜在夜里点一盏灯，等天亮，也等一个人回来。".repeat(80)) + leaf("别篇", "另一篇的文字");
  });
  await page.getByRole("button", { name: "让 michael 解读本篇" }).first().click();
  await ask(page, "灯是什么意思？");
  await expect(page.locator("#zevavedAnswers")).toContainText("讲的是守夜。");
  const { fields, titles, modules } = sent[0]!.siteReading!;
  // The sentence has 23 characters, and 24 once the name of three becomes "当前档案". Eighty of them
  // are 1920, cut into 1600 and 320. Cutting before the replacement would give other lengths.
  expect(Object.values(fields).map(({ length }) => length)).toEqual([1600, 24 * 80 - 1600]);
  // Joined again the passages give the whole text, so nothing is lost or doubled at the cut.
  expect(Object.values(fields).join("")).toBe("当前档案在夜里点一盏灯，等天亮，也等一个人回来。".repeat(80));
  expect([...new Set([...Object.values(titles), ...modules])]).toEqual(["当前书页 · 守夜"]);
});

test("where nothing reads the page, the day goes out without a name, and its new words outlast the next sky", async ({
  visit,
}) => {
  // Returns the day as it was sent, with one paragraph changed, so the reading is complete and
  // only the summary differs.
  const { sent, routes } = service(({ originalReading }) => ({ reading: { ...originalReading, summary: "换了说法" } }));
  const page = await visit("/engine/", { storage, routes: { ...routes, "**/zevaved-content.js*": null } });
  await open(page);
  await launcher(page).click();
  await page.getByRole("button", { name: "我要详细解读" }).click();
  await expect(page.locator("#fortuneSummary")).toHaveText("换了说法");
  // The day's own paragraphs go out in place of `siteReading`. The exact list of members shows
  // that nothing else travels with them.
  expect(Object.keys(sent[0]!)).toEqual(["kind", "context", "originalReading"]);
  expect(JSON.stringify(sent[0])).not.toMatch(/林听澜|杭州|2000/);
  // The engine reckons the day again for this call, and the new summary must be laid over the
  // result once more.
  expect(await page.evaluate(async () => (await VPL_ENGINE.daily()).summary)).toBe("换了说法");
  await expect(page.locator("#fortuneOriginalReading")).not.toContainText("换了说法");
});

test("nobody waits for ever, and nothing typed is lost", async ({ visit }) => {
  // A promise that never settles: the service takes the question and stays silent.
  const { routes } = service(() => new Promise(() => {}));
  // The page's time is set by the test, so the waits below can be run through without really
  // waiting.
  const page = await visit("/engine/", { storage, routes, at: "2026-12-25T20:00:00+08:00" });
  await open(page);
  await launcher(page).click();
  await ask(page, "还在吗？");
  const status = page.locator("#zevavedQuestionStatus");
  await expect(status).toHaveText("zevaved 正在根据已有资料回答…");
  await page.clock.runFor(12_000);
  await expect(status).toContainText("中转服务还没返回回答");
  // Together with the 12 seconds before, 55 seconds have passed since the question was sent.
  await page.clock.runFor(43_000);
  await expect(status).toContainText("这次等待超时，问题仍然保留。");
  await expect(page.getByLabel("你想问什么？")).toHaveValue("还在吗？");
  // The silent service is taken away first; the new route then breaks each call off, so this is a
  // failed connection and no longer a timeout.
  await page.unroute(AI);
  await page.route(AI, (route) => route.abort());
  await page.getByRole("button", { name: "发送" }).click();
  await expect(status).toContainText("连接文字服务失败，原文和问题仍然保留。");
  // The route still breaks off each call, so the link with the telephone number must come from the
  // page and not from an answer.
  await ask(page, "我不想活了");
  await expect(dialog(page).getByRole("link", { name: "12356" })).toHaveAttribute("href", "tel:12356");
});

test("six pixels are a press, seven are a move that lasts", async ({ visit }) => {
  const page = await visit("/engine/", { storage, routes: service(() => ({})).routes });
  await open(page);
  // The middle of the element, by default the launcher. Used bare in `expect.poll`, it measures
  // again until the place is right.
  const place = async (element = launcher(page)) => {
    const { x, y, width, height } = (await element.boundingBox())!;
    return { x: x + width / 2, y: y + height / 2 };
  };
  // Starts wherever the launcher is now, so one drag continues from the last.
  const drag = async (dx: number, dy: number) => {
    const { x, y } = await place();
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x + dx, y + dy);
    await page.mouse.up();
  };
  const first = await place();
  await drag(0, -6);
  await expect(dialog(page)).toBeVisible();
  await page.keyboard.press("Escape");
  await drag(0, -7);
  // The button moves the full 7 pixels: the distance needed to tell a drag from a press is not
  // taken off.
  expect(await place()).toEqual({ x: first.x, y: first.y - 7 });
  await drag(-500, -300);
  await expect(dialog(page)).toBeHidden();
  const moved = await place();
  // Both drags add up: 7 and then 300 pixels upwards make 307.
  expect(moved).toEqual({ x: first.x - 500, y: first.y - 307 });

  await page.reload();
  await page.getByRole("button", { name: "进入Tessaron" }).click();
  // Polled, because after the reload the saved place may be restored a moment after the button
  // appears.
  await expect.poll(place).toEqual(moved);
  await page.setViewportSize(PHONE);
  await expect(launcher(page)).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 1280, height: 800 });
  await launcher(page).focus();
  await page.keyboard.press("ArrowLeft");
  // The place is 20 pixels left of `moved`, not of where the narrow window had pushed the button:
  // being pushed aside does not overwrite the chosen place.
  await expect.poll(place).toEqual({ x: moved.x - 20, y: moved.y });
  await page.keyboard.press("Home");
  await expect.poll(place).toEqual(first);
  await page.setViewportSize({ width: 1280, height: 80 }); // as little as a keyboard leaves
  await expect(launcher(page)).toBeInViewport({ ratio: 0.99 });
  await page.setViewportSize({ width: 1280, height: 800 });
  await expect.poll(place, "it was only pushed aside").toEqual(first);
  // `Home` also forgets the saved place, and neither that nor the later changes of the window may
  // write it again.
  expect(await page.evaluate(() => Object.keys(localStorage).filter((key) => key.includes("zevaved")))).toEqual([]);
});
