/*
 * Tests the engine page as people use it and as a hidden engine that is called through VPL_ENGINE.
 * Much of it is about the profiles in localStorage: they have to survive a second tab, full
 * storage, unreadable text and places that can't be loaded. calculate and savedNames go straight
 * to the engine, while enter and fillBirth take the way through the form, so a test can act on one
 * side and check the other. The rest follows the chosen person and place through readings,
 * midnight and navigation.
 */
import type { Page } from "@playwright/test";
import type { EngineInterface } from "../../src/contract/engine.ts";
import type { chartOperations } from "../../src/pages/engine/chart/operations.ts";
import type { placeOperations } from "../../src/pages/engine/frame/places/operations.ts";
import { expect, PHONE, PROFILES, person, saved, test } from "./kit.ts";

declare const VPL_ENGINE: EngineInterface;
/**
 * The page puts these functions on window; joining both sets lets the last test pass results from
 * one to the other.
 */
type Operations = typeof chartOperations & typeof placeOperations;

/**
 * The id of the chosen person is stored apart from the list of profiles, so the two can disagree
 * for a while.
 */
const CURRENT = "vesperlantium-current-profile-v1";
const lin = { name: "林听澜", birthDate: "2000-01-24", birthTime: "04:40", cityId: "3301" };

/**
 * The changes are laid over lin, so a test names just what differs. What comes back is a
 * serialised copy, not the page's own object.
 */
const calculate = (page: Page, changes: Partial<typeof lin> = {}) =>
  page.evaluate((input) => VPL_ENGINE.calculateProfile(input), { ...lin, ...changes });
const savedNames = (page: Page) => page.evaluate(() => VPL_ENGINE.savedProfiles().map(({ name }) => name));

/** Goes past the cover into a panel, with the keyboard. */
async function enter(page: Page, panel: string) {
  await page.getByRole("button", { name: "进入Tessaron" }).press("Enter");
  await page.locator(".category-tab", { hasText: panel }).press("Enter");
}

async function fillBirth(page: Page, name: string, date: string) {
  await page.getByLabel("姓名或代号").fill(name);
  // The province comes before the city, whose code begins with that of the province: 51, then
  // 5101.
  await page.locator("#birthProvince").selectOption("51");
  await page.locator("#birthCity").selectOption("5101");
  await page.getByLabel("出生日期").fill(date);
  await page.getByLabel("出生时间").fill("12:00");
  await page.getByLabel("出生时间").press("Enter");
  // Waiting for this line means that the profile has been calculated and stored before the caller
  // goes on.
  await expect(page.locator("#formStatus")).toContainText(/^计算好了 · .*当地时间 .* · 档案已自动保存/);
}

test("a person finds their guardian, returns to it, and switches to another person", async ({ visit }) => {
  const page = await visit("/engine/");
  await page.getByRole("button", { name: "进入Tessaron" }).press("Enter");
  await page.getByRole("button", { name: "录入出生资料" }).click();
  await fillBirth(page, "听澜", "2000-01-24");
  await page.getByRole("button", { name: "进入守护天使结果" }).click();
  await expect(page.locator("#guardianPortal")).toBeHidden();
  // A name with markup in it has to come out as plain text; the list is checked for the literal
  // tags further down.
  await fillBirth(page, "<b>第二人</b>", "1988-03-02");
  const name = page.locator("#guardianVocalized");
  await expect(name, "the fold of what was calculated ends open").toBeVisible();
  const second = await name.textContent();
  expect(second).toMatch(/^[A-Z]+EL$/);

  // Without a network the switch can succeed only with what the page already holds.
  await page.context().setOffline(true);
  const selector = page.locator("#currentProfile");
  // The newest person stands at index 1, so 听澜, who was entered first, is at 2.
  await selector.selectOption({ index: 2 });
  await expect(page.locator("#currentContextStatus")).toHaveText("已切换到“听澜”，后续计算均使用这份档案。");
  // This waits until the name has changed. textContent on the next line doesn't retry and could
  // otherwise pick up the second person's name.
  await expect(name).not.toHaveText(second!);
  const first = await name.textContent();
  await page.context().setOffline(false);

  await page.reload();
  await expect(page.locator("#formStatus")).toHaveText("已从本机恢复 2 份档案");
  // After the reload the chosen person is back, although the other was entered later.
  await expect(name).toHaveText(first!);
  await expect(page.getByLabel("姓名或代号")).toHaveValue("听澜");
  await expect(selector.locator("option").nth(1)).toContainText("<b>第二人</b>");
});

