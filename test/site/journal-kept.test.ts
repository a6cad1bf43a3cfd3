/*
 * Drives the diary of the engine page against the browser's own IndexedDB, to show that no written
 * word is lost or silently replaced. Most tests come in through `openDiary`, fill the form, save,
 * and then compare two things: the status line, which is what the page claims, and `entries`,
 * which is what the database holds. Tabs of one browser context share that database, so a second
 * tab can compete with the first. The sky test skips the form and calls the engine directly.
 */
import type { Page } from "@playwright/test";
import type { EngineInterface } from "../../src/contract/engine.ts";
import type { PracticeEntry, PracticeJournal } from "../../src/contract/journal.ts";
import { expect, INSIDE, NO_MODELS, PHONE, person, saved, test } from "./kit.ts";

/**
 * These two are globals of the page, not of the test process, so they can be used only inside
 * functions given to `page.evaluate`.
 */
declare const VPL_ENGINE: EngineInterface;
declare const VesperPracticeDB: PracticeJournal;

/**
 * `person` pads the ids to eight characters, which makes them `profile-a0000000` and
 * `profile-b0000000`; the sky test relies on these full forms.
 */
const storage = saved(person("a"), person("b", { name: "陈默", birthDate: "1987-06-02" }));
const HIDDEN = "/engine/?engine=1";

const status = (page: Page) => page.locator("#journalStatus");
const title = (page: Page) => page.getByLabel("标题");
const text = (page: Page) => page.getByLabel("当时解释 / 实践过程");
/**
 * This only presses the button. The entry is stored some time later, so wait for the status line
 * before reading `entries`.
 */
const save = (page: Page) => page.getByRole("button", { name: "保存实践日志" }).click();
const entries = (page: Page) => page.evaluate(() => VesperPracticeDB.list());
/**
 * The text matches as a substring, but 第1条 is not part of 第11条, because the closing character
 * belongs to the match.
 */
const card = (page: Page, name: string) => page.locator(".entry", { hasText: name });
const outcome = (page: Page, name: string) => card(page, name).getByLabel("后来结果");

/**
 * A fresh load starts at the entry cover, so this has to run again after a reload before anything
 * in the diary can be pressed.
 */
async function openDiary(page: Page) {
  await page.getByRole("button", { name: "进入Tessaron" }).click();
  await page.locator(".category-tab", { hasText: "实践功能区" }).click();
  await page.getByRole("button", { name: "进入魔法日记" }).click();
  return page;
}

/** The same diary in another tab of the same browser. */
async function secondTab(page: Page) {
  // The new page shares local storage and IndexedDB with the first, so it finds the seeded people
  // without being seeded itself. Session storage is its own and starts empty.
  const other = await page.context().newPage();
  await other.goto("/engine/");
  return openDiary(other);
}

/**
 * Fills the form without saving. The text is the same each time, so later checks can look for it.
 */
async function write(page: Page, name: string) {
  await title(page).fill(name);
  await text(page).fill("走廊很长");
}

/** Puts entries into the store without waiting for a sky. */
const fillStore = (page: Page, count: number, template = "dream") =>
  page.evaluate(
    async ([wanted, kind]) => {
      // The first entry goes through the page's own code, which creates the database and a
      // complete record. The others are copies that differ only in id and title, so a count of 199
      // means one save and 198 copies.
      const first = await VesperPracticeDB.save({ title: "第1条", interpretation: "文", template: kind });
      await new Promise((resolve) => {
        // The version has to match the database that the save above created: IndexedDB refuses a
        // lower one, and a higher one would start an upgrade.
        const opening = indexedDB.open("vesperlantium-practice-v1", 1);
        opening.onsuccess = () => {
          const writing = opening.result.transaction("entries", "readwrite");
          for (let n = 2; n <= wanted; n++) {
            writing.objectStore("entries").add({ ...first, id: `journal-${n}`, title: `第${n}条` });
          }
          // Waiting for the transaction, not for the single additions, means that everything is
          // committed when the test goes on. Calling `close` at once is fine, since the connection
          // closes only after its transactions have ended.
          writing.oncomplete = resolve;
          opening.result.close();
        };
      });
    },
    [count, template] as const,
  );

