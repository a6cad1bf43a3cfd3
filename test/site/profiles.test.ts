/*
 * Follows a person's birth profile through the shell: entering it, saving it, switching to another
 * person and reading the results on several pages. One test calls the place tree directly, and the
 * others work through the browser. Most of them begin with two saved people whose birth places
 * differ, so that anything left over from the former person shows up. Slow or failing answers are
 * produced by replacing engine functions inside the page or by holding back the file of places
 * abroad.
 */
import type { Page } from "@playwright/test";
import { buildProfileLocationTree, profileLocationChain } from "../../src/pages/shell/profiles/places.ts";
import { expect, INSIDE, openModule, PHONE, person, saved, test } from "./kit.ts";

/**
 * Three things are stored together: both profiles, the id of the current one, and a short copy of
 * that person under `kesh.profile.v1`. Here all of them agree on Hangzhou; a test that changes
 * only the id makes the copy outdated.
 */
const TWO_PEOPLE = {
  ...saved(
    person("hangzhou-1", { savedAt: 2, vocalizedName: "" }),
    person("urumqi-001", { name: "阿依", cityId: "6501", observationCityId: "6501", vocalizedName: "" }),
  ),
  "vesperlantium-current-profile-v1": "profile-hangzhou-1",
  "kesh.profile.v1": { name: "林听澜", birth: "2000-01-24 04:40", place: "浙江省 · 杭州市中心" },
};

const tab = (page: Page, name: string) => page.getByRole("navigation").getByRole("button", { name, exact: true });
const editor = (page: Page) => page.getByRole("dialog", { name: "出生档案" });
/**
 * A missing key is read as null, so a comparison with an expected person fails without a parse
 * error.
 */
const mirror = (page: Page) => page.evaluate(() => JSON.parse(localStorage.getItem("kesh.profile.v1") ?? "null"));

/** Lets the engine's next answer wait until `answer()` is called in the page. */
async function delay(page: Page, operation: string, changes: object = {}) {
  // The function given here runs in the page and can't see the test's variables, which is why the
  // operation and the changes are passed as an argument.
  await page.evaluate(
    ([name, extra]) => {
      const world = window as unknown as Record<string, Record<string, (input: unknown) => Promise<object>>>;
      const bridge = world.VPL_ENGINE_BRIDGE!;
      // `answer` on the window is the resolver of this wait. A second call of `delay` overwrites
      // it, so an earlier wait should be released first.
      const wait = new Promise((resolve) => Object.assign(window, { answer: resolve }));
      const late = async (input: unknown) => {
        // The real operation runs at once with all its effects; only its answer is held back. The
        // fields in `extra` are then written over it, so `{ saved: false }` reports a failure
        // whatever the engine did.
        const record = await bridge[name]!(input);
        await wait;
        return Object.assign(record, extra);
      };
      // Only this one operation is exchanged in a copy of the bridge. It takes effect only for
      // callers that look the bridge up on the window at each call.
      world.VPL_ENGINE_BRIDGE = { ...bridge, [name]: late };
    },
    [operation, changes] as const,
  );
  // The caller decides when the wait ends. The returned function resolves once the page was told,
  // not once the page has dealt with the answer.
  return () => page.evaluate(() => (window as unknown as { answer: () => void }).answer());
}

test("places become steps: municipalities, counties, and states abroad that only group", () => {
  // The level stays empty, so the steps have to follow from ids, labels and country codes.
  const place = (id: string, label: string, countryCode = "CN") => ({ id, label, countryCode, level: "" });
  // Districts stand before the cities and provinces they belong to, so the tree can't rely on
  // parents coming first.
  const tree = buildProfileLocationTree([
    place("110101", "北京市 · 东城区"),
    place("1101", "北京市中心"),
    place("33", "浙江省"),
    place("11", "北京市"),
    place("3301", "浙江省 · 杭州市中心"),
    place("330106", "浙江省 · 杭州市 · 西湖区"),
    place("990101", "无主 · 某县"),
    place("intl:US:a2:1", "美国 · 加利福尼亚州 · 洛杉矶中心", "US"),
    place("intl:SG:a2:2", "新加坡 · 中区中心", ""),
  ]);
  const steps = (id: string) => profileLocationChain(tree.byId.get(id)).map(({ short }) => short);
  // Singapore comes with an empty country code, and SG can be taken only from the id
  // `intl:SG:a2:2`.
  expect(tree.countries.map(({ code }) => code)).toEqual(["CN", "US", "SG"]);
  expect(steps("110101")).toEqual(["中国", "北京市", "北京市中心", "东城区"]);
  // Each parent's id is the beginning of the child's: 330106 lies under 3301, and that under 33.
  expect(steps("330106")).toEqual(["中国", "浙江省", "杭州市中心", "西湖区"]);
  expect(steps("intl:US:a2:1")).toEqual(["美国", "加利福尼亚州", "洛杉矶"]);
  // This label has two parts and names no state, so the country's name fills that step as well.
  expect(steps("intl:SG:a2:2")).toEqual(["新加坡", "新加坡", "中区"]);
  // Neither 99 nor 9901 is in the list. A place without its parents gets no steps at all, not a
  // shortened path.
  expect(steps("990101")).toEqual([]);
  // Index 1 is the US. Its state occurs only within a label and has no record of its own, so its
  // id is empty and it can't serve as a birth place.
  expect(tree.countries[1]!.provinces[0]!.id).toBe("");
});