test("a field that is refused is marked until it is mended", async ({ visit }) => {
  // Both share name and place, and their births differ by twenty minutes: 04:40 and 05:00.
  const page = await visit("/engine/", { storage: saved(person("a"), person("b", { birthTime: "05:00" })) });
  await enter(page, "档案录入与nga");
  // Two people whose names and places are alike are told apart by their birth.
  await expect(page.locator("#currentProfile option").nth(2)).toHaveText(/ · 2000-01-24 0[45]:[04]0$/);
  const date = page.getByLabel("出生日期");
  const status = page.locator("#formStatus");
  await date.focus();
  // The date is typed key by key because fill() refuses an impossible one such as 30 February.
  // ArrowRight leaves the year, which could take more than four digits.
  for (const key of ["1", "9", "8", "8", "ArrowRight", "0", "2", "3", "0", "Enter"]) await page.keyboard.press(key);
  await expect(status).toHaveText("出生日期无效，请重新选择");
  await expect(date).toBeFocused();
  await expect(date).toHaveAttribute("aria-invalid", "true");
  // This date lies in the years when China kept summer time, so mending the field also brings up
  // the note about the clocks.
  await date.fill("1988-07-01");
  await expect(status).toBeEmpty();
  await expect(date).not.toHaveAttribute("aria-invalid");
  await expect(page.getByText("全国的钟都拨快了一小时")).toBeVisible();
});

test("the first profile takes the next midnight to the place where its sky is watched", async ({ visit }) => {
  // 10:00 at +08:00 is 02:00 UTC, which is 21:00 on 24 December in New York.
  const page = await visit("/engine/", { at: "2026-12-25T10:00:00+08:00" });
  await enter(page, "档案录入与nga");
  await page.locator("#birthCountry").selectOption("US");
  await page.locator("#birthProvince").selectOption({ label: "New York" });
  await page.locator("#birthCity").selectOption({ index: 1 });
  await page.getByLabel("姓名或代号").fill("Marta");
  await page.getByLabel("出生日期").fill("1987-06-02");
  await page.getByLabel("出生时间").fill("12:00");
  await page.getByLabel("出生时间").press("Enter");
  const day = page.locator("#dailyFortuneStatus");
  await expect(day).toContainText("2026-12-24 当地日");
  // Midnight in New York is three hours off, so 3.1 hours lead to 00:06 on the 25th. A timer still
  // set for midnight at +08:00 would have eleven hours to go.
  await page.clock.runFor(3.1 * 3_600_000);
  await expect(day).toContainText("2026-12-25 当地日");
});

test("a view that fails takes neither the start-up nor a saved profile with it", async ({ page, visit }) => {
  // The script is added before visit so that it is in place when the page's own code first asks
  // for a canvas.
  await page.addInitScript(() => {
    HTMLCanvasElement.prototype.getContext = () => {
      throw new Error("no canvas");
    };
  });
  await visit("/engine/");
  await page.getByRole("button", { name: "进入Tessaron" }).click();
  await page.getByRole("button", { name: "录入出生资料" }).click();
  await fillBirth(page, "听澜", "2000-01-24");
  expect(await savedNames(page)).toEqual(["听澜"]);
});

test("two tabs neither erase each other's people nor bring cleared ones back", async ({ visit, context }) => {
  const one = await visit("/engine/?engine=1");
  await calculate(one, { name: "甲" });
  // Both pages belong to one context and so share one localStorage, while each keeps its own
  // memory.
  const other = await context.newPage();
  await other.goto("/engine/");
  await calculate(one, { name: "乙" });
  // This tab opened before 乙 was saved. If it wrote back the list it had loaded, 乙 would be lost.
  await calculate(other, { name: "丙" });
  expect(await savedNames(one)).toEqual(["丙", "乙", "甲"]);

  // Without a listener Playwright dismisses dialogs, and the clearing would be called off.
  other.on("dialog", (dialog) => dialog.accept());
  await other.evaluate(() => document.querySelector<HTMLElement>("#clearArchive")!.click());
  await expect(other.locator("#formStatus")).toContainText("本机档案已清除");
  // The first tab knew three people before the clearing; saving 丁 must not write them back.
  await calculate(one, { name: "丁" });
  expect(await savedNames(other)).toEqual(["丁"]);
});