test("what is written on either page stands on the other", async ({ visit }) => {
  const page = await openDiary(await visit("/engine/", { storage, session: INSIDE, routes: NO_MODELS }));
  await write(page, "找一把钥匙");
  // Both the Latin and the full-width comma separate tags, and the empty piece between two of them
  // is dropped, which leaves the three tags that the dialog shows below.
  await page.getByLabel("标签").fill("月相, 梦，,  塔罗");
  // A date in the past makes the entry wait for its review at once, hence the 1 in the count.
  await page.getByLabel("复盘提醒").fill("2020-12-20T21:00");
  await page.getByRole("button", { name: "添加字段" }).click();
  await page.getByLabel("自定义字段内容").fill("零点");
  await save(page);
  await expect(status(page)).toHaveText("日志已保存，并附加当前天象、月相与行星时。");
  await expect(title(page)).toHaveValue("");
  await expect(page.locator("#journalCount")).toHaveText("1 条 · 1 条待复盘");

  // Same tab and same origin, so the shell reads the database that the engine page has just
  // written.
  await page.goto("/");
  await page.getByRole("button", { name: "魔法日记", exact: true }).click();
  await expect(page.locator(".record-row")).toContainText("林听澜 · 待复盘");
  await page.locator(".record-row").click();
  await expect(page.getByRole("dialog")).toContainText("标签：月相 · 梦 · 塔罗");
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "新增日志" }).click();
  await page.getByLabel("观察 / 解释 / 过程").fill("雨停了");
  await page.getByRole("button", { name: "保存日志" }).click();
  await expect(page.locator("#prStatus")).toHaveText("请填写日志标题");
  await expect(page.getByLabel("标题")).toHaveAttribute("aria-invalid", "true");
  await page.getByLabel("标题").fill("雨后");
  await page.getByRole("button", { name: "保存日志" }).click();
  // Two rows, not three: the attempt without a title stored nothing.
  await expect(page.locator(".record-row")).toHaveCount(2);

  await page.goto("/engine/");
  // The newest entry comes first, whichever page wrote it.
  await expect(page.locator(".entry__title")).toHaveText(["雨后", "找一把钥匙"]);
});

test("when two tabs save the last entry that fits, one is told and keeps its words", async ({ visit }) => {
  const page = await openDiary(await visit("/engine/", { storage }));
  await fillStore(page, 199);
  const tabs = [page, await secondTab(page)];
  for (const tab of tabs) await write(tab, "最后一条");
  // Both tabs opened with 199 entries and each believes there is room for one more, so the limit
  // has to hold at the moment of writing.
  await Promise.all(tabs.map(save));
  for (const tab of tabs) await expect(status(tab)).toHaveText(/日志已保存|本机最多保存 200 条日志，请先删除旧记录/);
  expect((await entries(page)).length).toBe(200);
  // Either tab may win, so the titles are sorted: the winner's form is empty and the loser's still
  // has its words.
  expect((await Promise.all(tabs.map((tab) => title(tab).inputValue()))).sort()).toEqual(["", "最后一条"]);
});

test("a full disk and a database that doesn't open take no word, and the next attempt succeeds", async ({ visit }) => {
  const page = await openDiary(await visit("/engine/", { storage }));
  await write(page, "写了很久");
  await page.evaluate(() => {
    const { open } = IDBFactory.prototype;
    IDBFactory.prototype.open = () => {
      // The replacement puts the real `open` back before it throws, so exactly one attempt to open
      // the database fails.
      IDBFactory.prototype.open = open;
      throw new DOMException("", "UnknownError");
    };
  });
  await save(page);
  await expect(status(page)).toHaveText("日志保存失败");

  const browser = await page.context().newCDPSession(page);
  const { origin } = new URL(page.url());
  // With a quota of one byte any write is too large. The command belongs to Chromium's debugging
  // protocol and applies to the whole origin.
  await browser.send("Storage.overrideQuotaForOrigin", { origin, quotaSize: 1 });
  await save(page);
  await expect(status(page)).toHaveText(/存储空间满了/);
  await expect(text(page)).toHaveValue("走廊很长");
  // Neither failed attempt may leave an entry behind, or the later save would store the words
  // twice.
  expect(await entries(page)).toEqual([]);

  // Without a size the command lifts the limit again.
  await browser.send("Storage.overrideQuotaForOrigin", { origin });
  await page.reload(); // as phones do with a page that nobody looks at
  await openDiary(page);
  await expect(title(page)).toHaveValue("写了很久");
  // or the tab closes by a slip, and there is only a new one
  await expect(title(await secondTab(page))).toHaveValue("写了很久");
  await save(page);
  await expect(status(page)).toContainText("日志已保存");
  await page.reload();
  // A successful save also ends the draft. The value can be read behind the entry cover, so the
  // diary needn't be opened again.
  await expect(title(page)).toHaveValue("");
});