test("a new person gets from the gate to the guardian's name, letters and sigil", async ({ visit }) => {
  const page = await visit("/", { size: PHONE });
  await page.getByRole("checkbox", { name: "我已阅读并同意以上免责声明" }).check();
  await page.getByRole("button", { name: "进入Tessaron" }).click();
  await openModule(page, "守护天使计算");
  await expect(page.getByText("尚无已保存档案。")).toBeVisible();
  await page.getByRole("button", { name: "录入出生档案" }).press("Enter");

  const save = editor(page).getByRole("button", { name: "计算并保存" });
  const status = editor(page).locator("#pfStatus");
  const picked = editor(page).locator("#pfCityPicked");
  const choose = (id: string, option: string) => page.locator(`#pf${id}`).selectOption({ label: option });
  // The empty form is saved on purpose: the name is asked for first, and the place only once a
  // name is there.
  await save.click();
  await expect(status).toHaveText("请填写姓名或代号。");
  await editor(page).getByLabel("姓名或代号").fill("听澜");
  await expect(status).toBeEmpty();
  await save.click();
  await expect(status).toHaveText("请按「省 → 市 → 区县」逐级选择出生地点。");

  await choose("Year", "2000");
  await choose("Month", "02");
  await choose("Day", "29");
  await choose("Year", "1900");
  // 2000 was a leap year and 1900 was not. The chosen 29 February vanishes with the change of
  // year, and the day falls back to the first, not to the 28th.
  await expect(page.locator("#pfDay")).toHaveValue("01");
  await choose("CountrySelect", "美国");
  await choose("ProvinceSelect", "California");
  // A state abroad only groups its places, so a choice is still missing; a Chinese province, two
  // steps further on, already counts as a place.
  await expect(picked).toContainText("请继续选择城市 / 区县。");
  await choose("CountrySelect", "中国");
  await choose("ProvinceSelect", "浙江省");
  await expect(picked).toHaveText("已选择：浙江省 · 省级地区（原站地点 id：33）");
  await choose("ProvinceSelect", "北京市");
  // For Beijing the city is filled in by the choice of the province, and the test goes straight on
  // to the district.
  await expect(page.locator("#pfCitySelect")).toHaveValue("1101");
  await choose("DistrictSelect", "东城区");

  // The last minute of the running year lies in the future whenever the test runs, except during
  // that minute itself. The month is set before the day because February offers no 31st.
  await choose("Year", String(new Date().getFullYear()));
  await choose("Month", "12");
  await choose("Day", "31");
  await choose("Hour", "23");
  await choose("Minute", "59");
  await save.click();
  await expect(status).toHaveText("出生时间不能晚于当前时间");
  // Only the year changes. Month, day and time must survive the refused save, as the stored birth
  // at the end shows: 1988-12-31 23:59.
  await choose("Year", "1988");
  await save.click();
  await expect(page.getByText(/^档案已保存 · [A-Z]+EL$/)).toBeVisible();

  const name = page.locator("#guardianSection");
  await expect(name.locator("#guardianVocalized")).toHaveText(/^[A-Z]+EL$/);
  await expect(name.locator("#guardianPositions li")).toHaveCount(5);
  await expect(page.locator("#sigilStatus")).toHaveText(/^轨迹完成 · 7 个编号节点 · \d 个落点$/);
  await page.locator("#sigilStage").scrollIntoViewIfNeeded();
  for (const picture of await page.locator("#guardianModule img").all()) {
    // Pictures that load lazily start only when they come near the visible area.
    await picture.scrollIntoViewIfNeeded();
    // The natural width stays 0 until a picture has arrived, and also when it failed.
    await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);
  }
  expect(await mirror(page)).toEqual({ name: "听澜", birth: "1988-12-31 23:59", place: "北京市 · 东城区" });
});