test("the same person stays one profile, whatever is typed around the name", async ({ visit }) => {
  const page = await visit("/engine/?engine=1", {
    storage: saved(person("a", { name: "Anna", observationCityId: "1101" })),
  });
  // The name is matched without outer blanks and case, so the saved id is kept while the newly
  // typed spelling replaces the old one.
  const again = await calculate(page, { name: " ANNA " });
  expect([again.id, again.guardianAngel?.vocalizedName, again.user.name]).toEqual([
    "profile-a0000000",
    "KATIEL",
    "ANNA",
  ]);
  const stored = await page.evaluate((key) => JSON.parse(localStorage.getItem(key)!).profiles, PROFILES);
  expect(stored).toHaveLength(1);
  // The observation place wasn't among the values passed in, so it has to be carried over from the
  // stored record.
  expect(stored[0]).toMatchObject({ name: "ANNA", observationCityId: "1101", vocalizedName: "KATIEL" });
});

test("when storage refuses, nothing claims to be saved or cleared", async ({ visit }) => {
  const page = await visit("/engine/", { storage: saved(person("a")) });
  page.on("dialog", (dialog) => dialog.accept());
  await page.evaluate(() => {
    // The methods are replaced after the page has started: reading still works, while writing and
    // removing fail as they do when the quota is used up.
    Storage.prototype.setItem = Storage.prototype.removeItem = () => {
      throw new DOMException("full", "QuotaExceededError");
    };
  });
  expect((await calculate(page, { name: "未存" })).saved).toBe(false);
  // restoreProfiles also gives the person who lives in memory alone, while savedProfiles further
  // down lists what storage really holds.
  expect(await page.evaluate(() => VPL_ENGINE.restoreProfiles().map(({ user }) => user.name))).toEqual([
    "未存",
    "林听澜",
  ]);
  await page.evaluate(() => document.querySelector<HTMLElement>("#clearArchive")!.click());
  await expect(page.locator("#formStatus")).toHaveText("浏览器不允许清除，本机档案仍然保留。");
  expect(await savedNames(page)).toEqual(["林听澜"]);
});

/**
 * Three kinds of damage: text that can't be parsed, valid JSON whose single profile is a huge
 * string, and an object with "__proto__" keys where a list belongs.
 */
const NONSENSE: [string, string][] = [
  ["no JSON", "{"],
  ["five million characters", `{"version":1,"profiles":["${"x".repeat(4_900_000)}"]}`],
  ["a prototype", '{"__proto__":{"profiles":[]},"version":1,"profiles":{"__proto__":[]}}'],
];
for (const [what, text] of NONSENSE) {
  test(`stored nonsense harms nothing and is kept aside: ${what}`, async ({ visit }) => {
    const page = await visit("/engine/?engine=1", { storage: { [PROFILES]: text } });
    expect(await savedNames(page)).toEqual([]);
    // saved is false when storing was refused; after a success it is simply not set.
    expect((await calculate(page)).saved).toBeUndefined();
    expect(await savedNames(page)).toEqual(["林听澜"]);
    const aside = await page.evaluate(() => localStorage.getItem("vesperlantium-profiles-unread-v1"));
    // The copy may be cut short, since a text of nearly five million characters leaves little room
    // for a second one. A missing copy fails: null is compared as "null", which none of the texts
    // begins with.
    expect(text.startsWith(aside!)).toBe(true);
  });
}

test("the chosen person stays chosen while they can't be shown", async ({ visit }) => {
  // No place can be found for this cityId, so the person can't be shown and the next one takes
  // over on screen.
  const waiting = person("b", { name: "远方", cityId: "intl:XX:a2:1" });
  const page = await visit("/engine/", {
    storage: { ...saved(waiting, person("a")), [CURRENT]: waiting.id },
  });
  await expect.poll(() => page.evaluate(() => VPL_ENGINE.currentProfile()?.user.name)).toBe("林听澜");
  await enter(page, "目录");
  // Showing somebody else must not overwrite the stored choice, or the person would not return
  // once the place can be found.
  expect(await page.evaluate((key) => localStorage.getItem(key), CURRENT)).toBe(waiting.id);
});

test("a person born abroad comes back once the foreign places load again", async ({ page, visit }) => {
  const abroad = person("b", { name: "远方", cityId: "intl:US:a2:fips:01003" });
  await visit("/engine/", {
    storage: saved(abroad, person("a")),
    routes: { "**/foreign-locations.js*": null },
  });
  await expect(page.locator("#formStatus")).toHaveText("已从本机恢复 1 份档案 · 外国地点库载入失败，请检查网络后重试");
  // Saving somebody new while 远方 can't be restored must not drop that record: the count after the
  // reload is 3, not 2.
  await calculate(page, { name: "新人" });
  await page.unroute("**/foreign-locations.js*");
  await page.reload();
  await expect(page.locator("#formStatus")).toHaveText("已从本机恢复 3 份档案");
});