test("what came of it is never written over, neither by a filter nor by another tab", async ({ visit }) => {
  const page = await openDiary(await visit("/engine/", { storage }));
  await fillStore(page, 2);
  await page.locator("#journalFilter").selectOption("dream");
  await card(page, "第1条").locator("summary").click();
  await card(page, "第2条").locator("summary").click();
  await outcome(page, "第1条").fill("还没有存");
  await outcome(page, "第2条").fill("这里写的");
  // Neither entry is a ritual, so both cards leave the list while their outcomes are still
  // unsaved; choosing all entries again must bring the typed words back.
  await page.locator("#journalFilter").selectOption("ritual");
  await expect(page.locator("#journalEntries")).toHaveText("当前分类没有记录。");
  await page.locator("#journalFilter").selectOption("all");

  const other = await secondTab(page);
  await card(other, "第2条").locator("summary").click();
  await outcome(other, "第2条").fill("那边写的");
  await card(other, "第2条").getByRole("button", { name: "保存复盘" }).click();
  await expect(status(other)).toHaveText("后来结果已保存，可以继续对照当时解释。");

  // Whoever comes back to this window sees the other words appear, perhaps while already pressing the button.
  await page.evaluate(() => dispatchEvent(new Event("focus")));
  // Waiting for the other tab's words makes sure that the press below meets an entry that has
  // changed since the typing began.
  await expect(card(page, "第2条")).toContainText("那边写的");
  const again = card(page, "第2条").getByRole("button", { name: "保存复盘" });
  // The first press only warns and keeps what was typed here. The second, made after the warning,
  // replaces the other tab's outcome.
  await again.click();
  await expect(status(page)).toContainText("没有覆盖");
  await expect(outcome(page, "第2条")).toHaveValue("这里写的");
  await again.click();
  await expect(status(page)).toContainText("后来结果已保存");
  await expect(outcome(page, "第1条")).toHaveValue("还没有存");
  // The words for the first entry are still only a draft, so its stored outcome is empty.
  expect((await entries(page)).map((entry) => entry.outcome).sort()).toEqual(["", "这里写的"]);
});

test("on a phone nothing lies over the button that saves, wherever the page was scrolled to", async ({ visit }) => {
  const page = await openDiary(await visit("/engine/", { storage, size: PHONE }));
  const button = page.getByRole("button", { name: "保存实践日志" });
  const seal = (await page.locator("#zevavedLauncher").boundingBox())!;
  // Scrolls the button's top edge to 10 pixels below the top of the launcher, where the two could
  // overlap. With the launcher at 700 and the button at 900, the page moves by 190 and the button
  // ends at 710.
  await button.evaluate((element, y) => scrollBy(0, element.getBoundingClientRect().top - y), seal.y + 10);
  const isFree = () =>
    button.evaluate((element) => {
      // Asks the browser what lies on top at a point near the button's right edge; anything that
      // covers it would be returned instead.
      const { right, top } = element.getBoundingClientRect();
      return document.elementFromPoint(right - 10, top + 20) === element;
    });
  await expect.poll(isFree).toBe(true);
});