test("a late save closes only its own dialog, and says when nothing could be stored", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, storage: TWO_PEOPLE });
  await tab(page, "我的").click();
  const edit = page.getByRole("button", { name: "新增 / 重算档案" });
  // Holds back the list of places, so the dialog can be closed before it has what it needs.
  const catalogue = await delay(page, "locationCatalog");
  await edit.click();
  await page.keyboard.press("Escape");
  await expect(editor(page)).toHaveCount(0);
  // The list now arrives for a dialog that is gone; opening it again must still fill in the
  // current place.
  await catalogue();
  await edit.click();
  await expect(editor(page).getByText("已回填当前档案地点（浙江省 · 杭州市中心）")).toBeVisible();
  // The calculation is carried out as usual, but its answer claims that nothing was stored.
  const answer = await delay(page, "calculateProfile", { saved: false });
  await editor(page).getByRole("button", { name: "计算并保存" }).click();
  // The dialog is closed while its save is still waiting, and a different one is opened in its
  // place. The late answer must leave that one and its half-written text alone.
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "异常反馈" }).click();
  await page.getByLabel("问题说明").fill("写到一半");
  await answer();
  await expect(page.getByText("浏览器不允许保存，这份档案尚未存好，请先备份再关闭")).toBeVisible();
  await page.waitForTimeout(500); // a dialog that closes fades first
  await expect(page.getByLabel("问题说明")).toHaveValue("写到一半");
  // The page beneath was built anew for the saved person; the keyboard still finds its way back.
  await page.keyboard.press("Escape");
  await expect(page.getByRole("button", { name: "异常反馈" })).toBeFocused();
});

test("another person is another person on every page", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, storage: TWO_PEOPLE });
  await openModule(page, "守护天使计算");
  const voice = page.locator("#guardianVocalized");
  await expect(page.locator("#guardianIntake")).toContainText("浙江省 · 杭州市中心 · 夜盘");
  // The name is calculated, so the test remembers it and later asks only that it differs.
  const first = await voice.textContent();
  await page.getByRole("button", { name: "阿依" }).click();
  await expect(page.getByText("已切换到 阿依 · 守护天使重新计算")).toBeVisible();
  await expect(voice).not.toHaveText(first!);
  expect(await mirror(page)).toMatchObject({ name: "阿依", place: "新疆维吾尔自治区 · 乌鲁木齐市中心" });

  await tab(page, "我的").click();
  const card = page.locator("#profileEngineCard");
  await expect(card).toContainText("阿依 · 新疆维吾尔自治区 · 乌鲁木齐市中心");
  // The inserted button has no listener of its own. Its click works only if something above it
  // reads `data-action`, whenever the button was added.
  await page.locator("#page").evaluate((host) => {
    host.insertAdjacentHTML("beforeend", `<button data-action="open-profile-switch">换人</button>`);
  });
  await page.getByRole("button", { name: "换人" }).click();
  await page.getByRole("dialog").getByRole("button", { name: "林听澜" }).click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(card).toContainText("林听澜 · 浙江省 · 杭州市中心");
  await expect(page.getByRole("heading", { name: "林听澜" })).toBeVisible();
  await page.getByRole("button", { name: "查看星盘数据" }).click();
  await expect(page.getByRole("dialog", { name: "星盘与守护天使" })).toContainText("太阳水瓶座 3°9′");
  await page.keyboard.press("Escape");
  await card.getByRole("button", { name: /^[A-Z]+EL$/ }).click();
  await expect(page.locator("#guardianIntake")).toContainText("浙江省 · 杭州市中心 · 夜盘");
});

