/*
 * Tests the encrypted backup of the saved profiles against loss, wrong codes and bad timing. Three
 * places matter: the list in localStorage, the mirror in IndexedDB and the package as a file or
 * text. The tests damage one or two of them and check what returns from the others. Packages are
 * also opened here in Node with the project's own vault functions, so their content is checked
 * without relying on what the page says. Most tests back up first, since only then is there a
 * mirror to recover from.
 */
import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import type { EngineInterface } from "../../src/contract/engine.ts";
import { backupContext } from "../../src/core/vault/envelope.ts";
import { asBackup, openBackup, parseBackup } from "../../src/core/vault/file.ts";
import { expect, INSIDE, NO_MODELS, PHONE, PROFILES, person, saved, test } from "./kit.ts";

declare const VPL_ENGINE: EngineInterface;

/**
 * Marks the guide as read, so that the vault's buttons can be used at once. The empty browser
 * below lacks it and has to tick the box.
 */
const GUIDE_READ = { "vesperlantium-data-vault-guide-20260909.112": "true" };
const TWO = saved(person("a", { savedAt: 2 }), person("b", { name: "陈默", birthDate: "1987-06-02" }));
/**
 * A fixed code lets the tests open in Node what the page has sealed.
 */
const CODE = "VPR1-K7QM-3XWD-H9FA-6TRB-ZP4N";
const HIDDEN = "/engine/?engine=1";

const status = (page: Page) => page.locator("#dataVaultStatus");
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const stored = (page: Page, key = PROFILES) => page.evaluate((name) => localStorage.getItem(name), key);
/**
 * Calls the engine directly and returns its result, with the package as file, the code and whether
 * the mirror was written.
 */
const backUp = (page: Page, code = CODE) => page.evaluate((typed) => VPL_ENGINE.vaultBackup({ code: typed }), code);
/**
 * The birth data stay the same and the name alone differs, which is enough to make another person
 * in the list.
 */
const calculate = (page: Page, name: string) =>
  page.evaluate(
    (typed) =>
      VPL_ENGINE.calculateProfile({ name: typed, birthDate: "2001-02-03", birthTime: "04:05", cityId: "3301" }),
    name,
  );
const savedNames = (page: Page) => page.evaluate(() => VPL_ENGINE.savedProfiles().map(({ name }) => name));

async function openVault(page: Page) {
  await page.getByRole("button", { name: "进入Tessaron" }).click();
  await page.locator("#dataVault > summary").click();
}

/**
 * Opens a package outside the page and returns its names in stored order, the newest first.
 */
async function namesIn(package_: unknown, code = CODE): Promise<string[]> {
  const { profiles } = await openBackup(asBackup(package_), await backupContext(code, crypto), crypto);
  return profiles.profiles.map(({ name }) => name);
}

/** Who is in the browser's mirror; null while it holds nothing. */
async function mirrored(page: Page, code = CODE): Promise<string[] | null> {
  const record = await page.evaluate(
    () =>
      new Promise<unknown>((resolve) => {
        const opening = indexedDB.open("vesperlantium-vault-v1", 1);
        // Runs when the database doesn't exist yet. Without the store, the transaction below would
        // throw instead of finding nothing.
        opening.onupgradeneeded = () => opening.result.createObjectStore("backups");
        opening.onsuccess = () => {
          const reading = opening.result.transaction("backups").objectStore("backups").get("latest");
          reading.onsuccess = () => resolve(reading.result ?? null);
          // Closing doesn't cut off the read already begun, but keeps this connection from
          // blocking a later deletion of the database.
          opening.result.close();
        };
      }),
  );
  return record ? namesIn(record, code) : null;
}