test("an entry carries the sky of its own person and moment, or none", async ({ visit }) => {
  const page = await visit(HIDDEN, { storage, at: "2026-12-25T20:00:00+08:00" });
  const written = (id: string) =>
    page.evaluate(async (chosen): Promise<PracticeEntry> => {
      // The entry belongs to whoever is active, so the switch has to come before the save. Saving
      // right after it shows that the sky isn't still that of the person before.
      VPL_ENGINE.activateProfile(chosen);
      return VPL_ENGINE.practiceSave({ title: "题", interpretation: "文" });
    }, id);
  for (const id of ["profile-a0000000", "profile-b0000000"]) {
    const { profileId, skySnapshot } = await written(id);
    expect([profileId, skySnapshot?.profileId]).toEqual([id, id]);
  }
  // 21:00 at +08:00 is 13:00 UTC. The same person stays active, so a sky kept from an hour earlier
  // would show T12; the open last digit leaves room for the running clock.
  await page.clock.setSystemTime("2026-12-25T21:00:00+08:00");
  expect((await written("profile-b0000000")).skySnapshot?.capturedAt).toContain("T13:0");

  // With this element gone no sky can be taken, and the entry must still be saved, with `null` in
  // its place.
  await page.evaluate(() => document.querySelector("#todayDashboardContent")!.remove());
  expect((await written("profile-a0000000")).skySnapshot).toBeNull();
  expect((await page.evaluate(() => VPL_ENGINE.practiceList())).map(({ profileName }) => profileName)).toEqual([
    "林听澜",
    "陈默",
    "陈默",
    "林听澜",
  ]);
});

test("photographs are kept small enough to travel, and whole where the browser can't read them", async ({ visit }) => {
  const page = await openDiary(await visit("/engine/", { storage }));
  await write(page, "照片");
  const choose = (...files: { name: string; mimeType: string; buffer: Buffer }[]) =>
    page.locator("#journalPhotos").setInputFiles(files);
  // The content is ten bytes that no decoder accepts, which is where the size of 10 at the end
  // comes from.
  const unreadable = { name: "IMG_2.HEIC", mimeType: "image/heic", buffer: Buffer.from("no picture") };
  await choose({ ...unreadable, name: "信.pdf", mimeType: "application/pdf" });
  await save(page);
  await expect(status(page)).toHaveText("信.pdf 不是图片文件");
  await expect(text(page)).toHaveValue("走廊很长");

  const bytes = await page.evaluate(async () => {
    const canvas = Object.assign(document.createElement("canvas"), { width: 4000, height: 3000 });
    const context = canvas.getContext("2d")!;
    // Fixed multipliers scatter the rectangles the same way in every run. So much detail
    // compresses badly, which puts the size limit to the test.
    for (let n = 0; n < 20_000; n++) {
      context.fillStyle = `hsl(${(n * 137) % 360} 60% ${n % 90}%)`;
      context.fillRect((n * 7919) % 4000, (n * 104_729) % 3000, 90, 60);
    }
    const blob = await new Promise<Blob>((resolve) => canvas.toBlob((made) => resolve(made!), "image/jpeg", 0.95));
    return [...new Uint8Array(await blob.arrayBuffer())];
  });
  // The name says PNG but the content is JPEG. Only the last extension is replaced, so `a.b.png`
  // is kept as `a.b.jpg`.
  await choose({ name: "a.b.png", mimeType: "image/jpeg", buffer: Buffer.from(bytes) });
  await choose(unreadable, { ...unreadable, name: "错.HEIC" });
  await page.getByRole("button", { name: "去掉 错.HEIC" }).click();
  await save(page);
  await expect(status(page)).toContainText("日志已保存");
  const [photo, whole] = await page.evaluate(async () => {
    const { photos } = (await VesperPracticeDB.list())[0]!;
    // Blobs are measured inside the page and only plain values are returned. The dimensions are
    // those of the first photo; the second can't be decoded.
    const { width, height } = await createImageBitmap(photos[0]!.blob);
    return photos.map(({ name, type, blob }) => ({ name, type, size: blob.size, width, height }));
  });
  // 4000 by 3000 is scaled by 0.4 on both sides, so the longer one becomes 1600 and the
  // proportions stay.
  expect(photo).toMatchObject({ name: "a.b.jpg", type: "image/jpeg", width: 1600, height: 1200 });
  expect(photo!.size).toBeLessThanOrEqual(180_000);
  expect(whole).toMatchObject({ name: "IMG_2.HEIC", type: "image/heic", size: 10 });
});