test("one section's failure leaves the guardian's others, and a failed reading can be repeated", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, storage: TWO_PEOPLE });
  await openModule(page, "守护天使计算");
  await expect(page.locator("#guardianSection")).toBeVisible();
  const replace = (mode: "partial" | "broken") =>
    page.evaluate((kind) => {
      // The engine lives in a frame with its own window, so the exchange has to be made on that
      // window and not on the shell's.
      const frame = document.querySelector<HTMLIFrameElement>("#vplEngineFrame")!.contentWindow as unknown as {
        VPL_ENGINE: { guardianModule(): { sections: object } };
      };
      const engine = frame.VPL_ENGINE;
      const guardianModule = () => {
        // Puts the real engine back on the first call, so each exchange spoils exactly one reading
        // and the next attempt succeeds by itself.
        frame.VPL_ENGINE = engine;
        if (kind === "broken") throw new Error("档案缺少星盘数据，请重新录入出生档案");
        const view = engine.guardianModule();
        // One section is emptied and the others are kept. The reason contains angle brackets,
        // which must appear as text and not turn into an element.
        return { ...view, sections: { ...view.sections, resonance: "" }, resonanceError: "<缺少行星>" };
      };
      frame.VPL_ENGINE = { ...engine, guardianModule };
    }, mode);
  await replace("partial");
  await page.getByRole("button", { name: "重新索引并计算" }).click();
  await expect(page.getByText("部分区块受限：守护共振画像：<缺少行星>")).toBeVisible();
  await expect(page.locator("#sigilSection")).toBeVisible();
  await replace("broken");
  await page.getByRole("button", { name: "重新索引并计算" }).click();
  await expect(page.getByText("档案缺少星盘数据，请重新录入出生档案")).toBeVisible();
  await page.getByRole("button", { name: "重新读取" }).click();
  await expect(page.locator("#guardianSection")).toBeVisible();
});

test("switching the person in the archive takes the birth place along", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, storage: TWO_PEOPLE });
  const content = await openModule(page, "灵性探究", "已保存档案");
  await expect(content.locator(".archive-card").first()).toContainText("当前档案");
  // Set up before the click, since the switch reloads the page and the event could otherwise be
  // missed.
  const reloaded = page.waitForEvent("load");
  await page.getByRole("button", { name: "切换到 阿依" }).click();
  await expect(page.getByText("已切换档案")).toBeVisible();
  await reloaded;
  await page.getByRole("button", { name: "我的", exact: true }).click();
  await expect(page.locator("#page")).toContainText("阿依");
  await expect(page.locator("#page")).toContainText("乌鲁木齐");
  await expect(page.locator("#page")).not.toContainText("杭州");
});

test("nobody else answers for a person whose birth place abroad can't be loaded", async ({ page, visit }) => {
  const abroad = person("abroad-01", { name: "Marta", savedAt: 2, cityId: "intl:US:a2:fips:01003" });
  const storage = { ...saved(abroad, person("hangzhou-1")), "vesperlantium-current-profile-v1": abroad.id };
  const places = "**/foreign-locations.js*";
  // With this route the places abroad can't be loaded, as the message below shows. It has to be in
  // place from the first visit.
  await visit("/", { session: INSIDE, storage, routes: { [places]: null } });
  const lede = page.locator("#homeLede");
  const card = page.locator("#profileEngineCard");
  await expect(lede).toHaveText("外国地点库载入失败，请检查网络后重试");
  await tab(page, "我的").click();
  // The end of the pattern matters: no other person's data may follow the message.
  await expect(card).toHaveText(/外国地点库载入失败，请检查网络后重试$/);
  await tab(page, "每日运势").click();
  await page.getByRole("button", { name: "档案切换" }).click();
  await expect(page.getByRole("dialog").getByRole("button", { name: "林听澜" }), "can be chosen").toBeVisible();
  await page.keyboard.press("Escape");
  // No reload follows. Turning to a tab again has to be enough to repeat the load.
  await page.unroute(places);
  await tab(page, "每日运势").click();
  await expect(page.locator("#homeIndicators > *")).toHaveCount(5);
  await tab(page, "我的").click();
  await expect(card).toContainText("Marta · 美国 · Alabama · Baldwin中心");
});

test("whoever was chosen on the engine page doesn't get the former person's birth place", async ({ visit }) => {
  // Only the id of the current person is replaced. The short copy still names 林听澜 and Hangzhou,
  // and the page must follow the id.
  const storage = { ...TWO_PEOPLE, "vesperlantium-current-profile-v1": "profile-urumqi-001" };
  const page = await visit("/", { session: INSIDE, storage, engine: {} });
  await tab(page, "我的").click();
  await expect(page.getByRole("heading", { name: "阿依" })).toBeVisible();
  await expect(page.locator("#page")).not.toContainText("杭州");
});