test("what was saved to the phone opens in an empty browser, with its code however it was written", async ({
  visit,
  browser,
}) => {
  const page = await visit("/engine/", { storage: { ...TWO, ...GUIDE_READ } });
  await openVault(page);
  await button(page, "立即加密备份").click();
  await expect(status(page)).toHaveText("加密镜像已保存。为防清空浏览器，请再保存恢复包到手机。");
  const code = await page.getByLabel("保险箱口令").inputValue();
  // Adds somebody after the backup was made. The package saved next has to include them, not
  // repeat the earlier state.
  await calculate(page, "后来的人");
  const downloading = page.waitForEvent("download");
  await button(page, "保存恢复包到手机").click();
  const download = await downloading;
  expect(download.suggestedFilename()).toMatch(/^VESPERLANTIUM-\d{4}-\d\d-\d\d\.vplbackup$/);
  const text = readFileSync(await download.path(), "utf8");
  const everybody = ["后来的人", "林听澜", "陈默"];
  expect(await namesIn(parseBackup(text), code), "an older package no longer fits the list").toEqual(everybody);

  // A new context shares no storage with the first page, like another device.
  const empty = await (await browser.newContext()).newPage();
  await empty.goto("/engine/");
  await openVault(empty);
  await empty.getByLabel("我已看完教程").check();
  await button(empty, "继续使用数据保险箱").click();
  const field = empty.getByLabel("保险箱口令");
  const choose = (content: string) =>
    empty.locator("#dataVaultFile").setInputFiles({ name: "a.vplbackup", mimeType: "", buffer: Buffer.from(content) });
  await choose(text);
  await expect(status(empty)).toHaveText("导入恢复包前，请输入对应恢复码。");
  // This code is well formed but isn't the one the package was sealed with.
  await field.fill(CODE);
  await choose(text);
  await expect(status(empty)).toHaveText("恢复码与恢复包不匹配");
  const spoken = code.replace(/-/g, "").toLowerCase();
  // Shifts each sign to its full-width form, for instance 7 (0x37) to ７ (0xFF17). With the hyphens
  // gone and the letters small, it must still count as the same code.
  await field.fill(spoken.replace(/./g, (sign) => String.fromCharCode(sign.charCodeAt(0) + 0xfee0)));
  // Changes the first sign of the ciphertext, always to a different one. The code is right this
  // time, so the damage alone must cause the refusal.
  await choose(text.replace(/(?<="ciphertext":")./, (first) => (first === "A" ? "B" : "A")));
  await expect(status(empty)).toHaveText("恢复包读取失败。");
  // None of the failed attempts may have written a list.
  expect(await stored(empty)).toBeNull();
  await choose(text);
  await expect(empty.locator("#formStatus")).toHaveText("已从本机恢复 3 份档案");
  expect(await savedNames(empty)).toEqual(everybody);
});

test("a lost list comes back by itself, and the shell shows everybody without being loaded again", async ({
  visit,
}) => {
  const page = await visit(HIDDEN, { storage: TWO, session: INSIDE, routes: NO_MODELS });
  await backUp(page);
  // Removes the list alone; the rest of localStorage stays, and the mirror too.
  await page.evaluate((key) => localStorage.removeItem(key), PROFILES);
  await page.goto("/");
  await button(page, "我的").click();
  await expect(page.locator("#profileEngineCard")).toContainText("已保存 2 份");
  await expect(page.locator(".persona__name")).toHaveText("林听澜");
});

test("somebody saved while the mirror is still being read is one more, not the only one", async ({ visit, page }) => {
  await visit(HIDDEN, { storage: TWO });
  await backUp(page);
  await page.evaluate((key) => localStorage.removeItem(key), PROFILES);
  await page.addInitScript(() => {
    // Holds back each lock request until the test calls release, which stretches the moment in
    // which the mirror is still unread.
    const released = new Promise((resolve) => Object.assign(window, { release: resolve }));
    const { request } = navigator.locks;
    navigator.locks.request = async (...input: unknown[]) => {
      await released;
      // The native method needs the lock manager as its receiver, hence apply.
      return request.apply(navigator.locks, input as never);
    };
  });
  // The script added above takes effect with this load.
  await page.reload();
  await calculate(page, "新来的人");
  await page.evaluate(() => (window as unknown as { release: () => void }).release());
  const everybody = ["新来的人", "林听澜", "陈默"];
  // The recovered people join the one just saved, and the mirror must end up with all three. The
  // newcomer also remains the current profile.
  await expect.poll(() => savedNames(page)).toEqual(everybody);
  await expect.poll(() => mirrored(page)).toEqual(everybody);
  expect(await page.evaluate(() => VPL_ENGINE.currentProfile()?.user.name)).toBe("新来的人");
});

test("cleared people stay away, also when the page closes at once", async ({ visit }) => {
  const page = await visit("/engine/", { storage: TWO });
  await backUp(page);
  // Without this listener Playwright would dismiss the question, and nothing would be cleared.
  page.on("dialog", (dialog) => dialog.accept());
  await page.evaluate(() => document.querySelector<HTMLElement>("#clearArchive")!.click());
  // Reloads without waiting for the mirror to be updated. The page has to finish that afterwards,
  // or the old package would bring the people back.
  await page.reload();
  // An empty list and not null: the mirror holds a package that says nobody is left.
  await expect.poll(() => mirrored(page)).toEqual([]);
  await page.reload();
  expect(await savedNames(page)).toEqual([]);
});

test("a list that can't be read is neither refilled nor backed up as empty", async ({ visit }) => {
  const page = await visit(HIDDEN, { storage: TWO });
  await backUp(page);
  // Stands for a list in a format this page doesn't know. It must not be taken for an empty one.
  const later = '{"version":9,"people":{}}';
  await page.evaluate(([key, text]) => localStorage.setItem(key!, text!), [PROFILES, later]);
  // Installed before the reload, so that the page's timers obey runFor.
  await page.clock.install();
  await page.reload();
  // Announces a change, the kind of event after which the page might back up by itself, and then
  // lets five seconds pass.
  await page.evaluate(() => document.dispatchEvent(new CustomEvent("vesperlantium:data-changed", { detail: {} })));
  await page.clock.runFor(5000);
  // It waits for its turn, so whatever the page did by itself is over.
  await expect(backUp(page)).rejects.toThrow("本机档案现在读不出来，所以没有备份");
  expect(await stored(page)).toBe(later);
  expect(await mirrored(page)).toEqual(["林听澜", "陈默"]);
});

test("where storage refuses, a package still takes everybody along, and the mirror gets none without its code", async ({
  visit,
}) => {
  const page = await visit(HIDDEN, { storage: TWO });
  // Both are replaced after loading, so the first two people are already stored. The newcomer
  // can't be, and is known to the open page alone.
  await page.evaluate(() => {
    navigator.storage.persist = () => new Promise(() => {}); // a browser that asks, and nobody answers
    Storage.prototype.setItem = () => {
      throw new DOMException("full", "QuotaExceededError");
    };
  });
  await calculate(page, "没存下的人");
  const { file, mirrored: isMirrored } = await backUp(page);
  expect(await namesIn(file)).toEqual(["没存下的人", "林听澜", "陈默"]);
  // With storage refusing, the code can't be kept either, so the mirror stays empty while the
  // package is still handed over.
  expect([isMirrored, await mirrored(page)]).toEqual([false, null]);
});

test("a package whose code nobody entered here is put aside, and its code still finds it", async ({ visit }) => {
  const page = await visit(HIDDEN, { storage: TWO });
  await backUp(page);
  // Takes the list and the remembered code away, but leaves the mirror.
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  await calculate(page, "新来的人");
  const other = await backUp(page, "");
  expect(await mirrored(page, other.code)).toEqual(["新来的人"]);
  // The latest record now opens with the new code, yet the old code still restores its two people:
  // the earlier package was kept elsewhere and not overwritten.
  expect(await page.evaluate((code) => VPL_ENGINE.vaultRestoreMirror(code), CODE)).toMatchObject({ profiles: 2 });
  expect((await savedNames(page)).sort()).toEqual(["新来的人", "林听澜", "陈默"].sort());
});

test("a code that only the mirror still knows brings its people back before anything takes their place", async ({
  visit,
}) => {
  const page = await visit(HIDDEN, { storage: TWO });
  // Holds two people; the mirror gets a third below, which makes this package the older one.
  const older = await backUp(page);
  await calculate(page, "后来的人");
  await backUp(page);
  const everybody = ["后来的人", "林听澜", "陈默"];
  // The page stays open, so no start-up can repair the list before the next backup.
  await page.evaluate((key) => localStorage.removeItem(key), PROFILES);
  expect(await namesIn((await backUp(page, "")).file), "a list that vanished under an open page").toEqual(everybody);
  const loseAll = async () => {
    await page.evaluate(() => localStorage.clear());
    await page.reload();
  };
  await loseAll();
  // Entering the code opens the mirror, whose people must be merged in before the new backup
  // replaces it.
  expect(await namesIn((await backUp(page)).file), "a new backup").toEqual(everybody);
  await loseAll();
  // The package has two people and the mirror three. Restoring the first must not cost the third.
  await page.evaluate(([file, code]) => VPL_ENGINE.vaultRestore(file, code), [older.file, CODE] as const);
  await page.reload();
  expect((await savedNames(page)).sort(), "an older package").toEqual(everybody.sort());
});

test("in the shell on a phone: back up, lose everything, paste the text", async ({ visit }) => {
  const page = await visit("/", { storage: TWO, session: INSIDE, routes: NO_MODELS, size: PHONE });
  const message = page.locator("#vaultMsg");
  const open = async () => {
    await button(page, "我的").click();
    await button(page, "打开数据保险箱").click();
  };
  await open();
  // Closing the dialog before the count has arrived must not spoil the second opening.
  await page.keyboard.press("Escape"); // before the engine has answered
  await open();
  await expect(page.locator("#vaultProfiles")).toHaveText("2 份");
  await button(page, "创建加密备份").click();
  await expect(message).toHaveText("加密备份完成。恢复包已尝试下载，文本也已填入下方。");
  const text = await page.getByLabel("或粘贴恢复包文本").inputValue();
  const code = await page.getByLabel("保险箱恢复码").inputValue();

  // Removes both the list and the mirror, so the text is the one way back and the count stays at
  // 0.
  await page.evaluate(() => {
    localStorage.clear();
    indexedDB.deleteDatabase("vesperlantium-vault-v1");
  });
  await page.reload();
  await open();
  await expect(page.locator("#vaultProfiles")).toHaveText("0 份");
  // The text is parsed before the code is asked for: the first isn't JSON, while null is and so
  // gets one step further. Once the code is entered, the same null fails as a package.
  for (const [pasted, answer] of [
    ["你好", "恢复包文本格式无效"],
    ["null", "请输入备份时保存的恢复码"],
  ] as const) {
    await page.getByLabel("或粘贴恢复包文本").fill(pasted);
    await button(page, "从文本恢复").click();
    await expect(message).toHaveText(answer);
  }
  await page.getByLabel("保险箱恢复码").fill(code);
  await button(page, "从文本恢复").click();
  await expect(message).toHaveText("不是有效的 VESPERLANTIUM 恢复包");
  await page.getByLabel("或粘贴恢复包文本").fill(text);
  await button(page, "从文本恢复").click();
  await expect(message).toHaveText("恢复成功：2 份档案。即将刷新页面…");
  await expect(page.locator("#profileEngineCard, #homeDaily").first()).toBeAttached();
  // Reads the list from storage itself, so the people must really be saved and not just announced.
  await expect.poll(async () => JSON.parse((await stored(page))!).profiles.length).toBe(2);
});