test("every reading follows the person and the observation place", async ({ visit }) => {
  const page = await visit("/engine/", { storage: saved(person("a"), person("b", { name: "周予安", savedAt: 2 })) });
  await page.getByRole("button", { name: "进入Tessaron" }).click();
  // Checks each word in all three status lines, so a reading that stayed with the former person or
  // place is named by the failure.
  const tells = async (...words: string[]) => {
    for (const id of ["todayDashboardStatus", "angelCycleStatus", "hourAngelsStatus"]) {
      for (const word of words) await expect(page.locator(`#${id}`)).toContainText(word);
    }
  };
  await tells("周予安", "杭州市");
  await page.getByLabel("观测地点省级地区").selectOption("11");
  await page.getByLabel("观测地点城市或县级地区").selectOption("1101");
  await tells("周予安", "北京市");
  await page.getByLabel("当前档案").selectOption({ label: "林听澜 · 浙江省 · 杭州市中心" });
  // The place picked above was 周予安's; the next person comes with their own.
  await tells("林听澜", "杭州市");
});

test("a door leads in and back, and its section's fold comes along", async ({ visit }) => {
  const page = await visit("/engine/", { size: PHONE });
  await enter(page, "实践功能区");
  await page.getByRole("button", { name: "进入时辰天使" }).click();
  await expect(page.locator("#hourAngelsSection")).toBeVisible();
  const title = page.locator("summary", { hasText: "时辰天使与时之灵" });
  // Measures how far the title's top lies below the fixed bar; at zero or less the bar would cover
  // it. It is polled because scrolling takes a moment.
  const belowBar = () =>
    title.evaluate((line) => line.getBoundingClientRect().top - document.querySelector(".topbar")!.clientHeight);
  await expect.poll(belowBar, "its title can be read").toBeGreaterThan(0);
  await page.getByRole("button", { name: "收起并返回入口" }).click();
  await expect(page.locator("#hourAngelsSection")).toBeHidden();
  const enterHours = page.getByRole("button", { name: "进入时辰天使" });
  await enterHours.click();
  // Door and panel each take a step of the history, so one Back closes the door and the next one
  // the panel.
  await page.goBack();
  await expect(enterHours, "Back leaves the door, then the panel").toBeVisible();
  await page.goBack();
  await expect(page.locator("#instrumentsPanel")).toBeHidden();
});

test("the hidden engine answers for everybody and fetches scripts only", async ({ visit }) => {
  const page = await visit("/engine/?engine=1", {
    storage: saved(
      ...Array.from({ length: 20 }, (_, n) => person(`n${n}x`, { name: `人${n}`, birthDate: `${1960 + n}-05-01` })),
    ),
  });
  const report = await page.evaluate(async () => {
    const places = VPL_ENGINE.locations("北京").length;
    // The resource entries hold what the page loaded besides itself. With the kinds reduced to a
    // set, a single style sheet, image or fetch would add a second member.
    const kinds = performance
      .getEntriesByType("resource")
      .map((one) => (one as PerformanceResourceTiming).initiatorType);
    return { places, people: VPL_ENGINE.restoreProfiles().length, kinds: [...new Set(kinds)] };
  });
  expect(report).toMatchObject({ places: 12, people: 20, kinds: ["script"] });
});

test("the page's functions lead others from a birth moment to a name", async ({ visit }) => {
  const page = await visit("/engine/?engine=1");
  const found = await page.evaluate(() => {
    const engine = window as never as Operations;
    // The place goes into both steps: it fixes the offset for reading the local time, and the
    // chart is cast for it.
    const place = engine.resolveLocation("beijing")!;
    const chart = engine.calculateChart(engine.parseBirthInstant("2000年1月2日", "下午1:30", place), place);
    const { vocalizedName, english } = engine.calculateGuardianAngel(chart);
    return [chart.utc, engine.chartIntegrityIssue(chart, place), `${vocalizedName} ${english}`];
  });
  // 1:30 in the afternoon is 13:30 at +08:00, hence 05:30 UTC. The empty string means that the
  // check found nothing amiss.
  expect(found).toEqual(["2000-01-02T05:30:00.000Z", "", expect.stringMatching(/^[A-Z]+EL [A-Z]{5}EL$/)]);
});
